import type { LinkingOptions } from '@react-navigation/native';
import { DEEP_LINKS, pathParts, readTripLink } from '@/core/navigation/deepLinks';
import type { TabParams } from '@/core/navigation/params';
import { BottomTabsScreens, MyTripsScreens, RootStackScreens } from '@/core/navigation/routes';
import { linkedSearchOf } from '@/flight-tracker/routes';
import type { MoreParams } from '@/more/routes';
import { galleryRoutes } from '../gallery/galleryRoutes';

/** A route with what is open in it; the form that the navigation takes a state in. */
interface OpenRoute {
  name: string;
  params?: object;
  state?: OpenState;
}

interface OpenState {
  index?: number;
  routes: OpenRoute[];
}

const { HOME, MY_TRIPS, BOOKING, PROFILE, MORE } = BottomTabsScreens;

/** The only addresses that open a screen by themselves. Payments, confirmations and modals have none. */
const PLACES: { path: string; tab: keyof TabParams; screen?: keyof MoreParams }[] = [
  { path: '', tab: HOME },
  { path: 'trips', tab: MY_TRIPS },
  { path: 'booking', tab: BOOKING },
  { path: 'profile', tab: PROFILE },
  { path: 'more', tab: MORE },
  { path: 'more/display', tab: MORE, screen: 'DisplaySettings' },
  { path: 'more/contact', tab: MORE, screen: 'Contact' },
  { path: 'more/support', tab: MORE, screen: 'SupportAndLegal' },
  { path: 'more/notifications', tab: MORE, screen: 'NotificationPreferences' },
  { path: 'more/flight-status', tab: MORE, screen: 'FlightTracker' },
];

const inTab = (name: string, state?: OpenState): OpenState => ({
  routes: [{ name: RootStackScreens.BOTTOM_TABS, state: { routes: [{ name, state }] } }],
});

/** The address of the tracker may name a flight, which it then looks up. */
function searchIn(screen: string, path: string): OpenState | undefined {
  const query = new URLSearchParams(/\?([^#]*)/.exec(path)?.[1] ?? '');
  const params = screen === 'FlightTracker' ? linkedSearchOf(Object.fromEntries(query)) : undefined;
  return params && { routes: [{ name: 'FlightTrackerFormScreen', params }] };
}

/** What an address opens: nothing, unless it is one of ours in every part. */
export function getStateFromPath(path: string): OpenState | undefined {
  const trip = readTripLink(path);
  // The trip list decides what becomes of the link, once it knows the traveller's trips.
  if (typeof trip === 'object')
    return inTab(MY_TRIPS, { routes: [{ name: MyTripsScreens.MY_TRIPS_LIST, params: trip }] });
  if (trip === 'malformed') return undefined;

  const wanted = pathParts(path).join('/');
  const page = galleryRoutes.find((candidate) => candidate.path === wanted);
  if (page) return { index: 1, routes: [{ name: RootStackScreens.BOTTOM_TABS }, { name: page.name }] };
  const place = PLACES.find((candidate) => candidate.path === wanted);
  if (!place) return undefined;
  return inTab(
    place.tab,
    place.screen
      ? {
          index: 1,
          routes: [
            { name: 'MoreAndPreferences' },
            { name: place.screen, state: searchIn(place.screen, path) },
          ],
        }
      : undefined,
  );
}

const focused = (state?: OpenState): OpenRoute | undefined =>
  state?.routes[state.index ?? state.routes.length - 1];

/**
 * The address of what is open, for the browser. What lies above the tabs keeps the address of the tab beneath it, so
 * that a reload never lands in the middle of a payment, and no reservation is written into the browser's history.
 */
export function getPathFromState(state: OpenState): string {
  const tab = focused(state.routes.find(({ name }) => name === RootStackScreens.BOTTOM_TABS)?.state);
  const screen = focused(tab?.state)?.name;
  const places = PLACES.filter((place) => place.tab === tab?.name);
  return `/${(places.find((place) => place.screen === screen) ?? places[0])?.path ?? ''}`;
}

export const linking = {
  prefixes: [DEEP_LINKS.PREFIX],
  getStateFromPath,
  getPathFromState,
} as LinkingOptions<ReactNavigation.RootParamList>;
