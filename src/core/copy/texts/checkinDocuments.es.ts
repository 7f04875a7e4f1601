import type { checkinDocumentsEn } from './checkinDocuments.en';

export const checkinDocumentsEs: Record<keyof typeof checkinDocumentsEn, string> = {};
