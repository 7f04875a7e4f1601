export const disruptionEn = {} as const;
