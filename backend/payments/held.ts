/*
 * Takes the payment for a reservation on hold and turns it into a paid one. `payHeld` works out
 * what is due and whether the hold is over, then leaves the payment to `charge`. The callback has
 * `ticketed` build the paid record with its tickets and stores it with `changeReservation`.
 */
import { currencyProductsOf } from '@/booking/held/heldPrices';
import type { HeldAnswer, HeldRequest } from '@/booking/held/heldPurchase';
import type { ExtraRecord, ReservationRecord } from '@/reservation/model/record';
import { changeReservation, reservationOf } from '../reservations/reservations';
import { refuse } from '../service';
import { charge, newDocumentNumber } from './charge';
import { enciphered } from './cipher';

/**
 * An extra that is already paid keeps its document number. One without a price becomes paid too,
 * but with an empty number.
 */
const paid = <Extra extends ExtraRecord>(extra: Extra): Extra =>
  extra.status === 'PAID'
    ? extra
    : { ...extra, status: 'PAID', emd: extra.currency.total ? newDocumentNumber() : '' };

function ticketed(record: ReservationRecord, tickets: number): ReservationRecord {
  // Coupons are numbered through all legs: a leg of two segments and one of a single segment give
  // 1, 2 and 3. Ticketed passengers share this list.
  const coupons = record.bookedLegCollection
    .flatMap(({ segments }) => segments)
    .map(({ segmentCode }, index) => ({ couponNumber: index + 1, couponStatus: 'OK', segmentCode }));
  return {
    ...record,
    typeReservation: 'PAID',
    ticketTimeLimit: 0,
    passengers: record.passengers.map((passenger, index) => ({
      ...passenger,
      ancillaries: passenger.ancillaries.map(paid),
      seats: passenger.seats.map(paid),
      ...(index < tickets && { ticketInfo: { eticket: newDocumentNumber(), coupons } }),
    })),
  };
}

export const payHeld = enciphered<HeldRequest>(
  'paymentsOnHold',
  'rest/v1/pc/payment-revenue-dc/onhold',
  ({ paymentDetails = [], reservationCode = '' }, call) => {
    const { world } = call;
    const record = reservationOf(reservationCode, world);
    if (!record) return refuse(404, 'ERR.TC.RESERVATION.NOT_FOUND');
    const { total, totalPoints } = currencyProductsOf(record);
    // A limit of 0 means that there is none, which is also what `ticketed` sets.
    const isOver =
      record.passengers.some(({ ticketInfo }) => ticketInfo.eticket) ||
      (record.ticketTimeLimit > 0 && record.ticketTimeLimit < world.now());
    return charge(call, {
      kind: 'held',
      reservationCode,
      lines: paymentDetails.map((line) =>
        'ccNumber' in line ? { ...line, cardNumber: line.ccNumber } : line,
      ),
      due: { amount: total, points: totalPoints },
      instead: isOver ? refuse(409, 'PAYMENT_FAILED') : undefined,
      deliver: ({ isPartial }) => {
        // A partial outcome tickets the first passenger only, though the reservation and its
        // extras still become paid.
        const done = ticketed(record, isPartial ? 1 : record.passengers.length);
        // The record read above has its remaining times already reduced to the present, so the
        // stored legs are put back. Otherwise the elapsed time would count twice: 600 minutes read
        // after 60 show 540, and storing 540 would show 480.
        changeReservation(reservationCode, world, (held) => ({
          ...done,
          bookedLegCollection: held.bookedLegCollection,
        }));
        const passengers = done.passengers.map(({ ticketInfo }) => ({ eticketNumber: ticketInfo.eticket }));
        const answer: HeldAnswer = isPartial ? { passengers } : {};
        return { answer };
      },
    });
  },
);
