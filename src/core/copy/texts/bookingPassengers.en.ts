export const bookingPassengersEn = {} as const;
