import { AccountBlocked, TryLimits } from './blocked/BlockScreens';
import { ZQRewardsHome, ZQRewardsHomeScreen } from './dashboard/ZQRewardsHome';
import { Login } from './login/Login';
import { RecoverDataNavigator } from './recovery/RecoverDataNavigator';
import { RecoverNIP } from './recovery/RecoverNIP';
import { RecoverWithAccountNumberView } from './recovery/RecoverWithAccountNumberView';
import { SelectRecoverOption } from './recovery/SelectRecoverOption';
import { VerifyEmail } from './recovery/VerifyEmail';
import { SettingsHub } from './settings/SettingsHub';
import { EnrollmentOTPCode, OTPCodeNew } from './sign-up/codeScreens';
import { QuickSignUpForm } from './sign-up/QuickSignUpForm';
import { SignUpConfirmation } from './sign-up/SignUpConfirmation';
import { ZQRewardsAuthOTPCodeFormContainer } from './step-up/ZQRewardsAuthOTPCodeForm';

/** The account's screens and modals, which are one download. Only `loadAccountFlow` imports this file. */
export const accountFlow = {
  AccountBlocked,
  EnrollmentOTPCode,
  Login,
  OTPCodeNew,
  QuickSignUpForm,
  RecoverDataNavigator,
  RecoverNIP,
  RecoverWithAccountNumberView,
  SelectRecoverOption,
  SettingsHub,
  SignUpConfirmation,
  StepUp: ZQRewardsAuthOTPCodeFormContainer,
  TryLimits,
  VerifyEmail,
  ZQRewardsHome,
  ZQRewardsHomeScreen,
};
