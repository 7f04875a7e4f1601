/*
 * An empty Spanish table; the type-only import disappears when compiled.
 */
import type { cabinEn } from './cabin.en';

export const cabinEs: Record<keyof typeof cabinEn, string> = {};
