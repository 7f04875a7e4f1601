/*
 * Fetches the upgrade list of one flight and shapes it for the views. Leg and chosen segment form
 * both the request and the cache key, so each flight keeps its own answer, and readers that do not
 * fetch share what another has fetched.
 */
import { useQuery } from '@tanstack/react-query';
import { LIFETIMES } from '@/core/cache/lifetimes';
import { formatRefreshDate } from '@/core/dates/bookingLabels';
import { service } from '@/core/requests/service';
import { useAppSelector } from '@/core/store/hooks';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import type { FlightListRecord } from '../models/StandbyList';
import type { FlightListInput } from '../services/standby';
import { flightList } from '../services/standby';
import { flightListInput } from '../store/useStandbyList';
import { UpgradeList } from './UpgradeList';

/**
 * Takes everything else from the standby request; name and path must follow the spread to replace
 * its values.
 */
export const fetchUpgradeList = service<FlightListInput, object, FlightListRecord>({
  ...flightList,
  name: 'upgradeList',
  path: 'rb/passengerlistupgrade',
});

/** The upgrade list of the flight that the lists' picker has chosen. Without `automaticFetch` it only reads. */
export function useUpgradeList({
  automaticFetch = false,
  legCode,
}: {
  automaticFetch?: boolean;
  legCode: string;
}) {
  const { currentFlight } = useFlightDetail();
  const segment = useAppSelector((state) => state.standbyUpgradeSlice.selectedSegment);
  const input = flightListInput(currentFlight, legCode, segment, true);
  // Despite the long stale time, each mount of a fetching reader asks again, while the cached rows
  // stay available.
  const { data, isError, isFetching, isSuccess, refetch } = useQuery({
    queryKey: ['upgradeList', currentFlight.reservationCode, legCode, segment],
    meta: { of: 'trip' },
    // A manual refetch ignores `enabled`, so a missing input has to reject here instead of sending
    // a request.
    queryFn: () =>
      input ? fetchUpgradeList(input) : Promise.reject(new Error('The leg has no such flight')),
    enabled: automaticFetch && input !== undefined,
    gcTime: LIFETIMES.untilTheAppCloses,
    staleTime: LIFETIMES.untilTheAppCloses,
    refetchOnMount: 'always',
  });
  // Loading covers every fetch, refreshes included, not just the first.
  return {
    isError,
    isLoading: isFetching,
    isSuccess,
    lastUpdated: formatRefreshDate(data?.lastUpdated),
    passengersUpgrade: new UpgradeList({ ...data, passengersReservation: currentFlight.getAllPassengers() }),
    refetchUpgradeList: refetch,
    upgradeList: data,
  };
}
