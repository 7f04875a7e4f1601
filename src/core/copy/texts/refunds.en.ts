export const refundsEn = {} as const;
