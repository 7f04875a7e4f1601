export const bookingEn = {} as const;
