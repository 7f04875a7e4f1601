import type { Nested } from '@/core/navigation/params';

/** The stack for the seats of a booked trip. */
export interface ManageSeatsParams {
  MANAGE_SEATS_SCREEN: undefined;
  SEAT_MAP: {
    arrivalAirport: string;
    departureAirport: string;
    /** Place of the passenger in the reservation's list, infants included. */
    currentPassenger: number;
    isErrorDate: boolean;
  };
}

declare module '@/core/navigation/params' {
  interface AncillariesParams {
    MANAGE_SEATS_STACK: Nested<ManageSeatsParams>;
    UPGRADE_STACK: Nested<{ UPGRADE_SCREEN: { segmentCode: string } }>;
  }
}
