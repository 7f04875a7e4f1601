import type { moreEn } from './more.en';

export const moreEs: Record<keyof typeof moreEn, string> = {};
