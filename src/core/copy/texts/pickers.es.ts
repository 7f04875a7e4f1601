import type { pickersEn } from './pickers.en';

export const pickersEs: Record<keyof typeof pickersEn, string> = {};
