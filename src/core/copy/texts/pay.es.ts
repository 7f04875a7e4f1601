import type { payEn } from './pay.en';

export const payEs: Record<keyof typeof payEn, string> = {};
