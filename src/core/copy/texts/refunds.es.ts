import type { refundsEn } from './refunds.en';

export const refundsEs: Record<keyof typeof refundsEn, string> = {};
