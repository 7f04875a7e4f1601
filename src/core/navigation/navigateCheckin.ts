import type { BoardingPassParams } from '@/checkin/routes';
import type { Navigation } from './navigation';
import type { RootParams, TabParams } from './params';
import {
  AncillariesScreens,
  BOTTOM_TABS_STACK_ID,
  BookingScreens,
  BottomTabsScreens,
  CheckinScreens,
  HOME_STACK_ID,
  ManageBaggageScreens,
  ManageSeatsScreens,
  ReravoZozScreens,
  RootStackScreens,
  UpgradeScreens,
} from './routes';

// The ways into check-in and out of it. All work on the trip and the leg that the reservation flow names.

const { ANCILLARIES_STACK, BOARDING_PASS_ROUTER, BOTTOM_TABS, CHECKIN_STACK, TRAVEL_HUB_STACK } =
  RootStackScreens;

const aroundTabs = (navigation: Navigation) => navigation.getParent(BOTTOM_TABS_STACK_ID);

/** Back to the tabs that lie below, not to a second set of them. */
const openTab = (navigation: Navigation | undefined, tab: RootParams['BottomTabNavigationView']): void =>
  navigation?.navigate(BOTTOM_TABS, tab, { pop: true });

/** From the Home tab to the trip's own screen. */
// Kept, though nothing uses it yet.
export const navigateHomeToReravoZoz = (navigation: Navigation): void =>
  navigation.getParent(HOME_STACK_ID)?.navigate(TRAVEL_HUB_STACK);

/** To the screen of a trip that was just added, with nothing left to go back to. */
// Kept, though nothing uses it yet.
export const navigateHomeAddTripToReravoZoz = (navigation: Navigation): void =>
  navigation.reset({ index: 0, routes: [{ name: TRAVEL_HUB_STACK }] });

/** From the Home tab to the seats of the trip. */
// Kept, though nothing uses it yet.
export const navigateHomeToManageSeats = (navigation: Navigation): void =>
  aroundTabs(navigation)?.navigate(ANCILLARIES_STACK, {
    screen: AncillariesScreens.MANAGE_SEATS_STACK,
    params: { screen: ManageSeatsScreens.MANAGE_SEATS_SCREEN },
  });

/** From the Home tab to the bags of the trip. */
// Kept, though nothing uses it yet.
export const navigateHomeToManageBaggage = (navigation: Navigation): void =>
  aroundTabs(navigation)?.navigate(ANCILLARIES_STACK, {
    screen: AncillariesScreens.MANAGE_BAGGAGE_STACK,
    params: { screen: ManageBaggageScreens.MANAGE_BAGGAGE_SCREEN },
  });

export const navigateHomeToUpgrade = (navigation: Navigation, segmentCode: string): void =>
  aroundTabs(navigation)?.navigate(ANCILLARIES_STACK, {
    screen: AncillariesScreens.UPGRADE_STACK,
    params: { screen: UpgradeScreens.UPGRADE_SCREEN, params: { segmentCode } },
  });

/** From the Home tab to the first step of check-in, where its passengers are chosen. */
// Kept, though nothing uses it yet.
export const navigateHomeToPassengerToCKI = (navigation: Navigation): void =>
  aroundTabs(navigation)?.navigate(CHECKIN_STACK, { screen: CheckinScreens.PASSENGERS_TO_CKI });

export const navigateHomeToReservationOnHold = (navigation: Navigation): void =>
  navigation.navigate(CHECKIN_STACK, { screen: CheckinScreens.RESERVATION_ON_HOLD });

/** From the Home tab to the passes of a leg. `params` count only together with a `screen`. */
// Kept, though nothing uses it yet.
export const navigateHomeToBoardingPassRouter = (
  navigation: Navigation,
  params?: BoardingPassParams,
  screen?: 'BoardingPassHub' | 'BoardingPassReview',
): void => aroundTabs(navigation)?.navigate(BOARDING_PASS_ROUTER, screen && params && { screen, params });

/** Opens the trip's own screen, from wherever the caller stands. */
// Kept, though nothing uses it yet.
export const navigateToReravoZoz = (navigation?: Navigation): void => navigation?.navigate(TRAVEL_HUB_STACK);

export const navigateToHome = (navigation?: Navigation): void =>
  openTab(navigation, { screen: BottomTabsScreens.HOME });

const resetTo = (
  navigation: Navigation | undefined,
  index: number,
  names: (keyof (RootParams & TabParams))[],
): void =>
  navigation?.dispatch({ type: 'RESET', payload: { index, routes: names.map((name) => ({ name })) } });

/** Ends check-in on the Home tab, with no way back into it. */
// Kept, though nothing uses it yet.
export const navigateToHomeFromCKI = (navigation?: Navigation): void =>
  resetTo(navigation, 0, [BottomTabsScreens.HOME, BottomTabsScreens.MY_TRIPS]);

/** Ends check-in on the trip's own screen, from which back leads to Home. */
// Kept, though nothing uses it yet.
export const navigateToReravoZozFromCKI = (navigation?: Navigation): void =>
  resetTo(navigation, 1, [BottomTabsScreens.HOME, TRAVEL_HUB_STACK]);

export const navigateToStandByUpgradeListFromCKI = (
  navigation: Navigation | undefined,
  { isStandby, legCode }: { legCode: string; isStandby?: boolean; prevScreen?: string },
): void =>
  navigation?.navigate(TRAVEL_HUB_STACK, {
    screen: ReravoZozScreens.STAND_BY_UPGRADE_LIST,
    params: { legCode, isStandby },
  });

/** Opens the passes of a leg, or for a large group the list to choose them from. */
export const navigateToBoardingPassRouter = (navigation?: Navigation): void =>
  navigation?.navigate(BOARDING_PASS_ROUTER);

/** Opens the passes of the flow's chosen passengers; without parameters, those of everybody on the leg. */
export const navigateToBoardingPass = (navigation: Navigation, params?: BoardingPassParams): void =>
  params
    ? navigation.navigate(CHECKIN_STACK, { screen: CheckinScreens.BOARDING_PASS, params })
    : navigateToBoardingPassRouter(navigation);

/** Opens the list of trips, and not the trip's own screen as its name says: that is `navigateToReravoZoz`. */
// Kept, though nothing uses it yet.
export const navigateCheckinToReravoZoz = (navigation?: Navigation): void =>
  openTab(navigation, { screen: BottomTabsScreens.MY_TRIPS, params: { isHomePreviousScreen: false } });

export const navigateCheckinToBooking = (navigation: Navigation, _unused: unknown, iata: string): void =>
  openTab(navigation, {
    screen: BottomTabsScreens.BOOKING,
    params: { screen: BookingScreens.BOOKER, params: { iata } },
  });

/** Cuts the history after the first route of this name. Without such a route only the focused one stays. */
// Kept, though nothing uses it yet.
export function resetNavigationHistory(routeName: string, navigation: Navigation, keepCurrent = true): void {
  navigation.dispatch((state) => {
    const focused = state.routes.slice(state.index, state.index + 1);
    const upToIt = state.routes.slice(0, state.routes.findIndex(({ name }) => name === routeName) + 1);
    const addsFocused = upToIt.length === 0 || (keepCurrent && upToIt.length <= state.index);
    const routes = addsFocused ? [...upToIt, ...focused] : upToIt;
    return { type: 'RESET', payload: { ...state, routes, index: routes.length - 1 } };
  });
}
