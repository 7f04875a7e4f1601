/*
 * Answers a member's requests to put the membership card into a wallet: a pass file for Apple, a
 * page address as plain text for Google, and an empty record for the token request. `ofMember`
 * wraps the handlers, so that they run only once the session has been checked against the account
 * number in the body.
 */
import type { WalletCard } from '@/profile/wallet/useWalletProfileViewModel';
import { pageUrl } from '../content/pages';
import { isSignedIn } from '../members/sessions';
import type { Call, Endpoint } from '../service';
import { fieldsOf, refuse, succeeded } from '../service';
import { passFile } from './passFile';

const ofMember = (
  service: string,
  path: string,
  handle: (card: Partial<WalletCard>, call: Call) => Response,
): Endpoint => ({
  service,
  family: 'PROFILE',
  method: 'POST',
  path,
  // A body without an account number is checked with the empty text, so leaving it out doesn't
  // skip the check.
  handle: (call) => {
    const card = fieldsOf<WalletCard>(call);
    return isSignedIn(call, card.accountNumber ?? '') ? handle(card, call) : refuse(401, 'UNAUTHORIZED');
  },
});

export const memberCardEndpoints: Endpoint[] = [
  ofMember('appleWalletPass', 'uc/digitalcard/apple', ({ accountNumber, name, tier }) =>
    passFile({
      description: 'Zenqora Rewards',
      serialNumber: accountNumber,
      barcodes: [{ format: 'PKBarcodeFormatQR', message: accountNumber, messageEncoding: 'iso-8859-1' }],
      storeCard: { primaryFields: [{ key: 'member', label: tier, value: name }] },
    }),
  ),
  ofMember(
    'createClass',
    'uc/digitalcard/googlewallet',
    (_card, { request }) => new Response(pageUrl(new URL(request.url).origin, 'wallet/member-card')),
  ),
  ofMember('createPassAndToken', 'rb/wallet/google/createPassAndToken', succeeded.withEmptyRecord),
];
