import type { benefitSharingEn } from './benefitSharing.en';

export const benefitSharingEs: Record<keyof typeof benefitSharingEn, string> = {};
