import { AccountBlocked, TryLimits } from './blocked/BlockScreens';
import { ZQRewardsHome, ZQRewardsHomeScreen } from './dashboard/ZQRewardsHome';
import { Login } from './login/Login';
import { SettingsHub } from './settings/SettingsHub';
import { ZQRewardsAuthOTPCodeFormContainer } from './step-up/ZQRewardsAuthOTPCodeForm';

/** The account's screens and modals, which are one download. Only `loadAccountFlow` imports this file. */
export const accountFlow = {
  AccountBlocked,
  Login,
  SettingsHub,
  StepUp: ZQRewardsAuthOTPCodeFormContainer,
  TryLimits,
  ZQRewardsHome,
  ZQRewardsHomeScreen,
};
