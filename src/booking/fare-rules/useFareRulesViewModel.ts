import { useQuery } from '@tanstack/react-query';
import { retryDelay } from '@/core/requests/conventions';
import { useBookingSession } from '../search/searchSession';
import type { FareRulesAnswer } from './fareRules';
import { fareRules } from './fareRules';

interface Settings {
  automaticFetch?: boolean;
  subFunnel: string;
}

const NO_ANSWER: FareRulesAnswer = {};

/** The rules of the fares in the current search; without a search nobody is asked. */
export function useFareRulesViewModel({ automaticFetch = false, subFunnel }: Settings) {
  const session = useBookingSession();
  const { trackCookie: cookies, trackId: execution } = session;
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
    queryFn: () => fareRules({ ...session, subFunnel }),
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
