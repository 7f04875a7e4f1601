import { useQuery } from '@tanstack/react-query';
import { useLanguageCode } from '@/core/copy/useLanguageCode';
import { retryDelay } from '@/core/requests/conventions';
import { useSearchFlightData } from '../search/searchSession';
import { TypeStoreFront, useGetPccInfo } from '../start-up/salesPoint';
import type { FareRulesAnswer } from './fareRules';
import { fareRules } from './fareRules';

interface Settings {
  automaticFetch?: boolean;
  subFunnel: string;
}

const NO_ANSWER: FareRulesAnswer = {};

/** The rules of the fares in the current search; without a search nobody is asked. */
export function useFareRulesViewModel({ automaticFetch = false, subFunnel }: Settings) {
  const { data: salesPoint } = useGetPccInfo();
  const language = useLanguageCode();
  const { cookies, execution } = useSearchFlightData();
  // The session is a credential: this query must never be among the stored ones.
  const queryKey = ['fareRules', cookies, execution];
  const {
    data = NO_ANSWER,
    isError,
    isFetching,
    isSuccess,
    refetch,
  } = useQuery({
    queryKey,
    queryFn: () =>
      fareRules({
        jipcc: salesPoint.jipcc,
        language,
        store: TypeStoreFront.MX,
        subFunnel,
        trackCookie: cookies,
        trackId: execution,
      }),
    enabled: automaticFetch && execution !== '' && cookies !== '',
    retry: 1,
    retryDelay,
  });
  return {
    data,
    hasFailedAfterRetries: isError && !isFetching,
    isError,
    isLoading: isFetching,
    isSuccess: isSuccess && !isFetching,
    queryKey,
    refetch,
  };
}
