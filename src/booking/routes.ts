import type { ModalRequest, Nested } from '@/core/navigation/params';
import type { BookingExtrasParams } from './extras/routes';
import type { Booked } from './pay/bookingPurchase';

/** The stack of the Booking tab. */
export interface BookingTabParams {
  /** `iata` is the destination to offer. */
  Booker: { iata?: string } | undefined;
  Confirmation: Booked;
}

/** The booking stack: everything between the search and the confirmation. */
export interface BookingFlowParams extends BookingExtrasParams {
  FlightOptions: undefined;
  /** What the select-fare modal was opened with; going back hands it to the modal again. */
  ReviewItinerary: object | undefined;
  ChangeCabin: { isReturnFlight?: boolean } | undefined;
  CustomizeTrip: undefined;
  TripSummary: undefined;
  ReviewAndPayView: undefined;
  SelectPaymentMethod: undefined;
  PaymentPlan: undefined;
  ModalBooking: ModalRequest;
  ModalBookingLogin: ModalRequest;
  ModalFormBooking: ModalRequest;
  ModalEditPassengerBKN: ModalRequest;
}

declare module '@/core/navigation/params' {
  interface RootParams {
    BOOKING_STACK: Nested<BookingFlowParams>;
  }
  interface ModalParams {
    BKN_FARE_RULES: object;
    BKN_RECEIPT: { booked: Booked };
    /** The modal works on the flights and fares that the booking's screens share. */
    SELECT_FARE: { currencyCode?: string; title?: string };
  }
  interface TabParams {
    Booking: Nested<BookingTabParams>;
  }
}
