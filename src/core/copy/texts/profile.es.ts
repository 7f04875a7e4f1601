import type { profileEn } from './profile.en';

export const profileEs: Record<keyof typeof profileEn, string> = {};
