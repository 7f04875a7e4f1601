import { selectFares } from '@backend/booking/cart';
import type { Session } from '@backend/booking/session';
import { findSession } from '@backend/booking/session';
import { queryClient } from '@/core/cache/queryClient';
import { getBrandedFares } from '@/core/cms/fares/brandedFares';
import { localTimeAt } from '@/core/dates/airportTime';
import { BookingTripType } from '@/core/reservation/bookingTripType';
import { getStore, readState } from '@/core/store/access';
import { backend } from '@/testing/backend';
import { Products } from './cart/Products';
import { products, productsKey } from './cart/useProducts';
import type { SearchFlight, SearchResult } from './model/searchAnswer';
import type { PassengerCounts, SearchForm } from './model/searchForm';
import { PaymentType, routeOf } from './model/searchForm';
import { regionQuery } from './search/region';
import { routeFaresQuery } from './search/routeFares';
import { searchQuery } from './search/searchSession';
import { setItinerary } from './store/bookingFormSlice';

// Brings a test to a step of the booking without the screens before it. Call these before drawing.

/** The day so many after today, by the calendar of Mexico City. */
export const dayIn = (days: number): string =>
  localTimeAt(Date.now() + days * 86_400_000, 'America/Mexico_City').slice(0, 10);

/** One adult, one way from MEX to CUN in thirty days, unless it says otherwise. */
export interface Wish extends Partial<PassengerCounts> {
  from?: string;
  to?: string;
  /** Days from today. */
  day?: number;
  /** Makes it a round trip. */
  returnDay?: number;
  promoCode?: string;
}

/** Fills in the form, and no more. */
export function fillInSearch(wish: Wish = {}): SearchForm {
  const { adults = 1, childs = 0, day = 30, from = 'MEX', infants = 0, promoCode = '', to = 'CUN' } = wish;
  const returnDate = wish.returnDay === undefined ? '' : dayIn(wish.returnDay);
  const form = {
    itineraryList: [{ departure: from, arrival: to, departureDate: dayIn(day), returnDate }],
    tripType: returnDate ? BookingTripType.RT : BookingTripType.OW,
    passengers: { adults, childs, infants },
    paymentType: PaymentType.MONEY,
    promoCode,
  };
  getStore().dispatch(setItinerary(form));
  return form;
}

const languageNow = (): string => readState().languageBundles.languageCode;

/** As on the results: the fares' configuration, the region, the route's fares and the search are in the cache. */
export async function searchFlights(wish: Wish = {}) {
  const form = fillInSearch(wish);
  const language = languageNow();
  queryClient.setQueryData(['brandedfaresConfig', language], await getBrandedFares(language));
  const region = await queryClient.fetchQuery(regionQuery(routeOf(form)));
  const { isNewBF } = await queryClient.fetchQuery(routeFaresQuery(form, region));
  const legRegion = region.subRegionFinal;
  const result: SearchResult = await queryClient.fetchQuery(
    searchQuery(form, { isNewBF, language, legRegion }),
  );
  const { cookies = '', execution = '', inbound = [], outbound = [] } = result;
  const session = findSession(backend.world, cookies, execution);
  if (!session) throw new Error('The search opened no session');
  return { ...result, cookies, execution, inbound, outbound, session };
}

/** Fetches the cart into the cache, after a test has changed the back end's session. */
export async function refreshCart({ trackCookie, trackId }: Session): Promise<Products> {
  const request = { language: languageNow(), store: 'MX', trackCookie, trackId };
  const answer = await products({ ...request, isNewBF: true, legRegion: '', subFunnel: '' });
  queryClient.setQueryData(productsKey(request), answer);
  return new Products(answer);
}

interface Choice extends Wish {
  /** Of both flights; the classic fare of the main cabin unless it is given. */
  fareFamily?: string;
  /** Of the way back, if it is another. */
  fareBack?: string;
  /** Picks the outbound flight; without it the cheapest in that family: to CUN, 0047. */
  flight?: (flight: SearchFlight) => boolean;
}

function choose(flights: SearchFlight[], families: string[]) {
  const [cheapest] = flights
    .flatMap((flight) => flight.fares.map((fare) => ({ fare, flight })))
    .filter(({ fare }) => families.includes(fare.fareFamily))
    .sort((one, other) => one.fare.currency.total - other.fare.currency.total);
  return cheapest;
}

/** As on the review: searched, the fares selected, and the cart with its nameless passengers in the cache. */
export async function selectBooking({ fareBack, fareFamily, flight = () => true, ...wish }: Choice = {}) {
  const search = await searchFlights(wish);
  const families = fareFamily ? [fareFamily] : ['MAIN_CLASSIC', 'CLASSIC'];
  const there = choose(search.outbound.filter(flight), families);
  const back = choose(search.inbound, fareBack ? [fareBack] : families);
  if (!there || !selectFares(search.session, there.fare, back?.fare))
    throw new Error(`No flight sells ${families.join(' or ')}`);
  return { ...search, there, back, products: await refreshCart(search.session) };
}
