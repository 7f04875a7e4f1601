/**
 * Exports an English table without entries, whose type memberEs refers to.
 */
export const memberEn = {} as const;
