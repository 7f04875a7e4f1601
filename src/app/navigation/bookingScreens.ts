import type { ComponentType } from 'react';
import { ManageBaggageBKNStack, ManageCarryOnBKNStack } from '@/booking/extras/extrasStacks';
import { ChangeCabin } from '@/booking/fares/ChangeCabin';
import { BookingReviewAndPay } from '@/booking/pay/BookingReviewAndPay';
import { PaymentPlan, SelectPaymentMethod } from '@/booking/pay/choiceScreens';
import { FlightOptions } from '@/booking/results/FlightOptions';
import { CustomizeTrip } from '@/booking/review/customize/CustomizeTrip';
import { TripSummary } from '@/booking/review/customize/TripSummary';
import { ReviewItineraryView } from '@/booking/review/ReviewItineraryView';
import type { BookingFlowParams } from '@/booking/routes';
import { ManageSeatsBKNStack } from '@/booking/seats/ManageSeatsBKNStack';
import type { CopyId } from '@/core/copy/dictionary';
import type { StackOptions } from '@/core/navigation/createStack';
import type { ScreenProps } from '@/core/navigation/navigation';
import { BookingFlowScreens, CurrentStep } from '@/core/navigation/routes';

const { MODAL, MODAL_EDIT_PAX, MODAL_FORM, MODAL_LOGIN } = BookingFlowScreens;

/** They show what `modals/contents.ts` names for their `type`. */
export const BOOKING_MODALS = [MODAL, MODAL_LOGIN, MODAL_FORM, MODAL_EDIT_PAX] as const;

type ScreenName = Exclude<keyof BookingFlowParams, (typeof BOOKING_MODALS)[number]>;

interface BookingScreen<Name extends ScreenName> {
  /** Of the browser's page, and of a step's header. */
  title: CopyId;
  /** The stack draws the header of a step; any other screen draws its own, usually a `BookingHeader`. */
  step?: CurrentStep;
  component?: ComponentType<ScreenProps<BookingFlowParams, Name>>;
  options?: StackOptions;
}

/** The screens of the booking stack, and the stacks nested in it. */
export const bookingScreens: { [Name in ScreenName]: BookingScreen<Name> } = {
  FlightOptions: {
    title: 'BKN_FLIGHTRESULTS_PAGE_TITLE',
    component: FlightOptions,
    // Leaving asks first.
    options: { gestureEnabled: false },
  },
  ChangeCabin: {
    title: 'BKN_CHANGE_CABIN_TITLE',
    component: ChangeCabin,
  },
  ReviewItinerary: {
    title: 'BKN_REVIEW_ITINERARY_TITLE',
    step: CurrentStep.REVIEW_ITINERARY_STEP,
    component: ReviewItineraryView,
  },
  CustomizeTrip: {
    title: 'BKN_CUSTOMIZE_YOUR_TRIP_TITLE',
    step: CurrentStep.CUSTOMIZE_TRIP_STEP,
    component: CustomizeTrip,
  },
  TripSummary: {
    title: 'BKN_TRIP_SUMMARY_TITLE',
    step: CurrentStep.TRIP_SUMMARY,
    component: TripSummary,
  },
  ReviewAndPayView: {
    title: 'TH_CART_REVIEW_AND_PAY',
    step: CurrentStep.REVIEW_AND_PAY_STEP,
    component: BookingReviewAndPay,
  },
  SelectPaymentMethod: { title: 'TH_PAYMENT_METHOD_SELECT_PM', component: SelectPaymentMethod },
  PaymentPlan: { title: 'BKN_INSTALLMENTS_PAYMENT_PLAN_TITLE', component: PaymentPlan },
  ManageBaggageBKNStack: {
    title: 'BKN_MANAGE_BAGGAGE_TITLE',
    component: ManageBaggageBKNStack,
    options: { gestureEnabled: false },
  },
  ManageCarryOnBKNStack: {
    title: 'BKN_MANAGE_CARRY_ON_TITLE',
    component: ManageCarryOnBKNStack,
    options: { gestureEnabled: false },
  },
  ManageSeatsBKNStack: { title: 'BKN_SEATS_MODAL_MANAGE_SEATS_TITLE', component: ManageSeatsBKNStack },
};
