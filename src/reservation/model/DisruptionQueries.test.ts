/*
 * Table-driven checks of how a trip reports schedule changes, held payment, denied boarding, live
 * delays and the right to modify. Small builders take a named fixture through `aTrip` and override
 * only the record fields that a case is about, so the result can be traced to that change. `told`
 * and `denied` then reduce the model's answer to plain values for the table. Each row gives a
 * title, a function of the current time and the expected value; rows wrapped in `at` ask the same
 * model at another moment.
 */
import { localTimeAt, momentAt } from '@/core/dates/airportTime';
import type { FlightDetail } from './FlightDetail';
import type { DisruptionSwitches } from './ReservationModel';
import {
  aTrip,
  at,
  check,
  DAY,
  HOUR,
  MINUTE,
  NOW,
  withCoupons,
  withPassengers,
  withSegments,
} from './testing';

/**
 * The queries compare leg codes whole, date and time included. A code that differs from the
 * fixture's finds no leg, and `told` would then report nothing for `is`.
 */
const toCancun = 'MEX_CUN_ZQ_2027-03-02T10:00:00';
const toMonterrey = 'MEX_MTY_ZQ_2027-03-06T10:00:00';
const inbound = 'LAX_MEX_ZQ_2027-03-19T13:10:00';
/**
 * The zero point for `moved`. It has to agree with the booked departure in `toMonterrey`, because
 * the model measures new minus booked: `moved(45)` puts 10:45 in the old legs, and the difference
 * comes out as 45.
 */
const departure = momentAt('2027-03-06T10:00:00');

/** The flight to Monterrey, moved by a schedule change. */
const moved = (minutes: number, switches: Partial<DisruptionSwitches> = {}): FlightDetail =>
  aTrip('DELY05', ({ oldBookedLegCollection }) => ({
    ...switches,
    oldBookedLegCollection: oldBookedLegCollection.map((leg) => ({
      ...leg,
      segments: leg.segments.map((segment) => ({
        ...segment,
        departureDateTime: localTimeAt(departure + minutes * MINUTE),
      })),
    })),
  }));

/**
 * Delay data and the verdict are kept apart because they can disagree. A departure 20 minutes
 * earlier passes the limit of -15 and so fills `delay` with -20, yet `isLegDelayed` is false as
 * the shift is negative.
 */
const told = (now: number, trip: FlightDetail) => ({
  delay: trip.getDelayedData(now).departureDiffInMinutes,
  early: trip.getEarlyData(now).departureDiffInMinutesEarly,
  is: [trip.isLegDelayed(now, toMonterrey) && 'delayed', trip.isLegEarly(now, toMonterrey) && 'early'].filter(
    Boolean,
  ),
});

/**
 * The request is stamped 2027-03-01T09:30, and boarding counts as denied only while that is later
 * than the latest handling remark. A remark without a time is read as 00:00 and so does not
 * outweigh it; one of 10:00 does. The agent note matches no pattern and yields an empty stamp,
 * which sorts first.
 */
const denied = (remark?: string) =>
  aTrip('DENY10', () => ({
    genericSpecialRequests: [{ freeText: 'ZQ DENIEDBOARDING 01032027 0930' }],
    remarks: remark === undefined ? [] : [{ text: 'AGENT NOTE' }, { text: remark }],
  })).isBoardingDenied();

/** The way home, of which a schedule change has touched the second flight only. */
const changedConnection = () =>
  aTrip('RTOK01', ({ bookedLegCollection }) => {
    const [first, home] = bookedLegCollection;
    const changed = home?.segments[1];
    if (!first || !home || !changed) return {};
    // Only the second flight gets WK, and the old leg carries just its SC counterpart. The
    // untouched first flight therefore has nothing in its place, which must not make the leg count
    // as cancelled.
    return {
      bookedLegCollection: [
        first,
        {
          ...home,
          segments: home.segments.map((segment) =>
            segment === changed ? { ...segment, segmentStatusCode: 'WK' } : segment,
          ),
        },
      ],
      oldBookedLegCollection: [{ ...home, segments: [{ ...changed, segmentStatusCode: 'SC' }] }],
    };
  });

/** A schedule change has touched every flight, and moved the one from Guadalajara by 45 minutes. */
const movedConnection = () =>
  aTrip('RTOK01', ({ bookedLegCollection }) => {
    // Both collections are built from the same booked legs, so they differ in state and in the
    // departure from GDL alone. For other airports the spread of `false` adds no field.
    const inState = (segmentStatusCode: string, fromGuadalajara = '2027-03-19T20:05:00') =>
      bookedLegCollection.map((leg) => ({
        ...leg,
        segments: leg.segments.map((segment) => ({
          ...segment,
          segmentStatusCode,
          ...(segment.departureAirport === 'GDL' && { departureDateTime: fromGuadalajara }),
        })),
      }));
    // The first flight has a difference of 0 and is not notable, so the search goes on to the
    // second: 20:05 to 20:50 gives the 45 minutes expected below.
    return {
      bookedLegCollection: inState('WK'),
      oldBookedLegCollection: inState('SC', '2027-03-19T20:50:00'),
    };
  });

/**
 * Live status keyed by segment code. With it `DELX13` has no disrupted segment, while without it
 * the same trip reports one as `Delayed`.
 */
const onTime = { 'MEX_CUN_ZQ_2027-03-02T12:40:00_0053': { status: 'OnTime' } };

// The minutes are picked to fall between the limits: 20 and 45 lie on either side of 30 for a
// delay, while -20, -45 and -90 fall into the three bands split at -30 and -60, of which the first
// two need their own switch.
check([
  [
    '45 minutes later is a delay',
    (now) => told(now, moved(45)),
    { delay: 45, early: undefined, is: ['delayed'] },
  ],
  ['20 minutes later is none', (now) => told(now, moved(20)), { delay: undefined, early: undefined, is: [] }],
  [
    'an earlier departure is never called delayed',
    (now) => told(now, moved(-20)),
    { delay: -20, early: undefined, is: [] },
  ],
  [
    'small changes are early where the storefront shows them',
    (now) => told(now, moved(-20, { showMinorDisruptions: true })),
    { delay: -20, early: -20, is: ['early'] },
  ],
  [
    'an unchanged departure is not early',
    (now) => told(now, moved(0, { showMinorDisruptions: true })).is,
    [],
  ],
  ['45 minutes earlier without its switch', (now) => told(now, moved(-45)).is, []],
  [
    '45 minutes earlier with it',
    (now) => told(now, moved(-45, { showMiddleDisruptions: true })).is,
    ['early'],
  ],
  ['90 minutes earlier is always early', (now) => told(now, moved(-90)).is, ['early']],
  [
    'close to departure the schedule is silent',
    at(departure - 2 * DAY, (now) => told(now, moved(45, { showAffectationOnlySC: true }))),
    { delay: undefined, early: undefined, is: [] },
  ],
  [
    'the new departure protects the traveller',
    (now) =>
      [moved(45).getSegmentDelayedProtection(now), moved(45).getSegmentsWithProtection(toMonterrey)?.[0]].map(
        (segment) => segment?.departureDateTime,
      ),
    ['2027-03-06T10:45:00', '2027-03-06T10:45:00'],
  ],
  [
    'a change without a booked flight counts where the storefront shows it',
    (now) =>
      [true, false].map((showAffectationOnlySC) => {
        // With HK no booked segment is in state WK, so there is nothing to subtract from and the
        // delay data has no minutes. `isDelayed` then rests on the old leg alone, which is
        // reported only if the switch is on.
        const trip = aTrip('DELY05', (record) => ({
          ...withSegments({ segmentStatusCode: 'HK' })(record),
          showAffectationOnlySC,
        }));
        return [trip.isDelayed(now), trip.getSegmentAffectationOnlySC()?.departureDateTime];
      }),
    [
      [true, '2027-03-06T10:45:00'],
      [false, undefined],
    ],
  ],
  [
    'a flight with nothing in its place is cancelled',
    (now) => [aTrip('CANC04').isCanceled(now), aTrip('CANC04').isCanceledReservation(now)],
    [true, true],
  ],
  ['a moved one is not', (now) => moved(45).isCanceled(now), false],
  [
    'nor is a connection of which one flight has changed',
    (now) => changedConnection().isLegCanceled(now, inbound),
    false,
  ],
  [
    'a late connection counts, though the first flight leaves as booked',
    (now) => movedConnection().getDelayedData(now, inbound).departureDiffInMinutes,
    45,
  ],
  [
    'a held trip',
    () =>
      ['ONHOLD', 'ON_HOLD', 'FARELOCK', 'PAID'].map((typeReservation) =>
        aTrip('HOLD03', () => ({ typeReservation })).isOnHold(),
      ),
    [true, true, true, false],
  ],
  ['denied boarding', () => denied(), true],
  ['denied boarding after help without a time', () => denied('IROPS APP 01032027'), true],
  ['denied boarding, then helped', () => denied('IROPS APP 010320271000HRS'), false],
  ['the same with blanks', () => denied('IROPS APP 01032027 1000 HRS'), false],
  ['a late flight on the day', (now) => aTrip('DELX13').getIropSegment(now)?.status, 'Delayed'],
  ['a late flight that has caught up', (now) => aTrip('DELX13', undefined, onTime).getIropSegment(now), null],
  ['a late flight that has arrived', at(NOW + 30 * HOUR, (now) => aTrip('DELX13').getIropSegment(now)), null],
  [
    'a schedule change is a disruption only when asked for',
    (now) =>
      [false, true].map(
        (withFallbacks) => aTrip('CANC04').getIropSegment(now, withFallbacks)?.arrivalAirport,
      ),
    [undefined, 'TIJ'],
  ],
  ['a trip to come may be changed', (now) => aTrip('CKIN02').isAvailableForModify(now, toCancun), true],
  [
    'a departed one may not',
    at(NOW + DAY, (now) => aTrip('CKIN02').isAvailableForModify(now, toCancun)),
    false,
  ],
  [
    'nor one with a flown coupon',
    (now) => aTrip('CKIN02', withPassengers(withCoupons('USED'))).isAvailableForModify(now, toCancun),
    false,
  ],
]);
