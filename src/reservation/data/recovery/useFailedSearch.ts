import { useSearchPnr } from './SearchPNRProvider';
import { useRecoverReservationFcQuery } from './useRecoverReservationFlightCentral';

/** Repeats what has failed in the search for the member's own trips; undefined while nothing has. */
export function useFailedSearch(): (() => void) | undefined {
  const search = useSearchPnr();
  const saved = useRecoverReservationFcQuery();
  if (!search?.isLoggedIn || search.isLoadingGetAllFlights) return undefined;
  const { allReservationsHasError, isErrorSearchLogin, refetch, refetchFailedReservations } = search;
  if (!allReservationsHasError && !isErrorSearchLogin && !saved.isError) return undefined;
  return () => {
    if (isErrorSearchLogin) refetch();
    if (saved.isError) void saved.refetch();
    if (allReservationsHasError) refetchFailedReservations();
  };
}
