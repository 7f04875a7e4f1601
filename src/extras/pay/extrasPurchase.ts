/*
 * Turns a cart into one purchase for a payment driver: the checks, the charge and the means to
 * find out what became of it. The cart is flattened into items once, split into priced ones, which
 * postPayment charges, and free seats, which conclude assigns afterwards. check has to run first,
 * since it puts a fresh trip into the shared trade and fetches the session that beforeCharge and
 * charge read. An answered charge and one found later by comparing trips both end in conclude,
 * which builds the receipt, clears added items from the cart and refreshes the trip.
 */
import { PaymentScreens } from '@/core/navigation/routes';
import { getStore, readState } from '@/core/store/access';
import { forgetSpentPoints, retrieveBalance } from '@/member/balance/useBalance';
import { transformAccountNumber } from '@/member/session/accountNumber';
import { getIpOrEmpty } from '@/member/session/device';
import type { SessionToken } from '@/member/session/memberSession';
import { readMemberSession } from '@/member/session/memberSession';
import type { Purchase } from '@/payments/checkout/pay';
import { PayReasons } from '@/payments/checkout/pay';
import { ErrorReason } from '@/payments/checkout/paymentErrors';
import { refreshTrip, reloadTrip } from '@/payments/checkout/reloadTrip';
import type { PaymentContext } from '@/payments/checkout/screening';
import { screeningOf } from '@/payments/checkout/screening';
import { isSavedCard, lastFourOf } from '@/payments/model/converters';
import { createPaymentDetails, isCardLine } from '@/payments/model/paymentLines';
import { updatePaidSeats } from '@/reservation/data/assignedSeats';
import { noteCharge } from '@/reservation/data/noteCharge';
import { paidSign } from '@/reservation/data/paidTrips';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import type { SalesRules } from '@/reservation/model/offers';
import type { ExtraRecord } from '@/reservation/model/record';
import { checkQuarentineCKI, startQuarentine } from '@/telemetry/experiments/surveyCooldown';
import { logReravoZozEvent } from '@/telemetry/screens/tripHubEvent';
import { startTelemetry } from '@/telemetry/start';
import { QualtricsFlow } from '@/telemetry/surveys/flows';
import { offerTripSurvey } from '@/telemetry/surveys/tripSurvey';
import {
  addPaymentInfoAnalyticData,
  journeySuccessAnalyticData,
  purchaseAnalyticData,
} from '@/telemetry/trips/purchaseEvents';
import { reravoZozEvents } from '@/telemetry/trips/reravoZozEvents';
import type { BrandedFaresCMS } from '@/telemetry/trips/reservation';
import { sellableIn } from '../cart/sellable';
import type { TripCart } from '../model/tripCart';
import {
  addUserPoints,
  removeAncillary,
  removePaymentDetails,
  removeSeat,
  repriceCart,
} from '../store/cartSlice';
import type { Item } from './items';
import { getProductsSum, inMoney, isFreeSeat, isSeat, itemsOf, sumOf } from './items';
import type { PriceSeats } from './pricesNow';
import { atPricesOfNow } from './pricesNow';
import type { Order, Receipt } from './receipt';
import { resultsOf } from './receipt';
import type { BuyingPassenger, ProductsAnswer } from './services';
import { getPaymentDetails, paymentRequest, postPayment, updateProducts } from './services';

/**
 * Given back by check or beforeCharge to stop the purchase before anything is charged; undefined
 * lets it go on.
 */
export const ExtrasReasons = {
  NO_SESSION: 'NO_SESSION',
  NOT_ENOUGH_POINTS: 'NOT_ENOUGH_POINTS',
  TICKET_INFO_ERROR: 'TICKET_INFO_ERROR',
} as const;

const FLOW = 'MYB';
const SURVEY_COOLDOWN = 'TH-QUARENTINE';
/**
 * Stands for an answer that was not needed as well as for one that could not be had. resultsOf
 * finds no product in it, so the items concerned count as not added. It is shared, so it must not
 * be changed in place.
 */
const NOTHING: ProductsAnswer = { passengers: [] };

/**
 * A different item, price or order of items gives a different string. A missing cart gives the
 * same string as an empty one.
 */
export const contentsOf = (cart?: TripCart): string => JSON.stringify(['extras', itemsOf(cart)]);

const passengerOf = (trip: FlightDetail, nameNumber: string) =>
  trip.passengers2.find(({ passengerNameNumber }) => passengerNameNumber === nameNumber);

function byPassenger(items: readonly Item[]) {
  // The set names each passenger once, in the order of first appearance, so several items of one
  // person end up in a single entry.
  return [...new Set(items.map(({ passengerNameNumber }) => passengerNameNumber))].map((nameRefNumber) => ({
    nameRefNumber,
    own: items.filter(({ passengerNameNumber }) => passengerNameNumber === nameRefNumber),
  }));
}

/** Tickets are read from the reservation, which may have got them since the cart was made. */
const buyers = (trip: FlightDetail, items: readonly Item[]): BuyingPassenger[] =>
  byPassenger(items).map(({ nameRefNumber, own }) => ({
    nameRefNumber,
    ticketInfo: { coupons: passengerOf(trip, nameRefNumber)?.ticketInfo.coupons ?? [] },
    products: own.map(
      ({ base, code, legCode, purchaseType, seatCode, segmentCode, tax, total, totalCPPoints }) => ({
        code,
        seatCode,
        segmentCode,
        legCode,
        purchaseType,
        currency: { base, tax, total, totalCPPoints },
      }),
    ),
  }));

/**
 * Seat codes are compared without leading zeros, so 012A and 12A are the same seat. A missing code
 * becomes an empty string.
 */
const withoutZeros = (seatCode = ''): string => seatCode.replace(/^0+/, '');

/** The paid records of a reservation that are this item. */
function paidAs(trip: FlightDetail, item: Item): ExtraRecord[] {
  // A passenger who is not on the trip has no records, so nothing counts as paid for them.
  const { ancillaries = [], seats = [] } = passengerOf(trip, item.passengerNameNumber) ?? {};
  // A seat belongs to one flight, but an extra is bought for a leg and may be recorded on
  // whichever of its flights.
  const flights = isSeat(item) ? [item.segmentCode] : trip.getSegmentsIdSByLegCode(item.legCode ?? '');
  const alike: readonly ExtraRecord[] = isSeat(item)
    ? seats.filter(({ seatCode }) => withoutZeros(seatCode) === withoutZeros(item.seatCode))
    : ancillaries.filter(({ code }) => code === item.code);
  // A record can name several flights joined by dots. One of them in common with the item is
  // enough: a record on A.B matches an extra whose leg has the flights B and C.
  return alike.filter(
    ({ segmentCode, status }) =>
      status === 'PAID' && segmentCode.split('.').some((code) => flights.includes(code)),
  );
}

/** By which the trip is known to show it as paid. */
const signOf = ({ code, legCode = '', passengerNameNumber, seatCode, segmentCode }: Item): string =>
  paidSign(passengerNameNumber, seatCode ?? code, segmentCode ?? legCode);

/** The answer that a charge would have given, read from what is newly paid. */
function answerFrom(before: FlightDetail, after: FlightDetail, items: readonly Item[]): ProductsAnswer {
  const passengers = byPassenger(items).map(({ nameRefNumber, own }) => ({
    nameRefNumber,
    products: own.flatMap((item) => {
      // The codes come from the item and not from the record, because resultsOf compares seat
      // codes exactly: a record of 012A would not be matched to an item of 12A.
      const { code, legCode, seatCode, segmentCode } = item;
      // Records that were already paid before are skipped by their number: with one before and two
      // after, slice(1) leaves one new record. This relies on the trip listing older records
      // first. The document number falls back to the id, as resultsOf counts an extra as added
      // only when it has one.
      return paidAs(after, item)
        .slice(paidAs(before, item).length)
        .map(({ emd, id }) => ({
          code,
          legCode,
          seatCode,
          segmentCode,
          associatedFlight: { issuedDocumentNumber: emd || id },
        }));
    }),
  }));
  // Passengers without new products are left out, since conclude takes each passenger in the
  // payment's answer as one who bought something.
  return { passengers: passengers.filter(({ products }) => products.length > 0) };
}

/** Everything of a purchase but its card. */
interface Trade {
  order: Order;
  /** As it was right before the charge. */
  trip: FlightDetail;
  context: PaymentContext;
  analysed: Parameters<typeof purchaseAnalyticData>[0];
}

/** The cart keeps only what did not go through, and the trip shows the rest at once. */
function showPaid(receipt: Receipt): void {
  const { reservationCode } = receipt.order;
  const { dispatch } = getStore();
  for (const { code, isAdded, legCode = '', passengerNameNumber, seatCode, segmentCode } of resultsOf(
    receipt,
  )) {
    // What was not added stays in the cart, so that it can be tried again.
    if (!isAdded) continue;
    if (seatCode) {
      const seat = { seatCode, segmentCode };
      dispatch(removeSeat({ reservationCode, nameNumber: passengerNameNumber, seat }));
      updatePaidSeats(reservationCode, {
        passengers: [{ nameRefNumber: passengerNameNumber, products: [seat] }],
      });
    } else dispatch(removeAncillary({ reservationCode, passengerNameNumber, ancillary: { code, legCode } }));
  }
}

/** What follows a charge. Nothing in here may turn it into a failure. */
async function conclude({ analysed, context, trip, order }: Trade, paymentResponse: ProductsAnswer) {
  const free = order.items.filter(isFreeSeat);
  // Free seats are assigned only now, after the charge. If the request fails, the trip is reloaded
  // and compared with the one from before; if that fails too, the seats are reported as not added
  // and the receipt is still made.
  const updateProductsResponse =
    free.length > 0
      ? await updateProducts({ ...context, passengers: buyers(trip, free) })
          // Without a clear answer the trip tells.
          .catch(async () => answerFrom(trip, await reloadTrip(trip), free))
          .catch(() => NOTHING)
      : NOTHING;
  const receipt: Receipt = { order, paymentResponse, updateProductsResponse };
  void startTelemetry('paid extras', () => showPaid(receipt));
  refreshTrip(trip);
  // Depends on what was ordered and not on what was charged, so the balance is forgotten even if
  // the part paid in points failed.
  if (getProductsSum(order.items).totalPoints > 0) forgetSpentPoints();
  // A purchase of free seats alone has an empty payment answer and so sends no purchase event.
  if (paymentResponse.passengers.length > 0) purchaseAnalyticData(analysed);
  for (const { nameRefNumber } of paymentResponse.passengers)
    journeySuccessAnalyticData({ currentFlight: trip, passengerNameNumber: nameRefNumber });
  return receipt;
}

/** Asks, once in a while, who got all that was bought. */
const offerSurvey = (receipt: Receipt, trip: FlightDetail): Promise<void> =>
  startTelemetry('purchase survey', async () => {
    // A single item that was not added is enough to ask nothing.
    if (!resultsOf(receipt).every(({ isAdded }) => isAdded)) return;
    // The cooldown is started before the survey is offered, so a survey that then fails to open
    // still counts as asked.
    await startQuarentine(SURVEY_COOLDOWN);
    const legCode = trip.getFirstLeg()?.legCode ?? '';
    await offerTripSurvey(QualtricsFlow.PURCHASE_SUCCESS, { currentFlight: trip, legCode });
  });

/** How the driver finds out what became of an unanswered payment. It may keep this for long, so no card is in it. */
function lookingUp(trade: Trade): Pick<Purchase<Receipt>, 'recover' | 'wasPaid'> {
  // Only priced items tell whether the charge went through. Free seats are not part of it and are
  // still to be assigned by conclude during recovery.
  const priced = trade.order.items.filter((item) => !isFreeSeat(item));
  // Shared by the two methods below: wasPaid fills it and recover builds the receipt from it.
  // Called without wasPaid, recover would report no paid item at all.
  let found = NOTHING;
  return {
    wasPaid: async () => {
      found = answerFrom(trade.trip, await reloadTrip(trade.trip), priced);
      const count = found.passengers.flatMap(({ products }) => products).length;
      // With three priced items, none found gives false, two give 'partly' and three give true.
      return count > 0 && (count >= priced.length || 'partly');
    },
    recover: async () => ({ ...(await conclude(trade, found)), isFound: true }),
  };
}

/** A valid token of whoever is logged in. */
async function getSessionDataToken(): Promise<SessionToken | undefined> {
  // No member, or a token that cannot be had, both give undefined, which check turns into
  // NO_SESSION when points are to be spent.
  const session = await readMemberSession()
    ?.getToken()
    .catch(() => undefined);
  return session && { ...session, accountNumber: transformAccountNumber(session.accountNumber) };
}

interface Press {
  cart: TripCart;
  trip: FlightDetail;
  /** Typed at the press, for a card that has none. */
  securityCode: string;
  /**
   * Adds the screening steps to the purchase, but only if there is a card line to screen.
   */
  isScreened: boolean;
  /** The storefront's code. */
  store: string;
  rules: SalesRules;
  isQualtrics: boolean;
  brandedFaresCMS?: BrandedFaresCMS;
  priceSeats: PriceSeats;
}

/** The seats and extras of a cart, as the driver pays them. */
export function extrasPurchase(press: Press): Omit<Purchase<Receipt>, 'id' | 'contents'> {
  const { brandedFaresCMS, cart, trip, isQualtrics, isScreened, priceSeats, rules, securityCode, store } =
    press;
  const { currencyCode, reservationCode, totalPoints } = cart;
  const { lastName, transactionId } = trip;
  const { dispatch } = getStore();
  const items = itemsOf(cart);
  const priced = items.filter((item) => !isFreeSeat(item));
  // A cart that costs no money has no card here, even if one was entered, so none is shown on the
  // receipt and wipe removes none.
  const card = cart.total > 0 ? cart.paymentDetails?.[0] : undefined;
  // Amounts are summed from the priced items, and a line that pays for none of them is dropped.
  const lines = getPaymentDetails(createPaymentDetails(cart, securityCode), priced);
  const cardLine = lines.find(isCardLine);
  const shownCard = { cardCode: card?.cardCode ?? '', lastDigits: lastFourOf(card) };
  // One object shared by all the steps below. check replaces its trip, and wasPaid later compares
  // against that trip, so it must be changed in place and not copied before then.
  const trade: Trade = {
    order: { reservationCode, currencyCode, items, ...shownCard },
    trip,
    context: { flow: FLOW, lastName, reservationCode, store, transactionId },
    analysed: {
      brandedFaresCMS,
      cart: { ...cart, paymentDetails: card && [{ cardCode: card.cardCode }] },
      currentFlight: trip,
    },
  };
  const note = noteCharge({ reservationCode, signs: priced.map(signOf) });
  // Until charge has a receipt this holds all priced items, so a payment settled without an answer
  // is noted with all of them; afterwards it holds just what was added.
  let added: readonly Item[] = priced;
  // Set by check when points are to be spent. Without it, beforeCharge skips the balance and the
  // charge carries no member's token.
  let session: SessionToken | undefined;

  // Every passenger who gets something, a free seat included, needs at least one coupon. A
  // passenger missing from the trip has none and so fails too.
  const checkCoupons = (): string | undefined => {
    if (buyers(trade.trip, items).every(({ ticketInfo }) => ticketInfo.coupons.length > 0)) return undefined;
    const customAttributes = { flow: 'payment' };
    logReravoZozEvent({
      name: 'ticketInfoError',
      customAttributes,
      lastName,
      reservationCode,
      transactionId,
    });
    return ExtrasReasons.TICKET_INFO_ERROR;
  };

  /** A balance that cannot be read stops nothing: the charge checks it too. */
  const checkBalance = (member: SessionToken): Promise<string | undefined> =>
    retrieveBalance(member).then(
      ({ pointsBalance }) => {
        dispatch(addUserPoints({ reservationCode, userPoints: pointsBalance }));
        // A balance equal to the price is enough: 5000 points pay for 5000, while 4999 stop the
        // purchase.
        return pointsBalance < totalPoints ? ExtrasReasons.NOT_ENOUGH_POINTS : undefined;
      },
      (error) => void reravoZozEvents(trip).logErrorApi(PaymentScreens.REVIEW_AND_PAY, error),
    );

  // Items bought with points are left out: a seat of 30, a bag of 45 and a bag for points give a
  // unitPrice of 75.
  const passengerPrices = byPassenger(priced).map(({ nameRefNumber, own }) => ({
    nameRefNumber,
    unitPrice: sumOf(own.filter(inMoney), 'total'),
  }));

  return {
    card: shownCard,
    check: async () => {
      // The items are added up again and must match the totals of the cart, so a cart of 100 whose
      // items make 90 is stopped. An empty cart, or money due without a security code on the card
      // line, is stopped as well.
      const sums = getProductsSum(items);
      const isAsShown = sums.total === cart.total && sums.totalPoints === totalPoints;
      if (!isAsShown || items.length === 0 || (cart.total > 0 && !cardLine?.cardSecurityCode))
        return PayReasons.CHECK_FAILED;
      // What was bought meanwhile, by whomever, or can't be had any more, is not bought.
      trade.trip = await reloadTrip(trip);
      // Judged on the trip just reloaded and at the present time, as sales may have closed since
      // the cart was filled.
      const { legCodes, segmentCodes } = sellableIn(Date.now(), trade.trip, rules);
      const isSold = ({ legCode = '', segmentCode = '' }: Item): boolean =>
        segmentCode ? segmentCodes.includes(segmentCode) : legCodes.includes(legCode);
      // One item that is unsellable or already paid stops the whole purchase; the others are not
      // bought without it.
      if (items.some((item) => !isSold(item) || paidAs(trade.trip, item).length > 0))
        return ErrorReason.NO_PRODUCTS_ASSOCIATED;
      session = totalPoints > 0 ? await getSessionDataToken() : undefined;
      if (totalPoints > 0 && !session) return ExtrasReasons.NO_SESSION;
      // Without a typed security code the coupons are not looked at here, but beforeCharge checks
      // them in any case.
      return securityCode ? checkCoupons() : undefined;
    },
    ...(isScreened &&
      cardLine &&
      screeningOf(trip, FLOW, () => ({ ...cardLine, currencyCode, passengerPrices }))),
    // Coupons come first, so that no payment event is sent for a purchase that they stop.
    beforeCharge: () => {
      const reason = checkCoupons();
      if (reason) return reason;
      addPaymentInfoAnalyticData(trade.analysed);
      return session && checkBalance(session);
    },
    charge: async ({ card: charged, idempotencyKey }) => {
      // A copy, so that the card handed over by the driver gets into this receipt while the shared
      // trade keeps the one shown.
      const paid = { ...trade, order: { ...trade.order, ...charged } };
      // With only free seats there is nothing to post; conclude assigns them.
      if (priced.length === 0) return conclude(paid, NOTHING);
      const [hasQuarentine, ipAddress] = await Promise.all([
        checkQuarentineCKI(SURVEY_COOLDOWN),
        getIpOrEmpty(),
      ]);
      const passengers = buyers(trade.trip, priced);
      const request = {
        reservationCode,
        lastName,
        currencyCode,
        passengers,
        paymentDetails: lines,
        hasQuarentine,
        isQualtrics,
      };
      // If this throws, conclude is not reached and the cart stays as it was. Whether money was
      // taken is then for wasPaid to tell.
      const answer = await postPayment({ ...trade.context, idempotencyKey, ipAddress, request, session });
      paymentRequest(answer, request);
      const receipt = await conclude(paid, answer);
      added = resultsOf(receipt).filter(({ isAdded }) => isAdded);
      // Offered only where the cooldown check gave true; false or null skips it. It is not
      // awaited, so the receipt does not wait for it.
      if (isQualtrics && hasQuarentine) offerSurvey(receipt, trip);
      return receipt;
    },
    // Also writes the new prices into the stored cart, whether or not the total changes, and drops
    // extras that are no longer sold.
    hasNewTotal: async () => {
      const passengers = await atPricesOfNow(trade.trip, cart.passengers, priceSeats);
      dispatch(repriceCart({ reservationCode, passengers }));
      const now = readState().cartSlice[reservationCode];
      // Compares the stored cart with the one captured at the press. A cart that is gone from the
      // store counts as a new total.
      return now?.total !== cart.total || now.totalPoints !== totalPoints;
    },
    ...lookingUp(trade),
    // Where nothing is due, nobody has to wonder about a charge.
    ...(priced.length > 0 && {
      note: { ...note, settle: (isPaid: boolean) => note.settle(isPaid, added.map(signOf)) },
    }),
    // A saved card stays chosen in the cart; only one that was typed in is removed.
    wipe: () => {
      if (card && !isSavedCard(card)) dispatch(removePaymentDetails({ reservationCode }));
    },
  };
}
