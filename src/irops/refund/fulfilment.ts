import { commonHeaders } from '@/core/requests/conventions';
import { service } from '@/core/requests/service';
import { aCode, anAnswer, aSuccess, aText, maybe } from '@/core/validation/expected';
import { schema } from '@/core/validation/recordSchema';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import type { QuotedTicket, RefundedTrip } from './quote';
import { reasonOfResult, refundEvent } from './quote';
import type { RefundOption } from './refundOption';

/** "1.1" as reservations write it: "01.01". */
export const fullNameNumber = (nameNumber: string): string =>
  nameNumber
    .split('.')
    .map((part) => part.padStart(2, '0'))
    .join('.');

/** A refund acts for the member, under one key for each press. */
interface Sent extends RefundedTrip {
  idempotencyKey: string;
  token: string;
}

const headers = ({ idempotencyKey, token, transactionId }: Sent) => ({
  ...commonHeaders(),
  'idempotency-key': idempotencyKey,
  token,
  'x-transactionId': transactionId,
});

interface Result {
  code?: string;
  description?: string;
}

const isDone = ({ code, description }: Result): boolean => code === '00' || description === 'Success';

/** What the service wants to know to send money back; its flags are texts. */
export const fulfillRefundBody = ({
  email,
  etickets,
  name,
}: {
  email: string;
  etickets: string[];
  name: string;
}) => ({
  refundCase: {
    applyRefundTo: 'FOP',
    eMail: email,
    etickets,
    passengerName: name,
    reinstallPoints: 'false',
    reservationCode: '',
    sfRecordId: '',
    taxRefund: 'false',
  },
  refundDriver: {
    actionType: 'FulfillRefund',
    applicationClient: 'App20',
    applicationMode: 'SelfService',
  },
  reinstallFeeInfo: {
    reinstallFeeAmntApplied: 'false',
    reinstallFeePaymentAmount: '',
    reinstallFeePaymentAuthorization: '',
    reinstallFeePaymentCard: '',
    reinstallFeeTicketNumber: '',
  },
});

export type FulfillRefundBody = ReturnType<typeof fulfillRefundBody>;

/**
 * Sends the money for some tickets back to where it came from. False where the service says that it did not, and nothing
 * where it gives no result.
 */
export const fetchFulfillRefund = service<
  Sent & { body: FulfillRefundBody },
  { fulfillRefundResult?: Result | null },
  boolean | undefined
>({
  name: 'fulfillRefundApp',
  family: 'IROPS',
  method: 'POST',
  path: 'rest/sb/fulfillrefund',
  headers,
  body: ({ body }) => body,
  // A success may come without it, but not with a text in its place.
  expects: anAnswer({
    fulfillRefundResult: schema
      .object()
      .shape({ code: maybe(aCode), description: maybe(aText) })
      .nullable(),
  }),
  answer: ({ fulfillRefundResult: result }) =>
    result?.code || result?.description ? isDone(result) : undefined,
  event: {
    ...refundEvent,
    reason: ({ body }) =>
      reasonOfResult((body as { fulfillRefundResult?: Result } | undefined)?.fulfillRefundResult, isDone),
  },
});

export interface SpecialRefundBody {
  CuentaSummit: '';
  boletoPremiaType: '';
  reservationCode: string;
  tickets: { email: string; eticket: string; lastName: string; name: string; phone: string }[];
  refundOption: RefundOption;
}

/** A line for each ticket, with its passenger's name; the member is the one to be reached. */
export const specialRefundBody = (
  trip: FlightDetail,
  tickets: readonly QuotedTicket[],
  refundOption: RefundOption,
  { email, phone }: { email: string; phone: string },
): SpecialRefundBody => ({
  CuentaSummit: '',
  boletoPremiaType: '',
  reservationCode: trip.reservationCode,
  tickets: tickets.map(({ passenger }) => {
    const { firstName, lastName } = trip.getPassengerBasicInfoByNameNumber(
      fullNameNumber(passenger.nameNumber),
    );
    return { email, eticket: passenger.documentNumber, lastName, name: firstName, phone };
  }),
  refundOption,
});

/** Gives points or credit for some tickets. */
export const fetchSpecialRefund = service<Sent & { body: SpecialRefundBody }>({
  name: 'specialRefundApp',
  family: 'IROPS',
  method: 'POST',
  path: 'sb/specialrefund',
  headers,
  body: ({ body }) => body,
  expects: aSuccess,
  event: { ...refundEvent, isCommercial: ({ isCommercial }) => isCommercial },
});
