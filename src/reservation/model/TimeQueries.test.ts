/*
 * Checks what a trip answers about time: whether it is over, which flight comes next, when
 * check-in opens and how long boarding passes stay. Every row of the table holds a label, a
 * function and the value it must return. Trips are built from a code, in some rows with changes to
 * the record and live statuses on top. The moment is handed to the queries as epoch milliseconds,
 * and `at` fixes another one for a row. Several rules are tested by a pair of rows, one on either
 * side of the limit.
 */
import { aTrip, at, check, DAY, HOUR, MINUTE, NOW, withSegments } from './testing';

/**
 * Leg codes must belong to the trip they are asked of. The yes-or-no queries answer false for a
 * leg they can't find, so with a wrong code the rows that expect false would still pass.
 */
const toCancun = 'MEX_CUN_ZQ_2027-03-02T10:00:00';
/**
 * This leg of RTOK01 changes in Guadalajara. Its second flight leaves there at 20:05, which is
 * 02:05 UTC on 20 March.
 */
const inbound = 'LAX_MEX_ZQ_2027-03-19T13:10:00';
const standby = 'GDL_ORD_ZQ_2027-03-03T10:30:00';
/** 13:30 in Cancún. */
const arrivalInCancun = Date.UTC(2027, 2, 2, 18, 30);
/** Half past six in the evening in Guadalajara, between the two flights home. */
const waitingInGuadalajara = Date.UTC(2027, 2, 20, 0, 30);

/**
 * Takes the stored minutes of the flights in the order they are flown. The query returns the first
 * value above zero as it was stored, without counting down, hence no `now`: 0, 0, 35 gives 35, and
 * three zeros find nothing and fall back to 0.
 */
const standbyWaits = (...minutes: number[]) =>
  aTrip(
    'STBY11',
    withSegments(...minutes.map((remainingSegmentTimeToCheckin) => ({ remainingSegmentTimeToCheckin }))),
  ).getRemainingTimeToCheckin(standby);

/**
 * Keyed by segment code, which is the leg code with the flight number behind it. The live arrival
 * is 20:00 UTC instead of 18:30, so an hour after the scheduled landing, at 19:30, the flight is
 * still in the air.
 */
const delayed = {
  [`${toCancun}_0047`]: {
    status: 'Delayed',
    departureDifferenceInMinutes: 90,
    estimatedDepartureTime: '2027-03-02T11:30:00-06:00',
    estimatedArrivalTime: '2027-03-02T15:00:00-05:00',
  },
};

// A trip is over from the very millisecond of its last arrival, so the row at that moment expects
// true and the one a minute before false. BROK14 guards the check for an empty list: without it,
// having no leg left to fly would count as being past.
check([
  ['on standby the first flight that still waits counts', () => standbyWaits(0, 0, 35), 35],
  ['on standby nothing waits once all are open', () => standbyWaits(0, 0, 0), 0],
  [
    'a trip to come is ordered by its first departure',
    (now) => aTrip('CKIN02').getNextDepartureDate(now)?.departureDateTime,
    '2027-03-02T10:00:00',
  ],
  [
    'a trip under way is ordered by the next flight',
    at(waitingInGuadalajara, (now) => aTrip('RTOK01').getNextDepartureDate(now)?.departureDateTime),
    '2027-03-19T20:05:00',
  ],
  [
    'a flown trip is ordered by its first departure',
    (now) => aTrip('PAST06').getNextDepartureDate(now)?.departureDateTime,
    '2027-01-27T09:00:00',
  ],
  ['a trip without flights has no departure', (now) => aTrip('BROK14').getNextDepartureDate(now), null],
  [
    'a trip without flights is not over before its time',
    (now) => aTrip('BROK14').isPastReservation(now),
    false,
  ],
  [
    'a flown trip has no leg left',
    (now) => [aTrip('PAST06').isPastReservation(now), aTrip('PAST06').getIndexFirstLegAvailable(now)],
    [true, -1],
  ],
  [
    'a trip is over with its last arrival',
    at(arrivalInCancun, (now) => aTrip('CKIN02').isPastReservation(now)),
    true,
  ],
  [
    'not a minute before',
    at(arrivalInCancun - MINUTE, (now) => aTrip('CKIN02').isPastReservation(now)),
    false,
  ],
  [
    'a late flight is still in the air after its scheduled arrival',
    at(
      arrivalInCancun + HOUR,
      (now) =>
        aTrip('CKIN02', undefined, delayed).getLegByCode(toCancun)?.getSegmentInFlight(now)?.segmentCode,
    ),
    `${toCancun}_0047`,
  ],
  [
    'a cancelled flight is never in the air',
    at(arrivalInCancun - HOUR, (now) =>
      ['OnTime', 'Cancelled'].map((status) =>
        Boolean(aTrip('CKIN02', withSegments({ status })).getFirstLeg()?.getSegmentInFlight(now)),
      ),
    ),
    [true, false],
  ],
  [
    'boarding passes stay for twelve hours',
    at(arrivalInCancun + 11 * HOUR, (now) => aTrip('CKIN02').isBPAvailableByLeg(now, toCancun)),
    true,
  ],
  [
    'and no longer',
    at(arrivalInCancun + 13 * HOUR, (now) => aTrip('CKIN02').isBPAvailableByLeg(now, toCancun)),
    false,
  ],
  [
    'the traveller waits for the second flight',
    at(waitingInGuadalajara, (now) => aTrip('RTOK01').isOnSegmentWithConnection(now, inbound)),
    true,
  ],
  [
    'and that flight is the connection',
    at(
      waitingInGuadalajara,
      (now) => aTrip('RTOK01').getLegByCode(inbound)?.getConnectionSegment(now)?.operatingFlightCode,
    ),
    '0229',
  ],
  [
    'not before the first one leaves',
    (now) => aTrip('RTOK01').isOnSegmentWithConnection(now, inbound),
    false,
  ],
  [
    'nor on a single flight',
    at(arrivalInCancun, (now) => aTrip('CKIN02').isOnSegmentWithConnection(now, toCancun)),
    false,
  ],
  [
    'check-in opens when its minutes are used up',
    at(NOW + 30 * MINUTE, (now) => aTrip('CKIN02').isRemainingTimeToCKIReady(now, 30)),
    true,
  ],
  [
    'not a minute before',
    at(NOW + 29 * MINUTE, (now) => aTrip('CKIN02').isRemainingTimeToCKIReady(now, 30)),
    false,
  ],
  [
    'also when they came as text',
    (now) =>
      aTrip('CKIN02', ({ bookedLegCollection }) => ({
        bookedLegCollection: bookedLegCollection.map((leg) => ({
          ...leg,
          remainingTimeToCheckin: '0' as unknown as number,
        })),
      })).isCKIAvailableByLeg(now, toCancun),
    true,
  ],
  ['and never without a time', (now) => aTrip('CKIN02').isRemainingTimeToCKIReady(now, null), false],
  [
    'a countdown gives way to check-in, and that to the departure',
    () =>
      [NOW, Date.UTC(2027, 2, 18, 18), Date.UTC(2027, 2, 20, 3)].map((now) => {
        // The pair is countdown, then check-in. The second moment is about 26 hours before the
        // first departure, with check-in open. The third, 03:00 UTC on 20 March, is 55 minutes
        // after the last flight has left: nothing remains to count down to, so both are false.
        return [
          aTrip('RTOK01').showUntilToCKIButtonByLeg(now, inbound),
          aTrip('RTOK01').isCKIAvailableByLeg(now, inbound),
        ];
      }),
    [
      [true, false],
      [false, true],
      [false, false],
    ],
  ],
  [
    'nobody checks in for a cancelled flight',
    (now) =>
      aTrip('CKIN02', undefined, { [`${toCancun}_0047`]: { status: 'Cancelled' } }).isCKIAvailableByLeg(
        now,
        toCancun,
      ),
    false,
  ],
  [
    'on standby one open flight is enough',
    (now) => [
      aTrip('STBY11').isCKIAvailableByLeg(now, standby),
      aTrip('STBY11').showCheckinButtonBySegment(standby),
    ],
    [true, true],
  ],
  [
    'without the zone of its destination a flight still arrives when its time in the air is over',
    () => {
      // Leaves New York at 22:55 UTC for five and a half hours; by the clock of New York it would land an hour early.
      const [, home] = aTrip('CORP12', withSegments({ arrivalAirportTimeZoneId: '' })).legCollection;
      // With a blank zone the duration wins over the clock reading: 22:55 UTC on 12 March plus 330
      // minutes is 04:25 UTC on the 13th.
      return home?.getLastSegment()?.arrivesAt();
    },
    Date.UTC(2027, 2, 13, 4, 25),
  ],
  [
    'a stamp without a zone is read on the airline’s clock, wherever the phone is',
    (now) =>
      aTrip('CKIN02', () => ({ lastUpdated: '2027-03-01T11:00:00' })).getRealRemainingTimeToDeparture(now),
    21 * 60,
  ],
  [
    'the operating window starts 72 hours before departure',
    () =>
      [15, 16].map((day) =>
        at(NOW + day * DAY, (now) => aTrip('RTOK01').isLegInOperatingWindow(now, inbound))(),
      ),
    [false, true],
  ],
]);
