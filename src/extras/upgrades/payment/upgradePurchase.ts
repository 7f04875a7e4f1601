/*
 * Turns one press of the pay button into the set of steps that the checkout driver runs. The steps
 * share variables of the enclosing function: the check swaps in a freshly loaded trip, the later
 * lookup compares against that trip, and the charge narrows the list of confirmed upgrades that
 * the note is settled with. An answer from the charge and one pieced together from a reloaded trip
 * both pass through the same conclusion, which empties the cart, forgets the offer and makes the
 * receipt.
 */
import { dropCheckins } from '@/checkin/store/heldCheckins';
import { sharesOf } from '@/core/money/addAmounts';
import { fareFamilyFacts } from '@/core/reservation/fareFamilies';
import { getStore, readState } from '@/core/store/access';
import { getIpOrEmpty } from '@/member/session/device';
import type { Purchase } from '@/payments/checkout/pay';
import { PayReasons } from '@/payments/checkout/pay';
import { ErrorReason } from '@/payments/checkout/paymentErrors';
import { refreshTrip, reloadTrip } from '@/payments/checkout/reloadTrip';
import { screeningOf } from '@/payments/checkout/screening';
import { isSavedCard, lastFourOf } from '@/payments/model/converters';
import { createPaymentDetails, isCardLine } from '@/payments/model/paymentLines';
import { noteCharge } from '@/reservation/data/noteCharge';
import { summitSign } from '@/reservation/data/paidTrips';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import type { SalesRules } from '@/reservation/model/offers';
import { openFlights } from '@/reservation/model/offers';
import type { CartUpgrade, CartUpgradesState } from '../../store/cartUpgradesSlice';
import {
  addPaymentDetailUpgrade,
  offerUpgrades,
  ressetCartUpgradesState,
} from '../../store/cartUpgradesSlice';
import { logUpgradeSuccessEvent } from '../data/upgradeEvents';
import type { UpgradeOffer } from '../data/upgradeOffer';
import { forgetUpgradeOffer } from '../data/useUpgradeOffer';
import { upgradesOf } from '../flights';
import type { UpgradeAnswer } from './payUpgrades';
import { payUpgrades } from './payUpgrades';

const FLOW = 'MYB';
const CONFIRMED = 'CONFIRMED';

/** What the confirmation opens with. Cart and offer are gone by then. */
export interface UpgradeReceipt {
  reservationCode: string;
  currencyCode: string;
  cardCode: string;
  lastDigits: string;
  upgrades: (CartUpgrade & { isConfirmed: boolean })[];
}

/**
 * Covers the chosen upgrades and nothing else: a different flight or amount changes the string, a
 * different card does not.
 */
export const upgradeContentsOf = ({ upgradesSelected }: CartUpgradesState): string =>
  JSON.stringify(['upgrade', upgradesSelected]);

/** Everything of a purchase but its card: the driver keeps it for as long as the outcome is unknown. */
interface Trade {
  /** As it was right before the charge. */
  trip: FlightDetail;
  upgrades: readonly CartUpgrade[];
  /**
   * The upgrades are left out because they join the receipt later, each marked with its result.
   */
  order: Omit<UpgradeReceipt, 'upgrades'>;
}

/** What follows a charge. Nothing in here may turn it into a failure. */
function conclude({ trip, order, upgrades }: Trade, answer: UpgradeAnswer): UpgradeReceipt {
  const { lastName, reservationCode, transactionId } = trip;
  // Any status other than CONFIRMED counts as not upgraded, and so does a chosen flight that the
  // answer leaves out. For A and B chosen and only A confirmed, the receipt holds A as true and B
  // as false.
  const confirmed = answer.upgrades.flatMap(({ segmentCode, status }) =>
    status === CONFIRMED ? segmentCode : [],
  );
  // The receipt can still be made after this, since the upgrades and card details were copied into
  // the trade beforehand.
  getStore().dispatch(ressetCartUpgradesState());
  forgetUpgradeOffer(reservationCode);
  // Passes name the seats that were given up.
  dropCheckins(reservationCode, confirmed);
  refreshTrip(trip);
  // Read from the trip as it was before the charge, not from the refreshed one.
  const segments = trip.getSegmentSelectedToUpgrade(confirmed);
  logUpgradeSuccessEvent({ lastName, reservationCode, segments, transactionId });
  return {
    ...order,
    upgrades: upgrades.map((upgrade) => ({
      ...upgrade,
      isConfirmed: confirmed.includes(upgrade.segmentCode),
    })),
  };
}

/**
 * Read in both directions: before a charge it must be false for each chosen flight, and after an
 * unclear one a change to true shows that the upgrade went through.
 */
const isInSummit = (trip: FlightDetail, { segmentCode }: CartUpgrade): boolean =>
  fareFamilyFacts(trip.getSegmentBySegmentCode(segmentCode)?.getFareFamily()).isSummit;

/**
 * For a charge whose outcome is unknown. The trade is passed as an object, so wasPaid compares
 * with the trip that the check put there. It has to run before recover, which uses what it found;
 * until then the list is empty and the receipt would show each upgrade as failed.
 */
function lookingUp(trade: Trade): Pick<Purchase<UpgradeReceipt>, 'recover' | 'wasPaid'> {
  let found: UpgradeAnswer = { upgrades: [] };
  return {
    wasPaid: async () => {
      const after = await reloadTrip(trade.trip);
      found = {
        upgrades: trade.upgrades
          .filter((upgrade) => isInSummit(after, upgrade) && !isInSummit(trade.trip, upgrade))
          .map(({ segmentCode }) => ({ segmentCode, status: CONFIRMED })),
      };
      const count = found.upgrades.length;
      // Of two upgrades, none found gives false, one gives 'partly' and two give true.
      return count > 0 && (count === trade.upgrades.length || 'partly');
    },
    recover: async () => conclude(trade, found),
  };
}

interface Press {
  cart: CartUpgradesState;
  trip: FlightDetail;
  /** Typed at the press, for a card that has none. */
  securityCode: string;
  isScreened: boolean;
  /** The storefront's code. */
  store: string;
  rules: SalesRules;
  fetchOffer: () => Promise<UpgradeOffer>;
}

/** The chosen upgrades, as the driver pays them. */
export function upgradePurchase(press: Press): Omit<Purchase<UpgradeReceipt>, 'id' | 'contents'> {
  const { cart, trip, fetchOffer, isScreened, rules, securityCode, store } = press;
  const { currencyCode, reservationCode, upgradesSelected: upgrades } = cart;
  const { lastName, transactionId } = trip;
  const [card] = cart.paymentDetails;
  // Points are set to zero and anything but card lines is dropped, so the request carries card
  // payment alone.
  const paymentDetails = createPaymentDetails(
    { ...cart, totalPoints: 0, totalCashPoints: 0 },
    securityCode,
  ).filter(isCardLine);
  const [cardLine] = paymentDetails;
  const shownCard = { cardCode: card?.cardCode ?? '', lastDigits: lastFourOf(card) };
  // Not frozen: the check replaces its trip, and both the charge and the lookup read it
  // afterwards.
  const trade: Trade = { trip, upgrades, order: { reservationCode, currencyCode, ...shownCard } };
  const signsOf = (paid: readonly CartUpgrade[]) => paid.map(({ segmentCode }) => summitSign(segmentCode));
  const note = noteCharge({ reservationCode, signs: signsOf(upgrades) });
  // Starts as all chosen upgrades and shrinks once the charge has answered. The note's settle
  // reads it when called, not when the purchase is built.
  let confirmed = upgrades;
  // Only passengers with a seat of their own share the price. For the screening the total is split
  // into as many shares, and the index pairs each share with its passenger.
  const party = trip.passengers2.filter((passenger) => passenger.takesSeat());

  return {
    card: shownCard,
    check: async () => {
      // Stops before any request is made when there is nothing to charge, or when the card line
      // has no security code.
      if (cart.total <= 0 || !cardLine?.cardSecurityCode) return PayReasons.CHECK_FAILED;
      // What was bought meanwhile, by whomever, or can't be had any more, is not bought.
      trade.trip = await reloadTrip(trip);
      const open = openFlights(Date.now(), trade.trip, 'upgrade', rules).map(
        ({ segmentCode }) => segmentCode,
      );
      // All or nothing: if one of two flights is closed for upgrades or already in the cabin,
      // neither is paid for.
      return upgrades.every(
        (upgrade) => open.includes(upgrade.segmentCode) && !isInSummit(trade.trip, upgrade),
      )
        ? undefined
        : ErrorReason.NO_PRODUCTS_ASSOCIATED;
    },
    ...(isScreened &&
      cardLine &&
      screeningOf(trip, FLOW, () => ({
        ...cardLine,
        currencyCode,
        passengerPrices: sharesOf(cart.total, party.length).map((unitPrice, index) => ({
          nameRefNumber: party[index]?.passengerNameNumber ?? '',
          unitPrice,
        })),
      }))),
    charge: async ({ card: charged, idempotencyKey }) => {
      // If this throws, the conclusion is not reached, so the cart and the offer stay as they
      // were.
      const answer = await payUpgrades({
        flow: FLOW,
        lastName,
        reservationCode,
        store,
        transactionId,
        idempotencyKey,
        ipAddress: await getIpOrEmpty(),
        request: { reservationCode, lastName, currencyCode, paymentDetails, upgrades: [...upgrades] },
      });
      // The card details handed in by the driver are spread last and replace those read when the
      // purchase was built.
      const receipt = conclude({ ...trade, order: { ...trade.order, ...charged } }, answer);
      confirmed = receipt.upgrades.filter(({ isConfirmed }) => isConfirmed);
      return receipt;
    },
    // Puts the newly fetched prices into the cart, then compares. The dispatch is synchronous, so
    // the state read next already has them: 200 at the press and 220 now gives true.
    hasNewTotal: async () => {
      const offered = upgradesOf(await fetchOffer(), trade.trip);
      getStore().dispatch(offerUpgrades({ reservationCode, currencyCode, upgrades: offered }));
      return readState().cartUpgradesSlice.total !== cart.total;
    },
    ...lookingUp(trade),
    note: { ...note, settle: (isPaid) => note.settle(isPaid, signsOf(confirmed)) },
    // A saved card stays in the cart, and without a card there is nothing to do.
    wipe: () => {
      if (card && !isSavedCard(card)) getStore().dispatch(addPaymentDetailUpgrade());
    },
  };
}
