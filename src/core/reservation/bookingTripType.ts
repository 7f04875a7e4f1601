/** Trip types as the booking form names them; a reservation has values of its own (`tripType.ts`). */
export const TripType = {
  MC: 'MC',
  OW: 'OW',
  RT: 'RT',
} as const;

export type TripType = (typeof TripType)[keyof typeof TripType];
