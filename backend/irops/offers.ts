import { fareFamilyFacts } from '@/core/reservation/fareFamilies';
import type { SearchBody } from '@/irops/exchange/fetchSearchFlight';
import type { ExchangeFare, ItineraryOption } from '@/irops/exchange/itineraryOption';
import { getFareFamilyByBrandId } from '@/irops/exchange/itineraryOption';
import type { ExchangeCosts } from '@/irops/exchange/useProductsViewModel';
import { localTimeAt, momentAt } from '@/reservation/model/airportTime';
import type { LegRecord, ReservationRecord, SegmentRecord } from '@/reservation/model/record';
import { zoneOf } from '../airports/airports';
import { legsOn } from '../booking/legs';
import { toLeg } from '../booking/reserve';
import { DAY } from '../fixtures/parts';
import { reservations } from '../reservations/records';
import type { World } from '../world';

/** What a traveller can take instead, by the id of its fare. */
export interface Offer {
  /** As the reservation will have them. */
  legs: LegRecord[];
  /** The booked legs that make room, in the same order. */
  replaced: string[];
  costs: ExchangeCosts;
}

/** One direction that is asked for. */
interface Wish {
  leg: LegRecord;
  origin: string;
  destination: string;
  day: string;
}

const HUBS = ['MEX', 'GDL', 'MTY'];

/** How many days before and after the asked one are searched. */
const AROUND = { involuntary: 7, voluntary: 2 };

const CHANGE_FEE = 500;
const FLEX_TOTAL = 300;
/** Priced above the classic fare. */
const CHANGE_FARES = [
  { brandId: 'SL', fareFamily: 'CLASSIC', newFlightTotal: 0 },
  { brandId: 'CF', fareFamily: 'CLASSIC_FLEX', newFlightTotal: FLEX_TOTAL },
  { brandId: 'AP', fareFamily: 'ZQPLUS', newFlightTotal: 900 },
];

const BRANDS = ['SL', 'CF', 'AP', 'AF', 'BG', 'BL', 'PF', 'PN', 'PO'];
const brandOf = (fareFamily: string): string =>
  BRANDS.find((brandId) => getFareFamilyByBrandId(brandId) === fareFamily) ?? '';

const shifted = (day: string, days: number): string =>
  new Date(Date.parse(day) + days * DAY).toISOString().slice(0, 10);

export const hasLeft = ({ departureAirport, departureDateTime }: SegmentRecord, now: number): boolean =>
  momentAt(departureDateTime, zoneOf(departureAirport)) <= now;

/** Which legs are to be flown otherwise, and when; nothing where the search makes no sense. */
export function wishesOf(search: Partial<SearchBody>, record: ReservationRecord, world: World): Wish[] {
  const legs = record.bookedLegCollection;
  if ('segmentCode' in search) {
    const leg = legs.find(({ segments }) => segments.some((each) => each.segmentCode === search.segmentCode));
    // Whoever has flown a part of the way goes on from there.
    const next = leg?.segments.find((segment) => !hasLeft(segment, world.now()));
    const destination = leg?.segments.at(-1)?.arrivalAirport;
    return leg && next && destination && search.departureDate
      ? [{ leg, origin: next.departureAirport, destination, day: search.departureDate.slice(0, 10) }]
      : [];
  }
  const { flightsInfo = [], legCodes = [] } = search as Partial<
    Extract<SearchBody, { flightsInfo: unknown }>
  >;
  return flightsInfo.flatMap(({ arrival, departure, departureDate }, index) => {
    const leg = legs.find(({ legCode }) => legCode === legCodes[index]);
    return leg ? [{ leg, origin: departure, destination: arrival, day: departureDate.slice(0, 10) }] : [];
  });
}

/** The ways to fly on the days around the wish; none that has left or is cancelled. */
function waysOf({ day, destination, leg, origin }: Wish, around: number, world: World): LegRecord[] {
  const hubs = HUBS.filter((hub) => hub !== origin && hub !== destination);
  const days = Array.from({ length: 2 * around + 1 }, (_, index) => shifted(day, index - around));
  const today = localTimeAt(world.now(), zoneOf(origin)).slice(0, 10);
  const fareFamily = leg.segments[0]?.fareFamily || leg.fareFamily || 'CLASSIC';
  return days
    .filter((each) => each >= today)
    .flatMap((each) =>
      legsOn(
        world,
        origin,
        destination,
        each,
        hubs.map((hub) => [hub, hub]),
      ),
    )
    .map((way) => {
      const flights = way.segments.map((segment) => ({ ...segment, fareBasis: 'Q0', fareFamily }));
      return toLeg(
        { ...way, fare: { fareFamily, cabinClass: 'MAIN' }, segments: flights },
        flights,
        world.of(reservations).since,
      );
    });
}

const segmentCodesOf = (legs: LegRecord[]) =>
  Object.fromEntries(legs.flatMap(({ segments }) => segments).map(({ segmentCode }) => [segmentCode, {}]));

const withFamily = (legs: LegRecord[], fareFamily: string): LegRecord[] =>
  legs.map((leg) => ({
    ...leg,
    fareFamily,
    segments: leg.segments.map((segment) => ({ ...segment, fareFamily })),
  }));

/** An option as the app gets it, with its fares put on offer. */
function optionOf(legs: LegRecord[], replaced: string[], isFree: boolean, offers: Map<string, Offer>) {
  const booked = legs[0]?.fareFamily ?? '';
  const { isFlex } = fareFamilyFacts(booked);
  const fares = isFree
    ? [{ brandId: brandOf(booked), fareFamily: booked, newFlightTotal: 0 }]
    : CHANGE_FARES.filter(({ newFlightTotal }) => !isFlex || newFlightTotal >= FLEX_TOTAL);
  const family = fares.map(({ brandId, fareFamily, newFlightTotal: above }): ExchangeFare => {
    const changeFee = isFree || isFlex ? 0 : CHANGE_FEE;
    // What the booked fare has cost already is not asked for again.
    const newFlightTotal = isFlex ? Math.max(0, above - FLEX_TOTAL) : above;
    const charges = { changeFee, newFlightTotal, flightChangesTotal: changeFee + newFlightTotal };
    const fareId = `F${offers.size + 1}-${brandId || 'SAME'}`;
    offers.set(fareId, {
      legs: withFamily(legs, fareFamily),
      replaced,
      costs: { currencyCode: 'MXN', ...charges },
    });
    return {
      fareId,
      brandId,
      fareFamily,
      segmentCodes: segmentCodesOf(legs),
      currencyCode: 'MXN',
      charges,
    };
  });
  const [leg] = legs;
  const option: ItineraryOption = isFree
    ? { segments: { segment: leg?.segments, totalFlightTimeInMinutes: leg?.totalFlightDuration } }
    : {
        itinerary: {
          legs: legs.map(({ legCode, segments, totalFlightDuration }) => ({
            legCode,
            segments,
            totalFlightTimeInMinutes: totalFlightDuration,
          })),
        },
      };
  return { ...option, fares: { family } };
}

const codesOf = ({ segments }: LegRecord): string => segments.map(({ segmentCode }) => segmentCode).join();

/** The day and the airports are the booked ones: only the other way is to change. */
const isAsBooked = ({ day, destination, leg: { segments }, origin }: Wish): boolean =>
  segments[0]?.departureDateTime.slice(0, 10) === day &&
  segments[0].departureAirport === origin &&
  segments.at(-1)?.arrivalAirport === destination;

const startOf = ({ segments: [first] }: LegRecord): number =>
  first ? momentAt(first.departureDateTime, zoneOf(first.departureAirport)) : 0;
const endOf = ({ segments }: LegRecord): number => {
  const last = segments.at(-1);
  return last ? momentAt(last.arrivalDateTime, zoneOf(last.arrivalAirport)) : 0;
};

/** Whole trips, one way to fly for each wish. Who moves one way keeps the booked flights of the other. */
function tripsOf(wishes: Wish[], around: number, world: World): LegRecord[][] {
  const ways = wishes.map((wish) => waysOf(wish, around, world));
  const kept = wishes.map((wish, place) =>
    wishes.every(isAsBooked) || !isAsBooked(wish)
      ? undefined
      : ways[place]?.find((way) => codesOf(way) === codesOf(wish.leg)),
  );
  const changing = ways[kept.indexOf(undefined)] ?? [];
  return (
    changing
      // Of two that change, the n-th way there goes with the n-th way back.
      .map((_, index) => ways.flatMap((each, place) => kept[place] ?? each[index] ?? []))
      .filter((legs) => legs.length === wishes.length)
      .filter((legs) =>
        legs.every((leg, place) => place === 0 || startOf(leg) > endOf(legs[place - 1] ?? leg)),
      )
  );
}

/** Everything that can be flown instead. What the airline has caused costs nothing. */
export function findOffers(wishes: Wish[], kind: 'involuntary' | 'voluntary', world: World) {
  const offers = new Map<string, Offer>();
  const replaced = wishes.map(({ leg }) => leg.legCode);
  const booked = new Set(wishes.flatMap(({ leg }) => leg.segments.map(({ segmentCode }) => segmentCode)));
  const trips = tripsOf(wishes, AROUND[kind], world).filter((legs) =>
    legs.flatMap(({ segments }) => segments).some(({ segmentCode }) => !booked.has(segmentCode)),
  );
  const isFree = kind === 'involuntary';
  const itineraryOptions = trips.map((legs) => optionOf(legs, replaced, isFree, offers));
  const wanted = wishes[0]?.leg.segments[0]?.departureDateTime ?? '';
  const later = trips.filter(([leg]) => (leg?.segments[0]?.departureDateTime ?? '') > wanted);
  const best = later.find(([leg]) => leg?.segments.length === 1) ?? later[0];
  return {
    offers,
    itineraryOptions,
    bestMatchItinerary: (best && itineraryOptions[trips.indexOf(best)]) ?? null,
  };
}
