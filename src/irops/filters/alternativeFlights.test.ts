/*
 * Checks which flights and round trips the filter keeps, in what order, and how the airports on
 * offer are gathered. Flights are written as short texts that `option` turns into legs, and the
 * text travels with the result, so an expectation reads as the list that is left. Single flights
 * go through `left` with a few fields of `ANY` changed; round trips are put together from two legs
 * in the tests themselves.
 */
import { LegUIModel } from '@/reservation/model/LegUIModel';
import { OrderBy, Range, Stops } from '../store/filterIropsSlice';
import type { FlightOption } from './alternativeFlights';
import {
  extractArrivalAirports,
  extractDepartureAirports,
  getFilteredFlights,
  getFilteredFlightsVoluntary,
} from './alternativeFlights';

/** "MEX-CUN 03-10T07:00 95" leaves on that day and takes 95 minutes; each airport in between is a stop. */
function option(text: string): FlightOption {
  const [way = '', time, minutes] = text.split(' ');
  // "MEX-GDL-CUN" gives three airports; dropping the first leaves two segments, which is one stop.
  const airports = way.split('-');
  const departureDateTime = `2027-${time}:00`;
  // The arrival repeats the departure time, so the orders by arrival sort these flights just as
  // those by departure do. Without minutes a flight takes 100.
  return {
    departureAirport: airports[0] ?? '',
    arrivalAirport: airports.at(-1) ?? '',
    departureDateTime,
    arrivalDateTime: departureDateTime,
    leg: new LegUIModel({
      totalFlightDuration: Number(minutes ?? 100),
      segments: airports.slice(1).map((segmentCode) => ({ segmentCode })),
    }),
  };
}

const ANY = {
  orderBy: OrderBy.RECOMMENDED,
  date: '2027-03-10',
  dateReturn: null,
  range: Range.TWO_DAYS,
  stops: Stops.ANY_STOPS,
  airports: { departure: ['MEX'], arrival: ['CUN'] },
};

/**
 * As `filter` is a plain object, a misspelt field in a case is not caught by the types and leaves
 * the value of `ANY` in force.
 */
const left = (filter: object, texts: string[]): string[] => {
  const options = texts.map((text) => ({ text, ...option(text) }));
  return getFilteredFlights({ ...ANY, ...filter }, options).map(({ text }) => text);
};

/**
 * Ten minutes before midnight, because the range counts calendar days and the hour must not
 * matter. Index 3 is the wanted 10 March, so slice(2, 5) is 9 to 11 March and slice(1, 6) is 8 to
 * 12 March.
 */
const DAYS = ['07', '08', '09', '10', '11', '12', '13'].map((day) => `MEX-CUN 03-${day}T23:50`);

// The order of each expected list counts too. In the case by duration the two flights of 95
// minutes tie, and the one at 19:00 stays ahead of the one at 09:00 because the sort is stable.
test.each([
  ['the day alone', { range: Range.EXACT_DATES }, DAYS, DAYS.slice(3, 4)],
  ['a day around it', { range: Range.ONE_DAY }, DAYS, DAYS.slice(2, 5)],
  ['two days around it', {}, DAYS, DAYS.slice(1, 6)],
  ['no day', { date: null }, DAYS, []],
  [
    'an airport at either end',
    {},
    ['GDL-CUN 03-10T07:00', 'MEX-MID 03-10T08:00', 'GDL-MID 03-10T09:00'],
    ['GDL-CUN 03-10T07:00', 'MEX-MID 03-10T08:00'],
  ],
  ['no airport', { airports: { departure: [], arrival: [] } }, DAYS, []],
  ['no stop', { stops: Stops.NONSTOP }, ['MEX-GDL-CUN 03-10T07:00', DAYS[3] ?? ''], DAYS.slice(3, 4)],
  [
    'one stop',
    { stops: Stops.UP_TO_ONE },
    ['MEX-GDL-CUN 03-10T07:00', 'MEX-GDL-MID-CUN 03-10T07:00'],
    ['MEX-GDL-CUN 03-10T07:00'],
  ],
  [
    'two stops',
    { stops: Stops.UP_TO_TWO },
    ['MEX-GDL-MID-CUN 03-10T07:00', 'MEX-GDL-MID-MTY-CUN 03-10T07:00'],
    ['MEX-GDL-MID-CUN 03-10T07:00'],
  ],
  [
    'fewest stops, then the earliest',
    {},
    ['MEX-GDL-CUN 03-10T07:00', 'MEX-CUN 03-10T18:00', 'MEX-CUN 03-10T09:00'],
    ['MEX-CUN 03-10T09:00', 'MEX-CUN 03-10T18:00', 'MEX-GDL-CUN 03-10T07:00'],
  ],
  [
    'the shortest, equals as they were found',
    { orderBy: OrderBy.DURATION },
    ['MEX-CUN 03-10T18:00 140', 'MEX-CUN 03-10T19:00 95', 'MEX-CUN 03-10T09:00 95'],
    ['MEX-CUN 03-10T19:00 95', 'MEX-CUN 03-10T09:00 95', 'MEX-CUN 03-10T18:00 140'],
  ],
  [
    'the latest',
    { orderBy: OrderBy.DEPARTURE_TIME_LATEST_TO_EARLIEST },
    ['MEX-CUN 03-10T07:00', 'MEX-CUN 03-11T06:00'],
    ['MEX-CUN 03-11T06:00', 'MEX-CUN 03-10T07:00'],
  ],
])('a filter for %s', (_what, filter, found, expected) => {
  expect(left(filter, found)).toEqual(expected);
});

test('of a round trip the way back counts too, for the order by its stops alone', () => {
  const trip = (...legs: string[]) => ({ legs: legs.map(option) });
  const late = trip('MEX-CUN 03-10T18:00', 'CUN-MEX 03-17T06:00');
  const early = trip('MEX-CUN 03-10T07:00', 'CUN-GDL-MEX 03-18T06:00');
  const filter = { ...ANY, dateReturn: '2027-03-17' };
  // Both ways out are nonstop, so the returns decide: one segment against two puts `late` first
  // although it leaves at 18:00 and `early` at 07:00.
  expect(getFilteredFlightsVoluntary(filter, [early, late])).toEqual([late, early]);
  const orderBy = OrderBy.DEPARTURE_TIME_EARLIEST_TO_LATEST;
  expect(getFilteredFlightsVoluntary({ ...filter, orderBy }, [late, early])).toEqual([early, late]);
  expect(getFilteredFlightsVoluntary({ ...filter, stops: Stops.NONSTOP }, [late, early])).toEqual([late]);
  // The return of `early` on 18 March is one day off the wanted 17th, which is enough to drop the
  // trip although its way out fits.
  expect(getFilteredFlightsVoluntary({ ...filter, range: Range.EXACT_DATES }, [late, early])).toEqual([late]);
  expect(extractDepartureAirports([late, early])).toEqual(['MEX', 'CUN', 'MEX', 'CUN']);
  expect(extractArrivalAirports(late.legs)).toEqual(['CUN', 'MEX']);
});

// For the recommended order the return with a stop falls behind first. The others are weighed by
// minutes on the way plus minutes away from 12 March 18:00: 125 + 10 = 135 for 18:10, 120 + 285 =
// 405 for 22:45 and 125 + 1440 = 1565 for the day before.
test.each([
  [OrderBy.RECOMMENDED, 'CUN-MEX 03-12T18:10 125'],
  [OrderBy.DURATION, 'CUN-MEX 03-12T22:45 120'],
  [OrderBy.DEPARTURE_TIME_EARLIEST_TO_LATEST, 'CUN-MEX 03-11T18:00 125'],
  [OrderBy.ARRIVAL_TIME_LATEST_TO_EARLIEST, 'CUN-MEX 03-12T22:45 120'],
])('of trips with the same way out the first is, by %s, the one that returns at %s', (orderBy, first) => {
  // One way out shared by all the trips makes every comparison of it a tie, so that only the
  // return can decide.
  const out = option('MEX-CUN 03-10T07:00 95');
  const trips = [
    'CUN-MID-MEX 03-12T18:00 310',
    'CUN-MEX 03-12T22:45 120',
    'CUN-MEX 03-11T18:00 125',
    'CUN-MEX 03-12T18:10 125',
  ].map((text) => ({ text, legs: [out, option(text)] }));
  const filter = { ...ANY, dateReturn: '2027-03-12', orderBy };
  // The traveller was to return on another day, at six.
  expect(getFilteredFlightsVoluntary(filter, trips, '2027-03-20T18:00:00')[0]?.text).toBe(first);
});
