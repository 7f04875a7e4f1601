import { wallClock } from '@/core/dates/wallClock';
import type { LegEntry } from '@/reservation/data/flightDetailLegsSelector';
import type { LegUIModel } from '@/reservation/model/LegUIModel';
import type { AlternativeFilter } from '../store/filterIropsSlice';
import { OrderBy, Range, Stops } from '../store/filterIropsSlice';

type Ends = Pick<LegEntry, 'arrivalAirport' | 'arrivalDateTime' | 'departureAirport' | 'departureDateTime'>;

/** One leg of what the traveller may take instead. */
export interface FlightOption extends Ends {
  leg: Pick<LegUIModel, 'fareFamily' | 'segments' | 'totalFlightDuration'>;
}

/** One alternative of a change by choice: the way out and, for a round trip, the way back. */
interface TripOption {
  legs: readonly FlightOption[];
}

type Comparator = (a: FlightOption, b: FlightOption) => number;

/** Local times compare as they are written, whatever the airports' zones. */
const byText =
  (field: 'arrivalDateTime' | 'departureDateTime'): Comparator =>
  (a, b) =>
    a[field] < b[field] ? -1 : Number(a[field] > b[field]);

const reverse =
  (compare: Comparator): Comparator =>
  (a, b) =>
    compare(b, a);

const earliestDeparture = byText('departureDateTime');
const earliestArrival = byText('arrivalDateTime');

const quicker: Comparator = (a, b) => a.leg.totalFlightDuration - b.leg.totalFlightDuration;

const fewerStops: Comparator = (a, b) => a.leg.segments.length - b.leg.segments.length;

/**
 * Each way out comes with several returns, in the chosen order too. Recommended is the one that costs the least time: on
 * the way, and by which it leaves sooner or later than the one that the traveller has booked.
 */
function byReturn({ dateReturn, orderBy }: AlternativeFilter, booked: string): Comparator {
  if (orderBy !== OrderBy.RECOMMENDED) return comparators[orderBy];
  if (!dateReturn || !booked) return quicker;
  const wanted = wallClock(`${dateReturn.slice(0, 10)}${booked.slice(10)}`);
  const lostBy = ({ departureDateTime, leg }: FlightOption): number =>
    leg.totalFlightDuration + Math.abs(wallClock(departureDateTime).diff(wanted, 'minute'));
  return (a, b) => lostBy(a) - lostBy(b);
}

const comparators: Record<OrderBy, Comparator> = {
  [OrderBy.RECOMMENDED]: (a, b) => fewerStops(a, b) || earliestDeparture(a, b),
  [OrderBy.DURATION]: quicker,
  [OrderBy.DEPARTURE_TIME_EARLIEST_TO_LATEST]: earliestDeparture,
  [OrderBy.DEPARTURE_TIME_LATEST_TO_EARLIEST]: reverse(earliestDeparture),
  [OrderBy.ARRIVAL_TIME_EARLIEST_TO_LATEST]: earliestArrival,
  [OrderBy.ARRIVAL_TIME_LATEST_TO_EARLIEST]: reverse(earliestArrival),
};

const REACH: Record<Range, number> = {
  [Range.EXACT_DATES]: 0,
  [Range.ONE_DAY]: 1,
  [Range.TWO_DAYS]: 2,
};

const isNearDay = (dateTime: string, day: string, range: Range): boolean =>
  Math.abs(wallClock(dateTime.slice(0, 10)).diff(wallClock(day.slice(0, 10)), 'day')) <= (REACH[range] ?? 0);

type Legs = readonly FlightOption[];

export function filterDateAndRange(
  [departure, back]: Legs,
  { date, dateReturn, range }: Pick<AlternativeFilter, 'date' | 'dateReturn' | 'range'>,
): boolean {
  if (!departure?.departureDateTime || !date || !isNearDay(departure.departureDateTime, date, range))
    return false;
  return !back?.departureDateTime || !dateReturn || isNearDay(back.departureDateTime, dateReturn, range);
}

/** One chosen airport at either end of either leg is enough. */
const filterAirports = (legs: Legs, { airports }: Pick<AlternativeFilter, 'airports'>): boolean =>
  legs
    .slice(0, 2)
    .some(
      ({ arrivalAirport, departureAirport }) =>
        airports.departure.includes(departureAirport) || airports.arrival.includes(arrivalAirport),
    );

const MOST_SEGMENTS: Partial<Record<Stops, number>> = {
  [Stops.NONSTOP]: 1,
  [Stops.UP_TO_ONE]: 2,
  [Stops.UP_TO_TWO]: 3,
};

function filterStops(legs: Legs, { stops }: Pick<AlternativeFilter, 'stops'>): boolean {
  const most = MOST_SEGMENTS[stops];
  if (!legs[0] || most === undefined) return legs.length > 0;
  return legs.slice(0, 2).every(({ leg }) => leg.segments.length >= 1 && leg.segments.length <= most);
}

function filtered<Item>(
  filter: AlternativeFilter,
  items: readonly Item[],
  legsOf: (item: Item) => Legs,
  bookedReturn = '',
) {
  const compare = comparators[filter.orderBy];
  const compareReturns = byReturn(filter, bookedReturn);
  const kept = items.filter((item) => {
    const legs = legsOf(item);
    return filterDateAndRange(legs, filter) && filterAirports(legs, filter) && filterStops(legs, filter);
  });
  if (!compare) return kept;
  return kept.sort((a, b) => {
    const [first, firstBack] = legsOf(a);
    const [second, secondBack] = legsOf(b);
    if (!first || !second) return 0;
    if (!firstBack || !secondBack) return compare(first, second);
    // The traveller is told that the fewest stops come first: a nonstop way out with a long way back is none of them.
    const stops =
      filter.orderBy === OrderBy.RECOMMENDED
        ? fewerStops(first, second) || fewerStops(firstBack, secondBack)
        : 0;
    return stops || compare(first, second) || compareReturns(firstBack, secondBack);
  });
}

/** Other flights in place of a disrupted one, as the filter wants them. */
export const getFilteredFlights = <Option extends FlightOption>(
  filter: AlternativeFilter,
  options: readonly Option[],
): Option[] => filtered(filter, options, (option) => [option]);

/**
 * Other trips for a change by choice, as the filter wants them: by the way out, and among equals by the return, which the
 * traveller has booked for the time `bookedReturn`.
 */
export const getFilteredFlightsVoluntary = <Option extends TripOption>(
  filter: AlternativeFilter,
  alternatives: readonly Option[],
  bookedReturn?: string,
): Option[] => filtered(filter, alternatives, ({ legs }) => legs, bookedReturn);

const airportsOf = (
  flights: readonly (FlightOption | TripOption)[],
  end: 'arrivalAirport' | 'departureAirport',
) =>
  flights
    .flatMap((flight) => ('legs' in flight ? flight.legs.slice(0, 2) : [flight]))
    .map((leg) => leg[end])
    .filter(Boolean);

/** The airports from which the flights on offer leave, with their repeats. */
export const extractDepartureAirports = (flights: readonly (FlightOption | TripOption)[]): string[] =>
  airportsOf(flights, 'departureAirport');

export const extractArrivalAirports = (flights: readonly (FlightOption | TripOption)[]): string[] =>
  airportsOf(flights, 'arrivalAirport');
