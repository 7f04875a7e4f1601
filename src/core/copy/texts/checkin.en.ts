export const checkinEn = {} as const;
