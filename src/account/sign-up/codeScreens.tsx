/*
 * Takes the one-time code that completes a sign-up, and on the route of the one-step form also the
 * code for a forgotten password. Both sign-up forms hand `SignUpCode` a `signUp` function,
 * together with the error and loading state of their view model. It submits the code, and an
 * account in return replaces the navigation stack with the confirmation. The place on the trip is
 * worked out here and travels on with the password and the name.
 */
import { useEffect } from 'react';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useNavigation } from '@/core/navigation/navigation';
import type { AuthenticationParams } from '@/core/navigation/params';
import { AuthenticationNavigatorViews } from '@/core/navigation/routes';
import { SubFunnels } from '@/telemetry/analytics/vocabulary';
import { OTPCodeForm as RecoveryCodeForm } from '../recovery/OTPCodeForm';
import { AccountScreen } from '../steps/AccountScreen';
import { CodeStep, codeProblemOf } from '../steps/CodeStep';
import { Unconfirmed } from '../steps/Step';
import { placeOnTrip } from './placeOnTrip';
import type { OneStepSignUp, SignUpConfirmationParams } from './routes';
import type { NewAccount } from './services';
import { fullFirstName } from './services';
import { useEnrollmentNewViewModel, useEnrollmentViewModel, useSignUpCode } from './viewModels';

const Views = AuthenticationNavigatorViews;

/** The code of the one-step sign-up, or of a password that was forgotten on the Profile tab. */
export function EnrollmentOTPCode({
  route: { params },
}: ScreenProps<AuthenticationParams, 'EnrollmentOTPCode'>) {
  // The two kinds of parameters have no common tag. Only a sign-up carries `values`, so that key
  // both picks the form and narrows the type.
  const isSignUp = 'values' in params;
  return (
    <AccountScreen
      title={isSignUp ? 'ZQR_LOG_IN_SIGN_UP' : 'ZQR_PERSONAL_DATA_RESETPASSWORD'}
      screen={Views.ENROLLMENT_OTP_CODE}
      view="enrollmentotpcode"
    >
      {isSignUp ? (
        <EnrollmentOTPCodeForm {...params} />
      ) : (
        <RecoveryCodeForm
          accountNumber={params.accountNumber}
          origin={SubFunnels.RECOVER_PASSWORD}
          asksForCode
        />
      )}
    </AccountScreen>
  );
}

export function EnrollmentOTPCodeForm({ onBack, onSignedUp, reservation, values }: OneStepSignUp) {
  const navigation = useNavigation();
  const { enrollmentTransform, error, isLoadingSignUp, sendSignUpData } = useEnrollmentViewModel();

  // The event also fires when the reset after a successful sign-up removes this screen. Checking
  // the action type keeps the form from opening again then. The effect returns the function that
  // removes the listener.
  useEffect(
    () =>
      navigation.addListener('beforeRemove', ({ data: { action } }) => {
        // The form may open again only once this screen has gone.
        if (onBack && ['GO_BACK', 'POP'].includes(action.type)) setTimeout(onBack);
      }),
    [navigation, onBack],
  );

  const signUp = async (codeOTP: string): Promise<NewAccount> => {
    // The transformed values hold the phone as one object, while the sign-up takes its two parts
    // as separate fields. The rest passes through unchanged.
    const { phone, ...fields } = enrollmentTransform({ ...values, codeOTP }).data;
    const account = await sendSignUpData({
      ...fields,
      phoneCountryCode: phone.countryCode,
      phoneNumber: phone.number,
    });
    // Reached only when the account exists. A rejected sign-up skips this line, so the form keeps
    // its values for another try.
    onSignedUp();
    return account;
  };

  return (
    <SignUpCode
      testID="pro_elm_enrollmentotpcodeform_enrollmentotpcode_testid"
      email={values.email}
      name={fullFirstName(values)}
      accountPassword={values.password}
      reservation={placeOnTrip(values, reservation)}
      error={error}
      isLoading={isLoadingSignUp}
      signUp={signUp}
    />
  );
}

type QuickProps = ScreenProps<AuthenticationParams, 'EnrollmentOTPCodeNew'>;

/** The code of the quick sign-up. */
export function OTPCodeNew({ route }: QuickProps) {
  return (
    <AccountScreen
      title="ZQR_LOG_IN_SIGN_UP"
      screen={Views.ENROLLMENT_OTP_CODE_NEW}
      view="enrollmentnewotpview"
    >
      <OTPCodeForm {...route.params} />
    </AccountScreen>
  );
}

export function OTPCodeForm({ data, reservation }: QuickProps['route']['params']) {
  const { enrollmentError, isLoadingEnrollment, sendEnrollmentData } = useEnrollmentNewViewModel();
  return (
    <SignUpCode
      email={data.email}
      name={data.firstName}
      accountPassword={data.password}
      reservation={placeOnTrip(data, reservation)}
      error={enrollmentError}
      isLoading={isLoadingEnrollment}
      signUp={(otpCode) => sendEnrollmentData({ ...data, otpCode })}
    />
  );
}

/**
 * The confirmation's parameters without those that the service answers with. What is left
 * (`accountPassword`, `name`, `reservation`) is gathered in `member` and passed on as it is.
 */
interface SignUpCodeProps extends Omit<SignUpConfirmationParams, keyof NewAccount> {
  email: string;
  error: unknown;
  isLoading: boolean;
  signUp: (code: string) => Promise<NewAccount>;
  testID?: string;
}

function SignUpCode({ email, error, isLoading, signUp, testID, ...member }: SignUpCodeProps) {
  const navigation = useNavigation<AuthenticationParams>();
  const { askForCode } = useSignUpCode();

  const submit = async ({ codeOTP }: { codeOTP: string }): Promise<void> => {
    // A rejection ends here as undefined, because the `error` prop already carries it to the
    // screen, which then stays open for another code.
    const account = await signUp(codeOTP).catch(() => undefined);
    if (!account) return;
    const params = { ...member, accountNumber: account.accountNumber, isSabre: account.isSabre };
    // There is no way back to a form that has been sent.
    navigation.reset({
      index: 1,
      routes: [{ name: Views.ZQ_REWARDS_HOME }, { name: Views.SIGN_UP_CONFIRMATION, params }],
    });
  };

  // `CodeStep` gets every error. One that `codeProblemOf` does not recognise adds a note as well,
  // since a sign-up without a clear answer may still have made the account.
  return (
    <CodeStep
      testID={testID}
      email={email}
      button="ZQR_ENROLLMENT_CREATE_ACCOUNT"
      error={error}
      isLoading={isLoading}
      onResend={() => askForCode(email, member.name)}
      onSubmit={submit}
    >
      {Boolean(error) && !codeProblemOf(error) && <Unconfirmed copyID="ZQR_ENROLLMENT_NOT_CONFIRMED" />}
    </CodeStep>
  );
}
