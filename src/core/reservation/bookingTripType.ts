/** Trip types as the booking form names them; a reservation has values of its own (`tripType.ts`). */
export const BookingTripType = {
  MC: 'MC',
  OW: 'OW',
  RT: 'RT',
} as const;

export type BookingTripType = (typeof BookingTripType)[keyof typeof BookingTripType];
