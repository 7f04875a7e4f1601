/**
 * An empty table; a key added here becomes required in Spanish.
 */
export const checkinButtonsEn = {} as const;
