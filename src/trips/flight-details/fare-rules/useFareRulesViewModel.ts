import { useQuery } from '@tanstack/react-query';
import { useSearchFlightData } from '@/booking/search/searchSession';
import { TypeStoreFront, useGetPccInfo } from '@/booking/start-up/salesPoint';
import { useLanguageCode } from '@/core/copy/useLanguageCode';
import { retryDelay } from '@/core/requests/conventions';
import { fareRules } from './fareRules';

/** The rules of the fares in the current search; without a search nobody is asked. */
export function useFareRulesViewModel() {
  const { data: salesPoint } = useGetPccInfo();
  const language = useLanguageCode();
  const { cookies, execution } = useSearchFlightData();
  const { data, isError, isFetching, isSuccess, refetch } = useQuery({
    // The session is a credential: this query must never be among the stored ones.
    queryKey: ['fareRules', cookies, execution],
    queryFn: () =>
      fareRules({
        jipcc: salesPoint.jipcc,
        language,
        store: TypeStoreFront.MX,
        trackCookie: cookies,
        trackId: execution,
      }),
    enabled: execution !== '' && cookies !== '',
    retry: 1,
    retryDelay,
  });
  return {
    data,
    hasFailedAfterRetries: isError && !isFetching,
    isLoading: isFetching,
    isSuccess: isSuccess && !isFetching,
    refetch,
  };
}
