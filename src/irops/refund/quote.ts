import { commonHeaders } from '@/core/requests/conventions';
import { service } from '@/core/requests/service';
import { aCode, aFlag, aList, aNumber, aRecord, aText, maybe } from '@/core/validation/expected';
import type { ValueOf } from '@/core/validation/recordSchema';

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
  passenger: aRecord({ nameNumber: aCode, documentNumber: aText }),
  refundable: maybe(aFlag, false),
  refunded: maybe(aFlag, false),
  currency: aText,
  total: aNumber,
  /** What the other ways to be refunded grant for it. */
  walletCredit: maybe(aNumber, 0),
  points: maybe(aNumber, 0),
  details: maybe(aList(maybe(aRecord({ label: aText, value: aNumber }))), []),
  /** The last digits of the cards that get the money back. */
  fops: maybe(aList(maybe(aRecord({ fop: aCode }))), []),
});

const aQuote = aRecord({
  quoteRefundResult: aRecord({ code: maybe(aCode), description: maybe(aText) }),
  refundingTickets: maybe(aList(maybe(aTicket)), []),
});

export type QuotedTicket = ValueOf<typeof aTicket>;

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
export function verdictOf(result: Result, isGood: (result: Result) => boolean): boolean {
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

/** What each ticket of a trip would give back. */
export const fetchQuoteRefund = service<
  RefundedTrip & { email?: string; eticket?: string; name?: string },
  ValueOf<typeof aQuote>,
  RefundQuote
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
  answer: ({ quoteRefundResult, refundingTickets }) => {
    const isEligible = verdictOf(quoteRefundResult, isRefundable);
    const tickets = refundingTickets.filter((ticket) => ticket !== undefined);
    // Half an answer must not read as tickets that can't be refunded.
    if (isEligible && tickets.length === 0) throw new Error('The answer has no tickets');
    return { isEligible, reason: quoteRefundResult.description ?? quoteRefundResult.code ?? '', tickets };
  },
  event: {
    ...refundEvent,
    isCommercial: ({ isCommercial }) => isCommercial,
    reason: ({ body }) =>
      reasonOfResult((body as { quoteRefundResult?: Result } | undefined)?.quoteRefundResult, isRefundable),
  },
});
