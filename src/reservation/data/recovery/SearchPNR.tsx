import { useEffect, useEffectEvent } from 'react';
import { useCurrentScreen } from '@/core/navigation/CurrentScreenProvider';
import { HomeScreens, MyTripsScreens } from '@/core/navigation/routes';
import { useToast } from '@/design-system/components/toasts/useToast';
import { Funnels } from '@/telemetry/analytics/vocabulary';
import { logErrorApi } from '@/telemetry/trips/reravoZozEvents';
import { useAllFlightsViewModel } from '../AllFlightsProvider';
import { reportSearch } from './searchState';
import { useRecoverReservations } from './useRecoverReservations';

const SHOWS_TRIPS: readonly string[] = [HomeScreens.HOME, MyTripsScreens.MY_TRIPS_LIST];

/** Finds the trips of the member who is logged in, and tells when they are there. */
export default function SearchPNR() {
  const { allFlights } = useAllFlightsViewModel();
  const { currentScreen } = useCurrentScreen();
  const { addToast } = useToast();
  const { error, isCallApi, newTrips, ...search } = useRecoverReservations();
  const { allReservationsHasError, isErrorSearchLogin, isLoadingGetAllFlights } = search;

  // At most starts of the app the member's trips are all here already, which is no news.
  const hasNews = isCallApi && newTrips > 0 && !allReservationsHasError && !isLoadingGetAllFlights;
  const announce = useEffectEvent(() => {
    // The toast can come on any screen, and must lie neither over what that screen says first nor over the trips.
    if (allFlights.length > 0 && !SHOWS_TRIPS.includes(currentScreen))
      addToast({ text2: 'TH_MYTRIPS_RECOVER_TRIPS', givesWay: true, position: 'bottom' });
  });
  useEffect(() => {
    if (hasNews) announce();
  }, [hasNews]);

  const report = useEffectEvent(() =>
    logErrorApi({ errorApi: error, funnel: Funnels.TRAVEL_HUB, screen: 'SearchPNRContext' }),
  );
  useEffect(() => {
    if (isErrorSearchLogin) report();
  }, [isErrorSearchLogin]);

  useEffect(() => reportSearch(search));
  useEffect(() => () => reportSearch(undefined), []);
  return null;
}
