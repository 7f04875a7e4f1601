import { dateLabel } from '@/core/dates/wallClock';
import { isRefusal } from '@/core/requests/failure';
import { getStore, readState } from '@/core/store/access';
import { ContactabilityStep } from '@/member/consent/consentBody';
import { saveContactability } from '@/member/consent/useContactability';
import { atNextChance } from '@/platform/nextChance';
import type { PushConsent } from '../../store/appFunctionsSlice';
import { setUnsent } from '../../store/notificationChannelsSlice';

/** A switch as the service takes it, by its own word for the channel. */
function fieldsOf<Name extends string>(name: Name, { dateTimeChange, value }: PushConsent) {
  const since = dateTimeChange || Date.now();
  return {
    [`consentimiento${name}`]: value,
    [`fechaHoraUTC${name}`]: dateLabel(since, 'YYYY-MM-DDTHH:mm:ss'),
    [`horaAceptacion${name}`]: dateLabel(since, 'HH:mm:ss'),
  } as Record<`consentimiento${Name}`, boolean> &
    Record<`fechaHoraUTC${Name}` | `horaAceptacion${Name}`, string>;
}

let callOffRetry = (): void => undefined;

/** Sends again what did not get through, unless its member has logged out since. */
export const recordUnsentConsents = (): void => {
  if (readState().notificationChannelsSlice.isUnsent) recordPushConsents();
};

/**
 * Tells the consent service how the switches stand, since when, and where the traveller can be reached. Without an
 * answer it does so again later: whoever has said no would go on getting messages.
 */
export async function recordPushConsents(): Promise<void> {
  const { appFunctionsSlice, notificationChannelsSlice } = readState();
  const { consents, email, phone, phoneCode } = notificationChannelsSlice;
  const reachedAt = {
    ...(email && { correo: email }),
    ...(phone && { codigoTelefonoPais: phoneCode, telefono: phone }),
  };
  const steps = [
    [
      ContactabilityStep.NotificationCenterOps,
      appFunctionsSlice.notificationTripUpdatePush,
      {
        Email: consents.TripUpdateEmail,
        SMS: consents.TripUpdateSMS,
        Whatsapp: consents.TripUpdateWhatsapp,
      },
    ],
    [
      ContactabilityStep.NotificationCenterComm,
      appFunctionsSlice.notificationSalesAndOffersPush,
      { Email: consents.SalesOffersEmail, SMS: consents.SalesOffersSMS, Whatsapp: undefined },
    ],
  ] as const;
  const records = steps.map(([step, push, { Email, SMS, Whatsapp }]) =>
    saveContactability({
      step,
      notidication: {
        ...fieldsOf('Push', push),
        ...(Email && fieldsOf('Correo', Email)),
        ...(SMS && fieldsOf('SMS', SMS)),
        ...(Whatsapp && fieldsOf('Whatsapp', Whatsapp)),
      },
      reachedAt: Object.keys(reachedAt).length > 0 ? reachedAt : undefined,
    }),
  );
  const results = await Promise.allSettled(records);
  const isUnsent = results.some((result) => result.status === 'rejected' && !isRefusal(result.reason));
  getStore().dispatch(setUnsent(isUnsent));
  callOffRetry();
  if (isUnsent) callOffRetry = atNextChance(recordUnsentConsents);
}
