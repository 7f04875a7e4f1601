import { dateLabel } from '@/core/dates/wallClock';
import { readState } from '@/core/store/access';
import { ContactabilityStep } from '@/member/consent/consentBody';
import { recordConsent } from '@/member/consent/useContactability';

/** Tells the consent service how the two switches stand, and since when. */
export function recordPushConsents(): void {
  const { notificationSalesAndOffersPush, notificationTripUpdatePush } = readState().appFunctionsSlice;
  for (const [step, { dateTimeChange, value }] of [
    [ContactabilityStep.NotificationCenterOps, notificationTripUpdatePush],
    [ContactabilityStep.NotificationCenterComm, notificationSalesAndOffersPush],
  ] as const) {
    const since = dateTimeChange || Date.now();
    recordConsent({
      step,
      notidication: {
        consentimientoPush: value,
        fechaHoraUTCPush: dateLabel(since, 'YYYY-MM-DDTHH:mm:ss'),
        horaAceptacionPush: dateLabel(since, 'HH:mm:ss'),
      },
    });
  }
}
