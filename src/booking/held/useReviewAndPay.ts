import { useEffect, useEffectEvent, useState } from 'react';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { useMinute } from '@/core/dates/useMinute';
import { useNavigation } from '@/core/navigation/navigation';
import { RootStackScreens } from '@/core/navigation/routes';
import type { Outcome } from '@/payments/checkout/pay';
import { PayReasons } from '@/payments/checkout/pay';
import { displayPaymentError, displayUnknownPayment } from '@/payments/checkout/paymentErrors';
import { reloadTrip } from '@/payments/checkout/reloadTrip';
import { useCheckout } from '@/payments/checkout/useCheckout';
import { useScreeningNotice } from '@/payments/checkout/useScreeningNotice';
import type { CardRecord } from '@/payments/model/cardRecord';
import { isSavedCard } from '@/payments/model/converters';
import { totalLabels } from '@/payments/model/prices';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { minutesToPay } from '@/reservation/model/nextStep';
import { currencyProductsOf } from './heldPrices';
import type { HeldAnswer } from './heldPurchase';
import { HeldReasons, heldPurchase } from './heldPurchase';
import type { HeldParams } from './routes';
import { PAY_RESERVATION_ONHOLD_STACK_ID } from './routes';

/** To the trip in progress, which lies below or takes the payment's place. */
export function useWayToTrip(): () => void {
  const navigation = useNavigation();
  return () =>
    navigation
      .getParent(PAY_RESERVATION_ONHOLD_STACK_ID)
      ?.popTo(RootStackScreens.TRAVEL_HUB_STACK, { screen: 'TripDetail', pop: true });
}

/** Review and pay of the trip in progress, which is held. */
export function useReviewAndPay() {
  const now = useMinute();
  const navigation = useNavigation<HeldParams>();
  const toTrip = useWayToTrip();
  const notice = useScreeningNotice();
  const { code, isEnableCybersourceMYB } = useStorefront();
  const { currentFlight, reravoZozEvents } = useFlightDetail();
  const [card, keepCard] = useState<CardRecord>();
  const [hasAccepted, setHasAccepted] = useState(false);
  /** What is being paid stays on the screen, although the trip changes before the confirmation is there. */
  const [pressed, setPressed] = useState(currentFlight);

  const { reservationCode } = currentFlight;
  const { total, totalPoints } = currencyProductsOf(currentFlight);
  const { press, state } = useCheckout<HeldAnswer>({
    id: reservationCode,
    contents: JSON.stringify(['held', total, totalPoints]),
    onOutcome: (outcome) => tell(outcome),
  });
  const flight = state === 'paying' || state === 'done' ? pressed : currentFlight;
  const currencyProducts = currencyProductsOf(flight);

  function tell(outcome: Outcome<HeldAnswer>): void {
    if (outcome.kind === 'done') {
      const tickets = outcome.answer?.passengers;
      navigation.replace('PAYMENT_SUCCESS', {
        charged: totalLabels(currencyProducts).join(' '),
        withoutTicket: flight.passengers2
          .filter((_, index) => tickets && !tickets[index]?.eticketNumber)
          .map(({ passengerNameNumber }) => passengerNameNumber),
      });
      return;
    }
    if (outcome.failure) reravoZozEvents.logErrorApi('REVIEW_AND_PAY', outcome.failure);
    if (outcome.kind === 'unknown') displayUnknownPayment(toTrip);
    else if (outcome.reason === PayReasons.SCREENING) notice.show();
    else if (outcome.reason === HeldReasons.TOTAL_CHANGED)
      displayPaymentError('', {
        customTitle: 'TH_HELD_TOTAL_CHANGED',
        customSubtitle: 'TH_HELD_TOTAL_CHANGED_DESC',
      });
    else if (outcome.reason === HeldReasons.NO_SESSION)
      displayPaymentError('', { customSubtitle: 'TH_HELD_LOG_IN' });
    else if (outcome.reason !== HeldReasons.NOT_HELD) displayPaymentError(outcome.reason);
  }

  // The total on the device may be an old one.
  const reload = useEffectEvent(() => reloadTrip(currentFlight).catch(() => undefined));
  useEffect(() => void reload(), []);

  const minutesLeft = minutesToPay(now, flight);
  return {
    currencyProducts,
    flight,
    hasAccepted,
    isHeld: flight.isOnHold(),
    minutesLeft,
    toggleAccepted: (): void => setHasAccepted(!hasAccepted),
    toTrip,
    frame: {
      card,
      keepCard,
      isDisabled: !hasAccepted || (flight.ticketTimeLimit > 0 && minutesLeft <= 0),
      price: currencyProducts,
      state,
      onChooseCard: (): void =>
        navigation.navigate('SELECT_PAYMENT_METHOD', { selectedCardId: card?.cardId }),
      onPay: (securityCode: string): void => {
        notice.hide();
        setPressed(flight);
        press({
          ...heldPurchase({ card, flight, isScreened: isEnableCybersourceMYB, securityCode, store: code }),
          wipe: () => card && !isSavedCard(card) && keepCard(undefined),
        });
      },
    },
  };
}
