import { queryClient } from '@/core/cache/queryClient';
import { formatDateToQueryString } from '@/core/dates/requestDates';
import { getStore } from '@/core/store/access';
import { FLIGHT_STATUS_KEY, renewTripList } from '@/reservation/data/reservationCache';
import { toldNow } from '@/reservation/data/status/fetchFlightStatusByReservation';
import type { FlightStatusBySegment } from '@/reservation/model/record';
import type { FlightStatusRecord } from '../model/flightRecords';
import type { FlightQuery, NumberQuery } from '../routes';
import { updateWatchedFlights } from '../store/flightStatusSlice';
import { fetchFlightTracker } from './fetchFlightTracker';

/** Trips that hold an older word of one of these flights take the new one. */
function tellTrips(flights: readonly FlightStatusRecord[]): void {
  for (const { queryKey, state } of queryClient.getQueryCache().findAll({ queryKey: [FLIGHT_STATUS_KEY] })) {
    const held = (state.data ?? {}) as FlightStatusBySegment;
    const news = flights.filter(({ segmentCode }) => segmentCode in held);
    if (news.length === 0) continue;
    const toldAt = toldNow();
    const told = news.map((flight) => [
      flight.segmentCode,
      { status: held[flight.segmentCode]?.status, ...flight, toldAt },
    ]);
    const statuses = { ...held, ...Object.fromEntries(told) };
    // Keeps the time of the trip's own fetch: its other flights are no fresher for this one.
    queryClient.setQueryData(queryKey, statuses, { updatedAt: state.dataUpdatedAt });
    renewTripList();
  }
}

let questions = 0;
/** By flight, the number of the question whose answer was passed on last. */
const answered = new Map<string, number>();

/** Looks flights up. Whatever else shows one of them, the watch list or a trip, hears the same. */
export async function findFlights(query: FlightQuery): Promise<FlightStatusRecord[]> {
  questions += 1;
  const question = questions;
  const flights = await fetchFlightTracker({ endPoint: 'flightstats', params: { ...query } });
  // An answer that was overtaken would bring back an old gate.
  const news = flights.filter(({ segmentCode }) => (answered.get(segmentCode) ?? 0) < question);
  for (const { segmentCode } of news) answered.set(segmentCode, question);
  getStore().dispatch(updateWatchedFlights({ flights: news }));
  tellTrips(news);
  return flights;
}

/** A flight is asked for under its planned day, however late it is. */
export const queryOf = (flight: FlightStatusRecord): NumberQuery => ({
  airlineCode: flight.operatingCarrier ?? '',
  departureDate: formatDateToQueryString(flight.originalDepartureTime || flight.estimatedDepartureTime),
  flight: flight.operatingFlightCode ?? '',
});

/** The newest word of one flight; null when the service has none. */
export const findAgain = async (flight: FlightStatusRecord): Promise<FlightStatusRecord | null> =>
  (await findFlights(queryOf(flight))).find(({ segmentCode }) => segmentCode === flight.segmentCode) ?? null;
