/*
 * Sends the requests behind paying for a booking or holding it: the screening of the card, the
 * booking itself and the question of how long a held booking can wait for its payment. They share
 * one set of payment headers and one kind of monitoring event. The screening and the booking
 * encrypt their whole body with the payment key, while the time limit hands over a plain object.
 * An answer is checked against its expected shape, and a failure is translated for the step of the
 * funnel that it belongs to. The creation and departure times in a booking's answer are optional,
 * yet the time limit requires both, so a caller has to check them in between.
 */
import { toFailureOfStep } from '@/core/cms/bookingFailure';
import { commonHeaders, getXTransactionId } from '@/core/requests/conventions';
import { service } from '@/core/requests/service';
import { aCode, aList, aNumber, aRecord, aTable, aText, aTime, maybe } from '@/core/validation/expected';
import { getIpOrEmpty } from '@/member/session/device';
import type { ScreeningAnswer } from '@/payments/checkout/screening';
import { paymentHeaders, screeningAnswer, toFingerPrintId } from '@/payments/checkout/screening';
import { encryptData, paymentKey } from '@/payments/model/cipher';
import { SubFunnels } from '@/telemetry/analytics/vocabulary';
import type { BookingSession } from '../search/bookingHeaders';
import type { CoreAttributes } from './coreAttributes';
import { toBackendAttributes } from './coreAttributes';

/**
 * The states that monitoring records, worked out from a reply by `paymentCustomAttributes`; the
 * backend does not send them in this form.
 */
export const StatusTxn = { ON_HOLD: 'ON_HOLD', APPROVED: 'APPROVED', ERROR: 'ERROR' } as const;

/**
 * The values must match the backend's reason codes letter for letter, because a refusal is looked
 * up by them to find its message.
 */
export const PaymentErrorReasons = {
  INSUFFICIENT_FUNDS: 'ERR.PC.PAYMENT_REVENUE_DC.INSUFFICIENT_FUNDS',
  MAXIMUM_AMOUNT_EXCEEDED: 'ERR.PC.PAYMENT_REVENUE_DC.MAXIMUM_AMOUNT_EXCEEDED',
} as const;

/**
 * Written to monitoring where a reply has no value, so that an event keeps the same set of
 * attributes in either case.
 */
const EMPTY = 'EMPTY';
const FLOW = 'booking';
const recorded = { recorder: 'booking', eventType: 'mobileRequestEventsBKN' } as const;
/**
 * A function and not a constant, so that the transaction id is read anew for each request.
 */
const headers = () => paymentHeaders({ flow: FLOW, store: 'MX', transactionId: getXTransactionId() });

interface Ending {
  ok: boolean;
  body?: unknown;
}

/**
 * A missing body, a missing field and a null one all give 'EMPTY', while 0 and false are kept as
 * text: a `reasonCode` of 100 becomes '100'.
 */
const fieldOf = ({ body }: Ending, name: string): string =>
  String((body as Record<string, unknown> | undefined)?.[name] ?? EMPTY);

/** Whether an answer tells of a held booking. For monitoring only: the traveller is told by `bookingStatusOf`. */
export const isReservationOnHold = (passengers: readonly { eticketNumber?: unknown }[]): boolean =>
  passengers.every(({ eticketNumber }) => eticketNumber === null);

/**
 * Serves both the payment and the time limit. A reply without passengers counts as an empty list,
 * for which `isReservationOnHold` is true, so it is recorded as ON_HOLD. With two passengers, one
 * null ticket number and one real one give APPROVED, since every number has to be null for a hold.
 */
function paymentCustomAttributes({ attributes }: { attributes: CoreAttributes }, reply: Ending) {
  if (!reply.ok) return { ...attributes, errorReason: fieldOf(reply, 'reason'), statusTxn: StatusTxn.ERROR };
  const passengers = (reply.body as { passengers?: [] } | undefined)?.passengers ?? [];
  const statusTxn = isReservationOnHold(passengers) ? StatusTxn.ON_HOLD : StatusTxn.APPROVED;
  return { ...attributes, errorReason: EMPTY, statusTxn };
}

/** Screens the card of a booking. */
export const cybersource = service<object, ScreeningAnswer>({
  name: 'cybersource',
  family: 'PAYMENTS',
  method: 'POST',
  path: 'v1/pc/cybersource',
  // An address that could not be found comes as empty text and is turned into undefined, so that
  // no empty value is passed on as the header.
  headers: async () => ({ ...headers(), ipAddress: (await getIpOrEmpty()) || undefined }),
  // The fingerprint comes from the same source as the transaction id in the headers. It is spread
  // last, so it wins over a field of that name in the request.
  textBody: (request) =>
    encryptData({ ...request, fingerPrintId: toFingerPrintId(getXTransactionId()) }, paymentKey()),
  expects: screeningAnswer,
  failure: (reply, thrown) => toFailureOfStep(SubFunnels.FLIGHT_OPTIONS, reply, thrown),
  event: {
    ...recorded,
    // A failed reply has no decision to report, only its reason; the three attributes are filled
    // in both cases.
    customAttributes: (_request, reply) =>
      reply.ok
        ? {
            decision: fieldOf(reply, 'decision'),
            decisionCode: fieldOf(reply, 'reasonCode'),
            errorReason: EMPTY,
          }
        : { decision: EMPTY, decisionCode: EMPTY, errorReason: fieldOf(reply, 'reason') },
  },
});

/** Without a card it has only `amount`, `currency`, `id` and `type`. */
export interface BookingPaymentLine {
  amount: number;
  cardCode?: string;
  currency: string;
  cvc?: string;
  /** "YYYY-MM" */
  expirationDate?: string;
  holderName?: string;
  id: string;
  installment?: { bankName?: string; months: number };
  isSavedCard?: boolean;
  number?: string;
  type: 'CREDIT_CARD';
}

export interface BookingPaymentBody {
  billingData: { city?: string; country?: string; email?: string; street1?: string; zipCode?: string };
  /**
   * A tuple of exactly one line: the type does not allow a booking to be split over several cards.
   */
  paymentDetails: [BookingPaymentLine];
  /** False makes a held booking. */
  paymentRequired: boolean;
}

/** With its code the booking exists; no other field may turn that into a failure. */
const paymentAnswer = aRecord({
  reservationCode: aText,
  currencyCode: maybe(aText),
  creationDateTime: maybe(aText),
  departureDateTime: maybe(aText),
  passengers: maybe(
    aList(
      aRecord({
        passengerNameNumber: maybe(aText),
        passengerDetails: maybe(aRecord({ firstName: maybe(aText), lastName: maybe(aText) })),
        eticketNumber: maybe(aCode),
      }),
    ),
  ),
  paymentDetails: maybe(
    aList(
      aRecord({
        cardCode: maybe(aText),
        supplierTransactionId: maybe(aCode),
        transactionTime: maybe(aText),
        installment: maybe(
          aRecord({ quantityPayments: aNumber, amount: aNumber, financingFee: maybe(aNumber) }),
        ),
      }),
    ),
  ),
  currencyAirFlight: maybe(aRecord({ taxes: maybe(aTable(aNumber)) })),
  currencyTotal: maybe(aRecord({ total: aNumber, totalTaxes: maybe(aNumber) })),
});

/**
 * Derived from the check itself, so a field added to or taken from `paymentAnswer` changes this
 * type with it.
 */
export type PaymentAnswer = ReturnType<typeof paymentAnswer.validateSync>;

/**
 * Only `attributes` and `body` go into the encrypted text; the key and the session end up in the
 * headers.
 */
interface PaymentRequest {
  attributes: CoreAttributes;
  body: BookingPaymentBody;
  idempotencyKey: string;
  session: BookingSession;
}

/** Turns the cart of a session into a reservation, paid or held. */
export const payment = service<PaymentRequest, PaymentAnswer>({
  name: 'payment',
  family: 'PAYMENTS',
  method: 'POST',
  path: 'rest/v1/pc/payment-revenue-dc/booking',
  // The caller owns the idempotency key. Repeating the same attempt calls for the same key, and a
  // new attempt for a new one, or the two cannot be told apart.
  headers: ({ idempotencyKey, session }) => ({
    ...headers(),
    Accept: 'application/json',
    // A browser does not send this header.
    Cookie: session.trackCookie,
    cityCode: session.jipcc,
    cookieApp: session.trackCookie,
    execution: session.trackId,
    'idempotency-key': idempotencyKey,
  }),
  // The attributes are spread after the body, so on equal names the attribute is what gets sent.
  textBody: ({ attributes, body }) =>
    encryptData({ ...body, ...toBackendAttributes(attributes) }, paymentKey()),
  expects: paymentAnswer,
  failure: (reply, thrown) => toFailureOfStep(SubFunnels.REVIEW_PAY, reply, thrown),
  event: { ...recorded, customAttributes: paymentCustomAttributes },
});

export const MARKET_FLIGHT = 'DOMESTIC';
export const ON_HOLD_PURCHASETYPE = 'ON_HOLD';

/**
 * The `attributes` are for the monitoring event alone and are left out of the body that is sent.
 */
interface TimeLimitRequest {
  attributes: CoreAttributes;
  creationDateTime: string;
  departureDateTime: string;
  /** Always a Summit fare, whatever was booked. */
  fareFamily?: string;
  reservationCode: string;
}

/** Until when a held booking can be paid. */
export const paymentTimeLimit = service<TimeLimitRequest, { paymentTimeLimit: string }>({
  name: 'timeLimit',
  family: 'PAYMENTS',
  method: 'POST',
  path: 'v1/pc/payment-time-limit',
  headers: () => ({ ...headers(), ...commonHeaders(), Accept: 'application/json' }),
  // Names its fields one by one, which keeps `attributes` out. The collection has one entry
  // however many legs were booked.
  body: ({ creationDateTime, departureDateTime, fareFamily, reservationCode }) => ({
    bookedLegCollection: [{ fareFamily }],
    creationDateTime,
    departureDateTime,
    marketFlight: MARKET_FLIGHT,
    purchaseType: ON_HOLD_PURCHASETYPE,
    reservationCode,
  }),
  expects: aRecord({ paymentTimeLimit: aTime }),
  failure: (reply, thrown) => toFailureOfStep(SubFunnels.REVIEW_PAY, reply, thrown),
  event: { ...recorded, customAttributes: paymentCustomAttributes },
});
