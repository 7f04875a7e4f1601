import { useProfileTrackerViewModel } from '@/member/tiers/useProfileTrackerViewModel';
import useTierBenefitsViewModel from '../status/useTierBenefitsViewModel';

/** The tiers' content with the member's place in it, for the sections of the hub. Figures that are held outlast a failure. */
export function useTierContent() {
  const tracker = useProfileTrackerViewModel();
  const { englishTier, qualifyingTierPoints = 0 } = tracker.profileTrackerUiModel ?? {};
  const content = useTierBenefitsViewModel(englishTier);
  const hasNoTracker = !tracker.isCacheData;
  return {
    englishTier,
    qualifyingTierPoints,
    model: content.tiersBenefitsListUiModel,
    isError: (hasNoTracker && tracker.isError) || content.isError,
    isLoading: (hasNoTracker && tracker.isLoadingProfileTracker) || content.isLoadingCMS,
    retry: (): void => {
      if (tracker.isError) tracker.refetch();
      if (content.isError) content.refetch();
    },
  };
}
