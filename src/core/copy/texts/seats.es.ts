import type { seatsEn } from './seats.en';

export const seatsEs: Record<keyof typeof seatsEn, string> = {};
