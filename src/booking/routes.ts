import type { Nested } from '@/core/navigation/params';

/** The stack of the Booking tab. */
export interface BookingTabParams {
  /** `iata` is the destination to offer. */
  Booker: { iata?: string } | undefined;
  Confirmation: undefined;
}

declare module '@/core/navigation/params' {
  interface TabParams {
    Booking: Nested<BookingTabParams>;
  }
}
