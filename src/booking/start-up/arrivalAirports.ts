/*
 * Fetches the codes of the airports reachable from one origin, with a bearer token supplied by
 * withOauth. The hook caches the answer per origin and stays idle until an origin is known, so a
 * start-up call can mount it before the nearest airport has been found.
 */
import { useQuery } from '@tanstack/react-query';
import { toBookingFailure } from '@/core/cms/bookingFailure';
import { startUpQuery } from '@/core/cms/startUpQuery';
import { commonHeaders, getXTransactionId } from '@/core/requests/conventions';
import { service } from '@/core/requests/service';
import { aList, aRecord, aText, maybe } from '@/core/validation/expected';
import { useAuthToken } from './authToken';

interface Destinations {
  fliesToAirportCode: string[];
}

interface DestinationsRequest {
  token: string;
  iata: string;
}

/**
 * One shared array keeps the reference stable between renders while there is no data.
 */
const NO_CODES: string[] = [];

const requestDestinations = service<DestinationsRequest, Destinations>({
  name: 'arrivalAirports',
  family: 'MYTRIPS',
  method: 'GET',
  path: 'tc/od/arrival',
  headers: ({ token, iata }) => ({
    ...commonHeaders(),
    'x-transactionId': getXTransactionId(),
    Authorization: `Bearer ${token}`,
    iata,
  }),
  expects: aRecord({ fliesToAirportCode: aList(maybe(aText)).min(1) }),
  failure: toBookingFailure,
  event: { recorder: 'booking', eventType: 'mobileRequestEventsBKN' },
});

/** The airports that the airline flies to from an origin. */
export const fetchArrivalAirports = (token: string, iata: string): Promise<Destinations> =>
  requestDestinations({ token, iata });

interface ArrivalAirports {
  automaticFetch?: boolean;
  origin: string;
}

export function useArrivalAirports({ automaticFetch = false, origin }: ArrivalAirports) {
  const { isLoading: isLoadingToken, withOauth } = useAuthToken();
  const { data, isFetching, isSuccess, refetch } = useQuery({
    queryKey: ['arrivalAirports', origin],
    // The token is looked up when the request runs and is not part of the query key, so a renewed
    // token does not by itself cause another fetch.
    queryFn: () => withOauth(fetchArrivalAirports, origin),
    enabled: automaticFetch && origin !== '',
    ...startUpQuery,
  });
  // isError below means that this list is empty, which is also so before the first answer.
  const codes = data?.fliesToAirportCode ?? NO_CODES;
  return {
    data: codes,
    isError: codes.length === 0,
    isLoading: isFetching || isLoadingToken,
    isSuccess,
    refetch,
  };
}
