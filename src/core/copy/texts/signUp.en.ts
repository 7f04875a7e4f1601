export const signUpEn = {} as const;
