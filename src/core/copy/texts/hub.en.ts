export const hubEn = {} as const;
