/*
 * Takes a new password and gets it saved with a code, in one of two orders. With isAlertPassword,
 * submitting sends a code and hands the password on to OTPCodeForm, which makes the change.
 * Otherwise the code is already in the store and resetWith sends both at once; a problem with the
 * code turns the view into a CodeStep, whose submit calls resetWith again with the code typed
 * there. The form lives in the controller, so the password outlasts that change of view.
 */
import { useState } from 'react';
import { FormProvider, useForm } from 'react-hook-form';
import { useNavigation } from '@/core/navigation/navigation';
import { RecoverDataNavigatorViews } from '@/core/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { passwordConfirmValidations, passwordValidations } from '@/core/validation/accountRules';
import { formResolver } from '@/core/validation/fieldRule';
import { useSubmit } from '@/design-system/components/forms/useSubmit';
import { setOTPCode } from '@/member/store/profileSlice';
import type { RecoverDataParams, RecoveryParams } from '../routes';
import { CodeStep, codeProblemOf } from '../steps/CodeStep';
import { NewSecretField, SecretInput } from '../steps/NewSecretField';
import { Fields, Step, Unconfirmed } from '../steps/Step';
import { SuccessChange } from './SuccessChange';
import { useAlertWithoutAnswer, useRecoverPasswordViewModel, useSendOTPViewModel } from './viewModels';

interface PasswordValues {
  password: string;
  confirmPassword: string;
}

export const RecoverPasswordValidationValidationSchema = formResolver<PasswordValues>({
  password: passwordValidations,
  confirmPassword: passwordConfirmValidations,
});

interface RecoverPasswordFormProps extends RecoveryParams {
  /**
   * Called when this form itself has made the change, after the stored code is cleared; not when
   * the password is handed on to the code step.
   */
  onSuccess?: () => void;
}

/**
 * The new password. From the settings (`isAlertPassword`) its code is asked for next; otherwise the code was typed
 * before, and a refused one is asked for again here, with the password kept.
 */
export function RecoverPasswordForm(props: RecoverPasswordFormProps) {
  const { code, form, isCodeRefused, isLoading, isSuccess, isUnconfirmed, submit } =
    useRecoverPasswordFormController(props);
  // Success is tested before isCodeRefused, which stays true once set: the other way round, a
  // change that worked at the second try would still show the code step.
  if (isSuccess) return <SuccessChange origin={props.origin} />;
  const doubt = isUnconfirmed && <Unconfirmed copyID="ZQR_RECOVER_PASSWORD_NOT_CONFIRMED" />;
  if (isCodeRefused)
    return (
      <CodeStep {...code} button="ZQR_RECOVER_PASSWORD_SAVE">
        {doubt}
      </CodeStep>
    );
  return (
    <Step
      heading="ZQR_RECOVER_PASSWORD_CHOOSE"
      intro={props.isAlertPassword ? 'ZQR_RECOVER_PASSWORD_CODE_NEXT' : undefined}
      action={{
        copyID: props.isAlertPassword ? 'ZQR_OTP_CODE_SEND' : 'ZQR_RECOVER_PASSWORD_SAVE',
        isLoading,
        onPress: submit,
      }}
    >
      <FormProvider {...form}>
        <Fields>
          <NewSecretField name="password" copyID="ZQR_RECOVER_PASSWORD_NEW" />
          <SecretInput
            name="confirmPassword"
            copyID="ZQR_ACCOUNT_CONFIRM_PASSWORD"
            onSubmitEditing={submit}
          />
        </Fields>
      </FormProvider>
      {doubt}
    </Step>
  );
}

function useRecoverPasswordFormController({
  accountNumber = '',
  isAlertPassword,
  onSuccess,
  origin,
}: RecoverPasswordFormProps) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation<RecoverDataParams>();
  const storedCode = useAppSelector((state) => state.profileSlice.otpCode);
  const [isCodeRefused, setIsCodeRefused] = useState(false);
  const { errorSendOTPBody, isLoadingSendOTPBody, sendOTPBody } = useSendOTPViewModel();
  const { error, isLoading, isSuccess, isUnconfirmed, recoverPass } = useRecoverPasswordViewModel(
    (failure) => {
      // A failure that is no code problem leaves the current step in place, with the form still
      // filled.
      if (codeProblemOf(failure)) setIsCodeRefused(true);
    },
  );
  const form = useForm<PasswordValues>({
    defaultValues: { password: '', confirmPassword: '' },
    mode: 'onTouched',
    resolver: RecoverPasswordValidationValidationSchema,
  });
  useAlertWithoutAnswer(errorSendOTPBody);

  const resetWith = async (otpCode: string): Promise<void> => {
    // The password can be read even while its fields are off the screen, as react-hook-form keeps
    // the values of unmounted inputs by default.
    if (!(await recoverPass({ accountNumber, newPassword: form.getValues('password'), otpCode }))) return;
    dispatch(setOTPCode(''));
    onSuccess?.();
  };

  const submit = useSubmit(form, async ({ password }) => {
    if (!isAlertPassword) return resetWith(storedCode);
    const isSent = await sendOTPBody({ accountNumber });
    // The member may have left while the code was being sent; navigating then would pull them back
    // into the flow.
    if (isSent && navigation.isFocused())
      navigation.navigate(RecoverDataNavigatorViews.OTPCode, {
        accountNumber,
        isAlertPassword,
        isRecoverNIP: false,
        origin,
        password,
      });
  });

  return {
    code: {
      error,
      isLoading,
      // The refused code in the store is left alone here, as onSubmit below uses the one typed
      // into this step.
      onResend: () => sendOTPBody({ accountNumber }),
      onSubmit: ({ codeOTP }: { codeOTP: string }) => resetWith(codeOTP),
    },
    form,
    isCodeRefused,
    isLoading: isLoading || isLoadingSendOTPBody,
    isSuccess,
    isUnconfirmed,
    submit,
  };
}
