/**
 * Has no English entries, which makes its key type never.
 */
export const seatsEn = {} as const;
