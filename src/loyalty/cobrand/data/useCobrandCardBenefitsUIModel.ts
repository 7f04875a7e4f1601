/*
 * Queries the editors' texts in the current language and offers lookups over them by card and
 * benefit name. The lookups read the data of the current render; before it arrives they give an
 * empty list, an empty title or undefined instead of failing.
 */
import { useQuery } from '@tanstack/react-query';
import { LIFETIMES } from '@/core/cache/lifetimes';
import { untilItArrives } from '@/core/cms/untilItArrives';
import { ServicesCMS } from '@/core/config/urls';
import { useLanguageCode } from '@/core/copy/useLanguageCode';
import { useFailureAlert } from '@/loyalty/common/useFailureAlert';
import { SubFunnels } from '@/telemetry/analytics/vocabulary';
import { isSameBenefit } from './benefitNames';
import { fetchCobrandCardsBenefits } from './fetchCobrandCardsBenefits';

/** The editors' texts for the benefits of each card; until they are there, no card has any. */
export function useCobrandCardBenefitsUIModel() {
  const languageCode = useLanguageCode();
  // The language is part of the key, so each language is fetched and cached apart.
  const { data, error, isLoading } = useQuery({
    queryKey: ['cobrandCardsBenefits', { languageCode }],
    queryFn: () => fetchCobrandCardsBenefits(languageCode),
    staleTime: LIFETIMES.aDay,
    ...untilItArrives,
  });
  useFailureAlert(error, SubFunnels.COBRAND_BENEFITS, ServicesCMS.COBRAND_BENEFITS);

  // Joins the benefits of every entry with this id, not just those of the first.
  const getBenefitsByCobrandCardId = (cardId: string) =>
    Object.values(data ?? {}).flatMap(({ CobrandID, benefits }) => (CobrandID === cardId ? benefits : []));

  return {
    getBenefitsByCobrandCardId,
    getTitleByCobrandCardId: (cardId: string): string =>
      Object.values(data ?? {}).find(({ CobrandID }) => CobrandID === cardId)?.title ?? '',
    getFirstCobrandCardBenefitWithMatch: (cardId: string, benefitCode: string) =>
      getBenefitsByCobrandCardId(cardId).find(({ cobrandBenefit }) =>
        isSameBenefit(cobrandBenefit, benefitCode),
      ),
    // A text with an empty cobrandBenefit matches no code, so it is kept whatever the tracker
    // names.
    getCobrandCardBenefitsWithExclusion: (cardId: string, benefitCodes: string[]) =>
      getBenefitsByCobrandCardId(cardId).filter(
        ({ cobrandBenefit }) => !benefitCodes.some((code) => isSameBenefit(cobrandBenefit, code)),
      ),
    isSuccessCobrandCardBenefits: data !== undefined,
    isLoadingCobrandCardBenefits: isLoading,
  };
}

export type BenefitTexts = ReturnType<typeof useCobrandCardBenefitsUIModel>;
