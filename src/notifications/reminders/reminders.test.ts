/*
 * Checks that a connection counts as checked in only when both of its flights are.
 */
import { aTrip, DAY, NOW, withPassengers } from '@/reservation/model/testing';
import { remindersOf } from './reminders';

test.each([
  ['for both flights of a connection is reminded of none', ['CKIN', 'CKIN'], 0],
  ['for the first one alone is reminded of the second', ['CKIN', 'OK'], 4],
])('who is checked in %s', (_, statuses, count) => {
  // The first coupon is used, and the next two take the case's statuses. The four reminders are
  // the immediate one and those at 24, 12 and 4 hours.
  const trip = aTrip(
    'RTOK01',
    withPassengers(({ ticketInfo }) => ({
      ticketInfo: {
        ...ticketInfo,
        coupons: ticketInfo.coupons.map((coupon, flight) => ({
          ...coupon,
          couponStatus: ['USED', ...statuses][flight] ?? '',
        })),
      },
    })),
  );
  // A day and some hours before the way home.
  expect(remindersOf(NOW + 17 * DAY, trip)).toHaveLength(count);
});
