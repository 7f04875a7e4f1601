/*
 * Checks the window of days that daysAround offers, by its length and its first day. The trips are
 * built relative to the fixed NOW, which falls on 2027-03-01.
 */
import type { DisruptionKind } from '@/irops/rules/disclaimerProps';
import { aTrip, DAY, NOW, withSegments } from '@/reservation/model/testing';
import { daysAround } from './dateWindow';

/** The flight leaves so many days from now. */
function daysOf(
  days: number,
  kind: DisruptionKind,
  departureDifferenceInMinutes?: number,
  bookingClass = 'Y',
) {
  const departureDateTime = `${new Date(NOW + days * DAY).toISOString().slice(0, 10)}T10:00:00`;
  const trip = aTrip('CKIN02', withSegments({ bookingClass, departureDateTime }));
  const segmentCode = trip.getFirstLeg()?.getFirstSegment()?.segmentCode ?? '';
  return daysAround(NOW, trip, {
    departureDifferenceInMinutes,
    segmentCode,
    typeDisclaimerEffect: kind,
  });
}

// Ten days on is 2027-03-11; a reach of 7 gives 2 * 7 + 1 = 15 days from 2027-03-04, a reach of 5
// gives 11 from 2027-03-06. For tomorrow the window would start on 2027-02-23, and the six days
// before today fall away, which leaves 9.
test.each([
  ['a cancelled flight', daysOf(10, 'Cancelled'), 15, '2027-03-04'],
  ['one that would leave tomorrow', daysOf(1, 'Cancelled'), 9, '2027-03-01'],
  ['a delay of half an hour', daysOf(10, 'Delayed', 30), 15, '2027-03-04'],
  ['a delay of less', daysOf(10, 'Delayed', 29), 1, '2027-03-11'],
  ['a departure a quarter of an hour earlier', daysOf(10, 'Early', -15), 15, '2027-03-04'],
  ['a departure hardly earlier', daysOf(10, 'Early', -14), 1, '2027-03-11'],
  ['a delayed ticket of class V', daysOf(10, 'Delayed', 60, 'V'), 11, '2027-03-06'],
  ['a flight long gone', daysOf(-10, 'Cancelled'), 0, undefined],
])('other days for %s', (_what, days, count, first) => {
  expect([days.length, days[0]]).toEqual([count, first]);
});

// No segment matches, so there is no departure to count from.
test('nothing is offered without a disrupted flight', () => {
  expect(daysAround(NOW, aTrip('CKIN02'), { segmentCode: '', typeDisclaimerEffect: '' })).toEqual([]);
});
