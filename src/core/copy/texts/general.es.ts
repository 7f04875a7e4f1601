import type { generalEn } from './general.en';

export const generalEs: Record<keyof typeof generalEn, string> = {};
