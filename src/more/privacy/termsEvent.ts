/*
 * Sends one monitoring event with the sharing decision, the account number and the onboarding flag
 * as text.
 */
import { recordCustomEvent } from '@/telemetry/monitoring';

interface TermsEvent {
  accountNumber?: string;
  /**
   * Carries the answer, 'true' or 'false', and is sent as shareInformation.
   */
  eventType?: string;
  isOnboarding?: boolean;
}

/** Records what the traveller decided about sharing usage data. */
export const termsAndConditionsEvent = ({
  accountNumber = '',
  eventType = '',
  isOnboarding = false,
}: TermsEvent): void =>
  recordCustomEvent('termsAndConditions', 'termsAndConditions', {
    accountNumber,
    isOnboarding: String(isOnboarding),
    shareInformation: eventType,
  });
