export const heldTripEn = {} as const;
