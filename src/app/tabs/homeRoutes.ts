import type { LazyRoutes } from '@/core/navigation/registry';
import type { HomeParams } from '../routes';
import { loyaltyRoutes } from './profile/loyaltyRoutes';

const { CobrandBenefits, RedeemableRewards, TierBenefits, WebView } = loyaltyRoutes;

/** The screens that open above the Home page, inside its tab. A feature adds its line here. */
export const homeRoutes: LazyRoutes<HomeParams, Exclude<keyof HomeParams, 'Home'>> = {
  KeyFeaturesView: {
    title: 'HOME_KEY_FEATURES',
    load: () => import('@/home/cards/KeyFeaturesView'),
  },
  CobrandBenefits,
  RedeemableRewards,
  TierBenefits,
  WebView,
};
