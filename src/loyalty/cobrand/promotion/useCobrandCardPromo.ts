/*
 * Asks for the co-brand promotions by a request object and reduces the query's state to the data
 * and one failure flag. The member hook builds that request from the language, the member's tier
 * and the first co-brand of the digital card, then hands it to the general hook, which is enabled
 * only once a tier is known.
 */
import { useQuery } from '@tanstack/react-query';
import { LIFETIMES } from '@/core/cache/lifetimes';
import { untilItArrives } from '@/core/cms/untilItArrives';
import { useLanguageCode } from '@/core/copy/useLanguageCode';
import { useDigitalCardViewModel } from '@/member/card/useDigitalCardViewModel';
import { useProfileTrackerViewModel } from '@/member/tiers/useProfileTrackerViewModel';
import type { PromoRequest } from './fetchCobrandAcquisition';
import { fetchCobrandAcquisition } from './fetchCobrandAcquisition';

export function useGetCobrandCardPromoQuery(request: PromoRequest, { enabled = true } = {}) {
  const { data, failureCount } = useQuery({
    queryKey: ['cobrandAcquisition', request],
    queryFn: () => fetchCobrandAcquisition(request),
    enabled,
    retry: 5,
    // The count is 0 before the first retry, so that one waits 15 seconds and the later ones 30
    // seconds each.
    retryDelay: (failures) => (failures === 0 ? 15_000 : 30_000),
    staleTime: LIFETIMES.aDay,
    ...untilItArrives,
  });
  return {
    data,
    /** True after the first failed try: nobody waits for those that follow. */
    hasFailed: data === undefined && failureCount > 0,
  };
}

/** The promotions that the editors mean for this member's level and card. */
export function useMemberPromotions() {
  const language = useLanguageCode();
  const { englishTier: tierOnCard, firstCobrand } = useDigitalCardViewModel();
  const { profileTrackerUiModel } = useProfileTrackerViewModel();
  // An empty tier on the card falls through to the tracker's. "Gold Plus" becomes "goldplus" and
  // is sent as "goldplus,"; with no tier at all the query stays disabled.
  const tier = (tierOnCard || profileTrackerUiModel?.englishTier || '').toLowerCase().replace(/\s/g, '');
  return useGetCobrandCardPromoQuery(
    {
      language,
      showWithLogin: 1,
      showWithLoginAndCobrand: firstCobrand ? 1 : 0,
      status: 1,
      tiers: `${tier},`,
      cobrands: firstCobrand ? `${firstCobrand.toLowerCase()},` : undefined,
    },
    { enabled: tier !== '' },
  );
}
