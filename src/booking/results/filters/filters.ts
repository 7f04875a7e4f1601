import { maxRoundHundred, minRoundHundred } from '@/core/text/numbers';
import { allCabins } from '../../fares/cabins';
import type { Fare, Flight } from '../../fares/Flight';
import type { ChosenFlight, Flights, TimeRange } from '../../fares/Flights';
import type { Fares } from '../../fares/useFareConfiguration';
import { DepartureTime, SortBy, Stops } from '../../model/searchAnswer';

export type Period = Exclude<DepartureTime, 'ALL'>;

export type PriceRange = readonly [min: number, max: number];

export interface Filters {
  sortBy: SortBy;
  stops: Stops;
  /** None means any time. */
  periods: readonly TimeRange[];
  /** Absent for any price. */
  priceRange?: PriceRange;
  priceWithTUA: boolean;
}

export const NO_FILTERS: Filters = {
  sortBy: SortBy.recommended,
  stops: Stops.any,
  periods: [],
  priceWithTUA: true,
};

export const PERIODS: Record<Period, TimeRange> = {
  NIGHT: ['00:01', '06:00'],
  MORNING: ['06:01', '12:00'],
  AFTERNOON: ['12:01', '18:00'],
  EVENING: ['18:01', '00:00'],
};

/** The period of the day that each range starts. */
export const getRangeType = (ranges?: readonly TimeRange[]): DepartureTime[] =>
  ranges?.map(
    ([start]) =>
      (Object.keys(PERIODS) as Period[]).find((period) => PERIODS[period][0] === start) ?? DepartureTime.ALL,
  ) ?? [DepartureTime.ALL];

const MOST_STOPS: Record<Stops, number> = { any: Number.POSITIVE_INFINITY, nonstop: 0, upTo1: 1, upTo2: 2 };

/** How many groups differ from the default. */
export const countFilters = ({ periods, priceRange, priceWithTUA, sortBy, stops }: Filters): number =>
  [
    sortBy !== NO_FILTERS.sortBy,
    stops !== NO_FILTERS.stops,
    periods.length > 0,
    priceRange,
    !priceWithTUA,
  ].filter(Boolean).length;

type Rules = Pick<Fares, 'cabinListFromCMS' | 'cabins' | 'fareTable' | 'groups'>;

const isSellable = ({ currency, fareId }: Fare): boolean =>
  fareId > 0 && typeof currency.total === 'number' && typeof currency.totalPreview === 'number';

function hasWay(flight: Flight): boolean {
  const way = flight.getFlightDetails();
  return Boolean(way.departureAirport && way.arrivalAirport && way.departureTime && way.arrivalTime);
}

/** The flights that can be shown and sold, as returns if a departure is given, and how many are malformed. */
export function flightsOnOffer(model: Flights, departure: ChosenFlight | undefined, rules: Rules) {
  const isSound = (flight: Flight) =>
    hasWay(flight) && (flight.fares.length === 0 || flight.fares.some(isSellable));
  const flights = model
    .transformInboundData(departure, rules.cabins, rules.fareTable, rules.groups)
    .filter(hasWay)
    .map((flight) =>
      flight.fares.every(isSellable) ? flight : flight.withFares(flight.fares.filter(isSellable)),
    );
  return { flights, malformed: model.flights.filter((flight) => !isSound(flight)).length };
}

/** A flight as a cabin's page lists it. */
export interface FlightOffer {
  /** With all its fares. */
  flight: Flight;
  /** The cheapest of the cabin that the filters leave, at the price to show. */
  fare: Fare;
}

interface Listing {
  model: Flights;
  filters: Filters;
  isRoundTrip: boolean;
  rules: Rules;
}

/** The flights of each cabin, filtered and in order. A return's prices are differences: give it `priceWithTUA`. */
export function listByCabin(flights: Flight[], { filters, isRoundTrip, model, rules }: Listing) {
  const { periods, priceRange, priceWithTUA, sortBy, stops } = filters;
  // The copies that the filters make share their legs with the flight.
  const whole = new Map(flights.map((flight) => [flight.getFirstLeg(), flight]));
  let left = model
    .filterByTUA(flights, priceWithTUA, isRoundTrip)
    .filter((flight) => (flight.getFirstLeg()?.getStopsNumber() ?? 0) <= MOST_STOPS[stops]);
  if (periods.length > 0) left = model.filterByDepartureTime(left, periods);
  if (priceRange) left = model.filterByPriceRange(left, priceRange, priceWithTUA, isRoundTrip);
  const byCabin = model.getAllFlightsByCabin(left, rules.fareTable, rules.cabinListFromCMS);

  return allCabins(rules.cabinListFromCMS).map(({ value: cabinKey }) => ({
    cabinKey,
    flights: model
      .sortBy(byCabin[cabinKey] ?? [], sortBy, cabinKey, rules.cabins)
      .flatMap((shown): FlightOffer[] => {
        const fare = shown.getCheapFareByCabin(cabinKey, rules.cabins);
        return fare ? [{ fare, flight: whole.get(shown.getFirstLeg()) ?? shown }] : [];
      }),
  }));
}

/** The ends of the price slider: whole hundreds around every price that the list can show. */
export function priceBounds(flights: readonly Flight[]): PriceRange {
  const prices = flights.flatMap(({ fares }) => fares.map(({ currency }) => currency.totalPreview ?? 0));
  if (prices.length === 0) return [0, 0];
  return [minRoundHundred(Math.min(...prices)), maxRoundHundred(Math.max(...prices))];
}
