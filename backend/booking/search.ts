import type { CalendarDay, SearchAnswer, SearchFlight } from '@/booking/model/searchAnswer';
import { Cabin, CouponErrorCodes, StatusEnum } from '@/booking/model/searchAnswer';
import type { PassengerCounts } from '@/booking/model/searchForm';
import { destinationsOf } from '../flights/timetable';
import type { Call, Endpoint } from '../service';
import { answer, header, refuse } from '../service';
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

/** 0 where nothing is sold. */
function cheapest(offers: Offers, isWanted: (tariff: Tariff) => boolean = () => true): number {
  const totals = offers.flatMap(({ tariffs }) => tariffs.filter(isWanted).map(({ total }) => total));
  return totals.length > 0 ? Math.min(...totals) : 0;
}

const shifted = (day: string, days: number): string =>
  new Date(Date.parse(day) + days * 86_400_000).toISOString().slice(0, 10);

/**
 * The cheapest price of a cabin (by its key) from three days before each searched day to three after, as the flights'
 * cards add up to: on a round trip each day includes the cheapest flight of the other direction.
 */
export function calendarOf(world: World, wish: Wish, cabin: string = Cabin.MAIN) {
  const inCabin = ({ cabinClass }: Tariff): boolean =>
    isMainCabin(cabin) ? isMainCabin(cabinClass) : Cabin[cabinClass as keyof typeof Cabin] === cabin;
  const week = (bound: Bound, added: number): CalendarDay[] =>
    [-3, -2, -1, 0, 1, 2, 3].map((days) => {
      const date = shifted(bound.day, days);
      const total = cheapest(offersOn(world, { ...bound, day: date }, wish), inCabin);
      return total > 0
        ? { date, total: total + added, status: StatusEnum.AVAILABLE }
        : { date, total: 0, status: StatusEnum.UNAVAILABLE };
    });
  const [there, back] = wish.bounds;
  const wayBack = back ? cheapest(offersOn(world, back, wish)) : 0;
  const wayThere = there ? cheapest(offersOn(world, there, wish)) : 0;
  return { outbound: there ? week(there, wayBack) : [], inbound: back ? week(back, wayThere) : [] };
}

/** No id is given out twice in one world. */
const fareIds = () => ({ last: 0 });

/** `wayBack`: the cheapest return, which an outbound fare of a round trip is shown with. */
function flightsOf(world: World, offers: Offers, wayBack: number): SearchFlight[] {
  const ids = world.of(fareIds);
  return offers.map(({ leg, tariffs }) => ({
    hasFareFamily: true,
    legCollection: [leg],
    fares: tariffs.map(({ total, ...tariff }) => ({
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
    })),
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
  const outbound = flightsOf(world, there, back ? cheapest(back) : 0);
  const inbound = back && flightsOf(world, back, 0);
  const session = openSession(world, { inbound, outbound, travelers: wish.travelers });
  const response = answer({
    currencyCode: 'MXN',
    outbound,
    inbound,
    sevenDayCalendar: calendarOf(world, wish),
    warnings: warningsOf(wish.promoCode),
  } satisfies SearchAnswer);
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
      return answer({ sevenDayCalendar: calendarOf(call.world, { ...wish, isNewBF }, cabin) });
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
