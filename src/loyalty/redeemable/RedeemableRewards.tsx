import styled from 'styled-components/native';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import SafeAreaLayout from '@/design-system/components/containers/SafeAreaLayout';
import { Failure } from '@/design-system/components/errors/Failure';
import { CustomHeader } from '@/design-system/components/header/CustomHeader';
import { GAP_SIZE } from '@/design-system/components/layout/grid';
import { Skeleton } from '@/design-system/components/skeletons/Skeleton';
import { TextBase } from '@/design-system/components/text/TextBase';
import { ProfileErrorBoundary } from '@/member/ProfileErrorBoundary';
import { useProfileTrackerViewModel } from '@/member/tiers/useProfileTrackerViewModel';
import { useRedemptionsViewModel } from '../redeem/useRedemptionsViewModel';
import { RedeemCardExtend } from './RedeemCardExtend';
import { RedeemRewardsCard } from './RedeemRewardsCard';
import { useRedeemReward } from './useRedeemReward';

const idOf = (part: string): string => `pro_elm_${part}_redeemablerewardsview_testid`;

/** What the member's points can buy, and how far they are from the next reward. */
export const RedeemableRewards = () => (
  <Screen>
    <CustomHeader
      testID={idOf('customheader')}
      customHeaderTitle={{ component: <TextBase copyID="ZQR_REDEEMABLE_REWARDS" textType="body2" /> }}
    />
    <ProfileErrorBoundary screen="RedeemableRewards">
      <SafeAreaLayout testID={idOf('safearealayout')}>
        <RedeemableRewardsComponent testID={idOf('redeemablerewardscomponent')} />
      </SafeAreaLayout>
    </ProfileErrorBoundary>
  </Screen>
);

function useRedeemableRewardsController() {
  const content = useRedemptionsViewModel();
  const tracker = useProfileTrackerViewModel();
  // Without a balance every reward would seem out of reach.
  const redemptions = tracker.profileTrackerUiModel && content.redemptionsUiModel;
  return {
    hasFailed: !redemptions && (content.isUnavailable || (tracker.isError && !tracker.isCacheData)),
    redemptions,
    retry: (): void => {
      if (tracker.isError) tracker.refetch();
      if (content.isUnavailable) content.refetch();
    },
  };
}

function RedeemableRewardsComponent({ testID }: { testID: string }) {
  const { hasFailed, redemptions, retry } = useRedeemableRewardsController();
  const redeem = useRedeemReward();
  if (hasFailed)
    return (
      <Column testID={testID}>
        <Failure text="ZQR_REDEEMABLE_NOT_LOADED" paddingText={3} />
        <AppButton appearance="outline" copyID="GENERAL_ERROR_BUTTON_TRY" onPress={retry} />
      </Column>
    );
  if (!redemptions)
    return (
      <Column testID={testID} aria-busy>
        {[180, 120, 120, 120].map((height, index) => (
          <Skeleton key={index} width="100%" height={height} />
        ))}
      </Column>
    );
  return (
    <Column testID={testID}>
      <RedeemRewardsCard redemptions={redemptions} />
      {redemptions.getRedemptionsSorted(false).map((card) => (
        <RedeemCardExtend
          key={card.title}
          card={card}
          balance={redemptions.accountBalance}
          onPress={() => redeem(card)}
        />
      ))}
    </Column>
  );
}

const Screen = styled.View`
  flex: 1;
  background-color: ${({ theme }) => theme.colors.Background.Background0};
`;

const Column = styled.View`
  gap: ${2 * GAP_SIZE}px;
`;
