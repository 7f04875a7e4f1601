import type { hubEn } from './hub.en';

export const hubEs: Record<keyof typeof hubEn, string> = {};
