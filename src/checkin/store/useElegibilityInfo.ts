/*
 * Turns the reasons in a leg's eligibility answer into texts to show. The reasons come from the
 * eligibility model, one content query runs for each distinct reason, and the returned lookup
 * searches the texts that have arrived. A translated default stands in where no text matches, so a
 * caller has a description to show while queries load or after they fail.
 */
import { useQueries } from '@tanstack/react-query';
import { LIFETIMES } from '@/core/cache/lifetimes';
import { useTranslate } from '@/core/copy/translate';
import { useLanguageCode } from '@/core/copy/useLanguageCode';
import { useTheme } from '@/design-system/theme/GlobalThemeContext';
import type { ElegibilityText } from '../services/eligibility';
import { fetchElegibilityCMS } from '../services/eligibility';
import type { LegNames } from './useCheckinLeg';
import { useGetEligibilityViewModel } from './useGetEligibilityViewModel';

/** The editors' texts for the reasons that the leg's eligibility names. */
export function useElegibilityInfo({ automaticFetch, ...names }: LegNames & { automaticFetch: boolean }) {
  const translate = useTranslate();
  const language = useLanguageCode();
  // Gives 1 in the dark theme and 0 otherwise; as part of the query key it keeps the texts of each
  // theme apart.
  const status = Number(useTheme().currentThemeString === 'dark');
  const { elegibilityUIModel } = useGetEligibilityViewModel(names);
  const reasons = elegibilityUIModel
    .getElegibilityInfoByLeg(names.currentLegCode)
    .flatMap((info) => info?.segments ?? [])
    .flatMap(({ reason, reasonBoardingPass }) => [reason, reasonBoardingPass]);
  // Reasons repeat across passengers and flights, so A, A, an empty one and B lead to two queries.
  // The key names no leg, so legs that share a reason share its text.
  const answers = useQueries({
    queries: [...new Set(reasons)].filter(Boolean).map((reason) => ({
      queryKey: ['elegibilityInfo', language, status, reason],
      queryFn: () => fetchElegibilityCMS({ language, reason, status }),
      enabled: automaticFetch,
      staleTime: LIFETIMES.untilTheAppCloses,
    })),
  });
  // A query that is pending or has failed without data adds nothing here, which sends its reason
  // to the default text below.
  const texts = answers.flatMap(({ data }) => data ?? []);

  // The lookup ignores upper and lower case. A call without a reason matches no text and gets the
  // default; the boarding pass flag only chooses between the two defaults and does not narrow the
  // search.
  return {
    /** The description is in the traveller's language: show it `asIs`. */
    elegibilityInfo: (reason?: string, isBoardingPass = false): ElegibilityText =>
      texts.find((text) => text.reason.toLowerCase() === reason?.toLowerCase()) ?? {
        reason: reason ?? '',
        description: translate(
          isBoardingPass
            ? 'CKI_CONFIRMATION_VISIT_COUNTER_FORBP'
            : 'CKI_CONFIRMATION_NOT_ELIGIBLE_DIGITAL_CKI',
        ),
        image: '',
        link: '',
      },
    isLoadingElegibilityInfo: answers.some(({ isFetching }) => isFetching),
  };
}
