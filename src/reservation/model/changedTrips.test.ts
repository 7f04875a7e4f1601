/*
 * Plays through trips that the day has changed, and compares what the models make of them with one
 * line of text. A row of the table gives a `Changed`; `tripOf` turns it into a reservation with
 * coupons and live statuses, and `told` asks `tripStateOf` for the state and folds it into the
 * line. On the way `told` also checks that the trip's own methods agree with the facts of its
 * legs, so a row can fail before its text is compared. Each row runs at three distances from the
 * same `NOW`.
 */
import type { Flight } from '@backend/fixtures/parts';
import { buildLeg } from '@backend/fixtures/parts';
import { FLIGHT_STATUS } from '@/core/reservation/flightStatus';
import type { FlightDetail } from './FlightDetail';
import type { FlightStatusEntry, LegRecord, SegmentRecord } from './record';
import { aTrip, MINUTE, NOW } from './testing';
import { tripStateOf } from './tripState';

interface Changed {
  /**
   * The legs as booked, each a list of its flights; the index of a leg is its key in `changed`.
   */
  legs: Flight[][];
  /** The flights that a schedule change has set for a leg, by its place. */
  changed?: Record<number, Flight[]>;
  /** Numbers of the flights that are cancelled, or leave 45 minutes late. */
  cancelled?: string;
  delayed?: string;
  /** The coupons of each traveller by flight number; the others are open. */
  coupons?: Record<string, string>[];
  /** Somebody was refused at the gate just now. */
  isDenied?: boolean;
  /**
   * Marks the reservation as a whole. Coupons with `RFND` don't set it, as the row with one
   * refunded traveller of two shows.
   */
  isRefunded?: boolean;
}

const flight = (from: Flight['from'], to: Flight['to'], number: string, inMinutes: number): Flight => ({
  from,
  to,
  number,
  inMinutes,
  minutes: 100,
});

function liveStatusOf(segment: SegmentRecord, { cancelled, delayed }: Changed): FlightStatusEntry {
  const late = segment.operatingFlightCode === delayed ? 45 : 0;
  // Counted from `NOW` in minutes: a flight due in 180 that is 45 late leaves 225 minutes after
  // it.
  const leaves = NOW + (Number(segment.remainingSegmentTimeToDeparture) + late) * MINUTE;
  const at = (moment: number): string => new Date(moment).toISOString();
  // The departure alone decides: once it lies before `NOW` the flight counts as arrived, whatever
  // its duration.
  const word = leaves < NOW ? FLIGHT_STATUS.ARRIVED : FLIGHT_STATUS.ON_TIME;
  // A late flight is still called on time here. Only its 45 minutes tell of the delay, and
  // `getStatus` makes `Delayed` of them; a cancellation it returns before it looks at the minutes.
  return {
    segmentCode: segment.segmentCode,
    status: segment.operatingFlightCode === cancelled ? FLIGHT_STATUS.CANCELLED : word,
    departureDifferenceInMinutes: late,
    estimatedDepartureTime: at(leaves),
    estimatedArrivalTime: at(leaves + segment.flightDuration * MINUTE),
    boardingTime: at(leaves - 40 * MINUTE),
    boardingGate: `G${segment.operatingFlightCode}`,
    toldAt: NOW,
  };
}

/** The trip as its services answer: the reservation names what the day has brought, and three days ahead a live status comes. */
function tripOf(given: Changed): FlightDetail {
  // Without `coupons` there is one traveller whose coupons are all open.
  const { cancelled, changed = {}, coupons = [{}], delayed, isDenied, isRefunded = false, legs } = given;
  const legOf = (flights: Flight[], segmentStatusCode: string): LegRecord => {
    const leg = buildLeg(flights, 1, NOW);
    // The reservation's own word. Five days ahead no live status comes, so a cancellation is known
    // from here alone.
    const wordOf = ({ operatingFlightCode: number }: SegmentRecord): string =>
      (number === cancelled && FLIGHT_STATUS.CANCELLED) || (number === delayed ? FLIGHT_STATUS.DELAYED : '');
    const segments = leg.segments.map((each) => ({ ...each, segmentStatusCode, status: wordOf(each) }));
    return { ...leg, segments };
  };
  const booked = legs.map((flights, place) => legOf(flights, changed[place] ? 'WK' : 'HK'));
  // The new flights go into the old collection, under `SC`, while the booked ones stay in place
  // under `WK`. Their index is dropped: with `{ 1: … }` for three legs this list has one entry.
  const old = Object.values(changed).map((flights) => legOf(flights, 'SC'));
  // Coupons are made for the booked flights only, not for those of a schedule change. The last
  // four characters of a segment code are the flight number by which `marks` is read.
  const codes = booked.flatMap(({ segments }) => segments.map(({ segmentCode }) => segmentCode));
  // The limit is 4320 minutes. A flight in five days (7200) gets no live status, one in thirty
  // hours (1800) does, and so does one already gone, whose time left is negative.
  const live = [...booked, ...old]
    .flatMap(({ segments }) => segments)
    .filter(({ remainingSegmentTimeToDeparture: left }) => Number(left) <= 72 * 60);
  return aTrip(
    'CKIN02',
    ({ passengers: [passenger] }) => ({
      isRefunded,
      bookedLegCollection: booked,
      oldBookedLegCollection: old,
      // Noon in Mexico City.
      genericSpecialRequests: isDenied ? [{ freeText: 'DENIEDBOARDING 01032027 1800' }] : [],
      passengers: coupons.map((marks, traveller) => ({
        ...passenger,
        passengerNameNumber: `0${traveller + 1}.01`,
        ticketInfo: {
          eticket: String(traveller),
          coupons: codes.map((segmentCode, index) => ({
            couponNumber: index + 1,
            couponStatus: marks[segmentCode.slice(-4)] ?? 'OK',
            segmentCode,
          })),
        },
      })),
    }),
    Object.fromEntries(live.map((segment) => [segment.segmentCode, liveStatusOf(segment, given)])),
  );
}

/** Status · the flights of each leg, "+" flown and "-" lost · minutes moved · next step and its gate */
function told(given: Changed): string {
  const trip = tripOf(given);
  const { current, legs, status } = tripStateOf(NOW, trip);
  const marked = legs.map(({ facts, leg: { legCode } }) => {
    const [toFly, open] = [trip.getFlightsToFly(NOW, legCode), trip.getOpenFlights(NOW, legCode)];
    return facts?.flights.map(({ isFlown, isOff, segment }) => {
      // A cancelled flight is no longer to be flown but still open; a refund closes it as well. So
      // a cancelled 0821 gives false, true, false.
      expect([toFly.includes(segment), open.includes(segment), trip.hasFlown(NOW, segment)]).toEqual([
        !isFlown && !isOff,
        !isFlown && !trip.isRefunded,
        isFlown,
      ]);
      expect(trip.getLegBySegmentCode(segment.segmentCode)?.legCode).toBe(legCode);
      return `${segment.operatingFlightCode}${isFlown ? '+' : isOff ? '-' : ''}`;
    });
  });
  const flights = marked.flatMap((each) => each ?? []);
  // At least one flight must be lost and none left to take: `0237+ 0821-` counts, `0819-` with
  // `0820` to come does not, nor does a trip that was flown to its end.
  expect(trip.hasNoFlightLeft(NOW)).toBe(
    !trip.isRefunded &&
      flights.some((each) => /-$/.test(each)) &&
      flights.every((each) => /[+-]$/.test(each)),
  );
  const { boarding, movedBy = 0 } = current?.facts ?? {};
  // Parts without a value vanish together with their dot, so a refunded trip is told by its
  // flights alone. A gate may stand without a step, as in `OnTime · 0821 · G0821`.
  return [
    status,
    marked.map((flights) => flights?.join(' ')).join(' | '),
    movedBy !== 0 && `moved ${movedBy}`,
    [current?.step?.kind, boarding?.gate].filter(Boolean).join(' '),
  ]
    .filter(Boolean)
    .join(' · ');
}

/**
 * Lasting 100 minutes, the first flight has landed by `NOW` at all three distances; only the
 * second one moves with `at`.
 */
const toMerida = (at: number): Flight[] => [
  flight('GDL', 'MEX', '0237', -200),
  flight('MEX', 'MID', '0821', at),
];

const MINUTES_PER_HOUR = 60;
const MINUTES_PER_DAY = 24 * MINUTES_PER_HOUR;

/** Five days, thirty hours and three hours before the next departure; one text where they are told alike. */
// biome-ignore format: a table
const STATES: [state: string, trip: (at: number) => Changed, told: string | string[]][] = [
  ['replaced on the same way', (at) => ({
    legs: [[flight('MEX', 'MTY', '0918', at - 240)]],
    changed: { 0: [flight('MEX', 'MTY', '0920', at)] },
  }), ['Delayed · 0920 · moved 240 · wait', 'OnTime · 0920 · checkin G0920', 'OnTime · 0920 · checkin G0920']],
  ['replaced by a connection', (at) => ({
    legs: [[flight('MEX', 'MTY', '0918', at - 60)]],
    changed: { 0: [flight('MEX', 'GDL', '0220', at), flight('GDL', 'MTY', '0950', at + 180)] },
  }), ['Delayed · 0220 0950 · moved 60 · wait', 'OnTime · 0220 0950 · checkin G0220', 'OnTime · 0220 0950 · checkin G0220']],
  ['replaced, and the new flight is cancelled', (at) => ({
    legs: [[flight('MEX', 'MTY', '0918', at - 240)]],
    changed: { 0: [flight('MEX', 'MTY', '0920', at)] },
    cancelled: '0920',
  }), 'Cancelled · 0920- · cancelled'],
  ['replaced, and the new flight is late', (at) => ({
    legs: [[flight('MEX', 'MTY', '0918', at - 240)]],
    changed: { 0: [flight('MEX', 'MTY', '0920', at)] },
    delayed: '0920',
  }), ['Delayed · 0920 · moved 240 · wait', 'Delayed · 0920 · moved 45 · checkin G0920', 'Delayed · 0920 · moved 45 · checkin G0920']],
  ['half flown, and the rest is cancelled', (at) => ({
    legs: [toMerida(at)], coupons: [{ '0237': 'USED', '0821': 'CKIN' }], cancelled: '0821',
  }), 'Cancelled · 0237+ 0821- · cancelled'],
  ['half flown, and rebooked', (at) => ({ legs: [toMerida(at)], coupons: [{ '0237': 'USED' }] }), ['Scheduled · 0237+ 0821 · wait', 'OnTime · 0237+ 0821 · checkin G0821', 'OnTime · 0237+ 0821 · checkin G0821']],
  ['refused at the connection', (at) => ({
    legs: [toMerida(at)], coupons: [{ '0237': 'USED', '0821': 'CKIN' }], isDenied: true,
  }), 'Unavailable · 0237+ 0821- · denied'],
  ['refunded from the connection on', (at) => ({
    legs: [toMerida(at)], coupons: [{ '0237': 'USED', '0821': 'RFND' }], isRefunded: true,
  }), '0237+ 0821-'],
  ['refunded for one of two', (at) => ({
    legs: [[flight('MEX', 'MID', '0821', at)]], coupons: [{ '0821': 'RFND' }, { '0821': 'CKIN' }],
  }), ['Scheduled · 0821', 'OnTime · 0821 · G0821', 'OnTime · 0821 · board G0821']],
  ['without its way out, with the way home to come', (at) => ({
    legs: [[flight('MEX', 'MID', '0819', -2 * MINUTES_PER_DAY)], [flight('MID', 'MEX', '0820', at)]], cancelled: '0819',
  }), ['Cancelled · 0819- | 0820 · cancelled', 'OnTime · 0819- | 0820 · checkin G0820', 'OnTime · 0819- | 0820 · checkin G0820']],
  ['of three legs, one of which was changed', (at) => ({
    legs: [
      [flight('MEX', 'GDL', '0201', at)],
      [flight('GDL', 'TIJ', '0202', at + 2 * MINUTES_PER_DAY)],
      [flight('TIJ', 'MEX', '0203', at + 4 * MINUTES_PER_DAY)],
    ],
    changed: { 1: [flight('GDL', 'TIJ', '0204', at + 2 * MINUTES_PER_DAY + 180)] },
  }), ['Scheduled · 0201 | 0204 | 0203 · wait', 'OnTime · 0201 | 0204 | 0203 · checkin G0201', 'OnTime · 0201 | 0204 | 0203 · checkin G0201']],
];

// Code that reads the clock itself then gets the same `NOW` that is passed as an argument, however
// long a test takes.
beforeEach(() => jest.useFakeTimers({ now: NOW }));

// A single text becomes three equal ones. A list of three is repeated to nine, of which the first
// three are kept.
test.each(STATES)('a trip that is %s', (_, change, expected) =>
  expect(
    [5 * MINUTES_PER_DAY, 30 * MINUTES_PER_HOUR, 3 * MINUTES_PER_HOUR].map((at) => told(change(at))),
  ).toEqual([expected, expected, expected].flat().slice(0, 3)),
);
