import { addAmounts, sharesOf } from '@/core/money/addAmounts';
import type { Purchase } from '@/payments/checkout/pay';
import { PayReasons } from '@/payments/checkout/pay';
import { reloadTrip } from '@/payments/checkout/reloadTrip';
import { getRequestCyberSource, screeningOf } from '@/payments/checkout/screening';
import type { CardRecord } from '@/payments/model/cardRecord';
import { lastFourOf } from '@/payments/model/converters';
import type { CardLine } from '@/payments/model/paymentLines';
import { createPaymentDetails, isCardLine } from '@/payments/model/paymentLines';
import { noteCharge } from '@/reservation/data/noteCharge';
import { exchangeSign, exchangesOf } from '@/reservation/data/paidTrips';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import type { IropsPnr } from '@/reservation/store/reserveFlowSlice';
import { getRemarks } from '../rules/remarks';
import { checkedInFlights } from '../shell/check-in/removeCheckin';
import { affectedLegsOf, segmentCodesOf } from './affectedLegs';
import type { Replacement } from './concludeExchange';
import { concludeExchange, isExchanged } from './concludeExchange';
import type { ExchangeOutcome } from './exchangeOutcome';
import type { ExchangeCard } from './fetchPurchaseIrops';
import { fetchPurchaseIrops } from './fetchPurchaseIrops';
import { readExchange } from './session';
import type { ExchangeCosts } from './useProductsViewModel';
import { priceExchange } from './useProductsViewModel';

export const ExchangeReasons = {
  /** Somebody has changed the trip elsewhere, or checked in for it. */
  TRIP_CHANGED: 'TRIP_CHANGED',
} as const;

const FLOW = 'EXCHANGE';

/** A refusal that took this long is a gateway that gave up waiting: the exchange may be booked. */
const TIMED_OUT_MS = 25_000;

/** What tells one payment from another: the exchange alone, which can be paid once, whatever its flights. */
export const exchangeContents = ({ id }: IropsPnr): string => JSON.stringify(['exchange', id]);

/** How the driver finds out what became of an unanswered exchange. It may keep this for long, so no card is in it. */
function lookingUp(replacement: Replacement): Pick<Purchase<ExchangeOutcome>, 'recover' | 'wasPaid'> {
  let found: FlightDetail | undefined;
  return {
    wasPaid: async () => {
      found = await reloadTrip(replacement.before);
      return isExchanged(replacement, found);
    },
    recover: () => concludeExchange(replacement, found),
  };
}

const toExchangeCard = (line: CardLine): ExchangeCard => ({
  amount: line.amount,
  cardCode: line.cardCode,
  cvc: line.cardSecurityCode,
  expirationDate: line.expireDate ?? '',
  holderName: line.cardHolderName,
  number: line.cardNumber,
});

interface Press {
  /** The reservation, with its old flights. */
  trip: FlightDetail;
  /** As the screen shows them; without them nothing may be due. */
  costs?: ExchangeCosts;
  card?: CardRecord;
  /** Typed at the press, for a card that has none. */
  securityCode?: string;
  isScreened?: boolean;
  /** Of the storefront, for the reservation's notes. */
  timeOperatingWindow: number;
}

/** The exchange in progress, as the driver pays and books it. What was paid on the old flights follows by itself. */
export function exchangePurchase(press: Press): Omit<Purchase<ExchangeOutcome>, 'id' | 'contents'> {
  const { card, costs, trip, isScreened = false, securityCode, timeOperatingWindow } = press;
  const total = costs?.flightChangesTotal ?? 0;
  const currencyCode = costs?.currencyCode ?? 'MXN';
  const lines = createPaymentDetails(
    { paymentDetails: card && [card], total, totalCashPoints: 0, totalPoints: 0 },
    securityCode,
  );
  const cardLine = lines.find(isCardLine);
  const shares = sharesOf(total, trip.passengers2.length);
  const exchange = readExchange();
  const replacement: Replacement = {
    before: trip,
    exchange,
    affectedLegs: affectedLegsOf(Date.now(), trip, exchange),
    charged: cardLine && {
      cardCode: cardLine.cardCode,
      currencyCode,
      lastDigits: lastFourOf(card),
      total,
      totalTax: 0,
    },
  };

  let sentAt = 0;

  return {
    check: async () => {
      if (total > 0 && !cardLine?.cardSecurityCode) return PayReasons.CHECK_FAILED;
      // As the airline has it now: an exchange that is noted already must not be taken for this one.
      replacement.before = await reloadTrip(trip);
      const shown = segmentCodesOf(replacement.affectedLegs);
      replacement.affectedLegs = affectedLegsOf(Date.now(), replacement.before, exchange);
      const present = segmentCodesOf(replacement.affectedLegs);
      // A flight that has been flown may be left out meanwhile.
      if (present.length === 0 || present.some((code) => !shown.includes(code)))
        return ExchangeReasons.TRIP_CHANGED;
      // Somebody has checked in elsewhere, and is asked about that on the way from the trip as it is now.
      if (checkedInFlights(Date.now(), replacement.before).length > 0) return ExchangeReasons.TRIP_CHANGED;
      const { cart } = await priceExchange();
      replacement.exchange = readExchange();
      return addAmounts([cart.flightChangesTotal, -total]) === 0 ? undefined : PayReasons.TOTAL_CHANGED;
    },
    ...(isScreened &&
      cardLine &&
      screeningOf(trip, FLOW, () => {
        const paymentDetailsCyberSource = {
          currencyCode,
          passengerPrices: trip.passengers2.map(({ passengerNameNumber }, index) => ({
            nameRefNumber: passengerNameNumber,
            unitPrice: shares[index] ?? 0,
          })),
          paymentDetails: cardLine,
        };
        return (
          getRequestCyberSource({
            paymentDetailsCyberSource,
            cvc: cardLine.isSavedCard ? securityCode : undefined,
          }) ?? paymentDetailsCyberSource
        );
      })),
    charge: async ({ idempotencyKey }) => {
      const { exchangeType, fareFamily = '', isCommercial, lastName, reservationCode } = replacement.exchange;
      const involuntaryExchange = exchangeType !== 'voluntary';
      sentAt = Date.now();
      await fetchPurchaseIrops({
        exchange: replacement.exchange,
        idempotencyKey,
        body: {
          involuntaryExchange,
          isCommercial,
          reservationCode,
          fareFamily,
          lastName,
          remarks: getRemarks(Date.now(), {
            action: 'EXCHNG',
            flight: replacement.before,
            involuntaryExchange,
            isCommercial: isCommercial ?? true,
            segmentCode: replacement.affectedLegs[0]?.segments[0]?.segmentCode ?? '',
            timeOperatingWindow,
          }),
          paymentDetails: cardLine ? [toExchangeCard(cardLine)] : [],
        },
      });
      replacement.isGranted = true;
      return concludeExchange(replacement);
    },
    isUnknown: () => Date.now() - sentAt >= TIMED_OUT_MS,
    ...lookingUp(replacement),
    // Where nothing is due, nobody has to wonder about a charge.
    ...(total > 0 && {
      note: noteCharge({
        reservationCode: trip.reservationCode,
        signs: [exchangeSign(exchangesOf(trip) + 1)],
      }),
    }),
  };
}
