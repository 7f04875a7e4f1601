/*
 * Turns a booking session into a paid reservation and answers two smaller questions around it:
 * until when a reservation can be paid, and which products carry an installment fee. A payment is
 * checked against the session's cart, the bank's plan, the passengers and the seats before charge
 * is called. The reservation is made inside charge's deliver step, so a refused card leaves none
 * behind. The answer is then kept by session, and a repeated payment gets it back.
 */
import { randomUUID } from 'node:crypto';
import { MSI_CODES } from '@/booking/cart/productItems';
import { hasDefaultPaxData } from '@/booking/passengers/defaultPassenger';
import type { BookingPaymentBody, BookingPaymentLine } from '@/booking/pay/services';
import { addAmounts } from '@/core/money/addAmounts';
import { cartOf } from '../booking/cart';
import { newReservationCode, reserve } from '../booking/reserve';
import { releaseTakenSeats } from '../booking/seats';
import type { Session } from '../booking/session';
import { findSession, inSession, sessionExpired } from '../booking/session';
import { reservationOf } from '../reservations/reservations';
import { SeatReason } from '../seats/assignSeat';
import type { Endpoint } from '../service';
import { answer, fieldsOf, header, refuse } from '../service';
import type { World } from '../world';
import { charge } from './charge';
import { BAD_REQUEST, enciphered } from './cipher';
import { installmentsOf } from './installments';

/** What each session that has been booked was answered. */
const bookings = (_world: World) => new WeakMap<Session, object>();

/**
 * Adds up the fee products that the passengers have in the cart, at the first price listed for
 * each.
 */
const feeOf = ({ passengers }: Session): number =>
  addAmounts(
    passengers
      .flatMap(({ ancillaries }) => ancillaries)
      .filter(({ ancillaryCode }) => MSI_CODES.includes(ancillaryCode))
      .map(({ currencyPerItinerary }) => currencyPerItinerary[0]?.total),
  );

/** The bank's plan that a line asks for. */
const planOf = ({ amount, installment, number = '' }: BookingPaymentLine, fee: number, world: World) =>
  installmentsOf(number, addAmounts([amount, -fee]), world).installments.find(
    ({ numberOfMonth }) => numberOfMonth === installment?.months,
  );

const payBooking = enciphered<BookingPaymentBody>(
  'payment',
  'rest/v1/pc/payment-revenue-dc/booking',
  ({ paymentDetails, paymentRequired }, call) => {
    const { world } = call;
    const session = findSession(world, header(call, 'cookieApp'), header(call, 'execution'));
    if (!session) return sessionExpired();
    // This comes before all other checks, so a session that is booked is not charged again, even
    // under a new idempotency key.
    const earlier = world.of(bookings).get(session);
    if (earlier) return answer(earlier);

    const { currencyAirFlight, currencyTotal } = cartOf(session);
    const line = paymentDetails?.[0];
    // A line with the exact cart total is needed even when no payment is required. Further lines
    // are not read.
    if (!line || session.legs.length === 0 || line.amount !== currencyTotal.total)
      return refuse(400, BAD_REQUEST);
    const fee = feeOf(session);
    const plan = planOf(line, fee, world);
    // The line's amount includes the fee, so the bank is asked about the rest: with 1100 to pay
    // and a fee of 100, the plan is looked up for 1000 and must itself cost 100. Months that the
    // bank does not offer are refused, and so is a fee without a plan.
    const isPlanSound =
      Boolean(plan) === Boolean(line.installment) && fee === (plan?.installmentFee?.total ?? 0);
    if (!isPlanSound || session.passengers.some(hasDefaultPaxData)) return refuse(400, BAD_REQUEST);

    // Seats are checked before charge, so that nothing is taken from the card when one is gone.
    if (releaseTakenSeats(session, world)) return refuse(409, SeatReason.TAKEN);

    // The code is needed before the reservation exists, because charge records it with the money.
    const reservationCode = newReservationCode(world);
    // Without a required payment the lines are empty and the amount is 0: charge then asks for no
    // card and records no charge, but still needs an idempotency key and still delivers.
    return charge(call, {
      kind: 'booking',
      reservationCode,
      lines: paymentRequired ? [line] : [],
      due: { amount: paymentRequired ? currencyTotal.total : 0 },
      deliver: ({ isPartial }) => {
        // In a partial delivery one ticket is issued, whatever the number of passengers. As no
        // lower price is returned, the full total is still charged: three passengers pay for three
        // and get one ticket.
        const everybody = isPartial ? 1 : session.passengers.length;
        const record = reserve(session, world, { reservationCode, tickets: paymentRequired ? everybody : 0 });
        const installment = plan && {
          quantityPayments: plan.numberOfMonth,
          amount: plan.monthlyPayment,
          financingFee: fee,
        };
        const booked = {
          reservationCode,
          currencyCode: currencyTotal.currencyCode,
          creationDateTime: record.creationDate,
          departureDateTime: record.bookedLegCollection[0]?.scheduledDepartureTime,
          passengers: record.passengers.map(({ passengerDetails, passengerNameNumber, ticketInfo }) => ({
            passengerNameNumber,
            passengerDetails,
            eticketNumber: ticketInfo.eticket || null,
          })),
          paymentDetails: paymentRequired
            ? [
                {
                  cardCode: line.cardCode,
                  supplierTransactionId: randomUUID(),
                  transactionTime: new Date(world.now()).toISOString(),
                  installment: installment ?? null,
                },
              ]
            : [],
          currencyAirFlight,
          currencyTotal,
        };
        // Stored before charge answers, so when the connection drops after the charge, the next
        // try finds this booking.
        world.of(bookings).set(session, booked);
        return { answer: booked };
      },
    });
  },
);

const timeLimit: Endpoint = {
  service: 'paymentTimeLimit',
  family: 'PAYMENTS',
  method: 'POST',
  path: 'v1/pc/payment-time-limit',
  handle: (call) => {
    const { reservationCode = '' } = fieldsOf<{ reservationCode: string }>(call);
    // An unknown reservation and one without a limit get the same 404.
    const limit = reservationOf(reservationCode, call.world)?.ticketTimeLimit;
    return limit
      ? answer({ paymentTimeLimit: new Date(limit).toISOString() })
      : refuse(404, 'ERR.PC.TIME_LIMIT.NOT_FOUND');
  },
};

/** The products that carry the fee of a plan; its price is the bank's. */
const feeProducts: Endpoint = {
  service: 'otherAncillaries',
  family: 'ANCILLARIES',
  method: 'POST',
  path: 'ac/ancillary/offer/dc/others',
  handle: inSession(() => {
    // These are the codes that feeOf looks for, so a product chosen from here counts as the fee
    // when the booking is paid.
    const othersAncillaries = MSI_CODES.map((ancillaryCode) => ({
      ancillaryCode,
      currency: { currencyCode: 'MXN' },
      operatingCarrier: 'ZQ',
      type: 'other',
    }));
    return answer({
      ancillaryCollection: [{ passengerType: 'ADT', othersAncillaries }],
    });
  }),
};

export const bookingPaymentEndpoints = [payBooking, timeLimit, feeProducts];
