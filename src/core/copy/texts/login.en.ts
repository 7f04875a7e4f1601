/**
 * Exports an English table without entries, whose type loginEs refers to.
 */
export const loginEn = {} as const;
