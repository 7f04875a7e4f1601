import type { CopyId } from '@/core/copy/dictionary';
import type { ProfileParams } from '@/core/navigation/params';
import type { LazyRoute } from '@/core/navigation/registry';
import type { loyaltyScreens } from './loyaltyScreens';

type Flow = typeof loyaltyScreens;

const route = <Name extends keyof Flow>(name: Name, title: CopyId) => ({
  name,
  title,
  load: async () => ({ default: (await import('./loyaltyScreens')).loyaltyScreens[name] }),
});

/** The screens of the loyalty programme in the member's stack. */
export const loyaltyRoutes: LazyRoute<ProfileParams>[] = [
  route('CobrandBenefits', 'GLOBAL_BOTTOM_NAV_PROFILE'),
  route('MyStatus', 'GLOBAL_BOTTOM_NAV_PROFILE'),
  route('RedeemableRewards', 'GLOBAL_BOTTOM_NAV_PROFILE'),
  route('Redemption', 'GLOBAL_BOTTOM_NAV_PROFILE'),
  route('RewardsActivity', 'GLOBAL_BOTTOM_NAV_PROFILE'),
  route('RewardsProgram', 'GLOBAL_BOTTOM_NAV_PROFILE'),
  route('TierBenefits', 'GLOBAL_BOTTOM_NAV_PROFILE'),
  route('WaysRedeem', 'GLOBAL_BOTTOM_NAV_PROFILE'),
  route('WebView', 'GLOBAL_BOTTOM_NAV_PROFILE'),
];
