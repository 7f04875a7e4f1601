import type { designEn } from './design.en';

export const designEs: Record<keyof typeof designEn, string> = {};
