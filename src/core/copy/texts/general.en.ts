export const generalEn = {} as const;
