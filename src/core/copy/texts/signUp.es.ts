import type { signUpEn } from './signUp.en';

export const signUpEs: Record<keyof typeof signUpEn, string> = {};
