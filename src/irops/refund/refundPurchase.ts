import { queryClient } from '@/core/cache/queryClient';
import { forgetSpentPoints } from '@/member/balance/useBalance';
import { asMember, readAccountNumber } from '@/member/profile/asMember';
import type { Purchase } from '@/payments/checkout/pay';
import { refreshTrip } from '@/payments/checkout/reloadTrip';
import { updateMyTripsQueryData } from '@/reservation/data/updateMyTripsQueryData';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import type { Refund } from '@/reservation/store/reserveFlowSlice';
import type { SpecialRefundAnswer } from './fulfilment';
import { fetchFulfillRefund, fetchSpecialRefund, fulfillRefundBody, specialRefundBody } from './fulfilment';
import type { QuotedTicket, RefundQuote } from './quote';
import { fetchQuoteRefund } from './quote';
import type { RefundOption } from './refundOption';
import { REFUND_OPTION } from './refundOption';
import { quoteRefundKey } from './useRefundsEligibility';

export interface RefundOrder {
  flight: FlightDetail;
  refund: Refund;
  option: RefundOption;
  member: { email: string; name: string; phone: string };
  isCommercial?: boolean;
}

const numbersOf = (tickets: readonly QuotedTicket[] = []): string[] =>
  tickets.map(({ passenger }) => passenger.documentNumber);

export const contentsOfRefund = ({ tickets }: Refund, option: RefundOption): string =>
  JSON.stringify(['refund', option, numbersOf(tickets)]);

/** A refund takes the same road as a payment, without a card: one press, one request, and a look where no answer comes. */
export function refundPurchase({
  flight,
  isCommercial,
  member: { email, name, phone },
  option,
  refund,
}: RefundOrder): Omit<Purchase<SpecialRefundAnswer>, 'id' | 'contents'> {
  const { lastName, reservationCode, transactionId } = flight;
  const tickets = refund.tickets ?? [];
  const etickets = numbersOf(tickets);
  const trip = {
    involuntaryExchange: refund.exchangeType === 'involuntary',
    isCommercial,
    lastName,
    reservationCode,
    transactionId,
  };
  return {
    check: () => (tickets.length > 0 ? undefined : 'NO_TICKETS'),
    charge: ({ idempotencyKey }) =>
      asMember(readAccountNumber(), async ({ token }) => {
        const sent = { ...trip, idempotencyKey, token };
        const answer: SpecialRefundAnswer =
          option === REFUND_OPTION.ORIGINAL_PAYMENT_METHOD
            ? await fetchFulfillRefund({ ...sent, body: fulfillRefundBody({ email, etickets, name }) }).then(
                (isDone) => ({ status: isDone ? 'success' : 'error' }),
              )
            : await fetchSpecialRefund({
                ...sent,
                body: specialRefundBody(flight, tickets, option, { email, phone }),
              });
        // A refusal comes in an ordinary answer too.
        if (answer.status !== 'success') throw new Error('The refund was refused');
        return answer;
      }),
    wasPaid: async () => {
      const eticket = flight.passengers[0]?.ticketInfo.eticket;
      const quote = await fetchQuoteRefund({ ...trip, email, eticket, name });
      const found = quote.tickets.filter(({ passenger }) => etickets.includes(passenger.documentNumber));
      // An answer that leaves a ticket out says nothing of it.
      if (found.length < etickets.length) throw new Error('The quote does not name every ticket');
      return found.every(({ refunded }) => refunded);
    },
  };
}

/** Shows a refund everywhere at once; what the airline says of the trip follows in its own time. */
export function showRefund(flight: FlightDetail, refund: Refund): void {
  const { reservationCode } = flight;
  const etickets = numbersOf(refund.tickets);
  queryClient.setQueryData<RefundQuote>(quoteRefundKey(flight), (quote) => {
    const tickets = quote?.tickets.map((ticket) => ({
      ...ticket,
      refunded: ticket.refunded || etickets.includes(ticket.passenger.documentNumber),
    }));
    return quote && { ...quote, tickets: tickets ?? [] };
  });
  if (refund.isWholeTrip)
    updateMyTripsQueryData('getFlightDetail', null, (trips) => {
      const trip = trips[reservationCode];
      if (trip) Object.assign(trip, { isRefunded: true, totalRefunded: String(refund.refundTotal) });
    })();
  refreshTrip(flight);
  forgetSpentPoints();
}
