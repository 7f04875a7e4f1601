import { useQuery } from '@tanstack/react-query';
import { LIFETIMES } from '@/core/cache/lifetimes';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { EligibilityFF, eligibilityFFTransformer, fetchEligibilityFF } from './eligibilityFF';

/** Where the plain answer stands in the query cache. */
export const eligibilityKey = (reservationCode: string) => ['EligibilityFF', reservationCode] as const;

/** The sharing of benefits on the current trip. Without `startFetching` it only reads what is known. */
export function useEligibilityFF({ startFetching = true }: { startFetching?: boolean } = {}) {
  const { currentFlight } = useFlightDetail();
  const { lastName, reservationCode } = currentFlight;
  const { data, isLoading, refetch } = useQuery({
    queryKey: eligibilityKey(reservationCode),
    meta: { of: 'trip' },
    queryFn: () =>
      fetchEligibilityFF({
        bodyRQ: eligibilityFFTransformer.toApiModel(currentFlight),
        lastName,
        reservationCode,
      }),
    enabled: startFetching && reservationCode !== '',
    staleTime: LIFETIMES.fiveMinutes,
  });
  return { data: data && new EligibilityFF(data), isLoading, refetch };
}
