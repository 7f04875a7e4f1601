/*
 * Describes the request that charges upgrades, and the answer it accepts. One input feeds three
 * places: the headers, the encrypted body and the recorded event. An answer needs at least one
 * upgrade with a segment code and a status, both texts.
 */
import { service } from '@/core/requests/service';
import { aList, aRecord, aText } from '@/core/validation/expected';
import type { PaymentContext } from '@/payments/checkout/screening';
import { paymentHeaders } from '@/payments/checkout/screening';
import { encryptData, paymentKey } from '@/payments/model/cipher';
import type { CardLine } from '@/payments/model/paymentLines';
import { maskLine } from '@/payments/model/paymentLines';
import type { CartUpgrade } from '../../store/cartUpgradesSlice';

export interface UpgradeRequest {
  reservationCode: string;
  lastName: string;
  currencyCode: string;
  paymentDetails: CardLine[];
  /** The amounts are for the whole party. */
  upgrades: CartUpgrade[];
}

export interface UpgradeAnswer {
  /** "CONFIRMED" for what is upgraded and charged, "FAILED" for the rest. */
  upgrades: { segmentCode: string; status: string }[];
}

interface PaymentInput extends PaymentContext {
  request: UpgradeRequest;
  idempotencyKey: string;
  ipAddress: string;
}

/** Charges the upgrades of a trip, and moves the party to the new cabin. */
export const payUpgrades = service<PaymentInput, UpgradeAnswer>({
  name: 'payUpgrades',
  family: 'PAYMENTS',
  method: 'POST',
  path: 'rest/v1/pc/payment-revenue-dc/upgrade',
  // The shared payment headers are spread first, so the two named here win if a name occurs twice.
  headers: (input) => ({
    ...paymentHeaders(input),
    ipAddress: input.ipAddress,
    'idempotency-key': input.idempotencyKey,
  }),
  // The whole request is encrypted, not just its card lines.
  textBody: ({ request }) => encryptData(request, paymentKey()),
  expects: aRecord({ upgrades: aList(aRecord({ segmentCode: aText, status: aText })).min(1) }),
  event: {
    recorder: 'tripHub',
    names: ({ lastName, reservationCode }) => ({ lastName, reservationCode }),
    transactionId: ({ transactionId }) => transactionId,
    // Only the card lines are masked for the event. Any other field added to the request would be
    // recorded as it is.
    bodyRQ: ({ request }) => ({ ...request, paymentDetails: request.paymentDetails.map(maskLine) }),
  },
});
