import type { checkinEn } from './checkin.en';

export const checkinEs: Record<keyof typeof checkinEn, string> = {};
