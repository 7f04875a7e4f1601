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
  {
    name: AuthenticationNavigatorViews.QUICK_SIGN_UP,
    title: 'ZQR_LOG_IN_SIGN_UP',
    load: fromAccountFlow('QuickSignUpForm'),
  },
  {
    name: AuthenticationNavigatorViews.ENROLLMENT_OTP_CODE,
    title: 'ZQR_OTP_CODE_FIELD',
    load: fromAccountFlow('EnrollmentOTPCode'),
  },
  {
    name: AuthenticationNavigatorViews.ENROLLMENT_OTP_CODE_NEW,
    title: 'ZQR_OTP_CODE_FIELD',
    load: fromAccountFlow('OTPCodeNew'),
  },
  {
    name: AuthenticationNavigatorViews.SIGN_UP_CONFIRMATION,
    title: 'ZQR_ENROLLMENT_2_STEPS_ACCOUNT_CREATED',
    load: fromAccountFlow('SignUpConfirmation'),
  },
  {
    name: AuthenticationNavigatorViews.RECOVER_WITH_ACCOUNT_NUMBER,
    title: 'ZQR_PERSONAL_DATA_RESETPASSWORD',
    load: fromAccountFlow('RecoverWithAccountNumberView'),
  },
];
