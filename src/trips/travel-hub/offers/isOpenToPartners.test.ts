/*
 * Checks on five fixture reservations that partners may make offers for a trip that is ahead or
 * open for check-in, and not for one that is unpaid, cancelled or denied, with the state worked
 * out for the present moment.
 */
import type { FixtureCode } from '@backend/fixtures/trips';
import { buildReservation } from '@backend/fixtures/trips';
import { FlightDetail } from '@/reservation/model/FlightDetail';
import { tripStateOf } from '@/reservation/model/tripState';
import { isOpenToPartners } from './isOpenToPartners';

test.each<[string, FixtureCode, boolean]>([
  ['ahead', 'RTOK01', true],
  ['open for check-in', 'CKIN02', true],
  ['unpaid', 'HOLD03', false],
  ['cancelled', 'CANC04', false],
  ['denied', 'DENY10', false],
])('a trip that is %s (%s) has offers of partners: %s', (_, code, expected) => {
  const trip = new FlightDetail({ ...buildReservation(code), lastUpdated: new Date().toISOString() });
  expect(isOpenToPartners(tripStateOf(Date.now(), trip), trip.isRefunded)).toBe(expected);
});
