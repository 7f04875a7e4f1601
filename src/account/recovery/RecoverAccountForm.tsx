/*
 * Sends a birth date and an email to recover a forgotten member number, then shows the outcome in
 * a second modal laid over the form. The controller turns success and failure alike into one
 * result object, which picks the texts shown and how far closing goes back: past the form after
 * success, to the form after a failure. The modal's closeModal and the button of the result share
 * one close function, so both obey the same guard against closing twice.
 */
import { useRef } from 'react';
import { FormProvider, useForm } from 'react-hook-form';
import { goBack } from '@/core/navigation/leaveScreen';
import { ModalCatalog } from '@/core/navigation/modals';
import { useNavigation } from '@/core/navigation/navigation';
import { RootStackScreens } from '@/core/navigation/routes';
import { isRefusal } from '@/core/requests/failure';
import { dateOfBirthRecoverAccountValidations } from '@/core/validation/dateRules';
import { formResolver } from '@/core/validation/fieldRule';
import { emailValidations } from '@/core/validation/travelerRules';
import { Input } from '@/design-system/components/forms/Input';
import { useSubmit } from '@/design-system/components/forms/useSubmit';
import { BirthDateField } from '../steps/BirthDateField';
import { Ending, Fields, Step } from '../steps/Step';
import type { RecoverAccountPayload } from './recoverAccount';
import { useRecoverAccountViewModel } from './recoverAccount';

export const RecoverAccountSchema = formResolver<RecoverAccountPayload>({
  birthDate: dateOfBirthRecoverAccountValidations,
  email: emailValidations,
});

/** Asks for a forgotten member number, within a modal. */
export function RecoverAccountForm() {
  const { formMethods, handleRecoverAccountContinue, isLoading } = useRecoverAccountFormController();
  return (
    <Step
      heading="ZQR_RECOVER_ACCOUNT_TITLE"
      intro="ZQR_RECOVER_ACCOUNT_DESC"
      action={{ copyID: 'ZQR_RECOVER_ACCOUNT_SEND', isLoading, onPress: handleRecoverAccountContinue }}
    >
      <FormProvider {...formMethods}>
        <Fields>
          <BirthDateField name="birthDate" />
          <Input name="email" copyID="ZQR_ACCOUNT_EMAIL" onSubmitEditing={handleRecoverAccountContinue} />
        </Fields>
      </FormProvider>
    </Step>
  );
}

export function useRecoverAccountFormController() {
  const navigation = useNavigation();
  const { handleRecoverAccount, isLoading } = useRecoverAccountViewModel();
  // A ref and not state, since close has to see the change at once, before another render.
  const isResultOpen = useRef(false);
  // Checks run on change and on blur, but an error waits 600 ms before it appears, so a half-typed
  // value is not marked at once.
  const formMethods = useForm<RecoverAccountPayload>({
    defaultValues: { birthDate: '', email: '' },
    mode: 'all',
    delayError: 600,
    resolver: RecoverAccountSchema,
  });

  const handleRecoverAccountContinue = useSubmit(formMethods, async ({ birthDate, email }) => {
    // The date is turned round for the request: 31/12/1990 becomes 1990-12-31. Both outcomes
    // resolve to a value, so a failed request still goes on to the result modal.
    const result = await handleRecoverAccount({
      birthDate: birthDate.split('/').reverse().join('-'),
      email,
    }).then(
      () => ({ isSuccess: true }),
      (error) => ({ isSuccess: false, isUnknown: isRefusal(error) }),
    );
    // Whoever left the form while the request ran gets no result pushed over the screen they are
    // on now.
    if (!navigation.isFocused()) return;
    isResultOpen.current = true;
    const close = (): void => {
      // The second of two quick presses would close what lies below too.
      if (!isResultOpen.current) return;
      isResultOpen.current = false;
      // Two screens go, the result and the form's own modal; after a failure the form has to stay.
      if (result.isSuccess) navigation.pop(2);
      else goBack(navigation);
    };
    // Pushed, so that after a failure the form is still there to be put right.
    navigation.push(RootStackScreens.MODAL, {
      type: ModalCatalog.MODAL_PROFILE,
      title: 'ZQR_LOG_IN_HELP',
      closeModal: close,
      children: <RecoverAccountStatus {...result} onCloseModal={close} />,
    });
  });

  return { formMethods, handleRecoverAccountContinue, handleSubmit: formMethods.handleSubmit, isLoading };
}

interface RecoverAccountStatusProps {
  isSuccess: boolean;
  /** The service knows no such member; after any other failure it could not be asked. */
  isUnknown?: boolean;
  onCloseModal: () => void;
}

export function RecoverAccountStatus({ isSuccess, isUnknown, onCloseModal }: RecoverAccountStatusProps) {
  // After success isUnknown is undefined, which does no harm: this text is then not used.
  const failure = isUnknown ? 'ZQR_RECOVER_ACCOUNT_UNKNOWN_DESC' : 'GENERAL_ERROR_GENERAL_MESSAGE';
  return (
    <Ending
      isSuccess={isSuccess}
      heading={isSuccess ? 'ZQR_RECOVER_ACCOUNT_SENT' : 'ZQR_RECOVER_ACCOUNT_FAILED'}
      intro={isSuccess ? 'ZQR_RECOVER_ACCOUNT_SENT_DESC' : failure}
      action={{
        copyID: isSuccess ? 'GENERAL_DONE_ALERT' : 'GENERAL_ERROR_BUTTON_TRY',
        onPress: onCloseModal,
      }}
    />
  );
}
