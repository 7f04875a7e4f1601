import type { TripParams } from '@/trips/routes';
import type { Navigation, Place } from './navigation';
import { ReravoZozScreens, ROOT_STACK_ID, RootStackScreens } from './routes';

const HUB = { screen: ReravoZozScreens.TRAVEL_HUB } as const;

/** After a link from outside or a reload nothing lies behind the screen: the tabs take its place then. */
function openTabs(navigation: Navigation): void {
  const root = navigation.getParent(ROOT_STACK_ID);
  const state = root?.getState();
  if (!state || state.routes[state.index]?.name === RootStackScreens.BOTTOM_TABS) return;
  root?.reset({ index: 0, routes: [{ name: RootStackScreens.BOTTOM_TABS }] });
}

/** Goes back one screen, wherever the traveller came from. */
export function goBack(navigation: Navigation): void {
  if (navigation.canGoBack()) navigation.goBack();
  else openTabs(navigation);
}

/** Closes the screen that lies on top of its stack. */
export function closeScreen(navigation: Navigation): void {
  if (navigation.canGoBack()) navigation.pop();
  else openTabs(navigation);
}

/** Leaves a flow, and all that led to it, for the screen of its trip: back to it, or else right above the tabs. */
export function leaveForTrip(navigation: Navigation, params?: TripParams['TripDetail']): void {
  const root = navigation.getParent(ROOT_STACK_ID);
  if (!root) return;
  const { BOTTOM_TABS, TRAVEL_HUB_STACK } = RootStackScreens;
  const state = root.getState();
  const routes = state.routes as Place[];
  // Laid below the flow, which may still ask the traveller whether to leave.
  if (!routes.some(({ name }) => name === TRAVEL_HUB_STACK)) {
    const above = routes.findIndex(({ name }) => name === BOTTOM_TABS) + 1;
    const withTrip = routes.toSpliced(above, 0, { name: TRAVEL_HUB_STACK, params: HUB });
    root.reset({ ...state, index: state.index + 1, routes: withTrip });
  }
  root.popTo(TRAVEL_HUB_STACK, { ...HUB, params, pop: true });
}
