/**
 * Exports an empty English table, whose type gives homeScreenEs its keys.
 */
export const homeScreenEn = {} as const;
