/*
 * An empty Spanish table, typed by the equally empty English one.
 */
import type { bookingExtrasEn } from './bookingExtras.en';

export const bookingExtrasEs: Record<keyof typeof bookingExtrasEn, string> = {};
