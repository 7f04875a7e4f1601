import { BASEURL } from '@/core/config/urls';
import { service } from '@/core/requests/service';
import { aSuccess } from '@/core/validation/expected';
import { paymentHeaders } from '@/payments/checkout/screening';
import { encryptData, paymentKey } from '@/payments/model/cipher';
import { maskCard } from '@/payments/model/paymentLines';
import type { ExchangeStep } from './exchangeCall';
import { exchangeEvent } from './exchangeCall';

/** The card as the payment of an exchange wants it. */
export interface ExchangeCard {
  amount: number;
  cardCode: string;
  cvc: string;
  /** "MMYYYY" */
  expirationDate: string;
  holderName: string;
  number: string;
}

export interface PurchaseBody {
  involuntaryExchange: boolean;
  isCommercial?: boolean;
  reservationCode: string;
  fareFamily: string;
  lastName: string;
  /** What the reservation will say of the exchange. */
  remarks: string[];
  /** Empty where nothing is due. */
  paymentDetails: ExchangeCard[];
}

const masked = (card: ExchangeCard) => ({
  ...card,
  cardCode: maskCard(card.cardCode),
  cvc: maskCard(card.cvc),
  expirationDate: maskCard(card.expirationDate),
  holderName: maskCard(card.holderName),
  number: maskCard(card.number),
});

/** Pays for the exchange, if it costs anything, and books its flights. */
export const fetchPurchaseIrops = service<ExchangeStep & { body: PurchaseBody; idempotencyKey: string }>({
  name: 'purchaseIrops',
  family: BASEURL.PAYMENTS,
  method: 'POST',
  path: 'rest/v1/pc/payment-revenue-dc/exchange',
  headers: ({ exchange: { cookie, execution, transactionId }, idempotencyKey }) => ({
    ...paymentHeaders({ flow: 'EXCHANGE', store: 'MX', transactionId }),
    cookie,
    cookieApp: cookie,
    execution,
    'idempotency-key': idempotencyKey,
  }),
  textBody: ({ body }) => encryptData(body, paymentKey()),
  expects: aSuccess,
  answer: (_body, reply) => {
    // Nobody may take money for gone, or not, by an answer that is none: the reservation tells.
    if (reply.body === undefined) throw new Error('The answer is empty');
  },
  event: {
    ...exchangeEvent,
    bodyRQ: ({ body }) => ({ ...body, paymentDetails: body.paymentDetails.map(masked) }),
    customAttributes: (step, reply) => ({
      ...exchangeEvent.customAttributes(step, reply),
      fareFamily: step.body.fareFamily,
    }),
  },
});
