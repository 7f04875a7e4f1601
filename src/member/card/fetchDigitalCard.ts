/*
 * Reads the member's digital card from the profile service and tells telemetry about it.
 * `readDigitalCard` runs the request through `readAsMember`, then passes the card to session
 * replay, analytics and surveys before returning it to the caller, which does any caching itself.
 */
import { BASEURL, MiddleURL, Services } from '@/core/config/urls';
import { service } from '@/core/requests/service';
import { aCode, aRecord, aRecordWithAny, aText, maybe } from '@/core/validation/expected';
import { logUserProperties } from '@/telemetry/analytics/userProperties';
import { setCobrandPropertiesFullStory } from '@/telemetry/replayIdentity';
import { Services as Groups, setCustomParameters } from '@/telemetry/surveys/feedback';
import type { AsMember } from '../profile/asMember';
import { isLoggedInAs, readAsMember } from '../profile/asMember';
import type { DigitalCardAnswer } from './DigitalCard';

/**
 * The view model enables its query only for an account number that passes this, exactly eleven
 * characters long.
 */
export const fetchDigitalCardRequestPropsSchema = aRecord({ accountNumber: aText.length(11) });

const getDigitalCard = service<AsMember, DigitalCardAnswer>({
  name: 'DigitalCard',
  family: BASEURL.PROFILE,
  method: 'GET',
  path: `${MiddleURL.UC}${Services.DIGITALCARD}`,
  query: ({ accountNumber }) => ({ accountNumber }),
  headers: ({ token }) => ({ flow: 'profile', pos: 'app', token }),
  expects: aRecordWithAny(
    { cobrands: aText, qrCodeData: aCode, tier: aText },
    { memberSince: maybe(aCode), name: maybe(aText), validThrough: maybe(aText) },
  ),
  event: {
    recorder: 'profile',
    // An event needs a status and a readable answer, so a request that ends without any status
    // records nothing.
    when: ({ isUnreadable, status }) => status !== undefined && !isUnreadable,
    bodyRQ: ({ accountNumber }, _body, { url }) => ({ accountNumber, url }),
  },
});

export async function readDigitalCard(accountNumber: string): Promise<DigitalCardAnswer> {
  const card = await readAsMember(accountNumber, getDigitalCard, { message: 'Token no disponible' });
  // Another member may have logged in while the request ran. The card still goes back to the
  // caller, but it must not be attached to the new member's telemetry.
  if (isLoggedInAs(accountNumber)) {
    if (card.cobrands) setCobrandPropertiesFullStory(card.cobrands);
    logUserProperties('digitalCard', card);
    setCustomParameters(card, Groups.DIGITAL_CARD);
  }
  return card;
}

/** A read that nothing keeps; screens take `useDigitalCardViewModel`. */
// Kept, though nothing uses it yet.
export const useFetchDigitalCard = (accountNumber?: string) => ({
  fetchDigitalCard: async () => (accountNumber ? readDigitalCard(accountNumber) : undefined),
});
