import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { dayjs } from '@/core/dates/language';
import { readState } from '@/core/store/access';
import { ContactabilityStep } from '@/member/consent/consentBody';
import { recordConsent } from '@/member/consent/useContactability';

const STEPS = [
  ['notificationTripUpdatePush', ContactabilityStep.NotificationCenterOps],
  ['notificationSalesAndOffersPush', ContactabilityStep.NotificationCenterComm],
] as const;

function sendConsents(): void {
  for (const [consent, step] of STEPS) {
    const { dateTimeChange, value } = readState().appFunctionsSlice[consent];
    // The phone's own time, whatever the field is called.
    const changed = dayjs(dateTimeChange);
    const notidication = {
      consentimientoPush: value,
      fechaHoraUTCPush: changed.format('YYYY-MM-DDTHH:mm:ss'),
      horaAceptacionPush: changed.format('HH:mm:ss'),
    };
    recordConsent({ notidication, step });
  }
}

/** Tells the airline both consents as they are stored, once each time that the screen is left. */
export function useConsentRecords(): void {
  const isFocused = useIsFocused();
  useEffect(() => (isFocused ? sendConsents : undefined), [isFocused]);
}
