/**
 * Holds no English texts; it exports an empty, read-only object.
 */
export const bookingPayEn = {} as const;
