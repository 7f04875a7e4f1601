/**
 * An empty table, which makes its key type `never`.
 */
export const cobrandEn = {} as const;
