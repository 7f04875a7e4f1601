/*
 * Turns a trip and its card into an encrypted screening request, and sends a remark that refers to
 * a request id. `screeningOf` ties both calls to one trip, so they share flow, store and
 * transaction id. On `screen`, the transformer builds the body and a copy with masked card lines;
 * the body is encrypted and sent, while the copy goes along for the event. The remark travels as
 * JSON with only a comment and the id.
 */
import { BASEURL } from '@/core/config/urls';
import { getUserAgent } from '@/core/requests/conventions';
import { service } from '@/core/requests/service';
import { aCode, aRecord, aSuccess, aText, maybe } from '@/core/validation/expected';
import { getIpOrEmpty } from '@/member/session/device';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import { encryptData, paymentKey } from '../model/cipher';
import type { CardLine } from '../model/paymentLines';
import { maskLine } from '../model/paymentLines';
import type { Purchase } from './pay';

interface PassengerPrice {
  /**
   * Compared with a passenger's `passengerNameNumber`; a passenger without a match is transformed
   * with no price.
   */
  nameRefNumber: string;
  unitPrice: number;
}

interface Prices {
  currencyCode: string;
  passengerPrices?: PassengerPrice[];
}

/** The card's fields stand at the top, or under `paymentDetails` as a record or a list. */
type ScreeningInput = Prices & (CardLine | { paymentDetails: CardLine | CardLine[] });

/** For whom a payment service is called. */
export interface PaymentContext {
  flow?: string;
  lastName: string;
  reservationCode: string;
  store: string;
  transactionId: string;
}

/**
 * The default content type suits the encrypted body, which is Base64 text; a JSON call has to pass
 * its own.
 */
export const paymentHeaders = (
  { flow, store, transactionId }: Pick<PaymentContext, 'flow' | 'store' | 'transactionId'>,
  contentType = 'text/plain',
) => ({
  'Content-Type': contentType,
  'User-Agent': getUserAgent(),
  channel: 'app',
  flow,
  store,
  'x-transactionId': transactionId,
});

/**
 * "a1-b2-c3" becomes "a1b2c3", so one transaction always yields the same id.
 */
export const toFingerPrintId = (transactionId: string): string => transactionId.replaceAll('-', '');

/**
 * The prices are taken off first, or a card whose fields stand at the top would carry them into
 * its line. `flat` makes a list of one record and leaves a list of two as two.
 */
function linesOf({ currencyCode: _currency, passengerPrices: _prices, ...card }: ScreeningInput): CardLine[] {
  return 'paymentDetails' in card ? [card.paymentDetails].flat() : [card];
}

export const cybersourceTransformer = {
  /** The body of a screening, and the copy of it that may be logged. */
  toApiModel({
    currentFlight,
    fingerPrintId,
    paymentDetails: input,
  }: {
    currentFlight: FlightDetail;
    fingerPrintId: string;
    paymentDetails: ScreeningInput;
  }) {
    const body = {
      currencyCode: input.currencyCode,
      fingerPrintId,
      passengers: currentFlight.passengers2.map((passenger) =>
        passenger.transformPassengerToCybersource(
          input.passengerPrices?.find(({ nameRefNumber }) => nameRefNumber === passenger.passengerNameNumber),
        ),
      ),
      paymentDetails: linesOf(input),
      reservationCode: currentFlight.reservationCode,
    };
    // `map` builds a new list, so the body keeps its full lines. All other fields enter the copy
    // as they are: a new sensitive one must be masked here too.
    return { body, bodyNewRelic: { ...body, paymentDetails: body.paymentDetails.map(maskLine) } };
  },
};

const recorded = {
  recorder: 'general',
  eventType: 'mobileRequestEventsPayment',
  when: ({ status }: { status?: number }) => status !== undefined,
  names: ({ lastName, reservationCode }: PaymentContext) => ({ lastName, reservationCode }),
  // `||` rather than `??`, so an empty flow is recorded as "-" as well.
  customAttributes: ({ flow, transactionId }: PaymentContext) => ({ flow: flow || '-', transactionId }),
  response: (answer: unknown) => answer ?? {},
} as const;

export const screeningAnswer = aRecord({
  decision: aText,
  requestId: maybe(aCode),
  reasonCode: maybe(aCode),
});

export type ScreeningAnswer = ReturnType<typeof screeningAnswer.validateSync>;

export const fetchCybersource = service<
  PaymentContext & { body: string; bodyNewRelic: object },
  ScreeningAnswer
>({
  name: 'cybersource',
  family: BASEURL.PAYMENTS,
  method: 'POST',
  path: 'v1/pc/cybersource',
  headers: async (context) => ({ ...paymentHeaders(context), ipAddress: await getIpOrEmpty() }),
  // The body is already a finished string and must not be turned into JSON again.
  textBody: ({ body }) => body,
  expects: screeningAnswer,
  event: {
    ...recorded,
    bodyRQ: ({ bodyNewRelic }) => bodyNewRelic,
    // An answer that cannot be read counts as an error even when the status was good.
    isError: ({ isUnreadable, ok }) => !ok || isUnreadable,
    // The body may lack the expected fields, hence `Partial`; a failed call or a missing decision
    // gives an empty reason.
    reason: ({ body, ok }) => (ok && (body as Partial<ScreeningAnswer> | undefined)?.decision) || '',
  },
});

export const cybersourceRemark = service<PaymentContext & { body: { comments: string; requestID: string } }>({
  name: 'cybersourceRemark',
  family: BASEURL.PAYMENTS,
  method: 'POST',
  path: 'v1/pb/cybersource/remark',
  headers: (context) => paymentHeaders(context, 'application/json'),
  body: ({ body }) => body,
  expects: aSuccess,
  event: { ...recorded, reason: () => '' },
});

/** Puts the code that was typed for a saved card into a screening's input. */
export const getRequestCyberSource = ({
  paymentDetailsCyberSource: input,
  cvc,
}: {
  /**
   * The typed code is spread last and so replaces the one in the record. An undefined or empty
   * code gives null instead of an input.
   */
  paymentDetailsCyberSource: Prices & { paymentDetails: CardLine };
  cvc?: string;
}): ScreeningInput | null =>
  cvc
    ? { ...input, paymentDetails: [{ ...input.paymentDetails, cardSecurityCode: cvc, isSavedCard: true }] }
    : null;

/** The screening of a card that pays for a booked trip, and its remark, as a purchase hands them to the driver. */
export function screeningOf(
  currentFlight: FlightDetail,
  flow: string,
  input: () => ScreeningInput,
): Pick<Purchase<unknown>, 'screen' | 'remark'> {
  const { lastName, reservationCode, transactionId } = currentFlight;
  const context = { flow, lastName, reservationCode, store: 'MX', transactionId };
  return {
    screen: async () => {
      // `input` is called at this point and not when `screeningOf` runs, so the card is the one
      // that holds when the screening starts.
      const { body, bodyNewRelic } = cybersourceTransformer.toApiModel({
        currentFlight,
        fingerPrintId: toFingerPrintId(transactionId),
        paymentDetails: input(),
      });
      // With an empty key `encryptData` throws, so the promise rejects before a request is made.
      return fetchCybersource({ ...context, body: encryptData(body, paymentKey()), bodyNewRelic });
    },
    remark: (requestID) =>
      cybersourceRemark({ ...context, body: { comments: `Agregando PNR ${reservationCode}`, requestID } }),
  };
}
