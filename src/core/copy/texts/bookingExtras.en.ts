/**
 * Holds no entries, so `keyof typeof` on it gives `never`.
 */
export const bookingExtrasEn = {} as const;
