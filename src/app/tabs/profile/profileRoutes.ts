import { fromAccountFlow } from '@/account/loadAccountFlow';
import type { ProfileParams } from '@/core/navigation/params';
import type { LazyRoute } from '@/core/navigation/registry';
import { ProfileScreens } from '@/core/navigation/routes';
import { loyaltyRoutes } from './loyaltyRoutes';
import { profileDataRoutes } from './profileDataRoutes';

/** The Profile tab of a member, which begins on `ProfileTabs`. A feature adds its line here. */
export const profileRoutes: LazyRoute<ProfileParams>[] = [
  {
    name: ProfileScreens.SettingsHub,
    title: 'ZQR_ACCOUNT_SETTINGS_TITLE',
    load: fromAccountFlow('SettingsHub'),
  },
  {
    name: ProfileScreens.SelectRecoverOption,
    title: 'ZQR_LOGIN_INFO_RESET_PASSWORD_NIP',
    load: fromAccountFlow('SelectRecoverOption'),
  },
  {
    name: ProfileScreens.RecoverData,
    title: 'ZQR_LOGIN_INFO_RESET_PASSWORD_NIP',
    load: fromAccountFlow('RecoverDataNavigator'),
  },
  {
    name: ProfileScreens.RecoverNIP,
    title: 'ZQR_LOGIN_INFO_RECOVER_PIN_OPTION',
    load: fromAccountFlow('RecoverNIP'),
  },
  ...profileDataRoutes,
  ...loyaltyRoutes,
];
