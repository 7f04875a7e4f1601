/*
 * Takes a member number and opens the screen for the one-time code, with the new password to
 * follow. The controller hook holds the form, watches its one field and hands the value to the
 * navigation hook, so the component has only the step to draw. No request goes out from here: the
 * number travels as a route parameter.
 */
import { useForm, useFormState, useWatch } from 'react-hook-form';
import { useNavigation } from '@/core/navigation/navigation';
import type { AuthenticationParams } from '@/core/navigation/params';
import { AuthenticationNavigatorViews, RecoverDataNavigatorViews } from '@/core/navigation/routes';
import { useSubmit } from '@/design-system/components/forms/useSubmit';
import { transformAccountNumber } from '@/member/session/accountNumber';
import { AccountScreen } from '../steps/AccountScreen';
import type { AccountNumberValues } from './AccountNumberStep';
import { AccountNumberStep, RecoverWithAccountNumberValidationSchema } from './AccountNumberStep';

/** A forgotten password, on the Profile tab. */
export function RecoverWithAccountNumberView() {
  return (
    <AccountScreen
      title="ZQR_PERSONAL_DATA_RESETPASSWORD"
      screen={AuthenticationNavigatorViews.RECOVER_WITH_ACCOUNT_NUMBER}
      view="recoverwithaccountnumberview"
    >
      <RecoverWithAccountNumberForm />
    </AccountScreen>
  );
}

export function RecoverWithAccountNumberForm() {
  const { formMethods, isBtnDisabled, onSubmit } = useRecoverWithAccountNumberFormController();
  return <AccountNumberStep form={formMethods} isDisabled={isBtnDisabled} onPress={onSubmit} />;
}

export function useRecoverWithAccountNumberFormController() {
  const formMethods = useForm<AccountNumberValues>({
    defaultValues: { accountNumber: '' },
    mode: 'all',
    delayError: 600,
    resolver: RecoverWithAccountNumberValidationSchema,
  });
  const { control, reset } = formMethods;
  const { isValid } = useFormState({ control });
  const accountNumber = useWatch({ control, name: 'accountNumber' });
  const { onSubmit } = useHandleRecoverZQR({ accountNumber, reset });
  // The submitted values are not used: onSubmit reads the number that useWatch gave to the latest
  // render.
  return { formMethods, isBtnDisabled: !isValid, onSubmit: useSubmit(formMethods, async () => onSubmit()) };
}

export function useHandleRecoverZQR({ accountNumber, reset }: AccountNumberValues & { reset: () => void }) {
  const navigation = useNavigation<AuthenticationParams>();
  const onSubmit = (): void => {
    // nextPage tells the code screen where to go afterwards, so that screen need not know which
    // recovery it serves.
    navigation.navigate(AuthenticationNavigatorViews.ENROLLMENT_OTP_CODE, {
      accountNumber: transformAccountNumber(accountNumber),
      nextPage: RecoverDataNavigatorViews.RecoverPassword,
    });
    // The route parameters are built before this, so emptying the field takes nothing from the
    // next screen. Whoever comes back finds the field empty.
    reset();
  };
  return { onSubmit };
}
