/*
 * Fetches the standby list of one flight and joins it with the trip's passengers.
 * `flightListInput` first finds the flight in the leg and turns it into the names that the service
 * needs; without a complete set there is no input and the query stays off. The flight itself comes
 * from the store's selection or, failing that, from the caller.
 */
import { useQuery } from '@tanstack/react-query';
import { LIFETIMES } from '@/core/cache/lifetimes';
import { formatRefreshDate } from '@/core/dates/bookingLabels';
import { formatToRequestUTC } from '@/core/dates/requestDates';
import { useAppSelector } from '@/core/store/hooks';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import { StandbyList } from '../models/StandbyList';
import type { FlightListInput } from '../services/standby';
import { fetchStandByList } from '../services/standby';

/** What names a flight of the leg to the services of its lists; nothing for one that the leg does not have. */
export function flightListInput(
  trip: FlightDetail,
  legCode: string,
  segmentCode: string,
  withHiddenStops: boolean,
): FlightListInput | undefined {
  // The parts of a flight with hidden stops are searched first; a code that is not among them is
  // looked up in the leg's own flights.
  const parts = withHiddenStops ? trip.getHiddenStopSegmentsByLegCode(legCode) : [];
  const segment =
    parts.find((part) => part.segmentCode === segmentCode) ?? trip.getSegmentByCode(legCode, segmentCode);
  if (!segment) return undefined;
  const { departureAirport, operatingCarrier, operatingFlightCode, originalDepartureTime } = segment;
  const departureDateTime = formatToRequestUTC(originalDepartureTime);
  const named = { departureAirport, departureDateTime, operatingCarrier, operatingFlightCode };
  const { lastName, reservationCode, transactionId } = trip;
  // One empty value among the airport, time, carrier and flight code makes the whole input
  // undefined, so no request goes out half filled.
  return Object.values(named).every(Boolean)
    ? { ...named, lastName, reservationCode, transactionId }
    : undefined;
}

interface StandbyListOptions {
  automaticFetch?: boolean;
  legCode: string;
  /** Counts where the lists' picker has chosen none. */
  segmentCode?: string;
}

/** The standby list of a flight of the flow's trip. */
export function useStandbyList({ automaticFetch = false, legCode, segmentCode = '' }: StandbyListOptions) {
  const { currentFlight } = useFlightDetail();
  const segment = useAppSelector((state) => state.standbyUpgradeSlice.selectedSegment) || segmentCode;
  // Hidden stops are searched only if the caller named no flight. With A from the caller and B
  // from the picker, B is looked up, but among the leg's own flights.
  const input = flightListInput(currentFlight, legCode, segment, segmentCode === '');
  // The held list does not go stale while the app runs, yet each mount asks again, so an earlier
  // list can show while the new one loads.
  const { data, isError, isFetching, isSuccess, refetch } = useQuery({
    queryKey: ['standByList', currentFlight.reservationCode, legCode, segment],
    meta: { of: 'trip' },
    // `refetch` works even while the query is disabled, so a missing input has to be handled here
    // too; it ends as a query error.
    queryFn: () =>
      input ? fetchStandByList(input) : Promise.reject(new Error('The leg has no such flight')),
    enabled: automaticFetch && input !== undefined,
    gcTime: LIFETIMES.untilTheAppCloses,
    staleTime: LIFETIMES.untilTheAppCloses,
    refetchOnMount: 'always',
  });
  // The passengers come after the spread, so they replace a field of that name in the answer.
  // Without data the model still gets the trip's passengers.
  return {
    passengersStandby: new StandbyList({ ...data, passengersReservation: currentFlight.getAllPassengers() }),
    standbyList: data,
    lastUpdated: data?.lastUpdated ? formatRefreshDate(new Date(data.lastUpdated)) : '',
    isLoading: isFetching,
    isError,
    isSuccess,
    isStandbyListResolve: isSuccess || isError,
    refetchStandByList: refetch,
  };
}
