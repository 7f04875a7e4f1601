/**
 * An empty English map, whose key type is therefore never.
 */
export const tripChangeEn = {} as const;
