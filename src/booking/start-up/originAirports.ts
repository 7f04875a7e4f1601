/*
 * Fetches the list of origin airports and offers it as a cached query that starts only on request.
 * An empty list is refused as unreadable, so a successful query holds at least one entry.
 */
import { useQuery } from '@tanstack/react-query';
import { toBookingFailure } from '@/core/cms/bookingFailure';
import { startUpQuery } from '@/core/cms/startUpQuery';
import { commonHeaders, getXTransactionId } from '@/core/requests/conventions';
import { service } from '@/core/requests/service';
import { aList, aText, maybe } from '@/core/validation/expected';

/**
 * Shared so that renders without data hand out the same array.
 */
const NO_CODES: string[] = [];

/** Codes of the airports that the airline sells flights from. */
export const fetchOriginAirports = service<void, string[]>({
  name: 'originAirports',
  family: 'MYTRIPS',
  method: 'GET',
  path: 'tc/od/origin',
  headers: () => ({ ...commonHeaders(), 'x-transactionId': getXTransactionId() }),
  expects: aList(maybe(aText)).min(1),
  failure: toBookingFailure,
  event: { recorder: 'booking', eventType: 'mobileRequestEventsBKN' },
});

export function useOriginAirports({ automaticFetch = false }: { automaticFetch?: boolean } = {}) {
  const {
    data = NO_CODES,
    isFetching,
    isSuccess,
    refetch,
  } = useQuery({
    queryKey: ['originAirports'],
    // The wrapper keeps the query's context object from being passed to the service as its
    // request.
    queryFn: () => fetchOriginAirports(),
    enabled: automaticFetch,
    ...startUpQuery,
  });
  return { data, isError: data.length === 0, isLoading: isFetching, isSuccess, refetch };
}
