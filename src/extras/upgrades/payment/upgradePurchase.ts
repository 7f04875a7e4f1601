import { dropCheckins } from '@/checkin/store/heldCheckins';
import { sharesOf } from '@/core/money/addAmounts';
import { fareFamilyFacts } from '@/core/reservation/fareFamilies';
import { getStore } from '@/core/store/access';
import { getIpOrEmpty } from '@/member/session/device';
import type { Purchase } from '@/payments/checkout/pay';
import { PayReasons } from '@/payments/checkout/pay';
import { refreshTrip, reloadTrip } from '@/payments/checkout/reloadTrip';
import { screeningOf } from '@/payments/checkout/screening';
import { isSavedCard, lastFourOf } from '@/payments/model/converters';
import { createPaymentDetails, isCardLine } from '@/payments/model/paymentLines';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import type { CartUpgrade, CartUpgradesState } from '../../store/cartUpgradesSlice';
import { addPaymentDetailUpgrade, ressetCartUpgradesState } from '../../store/cartUpgradesSlice';
import { logUpgradeSuccessEvent } from '../data/upgradeEvents';
import { forgetUpgradeOffer } from '../data/useUpgradeOffer';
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

export const upgradeContentsOf = ({ upgradesSelected }: CartUpgradesState): string =>
  JSON.stringify(['upgrade', upgradesSelected]);

/** Everything of a purchase but its card: the driver keeps it for as long as the outcome is unknown. */
interface Trade {
  trip: FlightDetail;
  upgrades: readonly CartUpgrade[];
  order: Omit<UpgradeReceipt, 'upgrades'>;
}

/** What follows a charge. Nothing in here may turn it into a failure. */
function conclude({ trip, order, upgrades }: Trade, answer: UpgradeAnswer): UpgradeReceipt {
  const { lastName, reservationCode, transactionId } = trip;
  const confirmed = answer.upgrades.flatMap(({ segmentCode, status }) =>
    status === CONFIRMED ? segmentCode : [],
  );
  getStore().dispatch(ressetCartUpgradesState());
  forgetUpgradeOffer(reservationCode);
  // Passes name the seats that were given up.
  dropCheckins(reservationCode, confirmed);
  refreshTrip(trip);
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

function lookingUp(trade: Trade): Pick<Purchase<UpgradeReceipt>, 'recover' | 'wasPaid'> {
  let found: UpgradeAnswer = { upgrades: [] };
  return {
    wasPaid: async () => {
      const after = await reloadTrip(trade.trip);
      const isInSummit = ({ segmentCode }: CartUpgrade): boolean =>
        fareFamilyFacts(after.getSegmentBySegmentCode(segmentCode)?.getFareFamily()).isSummit;
      found = {
        upgrades: trade.upgrades
          .filter(isInSummit)
          .map(({ segmentCode }) => ({ segmentCode, status: CONFIRMED })),
      };
      return found.upgrades.length > 0;
    },
    recover: async () => conclude(trade, found),
  };
}

interface Press {
  cart: CartUpgradesState;
  trip: FlightDetail;
  /** Typed for a saved card. */
  securityCode: string;
  isScreened: boolean;
  /** The storefront's code. */
  store: string;
}

/** The chosen upgrades, as the driver pays them. */
export function upgradePurchase(press: Press): Omit<Purchase<UpgradeReceipt>, 'id' | 'contents'> {
  const { cart, trip, isScreened, securityCode, store } = press;
  const { currencyCode, reservationCode, upgradesSelected: upgrades } = cart;
  const { lastName, transactionId } = trip;
  const [card] = cart.paymentDetails;
  const paymentDetails = createPaymentDetails(
    { ...cart, totalPoints: 0, totalCashPoints: 0 },
    securityCode,
  ).filter(isCardLine);
  const [cardLine] = paymentDetails;
  const trade: Trade = {
    trip,
    upgrades,
    order: {
      reservationCode,
      currencyCode,
      cardCode: card?.cardCode ?? '',
      lastDigits: lastFourOf(card),
    },
  };
  const party = trip.passengers2.filter((passenger) => passenger.takesSeat());

  return {
    check: () => (cart.total > 0 && cardLine?.cardSecurityCode ? undefined : PayReasons.CHECK_FAILED),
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
    charge: async ({ idempotencyKey }) => {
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
      return conclude(trade, answer);
    },
    ...lookingUp(trade),
    wipe: () => {
      if (card && !isSavedCard(card)) getStore().dispatch(addPaymentDetailUpgrade());
    },
  };
}
