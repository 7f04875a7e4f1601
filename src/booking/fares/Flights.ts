/*
 * Sorts, filters and reprices the flights of one direction of a search. The constructor turns the
 * records into Flight objects once; sorting and filtering then take a list and hand one back, so
 * the steps can be chained. Times are read from the first leg and compared as text. For returns,
 * the chosen departure is first worked into a pricing function, which then runs over each flight
 * and swaps its fares for ones that show the added cost.
 */
import { addAmounts } from '@/core/money/addAmounts';
import { fill, recordsOf } from '@/core/validation/recordModel';
import { bookingCustomEvent } from '../funnel/bookingCustomEvent';
import { SortBy } from '../model/searchAnswer';
import type { CabinListRecord, FareTable } from './cabins';
import { getCabinByFare, getFaresByCabinList, mainCabinOf } from './cabins';
import { fareExceptions } from './combinability';
import type { CabinList, Fare, FareGroups } from './Flight';
import { Flight } from './Flight';

/** From and to, as "HH:mm"; an end at midnight is "00:00". */
export type TimeRange = readonly [start: string, end: string];

export interface ChosenFlight {
  cabin: string;
  flight: Flight;
}

/**
 * As text this is below every other time of day, so a range that ends here needs a test of its
 * own.
 */
const MIDNIGHT = '00:00';

/**
 * Without a leg or a segment the time is empty text, which sorts before every real time and which
 * the departure filter turns away.
 */
const departureOf = (flight: Flight) => flight.getFirstLeg()?.getFirstSegment()?.departureDateTime ?? '';
const arrivalOf = (flight: Flight) => flight.getFirstLeg()?.getLastSegment()?.arrivalDateTime ?? '';
const durationOf = (flight: Flight) => flight.getFirstLeg()?.totalFlightDuration ?? 0;
/**
 * Text order is time order only while both times share one format with the year first.
 */
const compare = (one: string, other: string) => (one < other ? -1 : one > other ? 1 : 0);

/**
 * The late orders swap the two flights, so flights with equal times keep their given order in both
 * directions. The recommended order has no entry because it needs a cabin and its prices.
 */
const ORDERS: Partial<Record<SortBy, (one: Flight, other: Flight) => number>> = {
  duration: (one, other) => durationOf(one) - durationOf(other),
  departureEarly: (one, other) => compare(departureOf(one), departureOf(other)),
  departureLate: (one, other) => compare(departureOf(other), departureOf(one)),
  arrivalEarly: (one, other) => compare(arrivalOf(one), arrivalOf(other)),
  arrivalLate: (one, other) => compare(arrivalOf(other), arrivalOf(one)),
};

/** Fewest stops, then the lowest price in the cabin, then the shortest way. */
const recommended = (flights: readonly Flight[], cabin: string, cabinList: CabinList): Flight[] =>
  flights
    .map((flight) => ({
      flight,
      stops: flight.getFirstLeg()?.getStopsNumber() ?? 0,
      price: flight.getCheapFareByCabin(cabin, cabinList)?.currency.totalPreview ?? Number.MAX_VALUE,
    }))
    .sort((a, b) => a.stops - b.stops || a.price - b.price || durationOf(a.flight) - durationOf(b.flight))
    .map(({ flight }) => flight);

const withoutTUA = ({ currency }: Fare, isRoundTrip: boolean) =>
  isRoundTrip ? currency.totalRTWithoutTUA : currency.totalWithoutTUA;

/**
 * Prices return flights by what each fare adds to the round-trip price of the chosen departure, which it raises to its
 * own level. A fare that cannot be sold with that departure goes.
 */
function returnPricing(
  { cabin, flight: departure }: ChosenFlight,
  cabinList: CabinList,
  fareTable: FareTable,
  groups: FareGroups,
): (flight: Flight) => Flight {
  const allowed = fareExceptions(departure.getFaresByCabin(cabin, cabinList), groups);
  // The base of every difference: the round-trip total of the cheapest fare in the chosen cabin.
  const paid = departure.getCheapFareByCabin(cabin, cabinList)?.currency.totalRT;
  // Worked out once per departure and used for each return. A key says that the family's level is
  // allowed; its value may still be missing, and then the fare goes without the event.
  const equivalents = new Map(
    allowed.map((family) => [family, departure.getEquivalentFareByCabin(family, cabinList, cabin, groups)]),
  );

  // The empty array makes flatMap leave the fare out.
  const reprice = (fare: Fare, flight: Flight): Fare | [] => {
    const { fareFamily } = fare;
    if (!equivalents.has(fareFamily)) {
      bookingCustomEvent('hiddenFareFamily', { fareFamily });
      return [];
    }
    const fareCabin = getCabinByFare(fareFamily, fareTable);
    const equivalent = equivalents.get(fareFamily);
    // A total of zero counts as no price here and drops the fare, just as a missing one does.
    const isPriced = fareCabin && flight.getCheapFareByCabin(fareCabin, cabinList)?.getListedTotal();
    if (!isPriced || !equivalent || typeof paid !== 'number') return [];
    const listedTotal = fare.getListedTotal();
    // A return at 1700 whose level costs 1900 on the departure, against 2700 paid for the round
    // trip, adds 1700 + 1900 - 2700 = 900.
    const total = addAmounts([listedTotal, equivalent.getListedTotal(), -paid]);
    return fare.withPrices({ listedTotal, total, totalPreview: total });
  };
  // A flight whose fares all go stays in the list with none.
  return (flight) => flight.withFares(flight.fares.flatMap((fare) => reprice(fare, flight)));
}

/** Whether the return leaves after the departure has landed; both times are those of the destination's airport. */
export const leavesAfter = (departure: Flight, back: Flight): boolean =>
  departureOf(back) > arrivalOf(departure);

/**
 * An empty list does not count as discounted, but a flight without fares does not stand in the way
 * of the others.
 */
export const isDiscountActiveForFlights = (flights: readonly Flight[]): boolean =>
  flights.length > 0 && flights.every(({ fares }) => fares.every((fare) => fare.isDiscountActive));

const ANSWER = { currencyCode: '', inbound: [] as unknown[], sevenDayCalendar: null as unknown };

/** The flights of one direction, which are given as `inbound`. No operation changes the list that it is handed. */
export class Flights {
  readonly currencyCode: string;
  readonly flights: Flight[];
  readonly sevenDayCalendar: unknown;

  constructor(record?: unknown) {
    const { currencyCode, inbound, sevenDayCalendar } = fill({}, ANSWER, record);
    this.currencyCode = currencyCode;
    this.flights = recordsOf(inbound).map((flight) => new Flight(flight));
    this.sevenDayCalendar = sevenDayCalendar ?? undefined;
  }

  /** The recommended order goes by the prices of one cabin. */
  sortBy(flights: readonly Flight[], order: SortBy, cabin = '', cabinList: CabinList = []): Flight[] {
    if (order === SortBy.recommended) return recommended(flights, cabin, cabinList);
    const byOrder = ORDERS[order];
    // Array sort works in place, hence the copy. An order without an entry keeps the given one.
    return byOrder ? [...flights].sort(byOrder) : [...flights];
  }

  filterByPriceRange(
    flights: readonly Flight[],
    [min, max]: readonly [number, number],
    includeTUA: boolean,
    isRoundTrip = false,
  ): Flight[] {
    const isInRange = (fare: Fare) => {
      const price = includeTUA ? fare.currency.totalPreview : withoutTUA(fare, isRoundTrip);
      // Both ends belong to the range, and a fare without a numeric price goes.
      return typeof price === 'number' && min <= price && price <= max;
    };
    return flights
      .map((flight) => flight.withFares(flight.fares.filter(isInRange)))
      .filter(({ fares }) => fares.length > 0);
  }

  filterByTUA(flights: Flight[], includeTUA: boolean, isRoundTrip = false): Flight[] {
    if (includeTUA) return flights;
    return flights.map((flight) =>
      flight.withFares(
        flight.fares.map((fare) => fare.withPrices({ totalPreview: withoutTUA(fare, isRoundTrip) })),
      ),
    );
  }

  filterByDepartureTime(flights: readonly Flight[], ranges: readonly TimeRange[]): Flight[] {
    return flights.filter((flight) => {
      // Takes "18:00" out of "2027-05-10T18:00:00".
      const time = departureOf(flight).slice(11, 16);
      // From 18:01 to 00:00 this takes 23:59 and 00:00 but not 18:00.
      const holds = ([start, end]: TimeRange) =>
        end === MIDNIGHT ? time >= start || time === MIDNIGHT : start <= time && time <= end;
      // With no ranges at all, no flight is left.
      return time !== '' && ranges.some(holds);
    });
  }

  /** A flight stands under every cabin in which it has a fare. */
  getAllFlightsByCabin(
    flights: readonly Flight[],
    fareTable: FareTable,
    cabins: CabinListRecord,
  ): Record<string, Flight[]> {
    const { faresEconomy, faresSummit, faresZQPlus } = getFaresByCabinList(fareTable, cabins);
    const selling = (families: string[]) =>
      flights.filter(({ fares }) => fares.some(({ fareFamily }) => families.includes(fareFamily)));
    return {
      [mainCabinOf(cabins)]: selling(faresEconomy),
      [cabins.ZQ_PLUS]: selling(faresZQPlus),
      [cabins.BUSINESS]: selling(faresSummit),
    };
  }

  /** The model's own flights as returns for the chosen departure. */
  transformInboundData(
    outbound: ChosenFlight | undefined,
    cabinList: CabinList,
    fareTable: FareTable,
    groups: FareGroups,
  ): Flight[] {
    // Without a departure the model's own list itself is returned, so a caller that changes it
    // changes the model.
    return outbound ? this.flights.map(returnPricing(outbound, cabinList, fareTable, groups)) : this.flights;
  }
}
