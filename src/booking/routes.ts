import type { Nested } from '@/core/navigation/params';

/** The stack of the Booking tab. */
export interface BookingTabParams {
  Booker: undefined;
  Confirmation: undefined;
}

declare module '@/core/navigation/params' {
  interface TabParams {
    Booking: Nested<BookingTabParams>;
  }
}
