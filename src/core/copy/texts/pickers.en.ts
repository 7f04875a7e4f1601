export const pickersEn = {} as const;
