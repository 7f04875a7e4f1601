import { BASEURL } from '@/core/config/urls';
import { translate } from '@/core/copy/translate';
import { commonHeaders, createTransactionId } from '@/core/requests/conventions';
import { service } from '@/core/requests/service';
import { readState } from '@/core/store/access';
import { aSuccess } from '@/core/validation/expected';
import type { Consent, ConsentBody } from './consentBody';
import { contactabilityTransformer } from './consentBody';
import { readPushIdentity } from './marketingCloud';

const saveRequest = service<{ body: ConsentBody; transactionId: string }>({
  name: 'contactability',
  family: BASEURL.MYTRIPS,
  method: 'POST',
  path: 'tc/contactability/saveRequest',
  headers: ({ transactionId }) => ({ ...commonHeaders(), 'x-transactionId': transactionId }),
  body: ({ body }) => body,
  expects: aSuccess,
  event: {
    recorder: 'irops',
    when: ({ status }) => status !== undefined,
    transactionId: ({ transactionId }) => transactionId,
  },
});

export const fetchContactability = (body: ConsentBody, transactionId: string) =>
  saveRequest({ body, transactionId });

/** Tells the airline that the traveller has accepted its terms at this step, and how they can be reached. */
export async function saveContactability(consent: Consent): Promise<unknown> {
  const profileData = consent.profileData ?? readState().profileSlice.profileData;
  const { deviceId, pushToken } = await readPushIdentity();
  const body = contactabilityTransformer.toApiModel(Date.now(), {
    ...consent,
    profileData,
    deviceID: deviceId,
    token: pushToken,
    translation: translate,
  });
  return fetchContactability(body, consent.currentFlight?.transactionId || createTransactionId());
}

/** `saveContactability` for a flow that must neither wait for the record nor hear of its failure. */
export const recordConsent = (consent: Consent): void =>
  void saveContactability(consent).catch(() => undefined);

/** For a component that waits for the record; others take `recordConsent`. */
// Kept, though nothing uses it yet.
export const useContactability = () => ({ saveContactability });
