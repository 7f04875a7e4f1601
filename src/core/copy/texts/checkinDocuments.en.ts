/**
 * Exports an empty, read-only object with no English texts.
 */
export const checkinDocumentsEn = {} as const;
