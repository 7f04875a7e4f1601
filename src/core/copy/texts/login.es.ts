import type { loginEn } from './login.en';

export const loginEs: Record<keyof typeof loginEn, string> = {};
