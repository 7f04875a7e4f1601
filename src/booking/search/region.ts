/*
 * Asks the backend for the region of a route and keeps the answer in the query cache under the two
 * airports. `useRegion` takes the route from the form in the store, so a changed route moves it to
 * another cache entry. Without `automaticFetch` it starts no request and reads what another caller
 * has brought in.
 */
import { useQuery } from '@tanstack/react-query';
import { LIFETIMES } from '@/core/cache/lifetimes';
import { toBookingFailure } from '@/core/cms/bookingFailure';
import { commonHeaders, getXTransactionId, retryDelay } from '@/core/requests/conventions';
import { service } from '@/core/requests/service';
import { useAppSelector } from '@/core/store/hooks';
import { aRecord, aText, maybe } from '@/core/validation/expected';
import type { Region } from '../model/searchAnswer';
import type { Itinerary } from '../model/searchForm';
import { routeOf } from '../model/searchForm';

type Ends = Pick<Itinerary, 'arrival' | 'departure'>;

export const region = service<Ends, Region>({
  name: 'region',
  family: 'MYTRIPS',
  method: 'GET',
  path: 'tc/region/regionByRoute',
  // The search waits for both tries, and can do without the answer.
  timeout: 4000,
  // The two ends travel as headers; the path is the same for every route.
  headers: ({ arrival, departure }) => ({
    ...commonHeaders(),
    arrival,
    departure,
    'x-transactionId': getXTransactionId(),
  }),
  expects: aRecord({
    subRegionFinal: aText,
    subRegionOrigin: maybe(aText, ''),
    subRegionDestination: maybe(aText, ''),
    departureAirportCountry: maybe(aText, ''),
    arrivalAirportCountry: maybe(aText, ''),
    regionShortDescription: maybe(aText, ''),
  }),
  failure: toBookingFailure,
  event: { recorder: 'booking', eventType: 'mobileRequestEventsBKN' },
});

/**
 * The order of the ends counts in the key: MEX to CUN and CUN to MEX are two entries.
 */
export const regionQuery = ({ arrival, departure }: Ends) => ({
  queryKey: ['region', arrival, departure],
  queryFn: () => region({ arrival, departure }),
  staleTime: LIFETIMES.untilTheAppCloses,
  retry: 1,
  retryDelay,
});

/**
 * One shared object, so that `data` keeps its identity between renders while there is no answer.
 */
const NOTHING: Partial<Region> = {};

/** The region of the route in the form; an empty record until it is known. */
export function useRegion({ automaticFetch = false }: { automaticFetch?: boolean } = {}) {
  const route = useAppSelector((state) => routeOf(state.bookingForm));
  const {
    data = NOTHING,
    isError,
    isLoading,
    isSuccess,
    refetch,
  } = useQuery<Partial<Region>>({
    ...regionQuery(route),
    enabled: automaticFetch && route.arrival !== '' && route.departure !== '',
  });
  return { data, isError, isLoading, isSuccess, refetch };
}
