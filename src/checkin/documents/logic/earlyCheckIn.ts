import { useForm } from 'react-hook-form';
import { formResolver } from '@/core/validation/fieldRule';
import { emailBookingValidationsOptional } from '@/core/validation/travelerRules';

/** The two opt-ins of an early check-in. It is a hook: import it under a name that starts with "use". */
// Kept, though nothing uses it yet.
export function EarlyCheckInModalController() {
  const formMethods = useForm({
    defaultValues: { addAppleWallet: false, notifyBoardingPassReady: false },
    mode: 'all',
  });
  return { formMethods };
}

/** The rules of the addresses that hear of a boarding pass, all of them optional. */
export const emailsValidation = () => ({
  email1: emailBookingValidationsOptional,
  email2: emailBookingValidationsOptional,
  email3: emailBookingValidationsOptional,
  email4: emailBookingValidationsOptional,
});

/** The addresses that hear of a boarding pass. */
// Kept, though nothing uses it yet.
export const editEmailsFormModalSchema = () =>
  formResolver<Record<keyof ReturnType<typeof emailsValidation>, string>>(emailsValidation());
