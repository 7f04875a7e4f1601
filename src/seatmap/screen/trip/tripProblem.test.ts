/*
 * Checks which title, if any, explains that a flight's seats cannot be chosen, and on which flight
 * the map opens. Trips are built relative to one fixed NOW, so the minute limits do not depend on
 * when the tests run. Each case of the first table is asked twice, for the drawn map and for the
 * section list, because the two may differ.
 */
import type { Flight } from '@backend/fixtures/parts';
import { ana } from '@backend/fixtures/travellers';
import { buildTrip } from '@backend/fixtures/trips';
import { toStorefront } from '@/core/cms/storefront/record';
import { FlightDetail } from '@/reservation/model/FlightDetail';
import { firstToSeat, segmentsOf, tripProblemOf } from './tripProblem';

const NOW = Date.parse('2027-03-04T18:00:00Z');
const UNAVAILABLE = 'TH_SEATMAP_ERROR_UNAVAILABLE';
const RULES = { ...toStorefront({}), hideSeatsPostCheckin: true };
const OTHER = 'TH_SEATMAP_OA_TITLE';

// The two expected titles are for the drawn map and then for the list. The first two rows pin the
// limit: 121 minutes before departure is still open, 120 is not.
test.each([
  ['121 minutes before', { inMinutes: 121 }, false, undefined, undefined],
  ['two hours before', { inMinutes: 120 }, false, UNAVAILABLE, UNAVAILABLE],
  ['a 7M7', { aircraft: '7M7' }, false, UNAVAILABLE, undefined],
  ['from Los Angeles before check-in', { from: 'LAX', inMinutes: 4000 }, false, undefined, undefined],
  ['from there once it is open', { from: 'LAX' }, false, 'TH_SEATMAP_GH_ERROR', 'TH_SEATMAP_GH_ERROR'],
  ['checked in', {}, true, UNAVAILABLE, UNAVAILABLE],
  ['checked in with a partner', { operatingCarrier: 'XX' }, true, OTHER, UNAVAILABLE],
])('%s', (_case, changes, isCheckedIn, drawn, listed) => {
  const flight = {
    from: 'MEX',
    to: 'CUN',
    number: '0999',
    inMinutes: 600,
    minutes: 150,
    ...changes,
  } as Flight;
  const record = buildTrip('SEAT99', { legs: [[flight]], travellers: [ana] }, NOW);
  if (isCheckedIn)
    for (const coupon of record.passengers[0]?.ticketInfo.coupons ?? []) coupon.couponStatus = 'CKIN';
  const trip = new FlightDetail(record);
  const titleOf = (isSectionList: boolean) =>
    tripProblemOf(NOW, trip, segmentsOf(trip)[0], {
      rules: { ...RULES, newSeatmapOn: !isSectionList },
      isSectionList,
    })?.title;
  expect([titleOf(false), titleOf(true)]).toEqual([drawn, listed]);
});

// Of the flights at -600, 600 and 4000 minutes the first has left, so index 1 opens. With the 7M7
// every flight is refused, and the fallback must pass over the departed one too.
test.each([
  ['the first that can be chosen', [-600, 600, 4000], undefined, 1],
  ['else the next to leave', [-600, 600, 4000], '7M7', 1],
])('the map opens on %s', (_case, departures, aircraft, opened) => {
  const legs = departures.map((inMinutes, index): Flight[] => [
    { from: 'MEX', to: 'CUN', number: `099${index}`, inMinutes, minutes: 150, ...(aircraft && { aircraft }) },
  ]);
  const trip = new FlightDetail(buildTrip('SEAT99', { legs, travellers: [ana] }, NOW));
  expect(firstToSeat(NOW, trip)).toBe(segmentsOf(trip)[opened]);
});
