import { minutesBetween } from '@/core/dates/airportTime';
import type { LegRecord, ReservationRecord, SegmentRecord } from '@/reservation/model/record';
import { disruptionStatus, flightChanges, followScheduleChanges } from '../flights/changes';
import type { World } from '../world';
import { reservations } from './records';

/** Letters and digits only, without case and accents: GARCIA for "García ". */
const plain = (text: string): string =>
  text
    .normalize('NFD')
    .replace(/[^\p{L}\p{N}]/gu, '')
    .toUpperCase();

const lastNamesOf = ({ lastName, passengers }: ReservationRecord): string[] => [
  lastName,
  ...passengers.map((passenger) => passenger.lastName ?? passenger.passengerDetails.lastName),
];

const later = (minutes: number | null, elapsed: number): number | null =>
  minutes === null ? null : minutes - elapsed;

const untilZero = (minutes: number | null, elapsed: number): number | null =>
  minutes === null ? null : Math.max(0, minutes - elapsed);

/** Minutes before its departure at which a flight takes no more check-ins. */
const CHECK_IN_CLOSES = 45;

/** The leg's window lasts until it has left; that of a flight, until its check-in closes. */
const windowOf = (toCheckin: number | null, toDeparture: number | null, closes = 0): string => {
  if (toDeparture !== null && toDeparture < closes) return 'CLOSED';
  return toCheckin === 0 ? 'CKI' : 'MYB';
};

/** The record as the service answers it now: its remaining times run, and its flights may have changed. */
function asOfNow(record: ReservationRecord, world: World): ReservationRecord {
  const elapsed = minutesBetween(world.of(reservations).since, world.now());
  const changes = world.of(flightChanges);
  const lastUpdated = new Date(world.now()).toISOString();

  const delayOf = (segment?: SegmentRecord): number => changes.get(segment?.segmentCode ?? '')?.delay ?? 0;
  // Check-in closes with the departure as it is expected. It opens by the timetable: a late flight closes no open one.
  const opensLater = (segment?: SegmentRecord): number =>
    changes.get(segment?.segmentCode ?? '')?.isScheduleChange && segment?.remainingSegmentTimeToCheckin
      ? delayOf(segment)
      : 0;

  const segmentNow = (segment: SegmentRecord): SegmentRecord => {
    const change = changes.get(segment.segmentCode);
    const toCheckin = untilZero(segment.remainingSegmentTimeToCheckin, elapsed - opensLater(segment));
    const toDeparture = later(segment.remainingSegmentTimeToDeparture, elapsed - delayOf(segment));
    return {
      ...segment,
      status: disruptionStatus(change),
      boardingGate: change?.gate ?? segment.boardingGate,
      boardingTerminal: change?.terminal ?? segment.boardingTerminal,
      windowSegmentStatus: windowOf(toCheckin, toDeparture, CHECK_IN_CLOSES),
      remainingSegmentTimeToCheckin: toCheckin,
      remainingSegmentTimeToDeparture: toDeparture,
    };
  };

  const legNow = (leg: LegRecord): LegRecord => {
    const segments = leg.segments.map(segmentNow);
    const [first] = leg.segments;
    const windows = segments.map((segment) =>
      windowOf(segment.remainingSegmentTimeToCheckin, segment.remainingSegmentTimeToDeparture),
    );
    // On standby each flight has a check-in of its own.
    const current = record.isStandBy ? windows.find((each) => each !== 'CLOSED') : undefined;
    return {
      ...leg,
      segments,
      lastUpdated,
      windowLegStatus: current ?? windows[0] ?? leg.windowLegStatus,
      remainingTimeToCheckin: untilZero(leg.remainingTimeToCheckin, elapsed - opensLater(first)),
      remainingTimeToDeparture: later(leg.remainingTimeToDeparture, elapsed - delayOf(first)),
      remainingTimeToDocuments:
        leg.remainingTimeToDocuments < 0 ? -1 : Math.max(0, leg.remainingTimeToDocuments - elapsed),
    };
  };

  return {
    ...record,
    bookedLegCollection: record.bookedLegCollection.map(legNow),
    oldBookedLegCollection: record.oldBookedLegCollection.map(legNow),
  };
}

/** The key under which a reservation is kept, given its own code or that of an agency. */
function keyOf(code: string, world: World): string | undefined {
  const { records } = world.of(reservations);
  const wanted = plain(code);
  if (records.has(wanted)) return wanted;
  return [...records].find(([, record]) => record.reservationCode === wanted)?.[0];
}

/** A reservation by its code. */
export function reservationOf(code: string, world: World): ReservationRecord | undefined {
  const record = world.of(reservations).records.get(keyOf(code, world) ?? '');
  return record && asOfNow(record, world);
}

/** Whom a look-up names: a code or a ticket number, and a traveller's last name. */
interface LookUp {
  code?: string;
  ticket?: string;
  lastName: string;
}

/** The answer carries the last name that was asked for, as it stands in the reservation. */
export function lookUp(
  { code = '', lastName, ticket = '' }: LookUp,
  world: World,
): ReservationRecord | undefined {
  const { records } = world.of(reservations);
  const record =
    ticket === ''
      ? records.get(keyOf(code, world) ?? '')
      : [...records.values()].find(({ passengers }) =>
          passengers.some(
            ({ ticketInfo }) => ticketInfo.eticket !== '' && ticketInfo.eticket === plain(ticket),
          ),
        );
  const name = record && lastNamesOf(record).find((known) => plain(known) === plain(lastName));
  return record && name ? asOfNow({ ...record, lastName: name }, world) : undefined;
}

interface Lateness {
  seconds: number;
  /** What stood there before each change that does not show yet, the earliest first. */
  before: { record: ReservationRecord; until: number }[];
}

/** An airline's systems need seconds, or minutes, to show in a trip what was done to it. */
export const lateness = (_world: World): Lateness => ({ seconds: 0, before: [] });

/** The record as the app gets to see it. */
export function shownOf(record: ReservationRecord, world: World): ReservationRecord {
  const { reservationCode, lastName } = record;
  const held = world
    .of(lateness)
    .before.find(
      (earlier) => earlier.record.reservationCode === reservationCode && earlier.until > world.now(),
    );
  return held ? asOfNow({ ...held.record, lastName }, world) : record;
}

/** Puts a changed record in the place of the old one, which shows so many seconds later; false for an unknown code. */
export function changeReservation(
  code: string,
  world: World,
  change: (record: ReservationRecord) => ReservationRecord,
  seconds = world.of(lateness).seconds,
): boolean {
  const { records } = world.of(reservations);
  const key = keyOf(code, world);
  const record = records.get(key ?? '');
  if (!key || !record) return false;
  const changed = change(record);
  if (seconds > 0) world.of(lateness).before.push({ record, until: world.now() + seconds * 1000 });
  records.set(key, changed);
  followScheduleChanges(changed, world);
  return true;
}
