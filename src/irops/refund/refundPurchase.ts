import { queryClient } from '@/core/cache/queryClient';
import { isRefusal } from '@/core/requests/failure';
import { eligibilityKey } from '@/extras/benefits/useEligibilityFF';
import { forgetSpentPoints } from '@/member/balance/useBalance';
import { asMember, readAccountNumber } from '@/member/profile/asMember';
import type { CheckoutOutcome, Purchase } from '@/payments/checkout/pay';
import { lockOf, setLock } from '@/payments/checkout/paymentState';
import { refreshTrip, reloadTrip } from '@/payments/checkout/reloadTrip';
import { updateMyTripsQueryData } from '@/reservation/data/updateMyTripsQueryData';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import { mayBePaid } from '@/reservation/model/nextStep';
import type { Refund } from '@/reservation/store/reserveFlowSlice';
import { withoutAdult } from './companions';
import { fetchFulfillRefund, fetchSpecialRefund, fulfillRefundBody, specialRefundBody } from './fulfilment';
import type { QuotedTicket, RefundQuote } from './quote';
import { quoteRefund } from './quote';
import type { RefundOption } from './refundOption';
import { REFUND_OPTION } from './refundOption';
import { rowsOf } from './tickets';
import { QUOTE_HOLDS_FOR, quoteRefundKey } from './useRefundsEligibility';

const QUOTE_CHANGED = 'QUOTE_CHANGED';

/** Nothing was refunded: the tickets would give back something else than the traveller has agreed to. */
export const hasQuoteChanged = (outcome?: CheckoutOutcome<unknown>): boolean =>
  (outcome?.kind === 'stopped' && outcome.reason === QUOTE_CHANGED) ||
  (outcome?.kind === 'refused' && (outcome.failure as Error | undefined)?.message === QUOTE_CHANGED);

interface RefundOrder {
  trip: FlightDetail;
  refund: Refund;
  option: RefundOption;
  member: { email: string; name: string; phone: string };
  isCommercial?: boolean;
}

const numbersOf = (tickets: readonly QuotedTicket[] = []): string[] =>
  tickets.map(({ passenger }) => passenger.documentNumber);

/** What each way grants for a ticket. */
const AMOUNTS = {
  [REFUND_OPTION.ZENQWALLET_CREDIT]: 'walletCredit',
  [REFUND_OPTION.REDEEMABLE_POINTS]: 'points',
  [REFUND_OPTION.ORIGINAL_PAYMENT_METHOD]: 'total',
} as const;

export const contentsOfRefund = ({ tickets }: Refund, option: RefundOption): string =>
  JSON.stringify(['refund', option, numbersOf(tickets)]);

/** Each ticket has a lock, too: it may be refunded in another form, or with others, while the first try is open. */
const lockOfTicket = (eticket: string): string => `refund of ${eticket}`;

const isSent = (eticket: string): boolean => mayBePaid(Date.now(), lockOf(lockOfTicket(eticket)));

/** Whether one of the tickets was sent to be refunded and nobody has said no since: the trip may show it minutes later. */
export const mayBeRefunded = ({ tickets }: Refund): boolean => numbersOf(tickets).some(isSent);

function noteSent(etickets: readonly string[], contents?: RefundOption): void {
  const sent = contents && { chargeSentAt: Date.now(), contents };
  for (const eticket of etickets) setLock(lockOfTicket(eticket), { state: 'open', ...sent });
}

/**
 * The form in which the tickets were refunded. Where a first try had no answer, a later one in another form finds them
 * refunded, and got nothing itself.
 */
export function formOf({ refundOption, tickets }: Refund, outcome?: CheckoutOutcome<unknown>) {
  const [eticket = ''] = outcome?.kind === 'done' ? numbersOf(tickets) : [];
  return (lockOf(lockOfTicket(eticket)).contents as RefundOption | undefined) ?? refundOption;
}

/**
 * A refund takes the same road as a payment, without a card: one press, one request, and a look where no answer comes.
 * It answers with the numbers of the refunded tickets.
 */
export function refundPurchase({
  trip,
  isCommercial,
  member: { email, name, phone },
  option,
  refund,
}: RefundOrder): Omit<Purchase<string[]>, 'id' | 'contents'> {
  const { lastName, reservationCode, transactionId } = trip;
  const tickets = refund.tickets ?? [];
  const etickets = numbersOf(tickets);
  const about = { involuntaryExchange: refund.exchangeType === 'involuntary', isCommercial };
  const order = { ...about, lastName, reservationCode, transactionId };
  const askQuote = (asked = trip) => quoteRefund(asked, { ...about, member: { email, name } });
  let shown: string[] = [];
  const isAsQuoted = async (staleTime: number): Promise<boolean> => {
    const queryKey = quoteRefundKey(trip);
    const quote = await queryClient.fetchQuery({ queryKey, queryFn: () => askQuote(), staleTime });
    const amount = AMOUNTS[option];
    const rows = rowsOf(trip, quote.tickets);
    const going = rows.filter((row) =>
      row.tickets.some(({ passenger }) => etickets.includes(passenger.documentNumber)),
    );
    const names = going.map(({ nameNumber }) => nameNumber);
    // The other adult may have been refunded since, and leaves the children to this one.
    if (withoutAdult(Date.now(), trip, rows, names).length > 0) return false;
    return tickets.every((ticket) => {
      const { documentNumber } = ticket.passenger;
      const now = quote.tickets.find(({ passenger }) => passenger.documentNumber === documentNumber);
      return now?.refundable && !now.refunded && now[amount] === ticket[amount];
    });
  };
  return {
    check: async () => {
      if (tickets.length === 0) return 'NO_TICKETS';
      return (await isAsQuoted(QUOTE_HOLDS_FOR)) ? undefined : QUOTE_CHANGED;
    },
    charge: async ({ idempotencyKey }) => {
      const sentNow = etickets.filter((eticket) => !isSent(eticket));
      const send = async ({ token }: { token: string }): Promise<boolean | undefined> => {
        noteSent(sentNow, option);
        // Another try looks before it asks again.
        void queryClient.invalidateQueries({ queryKey: quoteRefundKey(trip), refetchType: 'none' });
        const sent = { ...order, idempotencyKey, token };
        if (option === REFUND_OPTION.ORIGINAL_PAYMENT_METHOD)
          return fetchFulfillRefund({ ...sent, body: fulfillRefundBody({ email, etickets, name }) });
        await fetchSpecialRefund({
          ...sent,
          body: specialRefundBody(trip, tickets, option, { email, phone }),
        });
        return undefined;
      };
      const isDone = await asMember(readAccountNumber(), send).catch((failure: unknown) => {
        if (!isRefusal(failure)) throw failure;
        return false;
      });
      if (isDone !== false) {
        noteSent(etickets, option);
        return isDone && etickets;
      }
      noteSent(sentNow);
      // Somebody may have been quicker, on another device.
      const isUnchanged = await isAsQuoted(0).catch(() => true);
      throw new Error(isUnchanged ? 'The refund was refused' : QUOTE_CHANGED);
    },
    // A no may be due to the first try, which the trip doesn't show yet.
    isUnknown: () => mayBeRefunded(refund),
    wasPaid: async () => {
      const quote = await askQuote(await reloadTrip(trip));
      const found = quote.tickets.filter(({ passenger }) => etickets.includes(passenger.documentNumber));
      // An answer that leaves a ticket out says nothing of it.
      if (found.length < etickets.length) throw new Error('The quote does not name every ticket');
      shown = numbersOf(found.filter(({ refunded }) => refunded));
      return shown.length === etickets.length || (shown.length > 0 && 'partly');
    },
    recover: async () => shown,
  };
}

/** Whose tickets were refunded: all, or those that the trip shows as such. */
export function refundedOf(refund: Refund, outcome: CheckoutOutcome<unknown>): Refund {
  if (outcome.kind !== 'done' || !outcome.isPartly) return refund;
  const shown = outcome.answer as string[];
  const tickets = refund.tickets?.filter(({ passenger }) => shown.includes(passenger.documentNumber));
  return { ...refund, tickets, isWholeTrip: false };
}

/** Shows a refund everywhere at once; what the airline says of the trip follows in its own time. */
export function showRefund(trip: FlightDetail, refund: Refund): void {
  const { reservationCode } = trip;
  const etickets = numbersOf(refund.tickets);
  queryClient.setQueryData<RefundQuote>(quoteRefundKey(trip), (quote) => {
    const tickets = quote?.tickets.map((ticket) => ({
      ...ticket,
      refunded: ticket.refunded || etickets.includes(ticket.passenger.documentNumber),
    }));
    return quote && { ...quote, tickets: tickets ?? [] };
  });
  if (refund.isWholeTrip)
    updateMyTripsQueryData('getFlightDetail', null, (trips) => {
      const record = trips[reservationCode];
      if (record)
        Object.assign(record, { isRefunded: true, totalRefunded: String(refund.refundTotal ?? '') });
    })();
  refreshTrip(trip);
  forgetSpentPoints();
  // Benefits can't be shared with somebody who does not fly.
  void queryClient.invalidateQueries({ queryKey: eligibilityKey(reservationCode) });
}
