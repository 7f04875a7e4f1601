import { useEffect, useState } from 'react';
import { useIsAboutToFly } from '@/checkin/boarding-pass/bar/heldResults';
import { loadPassBar } from '@/checkin/boarding-pass/bar/PassBarSlot';
import { ModalCatalog } from '@/core/navigation/modals';
import type { LoadComponent } from '@/core/navigation/registry';
import { linesOf } from '@/core/navigation/registry';
import { BottomTabsScreens, RootStackScreens } from '@/core/navigation/routes';
import { FetchAhead } from '@/design-system/components/screens/LazyScreen';
import { firstScreen } from '@/platform/firstScreen';
import { useAllFlightsViewModel } from '@/reservation/data/AllFlightsProvider';
import { modalContents } from '../modals/contents';
import { screenArray } from '../tabs/screenArray';
import { rootRoutes } from './rootRoutes';

/** The tabs, routes and modals in which a saved trip is read. What else is needed without a connection gets a line. */
const AT_HAND: readonly string[] = [
  BottomTabsScreens.MY_TRIPS,
  RootStackScreens.TRAVEL_HUB_STACK,
  ModalCatalog.FLIGHT_DETAIL_MODAL,
];

/** From a trip's own button its pass opens in there. */
const AT_HAND_TO_FLY: readonly string[] = [...AT_HAND, RootStackScreens.CHECKIN_STACK];

/** Who has checked in may be standing at the gate: this does not even wait for the first screen. */
const PASS: readonly string[] = [ModalCatalog.BOARDING_PASS_PERSIST];

const loadsOf = (names: readonly string[]) =>
  linesOf({ ...screenArray, ...rootRoutes, ...modalContents }).flatMap(([name, line]) =>
    'load' in line && names.includes(name) ? [{ load: line.load, name }] : [],
  );

const fetchAhead = (names: readonly string[]) =>
  loadsOf(names).map(({ load, name }) => <FetchAhead key={name} load={load} />);

/** What loads the bar with the boarding pass, and the pass that it opens. */
export const loadsOfPass = (): LoadComponent[] => [loadPassBar, ...loadsOf(PASS).map(({ load }) => load)];

/** Fetches the screens of a trip as soon as there is one; a browser would only do so when they are first opened. */
export function TripsAtHand() {
  const hasTrip = useAllFlightsViewModel().allFlights.length > 0;
  const isAboutToFly = useIsAboutToFly();
  const [hasStarted, setHasStarted] = useState(false);
  useEffect(() => {
    firstScreen.then(() => setHasStarted(true));
  }, []);
  if (!hasTrip || !hasStarted) return null;
  return fetchAhead(isAboutToFly ? AT_HAND_TO_FLY : AT_HAND);
}

/** Stands before the screens, so that the pass is on its way while they are still being drawn. */
export function PassAtHand() {
  return useIsAboutToFly() && [<FetchAhead key="bar" load={loadPassBar} />, ...fetchAhead(PASS)];
}
