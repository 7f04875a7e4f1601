/*
 * Gathers the member's trips from two lists, the airline's and the account's, and hands them
 * together to recoverTrips. That recovery is a query of its own, which waits until neither list is
 * being fetched. Its key carries the times of both lists, so a newer answer starts it again. To
 * try again, refetch asks for the airline's list anew, while refetchFailedReservations repeats the
 * recovery with the lists at hand.
 */
import { useQuery } from '@tanstack/react-query';
import { LIFETIMES } from '@/core/cache/lifetimes';
import { useMemberSession } from '@/member/session/memberSession';
import type { SavedTrip } from '../../services/savedTrips';
import { pnrListTransformFlight } from './pnrListTransformFlight';
import type { FoundTrip } from './recoverTrips';
import { recoverTrips } from './recoverTrips';
import { useRecoverReservationFlightCentral } from './useRecoverReservationFlightCentral';
import { useSearchPnrLogin } from './useSearchPnrLogin';

/** Brings the trips that the member has elsewhere into the trip list: the airline's own list and the saved trips. */
export function useRecoverReservations() {
  const accountNumber = useMemberSession()?.accountNumber ?? '';
  const listed = useSearchPnrLogin();
  const saved = useRecoverReservationFlightCentral();
  const isSearching = listed.isLoading || saved.isLoadingFlightCentral;
  // The airline's past trips, and those whose arrival is unknown, are left out.
  const current = [...listed.underWay, ...listed.pnrList];

  const named = (
    trip: ReturnType<typeof pnrListTransformFlight>,
    since: number,
    isPast = false,
  ): FoundTrip => ({ lastName: trip.lastName, reservationCode: trip.reservationCode, since, isPast });
  const ofAccount = (reservation: SavedTrip) =>
    pnrListTransformFlight({ flow: 'FLIGHT_CENTRAL', reservation });

  // A trip in both lists comes twice, the airline's entry first. Only current saved trips carry
  // the moment of asking; the others pass 0.
  const find = (): FoundTrip[] => [
    ...current.map((reservation) => named(pnrListTransformFlight({ reservation }), 0)),
    ...saved.trips.currentTrips.map((trip) => named(ofAccount(trip), saved.askedAt)),
    ...saved.trips.pastTrips.map((trip) => named(ofAccount(trip), 0, true)),
  ];

  const { data, isFetching, refetch } = useQuery({
    queryKey: ['recoveredTrips', accountNumber, listed.dataUpdatedAt, saved.askedAt],
    meta: { of: 'member' },
    queryFn: () => recoverTrips(find(), accountNumber),
    enabled: !isSearching && (current.length > 0 || saved.isCallApi),
    staleTime: LIFETIMES.untilTheAppCloses,
  });

  // 2 failed and 1 recovered is no error; 2 failed and 0 recovered is one.
  return {
    /** Trips of the last search that the device did not hold. */
    newTrips: data?.recovered ?? 0,
    /** Nothing of what was found could be loaded. */
    allReservationsHasError: data !== undefined && data.failed > 0 && data.recovered === 0,
    isLoadingGetAllFlights: isSearching || isFetching,
    error: listed.error,
    isErrorSearchLogin: listed.isError,
    isLoadingSearchPnr: listed.isLoading,
    refetch: listed.refetch,
    refetchFailedReservations: refetch,
    isCallApi: saved.isCallApi,
  };
}
