/*
 * Gives a press handler that first records the press and then acts on it. An action type that
 * stands for a redemption benefit opens the redemptions flow; otherwise the general call to action
 * runs, with a toast for its failure.
 */
import { useNavigationApp } from '@/core/navigation/useNavigationApp';
import { useToast } from '@/design-system/components/toasts/useToast';
import { useSessionToken } from '@/member/session/useSessionToken';
import { useProfileTrackerViewModel } from '@/member/tiers/useProfileTrackerViewModel';
import { SubFunnels } from '@/telemetry/analytics/vocabulary';
import { countEvent } from '@/telemetry/screens/countEvent';
import { leavesTheApp } from '../common/callToAction';
import { useOutboundClick } from '../common/outboundClick';
import { redemptionBenefitOf } from '../common/redemptionBenefit';
import { useCallToAction } from '../common/useCallToAction';

/** What a press on a reward does, wherever the reward stands. */
export function useRedeemReward() {
  const { account: accountNumber } = useSessionToken();
  // Undefined while there is no profile model; a press is then still counted, without a tier.
  const tier = useProfileTrackerViewModel().profileTrackerUiModel?.englishTier;
  const { execute } = useCallToAction();
  const { navigateToRedemptions } = useNavigationApp();
  const { addToast } = useToast();
  const reportClick = useOutboundClick(SubFunnels.REDEMPTIONS);

  const tellFailure = (): void => {
    addToast({
      iconType: 'warning',
      isLeftIconCentered: true,
      text2: 'ZQR_REDEEMABLE_ERROR_PROCESSING',
      position: 'top',
    });
  };

  return ({ actionable, actionType }: { actionType: string; actionable: string }): void => {
    // The outbound click is an extra record for actions that leave the app; the count below is
    // made for every press.
    if (leavesTheApp(actionType)) reportClick({ tier, url: actionable });
    countEvent({ accountNumber, eventName: 'redeemCta', tier });
    const extra = redemptionBenefitOf(actionType);
    // On this path the target is not used, and tellFailure is not passed on.
    if (extra) navigateToRedemptions(extra);
    else execute(actionType, actionable, tellFailure);
  };
}
