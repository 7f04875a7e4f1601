import type { bookingEn } from './booking.en';

export const bookingEs: Record<keyof typeof bookingEn, string> = {};
