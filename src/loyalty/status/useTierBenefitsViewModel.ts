import { useQuery } from '@tanstack/react-query';
import { LIFETIMES } from '@/core/cache/lifetimes';
import { untilItArrives } from '@/core/cms/untilItArrives';
import { useLanguageCode } from '@/core/copy/useLanguageCode';
import { useSessionToken } from '@/member/session/useSessionToken';
import { TIERS, tierFacts } from '@/member/tiers/tiers';
import { getIcon } from '../redeem/vocabulary';
import { fetchTiersCMS } from './fetchTiersCMS';
import { TiersBenefitsList } from './TiersBenefitsList';

/** What the tiers ask for and give, and of that what the member's own tier shows in its carousel. */
export default function useTierBenefitsViewModel(englishTier?: string) {
  const languageCode = useLanguageCode();
  const { account } = useSessionToken();
  const {
    data: tiersData,
    error,
    isError,
    isFetching,
    isSuccess,
    refetch,
  } = useQuery({
    queryKey: ['tiersapp', languageCode, account],
    meta: { of: 'member' },
    queryFn: () => fetchTiersCMS(languageCode),
    enabled: Boolean(englishTier) && account !== '',
    staleTime: LIFETIMES.aDay,
    gcTime: LIFETIMES.untilTheAppCloses,
    ...untilItArrives,
  });

  // A tier that the app does not know has the benefits of the lowest.
  const tier = tierFacts(englishTier)?.key ?? 'CLASSIC';
  const isKnown = Boolean(englishTier) && tiersData !== undefined;
  const benefits = (tiersData?.[TIERS[tier]] ?? tiersData?.classic)?.benefits ?? [];
  return {
    benefits: isKnown
      ? benefits
          .filter(({ carousell }) => carousell)
          .map((benefit) => ({ ...benefit, icon: getIcon(benefit.iconKey) }))
      : [],
    /** The title of the tier's benefits. */
    selectedTier: isKnown ? (`ZQR_TIER_BENEFIT_${tier}` as const) : null,
    tiersBenefitsListUiModel: tiersData ? new TiersBenefitsList(tiersData) : null,
    tiersData,
    isLoadingCMS: isFetching,
    isError,
    isSuccess,
    error,
    refetch,
  };
}
