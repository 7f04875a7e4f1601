/** Kinds of a reservation that is not paid yet. */
export const TypeReservation = {
  FARELOCK: 'FARELOCK',
  ONHOLD: 'ONHOLD',
} as const;

export type TypeReservation = (typeof TypeReservation)[keyof typeof TypeReservation];

/** The longest that a reservation is held unpaid; when a certain one ends, its own time limit tells. */
// Kept, though nothing uses it yet.
export const DURATION_ONHOLD_IN_HOURS = 72;

/** The reservation system stamps its creation times in this zone. */
// Kept, though nothing uses it yet.
export const creationTimeZoneId = 'America/Chicago';
