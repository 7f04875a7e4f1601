/*
 * Draws the step that asks for a member number and checks what is typed by a single rule. The form
 * belongs to the caller, which also supplies the button's press handler and loading state;
 * RecoverForm does so and sends the code from there. The step keeps no state of its own, so the
 * typed number does not depend on it.
 */
import type { UseFormReturn } from 'react-hook-form';
import { FormProvider } from 'react-hook-form';
import { validateFFN } from '@/core/validation/accountRules';
import { formResolver } from '@/core/validation/fieldRule';
import type { AppButtonProps } from '@/design-system/components/buttons/AppButton';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { Input } from '@/design-system/components/forms/Input';
import { Step } from '../steps/Step';
import { useForgottenNumber } from './useForgottenNumber';

export interface AccountNumberValues {
  accountNumber: string;
}

export const RecoverWithAccountNumberValidationSchema = formResolver<AccountNumberValues>({
  accountNumber: validateFFN,
});

/** The first question of a forgotten password: whose it is. */
export function AccountNumberStep({
  form,
  ...action
}: AppButtonProps & { form: UseFormReturn<AccountNumberValues> }) {
  const findNumber = useForgottenNumber();
  // The button props go through to the Step, but copyID is set after the spread, so one given by a
  // caller is overridden.
  return (
    <Step
      heading="ZQR_RECOVER_PASSWORD_WHOSE"
      intro="ZQR_RECOVER_PASSWORD_WHOSE_DESC"
      action={{ ...action, copyID: 'ZQR_OTP_CODE_SEND' }}
    >
      <FormProvider {...form}>
        <Input
          name="accountNumber"
          copyID="ZQR_RECOVER_MEMBER_NUMBER"
          type="number"
          autoComplete="username"
          isRemoveSpaces
          onSubmitEditing={action.onPress}
        />
        {/* Who logs in by email may never have known it. */}
        <AppButton appearance="text" copyID="ZQR_LOG_IN_FORGOT_NUMBER" onPress={findNumber} />
      </FormProvider>
    </Step>
  );
}
