/*
 * Shows the member's gauges with a button that leads to booking. The tracker decides between three
 * outcomes: the gauges if it has progress to tell, a skeleton while it loads, and otherwise
 * nothing.
 */
import { useNavigation } from '@/core/navigation/navigation';
import { BottomTabsScreens, RootStackScreens } from '@/core/navigation/routes';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { Column } from '@/design-system/components/flow/cards';
import { Skeleton } from '@/design-system/components/skeletons/Skeleton';
import type { ProfileTracker } from '@/member/tiers/ProfileTracker';
import { useProfileTrackerViewModel } from '@/member/tiers/useProfileTrackerViewModel';
import { LevelGauges } from '../status/LevelGauges';

/** The member's way to the next level, or to keeping the present one. */
export function EarnTierStatus({ testID }: { testID: string }) {
  const { isLoadingProfileTracker, profileTrackerUiModel } = useProfileTrackerViewModel();
  // Asked before the loading state, so gauges already on the screen are not replaced by the
  // skeleton during a refetch. It also keeps trackers without progress away from `Status`.
  if (profileTrackerUiModel?.hasProgress) return <Status tracker={profileTrackerUiModel} testID={testID} />;
  // A tracker that failed is told by the list of benefits below.
  return isLoadingProfileTracker ? <Skeleton width="100%" height={260} /> : null;
}

function Status({ testID, tracker }: { tracker: ProfileTracker; testID: string }) {
  const navigation = useNavigation();
  // With `pop` the navigation returns to the tabs already in the stack and does not put a second
  // set on top.
  const book = (): void =>
    navigation.navigate(RootStackScreens.BOTTOM_TABS, { screen: BottomTabsScreens.BOOKING }, { pop: true });
  return (
    <Column $gap={16} testID={testID}>
      <LevelGauges tracker={tracker} />
      <AppButton appearance="outline" copyID="ZQR_EARN_TIER_BOOK" onPress={book} />
    </Column>
  );
}
