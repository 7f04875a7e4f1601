import type { searchEn } from './search.en';

export const searchEs: Record<keyof typeof searchEn, string> = {};
