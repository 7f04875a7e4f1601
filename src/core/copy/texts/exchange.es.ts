import type { exchangeEn } from './exchange.en';

export const exchangeEs: Record<keyof typeof exchangeEn, string> = {};
