import { queryClient } from '@/core/cache/queryClient';
import type { FlightDetail } from '../../model/FlightDetail';
import type { LegUIModel } from '../../model/LegUIModel';
import type { FlightStatusBySegment } from '../../model/record';
import type { FlightStatusQuery } from '../../services/flightStats';
import { fetchFlightStatus } from '../../services/flightStats';
import { FLIGHT_STATUS_KEY } from '../reservationCache';
import { flightStatusTransformer } from './flightStatusTransformer';

const A_DAY = 24 * 60 * 60_000;

/**
 * A flight keeps its last word for so long after it has landed, and longer where the traveller has still to get on; for
 * ever where it has cost them a connection.
 */
const keptAfterArrival = (leg: LegUIModel): number => (leg.alreadyFlew(Date.now()) ? 1 : 3) * A_DAY;

const HALF_AN_HOUR = 30 * 60_000;

/** The mark of a status that has come just now; see `FlightStatusEntry`. */
export const toldNow = (): number => Math.floor(Date.now() / HALF_AN_HOUR) * HALF_AN_HOUR;

/** The flights of the trip about which more is known than the timetable says: from three days before they leave. */
const liveFlights = (trip: FlightDetail): FlightStatusQuery[] =>
  trip.legCollection.flatMap((leg) =>
    leg
      .getFlights()
      .filter(
        (segment) =>
          segment.getIsInOperatingWindow(Date.now()) &&
          (segment.isCancelled() ||
            leg.hasMissedConnection() ||
            Date.now() < segment.arrivesAt() + keptAfterArrival(leg)),
      )
      .flatMap(
        (segment) =>
          flightStatusTransformer.toApiModel({ flight: trip, segmentCode: segment.segmentCode }) ?? [],
      ),
  );

/** The live statuses of the flights by segment code; of one that can't be had the last word. */
export async function fetchLiveStatuses(
  trip: FlightDetail,
): Promise<{ statuses: FlightStatusBySegment; answers: PromiseSettledResult<unknown>[] }> {
  const queries = liveFlights(trip);
  const answers = await Promise.allSettled(queries.map(fetchFlightStatus));

  const toldAt = toldNow();
  const statuses: FlightStatusBySegment = {};
  for (const [index, { segmentCode }] of queries.entries()) {
    const answer = answers[index];
    // A service that does not know the flight for once takes back nothing that it has told.
    const news = answer?.status === 'fulfilled' ? answer.value : undefined;
    const held = trip.flightStatus[segmentCode];
    // News of a gate alone takes back no cancellation.
    const entry = news ? { status: held?.status, ...news, toldAt } : held;
    if (entry) statuses[segmentCode] = { ...entry, segmentCode };
  }
  return { statuses, answers };
}

/**
 * The live statuses of a trip by segment code; an empty record when none is known. The call fails when any of them
 * can't be had. What the other flights have reported is cached all the same, beside the last word of the failed one.
 */
export async function fetchFlightStatusByReservation(trip: FlightDetail): Promise<FlightStatusBySegment> {
  const { answers, statuses } = await fetchLiveStatuses(trip);
  const failed = answers.find((answer) => answer.status === 'rejected');
  if (!failed) return statuses;
  if (answers.some(({ status }) => status === 'fulfilled')) {
    // Only into an entry that is still there: the trip may have been removed meanwhile. It stays as old as it was.
    const queryKey = [FLIGHT_STATUS_KEY, trip.reservationCode];
    const updatedAt = queryClient.getQueryState(queryKey)?.dataUpdatedAt;
    queryClient.setQueriesData({ queryKey }, statuses, { updatedAt });
  }
  throw failed.reason;
}
