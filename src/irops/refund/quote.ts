import { commonHeaders } from '@/core/requests/conventions';
import { service } from '@/core/requests/service';
import { aCode, aFlag, aList, aNumber, aRecord, aText, maybe } from '@/core/validation/expected';
import type { ValueOf } from '@/core/validation/recordSchema';
import type { FlightDetail } from '@/reservation/model/FlightDetail';

/** The trip that a refund is about, as monitoring names it. */
export interface RefundedTrip {
  involuntaryExchange: boolean;
  isCommercial?: boolean;
  lastName: string;
  reservationCode: string;
  transactionId: string;
}

export interface QuoteRefundBody {
  driver: { actionType: 'QuoteRefund'; applicationClient: 'App20'; applicationMode: 'SelfService' };
  quoteCase: {
    email?: string;
    /** Of the first passenger; the service finds the trip by it. */
    eticket?: string;
    passengerName?: string;
    reservationCode: '';
    sfRecordID: '0';
  };
}

const aTicket = aRecord({
  /** The name number comes without leading zeros, "1.1". */
  passenger: aRecord({ nameNumber: aCode, documentNumber: aCode }),
  refundable: maybe(aFlag),
  refunded: maybe(aFlag),
  currency: maybe(aText),
  total: maybe(aNumber),
  /** What the other ways to be refunded grant for it. */
  walletCredit: maybe(aNumber),
  points: maybe(aNumber),
  details: maybe(aList(maybe(aRecord({ label: aText, value: aNumber }))), []),
  /** The last digits of the cards that get the money back. */
  fops: maybe(aList(maybe(aRecord({ fop: aCode }))), []),
});

const aQuote = aRecord({
  quoteRefundResult: aRecord({ code: maybe(aCode), description: maybe(aText) }),
  refundingTickets: maybe(aList(maybe(aTicket)), []),
});

/** A ticket as the service has quoted it; without an amount where it has named none. */
export interface QuotedTicket extends ValueOf<typeof aTicket> {
  refundable: boolean;
  refunded: boolean;
  currency: string;
}

export interface RefundQuote {
  isEligible: boolean;
  /** What the service says where the trip is not eligible. */
  reason: string;
  tickets: QuotedTicket[];
}

interface Result {
  code?: string;
  description?: string;
}

/** The verdict of an answer. One without a word of it is neither a yes nor a no: it makes the call fail. */
function verdictOf(result: Result, isGood: (result: Result) => boolean): boolean {
  if (!result.code && !result.description) throw new Error('The answer has no result');
  return isGood(result);
}

/** What monitoring records as the reason: nothing for a good result. */
export const reasonOfResult = (result: Result | undefined, isGood: (result: Result) => boolean) =>
  result && (isGood(result) ? '-' : JSON.stringify(result));

const isRefundable = ({ code, description }: Result): boolean =>
  code === '00' || description === 'Refundable';

/** What every refund call tells monitoring about its trip. */
export const refundEvent = {
  recorder: 'general',
  eventType: 'mobileRequestEventsIrops',
  when: ({ status }: { status?: number }) => status !== undefined,
  customAttributes: ({ involuntaryExchange, lastName, reservationCode, transactionId }: RefundedTrip) => ({
    involuntaryExchange: String(involuntaryExchange),
    lastName: lastName || '-',
    reservationCode: reservationCode || '-',
    transactionId: transactionId || '-',
  }),
} as const;

interface QuoteRequest extends RefundedTrip {
  email?: string;
  eticket?: string;
  name?: string;
}

const fetchQuoteRefund = service<
  QuoteRequest,
  ValueOf<typeof aQuote>,
  Omit<RefundQuote, 'tickets'> & { tickets: ValueOf<typeof aTicket>[] }
>({
  name: 'quoteRefundApp',
  family: 'IROPS',
  method: 'POST',
  path: 'rest/sb/quoterefund',
  headers: ({ transactionId }) => ({ ...commonHeaders(), 'x-transactionId': transactionId }),
  body: ({ email, eticket, name }): QuoteRefundBody => ({
    driver: { actionType: 'QuoteRefund', applicationClient: 'App20', applicationMode: 'SelfService' },
    quoteCase: { email, eticket, passengerName: name, reservationCode: '', sfRecordID: '0' },
  }),
  expects: aQuote,
  answer: ({ quoteRefundResult, refundingTickets }) => ({
    isEligible: verdictOf(quoteRefundResult, isRefundable),
    reason: quoteRefundResult.description ?? quoteRefundResult.code ?? '',
    tickets: refundingTickets.filter((ticket) => ticket !== undefined),
  }),
  event: {
    ...refundEvent,
    isCommercial: ({ isCommercial }) => isCommercial,
    reason: ({ body }) =>
      reasonOfResult((body as { quoteRefundResult?: Result } | undefined)?.quoteRefundResult, isRefundable),
  },
});

interface Asked extends Pick<RefundedTrip, 'involuntaryExchange' | 'isCommercial'> {
  member: { email?: string; name?: string };
}

/** What each ticket of a trip would give back. The reservation tells what the service leaves out, but for the amounts. */
export async function quoteRefund(trip: FlightDetail, { member, ...about }: Asked): Promise<RefundQuote> {
  const { currency, lastName, reservationCode, transactionId } = trip;
  const holders = trip.passengers2.filter(({ ticketInfo }) => ticketInfo.eticket);
  const quote = await fetchQuoteRefund({
    ...about,
    ...member,
    eticket: holders[0]?.ticketInfo.eticket,
    lastName,
    reservationCode,
    transactionId,
  });
  const isQuoted = (eticket: string): boolean =>
    quote.tickets.some(({ passenger }) => passenger.documentNumber === eticket);
  // Some quotes name no ticket, and others none that is refunded already.
  const unquoted = holders
    .filter(
      (holder) => quote.tickets.length === 0 || (holder.isRefunded() && !isQuoted(holder.ticketInfo.eticket)),
    )
    .map(({ passengerNameNumber: nameNumber, ticketInfo }) =>
      aTicket.validateSync({ passenger: { nameNumber, documentNumber: ticketInfo.eticket } }),
    );
  return {
    ...quote,
    tickets: [...quote.tickets, ...unquoted].map((ticket) => {
      const { documentNumber } = ticket.passenger;
      const holder = holders.find(({ ticketInfo }) => ticketInfo.eticket === documentNumber);
      return {
        ...ticket,
        refundable: ticket.refundable ?? quote.isEligible,
        refunded: ticket.refunded ?? holder?.isRefunded() ?? false,
        currency: ticket.currency ?? currency?.currencyCode ?? '',
      };
    }),
  };
}
