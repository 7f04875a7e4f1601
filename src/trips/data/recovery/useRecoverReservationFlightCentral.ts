import { useQuery } from '@tanstack/react-query';
import { useMemberSession } from '@/account/session/memberSession';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import type { SavedTrips } from '../../services/savedTrips';
import { recoverReservationFc } from '../../services/savedTrips';
import { sessionOf } from '../../services/sessionOf';

const NO_TRIPS: SavedTrips = { currentTrips: [], pastTrips: [] };

/** The trips saved with the member's account; asked for once in each login. */
export function useRecoverReservationFlightCentral() {
  const member = useMemberSession();
  const { isFlightCentralOn } = useStorefront();
  const { data, isFetching } = useQuery({
    queryKey: ['savedTrips', member?.accountNumber ?? ''],
    queryFn: async () => {
      const askedAt = Date.now();
      return { askedAt, trips: await recoverReservationFc(await sessionOf(member)) };
    },
    enabled: Boolean(member?.accountNumber) && isFlightCentralOn,
    staleTime: Number.POSITIVE_INFINITY,
  });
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
