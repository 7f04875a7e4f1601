import type { memberEn } from './member.en';

export const memberEs: Record<keyof typeof memberEn, string> = {};
