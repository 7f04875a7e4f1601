/*
 * Turns a held trip and the chosen card into a purchase whose steps a payment driver calls: a
 * check, an optional screening, the charge, and a lookup when the outcome is unknown. Prices and
 * payment lines are worked out once from the trip as the screen shows it. The check compares them
 * with a fresh copy, and the charge then sends those same lines. Both an answered charge and a
 * recovered one end in the same kind of receipt, which the confirmation screen shows. The check
 * must run before the charge, because it fetches the session that a payment with points needs.
 */
import { BASEURL } from '@/core/config/urls';
import { sharesOf } from '@/core/money/addAmounts';
import { service } from '@/core/requests/service';
import { aCode, aList, aRecord, aSuccess, maybe } from '@/core/validation/expected';
import { forgetSpentPoints } from '@/member/balance/useBalance';
import { transformAccountNumber } from '@/member/session/accountNumber';
import type { SessionToken } from '@/member/session/memberSession';
import { readMemberSession } from '@/member/session/memberSession';
import type { Purchase } from '@/payments/checkout/pay';
import { PayReasons } from '@/payments/checkout/pay';
import { refreshTrip, reloadTrip } from '@/payments/checkout/reloadTrip';
import type { Charged } from '@/payments/checkout/rows';
import type { PaymentContext } from '@/payments/checkout/screening';
import { paymentHeaders, screeningOf } from '@/payments/checkout/screening';
import type { CardRecord } from '@/payments/model/cardRecord';
import { encryptData, paymentKey } from '@/payments/model/cipher';
import { formatDateToBillCybersource, isSavedCard, lastFourOf } from '@/payments/model/converters';
import type { CardLine, PaymentLine } from '@/payments/model/paymentLines';
import { createPaymentDetails, isCardLine } from '@/payments/model/paymentLines';
import { noteCharge, noteTrip } from '@/reservation/data/noteCharge';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import { currencyProductsOf } from './heldPrices';
import type { HeldReceipt } from './routes';

/**
 * What the check may return, beside the shared reasons, to stop a payment before anything is
 * charged.
 */
export const HeldReasons = {
  NOT_HELD: 'NOT_HELD',
  NOT_SOLD: 'NOT_SOLD',
  NO_SESSION: 'NO_SESSION',
} as const;

/**
 * Used for the screening and for the charge, so both name the same flow.
 */
const FLOW = 'MYB';

/** The flight in equal shares, and to each their own seats and extras. */
function passengerPricesOf({ currency, passengers2: passengers }: FlightDetail) {
  // With a fare of 5,000, two passengers and an unpaid bag of 800 for the first, the shares are
  // 2,500 each and the prices 3,300 and 2,500, which add up to the 5,800 due.
  const shares = sharesOf(currency.total ?? 0, passengers.length);
  return passengers.map((passenger, index) => ({
    nameRefNumber: passenger.passengerNameNumber,
    unitPrice: currencyProductsOf({ currency: { total: shares[index] }, passengers: [passenger] }).total,
  }));
}

/** Every field is there, empty where the card has none. */
const toBillingAddress = ({ billingAddress, phone }: CardRecord) => ({
  addressOne: billingAddress?.addressOne ?? '',
  city: billingAddress?.city ?? '',
  country: billingAddress?.country ?? '',
  phoneNumber: phone.number ?? '',
  state: billingAddress?.state ?? '',
  zipCode: billingAddress?.zipCode ?? '',
});

/** This request names a saved card by its masked number, with its id and token beside it. */
const toHeldDetail = (line: CardLine, card: CardRecord, currencyCode: string) => ({
  ...line,
  billingAddress: toBillingAddress(card),
  cardNumber: card.cardNumber,
  currencyCode,
  email: line.email || card.maskedEmail,
  expireDate: formatDateToBillCybersource(card.expireDate),
  isSavedCard: String(isSavedCard(card)),
  ...(isSavedCard(card) && { cardId: card.cardId, ccNumber: line.cardNumber }),
});

function toApiModel(trip: FlightDetail, lines: PaymentLine[], card?: CardRecord) {
  const { currencyCode } = currencyProductsOf(trip);
  // The price per passenger goes along when a single line pays for everything. With several lines
  // no one line covers those prices, so they are left out.
  const alone = lines.length === 1 && { passengerPrices: passengerPricesOf(trip) };
  return {
    currencyCode,
    flightDetails: trip.bookedLegCollection.map(({ legCode, segments }) => ({
      legCode,
      segments: segments.map((segment) => ({
        arrivalAirport: segment.arrivalAirport,
        arrivalDateTime: segment.arrivalDateTime,
        bookingClass: segment.bookingClass,
        departureAirport: segment.departureAirport,
        departureDateTime: segment.departureDateTime,
        marketingFlightCode: segment.marketingFlightCode,
        operatingCarrier: segment.operatingCarrier,
      })),
    })),
    passengers: trip.passengers2.map(({ passengerDetails, passengerInfo, passengerNameNumber }) => ({
      firstName: passengerDetails.firstName,
      lastName: passengerDetails.lastName,
      nameRefNumber: passengerNameNumber,
      type: passengerInfo.type,
    })),
    paymentDetails: lines.map((line) =>
      isCardLine(line) && card ? { ...toHeldDetail(line, card, currencyCode), ...alone } : line,
    ),
    reservationCode: trip.reservationCode,
    total: lines[0]?.amount ?? 0,
    typeReservation: trip.typeReservation,
  };
}

export type HeldRequest = ReturnType<typeof toApiModel>;

/** The answer to the payment: the passengers in the order of the request, whom a success may leave out. */
export interface HeldAnswer {
  passengers?: { eticketNumber?: string }[];
}

/**
 * The list may be missing, but if it is there it needs at least one passenger. A passenger may
 * lack a ticket number, which is how a partial success arrives.
 */
const tickets = aRecord({ passengers: maybe(aList(aRecord({ eticketNumber: maybe(aCode) })).min(1)) });

export const fetchPaymentsOnHold = service<
  PaymentContext & { bodyRQ: HeldRequest; idempotencyKey: string; session?: SessionToken },
  HeldAnswer
>({
  name: 'paymentsOnHold',
  family: BASEURL.PAYMENTS,
  method: 'POST',
  path: 'rest/v1/pc/payment-revenue-dc/onhold',
  // Account and token are filled when there is a session, and the check fetches one just for
  // payments with points.
  headers: (input) => ({
    ...paymentHeaders(input),
    accountNumber: input.session && transformAccountNumber(input.session.accountNumber),
    token: input.session?.token,
    'idempotency-key': input.idempotencyKey,
  }),
  // The whole body is encrypted and sent as text, so card data does not travel as readable JSON
  // inside the request.
  textBody: ({ bodyRQ }) => encryptData(bodyRQ, paymentKey()),
  expects: {
    // The general test for success comes first, then the shape of the ticket list.
    validateSync: (body) => {
      const answer = tickets.validateSync(aSuccess.validateSync(body));
      // A list in which nobody has a number counts as a failed answer. One number is enough to
      // pass, and a missing list passes too, which the charge below treats as no proof of payment.
      if (answer.passengers?.every(({ eticketNumber }) => !eticketNumber))
        throw new Error('Nobody has a ticket');
      return answer;
    },
  },
  event: {
    recorder: 'tripHub',
    names: ({ lastName, reservationCode }) => ({ lastName, reservationCode }),
    transactionId: ({ transactionId }) => transactionId,
    // The payment details are taken out before the request is recorded, so card numbers and codes
    // stay out of the telemetry.
    bodyRQ: ({ bodyRQ: { paymentDetails: _cards, ...rest } }) => rest,
  },
});

/**
 * Gives a reloaded trip the shape of a payment answer, so one function can write the receipt from
 * either.
 */
const ticketsOf = (trip: FlightDetail) => ({
  passengers: trip.passengers2.map(({ ticketInfo }) => ({ eticketNumber: ticketInfo.eticket })),
});

const ticketCount = (trip: FlightDetail): number =>
  ticketsOf(trip).passengers.filter(({ eticketNumber }) => eticketNumber).length;

/**
 * Answer and trip are matched by position, so both must keep the same order. If the second of two
 * passengers has no number, the receipt lists the second one's name number. Without a list in the
 * answer, nobody is reported as missing a ticket.
 */
const receiptOf = (trip: FlightDetail, charged: Charged, { passengers }: HeldAnswer): HeldReceipt => ({
  reservationCode: trip.reservationCode,
  charged,
  withoutTicket: trip.passengers2
    .filter((_, index) => passengers && !passengers[index]?.eticketNumber)
    .map(({ passengerNameNumber }) => passengerNameNumber),
});

/** The reservation may still be held for a while, and must not ask to be paid again. */
const staysPaid = ({ reservationCode }: FlightDetail): void =>
  void noteTrip('held', reservationCode, { isTaken: true });

/** How an unknown outcome is cleared up. The driver keeps this for as long as that takes, so no card is in it. */
function lookingUp(
  before: FlightDetail,
  charged: Charged,
): Pick<Purchase<HeldReceipt>, 'recover' | 'wasPaid'> {
  // Shared by the two functions below: the lookup replaces it and the recovery reads it.
  // Recovering without a lookup would report the tickets from before the charge. If the reload
  // fails, it keeps its last value.
  let found = before;
  return {
    wasPaid: async () => {
      found = await reloadTrip(before);
      const count = ticketCount(found);
      // The test for more than zero matters for a trip without passengers, where 0 of 0 would
      // otherwise read as fully ticketed. With two passengers and no tickets before, one ticket
      // now gives 'partly', and none on a trip not marked as paid gives false.
      if (count > 0 && count === found.passengers2.length) return true;
      // It may be paid for a while before everybody has a ticket.
      return (count > ticketCount(before) || found.typeReservation === 'PAID') && 'partly';
    },
    recover: async () => {
      // Marks the trip before the receipt is handed out, as an answered charge does.
      staysPaid(before);
      return receiptOf(found, charged, ticketsOf(found));
    },
  };
}

interface Press {
  /** As the screen shows it. */
  trip: FlightDetail;
  /**
   * Can be missing where no money is due. The check refuses a total above zero without a card line
   * that has a security code.
   */
  card?: CardRecord;
  /** Typed at the press, for a card that has none. */
  securityCode: string;
  /**
   * When false, the purchase has no screening step at all.
   */
  isScreened: boolean;
  store: string;
}

/** A held trip with all that is held with it, as the driver pays it. */
export function heldPurchase(press: Press): Omit<Purchase<HeldReceipt>, 'id' | 'contents'> {
  const { card, trip, isScreened, securityCode, store } = press;
  const { lastName, reservationCode, transactionId } = trip;
  const { currencyCode, total, totalPoints, totalTaxes: totalTax } = currencyProductsOf(trip);
  const shownCard = { cardCode: card?.cardCode ?? '', lastDigits: lastFourOf(card) };
  // Fixed to the amounts on screen. The check below stops the payment if they no longer hold, so
  // the receipt can use them.
  const charged = { ...shownCard, currencyCode, total, totalPoints, totalTax };
  const paymentDetails = card && [card];
  const lines = createPaymentDetails(
    { paymentDetails, total, totalCashPoints: 0, totalPoints },
    securityCode,
  );
  const cardLine = lines.find(isCardLine);
  // Written by the check and read by the charge. Without the check, a payment with points would go
  // out with no account or token.
  let session: SessionToken | undefined;

  return {
    card: shownCard,
    check: async () => {
      // Comes before the reload, since without a usable line there is nothing a fresh trip could
      // change.
      if (lines.length === 0 || (total > 0 && !cardLine?.cardSecurityCode)) return PayReasons.CHECK_FAILED;
      // The stored trip may be out of date, so the three tests that follow use this fresh copy.
      const reloaded = await reloadTrip(trip);
      if (!reloaded.isOnHold()) return HeldReasons.NOT_HELD;
      if (!reloaded.goesWhole(Date.now())) return HeldReasons.NOT_SOLD;
      const due = currencyProductsOf(reloaded);
      // Money and points must both match what was shown. If the flight rose from 5,000 to 5,100
      // beside a bag of 800, 5,900 is due against 5,800 shown, and the new total has to be seen
      // before it is charged.
      if (due.total !== total || due.totalPoints !== totalPoints) return PayReasons.TOTAL_CHANGED;
      // A payment in money alone goes through without logging in. For points, being logged out and
      // getting no token end in the same reason.
      session = totalPoints > 0 ? await readMemberSession()?.getToken() : undefined;
      return totalPoints > 0 && !session ? HeldReasons.NO_SESSION : undefined;
    },
    ...(isScreened &&
      cardLine &&
      screeningOf(trip, FLOW, () => ({
        ...cardLine,
        currencyCode,
        passengerPrices: passengerPricesOf(trip),
      }))),
    charge: ({ card: paidWith, idempotencyKey }) => {
      const context = { flow: FLOW, lastName, reservationCode, store, transactionId };
      // Built from the trip as shown, not from the reloaded one, whose totals the check has found
      // equal.
      const bodyRQ = toApiModel(trip, lines, card);
      return fetchPaymentsOnHold({ ...context, bodyRQ, idempotencyKey, session })
        .then((answer) => {
          // Without a passenger list there is no receipt, and the trip is not marked as paid. The
          // outcome then counts as unconfirmed.
          if (!answer.passengers) return undefined;
          // Until then the trip would still ask to be paid, on whatever screen.
          refreshTrip(trip);
          staysPaid(trip);
          return receiptOf(trip, { ...charged, ...paidWith }, answer);
        })
        .finally(() => {
          // Runs after a failure too, because a charge whose answer was lost may still have taken
          // the points.
          if (totalPoints > 0) forgetSpentPoints();
        });
    },
    ...lookingUp(trip, charged),
    note: noteCharge({ reservationCode, isHeld: true }),
  };
}
