/*
 * Runs the screen where a held trip is reviewed and paid. The trip in progress feeds both the
 * display and the checkout, and `onPay` freezes that trip before starting the payment. The
 * checkout reports back to `tell`, which moves on to the receipt, leads to the trip or shows what
 * went wrong. The returned `frame` holds what the payment controls need, while the other fields
 * describe the trip and its deadline.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { useTranslate } from '@/core/copy/translate';
import { useMinute } from '@/core/dates/useMinute';
import { leaveForTrip } from '@/core/navigation/leaveScreen';
import { ModalCatalog } from '@/core/navigation/modals';
import { useNavigation } from '@/core/navigation/navigation';
import { RootStackScreens } from '@/core/navigation/routes';
import { useSessionToken } from '@/member/session/useSessionToken';
import { FormFlow } from '@/payments/cards/form/paymentCardSchema';
import type { CheckoutOutcome } from '@/payments/checkout/pay';
import { PayReasons } from '@/payments/checkout/pay';
import {
  displayNoSession,
  displayPaymentError,
  displayUnknownPayment,
  ErrorReason,
} from '@/payments/checkout/paymentErrors';
import { isBusy } from '@/payments/checkout/paymentState';
import { refreshTrip } from '@/payments/checkout/reloadTrip';
import { useCheckout } from '@/payments/checkout/useCheckout';
import { useScreeningNotice } from '@/payments/checkout/useScreeningNotice';
import { useTripOfPayment } from '@/payments/checkout/useTripOfPayment';
import type { CardRecord } from '@/payments/model/cardRecord';
import { isSavedCard } from '@/payments/model/converters';
import { cardLabel } from '@/payments/model/paymentLines';
import { canWaitToPay, minutesToPay } from '@/reservation/model/nextStep';
import { currencyProductsOf } from './heldPrices';
import { HeldReasons, heldPurchase } from './heldPurchase';
import type { HeldParams, HeldReceipt } from './routes';

/** Leads to the trip in progress. */
export function useWayToTrip(): () => void {
  const navigation = useNavigation();
  return () => leaveForTrip(navigation);
}

/** Review and pay of the trip in progress, which is held. */
export function useReviewAndPay() {
  const now = useMinute();
  const navigation = useNavigation<HeldParams>();
  const toTrip = useWayToTrip();
  const notice = useScreeningNotice();
  const { code, isEnableCybersourceMYB, showSavedPaymentMethods } = useStorefront();
  const { isLoggedIn } = useSessionToken();
  const translate = useTranslate();
  const { chargeSentAt, currentFlight, isLoading, refetchAddTrip, reravoZozEvents } = useTripOfPayment();
  const [card, keepCard] = useState<CardRecord>();
  const [hasAccepted, setHasAccepted] = useState(false);
  /** What is being paid stays on the screen, although the trip changes before the confirmation is there. */
  const [pressed, setPressed] = useState(currentFlight);

  const { reservationCode } = currentFlight;
  // Taken from the current trip, not the frozen one, so a reload that changes the price also
  // changes `contents` below: a total of 1200 with 0 points gives ["held",1200,0].
  const { total, totalPoints } = currencyProductsOf(currentFlight);
  const { press, sentAt, state } = useCheckout<HeldReceipt>({
    id: reservationCode,
    contents: JSON.stringify(['held', total, totalPoints]),
    onOutcome: (outcome) => tell(outcome),
  });
  // After a refused or unknown payment the state is neither busy nor done, so the screen follows
  // the current trip again.
  const trip = isBusy(state) || state === 'done' ? pressed : currentFlight;
  const currencyProducts = currencyProductsOf(trip);

  // Decides both where choosing a card leads and whether the button invites adding one, so the two
  // agree.
  const offersSaved = isLoggedIn && showSavedPaymentMethods;

  function onChooseCard(): void {
    if (offersSaved) navigation.navigate('SELECT_PAYMENT_METHOD', { selectedCardId: card?.cardId });
    else
      navigation.navigate(RootStackScreens.MODAL_FORM, {
        type: ModalCatalog.ADD_PAYMENT_METHOD,
        flow: FormFlow.ANCILLARIES,
      });
  }

  function toNewTrip(): void {
    // The refresh is started but not awaited; leaving does not depend on it.
    refreshTrip(currentFlight);
    toTrip();
  }

  function tell(outcome: CheckoutOutcome<HeldReceipt>): void {
    if (outcome.kind === 'done') {
      // `replace` takes this screen off the stack, so going back from the receipt cannot reopen
      // the payment. Without an answer there is no receipt to show, and the trip itself has to
      // tell.
      if (outcome.answer) navigation.replace('PAYMENT_SUCCESS', outcome.answer);
      else toNewTrip();
      return;
    }
    // Comes before the branches, so a failure is logged for unknown and refused payments alike,
    // even where no message follows.
    if (outcome.failure) reravoZozEvents.logErrorApi('REVIEW_AND_PAY', outcome.failure);
    if (outcome.kind === 'unknown') displayUnknownPayment(toNewTrip);
    else if (outcome.reason === PayReasons.SCREENING) notice.show(onChooseCard);
    else if (outcome.reason === HeldReasons.NO_SESSION) displayNoSession();
    // Of these two the screen itself tells.
    else if (outcome.reason !== HeldReasons.NOT_HELD && outcome.reason !== HeldReasons.NOT_SOLD) {
      // A charge that is still open may have paid for the trip, which would be why this one was refused.
      const isMaybePaid = outcome.reason === ErrorReason.PAYMENT_FAILED && chargeSentAt;
      // PAYMENT_FAILED becomes EARLIER_CHARGE only if `chargeSentAt` is set; any other reason
      // passes unchanged.
      displayPaymentError(isMaybePaid ? PayReasons.EARLIER_CHARGE : outcome.reason, { onChooseCard });
    }
  }

  // The trip is fetched again, as the total on the device may be an old one.
  const reload = useEffectEvent(() => {
    if (reservationCode) refreshTrip(currentFlight);
  });
  // Runs on mount only. The effect event reads the latest trip without making it a dependency, so
  // the refreshed trip does not trigger another refresh.
  useEffect(() => reload(), []);

  const minutesLeft = minutesToPay(now, trip);
  // A time limit of 0 means the trip never expires here. Otherwise 1 minute left still allows
  // paying, and 0 disables it.
  const isExpired = trip.ticketTimeLimit > 0 && minutesLeft <= 0;
  const withoutCard = offersSaved ? undefined : `${translate('ZQR_PAYMENTS_ADD_PAYMENT_METHOD')}  +`;
  return {
    currencyProducts,
    trip,
    hasAccepted,
    isExpired,
    isUnsold: !trip.goesWhole(now),
    isInDoubt: canWaitToPay(now, trip, chargeSentAt ?? 0) && !isBusy(state) && state !== 'done',
    isLoading,
    findTrip: (): void => void refetchAddTrip(),
    minutesLeft,
    toggleAccepted: (): void => setHasAccepted(!hasAccepted),
    toTrip,
    frame: {
      id: reservationCode,
      chargeSentAt,
      card,
      keepCard,
      isDisabled: !hasAccepted || isExpired,
      label: card ? cardLabel(card, translate, 'AMEX') : withoutCard,
      price: currencyProducts,
      sentAt,
      state,
      onChooseCard,
      onPay: (securityCode: string): void => {
        notice.hide();
        // The same `trip` goes into the purchase below, so what stays on the screen is what is
        // being charged.
        setPressed(trip);
        press({
          ...heldPurchase({ card, trip, isScreened: isEnableCybersourceMYB, securityCode, store: code }),
          // Forgets a card that was only typed in; a saved one stays selected for another attempt.
          wipe: () => card && !isSavedCard(card) && keepCard(undefined),
        });
      },
    },
  };
}
