/**
 * An empty read-only table, used by the Spanish side for its keys.
 */
export const cardsEn = {} as const;
