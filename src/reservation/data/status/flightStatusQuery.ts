import { LIFETIMES } from '@/core/cache/lifetimes';
import { queryClient } from '@/core/cache/queryClient';
import { FlightDetail } from '../../model/FlightDetail';
import { FLIGHT_STATUS_KEY, getFlightStatus, readReservation } from '../reservationCache';
import { fetchFlightStatusByReservation } from './fetchFlightStatusByReservation';

const keyOf = ({ reservationCode }: FlightDetail) => [FLIGHT_STATUS_KEY, reservationCode];

/** The flights that a trip had when its statuses were last asked for, by the query that keeps them. */
const askedFor = new WeakMap<object, string>();

const queryOf = (trip: FlightDetail) =>
  queryClient.getQueryCache().find({ queryKey: keyOf(trip), exact: true });

const flightsOf = ({ legCollection, oldLegCollection }: FlightDetail): string =>
  [...legCollection, ...oldLegCollection].flatMap((leg) => leg.getAllSegmentCodesArray()).join();

/** How the live statuses of a trip are fetched, whoever asks for them. */
export const flightStatusQuery = (trip: FlightDetail) => ({
  queryKey: keyOf(trip),
  queryFn: () => {
    const query = queryOf(trip);
    if (query) askedFor.set(query, flightsOf(trip));
    return fetchFlightStatusByReservation(trip);
  },
  staleTime: LIFETIMES.fiveMinutes,
  // Who takes the phone out at the gate wants to know now.
  refetchOnWindowFocus: true,
  refetchOnReconnect: true,
});

/** The traveller was put on another flight, of which nobody has asked yet how it stands. */
export function hasNewFlights(trip: FlightDetail): boolean {
  const query = queryOf(trip);
  const flights = query && askedFor.get(query);
  return flights !== undefined && flights !== flightsOf(trip);
}

const ask = (trip: FlightDetail): Promise<boolean> =>
  queryClient.fetchQuery({ ...flightStatusQuery(trip), staleTime: 0 }).then(
    () => true,
    () => false,
  );

/**
 * Asks for the live status of every flight now, or waits with whoever asks already; whether all have come. A trip that is
 * being fetched at the same time may come back with other flights: then those are asked for, too.
 */
export async function refetchFlightStatus(trip: FlightDetail, tripOnItsWay?: Promise<unknown>) {
  const [hasCome] = await Promise.all([ask(trip), tripOnItsWay]);
  const { lastName, reservationCode } = trip;
  const record = readReservation({ lastName, pnr: reservationCode });
  const now = new FlightDetail(record, true, getFlightStatus(reservationCode));
  return hasNewFlights(now) ? ask(now) : hasCome;
}
