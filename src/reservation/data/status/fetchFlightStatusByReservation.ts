import type { FlightDetail } from '../../model/FlightDetail';
import type { FlightStatusBySegment } from '../../model/record';
import type { FlightStatusQuery } from '../../services/flightStats';
import { fetchFlightStatus } from '../../services/flightStats';
import { getFlightStatusQueryParams } from './getFlightStatusQueryParams';

/** A flight keeps its last word for so long after it has landed; a cancelled one never lands. */
const KEPT_AFTER_ARRIVAL = 24 * 60 * 60_000;

/** The flights of the trip about which more is known than the timetable says: from three days before they leave. */
const liveFlights = (flight: FlightDetail): FlightStatusQuery[] =>
  flight.legCollection.flatMap((leg) =>
    leg.segments
      .filter(
        (segment) =>
          segment.getIsInOperatingWindow(Date.now()) &&
          (segment.isCancelled() || Date.now() < segment.arrivesAt() + KEPT_AFTER_ARRIVAL),
      )
      .flatMap((segment) => getFlightStatusQueryParams(flight, segment, leg) ?? []),
  );

/**
 * The live statuses of a trip by segment code; an empty record when none is known. A flight whose status can't be had
 * keeps the one that it had; when there is no answer for any of them, the call fails.
 */
export async function fetchFlightStatusByReservation(flight: FlightDetail): Promise<FlightStatusBySegment> {
  const queries = liveFlights(flight);
  const answers = await Promise.allSettled(queries.map(fetchFlightStatus));
  const failed = answers.find((answer) => answer.status === 'rejected');
  if (failed && answers.every(({ status }) => status === 'rejected')) throw failed.reason;

  const statuses: FlightStatusBySegment = {};
  for (const [index, { segmentCode }] of queries.entries()) {
    const answer = answers[index];
    const entry = answer?.status === 'fulfilled' ? answer.value : flight.flightStatus[segmentCode];
    if (entry) statuses[segmentCode] = { ...entry, segmentCode };
  }
  return statuses;
}
