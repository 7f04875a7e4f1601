import { dateLabel } from '@/core/dates/wallClock';
import { readState } from '@/core/store/access';
import { ContactabilityStep } from '@/member/consent/consentBody';
import { recordConsent } from '@/member/consent/useContactability';
import type { PushConsent } from '../../store/appFunctionsSlice';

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

/** Tells the consent service how the switches stand, since when, and where the traveller can be reached. */
export function recordPushConsents(): void {
  const { appFunctionsSlice, notificationChannelsSlice } = readState();
  const { consents, email, phone, phoneCode } = notificationChannelsSlice;
  const reachedAt = {
    ...(email && { correo: email }),
    ...(phone && { codigoTelefonoPais: phoneCode, telefono: phone }),
  };
  for (const [step, push, { Email, SMS, Whatsapp }] of [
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
  ] as const) {
    recordConsent({
      step,
      notidication: {
        ...fieldsOf('Push', push),
        ...(Email && fieldsOf('Correo', Email)),
        ...(SMS && fieldsOf('SMS', SMS)),
        ...(Whatsapp && fieldsOf('Whatsapp', Whatsapp)),
      },
      reachedAt: Object.keys(reachedAt).length > 0 ? reachedAt : undefined,
    });
  }
}
