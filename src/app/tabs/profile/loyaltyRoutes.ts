import type { CopyId } from '@/core/copy/dictionary';
import type { ProfileParams } from '@/core/navigation/params';
import type { LazyRoute } from '@/core/navigation/registry';
import type { loyaltyScreens } from './loyaltyScreens';

type Flow = typeof loyaltyScreens;

const route = <Name extends keyof Flow & keyof ProfileParams>(name: Name, title: CopyId) => ({
  name,
  title,
  load: async () => ({ default: (await import('./loyaltyScreens')).loyaltyScreens[name] }),
});

/** The screens of the loyalty programme in the member's stack. */
export const loyaltyRoutes: LazyRoute<ProfileParams>[] = [
  route('CobrandBenefits', 'ZQR_COBRAND_TITLE_COBRAND'),
  route('MyStatus', 'ZQR_STATUS_TITLE'),
  route('RedeemableRewards', 'ZQR_REDEEMABLE_REWARDS'),
  route('Redemption', 'ZQR_REDEMPTION_TITLE'),
  route('RewardsActivity', 'ZQR_REWARDS_TRACK_ACTIVITY_TITLE'),
  route('RewardsProgram', 'ZQR_ACCOUNT_REV_REWARDS_PROGRAM'),
  route('TierBenefits', 'ZQR_TIER_BENEFIT_TITLE_STATUS_BENEFITS'),
  route('WaysRedeem', 'ZQR_REDEMPTION_TITLE'),
  route('WebView', 'ZQR_WRAPPER_TITLE_ZENQORA_GRAL'),
];
