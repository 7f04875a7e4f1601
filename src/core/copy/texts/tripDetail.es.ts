import type { tripDetailEn } from './tripDetail.en';

export const tripDetailEs: Record<keyof typeof tripDetailEn, string> = {};
