import type { tripChangeEn } from './tripChange.en';

export const tripChangeEs: Record<keyof typeof tripChangeEn, string> = {};
