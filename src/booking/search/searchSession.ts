import type { Query } from '@tanstack/react-query';
import { hashKey, useQuery } from '@tanstack/react-query';
import { LIFETIMES } from '@/core/cache/lifetimes';
import { queryClient } from '@/core/cache/queryClient';
import { useLanguageCode } from '@/core/copy/useLanguageCode';
import type { ServiceFailure } from '@/core/requests/failure';
import { BookingTripType } from '@/core/reservation/bookingTripType';
import { getFormatRoute, getTravelers } from '@/core/reservation/itineraryTexts';
import { Flights } from '../fares/Flights';
import type { SearchResult } from '../model/searchAnswer';
import { FlightType } from '../model/searchAnswer';
import type { SearchForm } from '../model/searchForm';
import { isFilledIn, routeOf } from '../model/searchForm';
import { TypeStoreFront, useGetPccInfo } from '../start-up/salesPoint';
import { useBookingForm } from '../store/bookingForm';
import type { BookingSession } from './bookingHeaders';
import { noteRenewal, renewedAt } from './bookingService';
import { useRegion } from './region';
import { useODBrandedFare } from './routeFares';
import type { SearchRequest } from './searchFlight';
import { searchFlightOW, searchFlightRT } from './searchFlight';

const CURRENCY = 'MXN';

/** Minutes that a booking session lasts without a call. */
const SESSION_MINUTES = 30;

/** Whether the session can still be gone on with, and its cart with it. */
export const isSessionOpen = ({ trackId }: Pick<BookingSession, 'trackId'>): boolean =>
  Date.now() - renewedAt(trackId) < SESSION_MINUTES * 60_000;

/** Where the answer to the search in the form stands in the query cache. It holds the session: never store it. */
const searchFlightKey = (form: SearchForm, language: string) => [
  form.tripType === BookingTripType.OW ? 'searchFlightOW' : 'searchFlightRT',
  TypeStoreFront.MX,
  language,
  getFormatRoute(routeOf(form), form.tripType),
  getTravelers(form.passengers),
  CURRENCY,
];

const isSearch = ({ queryKey: [family] }: Query): boolean =>
  family === 'searchFlightOW' || family === 'searchFlightRT';

/** Forgets every search, and with it its session and the prices of its days. A screen that shows one asks again, for the form as it then is. */
export function removeSearchFlight(): void {
  const cache = queryClient.getQueryCache();
  for (const query of cache.findAll({ predicate: isSearch })) {
    // A screen that shows the search hears of a reset, but not of a removal.
    query.reset();
    cache.remove(query);
  }
  // The prices of the days around them are as old.
  queryClient.removeQueries({ queryKey: ['sevenDayCalendar'] });
}

type Context = Pick<SearchRequest, 'isNewBF' | 'jipcc' | 'language' | 'legRegion' | 'mappedTo'>;

export function searchQuery(form: SearchForm, context: Context) {
  const queryKey = searchFlightKey(form, context.language);
  const search = form.tripType === BookingTripType.OW ? searchFlightOW : searchFlightRT;
  return {
    queryKey,
    queryFn: async (): Promise<SearchResult> => {
      const result = await search({
        ...context,
        currency: CURRENCY,
        itinerary: getFormatRoute(routeOf(form), form.tripType),
        promoCode: form.promoCode,
        store: TypeStoreFront.MX,
        travelers: getTravelers(form.passengers),
      });
      noteRenewal(result.execution);
      // Whoever came back to an earlier day would find its old session, with a cart of its own.
      queryClient.removeQueries({
        predicate: (query) =>
          isSearch(query) && query.queryHash !== hashKey(queryKey) && query.getObserversCount() === 0,
      });
      return result;
    },
    // Asking again opens another session, and so loses the cart.
    staleTime: LIFETIMES.untilTheAppCloses,
  };
}

interface Settings {
  automaticFetch?: boolean;
  /** Which bound of a round trip is being chosen. */
  flightType?: FlightType;
  /** Whether the route sells the newer fares; as the route's fares say, unless it is given. */
  odMigrationCode?: boolean;
}

const NO_RESULT: SearchResult = {};

function useSearchQuery({ automaticFetch = false, odMigrationCode }: Settings) {
  const form = useBookingForm();
  const language = useLanguageCode();
  const { jipcc, mappedTo } = useGetPccInfo().data;
  const legRegion = useRegion().data.subRegionFinal ?? '';
  const { data: routeFares } = useODBrandedFare();
  const isNewBF = odMigrationCode ?? routeFares.isNewBF ?? false;
  return useQuery<SearchResult, ServiceFailure>({
    ...searchQuery(form, { isNewBF, jipcc, language, legRegion, mappedTo }),
    enabled: automaticFetch && isFilledIn(form),
  });
}

/** The search in the form, one way or round trip. Only the results ask for it; everybody else reads. */
export function useSearchFlight(settings: Settings = {}) {
  const form = useBookingForm();
  const query = useSearchQuery(settings);
  const {
    data = NO_RESULT,
    dataUpdatedAt,
    error,
    isError,
    isFetching,
    isLoading,
    isSuccess,
    refetch,
  } = query;
  const isReturn = form.tripType !== BookingTripType.OW && settings.flightType === FlightType.INBOUND;
  // The model takes the flights of the bound that is being chosen as `inbound`.
  const flightsModel = new Flights({ ...data, inbound: isReturn ? data.inbound : data.outbound });
  return {
    data,
    flightsModel,
    dataUpdatedAt,
    error,
    isError,
    isFetching,
    isLoading,
    isReadyFetch: isFilledIn(form),
    isSuccess,
    refetch,
    sessionTimeUpdate: SESSION_MINUTES,
  };
}

/** The current search with its session; empty texts without one. Starts no search. */
export function useSearchFlightData({ flightType }: Pick<Settings, 'flightType'> = {}) {
  const search = useSearchFlight({ flightType });
  return { ...search, cookies: search.data.cookies ?? '', execution: search.data.execution ?? '' };
}

/** The search in the form has found something that the traveller would lose. */
export function useHasFlights(): boolean {
  const isOneWay = useBookingForm().tripType === BookingTripType.OW;
  const { inbound = [], outbound = [] } = useSearchQuery({}).data ?? NO_RESULT;
  return outbound.length > 0 && (isOneWay || inbound.length > 0);
}

/** What a call within the current search hands to `bookingHeaders`. */
export function useBookingSession(): BookingSession {
  const { data } = useSearchQuery({});
  const { jipcc } = useGetPccInfo().data;
  const language = useLanguageCode();
  const trackCookie = data?.cookies ?? '';
  const trackId = data?.execution ?? '';
  return { jipcc, language, store: TypeStoreFront.MX, trackCookie, trackId };
}
