/*
 * Lays out the rewards programme as the member's card, a two-way toggle with its section, and a
 * row that leads to the activity. The sections load their own data through view models, and each
 * shows a SectionNotLoaded with a retry until it has what it needs. The card, the toggle and the
 * activity row stand outside them, so they remain while a section loads or fails. Once loaded, a
 * section passes one model down to its parts, which keeps their figures in step.
 */
import { useState } from 'react';
import { useNavigation } from '@/core/navigation/navigation';
import type { ProfileParams } from '@/core/navigation/params';
import { ProfileScreens } from '@/core/navigation/routes';
import { FailsAlone } from '@/design-system/components/errors/boundaries';
import { SectionNotLoaded } from '@/design-system/components/errors/SectionNotLoaded';
import { CardList } from '@/design-system/components/flow/cards';
import { Outcome } from '@/design-system/components/flow/Outcome';
import { FlowRow } from '@/design-system/components/flow/rows';
import { SegmentPillToggles } from '@/design-system/components/selection/SegmentPillToggles';
import { useTheme } from '@/design-system/theme/GlobalThemeContext';
import CustomIcon from '@/icons/CustomIcon';
import { useProfileTrackerViewModel } from '@/member/tiers/useProfileTrackerViewModel';
import { LoyaltyScreen } from '../common/LoyaltyScreen';
import { useRedemptionsViewModel } from '../redeem/useRedemptionsViewModel';
import { RedeemRewardsCard } from '../redeemable/RedeemRewardsCard';
import { MemberCard } from './MemberCard';
import { RedeemCarousel } from './RedeemCarousel';
import { TierStatusProgressCircle } from './TierStatusProgressCircle';
import { TiersCarousel } from './TiersCarousel';

/** The programme in one place: the member's card, their level, what points buy, and the activity. */
export const RewardsProgram = () => (
  <LoyaltyScreen screen="RewardsProgram" title="ZQR_ACCOUNT_REV_REWARDS_PROGRAM">
    <UserRewardTab />
  </LoyaltyScreen>
);

function UserRewardTab() {
  const navigation = useNavigation<ProfileParams>();
  const { IconPrimary } = useTheme().theme.colors.IconsNew;
  // One flag drives both pills and the section, so exactly one pill is active. The section that
  // isn't chosen is unmounted, and it calls its view models again when it comes back.
  const [isEarnYourStatus, setIsEarnYourStatus] = useState(true);
  return (
    <>
      <MemberCard />
      <SegmentPillToggles
        tabs={[
          {
            pillText: 'ZQR_REWARDS_EARN_STATUS',
            isActive: isEarnYourStatus,
            handlePress: () => setIsEarnYourStatus(true),
          },
          {
            pillText: 'ZQR_REWARDS_USE_REWARDS',
            isActive: !isEarnYourStatus,
            handlePress: () => setIsEarnYourStatus(false),
          },
        ]}
      />
      {isEarnYourStatus ? <EarnYourStatus /> : <UseYourRewards />}
      <CardList>
        <FlowRow
          icon={<CustomIcon name="LineArtQuickActionsActivity" color={IconPrimary} />}
          title="ZQR_REWARDS_TRACK_ACTIVITY_TITLE"
          detail="ZQR_REWARDS_TRACK_ACTIVITY_SUBTITLE"
          onPress={() => navigation.navigate(ProfileScreens.RewardsActivity)}
        />
      </CardList>
    </>
  );
}

function EarnYourStatus() {
  const { hasNoLevel, isLoadingProfileTracker, profileTrackerUiModel, refetch } =
    useProfileTrackerViewModel();
  // Comes before the check for progress: a member without a level has nothing to load, and would
  // otherwise be offered a retry.
  if (hasNoLevel) return <Outcome kind="empty" title="ZQR_REWARDS_NO_LEVEL" />;
  // Catches both a missing model and one without progress. isLoading then tells waiting from
  // failure, and the fixed height holds the place meanwhile.
  if (!profileTrackerUiModel?.hasProgress)
    return (
      <SectionNotLoaded
        isLoading={isLoadingProfileTracker}
        text="ZQR_REWARDS_PROGRESS_NOT_LOADED"
        retry={refetch}
        height={340}
      />
    );
  return (
    <>
      <TierStatusProgressCircle tracker={profileTrackerUiModel} />
      <FailsAlone name="TierBenefits">
        <TiersCarousel tracker={profileTrackerUiModel} />
      </FailsAlone>
    </>
  );
}

function UseYourRewards() {
  const navigation = useNavigation<ProfileParams>();
  const tracker = useProfileTrackerViewModel();
  const content = useRedemptionsViewModel();
  // Without a balance every reward would seem out of reach.
  const redemptions = tracker.hasBalance ? content.redemptionsUiModel : undefined;
  // Two sources can be the missing one, the balance or the list of rewards, so the retry asks for
  // both. isUnavailable outweighs the loading flags: if the rewards can't be had, the failure
  // shows at once, even while the tracker is still loading.
  if (!redemptions)
    return (
      <SectionNotLoaded
        isLoading={!content.isUnavailable && (tracker.isLoadingProfileTracker || content.isLoadingRedemtions)}
        text="ZQR_PROGRAM_REWARDS_NOT_LOADED"
        retry={() => Promise.all([tracker.refetch(), content.refetch()])}
        height={340}
      />
    );
  // From here the balance is known to exist, so the summary and the carousel can both compare
  // rewards with it.
  return (
    <>
      <RedeemRewardsCard redemptions={redemptions} />
      <RedeemCarousel redemptions={redemptions} />
      <CardList>
        <FlowRow
          title="ZQR_REDEMPTION_TITLE"
          detail="ZQR_PROGRAM_WAYS_HINT"
          onPress={() => navigation.navigate(ProfileScreens.Redemption)}
        />
      </CardList>
    </>
  );
}
