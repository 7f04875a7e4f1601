/**
 * Exports an empty English table, whose type gives notificationsEs its keys.
 */
export const notificationsEn = {} as const;
