/*
 * Moves legs of one three-leg trip to other days and checks where room is left between the flights
 * that stay. onDay makes the moved copy of a leg and keeps its times of day; fitIn judges whole
 * sets of new legs, needsOtherLeg one day for one leg.
 */
import { LegUIModel } from '@/reservation/model/LegUIModel';
import { aTrip, NOW } from '@/reservation/model/testing';
import { fitIn, needsOtherLeg } from './room';

const dayOf = (days: number): string => new Date(NOW + days * 86_400_000).toISOString().slice(0, 10);

/** The leg on another day. */
const onDay = (leg: LegUIModel | undefined, days: number): LegUIModel =>
  new LegUIModel({
    ...leg,
    segments: leg?.segments.map((segment) => ({
      ...segment,
      departureDateTime: `${dayOf(days)}${segment.departureDateTime.slice(10)}`,
      arrivalDateTime: `${dayOf(days)}${segment.arrivalDateTime.slice(10)}`,
    })),
  });

// Out on the sixth day, on from there on the ninth, and back on the thirteenth.
const trip = aTrip('CITY15');

test.each([
  ['the first leg on the eighth day', [0], [8], true],
  ['the first leg on the tenth', [0], [10], false],
  ['the second leg on the fifth', [1], [5], false],
  ['the second leg on the twelfth', [1], [12], true],
  ['the last leg on the eighth', [2], [8], false],
  ['the first and the last, around the second', [0, 2], [7, 10], true],
  ['the first and the last, both after the second', [0, 2], [10, 11], false],
  ['both of the first, the wrong way round', [0, 1], [9, 8], false],
])('%s fits in: %s', (_what, places, days, expected) => {
  const changed = places.flatMap((place) => trip.legCollection[place] ?? []);
  // fitIn pairs new legs with changed ones by place, so places and days must be in the same order:
  // [0, 2] with [7, 10] puts the last leg on the tenth, after the ninth.
  const newLegs = changed.map((leg, index) => onDay(leg, days[index] ?? 0));
  expect(fitIn(NOW, trip, changed, newLegs)).toBe(expected);
});

test('a leg has the days between its neighbours, and none of a canceled one', () => {
  const [first, second] = trip.legCollection;
  const needs = (days: number, of = trip) => needsOtherLeg(NOW, of, of.legCollection[1], dayOf(days));
  // A neighbour's own day is already too close: the first leg lands on the sixth day and the last
  // leaves on the thirteenth, so 6 and 13 need another leg, while 7 and 12 do not.
  expect([5, 6, 7, 12, 13].map((days) => needs(days))).toEqual([true, true, false, false, true]);
  expect(needsOtherLeg(NOW, trip, first, dayOf(8))).toBe(false);
  expect(second && needsOtherLeg(NOW, trip, undefined, dayOf(8))).toBe(false);
  const last = trip.getLastLeg()?.getFirstSegment()?.segmentCode ?? '';
  const canceled = aTrip('CITY15', undefined, { [last]: { segmentCode: last, status: 'Cancelled' } });
  expect(needs(13, canceled)).toBe(false);
});
