export const bagsEn = {} as const;
