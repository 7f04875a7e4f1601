/** Passenger type codes of the reservation system. */
export const PassengerType = {
  ADULT: 'ADT',
  CHILD: 'CHD',
  INFANT: 'INF',
  ADULT_MINOR: 'MIN',
} as const;

export type PassengerType = (typeof PassengerType)[keyof typeof PassengerType];
