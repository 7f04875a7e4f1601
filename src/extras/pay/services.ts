import { BASEURL } from '@/core/config/urls';
import { service } from '@/core/requests/service';
import { aCode, aList, aRecord, aText, maybe, someOf } from '@/core/validation/expected';
import type { SessionToken } from '@/member/session/memberSession';
import type { PaymentContext } from '@/payments/checkout/screening';
import { paymentHeaders } from '@/payments/checkout/screening';
import { encryptData, paymentKey } from '@/payments/model/cipher';
import type { PaymentLine } from '@/payments/model/paymentLines';
import { isCardLine, maskLine } from '@/payments/model/paymentLines';
import type { CouponRecord } from '@/reservation/model/record';
import { recordCustomEvent } from '@/telemetry/monitoring';
import { fragmentStringToNewRelic } from '@/telemetry/requests/attributes';
import { toSafeText } from '@/telemetry/requests/redact';
import { startTelemetry } from '@/telemetry/start';
import type { Item } from './items';
import { inMoney, inPoints, sumOf } from './items';

export interface ProductToBuy
  extends Pick<Item, 'code' | 'legCode' | 'purchaseType' | 'seatCode' | 'segmentCode'> {
  currency: Pick<Item, 'base' | 'tax' | 'total' | 'totalCPPoints'>;
}

export interface BuyingPassenger {
  nameRefNumber: string;
  ticketInfo: { coupons: readonly CouponRecord[] };
  products: ProductToBuy[];
}

export interface PaymentRequest {
  reservationCode: string;
  lastName: string;
  currencyCode: string;
  passengers: BuyingPassenger[];
  paymentDetails: PaymentLine[];
  hasQuarentine: boolean | null;
  isQualtrics: boolean;
}

export interface PaidProduct {
  code?: string;
  seatCode?: string;
  segmentCode?: string;
  legCode?: string;
  /** Only a free seat that was assigned has one. */
  id?: string;
  /** There once the product is on the trip; with a document once it is charged. */
  associatedFlight?: { issuedDocumentNumber?: string };
}

export interface ProductsAnswer {
  passengers: { nameRefNumber: string; products: PaidProduct[] }[];
  warnings?: unknown;
}

const productsAnswer = aRecord({
  passengers: aList(
    aRecord({
      nameRefNumber: aText,
      products: someOf(
        aRecord({
          code: maybe(aText),
          seatCode: maybe(aText),
          segmentCode: maybe(aText),
          legCode: maybe(aText),
          id: maybe(aCode),
          associatedFlight: maybe(aRecord({ issuedDocumentNumber: maybe(aCode) })),
        }),
      ),
    }),
  ).min(1),
});

/** Who bought nothing may have no list. Where nobody has anything, the answer tells nothing of the purchase. */
function withProducts(answer: ProductsAnswer): ProductsAnswer {
  if (answer.passengers.every(({ products }) => products.length === 0))
    throw new Error('The answer has no products');
  return answer;
}

/** The lines that some item is paid with, each with the sums of its own items. */
export const getPaymentDetails = (lines: readonly PaymentLine[], items: readonly Item[]): PaymentLine[] =>
  lines.flatMap((line) => {
    const own = items.filter(isCardLine(line) ? inMoney : inPoints);
    return own.length > 0
      ? { ...line, amount: sumOf(own, 'total'), points: sumOf(own, 'totalCPPoints') }
      : [];
  });

/** The only form in which a payment may reach a log. */
export const transformBodyRequestPayment = (request: PaymentRequest) => ({
  ...request,
  paymentDetails: [maskLine(request.paymentDetails[0] ?? {})],
});

const broken = (value: unknown, prefix: string) => fragmentStringToNewRelic(prefix, toSafeText(value));

/** Records a payment that was answered. */
export const paymentRequest = (answer: ProductsAnswer, request: PaymentRequest): Promise<void> =>
  startTelemetry('paymentRequest', () =>
    recordCustomEvent('reravoZozEvent', 'paymentRequest', {
      reservationCode: request.reservationCode,
      warnings: toSafeText(answer.warnings) ?? 'N/A',
      ...broken(answer.passengers, 'passenger'),
      ...broken(answer, 'response'),
      ...broken(transformBodyRequestPayment(request), 'request'),
    }),
  );

const recorded = {
  recorder: 'tripHub',
  names: ({ lastName, reservationCode }: PaymentContext) => ({ lastName, reservationCode }),
  transactionId: ({ transactionId }: PaymentContext) => transactionId,
} as const;

interface PaymentInput extends PaymentContext {
  request: PaymentRequest;
  idempotencyKey: string;
  ipAddress: string;
  /** The session of the member whose points pay. */
  session?: SessionToken;
}

/** Charges the priced seats and the extras, and puts them on the trip. */
export const postPayment = service<PaymentInput, ProductsAnswer>({
  name: 'postPayment',
  family: BASEURL.PAYMENTS,
  method: 'POST',
  path: 'rest/v1/pc/payment-revenue-dc/ancillaries',
  headers: (input) => ({
    ...paymentHeaders(input),
    ipAddress: input.ipAddress,
    accountNumber: input.session?.accountNumber,
    token: input.session?.token,
    'idempotency-key': input.idempotencyKey,
  }),
  textBody: ({ request }) => encryptData(request, paymentKey()),
  expects: productsAnswer,
  answer: withProducts,
  event: { ...recorded, bodyRQ: ({ request }) => transformBodyRequestPayment(request) },
});

/** Assigns the seats that cost nothing. */
export const updateProducts = service<PaymentContext & { passengers: BuyingPassenger[] }, ProductsAnswer>({
  name: 'updateProducts',
  family: BASEURL.PAYMENTS,
  method: 'POST',
  path: 'pc/update-products',
  headers: (context) => paymentHeaders(context, 'application/json'),
  body: ({ lastName, passengers, reservationCode }) => ({ reservationCode, lastName, passengers }),
  expects: productsAnswer,
  answer: withProducts,
  event: recorded,
});
