import type { tripsEn } from './trips.en';

export const tripsEs: Record<keyof typeof tripsEn, string> = {};
