import { useQuery } from '@tanstack/react-query';
import { LIFETIMES } from '@/core/cache/lifetimes';
import { queryClient } from '@/core/cache/queryClient';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { useMemberSession } from '@/member/session/memberSession';
import type { SavedTrips } from '../../services/savedTrips';
import { recoverReservationFc } from '../../services/savedTrips';
import { sessionOf } from '../../services/sessionOf';

const NO_TRIPS: SavedTrips = { currentTrips: [], pastTrips: [] };

const SAVED_TRIPS = 'savedTrips';

/** Forgets the saved trips that were listed; the next one to want them asks anew. */
// Kept, though nothing uses it yet.
export const resetFlightCentralApiState = (): void => queryClient.removeQueries({ queryKey: [SAVED_TRIPS] });

/** The list of the member's saved trips, with the moment at which it was asked for; once in each login. */
export function useRecoverReservationFcQuery() {
  const member = useMemberSession();
  const { isFlightCentralOn } = useStorefront();
  return useQuery({
    queryKey: [SAVED_TRIPS, member?.accountNumber ?? ''],
    meta: { of: 'member' },
    queryFn: async () => {
      const askedAt = Date.now();
      return { askedAt, trips: await recoverReservationFc(await sessionOf(member)) };
    },
    enabled: Boolean(member?.accountNumber) && isFlightCentralOn,
    staleTime: LIFETIMES.untilTheAppCloses,
  });
}

/** The trips saved with the member's account, as the recovery needs them. */
export function useRecoverReservationFlightCentral() {
  const { data, isFetching } = useRecoverReservationFcQuery();
  const trips = data?.trips ?? NO_TRIPS;
  return {
    /** The member has saved trips. */
    isCallApi: trips.currentTrips.length + trips.pastTrips.length > 0,
    isLoadingFlightCentral: isFetching,
    trips,
    /** Removals after this moment are not in the answer yet. */
    askedAt: data?.askedAt ?? 0,
  };
}
