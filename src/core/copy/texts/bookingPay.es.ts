import type { bookingPayEn } from './bookingPay.en';

export const bookingPayEs: Record<keyof typeof bookingPayEn, string> = {};
