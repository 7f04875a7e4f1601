/*
 * Joins two sources, the redemptions content and the member's points, into the screen of rewards.
 * The controller holds the content back until there is a balance and reports a failure of either
 * source; the component then shows a placeholder, a retry or the list. A press on a card goes to
 * the handler from useRedeemReward.
 */
import styled from 'styled-components/native';
import SafeAreaLayout from '@/design-system/components/containers/SafeAreaLayout';
import { SectionNotLoaded } from '@/design-system/components/errors/SectionNotLoaded';
import { GAP_SIZE } from '@/design-system/components/layout/grid';
import { useProfileTrackerViewModel } from '@/member/tiers/useProfileTrackerViewModel';
import { LoyaltyFrame } from '../common/LoyaltyScreen';
import { useRedemptionsViewModel } from '../redeem/useRedemptionsViewModel';
import { RedeemCardExtend } from './RedeemCardExtend';
import { RedeemRewardsCard } from './RedeemRewardsCard';
import { useRedeemReward } from './useRedeemReward';

const idOf = (part: string): string => `pro_elm_${part}_redeemablerewardsview_testid`;

/** What the member's points can buy, and how far they are from the next reward. */
export const RedeemableRewards = () => (
  <LoyaltyFrame screen="RedeemableRewards" title="ZQR_REDEEMABLE_REWARDS" headerTestID={idOf('customheader')}>
    <SafeAreaLayout testID={idOf('safearealayout')}>
      <RedeemableRewardsComponent testID={idOf('redeemablerewardscomponent')} />
    </SafeAreaLayout>
  </LoyaltyFrame>
);

function useRedeemableRewardsController() {
  const content = useRedemptionsViewModel();
  const tracker = useProfileTrackerViewModel();
  // Without a balance every reward would seem out of reach.
  const redemptions = tracker.hasBalance ? content.redemptionsUiModel : undefined;
  // A missing balance counts as a failure only once the tracker has stopped loading; until then
  // the placeholder shows it as loading.
  return {
    hasFailed: content.isUnavailable || (!tracker.hasBalance && !tracker.isLoadingProfileTracker),
    redemptions,
    // Asks again only for what is lacking, which may be both sources after one press.
    retry: (): void => {
      if (!tracker.hasBalance) tracker.refetch();
      if (content.isUnavailable) content.refetch();
    },
  };
}

function RedeemableRewardsComponent({ testID }: { testID: string }) {
  const { hasFailed, redemptions, retry } = useRedeemableRewardsController();
  // Called before the early return, since React needs the same hooks in the same order on every
  // render.
  const redeem = useRedeemReward();
  // The content is tested before the failure, so redemptions that are present stay on screen even
  // if hasFailed is true.
  if (!redemptions)
    return (
      <SectionNotLoaded isLoading={!hasFailed} text="ZQR_REDEEMABLE_NOT_LOADED" retry={retry} height={540} />
    );
  // The title serves as the key, so the cards of one list need different titles.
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

const Column = styled.View`
  gap: ${2 * GAP_SIZE}px;
`;
