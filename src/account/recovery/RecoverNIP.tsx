/*
 * Sets a new PIN with the code that OTPCodeForm put in the store beforehand. The form sends the
 * session's account, the PIN and that code in one request; on success it clears the code and swaps
 * itself for an ending. Success is held twice: the view model's flag picks what the form draws,
 * and the screen's own state, set through setIsSuccess, takes away the back button.
 */
import { useState } from 'react';
import { FormProvider, useForm } from 'react-hook-form';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useNavigation } from '@/core/navigation/navigation';
import type { ProfileParams } from '@/core/navigation/params';
import { ProfileScreens } from '@/core/navigation/routes';
import { useNoWayBack } from '@/core/navigation/useNoWayBack';
import { isRefusal } from '@/core/requests/failure';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { pinConfirmValidations, pinValidation } from '@/core/validation/accountRules';
import { formResolver } from '@/core/validation/fieldRule';
import { useSubmit } from '@/design-system/components/forms/useSubmit';
import { useSessionToken } from '@/member/session/useSessionToken';
import { setOTPCode } from '@/member/store/profileSlice';
import { AccountScreen } from '../steps/AccountScreen';
import { NewSecretField, SecretInput } from '../steps/NewSecretField';
import { Ending, Fields, Step, Unconfirmed } from '../steps/Step';
import { useAlertWithoutAnswer, useRecoverNipOTPWithBack } from './viewModels';

interface PinValues {
  nip: string;
  /**
   * Serves the resolver; the submit handler passes on nip alone.
   */
  confirmNip: string;
}

export const nipValidationSchema = formResolver<PinValues>({
  nip: pinValidation,
  confirmNip: pinConfirmValidations,
});

/** The new PIN of a member who has typed the code. */
export function RecoverNIP({ route }: ScreenProps<ProfileParams, 'RecoverNIP'>) {
  const [isSuccess, setIsSuccess] = useState(false);
  return (
    <AccountScreen
      title="ZQR_LOGIN_INFO_RECOVER_PIN_OPTION"
      screen={ProfileScreens.RecoverNIP}
      view="recovernipview"
      showBackButton={!isSuccess}
    >
      <RecoverNIPForm customGoBack={route.params?.customGoBack} setIsSuccess={setIsSuccess} />
    </AccountScreen>
  );
}

interface RecoverNIPFormProps {
  /**
   * Handed on by OTPCodeForm through the route's parameters and run when the member leaves the
   * ending.
   */
  customGoBack?: () => void;
  setIsSuccess: (isSuccess: boolean) => void;
}

export function RecoverNIPForm({ customGoBack, setIsSuccess }: RecoverNIPFormProps) {
  const dispatch = useAppDispatch();
  const { account: accountNumber } = useSessionToken();
  // Has to be stored before this screen opens: OTPCodeForm dispatches it just before navigating
  // here.
  const otpCode = useAppSelector((state) => state.profileSlice.otpCode);
  const { error, isLoading, isSuccess, verifyNIP } = useRecoverNipOTPWithBack();
  const form = useForm<PinValues>({
    defaultValues: { nip: '', confirmNip: '' },
    mode: 'onTouched',
    resolver: nipValidationSchema,
  });
  useAlertWithoutAnswer(error);

  const submit = useSubmit(form, async ({ nip }) => {
    // After a failure the code stays in the store, so that pressing the button again can send it
    // with the PIN then typed. It is cleared once the change has gone through.
    if (!(await verifyNIP({ accountNumber, newNip: nip, otpCode }))) return;
    dispatch(setOTPCode(''));
    setIsSuccess(true);
  });

  // Stands below the hooks, since React needs them called in the same order at every render.
  if (isSuccess) return <PinChanged customGoBack={customGoBack} />;
  return (
    <Step
      heading="ZQR_RECOVER_PIN_CHOOSE"
      action={{ copyID: 'ZQR_RECOVER_PIN_SAVE', isLoading, onPress: submit }}
    >
      <FormProvider {...form}>
        <Fields>
          <NewSecretField name="nip" copyID="ZQR_RECOVER_PIN_NEW" />
          <SecretInput name="confirmNip" copyID="ZQR_RECOVER_PIN_CONFIRM" isPin onSubmitEditing={submit} />
        </Fields>
      </FormProvider>
      {error && !isRefusal(error) && <Unconfirmed copyID="ZQR_RECOVER_PIN_NOT_CONFIRMED" />}
    </Step>
  );
}

function PinChanged({ customGoBack }: Pick<RecoverNIPFormProps, 'customGoBack'>) {
  const navigation = useNavigation();
  // Behind this screen lies a code that is used up.
  const leave = useNoWayBack(() => {
    // First back to the bottom screen of the stack, then the opener's own step, if one was given.
    navigation.popToTop();
    customGoBack?.();
  });
  return (
    <Ending
      heading="ZQR_RECOVER_PIN_DONE"
      intro="ZQR_RECOVER_PIN_DONE_DESC"
      action={{ copyID: 'GENERAL_DONE_ALERT', onPress: leave }}
    />
  );
}
