export const tripsEn = {} as const;
