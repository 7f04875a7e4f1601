import { useNavigationApp } from '@/core/navigation/useNavigationApp';
import { redemptionBenefitOf } from './redemptionBenefit';
import { useCallToAction } from './useCallToAction';

/** What a press on a benefit does: a free extra is used on a trip, any other leads where the editors say. */
export function useBenefitAction() {
  const { execute } = useCallToAction();
  const { navigateToRedemptions } = useNavigationApp();
  return (ancillaryType: string, actionType: string, value: string): void => {
    const extra = redemptionBenefitOf(ancillaryType);
    if (extra) navigateToRedemptions(extra);
    else execute(actionType, value);
  };
}
