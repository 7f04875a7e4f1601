/** Kinds of a reservation that is not paid yet. */
export const TypeReservation = {
  FARELOCK: 'FARELOCK',
  ONHOLD: 'ONHOLD',
} as const;

export type TypeReservation = (typeof TypeReservation)[keyof typeof TypeReservation];

export const DURATION_ONHOLD_IN_HOURS = 72;

/** The reservation system stamps its creation times in this zone. */
export const creationTimeZoneId = 'America/Chicago';
