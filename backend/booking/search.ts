import type { CalendarDay, SearchAnswer, SearchFlight, SearchLeg } from '@/booking/model/searchAnswer';
import { Cabin, CouponErrorCodes, StatusEnum } from '@/booking/model/searchAnswer';
import type { PassengerCounts } from '@/booking/model/searchForm';
import { destinationsOf } from '../flights/timetable';
import type { Call, Endpoint } from '../service';
import { answer, header, refuse } from '../service';
import { terse } from '../terse';
import type { World } from '../world';
import { legsOn } from './legs';
import type { Tariff } from './prices';
import { AIRPORT_TAX, tariffsOf } from './prices';
import { sellsNewerFares } from './routes';
import { openSession } from './session';

/** One direction of a search. */
export interface Bound {
  origin: string;
  destination: string;
  day: string;
}

/** What a search or a calendar is asked for. */
export interface Wish {
  bounds: Bound[];
  travelers: PassengerCounts;
  isNewBF: boolean;
  promoCode: string;
}

/** Takes a tenth off the fares of the main cabin, but not off the airport tax. */
const PROMO_CODE = 'ABCDE';
/** A code that exists and gives nothing. */
const SPENT_CODE = 'SPENT';

/** Reads the headers of a search; nothing where they make no sense. */
export function wishOf(call: Call): Wish | undefined {
  const parts = header(call, 'itinerary').split('.');
  const bounds = parts.flatMap((part) => {
    const [, origin, destination, day] = /^([A-Z]{3})_([A-Z]{3})_(\d{4}-\d\d-\d\d)$/.exec(part) ?? [];
    return origin && destination && day && !Number.isNaN(Date.parse(day))
      ? [{ origin, destination, day }]
      : [];
  });
  const counts = /^A(\d)_C(\d)_I(\d)_/.exec(header(call, 'travelers')) ?? [];
  const [adults = 0, childs = 0, infants = 0] = counts.slice(1).map(Number);
  const [first] = bounds;
  if (!first || bounds.length !== parts.length || adults < 1 || infants > adults) return undefined;
  return {
    bounds,
    travelers: { adults, childs, infants },
    // An app that could not learn the route's generation asks for the older fares, and understands no others.
    isNewBF: sellsNewerFares([first.origin, first.destination]) && header(call, 'isNewBF') !== 'false',
    promoCode: header(call, 'promoCodes').trim(),
  };
}

const isMainCabin = (cabin: string): boolean => cabin === Cabin.MAIN || cabin === Cabin.ECONOMY;

/** The legs of a day with what each costs; a fare with too few seats for the party is not offered. */
function offersOn(world: World, { day, destination, origin }: Bound, wish: Wish) {
  const { adults, childs } = wish.travelers;
  const priced = (tariff: Tariff) => {
    const isDiscountActive = wish.promoCode === PROMO_CODE && isMainCabin(tariff.cabinClass);
    const discount = isDiscountActive ? Math.round((tariff.total - AIRPORT_TAX) / 10) : 0;
    return { ...tariff, isDiscountActive, total: tariff.total - discount };
  };
  return legsOn(world, origin, destination, day).map((leg) => ({
    leg,
    tariffs: tariffsOf(leg, wish.isNewBF)
      .filter(({ seatsRemaining }) => seatsRemaining >= adults + childs)
      .map(priced),
  }));
}

type Offers = ReturnType<typeof offersOn>;

/** Whether who has flown there can still take this way back; both times are those of the destination. */
const leavesAfter = (there: SearchLeg, back: SearchLeg): boolean =>
  (back.segments[0]?.departureDateTime ?? '') > (there.segments.at(-1)?.arrivalDateTime ?? '');

const lowest = (amounts: number[]): number => (amounts.length > 0 ? Math.min(...amounts) : 0);

/** The least that the other direction adds to the cheapest of a cabin's fares; 0 on a one-way trip. */
function cheapestWith(ofCabin: Tariff[], other: Offers = []): number {
  const cheapest = lowest(ofCabin.map(({ total }) => total));
  const others = other.flatMap(({ tariffs }) => tariffs);
  return lowest(
    ofCabin.flatMap(({ level, total }) =>
      others.filter((each) => each.level === level).map((each) => total + each.total - cheapest),
    ),
  );
}

const shifted = (day: string, days: number): string =>
  new Date(Date.parse(day) + days * 86_400_000).toISOString().slice(0, 10);

/**
 * The cheapest price of a cabin (by its key) from three days before each searched day to three after, as the flights'
 * cards add up to: on a round trip each day includes the cheapest that goes with it in the other direction.
 */
function calendarOf(world: World, wish: Wish, cabin: string) {
  const inCabin = ({ cabinClass }: Tariff): boolean =>
    isMainCabin(cabin) ? isMainCabin(cabinClass) : Cabin[cabinClass as keyof typeof Cabin] === cabin;
  const week = (
    bound: Bound,
    otherBound: Bound | undefined,
    fits: (leg: SearchLeg, other: SearchLeg) => boolean,
  ): CalendarDay[] => {
    const offers = otherBound && offersOn(world, otherBound, wish);
    return [-3, -2, -1, 0, 1, 2, 3].map((days) => {
      const date = shifted(bound.day, days);
      const total = lowest(
        offersOn(world, { ...bound, day: date }, wish).flatMap(({ leg, tariffs }) => {
          const other = offers?.filter((each) => fits(leg, each.leg));
          if (other?.length === 0) return [];
          const ofCabin = tariffs.filter(inCabin);
          const added = cheapestWith(ofCabin, other);
          return ofCabin.map((tariff) => tariff.total + added);
        }),
      );
      return { date, total, status: total > 0 ? StatusEnum.AVAILABLE : StatusEnum.UNAVAILABLE };
    });
  };
  const [there, back] = wish.bounds;
  return {
    outbound: there ? week(there, back, leavesAfter) : [],
    inbound: back ? week(back, there, (leg, other) => leavesAfter(other, leg)) : [],
  };
}

/** No id is given out twice in one world. */
const fareIds = () => ({ last: 0 });

/** An outbound fare of a round trip is shown with the cheapest of `returns` that its cabin can be sold with. */
function flightsOf(world: World, offers: Offers, returns?: Offers): SearchFlight[] {
  const ids = world.of(fareIds);
  return offers.map(({ leg, tariffs }) => ({
    hasFareFamily: true,
    legCollection: [leg],
    fares: tariffs.map(({ level: _level, total, ...tariff }) => {
      const ofCabin = tariffs.filter(({ cabinClass }) => cabinClass === tariff.cabinClass);
      const wayBack = cheapestWith(
        ofCabin,
        returns?.filter((each) => leavesAfter(leg, each.leg)),
      );
      return {
        ...tariff,
        fareId: ++ids.last,
        farebasis: tariff.bookingClass + tariff.fareFamily.split('_').at(-1),
        isPromoActive: false,
        currency: {
          total,
          totalRT: total + wayBack,
          totalPreview: total + wayBack,
          totalWithoutTUA: total - AIRPORT_TAX,
          totalRTWithoutTUA: total + wayBack - AIRPORT_TAX * (wayBack > 0 ? 2 : 1),
        },
      };
    }),
  }));
}

function warningsOf(promoCode: string): string[] {
  if (!promoCode || promoCode === PROMO_CODE) return [];
  return promoCode === SPENT_CODE
    ? [CouponErrorCodes.PROMOTION_CODE_VALID_BUT_NO_DISCOUNTS_APPLIED]
    : [CouponErrorCodes.PROMOTION_CODE_NOT_VALID];
}

function search(call: Call, directions: number): Response {
  const { world } = call;
  const wish = wishOf(call);
  if (wish?.bounds.length !== directions) return refuse(400, 'ERR.BC.SEARCH.BAD_REQUEST');
  const isFlown = wish.bounds.every(({ destination, origin }) =>
    destinationsOf(origin).includes(destination),
  );
  const offers = wish.bounds.map((bound) => offersOn(world, bound, wish));
  if (!isFlown || offers.some((ofBound) => ofBound.length === 0)) return refuse(404, 'NO_AVAILABILITY_FOUND');

  const [there = [], back] = offers;
  const outbound = flightsOf(world, there, back);
  const inbound = back && flightsOf(world, back);
  const session = openSession(world, { inbound, outbound, travelers: wish.travelers });
  const found: SearchAnswer = {
    currencyCode: 'MXN',
    outbound,
    inbound,
    warnings: warningsOf(wish.promoCode),
  };
  const response = answer(terse(found));
  response.headers.set('trackcookie', session.trackCookie);
  response.headers.set('trackid', session.trackId);
  return response;
}

export const searchEndpoints: Endpoint[] = [
  {
    service: 'sevenDayCalendar',
    family: 'BOOKING',
    method: 'GET',
    path: 'bc/calendar/search/sevendays',
    handle: (call) => {
      const wish = wishOf(call);
      if (!wish) return refuse(400, 'ERR.BC.CALENDAR.BAD_REQUEST');
      const cabin = header(call, 'cabin');
      // The generation is not asked for, but the main cabin's key tells it.
      const isNewBF = wish.isNewBF && cabin !== Cabin.ECONOMY;
      return answer({ sevenDayCalendar: terse(calendarOf(call.world, { ...wish, isNewBF }, cabin)) });
    },
  },
  {
    service: 'searchFlightOW',
    family: 'BOOKING',
    method: 'GET',
    path: 'bc/ow/search/flight',
    handle: (call) => search(call, 1),
  },
  {
    service: 'searchFlightRT',
    family: 'BOOKING',
    method: 'GET',
    path: 'bc/rt/search/flight',
    handle: (call) => search(call, 2),
  },
];
