/*
 * Joins the recovery forms into one stack of three screens, each wrapped in an AccountScreen with
 * its title and view name. A password change starts at RecoverPassword, whose form navigates to
 * OTPCode with the new password in the parameters; that step then resets the stack to
 * SuccessChange. With isRecoverNIP set, OTPCode takes another title and goes on to the RecoverNIP
 * screen instead.
 */
import { createStack } from '@/core/navigation/createStack';
import type { ScreenProps } from '@/core/navigation/navigation';
import { RecoverDataNavigatorViews } from '@/core/navigation/routes';
import { useAppSelector } from '@/core/store/hooks';
import { succesRateViewCustomEvent } from '@/member/profileEvents';
import type { RecoverDataParams } from '../routes';
import { AccountScreen } from '../steps/AccountScreen';
import { OTPCodeForm } from './OTPCodeForm';
import { RecoverPasswordForm } from './RecoverPasswordForm';
import { SuccessChange } from './SuccessChange';

const Stack = createStack<RecoverDataParams>();

const Views = RecoverDataNavigatorViews;

const OPTIONS = {
  animation: 'slide_from_right',
  headerShown: false,
  title: 'ZQR_LOGIN_INFO_RESET_PASSWORD_NIP',
} as const;

/** The steps in which a member changes the password (new one, code, success) or asks to change the PIN (code). */
export function RecoverDataNavigator() {
  const account = useAppSelector((state) => state.profileSlice.profileData?.accountNumber);
  return (
    <Stack.Navigator
      initialRouteName={Views.RecoverPassword}
      screenOptions={OPTIONS}
      screenListeners={{
        // Runs when the stack's state changes and reports the route now on top; an index without a
        // route gives an empty name. The account is undefined while the store holds no profile
        // data.
        state: ({ data: { state } }) =>
          succesRateViewCustomEvent({ account, boundaryType: state.routes[state.index]?.name ?? '' }),
      }}
    >
      <Stack.Screen name={Views.RecoverPassword} component={RecoverPassword} />
      <Stack.Screen name={Views.OTPCode} component={OTPCode} />
      <Stack.Screen name={Views.SuccessChange} component={SuccessChangeView} />
    </Stack.Navigator>
  );
}

/**
 * isAlertPassword comes after the spread, so it holds whatever the parameters say: from here the
 * form asks for a code next. Undefined parameters spread to nothing.
 */
export function RecoverPassword({ route }: ScreenProps<RecoverDataParams, 'RecoverPassword'>) {
  return (
    <AccountScreen
      title="ZQR_PERSONAL_DATA_RESETPASSWORD"
      screen={Views.RecoverPassword}
      view="recoverpasswordnewview"
    >
      <RecoverPasswordForm {...route.params} isAlertPassword />
    </AccountScreen>
  );
}

export function OTPCode({ route }: ScreenProps<RecoverDataParams, 'OTPCode'>) {
  const title = route.params?.isRecoverNIP
    ? 'ZQR_LOGIN_INFO_RECOVER_PIN_OPTION'
    : 'ZQR_PROFILE_LOGINFORRESET';
  return (
    <AccountScreen title={title} screen={Views.OTPCode} view="otpcodeview">
      <OTPCodeForm {...route.params} />
    </AccountScreen>
  );
}

/**
 * OTPCodeForm resets the stack to this one route, so there is no earlier step for a back button to
 * return to.
 */
export function SuccessChangeView({ route }: ScreenProps<RecoverDataParams, 'SuccessChange'>) {
  return (
    <AccountScreen
      title="ZQR_PERSONAL_DATA_RESETPASSWORD"
      screen={Views.SuccessChange}
      view="successchangeview"
      showBackButton={false}
    >
      <SuccessChange origin={route.params?.origin} />
    </AccountScreen>
  );
}
