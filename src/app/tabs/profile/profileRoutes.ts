import { fromAccountFlow } from '@/account/loadAccountFlow';
import type { ProfileParams } from '@/core/navigation/params';
import type { LazyRoutes } from '@/core/navigation/registry';
import { loyaltyRoutes } from './loyaltyRoutes';
import { profileDataRoutes } from './profileDataRoutes';

/** The Profile tab of a member, which begins on `ProfileTabs`. A feature adds its line here. */
export const profileRoutes: LazyRoutes<ProfileParams> = {
  SettingsHub: {
    title: 'ZQR_ACCOUNT_SETTINGS_TITLE',
    load: fromAccountFlow('SettingsHub'),
  },
  SelectRecoverOption: {
    title: 'ZQR_LOGIN_INFO_RESET_PASSWORD_NIP',
    load: fromAccountFlow('SelectRecoverOption'),
  },
  RecoverData: {
    title: 'ZQR_LOGIN_INFO_RESET_PASSWORD_NIP',
    load: fromAccountFlow('RecoverDataNavigator'),
  },
  RecoverNIP: {
    title: 'ZQR_LOGIN_INFO_RECOVER_PIN_OPTION',
    load: fromAccountFlow('RecoverNIP'),
  },
  ...profileDataRoutes,
  ...loyaltyRoutes,
};
