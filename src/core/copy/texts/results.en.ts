/**
 * Holds no English texts, so its key type is never.
 */
export const resultsEn = {} as const;
