import type { ComponentType } from 'react';
import { ChangeCabin } from '@/booking/fares/ChangeCabin';
import { FlightOptions } from '@/booking/results/FlightOptions';
import type { BookingFlowParams } from '@/booking/routes';
import type { CopyId } from '@/core/copy/dictionary';
import type { StackOptions } from '@/core/navigation/createStack';
import type { ScreenProps } from '@/core/navigation/navigation';
import type { LoadComponent } from '@/core/navigation/registry';
import { BookingFlowScreens, CurrentStep } from '@/core/navigation/routes';
import { fromBookingAddOns, fromBookingPay, fromBookingReview } from './loadBookingSteps';

const { MODAL, MODAL_EDIT_PAX, MODAL_FORM, MODAL_LOGIN } = BookingFlowScreens;

/** The modal routes of the booking stack: each shows what `modals/contents.ts` names for its `type`. */
export const BOOKING_MODALS = [MODAL, MODAL_LOGIN, MODAL_FORM, MODAL_EDIT_PAX] as const;

type ScreenName = Exclude<keyof BookingFlowParams, (typeof BOOKING_MODALS)[number]>;

interface BookingScreen<Name extends ScreenName> {
  /** The title of the browser's page, and of a step's header. */
  title: CopyId;
  /** The stack draws the header of a step; any other screen draws its own, usually a `BookingHeader`. */
  step?: CurrentStep;
  load?: LoadComponent<ScreenProps<BookingFlowParams, Name>>;
  /** In place of `load`, for a body that comes with the stack. */
  component?: ComponentType<ScreenProps<BookingFlowParams, Name>>;
  options?: StackOptions;
}

/** The screens of the booking stack, and the stacks nested in it. */
export const bookingScreens: { [Name in ScreenName]: BookingScreen<Name> } = {
  FlightOptions: {
    title: 'BKN_FLIGHTRESULTS_PAGE_TITLE',
    component: FlightOptions,
  },
  ChangeCabin: {
    title: 'BKN_CHANGE_CABIN_TITLE',
    component: ChangeCabin,
  },
  ReviewItinerary: {
    title: 'BKN_REVIEW_ITINERARY_TITLE',
    step: CurrentStep.REVIEW_ITINERARY_STEP,
    load: fromBookingReview('ReviewItineraryView'),
  },
  CustomizeTrip: {
    title: 'BKN_CUSTOMIZE_YOUR_TRIP_TITLE',
    step: CurrentStep.CUSTOMIZE_TRIP_STEP,
    load: fromBookingReview('CustomizeTrip'),
  },
  TripSummary: {
    title: 'BKN_TRIP_SUMMARY_TITLE',
    step: CurrentStep.TRIP_SUMMARY,
    load: fromBookingReview('TripSummary'),
  },
  ReviewAndPayView: {
    title: 'TH_CART_REVIEW_AND_PAY',
    step: CurrentStep.REVIEW_AND_PAY_STEP,
    load: fromBookingPay('BookingReviewAndPay'),
  },
  SelectPaymentMethod: { title: 'TH_PAYMENT_METHOD_SELECT_PM', load: fromBookingPay('SelectPaymentMethod') },
  PaymentPlan: { title: 'BKN_INSTALLMENTS_PAYMENT_PLAN_TITLE', load: fromBookingPay('PaymentPlan') },
  ManageBaggageBKNStack: {
    title: 'BKN_MANAGE_BAGGAGE_TITLE',
    load: fromBookingAddOns('ManageBaggageBKNStack'),
    options: { gestureEnabled: false },
  },
  ManageCarryOnBKNStack: {
    title: 'BKN_MANAGE_CARRY_ON_TITLE',
    load: fromBookingAddOns('ManageCarryOnBKNStack'),
    options: { gestureEnabled: false },
  },
  ManageSeatsBKNStack: {
    title: 'BKN_SEATS_MODAL_MANAGE_SEATS_TITLE',
    load: fromBookingAddOns('ManageSeatsBKNStack'),
  },
};
