/**
 * Holds an empty table of texts: as const makes it read-only, and its type, which has no keys, is
 * what the Spanish table for extras imports.
 */
export const extrasEn = {} as const;
