/** Trip types as a reservation names them; the booking form has codes of its own (`bookingTripType.ts`). */
export const TripType = {
  ONE_WAY: 'One-Way',
  ROUND_TRIP: 'Round-Trip',
  MULTI_CITY: 'Multi-City',
} as const;

export type TripType = (typeof TripType)[keyof typeof TripType];
