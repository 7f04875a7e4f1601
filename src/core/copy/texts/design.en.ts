export const designEn = {} as const;
