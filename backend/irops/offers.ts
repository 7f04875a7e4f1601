import { localTimeAt, momentAt } from '@/core/dates/airportTime';
import { fareFamilyFacts } from '@/core/reservation/fareFamilies';
import { FLIGHT_STATUS } from '@/core/reservation/flightStatus';
import type { SearchBody } from '@/irops/exchange/fetchSearchFlight';
import type { ExchangeFare, ItineraryOption } from '@/irops/exchange/itineraryOption';
import { getFareFamilyByBrandId } from '@/irops/exchange/itineraryOption';
import type { ExchangeCosts } from '@/irops/exchange/useProductsViewModel';
import type { LegRecord, ReservationRecord, SegmentRecord } from '@/reservation/model/record';
import { zoneOf } from '../airports/airports';
import { legsOn, TO_CONNECT } from '../booking/legs';
import { toLeg } from '../booking/reserve';
import { DAY, MINUTE } from '../fixtures/parts';
import { flightChanges } from '../flights/changes';
import { reservations } from '../reservations/records';
import type { World } from '../world';
import { openFlightsOf } from './openFlights';
import { isInStorm, isSoonEnough } from './storm';

/** What a traveller can take instead, by the id of its fare. */
export interface Offer {
  /** As the reservation will have them. */
  legs: LegRecord[];
  /** The booked legs that make room, in the same order. */
  replaced: string[];
  costs: Required<ExchangeCosts>;
}

/** One direction that is asked for. */
interface Wish {
  leg: LegRecord;
  origin: string;
  destination: string;
  day: string;
  /** When the travellers can be at a gate, and when they have to be back at one. */
  ready: number;
  until: number;
}

const HUBS = ['MEX', 'GDL', 'MTY'];

/** How many days before and after the asked one are searched. */
const AROUND = { involuntary: 7, voluntary: 2 };

const CHANGE_FEE = 500;

interface ChangeFare {
  brandId: string;
  /** What it costs above the classic fare. */
  above: number;
  /** At which fares its trips can be changed; without a list at their own. */
  families?: string[];
}

const CLASSIC = { brandId: 'SL', above: 0, families: ['CLASSIC', 'CLASSIC_FLEX', 'ZQPLUS'] };
const MAIN_CLASSIC = { ...CLASSIC, families: ['MAIN_CLASSIC', 'MAIN_FLEX', 'ZQPLUS_CLASSIC'] };
const CHANGE_FARES = new Map<string, ChangeFare>(
  Object.entries({
    CLASSIC,
    CLASSIC_FLEX: { brandId: 'CF', above: 300, families: ['CLASSIC_FLEX', 'ZQPLUS'] },
    MAIN_BASIC: MAIN_CLASSIC,
    MAIN_CLASSIC,
    MAIN_LIGHT: MAIN_CLASSIC,
    MAIN_FLEX: { brandId: 'CF', above: 300, families: ['MAIN_FLEX', 'ZQPLUS_CLASSIC'] },
    ZQPLUS: { brandId: 'AP', above: 900 },
    ZQPLUS_BASIC: { brandId: 'AP', above: 700, families: ['ZQPLUS_CLASSIC'] },
    ZQPLUS_CLASSIC: { brandId: 'AP', above: 900 },
    ZQPLUS_FLEX: { brandId: 'AF', above: 1200 },
    SUMMIT: { brandId: 'PN', above: 3000 },
    SUMMIT_BASIC: { brandId: 'PN', above: 2800, families: ['SUMMIT_CLASSIC'] },
    SUMMIT_CLASSIC: { brandId: 'PN', above: 3000 },
    SUMMIT_FLEX: { brandId: 'PP', above: 3300 },
    DEVUZUDOZ: { brandId: 'PO', above: 6000 },
    DEVUZUDOZ_BASIC: { brandId: 'PO', above: 5800, families: ['DEVUZUDOZ_CLASSIC'] },
    DEVUZUDOZ_CLASSIC: { brandId: 'PO', above: 6000 },
    VOVEVEDEZ_UZOZ: { brandId: 'PF', above: 6300 },
  }),
);

const changeFareOf = (fareFamily?: string | null): ChangeFare =>
  CHANGE_FARES.get(fareFamily ?? '') ?? CLASSIC;

const BRANDS = ['SL', 'CF', 'AP', 'AF', 'BG', 'BL', 'PF', 'PN', 'PO'];
const brandOf = (fareFamily: string): string =>
  BRANDS.find((brandId) => getFareFamilyByBrandId(brandId) === fareFamily) ?? '';

const shifted = (day: string, days: number): string =>
  new Date(Date.parse(day) + days * DAY).toISOString().slice(0, 10);

/** When the flight lands, late or not. */
export function landingOf(
  { arrivalAirport, arrivalDateTime, segmentCode }: SegmentRecord,
  world: World,
): number {
  const { delay = 0 } = world.of(flightChanges).get(segmentCode) ?? {};
  return momentAt(arrivalDateTime, zoneOf(arrivalAirport)) + delay * MINUTE;
}

/** The time between the legs before and after this one that the travellers fly as they are booked. */
function roomFor(leg: LegRecord, changed: LegRecord[], legs: LegRecord[], world: World) {
  const stays = (other: LegRecord): boolean =>
    !changed.includes(other) &&
    other.segments.every(({ segmentCode, segmentStatusCode }) => {
      const isCancelled = world.of(flightChanges).get(segmentCode)?.isCancelled;
      return segmentStatusCode !== 'WK' && !isCancelled;
    });
  const place = legs.indexOf(leg);
  const landed = legs.slice(0, place).findLast(stays)?.segments.at(-1);
  const next = legs.slice(place + 1).find(stays);
  return {
    ready: Math.max(world.now(), landed ? landingOf(landed, world) : 0) + TO_CONNECT * MINUTE,
    until: next ? startOf(next) - TO_CONNECT * MINUTE : Number.POSITIVE_INFINITY,
  };
}

/** Which legs are to be flown otherwise, and when; nothing where the search makes no sense. */
export function wishesOf(search: Partial<SearchBody>, record: ReservationRecord, world: World): Wish[] {
  const legs = record.bookedLegCollection;
  if ('segmentCode' in search) {
    const leg = legs.find(({ segments }) => segments.some((each) => each.segmentCode === search.segmentCode));
    // Whoever has flown a part of the way, or is in the air, goes on from there.
    const open = openFlightsOf(record, world);
    const place = leg?.segments.findIndex(({ segmentCode }) => open.includes(segmentCode)) ?? -1;
    const [next, flown] = [leg?.segments[place], leg?.segments[place - 1]];
    const destination = leg?.segments.at(-1)?.arrivalAirport;
    if (!leg || !next || !destination || !search.departureDate) return [];
    const { ready, until } = roomFor(leg, [leg], legs, world);
    const landing = flown ? landingOf(flown, world) + TO_CONNECT * MINUTE : 0;
    return [
      {
        leg,
        origin: next.departureAirport,
        destination,
        day: search.departureDate.slice(0, 10),
        ready: Math.max(ready, landing),
        until,
      },
    ];
  }
  const { flightsInfo = [], legCodes = [] } = search as Partial<
    Extract<SearchBody, { flightsInfo: unknown }>
  >;
  const changed = legs.filter(({ legCode }) => legCodes.includes(legCode));
  return flightsInfo.flatMap(({ arrival, departure, departureDate }, index) => {
    const leg = changed.find(({ legCode }) => legCode === legCodes[index]);
    if (!leg) return [];
    const room = roomFor(leg, changed, legs, world);
    return [{ leg, origin: departure, destination: arrival, day: departureDate.slice(0, 10), ...room }];
  });
}

const byPrice = (one?: string | null, other?: string | null): number =>
  changeFareOf(one).above - changeFareOf(other).above;

/** The fare by which the bags and the changes of a leg go. */
const lowestOf = (segments: SegmentRecord[]): string | undefined =>
  segments.map(({ fareFamily }) => fareFamily ?? '').sort(byPrice)[0];

/** A better cabin that was paid for on one flight comes along: to that of the same route, else to all of the new way. */
const familyFor = (
  { arrivalAirport, departureAirport }: Pick<SegmentRecord, 'arrivalAirport' | 'departureAirport'>,
  { segments }: LegRecord,
): string | null | undefined =>
  (
    segments.find(
      (each) => each.departureAirport === departureAirport && each.arrivalAirport === arrivalAirport,
    ) ?? [...segments].sort((one, other) => byPrice(other.fareFamily, one.fareFamily))[0]
  )?.fareFamily;

/** The ways to fly on the days around the wish; none that is cancelled, or for which the travellers lack the time. */
function waysOf(
  { day, destination, leg, origin, ready, until }: Wish,
  around: number,
  world: World,
): LegRecord[] {
  const hubs = HUBS.filter((hub) => hub !== origin && hub !== destination);
  const days = Array.from({ length: 2 * around + 1 }, (_, index) => shifted(day, index - around));
  const today = localTimeAt(world.now(), zoneOf(origin)).slice(0, 10);
  const fareFamily = leg.fareFamily || leg.segments[0]?.fareFamily || 'CLASSIC';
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
    .filter(
      ({ segments }) =>
        momentAt(segments[0]?.departureDateTime, zoneOf(origin)) >= ready &&
        momentAt(segments.at(-1)?.arrivalDateTime, zoneOf(destination)) <= until,
    )
    .map((way) => {
      const flights = way.segments.map((segment) => ({ ...segment, fareBasis: 'Q0', fareFamily }));
      const next = toLeg(
        { ...way, fare: { fareFamily, cabinClass: 'MAIN' }, segments: flights },
        flights,
        world.of(reservations).since,
      );
      const segments = next.segments.map((segment) => {
        const family = familyFor(segment, leg) ?? fareFamily;
        return { ...segment, cabinClass: fareFamilyFacts(family).isSummit ? 'J' : 'Y', fareFamily: family };
      });
      return { ...next, fareFamily: lowestOf(segments) ?? fareFamily, segments };
    });
}

const segmentCodesOf = (legs: LegRecord[]) =>
  Object.fromEntries(legs.flatMap(({ segments }) => segments).map(({ segmentCode }) => [segmentCode, {}]));

/** The flights at a fare; those that have a better one, after an upgrade say, keep it. */
const withFamily = (legs: LegRecord[], fareFamily: string): LegRecord[] =>
  legs.map((leg) => {
    const segments = leg.segments.map((segment) =>
      byPrice(segment.fareFamily, fareFamily) > 0 ? segment : { ...segment, fareFamily },
    );
    return { ...leg, fareFamily: lowestOf(segments) ?? fareFamily, segments };
  });

/** What it costs to take the flights at another fare. What the booked one has cost already is not asked for again. */
function fareOn(legs: LegRecord[], booked: string, fareFamily: string, fee: number) {
  const { above, brandId } = changeFareOf(fareFamily);
  const changeFee = legs.every((leg) => fareFamilyFacts(leg.fareFamily).isFlex) ? 0 : fee;
  const newFlightTotal = above - changeFareOf(booked).above;
  return { brandId, fareFamily, charges: { changeFee, newFlightTotal } };
}

/** An option as the app gets it, with its fares put on offer; without a fee it is the airline that has caused it. */
function optionOf(legs: LegRecord[], replaced: string[], offers: Map<string, Offer>, fee?: number) {
  // Of two fares the lower one is the trip's.
  const [booked = ''] = legs.map(({ fareFamily }) => fareFamily ?? '').sort(byPrice);
  const isFree = fee === undefined;
  const families = changeFareOf(booked).families ?? [booked];
  // Where the fee is waived, so is what a fare costs that only makes the change possible.
  const held = fee === 0 ? (families[0] ?? booked) : booked;
  const fares = isFree
    ? [{ brandId: brandOf(booked), fareFamily: booked, charges: { changeFee: 0, newFlightTotal: 0 } }]
    : families.map((fareFamily) => fareOn(legs, held, fareFamily, fee));
  const family = fares.map(
    ({ brandId, fareFamily, charges: { changeFee, newFlightTotal } }): ExchangeFare => {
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
    },
  );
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

export const codesOf = ({ segments }: LegRecord): string =>
  segments.map(({ segmentCode }) => segmentCode).join();

/** The day and the airports are the booked ones, and the flights will go: only the other way is to change. */
const isAsBooked = ({ day, destination, leg: { segments }, origin }: Wish): boolean =>
  segments.every(
    ({ segmentStatusCode, status }) => segmentStatusCode !== 'WK' && status !== FLIGHT_STATUS.CANCELLED,
  ) &&
  segments[0]?.departureDateTime.slice(0, 10) === day &&
  segments[0].departureAirport === origin &&
  segments.at(-1)?.arrivalAirport === destination;

export const startOf = ({ segments: [first] }: LegRecord): number =>
  first ? momentAt(first.departureDateTime, zoneOf(first.departureAirport)) : 0;
const endOf = ({ segments }: LegRecord): number => {
  const last = segments.at(-1);
  return last ? momentAt(last.arrivalDateTime, zoneOf(last.arrivalAirport)) : 0;
};

const inOrder = (legs: LegRecord[]): boolean =>
  legs.every((leg, place) => place === 0 || startOf(leg) > endOf(legs[place - 1] ?? leg));

/** Whole trips, one way to fly for each wish. Who moves one way keeps the booked flights of the other. */
function tripsOf(wishes: Wish[], around: number, world: World): LegRecord[][] {
  const ways = wishes.map((wish) => waysOf(wish, around, world));
  const kept = wishes.map((wish) => (isAsBooked(wish) ? wish.leg : undefined));
  const places = [...wishes.keys()];
  const moved = places.filter((place) => !kept[place]);
  // On the booked days another time is wished for: on one way, on the other or on both.
  const changes = moved.length > 0 ? [moved] : [...places.map((place) => [place]), places];
  // Both ways leave on the wished days, or both as many days before or after.
  const shifts = Array.from({ length: 2 * around + 1 }, (_, index) => index - around);
  const waysOn = (place: number, days: number): LegRecord[] =>
    (ways[place] ?? []).filter(({ segments: [first] }) =>
      first?.departureDateTime.startsWith(shifted(wishes[place]?.day ?? '', days)),
    );
  const trips = changes
    .flatMap((changing) =>
      shifts.flatMap((days) => {
        const choices = places.map((place) =>
          changing.includes(place) ? waysOn(place, days) : [kept[place] ?? []].flat(),
        );
        const length = Math.max(...choices.map((choice) => choice.length));
        // Of two that change, the n-th way there goes with the n-th way back; the shorter list starts over.
        return Array.from({ length }, (_, index) =>
          choices.flatMap((choice) => choice[index % choice.length] ?? []),
        );
      }),
    )
    .filter((legs) => legs.length === wishes.length && inOrder(legs));
  return [...new Map(trips.map((legs) => [legs.map(codesOf).join(), legs])).values()];
}

/** Everything that can be flown instead. What the airline has caused costs nothing. */
export function findOffers(wishes: Wish[], kind: 'involuntary' | 'voluntary', world: World) {
  const offers = new Map<string, Offer>();
  const replaced = wishes.map(({ leg }) => leg.legCode);
  const booked = new Set(wishes.flatMap(({ leg }) => leg.segments.map(({ segmentCode }) => segmentCode)));
  const trips = tripsOf(wishes, AROUND[kind], world).filter((legs) =>
    legs.flatMap(({ segments }) => segments).some(({ segmentCode }) => !booked.has(segmentCode)),
  );
  const now = world.now();
  const isDue = isInStorm(
    wishes.map(({ leg }) => leg),
    now,
  );
  const wishFee = (legs: LegRecord[]): number => {
    const moved = legs.flatMap(({ segments }) => segments.filter((each) => !booked.has(each.segmentCode)));
    return isDue && isSoonEnough(moved, now) ? 0 : CHANGE_FEE;
  };
  const itineraryOptions = trips.map((legs) =>
    optionOf(legs, replaced, offers, kind === 'involuntary' ? undefined : wishFee(legs)),
  );
  const wanted = wishes[0]?.leg.segments[0]?.departureDateTime ?? '';
  const later = trips.filter(([leg]) => (leg?.segments[0]?.departureDateTime ?? '') > wanted);
  // With the way back soon, the nearest one may be earlier.
  const best = later.find(([leg]) => leg?.segments.length === 1) ?? later[0] ?? trips.at(-1);
  return {
    offers,
    itineraryOptions,
    bestMatchItinerary: (best && itineraryOptions[trips.indexOf(best)]) ?? null,
  };
}
