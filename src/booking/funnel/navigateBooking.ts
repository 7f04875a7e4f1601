import { ModalCatalog } from '@/core/navigation/modals';
import type { Navigation, NavigationIn } from '@/core/navigation/navigation';
import type { AncillariesParams, ModalRequest, Nested } from '@/core/navigation/params';
import {
  AncillariesScreens,
  BookingFlowScreens,
  BookingScreens,
  BottomTabsScreens,
  MyTripsScreens,
  ReravoZozScreens,
  RootStackScreens,
} from '@/core/navigation/routes';
import type { BookingFlowParams } from '../routes';

type InFlow = NavigationIn<BookingFlowParams>;

/** Leaves the booking stack, from any of its screens, for the search form. */
export const navigateToBooker = (navigation: Navigation): void =>
  navigation.popTo(RootStackScreens.BOTTOM_TABS, {
    screen: BottomTabsScreens.BOOKING,
    params: { screen: BookingScreens.BOOKER, pop: true },
  });

/** Opens the results of the search in the form. Inside the booking stack, whatever lies over the results goes. */
export const navigateBookerToFlightOptions = (navigation: Navigation): void =>
  navigation.navigate(RootStackScreens.BOOKING_STACK, {
    screen: BookingFlowScreens.FLIGHT_OPTIONS,
    pop: true,
  });

/** From the fares to the first step of the review. Call it once the modal has been closed. */
export const navigateSelectFareToReviewItinerary = (navigation: Navigation, params?: object): void =>
  (navigation as InFlow).navigate(BookingFlowScreens.REVIEW_ITINERARY, params);

export const navigateChangeCabinToReviewItinerary = (navigation: InFlow, params?: object): void =>
  navigation.popTo(BookingFlowScreens.REVIEW_ITINERARY, params);

export const navigateTripSummaryToReviewAndPay = (navigation: InFlow): void =>
  navigation.navigate(BookingFlowScreens.REVIEW_AND_PAY);

/** How long after the review the fares open, in ms: by then it has slid away. */
const MODAL_AFTER_MS = 200;

interface BackToFares {
  /** The navigation of the booking stack's own route, which outlives the review. */
  modalNavigation: Navigation;
  reviewItineraryNavigation: Navigation;
  selectFareParams?: object;
  rememberFareSelection?: boolean;
}

export function navigateReviewItineraryToSelectFare({
  modalNavigation,
  reviewItineraryNavigation,
  selectFareParams,
  rememberFareSelection = false,
}: BackToFares): void {
  reviewItineraryNavigation.goBack();
  const params = {
    ...selectFareParams,
    type: ModalCatalog.SELECT_FARE,
    rememberFareSelection,
    title: 'BKN_FARESELECTION_FARE_TITLE',
  } as unknown as ModalRequest;
  setTimeout(() => {
    if (!modalNavigation.isFocused()) return;
    modalNavigation.navigate(RootStackScreens.BOOKING_STACK, { screen: BookingFlowScreens.MODAL, params });
  }, MODAL_AFTER_MS);
}

/** The new trip over the list of trips, and over it whatever is given. Behind the list stays what led to the search. */
function openNewTrip(navigation: Navigation, reservationCode: string, extras?: Nested<AncillariesParams>) {
  const { ANCILLARIES_STACK, BOTTOM_TABS, TRAVEL_HUB_STACK } = RootStackScreens;
  const list = {
    screen: BottomTabsScreens.MY_TRIPS,
    params: { screen: MyTripsScreens.MY_TRIPS_LIST },
  } as const;
  navigation.navigate(BOTTOM_TABS, list, { pop: true });
  navigation.navigate(TRAVEL_HUB_STACK, {
    screen: ReravoZozScreens.TRAVEL_HUB,
    params: { reservationCode, type: ModalCatalog.CONTACT_INFORMATION_FORM },
  });
  if (extras) navigation.navigate(ANCILLARIES_STACK, extras);
}

export const navigateConfirmationToReravoZoz = (navigation: Navigation, reservationCode: string): void =>
  openNewTrip(navigation, reservationCode);

export const navigateConfirmationToManageSeats = (navigation: Navigation, reservationCode: string): void =>
  openNewTrip(navigation, reservationCode, {
    screen: AncillariesScreens.MANAGE_SEATS_STACK,
    params: { screen: 'MANAGE_SEATS_SCREEN' },
  });

export const navigateConfirmationToManageBaggage = (navigation: Navigation, reservationCode: string): void =>
  openNewTrip(navigation, reservationCode, {
    screen: AncillariesScreens.MANAGE_BAGGAGE_STACK,
    params: { screen: 'MANAGE_BAGGAGE_SCREEN' },
  });
