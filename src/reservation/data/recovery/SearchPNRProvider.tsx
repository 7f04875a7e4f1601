import type { PropsWithChildren } from 'react';
import { createContext, useContext, useEffect, useEffectEvent } from 'react';
import { queryClient } from '@/core/cache/queryClient';
import { useToast } from '@/design-system/components/toasts/useToast';
import { useMemberSession } from '@/member/session/memberSession';
import { Funnels } from '@/telemetry/analytics/vocabulary';
import { logErrorApi } from '@/telemetry/trips/reravoZozEvents';
import { useAllFlightsViewModel } from '../AllFlightsProvider';
import { resetFlightCentralApiState } from './useRecoverReservationFlightCentral';
import { useRecoverReservations } from './useRecoverReservations';

/** How the search for the member's own trips goes. */
type SearchPNR = Omit<ReturnType<typeof useRecoverReservations>, 'error' | 'isCallApi'> & {
  isLoggedIn: boolean;
};

export const SearchPNRContext = createContext<SearchPNR | undefined>(undefined);

const OF_THE_MEMBER = ['userReservations', 'recoveredTrips'];

/** Finds the trips of whoever logs in, and tells when they are there. */
export function SearchPNRProvider({ children }: PropsWithChildren) {
  const isLoggedIn = useMemberSession() !== null;
  const { allFlights } = useAllFlightsViewModel();
  const { addToast } = useToast();
  const { error, isCallApi, ...search } = useRecoverReservations();
  const { allReservationsHasError, isErrorSearchLogin, isLoadingGetAllFlights } = search;

  const isDone = isLoggedIn && isCallApi && !allReservationsHasError && !isLoadingGetAllFlights;
  const announce = useEffectEvent(() => {
    if (allFlights.length > 0) addToast({ text2: 'TH_MYTRIPS_RECOVER_TRIPS' });
  });
  useEffect(() => {
    if (isDone) announce();
  }, [isDone]);

  const report = useEffectEvent(() =>
    logErrorApi({ errorApi: error, funnel: Funnels.TRAVEL_HUB, screen: 'SearchPNRContext' }),
  );
  useEffect(() => {
    if (isErrorSearchLogin) report();
  }, [isErrorSearchLogin]);

  useEffect(() => {
    if (isLoggedIn) return;
    // The next login is asked for anew, and nobody else finds what this member had.
    resetFlightCentralApiState();
    for (const name of OF_THE_MEMBER) queryClient.removeQueries({ queryKey: [name] });
  }, [isLoggedIn]);

  return <SearchPNRContext value={{ ...search, isLoggedIn }}>{children}</SearchPNRContext>;
}

/** The search for the member's own trips; nothing outside its provider. */
export const useSearchPnr = (): SearchPNR | undefined => useContext(SearchPNRContext);
