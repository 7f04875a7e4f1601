import { useForm } from 'react-hook-form';
import { formResolver } from '@/core/validation/fieldRule';
import { emailPayAndReviewValidations } from '@/core/validation/travelerRules';

/** The two opt-ins of an early check-in. It is a hook: import it under a name that starts with "use". */
export function EarlyCheckInModalController() {
  const formMethods = useForm({
    defaultValues: { addAppleWallet: false, notifyBoardingPassReady: false },
    mode: 'all',
  });
  return { formMethods };
}

export const emailsValidation = () => ({
  email1: emailPayAndReviewValidations,
  email2: emailPayAndReviewValidations,
  email3: emailPayAndReviewValidations,
  email4: emailPayAndReviewValidations,
});

/** The addresses that hear of a boarding pass. */
export const editEmailsFormModalSchema = () =>
  formResolver<Record<keyof ReturnType<typeof emailsValidation>, string>>(emailsValidation());
