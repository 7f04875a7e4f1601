export const boardingPassEn = {} as const;
