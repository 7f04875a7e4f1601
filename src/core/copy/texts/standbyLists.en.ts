export const standbyListsEn = {} as const;
