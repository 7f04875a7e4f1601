import type { heldTripEn } from './heldTrip.en';

export const heldTripEs: Record<keyof typeof heldTripEn, string> = {};
