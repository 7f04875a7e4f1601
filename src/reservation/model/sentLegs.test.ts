/*
 * Checks that the pair toLegRecord and toSegmentRecord strips from the legs in a request whatever
 * the model has added to them.
 */
import { buildReservation } from '@backend/fixtures/trips';
import type { LegRecord } from './record';
import { toLegRecord } from './sentLegs';
import { aTrip, NOW } from './testing';

/** The fields that have a value: of those that the service may leave out, the model has a null. */
const fieldsOf = ({ segments, ...leg }: LegRecord): string[][] =>
  [leg, ...segments].map((record) =>
    Object.entries(record)
      .flatMap(([name, value]) => (value === null ? [] : name))
      .sort(),
  );

test('a service gets back the fields that it has sent, also of a changed flight with a live status', () => {
  const { bookedLegCollection } = buildReservation('DELY05', NOW);
  const codes = bookedLegCollection.flatMap(({ segments }) => segments.map((each) => each.segmentCode));
  const live = { status: 'Delayed', toldAt: NOW };
  const trip = aTrip('DELY05', undefined, Object.fromEntries(codes.map((code) => [code, live])));
  // Makes sure that the schedule change did reach the model; without a replacement the comparison
  // below would prove little.
  expect(trip.getFirstLeg()?.segments[0]?.replacedBy).toHaveLength(1);
  // Only sorted names of fields with a value are compared, so a field too many or too few fails,
  // while a changed value does not.
  expect(trip.bookedLegCollection.map(toLegRecord).map(fieldsOf)).toEqual(bookedLegCollection.map(fieldsOf));
});
