import type { recoveryEn } from './recovery.en';

export const recoveryEs: Record<keyof typeof recoveryEn, string> = {};
