/*
 * Shows the level gauges once the tracker has progress, nothing for a member without a level, and
 * otherwise a placeholder whose retry asks for the member's data anew.
 */
import { SectionNotLoaded } from '@/design-system/components/errors/SectionNotLoaded';
import { LevelGauges } from '@/loyalty/status/LevelGauges';
import { useProfileTrackerViewModel } from '@/member/tiers/useProfileTrackerViewModel';
import { useRefreshMember } from '../useRefreshMember';
import { formatPoints } from './formatPoints';

/** The way to the next level, or to keeping the present one. */
export function ProgressTrackers() {
  const { hasBalance, hasNoLevel, isLoadingProfileTracker, profileTrackerUiModel } =
    useProfileTrackerViewModel();
  const refreshMember = useRefreshMember();
  // Comes before the loading state is looked at, so a refetch does not replace gauges whose model
  // is still held.
  if (profileTrackerUiModel?.hasProgress)
    return <LevelGauges tracker={profileTrackerUiModel} format={formatPoints} />;
  if (hasNoLevel) return null;
  return (
    <SectionNotLoaded
      isLoading={isLoadingProfileTracker}
      text={hasBalance ? 'ZQR_REWARDS_PROGRESS_NOT_LOADED' : 'ZQR_HUB_POINTS_NOT_LOADED'}
      retry={refreshMember}
      height={184}
    />
  );
}
