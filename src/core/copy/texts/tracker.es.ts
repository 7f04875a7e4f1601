import type { trackerEn } from './tracker.en';

export const trackerEs: Record<keyof typeof trackerEn, string> = {};
