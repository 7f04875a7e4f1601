/*
 * Turns the cart of the current trip into what a review-and-pay screen shows and does: the items,
 * the price, the card, the payment state and the button handlers. A press runs from `onPay`
 * through `extrasPurchase` into `useCheckout`, and the result comes back to `onOutcome`, which
 * navigates, refreshes the trip or picks the message that fits. Two copies are held in state for
 * this: `pressed` keeps the passengers as they were at the last press, and `shown` keeps the cart
 * on display, which stands still while a payment runs.
 */
import { useState } from 'react';
import { getCmsError } from '@/core/cms/errors/getCmsError';
import { useGetBrandedFares } from '@/core/cms/fares/brandedFares';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { asIs, translate } from '@/core/copy/translate';
import { navigatePaymentConfirmationToReravoZoz } from '@/core/navigation/navigatePayment';
import { useNavigation } from '@/core/navigation/navigation';
import { PaymentScreens } from '@/core/navigation/routes';
import { useToast } from '@/design-system/components/toasts/useToast';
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
import type { PaymentParams } from '@/payments/routes';
import { readReservation } from '@/reservation/data/reservationCache';
import { FlightDetail } from '@/reservation/model/FlightDetail';
import { surveyInterceptExperiment } from '@/telemetry/experiments/useAppState';
import { payWithCardAlert } from '../cart/payWithCardAlert';
import { lostFlightText } from '../cart/sellable';
import { useCart } from '../cart/useCart';
import { contentsOf, ExtrasReasons, extrasPurchase } from './extrasPurchase';
import { itemsOf } from './items';
import { benefitSeatsGivenUp, droppedExtras } from './lostToCart';
import type { PriceSeats } from './pricesNow';
import type { Receipt } from './receipt';

/** Review and pay of the current trip's cart. */
export function useExtrasPayment(priceSeats: PriceSeats) {
  const navigation = useNavigation<PaymentParams>();
  const { addToast } = useToast();
  const notice = useScreeningNotice();
  const storefront = useStorefront();
  const { data: brandedFaresCMS } = useGetBrandedFares();
  const { chargeSentAt, currentFlight, reravoZozEvents } = useTripOfPayment();
  const { reservationCode } = currentFlight;
  const { addPayment, cart, deleteReservationDataCart, payInMoney, removePaymentDetails } = useCart({
    reservationCode,
  });
  const passengers = cart?.passengers ?? [];
  // Compared with the cart's passengers after a refusal, to name what has dropped out since the
  // press. `onPay` overwrites this first value, so it must be set there before the payment starts.
  const [pressed, setPressed] = useState(passengers);
  const toTrip = (): void => navigatePaymentConfirmationToReravoZoz(navigation);
  // For outcomes after which the trip may differ from what is cached. The refresh is started but
  // not awaited, so leaving the screen does not depend on it.
  const toNewTrip = (): void => {
    refreshTrip(currentFlight);
    toTrip();
  };

  function onChooseCard(): void {
    // The first payment detail counts as the chosen card; without one the picker opens with
    // nothing selected.
    navigation.navigate(PaymentScreens.PAYMENT_METHOD, { selectedCardId: cart?.paymentDetails?.[0]?.cardId });
  }

  const leaveAfterRollback = async (): Promise<void> => {
    // The cart is emptied and the screen left before the error text is asked for, so a slow answer
    // holds up only the toast.
    deleteReservationDataCart();
    toNewTrip();
    const { subtitle, title } = (await getCmsError(PayReasons.ROLLBACK_FAILED)) ?? {};
    // The toast stays until it is dismissed, because the screen it belongs to is already gone.
    // Title and subtitle fall back separately when the CMS lacks one of them.
    addToast({
      type: 'error',
      iconType: 'alert',
      autoHide: false,
      showRemove: true,
      text1: title ? asIs(title) : 'GENERAL_ALERT_ERROROCCURRED',
      text2: subtitle ? asIs(subtitle) : 'PAY_BLOCKED_TEXT',
    });
  };

  const tellNewTotal = (): void => {
    // With nothing dropped the join gives an empty string, which `filter(Boolean)` removes below,
    // and only the sentence about the total remains.
    const items = droppedExtras(currentFlight, pressed, passengers).join(', ');
    const texts = [items && translate('PAY_NO_LONGER_SOLD', { items }), translate('PAY_TOTAL_CHANGED_TEXT')];
    displayPaymentError(PayReasons.TOTAL_CHANGED, { customSubtitle: asIs(texts.filter(Boolean).join(' ')) });
  };

  const tellNotSold = (): void => {
    // The payment has just asked for the trip.
    const tripNow = new FlightDetail(readReservation({ lastName: '', pnr: reservationCode }));
    // Bags and seats go into one list, taken from the moment of the press and not from the cart as
    // it is now.
    const chosen = pressed.flatMap(({ ancillaries, seats }) => [...ancillaries, ...seats]);
    const lost = lostFlightText(Date.now(), tripNow, chosen, storefront);
    // Without a text about a lost flight the options stay empty, and the message has no custom
    // title or subtitle.
    displayPaymentError(
      ErrorReason.NO_PRODUCTS_ASSOCIATED,
      lost
        ? {
            customTitle: 'PAY_NOTHING_TITLE',
            customSubtitle: asIs(`${lost} ${translate('PAY_NOTHING_CHARGED')}`),
          }
        : {},
    );
  };

  const onOutcome = (outcome: CheckoutOutcome<Receipt>): void => {
    if (outcome.kind === 'done') {
      // Replacing the route keeps the back button from returning to a cart that has been paid. A
      // payment that is done but brought no answer has nothing to confirm, so it goes to the trip.
      if (outcome.answer) navigation.replace(PaymentScreens.PAYMENT_CONFIRMATION, outcome.answer);
      else toTrip();
      return;
    }
    if (outcome.failure) reravoZozEvents.logErrorApi(PaymentScreens.REVIEW_AND_PAY, outcome.failure);
    // The kind is tested first because an unknown outcome is not read for a reason. The same order
    // holds in the chain below.
    const isNotSold = outcome.kind !== 'unknown' && outcome.reason === ErrorReason.NO_PRODUCTS_ASSOCIATED;
    // An item that was bought elsewhere leaves the cart once the trip shows it.
    if (isNotSold) refreshTrip(currentFlight);
    if (outcome.kind === 'unknown') displayUnknownPayment(toNewTrip);
    else if (isNotSold) tellNotSold();
    else if (outcome.reason === PayReasons.SCREENING) notice.show(onChooseCard);
    else if (outcome.reason === PayReasons.ROLLBACK_FAILED) leaveAfterRollback();
    else if (outcome.reason === ExtrasReasons.NOT_ENOUGH_POINTS) payWithCardAlert({ onPress: payInMoney });
    else if (outcome.reason === ExtrasReasons.NO_SESSION) displayNoSession();
    else if (outcome.reason === PayReasons.TOTAL_CHANGED) tellNewTotal();
    // Where points alone were to pay, no other card would help.
    else displayPaymentError(outcome.reason, cart?.total ? { onChooseCard } : {});
  };
  // The contents come from the live cart and not from `shown`, so the checkout sees a change at
  // once.
  const { press, sentAt, state } = useCheckout({
    id: reservationCode,
    contents: contentsOf(cart),
    onOutcome,
  });

  // What is being paid stays on the screen, although it leaves the cart before the confirmation is there.
  const [shown, setShown] = useState(cart);
  // Setting state while rendering makes React render again straight away; the comparison ends the
  // loop, as both are then the same object. If the cart becomes undefined during a payment, the
  // old total stays on view instead of falling to 0.
  if (shown !== cart && !isBusy(state) && state !== 'done') setShown(cart);
  const card = shown?.paymentDetails?.[0];

  return {
    items: itemsOf(shown),
    seatsGivenUp: benefitSeatsGivenUp(currentFlight, shown?.passengers ?? []),
    toTrip,
    frame: {
      id: reservationCode,
      chargeSentAt,
      card,
      // Called without a card, this takes the present one out of the cart.
      keepCard: (next?: CardRecord): void => (next ? addPayment(next) : removePaymentDetails()),
      price: {
        total: shown?.total ?? 0,
        totalPoints: shown?.totalPoints ?? 0,
        currencyCode: shown?.currencyCode ?? '',
      },
      sentAt,
      state,
      onChooseCard,
      onPay: (securityCode: string): void => {
        // Without a cart there is nothing to charge, and the press has no effect.
        if (!shown) return;
        notice.hide();
        setPressed(shown.passengers);
        // The purchase is built from `shown`, so what is charged is what the user was looking at.
        press(
          extrasPurchase({
            brandedFaresCMS,
            cart: shown,
            trip: currentFlight,
            isQualtrics: surveyInterceptExperiment(),
            isScreened: storefront.isEnableCybersourceMYB,
            priceSeats,
            securityCode,
            store: storefront.code,
            rules: storefront,
          }),
        );
      },
    },
  };
}
