/**
 * An empty table, so the key type taken from it is `never`.
 */
export const upgradesEn = {} as const;
