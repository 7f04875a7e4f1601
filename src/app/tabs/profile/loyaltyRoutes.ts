/*
 * Builds the route entries of the loyalty screens, each a title with a loader that fetches the
 * shared screens module on demand and picks one component by the route's name.
 */
import type { CopyId } from '@/core/copy/dictionary';
import type { ProfileParams } from '@/core/navigation/params';
import type { loyaltyScreens } from './loyaltyScreens';

/**
 * Comes from a type-only import, which is erased, so naming the screens here doesn't load them.
 */
type Flow = typeof loyaltyScreens;

/**
 * A name has to exist both among the screens and among the parameters, so a misspelled one fails
 * to compile.
 */
const route = <Name extends keyof Flow & keyof ProfileParams>(name: Name, title: CopyId) => ({
  title,
  load: async () => ({ default: (await import('./loyaltyScreens')).loyaltyScreens[name] }),
});

/** The screens of the loyalty programme in the member's stack. */
export const loyaltyRoutes = {
  CobrandBenefits: route('CobrandBenefits', 'ZQR_COBRAND_TITLE_COBRAND'),
  MyStatus: route('MyStatus', 'ZQR_STATUS_TITLE'),
  RedeemableRewards: route('RedeemableRewards', 'ZQR_REDEEMABLE_REWARDS'),
  Redemption: route('Redemption', 'ZQR_REDEMPTION_TITLE'),
  RewardsActivity: route('RewardsActivity', 'ZQR_REWARDS_TRACK_ACTIVITY_TITLE'),
  RewardsProgram: route('RewardsProgram', 'ZQR_ACCOUNT_REV_REWARDS_PROGRAM'),
  TierBenefits: route('TierBenefits', 'ZQR_TIER_BENEFIT_TITLE_STATUS_BENEFITS'),
  WaysRedeem: route('WaysRedeem', 'ZQR_REDEMPTION_TITLE'),
  WebView: route('WebView', 'ZQR_WRAPPER_TITLE_ZENQORA_GRAL'),
};
