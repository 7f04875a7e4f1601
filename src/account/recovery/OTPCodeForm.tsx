/*
 * Takes the code a member was sent and decides what it opens. For a PIN the code goes into the
 * store and the RecoverNIP screen follows; without a password it goes into the store and the
 * password form follows; with a password both are sent together, and success ends the flow.
 * RecoverForm shows this within its modal, RecoverDataNavigator as a screen whose parameters may
 * carry the password.
 */
import { useEffect, useEffectEvent } from 'react';
import { useNavigation } from '@/core/navigation/navigation';
import type { ProfileParams } from '@/core/navigation/params';
import { ProfileScreens, RecoverDataNavigatorViews } from '@/core/navigation/routes';
import { useAppDispatch } from '@/core/store/hooks';
import { setOTPCode } from '@/member/store/profileSlice';
import { logRecoverPassword } from '@/telemetry/analytics/loginEvents';
import { Events, SubFunnels } from '@/telemetry/analytics/vocabulary';
import type { RecoverDataParams, RecoveryParams } from '../routes';
import type { CodeValues } from '../steps/CodeStep';
import { CodeStep } from '../steps/CodeStep';
import { Unconfirmed } from '../steps/Step';
import { recoverPasswordNew } from './profileOtpCode';
import { checkTypeRecover } from './recoveryEvents';
import { useRecoverFormController } from './useRecoverFormController';
import { useAlertWithoutAnswer, useRecoverPasswordViewModel, useSendOTPViewModel } from './viewModels';

interface OTPCodeFormProps extends RecoveryParams {
  /** This step has to ask for the code: the one before has not. */
  asksForCode?: boolean;
}

/** The code of a recovery. It is checked only with the new secret: here if that is chosen already, else a step later. */
export function OTPCodeForm(props: OTPCodeFormProps) {
  const { isUnconfirmed, ...step } = useOTPCodeFormController(props);
  return (
    <CodeStep {...step} button={props.password ? 'ZQR_RECOVER_PASSWORD_SAVE' : 'GENERAL_BUTTONS_CONTINUE'}>
      {isUnconfirmed && <Unconfirmed copyID="ZQR_RECOVER_PASSWORD_NOT_CONFIRMED" />}
    </CodeStep>
  );
}

function useOTPCodeFormController({
  accountNumber = '',
  asksForCode,
  customGoBack,
  isRecoverNIP,
  origin,
  password,
}: OTPCodeFormProps) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation<RecoverDataParams & ProfileParams>();
  const { errorSendOTPBody, isErrorSendOTPBody, sendOTPBody } = useSendOTPViewModel();
  // No failure callback is given, unlike in RecoverPasswordForm: after a refused code the member
  // stays on this step, and CodeStep is handed the error.
  const { error, isLoading, isUnconfirmed, recoverPass } = useRecoverPasswordViewModel(
    undefined,
    recoverPasswordNew,
  );
  const { onSuccess: openRecoverPasswordForm } = useRecoverFormController({ origin });
  useAlertWithoutAnswer(errorSendOTPBody);

  const askForCode = () => sendOTPBody({ accountNumber });
  // The effect event reads the latest account number without making it a dependency, so a changed
  // number alone does not send another code.
  const askAtFirst = useEffectEvent(askForCode);
  useEffect(() => {
    if (asksForCode) askAtFirst();
  }, [asksForCode]);

  // The code is stored before the next form opens, because RecoverPasswordForm reads it from the
  // store when it submits. The event is logged just for a recovery with that origin, which the
  // login's own link passes.
  const sendOTPForRecoverPassword = (values: CodeValues): void => {
    if (origin === SubFunnels.RECOVER_PASSWORD)
      logRecoverPassword({
        event: Events.PWD_OTP,
        recoveryType: checkTypeRecover(accountNumber),
        subFunnel: origin,
      });
    dispatch(setOTPCode(values.codeOTP));
    openRecoverPasswordForm({ ...values, accountNumber });
  };

  // isRecoverNIP wins if a password is given as well. When recoverPass does not succeed nothing is
  // navigated, and another code can be typed here.
  const onSubmit = async (values: CodeValues): Promise<void> => {
    if (isRecoverNIP) {
      dispatch(setOTPCode(values.codeOTP));
      navigation.navigate(ProfileScreens.RecoverNIP, { customGoBack });
    } else if (!password) sendOTPForRecoverPassword(values);
    else if (await recoverPass({ accountNumber, newPassword: password, otpCode: values.codeOTP }))
      // The earlier steps leave the stack, and with them the password in their parameters.
      navigation.reset({
        index: 0,
        routes: [{ name: RecoverDataNavigatorViews.SuccessChange, params: { origin } }],
      });
  };

  return { error, isLoading, isUnconfirmed, isUnsent: isErrorSendOTPBody, onResend: askForCode, onSubmit };
}
