import { fromAccountFlow } from '@/account/loadAccountFlow';
import type { AuthenticationParams } from '@/core/navigation/params';
import type { LazyRoute } from '@/core/navigation/registry';
import { AuthenticationNavigatorViews } from '@/core/navigation/routes';

/** The Profile tab while nobody is logged in, which begins on the loyalty home. A feature adds its line here. */
export const authenticationRoutes: LazyRoute<AuthenticationParams>[] = [
  {
    name: AuthenticationNavigatorViews.ZQ_REWARDS_HOME,
    title: 'GLOBAL_BOTTOM_NAV_PROFILE',
    load: fromAccountFlow('ZQRewardsHomeScreen'),
  },
  { name: AuthenticationNavigatorViews.LOGIN, title: 'ZQR_LOG_IN_LOGIN_IN', load: fromAccountFlow('Login') },
];
