import { minutesBetween, momentAt } from '@/core/dates/airportTime';
import { FLIGHT_STATUS } from '@/core/reservation/flightStatus';
import type { ReservationRecord, SegmentRecord } from '@/reservation/model/record';
import type { Reservations } from '../reservations/records';
import { reservations } from '../reservations/records';
import type { World } from '../world';

/** What has become of one flight on one day. */
export interface FlightChange {
  /** Minutes late; early when negative. */
  delay?: number;
  isCancelled?: boolean;
  gate?: string;
  terminal?: string;
  /** It lands elsewhere, which is known from this moment on. */
  diversion?: { to: string; since: number };
  /** Decided weeks ahead: the reservation tells it through its legs, not as a disruption of the day. */
  isScheduleChange?: boolean;
}

const DELAY = 45;

/** A flight that the timetable moved or dropped after it was booked. Its travellers may leave on another one. */
function scheduleChangeOf(segment: SegmentRecord, record: ReservationRecord): FlightChange | undefined {
  if (segment.segmentStatusCode !== 'WK') return undefined;
  const zone = segment.departureAirportTimeZoneId;
  const minutesTo = ({ departureDateTime }: SegmentRecord): number =>
    minutesBetween(momentAt(segment.departureDateTime, zone), momentAt(departureDateTime, zone));
  // A trip may take the same flight on two days.
  const fromThere = record.oldBookedLegCollection
    .flatMap(({ segments }) => segments)
    .filter((each) => each.segmentStatusCode === 'SC' && each.departureAirport === segment.departureAirport)
    .sort((one, other) => Math.abs(minutesTo(one)) - Math.abs(minutesTo(other)));
  const same = fromThere.find(
    ({ operatingFlightCode }) => operatingFlightCode === segment.operatingFlightCode,
  );
  const moved = same ?? fromThere[0];
  if (!moved) return { isCancelled: true, isScheduleChange: true };
  return { delay: minutesTo(moved), isCancelled: !same, isScheduleChange: true };
}

function disruptionOf({ status }: SegmentRecord): FlightChange | undefined {
  if (status === FLIGHT_STATUS.DELAYED) return { delay: DELAY };
  if (status === FLIGHT_STATUS.EARLY) return { delay: -DELAY };
  return status === FLIGHT_STATUS.CANCELLED ? { isCancelled: true } : undefined;
}

const startingChanges = ({ records }: Reservations): [string, FlightChange][] =>
  [...records.values()].flatMap((record) =>
    record.bookedLegCollection
      .flatMap(({ segments }) => segments)
      .flatMap((segment) => {
        const change = scheduleChangeOf(segment, record) ?? disruptionOf(segment);
        return change ? [[segment.segmentCode, change] satisfies [string, FlightChange]] : [];
      }),
  );

/** Changed flights by segment code; at the start, what the fixed trips tell of. */
export const flightChanges = (world: World): Map<string, FlightChange> =>
  new Map(startingChanges(world.of(reservations)));

/** Has the flights of a changed reservation follow its schedule change; what the day has brought stays. */
export function followScheduleChanges(record: ReservationRecord, world: World): void {
  const changes = world.of(flightChanges);
  for (const segment of record.bookedLegCollection.flatMap(({ segments }) => segments)) {
    const change = scheduleChangeOf(segment, record);
    const known = changes.get(segment.segmentCode);
    if (change && (!known || known.isScheduleChange)) changes.set(segment.segmentCode, change);
  }
}

/** The disruption of the day as a reservation names it; empty without one. */
export function disruptionStatus(change: FlightChange | undefined): string {
  if (!change || change.isScheduleChange) return '';
  if (change.isCancelled) return FLIGHT_STATUS.CANCELLED;
  if (!change.delay) return '';
  return change.delay > 0 ? FLIGHT_STATUS.DELAYED : FLIGHT_STATUS.EARLY;
}
