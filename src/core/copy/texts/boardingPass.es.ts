import type { boardingPassEn } from './boardingPass.en';

export const boardingPassEs: Record<keyof typeof boardingPassEn, string> = {};
