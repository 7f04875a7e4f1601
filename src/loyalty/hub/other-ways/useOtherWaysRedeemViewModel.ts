/*
 * Fetches the answer for the member's tier and language, kept for a day under both, and hands out
 * the list made from it together with the query's state. The list is normalised on each render,
 * while the cache holds the answer as it came.
 */
import { useQuery } from '@tanstack/react-query';
import { LIFETIMES } from '@/core/cache/lifetimes';
import { untilItArrives } from '@/core/cms/untilItArrives';
import { useLanguageCode } from '@/core/copy/useLanguageCode';
import { useProfileTrackerViewModel } from '@/member/tiers/useProfileTrackerViewModel';
import { fetchOtherWaysRedeem, normalizeOtherWaysItems } from './fetchOtherWaysRedeem';

/** The ways to get more out of the programme that the editors chose for the member's tier. */
export function useOtherWaysRedeemViewModel() {
  const language = useLanguageCode();
  // Without a tracker the tier is empty and the query stays disabled: items is [], and isLoading
  // and isError are false.
  const tier = useProfileTrackerViewModel().profileTrackerUiModel?.englishTier.toLowerCase() ?? '';
  const { data, isError, isLoading, refetch } = useQuery({
    queryKey: ['otherWaysRedeem', tier, language],
    queryFn: () => fetchOtherWaysRedeem({ tier, language }),
    enabled: tier !== '' && language !== '',
    staleTime: LIFETIMES.aDay,
    gcTime: LIFETIMES.aDay,
    ...untilItArrives,
  });
  return { items: data ? normalizeOtherWaysItems(data, tier) : [], isError, isLoading, refetch };
}
