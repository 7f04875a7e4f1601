/*
 * Checks the tracker's rules against small tables of cases, without rendering a screen: how far
 * along a flight is, when it has passed, what its status says, which links search, and how its
 * route is drawn. Progress, status and passing are worked out from a moment handed in, so those
 * results do not hang on the machine's clock. The collection test works on state that outlives a
 * call, so the order of its steps matters.
 */
import { buildReservation } from '@backend/fixtures/trips';
import { statusLabelOf } from '../card/useFlightInfo';
import { drawRoute } from '../map/drawRoute';
import { linkedSearchOf } from '../routes';
import { hasPassed } from '../store/flightStatusSlice';
import { calculateFlightProgress, statusAt } from './flightProgress';
import { flightSegmentToFlightStatusTransformer } from './flightRecords';
import { flightTrackerSelector } from './useFlightData';

/**
 * In UTC this is 16:00 to 19:20, so 200 minutes; the wall clocks alone would suggest 260. Hence
 * at(0.1) is 20 minutes after departure and at(2) is 200 minutes after arrival.
 */
const [DEPARTS, ARRIVES] = ['2027-03-04T10:00:00-06:00', '2027-03-04T14:20:00-05:00'];
const at = (share: number) => Date.parse(DEPARTS) + share * 200 * 60_000;

test.each([
  [-1, 'OnTime', 0],
  [0.005, 'InAir', 0],
  [0.01, 'InAir', 0.1],
  [0.1, 'InAir', 0.25],
  [0.33, 'InAir', 0.5],
  [0.66, 'InAir', 0.75],
  [0.985, 'InAir', 0.75],
  [0.995, 'InAir', 1],
  [2, 'Arrived', 1],
  [2, 'Cancelled', 0],
  [2, 'Scheduled', 0],
])('at %d of its time a flight that is %s stands at %d', (share, status, progress) => {
  // Progress moves in steps, not evenly: 66 minutes in (0.33) already gives 0.5, and 197 minutes
  // in (0.985) still gives 0.75.
  expect(calculateFlightProgress(at(share), DEPARTS, ARRIVES, status)).toBe(progress);
  // Without an arrival time there is no span to measure, so even an arrived flight stands at 0.
  expect(calculateFlightProgress(at(share), DEPARTS, '', status)).toBe(0);
});

test.each([
  ['2027-03-04T23:59:00-06:00', false],
  ['2027-03-05T09:00:00-06:00', false],
  ['2027-03-05T10:01:00-06:00', true],
])('at %s an overnight flight has passed: %s', (now, isPassed) => {
  // The arrival is 10:00 at -06:00, so 09:00 on the next calendar day is still an hour too early
  // and 10:01 is a minute past.
  const times = {
    estimatedDepartureTime: '2027-03-04T23:00:00-06:00',
    estimatedArrivalTime: '2027-03-05T17:00:00+01:00',
  };
  expect(hasPassed(Date.parse(now), { segmentCode: 'A', ...times })).toBe(isPassed);
});

test('a flight of a trip gets the offsets of its airports, and no status', () => {
  const segment = buildReservation('CKIN02').bookedLegCollection[0]?.segments[0];
  const flight = flightSegmentToFlightStatusTransformer(
    { ...segment, segmentFlightStatus: undefined },
    'myTrips',
  );
  expect(flight).toMatchObject({
    estimatedDepartureTime: `${segment?.departureDateTime}-06:00`,
    originalArrivalTime: `${segment?.arrivalDateTime}-05:00`,
    status: 'Unknown',
    departureDifferenceInMinutes: 0,
    flow: 'myTrips',
  });
});

test('a word from before the flight does not outlive it', () => {
  const words = ['OnTime', 'Scheduled', 'Cancelled', 'Landed'];
  // Before arrival each word stands; afterwards the two that only promise a flight become Flown,
  // while Cancelled and Landed remain.
  expect(words.map((word) => statusAt(at(0.9), ARRIVES, word))).toEqual(words);
  expect(words.map((word) => statusAt(at(2), ARRIVES, word))).toEqual([
    'Flown',
    'Flown',
    'Cancelled',
    'Landed',
  ]);
});

test.each([
  ['Arrived', 'CKI_FLIGHTSTATUS_ARRIVED'],
  ['InGate', 'CKI_FLIGHTSTATUS_ARRIVED'],
  ['OutGate', 'CKI_FLIGHTSTATUS_DEPARTED'],
  ['Proposed', 'CKI_FLIGHTSTATUS_SCHEDULED'],
  ['Unknown', 'CKI_FLIGHTSTATUS_UNKNOWN'],
  ['NoInfo', '--'],
  ['Diverted', '--'],
  ['', undefined],
])('of the status "%s" the tracker says %s', (status, label) => expect(statusLabelOf(status)).toBe(label));

test('the one collection takes flights once for the same call, keeps them, and is emptied on request', () => {
  const flights = [{ segmentCode: 'A' }];
  // Fetched first because the spy needs the very instance that the later calls will update.
  const collection = flightTrackerSelector([]);
  const updateData = jest.spyOn(collection, 'updateData');
  flightTrackerSelector(flights, true);
  flightTrackerSelector(flights, true);
  expect(updateData).toHaveBeenCalledTimes(1);
  // The arguments differ from the last call, but without a flag the flights stay.
  expect(flightTrackerSelector([]).length).toBe(1);
  expect(flightTrackerSelector([], false, true)).toBe(collection);
  expect(collection.length).toBe(0);
});

test.each([
  [{ flight: '' }],
  [{ flight: '12345' }],
  [{ flight: '47&origin=MEX' }],
  [{ airlineCode: 'ZQX' }],
  [{ departureDate: '2027-02-30' }],
])('a link with %j searches nothing', (fault) => {
  // Valid on its own, so each fault merged into it is the sole reason for a refusal.
  const whole = { airlineCode: 'zq', departureDate: '2027-03-04', flight: '47' };
  expect(linkedSearchOf(whole)).toMatchObject({ action: 'SEARCH', airlineCode: 'ZQ' });
  expect(linkedSearchOf({ ...whole, ...fault })).toBeUndefined();
});

test.each([
  ['across the date line', 35.76, 140.39],
  ['of a short hop', 20.62, -100.19],
])('the route %s lies within its frame, over land', (_kind, latitude, longitude) => {
  // Going east from -99.07 to 140.39 spans 239.46 degrees; across the date line it is 120.54.
  const from = { latitude: 19.44, longitude: -99.07, timeZoneId: '' };
  const route = drawRoute(from, { ...from, latitude, longitude }, { width: 390, height: 250 });
  for (const [x, y] of [0, 0.5, 1].map(route.at))
    expect([x > 20, x < 370, y > 20, y < 200]).not.toContain(false);
  // A single M means one unbroken stroke, with no jump from one edge to the other.
  expect(route.between(0, 1).match(/M/g)).toHaveLength(1);
  expect(route.land).not.toBe('');
});
