import { queryClient } from '@/core/cache/queryClient';
import { retryDelay } from '@/core/requests/conventions';
import { ServiceFailure } from '@/core/requests/failure';
import { routeLabel } from '@/core/text/signs';
import type { Purchase } from '@/payments/checkout/pay';
import { PayReasons } from '@/payments/checkout/pay';
import type { CardRecord } from '@/payments/model/cardRecord';
import { formatDateToYearMonth, isSavedCard, lastFourOf, numberToCharge } from '@/payments/model/converters';
import { noteCharge, noteTrip } from '@/reservation/data/noteCharge';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import type { Products } from '../cart/Products';
import { newTripQuery } from '../confirmation/newTrip';
import type { PassengerCounts } from '../model/searchForm';
import { firstIncompletePassenger } from '../passengers/completeness';
import type { BookingSession } from '../search/bookingHeaders';
import type { CoreAttributes } from './coreAttributes';
import { feeInCart } from './installments';
import type { Plan } from './paymentChoice';
import type { BookingPaymentBody, BookingPaymentLine, PaymentAnswer } from './services';
import { cybersource, payment } from './services';

export const BookingReasons = {
  INCOMPLETE_PASSENGER: 'INCOMPLETE_PASSENGER',
  /** The cart's fee is not that of the plan. */
  WRONG_FEE: 'WRONG_FEE',
} as const;

/** What the confirmation opens with. Of the card it holds no more than the screen shows. */
export interface Booked {
  answer: PaymentAnswer;
  /** Whether a card was sent to be charged. */
  paymentRequired: boolean;
  amount: number;
  lastDigits: string;
  /** The main passenger's. */
  lastName: string;
  email: string;
  arrivalIATA: string;
}

interface Press {
  /** Without one the booking is held unpaid. */
  card?: CardRecord;
  /** Typed at the press, for a card that has none. */
  securityCode: string;
  plan?: Plan;
  /** The cart that the screen shows. */
  shown: Products;
  counts: PassengerCounts;
  attributes: CoreAttributes;
  session: BookingSession;
  fetchCart: () => Promise<Products>;
  removeFee: (cart: Products) => Promise<Products>;
  /** Saves the new trip with the member's account. */
  saveFlight: (trip: FlightDetail) => unknown;
}

function bodyOf(
  cart: Products,
  { card, plan, securityCode }: Press,
  paymentRequired: boolean,
): BookingPaymentBody {
  const { currencyCode = '', total = 0 } = cart.currencyTotal;
  const line: BookingPaymentLine = {
    amount: total,
    currency: currencyCode,
    id: card?.cardId || '1',
    type: 'CREDIT_CARD',
  };
  if (!card || !paymentRequired) return { billingData: {}, paymentDetails: [line], paymentRequired: false };
  const { addressOne, city, country, maskedEmail, zipCode } = card.billingAddress ?? {};
  const charged: BookingPaymentLine = {
    ...line,
    cardCode: card.cardCode,
    cvc: securityCode || card.cardSecurityCode,
    expirationDate: formatDateToYearMonth(card.expireDate),
    holderName: card.cardHolderName,
    isSavedCard: isSavedCard(card),
    number: numberToCharge(card),
    ...(plan && { installment: { bankName: plan.bankName, months: plan.totalPayments } }),
  };
  const billingData = { city, country, email: card.email || maskedEmail, street1: addressOne, zipCode };
  return { billingData, paymentDetails: [charged], paymentRequired };
}

/** By which a booking is known that has no trip yet: "MEX – CUN". */
export function routeOf(cart: Products): string {
  const leg = cart.getFirstLeg();
  return routeLabel(
    leg?.getFirstSegment()?.departureAirport ?? '',
    leg?.getLastSegment()?.arrivalAirport ?? '',
  );
}

/** A booking as the driver pays it. There is no reservation to look at yet, so an unknown outcome stays unknown. */
export function bookingPurchase(press: Press): Omit<Purchase<Booked>, 'id' | 'contents'> {
  const { attributes, card, counts, fetchCart, plan, removeFee, saveFlight, session, shown } = press;
  let cart = shown;
  const arrivalIATA = shown.getFirstLeg()?.getLastSegment()?.arrivalAirport ?? '';

  const screenOnce = () => {
    const { billingData, paymentDetails } = bodyOf(cart, press, true);
    const [{ amount, currency }] = paymentDetails;
    const passengers = cart.passengers.map(({ passengerDetails, passengerInfo }) => ({
      firstName: passengerDetails.firstName,
      lastName: passengerDetails.lastName,
      type: passengerInfo.type,
    }));
    return cybersource({ paymentDetails, billingData, passengers, currency, amount });
  };

  return {
    check: async () => {
      cart = await fetchCart();
      if (cart.currencyTotal.total !== shown.currencyTotal.total) return PayReasons.TOTAL_CHANGED;
      if (firstIncompletePassenger(cart.passengers, counts)) return BookingReasons.INCOMPLETE_PASSENGER;
      return card && feeInCart(cart) !== (plan?.installmentFee.total ?? 0)
        ? BookingReasons.WRONG_FEE
        : undefined;
    },
    screen: async () =>
      card
        ? screenOnce().catch(() =>
            new Promise((resolve) => setTimeout(resolve, retryDelay(0))).then(screenOnce),
          )
        : {},
    goesOnUnaccepted: true,
    beforeCharge: async ({ isAccepted }) => {
      if (isAccepted) return undefined;
      cart = await removeFee(cart);
      return feeInCart(cart) === 0 ? undefined : BookingReasons.WRONG_FEE;
    },
    charge: async ({ idempotencyKey, isAccepted }) => {
      const body = bodyOf(cart, press, isAccepted);
      const answer = await payment({ attributes, body, idempotencyKey, session });
      // It is no answer to an earlier booking on the same route.
      noteTrip('answered', answer.reservationCode);
      queryClient.setQueryData(['payment'], answer);
      const { passengerDetails, passengerInfo } = cart.getMainPax();
      const booked: Booked = {
        answer,
        paymentRequired: body.paymentRequired,
        amount: answer.currencyTotal?.total ?? body.paymentDetails[0].amount,
        lastDigits: lastFourOf(card),
        lastName: passengerDetails.lastName ?? '',
        email: passengerInfo.emails?.[0] ?? '',
        arrivalIATA,
      };
      void queryClient.prefetchQuery(newTripQuery(booked, saveFlight));
      return booked;
    },
    // Without a card it is only held.
    ...(card && { note: noteCharge({ route: routeOf(shown) }) }),
    isUnknown: (failure) =>
      failure instanceof ServiceFailure && failure.reason === PayReasons.ROLLBACK_FAILED,
  };
}
