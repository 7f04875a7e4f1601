export const payEn = {} as const;
