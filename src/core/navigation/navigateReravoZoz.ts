import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import type { AncillariesScreen } from './routes';
import { AncillariesScreens, BottomTabsScreens, RootStackScreens } from './routes';

type Navigation = Pick<NavigationProp<ParamListBase>, 'navigate'>;

/** A screen within a stack of the trip-extras navigator. */
const openExtras = (navigation: Navigation, stack: AncillariesScreen, screen?: string): void =>
  navigation.navigate(RootStackScreens.ANCILLARIES_STACK, {
    screen: stack,
    params: screen && { screen },
  });

// The flows that start from a trip's own screen; they work on the trip that the reservation flow names.

export const navigateReravoZozToManageSeats = (navigation: Navigation): void =>
  openExtras(navigation, AncillariesScreens.MANAGE_SEATS_STACK, 'MANAGE_SEATS_SCREEN');

export const navigateReravoZozToManageBaggage = (navigation: Navigation): void =>
  openExtras(navigation, AncillariesScreens.MANAGE_BAGGAGE_STACK, 'MANAGE_BAGGAGE_SCREEN');

export const navigateReravoZozToManageExtras = (navigation: Navigation): void =>
  openExtras(navigation, AncillariesScreens.MANAGE_EXTRAS_STACK, 'MANAGE_EXTRAS_SCREEN');

export const navigateReravoZozToSpecialRequest = (navigation: Navigation): void =>
  openExtras(navigation, AncillariesScreens.SPECIAL_REQUEST_STACK, 'SPECIAL_REQUEST_SCREEN');

/** Only after the check that the trip may be changed. */
export const navigateReravoZozToModifyTrip = (navigation: Navigation): void =>
  openExtras(navigation, AncillariesScreens.MODIFY_TRIP_STACK);

/** Only after the check that the trip may be refunded. */
export const navigateReravoZozToRefundTrip = (navigation: Navigation): void =>
  navigation.navigate(RootStackScreens.IROPS_VIEW, {
    screen: 'TicketsToRefund',
    params: { exchangeType: 'involuntary' },
  });

export const navigateReravoZozToFlightTracker = (navigation: Navigation): void => {
  const place = { screen: BottomTabsScreens.MORE, params: { screen: 'FlightTracker', initial: false } };
  navigation.navigate(RootStackScreens.BOTTOM_TABS, place, { pop: true });
};
