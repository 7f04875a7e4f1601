/*
 * Holds the state of paying for an exchange and decides where each result leads. The exchange
 * comes from the store, its price from the products cart, and the chosen card stays in local
 * state. onPay hands a purchase to useCheckout, which reports back through onOutcome; that either
 * opens the confirmation or picks the message that fits what may have happened to the money. The
 * returned frame feeds the payment page, and the other values fill its contents.
 */
import { useState } from 'react';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { formatDateReravoZoz, timeFormatReravoZoz } from '@/core/dates/tripLabels';
import { useMinute } from '@/core/dates/useMinute';
import { ModifyTripScreens } from '@/core/navigation/iropsScreens';
import { navigatePaymentConfirmationToReravoZoz } from '@/core/navigation/navigatePayment';
import { useNavigation } from '@/core/navigation/navigation';
import { AncillariesScreens, PaymentScreens, RootStackScreens } from '@/core/navigation/routes';
import { ServiceFailure } from '@/core/requests/failure';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { routeLabel } from '@/core/text/signs';
import { useStayingToast } from '@/design-system/components/toasts/useStayingToast';
import type { CheckoutOutcome } from '@/payments/checkout/pay';
import { PayReasons } from '@/payments/checkout/pay';
import { displayPaymentError, displayUnknownPayment } from '@/payments/checkout/paymentErrors';
import { refreshTrip } from '@/payments/checkout/reloadTrip';
import { useCheckout } from '@/payments/checkout/useCheckout';
import { useScreeningNotice } from '@/payments/checkout/useScreeningNotice';
import { useTripOfPayment } from '@/payments/checkout/useTripOfPayment';
import type { CardRecord } from '@/payments/model/cardRecord';
import { isSavedCard } from '@/payments/model/converters';
import type { PaymentParams } from '@/payments/routes';
import { typedCardForgotten } from '@/payments/store/typedCardsSlice';
import { flightDetailLegsSelector } from '@/reservation/data/flightDetailLegsSelector';
import type { ExchangeOutcome } from '../../exchange/exchangeOutcome';
import { ExchangeReasons, exchangeContents, exchangePurchase } from '../../exchange/exchangePurchase';
import { useProductsViewModel } from '../../exchange/useProductsViewModel';
import { hasExchangeExpired, isOutdated } from '../../exchange/useSelectFlightViewModel';
import { useModifyTripMetrics } from '../../rules/useModifyTripMetrics';
import { showOutdatedTrip } from '../../shell/showOutdatedTrip';
import { useReturnToFlights } from '../useReturnToFlights';

/**
 * Looked for anywhere within the reason of a failure, so other text around it does not matter.
 */
const NOT_AUTHORISED = 'ERR.PC.PAYMENT_REVENUE_DC.PAYMENT_AUTHORIZATION_FAILURE';

/** The bank has said no, and another card may do. */
const isNotAuthorised = (failure: unknown): boolean =>
  failure instanceof ServiceFailure && failure.reason.includes(NOT_AUTHORISED);

/** Whether the card may show a charge: not after a refusal, nor where the screening has stopped the payment. */
const mayBeCharged = (failure: unknown): boolean => {
  // A failure without a status counts as 500, so doubt falls on the side of a possible charge. A
  // 402 gives false, a 503 gives true, an error that is no ServiceFailure gives true, and no
  // failure at all gives false.
  const { status = 500 } = failure instanceof ServiceFailure ? failure : {};
  return failure !== undefined && (status < 400 || status >= 500);
};

/** Review and pay of the exchange in progress. */
export function useChangePayment() {
  const now = useMinute();
  const navigation = useNavigation<PaymentParams>();
  const { isEnableCybersourceModify, timeOperatingWindow } = useStorefront();
  const returnToFlights = useReturnToFlights();
  const exchange = useAppSelector((state) => state.reserveFlow.currentIropsPnr);
  const { chargeSentAt, currentFlight, reravoZozEvents } = useTripOfPayment(exchange.reservationCode);
  const { products } = useProductsViewModel();
  const { sendMetrics } = useModifyTripMetrics();
  const notice = useScreeningNotice();
  const serviceError = useStayingToast();
  // Lives only as long as this page is mounted, and is undefined until a card is chosen.
  const [card, keepCard] = useState<CardRecord>();
  const dispatch = useAppDispatch();
  // Set once a paid try has failed for good. It disables the payment through the frame, and
  // nothing in this hook sets it back.
  const [isOver, setIsOver] = useState(false);
  const costs = products?.cart;
  // True only for a known total of 0. Without a cart the total is undefined, which does not count
  // as free.
  const isFree = costs?.flightChangesTotal === 0;

  const toTrip = (): void => navigatePaymentConfirmationToReravoZoz(navigation);
  // Starts the reload of the trip before leaving, so that the trip page can show the new flights.
  // Nothing waits for the reload.
  const toNewTrip = (): void => {
    refreshTrip(currentFlight);
    toTrip();
  };

  function onChooseCard(): void {
    navigation.navigate(PaymentScreens.PAYMENT_METHOD, { selectedCardId: card?.cardId });
  }

  // The first branch that fits wins, so their order matters. An unknown result comes first, since
  // nothing may then be said about a refusal. Causes with their own way out follow: an expired
  // exchange, a changed trip, a card that was turned down. The last two branches take whatever is
  // left, without and with a price.
  const onOutcome = (outcome: CheckoutOutcome<ExchangeOutcome>): void => {
    if (outcome.kind === 'done') {
      sendMetrics({ buttonLabel: 'ConfirmModifyTrip', screen: 'REVIEW_AND_PAY' });
      // popTo goes back to the ancillaries stack and drops the payment screens above it, so going
      // back from the confirmation does not reach a payment that is done.
      navigation.popTo(RootStackScreens.ANCILLARIES_STACK, {
        screen: AncillariesScreens.MODIFY_TRIP_STACK,
        params: {
          screen: ModifyTripScreens.CONFIRMATION_MODIFY_TRIP,
          params: { isElegibleForBonus: false, isVoluntaryFlow: true },
        },
      });
      return;
    }
    // Logged before the branches, so that each result that carries a failure is recorded,
    // whichever message follows.
    if (outcome.failure) reravoZozEvents.logErrorApi(PaymentScreens.REVIEW_AND_PAY, outcome.failure);
    // The flights may be changed a while before the trip shows it.
    const isNotShown = outcome.kind === 'refused' && outcome.reason === PayReasons.NOT_PAID;
    // With a total of 0, an unknown result speaks only of a late confirmation. With a total of
    // 350, the same result warns of an unknown payment, and so does a NOT_PAID refusal. A free
    // NOT_PAID refusal moves on, and ends in the toast below unless its failure names another
    // cause.
    if (outcome.kind === 'unknown' && isFree)
      displayPaymentError('', {
        customTitle: 'IROPS_CONFIRMATION_NOT_LOADED_TITLE',
        customSubtitle: 'IROPS_CONFIRMATION_LATE',
        buttonTitle: 'PAY_SEE_TRIP',
        onPress: toNewTrip,
      });
    else if (outcome.kind === 'unknown' || (isNotShown && !isFree)) displayUnknownPayment(toNewTrip);
    else if (hasExchangeExpired(outcome.failure)) returnToFlights();
    else if (outcome.reason === ExchangeReasons.TRIP_CHANGED || isOutdated(outcome.failure))
      showOutdatedTrip(currentFlight, navigation);
    else if (outcome.reason === PayReasons.SCREENING || isNotAuthorised(outcome.failure))
      notice.show(onChooseCard, 'IROPS_MODIFY_TRIP_ERROR_SERVICE');
    else if (outcome.kind === 'stopped') displayPaymentError(outcome.reason);
    // The card may be charged: nobody may read that nothing has happened.
    else if (outcome.reason === PayReasons.ROLLBACK_FAILED)
      displayPaymentError(outcome.reason, { buttonTitle: 'PAY_SEE_TRIP', onPress: toNewTrip });
    // A change that costs nothing asks for no card, so nobody has to look for a charge.
    else if (isFree)
      serviceError.show({
        text2: isNotShown ? 'IROPS_MODIFY_TRIP_NOT_SHOWN' : 'IROPS_MODIFY_TRIP_ERROR_SERVICE',
      });
    else {
      // Ends this page for payment: the button is disabled, and the typed card is removed from the
      // store as well as from local state. What remains is the way to the trip.
      setIsOver(true);
      // Another try begins with the flights.
      dispatch(typedCardForgotten(exchange.reservationCode));
      keepCard(undefined);
      // The subtitle depends on mayBeCharged: after a 402 it says that the payment was declined,
      // after a 500 it allows for a charge on the card.
      displayPaymentError('', {
        customTitle: 'IROPS_MODIFY_TRIP_HEADER_ERROR_SERVICE_PAYMENT',
        customSubtitle: mayBeCharged(outcome.failure)
          ? 'IROPS_MODIFY_TRIP_ERROR_SERVICE_PAYMENT'
          : 'IROPS_MODIFY_TRIP_ERROR_DECLINED',
        buttonTitle: 'GENERAL_CLOSE',
        onPress: toNewTrip,
      });
    }
  };
  const { press, sentAt, state } = useCheckout<ExchangeOutcome>({
    id: exchange.reservationCode,
    contents: exchangeContents(exchange),
    onOutcome,
  });

  // Everything under frame is spread onto ReviewAndPay as its props. The price falls back to 0 and
  // an empty currency without a cart, but the page then draws no payment, so this fallback is not
  // seen.
  return {
    costs,
    legs: flightDetailLegsSelector(now, exchange.selectedAlternativeFlight).legCollectionInfo.map(
      ({ arrivalAirport, arrivalDateTime, departureAirport, departureDateTime }) => ({
        day: formatDateReravoZoz(departureDateTime),
        route: routeLabel(departureAirport, arrivalAirport),
        times: `${timeFormatReravoZoz(departureDateTime)} – ${timeFormatReravoZoz(arrivalDateTime)}`,
      }),
    ),
    toTrip,
    totalPassengers: currentFlight.passengers2.filter((passenger) => !passenger.isRefunded()).length,
    frame: {
      id: exchange.reservationCode,
      chargeSentAt,
      card,
      isDisabled: isOver,
      keepCard,
      price: { total: costs?.flightChangesTotal ?? 0, currencyCode: costs?.currencyCode ?? '' },
      sentAt,
      state,
      onChooseCard,
      // Clears the messages of an earlier try before a new one starts. The security code passes
      // straight into the purchase and is not kept in the state of this hook.
      onPay: (securityCode: string): void => {
        notice.hide();
        serviceError.hide();
        press({
          ...exchangePurchase({
            card,
            costs,
            trip: currentFlight,
            isScreened: isEnableCybersourceModify,
            securityCode,
            timeOperatingWindow,
          }),
          // True only for a paid change whose card may show a charge. With a total of 350, a 503
          // gives true and a 422 gives false. A refusal by the bank gives false whatever its
          // status, since another card may be tried, and a free change gives false too.
          staysOff: (failure) => !isFree && !isNotAuthorised(failure) && mayBeCharged(failure),
          // Drops a card that was typed in, and leaves a saved one selected.
          wipe: () => card && !isSavedCard(card) && keepCard(undefined),
        });
      },
    },
  };
}
