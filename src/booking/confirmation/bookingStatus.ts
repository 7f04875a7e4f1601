import type { FlightDetail } from '@/reservation/model/FlightDetail';
import { capitalize } from '@/reservation/model/vocabulary';
import type { Booked } from '../pay/bookingPurchase';

export type BookingStatus =
  /** `withoutTicket` names those who have none yet. */
  | { kind: 'bought'; withoutTicket: string[] }
  | { kind: 'held' }
  /** The card was sent, and nothing tells yet what came of it: no payment may be offered. */
  | { kind: 'pending' };

interface Ticketed {
  eticketNumber?: string;
  passengerDetails?: { firstName?: string; lastName?: string };
}

/** What a payment's answer means; `trip` is the new reservation once it has been fetched. */
export function bookingStatusOf(
  { answer, paymentRequired }: Pick<Booked, 'answer' | 'paymentRequired'>,
  trip?: FlightDetail,
): BookingStatus {
  const hasTickets = answer.passengers?.some(({ eticketNumber }) => eticketNumber);
  if (!paymentRequired) return { kind: 'held' };
  // A reservation that is still held may only be late to show the payment.
  if (!hasTickets && (!trip || trip.isOnHold())) return { kind: 'pending' };
  const passengers: readonly Ticketed[] | undefined = hasTickets
    ? answer.passengers
    : trip?.passengers2.map(({ passengerDetails, ticketInfo }) => ({
        passengerDetails,
        eticketNumber: ticketInfo.eticket,
      }));
  const withoutTicket = (passengers ?? [])
    .filter(({ eticketNumber }) => !eticketNumber)
    .map(({ passengerDetails }) =>
      capitalize([passengerDetails?.firstName, passengerDetails?.lastName].join(' ').trim()),
    );
  return { kind: 'bought', withoutTicket };
}
