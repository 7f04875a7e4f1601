import type { NumberQuery } from '@/flight-tracker/routes';
import { DeepLinkParam } from './deepLinks';
import { ModifyTripScreens } from './iropsScreens';
import type { Navigation } from './navigation';
import type { RootParams } from './params';
import {
  AncillariesScreens,
  BottomTabsScreens,
  ManageBaggageScreens,
  ManageExtrasScreens,
  ManageSeatsScreens,
  ReravoZozScreens,
  RootStackScreens,
  SpecialRequestScreens,
} from './routes';

const openExtras = (navigation: Navigation, place: RootParams['ANCILLARIES_STACK']): void =>
  navigation.navigate(RootStackScreens.ANCILLARIES_STACK, place);

/** Opens the trip that the reservation flow names; who switches trips sets its key first. */
export const navigateMyTripsToReravoZoz = (navigation: Navigation): void =>
  navigation.navigate(RootStackScreens.TRAVEL_HUB_STACK, { screen: ReravoZozScreens.TRAVEL_HUB });

// The flows that start from a trip's own screen; they work on the trip that the reservation flow names.

export const navigateReravoZozToManageSeats = (navigation: Navigation): void =>
  openExtras(navigation, {
    screen: AncillariesScreens.MANAGE_SEATS_STACK,
    params: { screen: ManageSeatsScreens.MANAGE_SEATS_SCREEN },
  });

export const navigateReravoZozToManageBaggage = (navigation: Navigation): void =>
  openExtras(navigation, {
    screen: AncillariesScreens.MANAGE_BAGGAGE_STACK,
    params: { screen: ManageBaggageScreens.MANAGE_BAGGAGE_SCREEN },
  });

export const navigateReravoZozToManageExtras = (navigation: Navigation): void =>
  openExtras(navigation, {
    screen: AncillariesScreens.MANAGE_EXTRAS_STACK,
    params: { screen: ManageExtrasScreens.MANAGE_EXTRAS_SCREEN },
  });

export const navigateReravoZozToSpecialRequest = (navigation: Navigation): void =>
  openExtras(navigation, {
    screen: AncillariesScreens.SPECIAL_REQUEST_STACK,
    params: { screen: SpecialRequestScreens.SPECIAL_REQUEST_SCREEN },
  });

/** Opens the change of the trip, after the check that it may be changed; from the end of a change it begins another. */
export const navigateReravoZozToModifyTrip = (navigation: Navigation): void =>
  openExtras(navigation, {
    screen: AncillariesScreens.MODIFY_TRIP_STACK,
    params: { screen: ModifyTripScreens.MODIFY_TRIP_SCREEN },
  });

/** Opens the refund of the trip, after the check that it may be refunded. */
export const navigateReravoZozToRefundTrip = (navigation: Navigation, isDisrupted = false): void =>
  navigation.navigate(RootStackScreens.IROPS_VIEW, {
    screen: 'TicketsToRefund',
    params: { exchangeType: isDisrupted ? 'involuntary' : 'voluntary' },
  });

/** Has the tracker look a flight up by its number, whatever it was showing. */
export function navigateReravoZozToFlightTracker(navigation: Navigation, flight: NumberQuery): void {
  const search = {
    screen: 'FlightTrackerFormScreen',
    params: { ...flight, action: DeepLinkParam.SEARCH },
    pop: true,
  } as const;
  navigation.navigate(
    RootStackScreens.BOTTOM_TABS,
    {
      screen: BottomTabsScreens.MORE,
      params: { screen: 'FlightTracker', params: search, initial: false, pop: true },
    },
    { pop: true },
  );
}
