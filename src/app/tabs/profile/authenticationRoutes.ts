import { fromAccountFlow } from '@/account/loadAccountFlow';
import type { AuthenticationParams } from '@/core/navigation/params';
import type { LazyRoutes } from '@/core/navigation/registry';

/** The Profile tab while nobody is logged in, which begins on the loyalty home. A feature adds its line here. */
export const authenticationRoutes: LazyRoutes<AuthenticationParams> = {
  ZQRewardsHome: {
    title: 'GLOBAL_BOTTOM_NAV_PROFILE',
    load: fromAccountFlow('ZQRewardsHomeScreen'),
  },
  Login: { title: 'ZQR_LOG_IN_LOGIN_IN', load: fromAccountFlow('Login') },
  QuickSignUp: {
    title: 'ZQR_LOG_IN_SIGN_UP',
    load: fromAccountFlow('QuickSignUpForm'),
  },
  EnrollmentOTPCode: {
    title: 'ZQR_OTP_CODE_FIELD',
    load: fromAccountFlow('EnrollmentOTPCode'),
  },
  EnrollmentOTPCodeNew: {
    title: 'ZQR_OTP_CODE_FIELD',
    load: fromAccountFlow('OTPCodeNew'),
  },
  SignUpConfirmation: {
    title: 'ZQR_ENROLLMENT_2_STEPS_ACCOUNT_CREATED',
    load: fromAccountFlow('SignUpConfirmation'),
  },
  RecoverWithAccountNumber: {
    title: 'ZQR_PERSONAL_DATA_RESETPASSWORD',
    load: fromAccountFlow('RecoverWithAccountNumberView'),
  },
};
