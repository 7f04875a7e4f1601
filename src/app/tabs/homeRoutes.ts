import type { LazyRoute } from '@/core/navigation/registry';
import { HomeScreens } from '@/core/navigation/routes';
import type { HomeParams } from '../routes';
import { loyaltyRoutes } from './profile/loyaltyRoutes';

const SHARED: readonly string[] = ['CobrandBenefits', 'RedeemableRewards', 'TierBenefits', 'WebView'];

/** The screens that open above the Home page, inside its tab. A feature adds its line here. */
export const homeRoutes = [
  {
    name: HomeScreens.KEY_FEATURES,
    title: 'HOME_KEY_FEATURES',
    load: () => import('@/home/cards/KeyFeaturesView'),
  },
  ...loyaltyRoutes.filter(({ name }) => SHARED.includes(name)),
] as LazyRoute<HomeParams>[];
