/**
 * An empty English table: it has no keys, so it asks for no entries in the Spanish one.
 */
export const profileDocumentsEn = {} as const;
