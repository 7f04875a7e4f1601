import type { bagsEn } from './bags.en';

export const bagsEs: Record<keyof typeof bagsEn, string> = {};
