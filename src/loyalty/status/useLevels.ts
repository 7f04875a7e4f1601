import { useProfileTrackerViewModel } from '@/member/tiers/useProfileTrackerViewModel';
import useTierBenefitsViewModel from './useTierBenefitsViewModel';

/** The levels with the member's place among them; both have to arrive before there is anything to tell. */
export function useLevels() {
  const tracker = useProfileTrackerViewModel();
  const englishTier = tracker.profileTrackerUiModel?.englishTier;
  const content = useTierBenefitsViewModel(englishTier);
  return {
    englishTier,
    model: englishTier ? content.tiersBenefitsListUiModel : null,
    isLoading: englishTier ? content.isLoadingCMS : tracker.isLoadingProfileTracker,
    retry: () => (englishTier ? content.refetch() : tracker.refetch()),
  };
}
