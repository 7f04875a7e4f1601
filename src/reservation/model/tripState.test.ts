/*
 * Checks what the model says of a trip at a given moment, against a back end that runs inside the
 * test. A row names a fixed trip and what happens to it; tripAt makes that happen, moves the clock
 * and builds the model from the record and its live statuses. The helpers told and leftBehind
 * press the answer into one line of text, which the tables compare as a whole. Flights are dated
 * by days from NOW, the first of March, so day 6 is 7 March.
 */
import { createBackend } from '@backend/backend';
import { changeTrip } from '@backend/control';
import type { Flight } from '@backend/fixtures/parts';
import { buildLeg } from '@backend/fixtures/parts';
import type { FixtureCode } from '@backend/fixtures/trips';
import { flightStatuses } from '@backend/flights/status';
import { changeReservation, reservationOf } from '@backend/reservations/reservations';
import { momentAt } from '@/core/dates/airportTime';
import { flightDetailLegsSelector } from '../data/flightDetailLegsSelector';
import { FlightDetail } from './FlightDetail';
import { leftBehindOf, passengersOn } from './leftBehind';
import type { LegEnd } from './legFacts';
import type { LegRecord, ReservationRecord } from './record';
import { aTrip, DAY, MINUTE, NOW, withCoupons, withPassengers } from './testing';
import type { LegState } from './tripState';
import { tripStateOf } from './tripState';

/**
 * Gives only the fields that change. They are merged at the top level of the record, so an edit of
 * one leg has to return the whole list of legs.
 */
type Edit = (record: ReservationRecord) => Partial<ReservationRecord>;

/**
 * Everything is optional: an empty object is the trip as booked, at noon on the first of March,
 * with statuses that came just now.
 */
interface Given {
  /** What happens to a flight of the trip. */
  change?: Omit<Parameters<typeof changeTrip>[0], 'code'>;
  /**
   * Applied before the change above, which therefore meets the trip as edited, with the flights
   * that the edit has put there.
   */
  edit?: Edit;
  /** Day of March and time in Mexico City; noon on the first without it. */
  at?: string;
  /** No live status has come. */
  isOffline?: boolean;
  /** So long ago the statuses came; just now without it. */
  hoursOld?: number;
  /** What the statuses say, whatever the flight does. */
  word?: string;
  /** Where the flight lands in place of its destination. */
  landsIn?: string;
}

// tripAt moves the clock, so it has to be set back for each test; otherwise the next trip would be
// dated from the moment of the last row.
beforeEach(() => jest.useFakeTimers({ now: NOW }));

/** A fixed trip with its live statuses, as the back end answers at a moment. */
function tripAt(
  code: FixtureCode,
  { at = '01T12:00', change, edit, hoursOld = 0, isOffline, landsIn, word }: Given,
) {
  // Each call has a back end of its own, so that what one row does to a trip does not show in the
  // next.
  const { world } = createBackend();
  // The fixed trips are dated when they are first asked for.
  reservationOf(code, world);
  // Edits and changes are made while the clock still stands where the test began. Only then does
  // time pass, as it would for a traveller who hears of it later.
  if (edit) changeReservation(code, world, (record) => ({ ...record, ...edit(record) }));
  if (change) changeTrip({ code, ...change }, world);
  const now = momentAt(`2027-03-${at}`);
  // From here on the back end answers for the asked moment, so the record and the statuses have to
  // be fetched after this.
  jest.setSystemTime(now);
  // Fetched again, because the edit, the change and the moved clock all bear on the answer.
  const record = reservationOf(code, world) as ReservationRecord;
  // A flight gets a status once its remaining time is 4320 or less. There is no lower limit, so
  // one that has left has its status too: the row "in the air" reads InAir, and the same moment
  // with isOffline, where no flight passes, has no status word at all.
  const statuses = record.bookedLegCollection
    .flatMap(({ segments }) => segments)
    .filter(
      ({ remainingSegmentTimeToDeparture }) => !isOffline && Number(remainingSegmentTimeToDeparture) <= 4320,
    )
    .flatMap(({ departureDateTime, segmentCode }) =>
      flightStatuses(
        {
          day: departureDateTime.slice(0, 10),
          segmentCode,
          carrier: '',
          number: '',
          origin: '',
          destination: '',
        },
        world,
      ),
    );
  // What the row asks for is spread after the real status and so wins over it. The other airport
  // is given only to flights out of MEX; a flight that takes the travellers on from MID keeps its
  // own destination. With hoursOld 2 the status was told 120 minutes before now.
  const trip = new FlightDetail(
    { ...record, lastUpdated: new Date(now).toISOString() },
    true,
    Object.fromEntries(
      statuses.map((status) => [
        status.segmentCode,
        {
          ...status,
          ...(word && { status: word }),
          ...(landsIn && status.departureAirport === 'MEX' && { arrivalAirport: landsIn }),
          toldAt: now - hoursOld * 60 * MINUTE,
        },
      ]),
    ),
  );
  // The moment goes back with the trip, because the model is asked with an explicit time and has
  // to be asked for the same one.
  return { trip, now };
}

/**
 * Cuts day and time out of the local date: 2027-03-02T10:00 at MEX gives "MEX 02T10:00". An end
 * that does not take place gives "MEX off", so that no row can pass with a time that no longer
 * holds.
 */
const timeOf = ({ airport, dateTime, isOff }: LegEnd): string =>
  `${airport} ${isOff ? 'off' : dateTime.slice(8, 16)}`;

/** Status · the ends of the leg · days to go · next step, and whatever else sets the state apart. */
function told(code: FixtureCode, given: Given): string {
  const { trip, now } = tripAt(code, given);
  // A trip may have no current leg, as BROK14 without flights; the optional steps below then leave
  // nothing, and the row expects an empty text.
  const { cancelled, current, isOver, status } = tripStateOf(now, trip);
  const facts = current?.facts;
  // Parts that do not apply are undefined or false and fall out before the join. The day is
  // written as a text, so that day 0 is not dropped with them. A lost leg is named only if it is
  // not the current one, whose status tells it already; the first seven characters of its code are
  // the route, as in "LAX_MEX".
  return [
    status,
    facts && `${timeOf(facts.departure)} ${timeOf(facts.arrival)}`,
    facts && `day ${current.daysAway}`,
    current?.step?.kind,
    facts?.stops.some(({ minutes }) => minutes === null) && facts.duration === 0 && 'no figures',
    ...cancelled.filter((leg) => leg !== current).map(({ leg }) => `lost ${leg.legCode.slice(0, 7)}`),
    isOver && 'past',
  ]
    .filter(Boolean)
    .join(' · ');
}

/**
 * Makes copies down to the segments, so the leg that was passed in keeps its own codes.
 */
const inState = (segmentStatusCode: string, leg: LegRecord): LegRecord => ({
  ...leg,
  segments: leg.segments.map((segment) => ({ ...segment, segmentStatusCode })),
});

/** A schedule change has put these flights in the place of the last leg. */
const rescheduled =
  (...flights: Flight[]): Edit =>
  ({ bookedLegCollection: legs }) => ({
    bookedLegCollection: legs.map((leg) => (leg === legs.at(-1) ? inState('WK', leg) : leg)),
    oldBookedLegCollection: [inState('SC', buildLeg(flights, 1, NOW))],
  });

/**
 * Neither flight alone covers the booked MEX to MTY; only both together lead there, so the pair
 * has to be found as another way. It leaves at 10:00 and arrives at 13:00 plus 90 minutes, 14:30.
 * Day 5 is the booked day and 10:00 the booked time, and still the row reads Delayed.
 */
const viaGuadalajara = (day: number) =>
  rescheduled(
    { from: 'MEX', to: 'GDL', number: '0220', day, time: '10:00', minutes: 80 },
    { from: 'GDL', to: 'MTY', number: '0950', day, time: '13:00', minutes: 90 },
  );
/**
 * The same route two days after the booked 6 March, which is within the four days that a change
 * may be away from its flight. Day 7 is 8 March, and 10:00 plus 100 minutes gives the arrival at
 * 11:40.
 */
const twoDaysLater = rescheduled({
  from: 'MEX',
  to: 'MTY',
  number: '0918',
  day: 7,
  time: '10:00',
  minutes: 100,
});
/**
 * The first half of the way home of RTOK01, at its booked time of 13:10 on 19 March. Given alone,
 * it leaves the flight from GDL to MEX without a replacement, so the leg counts as cancelled with
 * its departure still standing. Other rows turn it into a nonstop by another destination: 15:00 in
 * LAX plus 190 minutes is 19:10 in MEX, an hour ahead.
 */
const toGuadalajara: Flight = {
  from: 'LAX',
  to: 'GDL',
  number: '0679',
  day: 18,
  time: '13:10',
  minutes: 190,
};
/**
 * Completes the flight above to a whole way home: 21:15 plus 85 minutes lands at 22:40, where the
 * booked arrival was 21:30.
 */
const laterToMexico: Flight = {
  from: 'GDL',
  to: 'MEX',
  number: '0229',
  day: 18,
  time: '21:15',
  minutes: 85,
};
/**
 * Puts all coupons of all travellers into CKIN, so nobody is left who has to check in for the
 * booked flights. The day before, the next step disappears; on the day it is boarding.
 */
const checkedIn = withPassengers(withCoupons('CKIN'));
/**
 * Sets only the flag of the reservation and leaves the coupons as they are, so these rows show
 * what the flag does by itself.
 */
const refunded: Edit = () => ({ isRefunded: true });
const isCancelled = true;
/**
 * Named like the field of Given, as isCancelled is like that of a change, so that the rows can use
 * the short form.
 */
const landsIn = 'MID';
/**
 * Leaves on 2 March at 16:00 and flies for 60 minutes. CUN is an hour ahead of both airports, so
 * the rows expect it there at 18:00.
 */
const wayOn = (from: 'GDL' | 'MID', ...connection: Flight[]) =>
  buildLeg([{ from, to: 'CUN', number: '1999', day: 1, time: '16:00', minutes: 60 }, ...connection], 2, NOW);
/** The airline takes everybody on from there, or from where it has brought them by bus, to the connection if any. */
const takenOn =
  (...way: Parameters<typeof wayOn>): Edit =>
  (record) => ({
    ...checkedIn(record),
    bookedLegCollection: record.bookedLegCollection.map((leg) => ({
      ...leg,
      segments: [...leg.segments, ...wayOn(...way).segments],
    })),
  });
/**
 * Unlike takenOn, which lengthens the leg that went wrong, this adds a leg. The trip must then
 * move on to it: the row reads MID 16:00 to CUN, where takenOn still shows the departure from MEX
 * at 10:00.
 */
const takenOnByItself =
  (from: 'GDL' | 'MID'): Edit =>
  ({ bookedLegCollection: legs }) => ({ bookedLegCollection: [...legs, wayOn(from)] });
/**
 * A later flight out of MID is a help only if it leads to where they were going. The one to CUN on
 * day 3, 4 March, becomes the current leg; the one to MEX on day 8 is their flight home, and the
 * missed connection stays.
 */
const laterFromMerida =
  (to: 'CUN' | 'MEX', day: number): Edit =>
  ({ bookedLegCollection: legs }) => ({
    bookedLegCollection: [
      ...legs,
      buildLeg([{ from: 'MID', to, number: '1222', day, time: '16:00', minutes: 120 }], 2, NOW),
    ],
  });
/**
 * The flight that takes them on reaches CUN at 18:00. A connection at 15:30 has left by then and
 * is missed; one at 21:00 leaves three hours to change.
 */
const toMonterrey = (time: string): Flight => ({
  from: 'CUN',
  to: 'MTY',
  number: '1998',
  day: 1,
  time,
  minutes: 150,
});

// biome-ignore format: a table
test.each<[string, FixtureCode, Given, string]>([
  ['far ahead', 'RTOK01', {}, 'Scheduled · MEX 11T08:35 LAX 11T10:40 · day 10 · wait'],
  ['open for check-in', 'CKIN02', {}, 'OnTime · MEX 02T10:00 CUN 02T13:30 · day 1 · checkin'],
  ['last heard of two hours ago', 'CKIN02', { hoursOld: 2 }, 'Scheduled · MEX 02T10:00 CUN 02T13:30 · day 1 · checkin'],
  ['late when last heard of', 'CKIN02', { change: { delay: 60 }, hoursOld: 2 }, 'Delayed · MEX 02T11:00 CUN 02T14:30 · day 1 · checkin'],
  ['checked in', 'CKIN02', { edit: checkedIn }, 'OnTime · MEX 02T10:00 CUN 02T13:30 · day 1'],
  ['checked in, on the day', 'CKIN02', { edit: checkedIn, at: '02T07:00' }, 'OnTime · MEX 02T10:00 CUN 02T13:30 · day 0 · board'],
  ['not checked in, on the day', 'CKIN02', { at: '02T07:00' }, 'OnTime · MEX 02T10:00 CUN 02T13:30 · day 0 · checkin'],
  ['not checked in, close to boarding', 'CKIN02', { at: '02T09:10' }, 'OnTime · MEX 02T10:00 CUN 02T13:30 · day 0 · checkin'],
  ['not checked in, and too late for it', 'CKIN02', { at: '02T09:30' }, 'OnTime · MEX 02T10:00 CUN 02T13:30 · day 0 · checkinClosed'],
  ['boarding', 'CKIN02', { edit: checkedIn, at: '02T09:30' }, 'OnTime · MEX 02T10:00 CUN 02T13:30 · day 0 · board'],
  ['in the air', 'CKIN02', { at: '02T11:00' }, 'InAir · MEX 02T10:00 CUN 02T13:30 · day 0'],
  ['in the air, unheard of', 'CKIN02', { at: '02T11:00', isOffline: true }, 'MEX 02T10:00 CUN 02T13:30 · day 0'],
  ['in the air, on a way that the app has no word for', 'CKIN02', { at: '02T11:00', word: 'Diverted' }, 'MEX 02T10:00 CUN 02T13:30 · day 0'],
  ['landed', 'CKIN02', { at: '02T12:45' }, 'Flown · MEX 02T10:00 CUN 02T13:30 · day 0 · past'],
  ['to land elsewhere, and has not left', 'CKIN02', { at: '02T08:00', landsIn }, 'OnTime · MEX 02T10:00 MID 02T13:30 · day 0 · checkin'],
  ['in the air to another airport', 'CKIN02', { at: '02T11:00', landsIn }, 'InAir · MEX 02T10:00 MID 02T13:30 · day 0 · missedConnection'],
  ['landed elsewhere', 'CKIN02', { at: '02T14:00', landsIn }, 'Landed · MEX 02T10:00 MID 02T13:30 · day 0 · missedConnection'],
  ['landed elsewhere, and taken on from there', 'CKIN02', { at: '02T14:00', landsIn, edit: takenOn('MID') }, 'OnTime · MEX 02T10:00 CUN 02T18:00 · day 0 · checkin'],
  ['landed elsewhere, and taken on from another airport', 'CKIN02', { at: '02T14:00', landsIn, edit: takenOn('GDL') }, 'OnTime · MEX 02T10:00 CUN 02T18:00 · day 0 · checkin'],
  ['taken on from there, too late for its connection', 'CKIN02', { at: '02T15:00', landsIn, edit: takenOn('MID', toMonterrey('15:30')) }, 'OnTime · MEX 02T10:00 MTY off · day 0 · missedConnection · no figures'],
  ['taken on from there, in time for its connection', 'CKIN02', { at: '02T15:00', landsIn, edit: takenOn('MID', toMonterrey('21:00')) }, 'OnTime · MEX 02T10:00 MTY 02T23:05 · day 0 · checkin'],
  ['landed where they fly home from a week later', 'CKIN02', { at: '02T14:00', landsIn, edit: laterFromMerida('MEX', 8) }, 'Landed · MEX 02T10:00 MID 02T13:30 · day 0 · missedConnection'],
  ['taken on from there two days later', 'CKIN02', { at: '02T14:00', landsIn, edit: laterFromMerida('CUN', 3) }, 'Scheduled · MID 04T16:00 CUN 04T19:00 · day 2 · wait'],
  ['taken on from there by a leg of its own', 'CKIN02', { at: '02T14:00', landsIn, edit: takenOnByItself('MID') }, 'OnTime · MID 02T16:00 CUN 02T18:00 · day 0 · checkin'],
  ['taken on from another airport by a leg of its own', 'CKIN02', { at: '02T14:00', landsIn, edit: takenOnByItself('GDL') }, 'OnTime · GDL 02T16:00 CUN 02T18:00 · day 0 · checkin'],
  ['landed elsewhere, and not taken on for hours', 'CKIN02', { at: '03T07:00', landsIn }, 'Landed · MEX 02T10:00 MID 02T13:30 · day -1 · missedConnection'],
  ['landed elsewhere a day ago', 'CKIN02', { at: '03T14:00', landsIn }, 'Landed · MEX 02T10:00 MID 02T13:30 · day -1 · past'],
  ['taken on from where it has landed, and there', 'CKIN02', { at: '02T20:00', landsIn, edit: takenOn('MID') }, 'Flown · MEX 02T10:00 CUN 02T18:00 · day 0 · past'],
  ['between two flights', 'RTOK01', { at: '19T18:45' }, 'OnTime · LAX 19T13:10 MEX 19T21:30 · day 0 · board'],

  ['early', 'CKIN02', { change: { delay: -45 } }, 'Early · MEX 02T09:15 CUN 02T12:45 · day 1 · checkin'],
  ['late past midnight', 'CKIN02', { change: { delay: 900 } }, 'Delayed · MEX 03T01:00 CUN 03T04:30 · day 2 · checkin'],
  ['early, and just off its gate', 'CKIN02', { change: { delay: -35 }, at: '02T09:30' }, 'Departed · MEX 02T09:25 CUN 02T12:55 · day 0'],
  ['late, and just off its gate', 'CKIN02', { change: { delay: 180 }, at: '02T13:05' }, 'Departed · MEX 02T13:00 CUN 02T16:30 · day 0'],
  ['late, after its old departure', 'CKIN02', { change: { delay: 180 }, at: '02T10:30' }, 'Delayed · MEX 02T13:00 CUN 02T16:30 · day 0 · checkin'],
  ['too late for its connection', 'STBY11', { change: { flight: 1, delay: 200 } }, 'Delayed · GDL 03T13:50 ORD off · day 2 · missedConnection · no figures'],
  ['on time for a connection that leaves earlier', 'STBY11', { change: { flight: 2, delay: -200 } }, 'Scheduled · GDL 03T10:30 ORD off · day 2 · missedConnection · no figures'],
  ['too late, and the connection has landed', 'STBY11', { change: { flight: 1, delay: 200 }, at: '03T20:00' }, 'Delayed · GDL 03T13:50 ORD off · day 0 · missedConnection · no figures'],

  ['cancelled', 'CKIN02', { change: { isCancelled } }, 'Cancelled · MEX off CUN off · day 1 · cancelled'],
  ['cancelled days ago', 'CKIN02', { change: { isCancelled }, at: '06T12:00', isOffline: true }, 'Cancelled · MEX off CUN off · day -4 · cancelled'],
  ['cancelled and refunded', 'CKIN02', { change: { isCancelled }, edit: refunded }, 'Cancelled · MEX off CUN off · day 1'],
  ['cancelled and refunded days ago', 'CKIN02', { change: { isCancelled }, edit: refunded, at: '06T12:00' }, 'Cancelled · MEX off CUN off · day -4 · past'],
  ['without its first flight, after that one’s time', 'STBY11', { change: { flight: 1, isCancelled }, at: '03T12:30' }, 'Cancelled · GDL off ORD off · day 0 · cancelled · no figures'],
  ['without its second flight', 'STBY11', { change: { flight: 2, isCancelled } }, 'Cancelled · GDL 03T10:30 ORD off · day 2 · cancelled · no figures'],
  ['without a flight home', 'RTOK01', { change: { flight: 2, isCancelled } }, 'Scheduled · MEX 11T08:35 LAX 11T10:40 · day 10 · wait · lost LAX_MEX'],
  ['without its way out, days later', 'RTOK01', { change: { flight: 1, isCancelled }, at: '13T12:00' }, 'Cancelled · MEX off LAX off · day -2 · cancelled'],
  ['without its way out, before the way home', 'RTOK01', { change: { flight: 1, isCancelled }, at: '18T18:00' }, 'OnTime · LAX 19T13:10 MEX 19T21:30 · day 1 · checkin · lost MEX_LAX'],
  ['without its first leg, after its second', 'CITY15', { change: { flight: 1, isCancelled }, at: '10T13:00' }, 'Scheduled · TIJ 14T14:15 MEX 14T18:35 · day 4 · wait · lost MEX_GDL'],

  ['dropped from the schedule', 'CANC04', {}, 'Cancelled · GDL off TIJ off · day 30 · cancelled'],
  ['dropped, after its time', 'CANC04', { at: '31T23:00', isOffline: true }, 'Cancelled · GDL off TIJ off · day 0 · cancelled'],
  ['moved by the schedule', 'DELY05', {}, 'Delayed · MEX 06T10:45 MTY 06T12:25 · day 5 · wait'],
  ['moved, after its old departure', 'DELY05', { at: '06T10:10' }, 'Delayed · MEX 06T10:45 MTY 06T12:25 · day 0 · checkinClosed'],
  ['moved two days, after its old arrival', 'DELY05', { edit: twoDaysLater, at: '07T09:00' }, 'Scheduled · MEX 08T10:00 MTY 08T11:40 · day 1 · checkin'],
  ['moved two days, and flown', 'DELY05', { edit: twoDaysLater, at: '08T12:00' }, 'Flown · MEX 08T10:00 MTY 08T11:40 · day 0 · past'],
  ['rerouted a day later', 'DELY05', { edit: viaGuadalajara(6) }, 'Delayed · MEX 07T10:00 MTY 07T14:30 · day 6 · wait'],
  ['rerouted, after its old departure', 'DELY05', { edit: viaGuadalajara(6), at: '06T12:00' }, 'Scheduled · MEX 07T10:00 MTY 07T14:30 · day 1 · checkin'],
  ['rerouted from the same time', 'DELY05', { edit: viaGuadalajara(5) }, 'Delayed · MEX 06T10:00 MTY 06T14:30 · day 5 · wait'],
  ['rerouted a day earlier', 'DELY05', { edit: viaGuadalajara(4) }, 'Early · MEX 05T10:00 MTY 05T14:30 · day 4 · wait'],
  ['left with half a connection', 'RTOK01', { edit: rescheduled(toGuadalajara), at: '13T12:00' }, 'Cancelled · LAX 19T13:10 MEX off · day 6 · cancelled · no figures'],
  ['left with half a connection, the day before', 'RTOK01', { edit: rescheduled(toGuadalajara), at: '18T12:00' }, 'Cancelled · LAX 19T13:10 MEX off · day 1 · cancelled · no figures'],
  ['given a later connection, close to its start and unheard of', 'RTOK01', { edit: rescheduled(toGuadalajara, laterToMexico), at: '18T12:00', isOffline: true }, 'Scheduled · LAX 19T13:10 MEX 19T22:40 · day 1 · checkin'],
  ['given a nonstop for a connection', 'RTOK01', { edit: rescheduled({ ...toGuadalajara, to: 'MEX', time: '15:00' }), at: '13T12:00' }, 'Delayed · LAX 19T15:00 MEX 19T19:10 · day 6 · wait'],

  ['refused at the gate', 'DENY10', {}, 'Unavailable · MEX off CUN off · day 1 · denied'],
  ['refused, and the flight is in the air', 'DENY10', { at: '02T08:30' }, 'Unavailable · MEX off CUN off · day 0 · denied'],
  ['refused, and the flight has landed', 'DENY10', { at: '02T14:00' }, 'Unavailable · MEX off CUN off · day 0 · denied'],
  ['refused, but flown after all', 'DENY10', { edit: withPassengers(withCoupons('USED')), at: '02T14:00' }, 'Flown · MEX 02T07:40 CUN 02T11:10 · day 0 · past'],

  ['unpaid', 'HOLD03', {}, 'MTY 22T07:15 MEX 22T08:50 · day 21 · pay'],
  ['unpaid, without a flight home', 'HOLD03', { change: { flight: 2, isCancelled } }, 'MTY 22T07:15 MEX 22T08:50 · day 21 · unsold · lost MEX_MTY'],
  ['perhaps paid just now, without a flight home', 'HOLD03', { edit: () => ({ chargeSentAt: NOW }), change: { flight: 2, isCancelled } }, 'MTY 22T07:15 MEX 22T08:50 · day 21 · pay · lost MEX_MTY'],
  ['unpaid for too long', 'HOLD03', { at: '02T09:00' }, 'MTY 22T07:15 MEX 22T08:50 · day 20 · expired'],
  ['refunded', 'CKIN02', { edit: refunded }, 'MEX off CUN off · day 1'],
  ['on standby between its flights', 'STBY11', { at: '03T12:30' }, 'OnTime · GDL 03T10:30 ORD 03T18:25 · day 0 · checkin'],
  ['without flights', 'BROK14', {}, ''],
])('a trip that is %s', (_, code, given, expected) => expect(told(code, given)).toBe(expected));

/** By traveller, what becomes of the coupons; the last word holds for the flights after it. */
const withCouponsOf = (...travellers: string[][]): Edit =>
  withPassengers(({ ticketInfo }, index) => ({
    ticketInfo: {
      ...ticketInfo,
      coupons: ticketInfo.coupons.map((coupon, flight) => ({
        ...coupon,
        couponStatus: travellers[index]?.[flight] ?? travellers[index]?.at(-1) ?? coupon.couponStatus,
      })),
    },
  }));

// biome-ignore format: a table
test.each<[string, FixtureCode, string, string[][], string]>([
  ['while check-in is open', 'INTL25', '02T09:10', [['CKIN']], 'Ana Sofia · Luis · checkin'],
  ['once check-in has closed', 'INTL25', '02T10:00', [['CKIN']], 'Ana Sofia · Luis · board'],
  ['without anybody who has one', 'INTL25', '02T10:00', [], ' · Ana Sofia, Luis · checkinClosed'],
  ['with one of them refunded', 'INTL25', '02T09:10', [['CKIN'], ['RFND']], 'Ana Sofia ·  · board'],
  ['between two flights', 'RTOK01', '19T18:45', [['USED', 'USED', 'CKIN'], ['USED', 'USED', 'OK']], 'Ana Sofia · Luis · checkin'],
  ['between two flights, with one left behind', 'RTOK01', '19T18:45', [['USED', 'USED', 'CKIN'], ['USED', 'OK']], 'Ana Sofia ·  · board'],
  ['once they have arrived', 'RTOK01', '20T12:00', [['USED'], ['USED']], ' · '],
])('it is known who of a party has a pass, and who lacks one, %s', (_, code, at, coupons, expected) => {
  // A traveller’s last word also holds for later coupons. For RTOK01, USED and OK become USED, OK,
  // OK: Luis did not fly the second flight, so between the second and the third he is named
  // neither with a pass nor without one.
  const { trip, now } = tripAt(code, { at, edit: withCouponsOf(...coupons) });
  // Without a current leg both are undefined, and the passes are then asked for without a leg
  // code.
  const { leg, step } = tripStateOf(now, trip).current ?? {};
  const { holders, lacking } = trip.getPassesFor(now, leg?.legCode);
  const names = [holders, lacking].map((people) => people.map((each) => each.getDisplayFirstName()).join(', '));
  // Empty lists of names keep their place, unlike in told: with no holder the text begins with " ·
  // ", which shows on which side a name stands. Only a missing step is left out.
  expect([...names, ...(step ? [step.kind] : [])].join(' · ')).toBe(expected);
});

/**
 * The refusal is a free text on the whole reservation and names no traveller. Who was refused has
 * to follow from the coupons, which is what the rows below vary.
 */
const refusedAt: Edit = () => ({ genericSpecialRequests: [{ freeText: 'DENIEDBOARDING 02032027 1610' }] });

/**
 * INTL25 has a party of two, Ana Sofia and Luis, so one can be left behind while the other flies.
 */
const leftBehind = (given: Given): string => {
  const { trip, now } = tripAt('INTL25', given);
  const state = tripStateOf(now, trip).legs[0] as LegState;
  // The reason comes before the names, so a refusal that fits nobody still shows: where both have
  // a pass, the text has "refused" with nothing after it.
  const told = leftBehindOf(now, trip, state).map(({ names, why }) => `${why} ${names.join(', ')}`);
  // Asked separately from those left behind, since the two are not opposites: a refused Luis is
  // off the flight, one who is merely late for check-in is still on it.
  const onIt = passengersOn(trip, state.leg).map((each) => each.getDisplayFirstName());
  // The step keeps its place even when there is none, so the text then begins with the separator.
  return [state.step?.kind ?? '', ...told, `on it ${onIt.join(', ')}`].join(' · ');
};

// biome-ignore format: a table
test.each<[string, string, string[][], string]>([
  ['the one without a pass', '02T10:15', [['CKIN'], ['OK']], 'board · refused Luis · on it Ana Sofia'],
  ['the one who has not flown', '02T12:00', [['USED'], ['CKIN']], ' · refused Luis · on it Ana Sofia'],
  ['somebody, where all have a pass', '02T10:15', [['CKIN'], ['CKIN']], 'board · refused  · on it Ana Sofia, Luis'],
  ['all, where nobody has one', '02T10:15', [['OK'], ['OK']], 'denied · on it Ana Sofia, Luis'],
  ['the only one who was not refunded', '02T10:15', [['OK'], ['RFND']], 'denied · on it Ana Sofia'],
  ['nobody, once all have flown', '02T12:00', [['USED'], ['USED']], ' · on it Ana Sofia, Luis'],
])('of a party the gate has refused %s', (_, at, coupons, expected) => {
  // One edit gives only the passengers and the other only the requests, so neither overwrites what
  // the other has set.
  const edit: Edit = (record) => ({ ...withCouponsOf(...coupons)(record), ...refusedAt(record) });
  expect(leftBehind({ at, edit })).toBe(expected);
});

// Without live statuses there is no step to board, but the traveller who lacks a pass must be
// named all the same.
test.each([
  ['known', false, 'board · noPass Luis · on it Ana Sofia, Luis'],
  ['unknown', true, ' · noPass Luis · on it Ana Sofia, Luis'],
])('who comes too late to check in is named while the boarding time is %s', (_, isOffline, expected) => {
  // One word for each traveller is enough, as it holds for all of their coupons. No refusal is set
  // here, so the reason is noPass.
  const edit = withCouponsOf(['CKIN'], ['OK']);
  expect(leftBehind({ at: '02T10:00', edit, isOffline })).toBe(expected);
});

// The three questions are asked of the whole trip, while the rows above look at one leg at a time.
test('a schedule change in any leg is the trip’s', () => {
  const asked = (edit: Edit) => {
    const { trip, now } = tripAt('RTOK01', { edit });
    return [trip.isCanceled(now), trip.isDelayed(now), trip.isEarly(now)];
  };
  /** The way out is touched as well, but leaves as booked. */
  const homeAt =
    (time: string): Edit =>
    (record) => {
      // The way out is replaced by a copy of itself. It counts as touched, but its times are the
      // same, so only the way home can make the trip late or early.
      const out = record.bookedLegCollection.slice(0, 1).map((leg) => inState('SC', leg));
      // A nonstop in place of both flights home, whose first was booked for 13:10.
      const home = buildLeg([{ ...toGuadalajara, to: 'MEX', time }], 1, NOW);
      return {
        bookedLegCollection: record.bookedLegCollection.map((leg) => inState('WK', leg)),
        oldBookedLegCollection: [...out, inState('SC', home)],
      };
    };
  // Half a connection makes the trip cancelled and not also late or early; exactly one of the
  // answers is true in each case.
  expect(asked(rescheduled(toGuadalajara))).toEqual([true, false, false]);
  // At 15:00 it leaves 110 minutes late, and that counts although it lands at 19:10, before the
  // booked 21:30.
  expect(asked(homeAt('15:00'))).toEqual([false, true, false]);
  expect(asked(homeAt('09:00'))).toEqual([false, false, true]);
});

// Several parts of the app work out for themselves whether check-in is open, and they must not
// contradict each other on the same screen.
test('check-in opens by the clock for whoever asks, without another answer of the airline', () => {
  const trip = aTrip('CORP12');
  const [leg] = trip.legCollection;
  // The remaining minutes are those at the time of the answer, which aTrip sets to NOW, so they
  // are added to NOW.
  const opens = NOW + Number(leg?.remainingTimeToCheckin) * MINUTE;
  // A set holds equal answers once. One value in it means that all five agree; a single different
  // answer, or an undefined one, makes it longer and fails the comparison.
  const answers = (now: number) =>
    new Set([
      trip.isCKIAvailableByLeg(now, leg?.legCode),
      leg?.isCheckingWindow(now),
      leg?.getFirstSegment()?.isCheckinWindow(now),
      flightDetailLegsSelector(now, trip, true).legCollectionInfo[0]?.isCheckin,
      tripStateOf(now, trip).current?.step?.kind === 'checkin',
    ]);
  // The clock stays at NOW and the moment is only passed in, so an answer that read the clock
  // itself would show up here. One minute before the opening it is closed, at the very minute
  // open, and two days later closed again.
  expect([opens - MINUTE, opens, opens + 2 * DAY].map((now) => [...answers(now)])).toEqual([
    [false],
    [true],
    [false],
  ]);
});

// Only the coupon for the first flight of the way out is USED; the others are RFND, and the whole
// reservation is marked as refunded.
test('what was flown before the rest of the trip was refunded stays flown', () => {
  const half: Edit = ({ bookedLegCollection: [out], passengers }) => ({
    isRefunded: true,
    passengers: passengers.map(({ ticketInfo, ...passenger }) => ({
      ...passenger,
      ticketInfo: {
        ...ticketInfo,
        coupons: ticketInfo.coupons.map((coupon) => ({
          ...coupon,
          couponStatus: coupon.segmentCode === out?.segments[0]?.segmentCode ? 'USED' : 'RFND',
        })),
      },
    })),
  });
  const { trip, now } = tripAt('RETN18', { edit: half });
  // The traveller counts as refunded although one of the coupons was flown.
  expect(trip.passengers2.map((passenger) => passenger.isRefunded())).toEqual([true]);
  // The departure of the way out still stands, and only that of the way home is off, so the flag
  // of the reservation must not wipe out a leg that was flown.
  expect(tripStateOf(now, trip).legs.map(({ facts }) => facts?.departure.isOff)).toEqual([false, true]);
});
