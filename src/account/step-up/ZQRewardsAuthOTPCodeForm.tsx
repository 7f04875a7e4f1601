/*
 * Shows the modal in which a member types the one-time code for a risky login. The container hands
 * the form two ways to show a toast: the provider around the form serves messages within the
 * modal, while `parentAddToast` reaches the screen below. The controller holds the form, the
 * requests and the countdown; the markup here only reflects them.
 */
import { FormProvider, useFormState } from 'react-hook-form';
import type { ModalProps } from '@/core/navigation/registry';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { Screen } from '@/design-system/components/containers/Screen';
import { Failure } from '@/design-system/components/errors/Failure';
import { Input } from '@/design-system/components/forms/Input';
import { fsClassValues } from '@/design-system/components/testing/sessionReplay';
import { ToastsNotificationsProvider } from '@/design-system/components/toasts/ToastsNotificationsProvider';
import { useToast } from '@/design-system/components/toasts/useToast';
import { AccountHeader } from '../AccountPage';
import { Step } from '../steps/Step';
import type { StepUpProps } from './useEnrollmentOTPCodeController';
import { useEnrollmentOTPCodeController } from './useEnrollmentOTPCodeController';

/** The step-up, with toasts of its own: on a phone a modal covers those of the app. */
export function ZQRewardsAuthOTPCodeFormContainer({ userData }: ModalProps<'ZQR_REWARDS_OTP'>) {
  // Has to be read here, above the new provider: the same hook called inside the form would give
  // the modal's own toasts, which go away with it.
  const { addToast } = useToast();
  return (
    <ToastsNotificationsProvider>
      <ZQRewardsAuthOTPCodeForm parentAddToast={addToast} userData={userData} />
    </ToastsNotificationsProvider>
  );
}

/** Shows just enough of an e-mail address for its owner to know it. */
const hinted = (email: string): string => email.replace(/^(.)[^@]*/, '$1•••');

/** Asks for the one-time code that lets a risky login through. */
function ZQRewardsAuthOTPCodeForm(props: StepUpProps) {
  const { formMethods, hasNoCode, isSending, onSubmit, remaining, resend } =
    useEnrollmentOTPCodeController(props);
  const { isSubmitting } = useFormState({ control: formMethods.control });
  const email = hinted(props.userData.email);
  return (
    <FormProvider {...formMethods}>
      <Screen>
        <AccountHeader isModal showCross showBackButton={false} title="ZQR_THREATMETRIX_CODE_TITLE" />
        <Step
          heading="ZQR_THREATMETRIX_CODE_HEADING"
          intro={email ? 'ZQR_THREATMETRIX_CODE_TEXT' : 'ZQR_THREATMETRIX_CODE_TEXT_PLAIN'}
          typed={{ email }}
          action={{ copyID: 'ZQR_THREATMETRIX_CODE_VERIFY', isLoading: isSubmitting, onPress: onSubmit }}
        >
          <Input
            name="codeOTP"
            type="number"
            copyID="ZQR_THREATMETRIX_CODE_LABEL"
            autoComplete="one-time-code"
            textContentType="oneTimeCode"
            enterKeyHint="go"
            isRemoveSpaces
            maxLength={8}
            fsClass={fsClassValues.fsExclude}
            onSubmitEditing={onSubmit}
          />
          {hasNoCode && <Failure text="ZQR_THREATMETRIX_CODE_NOT_SENT" paddingText={2} />}
          <AppButton
            appearance="text"
            copyID={remaining === null ? 'ZQR_THREATMETRIX_CODE_RESEND' : 'ZQR_THREATMETRIX_CODE_RESEND_IN'}
            copyIDOptions={{ seconds: remaining ?? 0 }}
            isDisabled={remaining !== null || isSending}
            onPress={resend}
          />
        </Step>
      </Screen>
    </FormProvider>
  );
}
