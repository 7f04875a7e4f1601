export const moreEn = {} as const;
