export const exchangeEn = {} as const;
