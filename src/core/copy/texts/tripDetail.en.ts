/**
 * Contains no English texts, so its key type is never.
 */
export const tripDetailEn = {} as const;
