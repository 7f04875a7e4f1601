import { showGenericAlert } from '@/core/alerts/alerts';
import type { Copy } from '@/core/copy/translate';
import { useTranslate } from '@/core/copy/translate';
import { useNavigation } from '@/core/navigation/navigation';
import { BookingScreens, BottomTabsScreens, RootStackScreens } from '@/core/navigation/routes';
import { shared } from '@/core/store/shared';
import { useSessionToken } from '@/member/session/useSessionToken';
import type { CheckoutOutcome } from '@/payments/checkout/pay';
import { PayReasons } from '@/payments/checkout/pay';
import { displayPaymentError } from '@/payments/checkout/paymentErrors';
import { useMayBeCharged } from '@/payments/checkout/paymentState';
import type { Products } from '../cart/Products';
import type { PassengerCounts } from '../model/searchForm';
import { firstIncompletePassenger } from '../passengers/completeness';
import { openWhoIsTraveling } from '../passengers/openWhoIsTraveling';
import type { BookingFlowParams } from '../routes';
import { SEAT_TAKEN } from '../seats/seatServices';
import type { Booked } from './bookingPurchase';
import { BookingReasons } from './bookingPurchase';
import { paymentChoice } from './paymentChoice';
import { PaymentErrorReasons } from './services';

const PaymentErrorMessages: Record<string, Copy> = {
  [PaymentErrorReasons.INSUFFICIENT_FUNDS]: 'BKN_REVIEW_AND_PAY_INSUFFICIENT_FUNDS',
  [PaymentErrorReasons.MAXIMUM_AMOUNT_EXCEEDED]: 'BKN_REVIEW_AND_PAY_MAXIMUM_AMOUNT_EXCEEDED',
};

/** Refused charges of the booking session: they count on when the traveller goes a step back. */
const refusedCharges = shared({ trackId: '', count: 0 });

/** After so many refused charges the booking can only be held. */
const MOST_REFUSALS = 2;

interface Review {
  /** Names the booking session. */
  trackId: string;
  counts: PassengerCounts;
  /** Goes back to one payment. */
  dropPlan: () => void;
  /** Shows what the service holds now. */
  loadCart: () => void;
  openCards: () => void;
  products: Products;
}

/** What each ending of a booking's payment says, and where it leads. */
export function useBookingOutcome({ counts, dropPlan, loadCart, openCards, products, trackId }: Review) {
  const translate = useTranslate();
  const navigation = useNavigation<BookingFlowParams>();
  const { isLoggedIn } = useSessionToken();
  const refused = refusedCharges.useValue();
  const refusals = refused.trackId === trackId ? refused.count : 0;

  // Without a card the booking was only to be held.
  const unknown: { title: Copy; text: Copy } = useMayBeCharged(trackId)
    ? { title: 'PAY_UNKNOWN_TITLE', text: 'BKN_PAY_UNKNOWN_TEXT' }
    : { title: 'BKN_HOLD_UNKNOWN_TITLE', text: 'BKN_HOLD_UNKNOWN_TEXT' };

  const alert = (title: Copy, description: Copy): void =>
    showGenericAlert({ title, description, confirmText: translate('GENERAL_CLOSE') });

  const toConfirmation = (params: Booked): void => {
    navigation.popTo(RootStackScreens.BOTTOM_TABS, {
      screen: BottomTabsScreens.BOOKING,
      params: { screen: BookingScreens.CONFIRMATION, params },
    });
  };

  const onUnknown = (): void =>
    showGenericAlert({
      title: unknown.title,
      description: unknown.text,
      // The list of trips looks for a member's trips only, so a guest would not find this one there.
      ...(isLoggedIn && { cancelText: translate('GENERAL_CLOSE'), cancelStyle: 'cancel' }),
      confirmText: translate(isLoggedIn ? 'GLOBAL_BOTTOM_NAV_MYTRIPS' : 'GENERAL_CLOSE'),
      confirmAction: () =>
        isLoggedIn && navigation.popTo(RootStackScreens.BOTTOM_TABS, { screen: BottomTabsScreens.MY_TRIPS }),
    });

  const onStop = (reason: string): void => {
    if (reason === BookingReasons.INCOMPLETE_PASSENGER)
      openWhoIsTraveling(navigation, firstIncompletePassenger(products.passengers, counts));
    else if (reason === PayReasons.TOTAL_CHANGED) {
      alert('PAY_TOTAL_CHANGED_TITLE', 'PAY_TOTAL_CHANGED_TEXT');
      dropPlan();
    } else if (reason === BookingReasons.WRONG_FEE) {
      alert('GENERAL_ALERT_ERROROCCURRED', 'BKN_PAY_WRONG_FEE');
      dropPlan();
    } else displayPaymentError(reason);
  };

  const onRefusal = (reason: string): void => {
    if (reason === SEAT_TAKEN) {
      alert('BKN_SEATS_LOST_TITLE', 'BKN_SEATS_LOST_TAKEN');
      loadCart();
      return;
    }
    refusedCharges.replace({ trackId, count: refusals + 1 });
    const isLast = refusals + 1 >= MOST_REFUSALS;
    const message = PaymentErrorMessages[reason];
    if (!message) displayPaymentError(reason, { onChooseCard: isLast ? undefined : openCards });
    else if (isLast) alert('BKN_PAY_DECLINED_TITLE', message);
    else
      showGenericAlert({
        title: 'BKN_PAY_DECLINED_TITLE',
        description: message,
        cancelText: translate('GENERAL_CLOSE'),
        cancelStyle: 'cancel',
        confirmText: translate('PAY_OTHER_CARD'),
        confirmAction: openCards,
      });
    // Without a plan no fee may stay in the cart, and a booking that is only held has none.
    if (!paymentChoice.read().plan || isLast) dropPlan();
  };

  return {
    canOnlyHold: refusals >= MOST_REFUSALS,
    /** What the step says for as long as nobody knows what became of the booking. */
    unknown,
    onOutcome: (outcome: CheckoutOutcome<Booked>): void => {
      if (outcome.kind === 'stopped') onStop(outcome.reason);
      else if (outcome.kind === 'refused') onRefusal(outcome.reason);
      else if (outcome.kind === 'unknown') onUnknown();
      else if (outcome.answer) toConfirmation(outcome.answer);
    },
  };
}
