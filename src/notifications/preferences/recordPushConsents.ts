import { dateLabel } from '@/core/dates/wallClock';
import { isRefusal } from '@/core/requests/failure';
import { getStore, readState } from '@/core/store/access';
import { ContactabilityStep } from '@/member/consent/consentBody';
import { saveContactability } from '@/member/consent/useContactability';
import type { PushConsent } from '../store/appFunctionsSlice';
import { setUnsent } from '../store/notificationChannelsSlice';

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

/** One message at a time, as the airline keeps what reaches it last. */
let lastMessage: Promise<void> = Promise.resolve();

const enqueue = (isLastTry: boolean): void => {
  lastMessage = lastMessage
    .then(() => send(isLastTry))
    .catch((error) => console.warn('The notification choices were not sent', error));
};

/** Tells the consent service how the switches stand, since when, and where the traveller can be reached. */
export function recordPushConsents(): void {
  getStore().dispatch(setUnsent(true));
  enqueue(false);
}

/**
 * For the start of the app: sends once more what got no answer before, as whoever has said no would go on getting
 * messages, and then leaves it at that.
 */
export const repeatUnsentConsents = (): void => enqueue(true);

async function send(isLastTry: boolean): Promise<void> {
  const { appFunctionsSlice, notificationChannelsSlice, profileSlice } = readState();
  if (!notificationChannelsSlice.isUnsent) return;
  // The records name the member, who is known only once the profile has come.
  if (profileSlice.isLogeedIn && !profileSlice.profileData) return;
  if (isLastTry) getStore().dispatch(setUnsent(false));
  const results = await Promise.allSettled(recordsOf(appFunctionsSlice, notificationChannelsSlice));
  if (results.some((result) => result.status === 'rejected' && !isRefusal(result.reason))) return;
  const now = readState();
  const isLatest =
    now.appFunctionsSlice === appFunctionsSlice &&
    now.notificationChannelsSlice === notificationChannelsSlice;
  if (isLatest) getStore().dispatch(setUnsent(false));
}

function recordsOf(
  pushes: ReturnType<typeof readState>['appFunctionsSlice'],
  { consents, email, phone, phoneCode }: ReturnType<typeof readState>['notificationChannelsSlice'],
): Promise<unknown>[] {
  const reachedAt = {
    ...(email && { correo: email }),
    ...(phone && { codigoTelefonoPais: phoneCode, telefono: phone }),
  };
  const steps = [
    [
      ContactabilityStep.NotificationCenterOps,
      pushes.notificationTripUpdatePush,
      {
        Email: consents.TripUpdateEmail,
        SMS: consents.TripUpdateSMS,
        Whatsapp: consents.TripUpdateWhatsapp,
      },
    ],
    [
      ContactabilityStep.NotificationCenterComm,
      pushes.notificationSalesAndOffersPush,
      { Email: consents.SalesOffersEmail, SMS: consents.SalesOffersSMS, Whatsapp: undefined },
    ],
  ] as const;
  return steps.map(([step, push, { Email, SMS, Whatsapp }]) =>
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
}
