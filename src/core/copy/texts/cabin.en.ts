/**
 * An empty table, so it contributes no keys to its Spanish counterpart.
 */
export const cabinEn = {} as const;
