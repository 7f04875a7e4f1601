import { addAmounts, sharesOf } from '@/core/money/addAmounts';
import { getStore } from '@/core/store/access';
import type { Purchase } from '@/payments/checkout/pay';
import { PayReasons } from '@/payments/checkout/pay';
import { reloadTrip } from '@/payments/checkout/reloadTrip';
import type { Charged } from '@/payments/checkout/rows';
import { getRequestCyberSource, screeningOf } from '@/payments/checkout/screening';
import type { CardRecord } from '@/payments/model/cardRecord';
import { lastFourOf } from '@/payments/model/converters';
import type { CardLine } from '@/payments/model/paymentLines';
import { createPaymentDetails, isCardLine } from '@/payments/model/paymentLines';
import { FlightDetail } from '@/reservation/model/FlightDetail';
import type { LegUIModel } from '@/reservation/model/LegUIModel';
import type { IropsPnr } from '@/reservation/store/reserveFlowSlice';
import { setExchangeOutcome } from '@/reservation/store/reserveFlowSlice';
import { getRemarks } from '../rules/remarks';
import { affectedLegsOf } from './affectedLegs';
import type { ExchangeOutcome } from './exchangeOutcome';
import type { ExchangeCard } from './fetchPurchaseIrops';
import { fetchPurchaseIrops } from './fetchPurchaseIrops';
import type { SeatInfo } from './reattachment';
import {
  fetchReassignAncillaries,
  fetchReassignSeats,
  hasSeatsUnavailable,
  toApiModel,
} from './reattachment';
import type { RenewedSession } from './session';
import { readExchange, renewed, takeUp } from './session';
import type { ExchangeCosts } from './useProductsViewModel';
import { priceExchange } from './useProductsViewModel';

export const ExchangeReasons = {
  /** The new flights cost something else than the screen shows. */
  TOTAL_CHANGED: 'TOTAL_CHANGED',
  /** The flights that were to be replaced are no longer those of the trip: somebody else has changed it. */
  TRIP_CHANGED: 'TRIP_CHANGED',
} as const;

const FLOW = 'EXCHANGE';

/** A refusal that took this long is a gateway that gave up waiting: the exchange may be booked. */
const TIMED_OUT_MS = 25_000;

/** An exchange can be paid once, whatever its flights. */
export const exchangeContents = ({ id }: IropsPnr): string => JSON.stringify(['exchange', id]);

/** The service's own note of an exchange that it has booked. */
const EXCHANGED = /(?:IROPS|EXCH).* APP \d{12}HRS/;
const exchangesOf = ({ remarks }: FlightDetail): number =>
  remarks.filter(({ text }) => EXCHANGED.test(text)).length;

/** An exchange whose flights are about to be booked, and the trip as it was. */
interface Booking {
  before: FlightDetail;
  exchange: IropsPnr;
  affectedLegs: LegUIModel[];
  charged?: Charged;
}

const segmentCodesOf = (legs: readonly LegUIModel[]): string[] =>
  legs.flatMap((leg) => leg.getAllSegmentCodesArray());

/** Everybody who had paid for a seat has one on each of the new flights. */
const areSeated = (trip: FlightDetail, seatInfo: readonly SeatInfo[]): boolean =>
  seatInfo.every(({ newSegment, seats }) => {
    const flight = trip.legCollection
      .flatMap(({ segments }) => segments)
      .find(
        ({ departureAirport, departureDateTime }) =>
          departureAirport === newSegment.departure && departureDateTime === newSegment.departureDate,
      );
    return seats.every(({ passengerId }) =>
      trip.passengers2.some(
        (passenger) =>
          passenger.id === passengerId &&
          passenger.getSeatsBySegmentCode(flight?.segmentCode ?? '').length > 0,
      ),
    );
  });

const paidBagsAndExtras = ({ passengers2 }: FlightDetail, segmentCodes: readonly string[]): number =>
  passengers2.flatMap((passenger) => [
    ...passenger.getAllPaidBaggageByLegCode(segmentCodes),
    ...passenger.getAllPaidExtrasByLegCode(segmentCodes),
  ]).length;

/** Nothing in here may undo what is booked: what fails is told by the confirmation. */
async function conclude({ affectedLegs, before, charged, exchange }: Booking): Promise<ExchangeOutcome> {
  let session = exchange;
  const carryOver = async <Answer extends RenewedSession>(
    send: (step: { exchange: IropsPnr }) => Promise<Answer>,
  ): Promise<Answer | undefined> => {
    const answer = await send({ exchange: session }).catch(() => undefined);
    if (!answer) return undefined;
    session = renewed(session, answer);
    takeUp(exchange, answer);
    return answer;
  };

  const newLegs = [exchange.selectedAlternativeLeg ?? []]
    .flat()
    .flatMap((record) => new FlightDetail(record).legCollection);
  const seatInfo = toApiModel({
    affectedLegs,
    newLegs,
    originalFlight: before,
    selectedSeats: exchange.selectedSeats,
  });
  const wasSeatsServiceCalled = seatInfo.some(({ seats }) => seats.length > 0);
  const seats =
    wasSeatsServiceCalled && (await carryOver((step) => fetchReassignSeats({ ...step, seatInfo })));

  const segmentCodes = segmentCodesOf(affectedLegs);
  const hasPaidBaggage = before.hasAncillariesPaidByLegCode(segmentCodes);
  const hasPaidExtras = before.hasExtrasPaidByLegCode(segmentCodes);
  const areAncillariesLeft =
    (hasPaidBaggage || hasPaidExtras) && !(await carryOver(fetchReassignAncillaries));

  // What the trip shows counts for more than an answer, or the lack of one.
  const after = await reloadTrip(before).catch(() => undefined);
  const known = before.getAllLegCodes();
  const bookedLegs = (after?.legCollection ?? []).filter(({ legCode }) => !known.includes(legCode));
  const bookedSegments = segmentCodesOf(bookedLegs);
  const haveSeatsFollowed = after !== undefined && areSeated(after, seatInfo);
  const haveAncillariesFollowed =
    after !== undefined &&
    paidBagsAndExtras(after, bookedSegments) >= paidBagsAndExtras(before, segmentCodes);
  const outcome: ExchangeOutcome = {
    exchangeType: exchange.exchangeType ?? 'involuntary',
    reservationCode: before.reservationCode,
    lastName: before.lastName,
    legCodes: bookedLegs.map(({ legCode }) => legCode),
    reattachment: {
      hasPaidBaggage,
      hasPaidExtras,
      hasSameNumberOfSegments:
        haveSeatsFollowed ||
        affectedLegs.every((leg, place) => leg.segments.length === newLegs[place]?.segments.length),
      hasSeatsUnavailable: !haveSeatsFollowed && Boolean(seats && hasSeatsUnavailable(seats)),
      isAncillariesError: areAncillariesLeft && !haveAncillariesFollowed,
      isSeatsError: wasSeatsServiceCalled && !haveSeatsFollowed && (!seats || seats.status === 'unsuccess'),
      wasSeatsServiceCalled,
    },
    charged,
  };
  getStore().dispatch(setExchangeOutcome(outcome));
  return outcome;
}

/** Apart from the card, as the driver keeps it for as long as the outcome is unknown. */
const lookingUp = (booking: Booking): Pick<Purchase<ExchangeOutcome>, 'recover' | 'wasPaid'> => ({
  wasPaid: async () => exchangesOf(await reloadTrip(booking.before)) > exchangesOf(booking.before),
  recover: () => conclude(booking),
});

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
  /** Typed for a saved card. */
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
  const booking: Booking = {
    before: trip,
    exchange,
    affectedLegs: affectedLegsOf(trip, exchange),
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
      booking.before = await reloadTrip(trip);
      const shown = segmentCodesOf(booking.affectedLegs);
      booking.affectedLegs = affectedLegsOf(booking.before, exchange);
      const present = segmentCodesOf(booking.affectedLegs);
      // A flight that has been flown may be left out meanwhile.
      if (present.length === 0 || present.some((code) => !shown.includes(code)))
        return ExchangeReasons.TRIP_CHANGED;
      const { cart } = await priceExchange();
      booking.exchange = readExchange();
      return addAmounts([cart.flightChangesTotal, -total]) === 0 ? undefined : ExchangeReasons.TOTAL_CHANGED;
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
          getRequestCyberSource({ paymentDetailsCyberSource, cvc: securityCode }) ?? paymentDetailsCyberSource
        );
      })),
    charge: async ({ idempotencyKey }) => {
      const { exchangeType, fareFamily = '', isCommercial, lastName, reservationCode } = booking.exchange;
      const involuntaryExchange = exchangeType !== 'voluntary';
      sentAt = Date.now();
      await fetchPurchaseIrops({
        exchange: booking.exchange,
        idempotencyKey,
        body: {
          involuntaryExchange,
          isCommercial,
          reservationCode,
          fareFamily,
          lastName,
          remarks: getRemarks(Date.now(), {
            action: 'EXCHNG',
            flight: booking.before,
            involuntaryExchange,
            isCommercial: isCommercial ?? true,
            segmentCode: booking.affectedLegs[0]?.segments[0]?.segmentCode ?? '',
            timeOperatingWindow,
          }),
          paymentDetails: cardLine ? [toExchangeCard(cardLine)] : [],
        },
      });
      return conclude(booking);
    },
    isUnknown: () => Date.now() - sentAt >= TIMED_OUT_MS,
    ...lookingUp(booking),
  };
}
