import type { FFNAssociation } from '@/reservation/services/fetchAddFFNumber';
import type { EnrollmentValues } from './enrollmentForm';
import type { QuickValues } from './quickForm';
import type { NewAccount } from './services';

/** The trip from which somebody came to join: it gets the new number, if they are on it. */
export interface FromTrip {
  reservation?: Pick<FFNAssociation, 'pnr'>;
}

/** The one-step form, on its way to the code. */
export interface OneStepSignUp extends FromTrip {
  values: EnrollmentValues;
  /** Empties the form. */
  onSignedUp: () => void;
  /** Opens the form again, where it does not lie behind the code screen. */
  onBack?: () => void;
}

export interface SignUpConfirmationParams extends NewAccount {
  /** The new member's place on a trip. */
  reservation?: Pick<FFNAssociation, 'passengerNameNumber' | 'pnr'>;
  accountPassword: string;
  name: string;
}

declare module '@/core/navigation/params' {
  interface AuthenticationParams {
    QuickSignUp: FromTrip | undefined;
    EnrollmentOTPCode: OneStepSignUp | { accountNumber: string; nextPage: 'RecoverPassword' };
    EnrollmentOTPCodeNew: FromTrip & { data: QuickValues };
    SignUpConfirmation: SignUpConfirmationParams;
    RecoverWithAccountNumber: undefined;
  }
}
