import type { extrasEn } from './extras.en';

export const extrasEs: Record<keyof typeof extrasEn, string> = {};
