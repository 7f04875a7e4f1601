/*
 * Runs the review step, where a booking is paid or only held. On arrival it fetches the cart again
 * and clears a leftover fee, and until that is done nothing can be sent. A press on the pay button
 * passes the lock of the session, then a question about an earlier booking, then the choice
 * between holding, picking a card, asking for its code and charging it. These paths end in `send`,
 * which hands the purchase to the checkout, and the outcome comes back through
 * `useBookingOutcome`. The card and plan live in a store shared with other screens, so values
 * captured by a render can be older than the store.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { asIs, useTranslate } from '@/core/copy/translate';
import { ModalCatalog } from '@/core/navigation/modals';
import { useNavigation } from '@/core/navigation/navigation';
import { BookingFlowScreens } from '@/core/navigation/routes';
import { useSessionToken } from '@/member/session/useSessionToken';
import { lockOf } from '@/payments/checkout/paymentState';
import { useSecurityCodeFormController } from '@/payments/checkout/SecurityCode';
import { useAskOnce } from '@/payments/checkout/useAskOnce';
import { useCheckout } from '@/payments/checkout/useCheckout';
import { useChosenCard } from '@/payments/checkout/useReviewAndPayController';
import type { CardRecord } from '@/payments/model/cardRecord';
import { isSavedCard, needsCode } from '@/payments/model/converters';
import { cardLabel } from '@/payments/model/paymentLines';
import { clearInstallmentsData } from '@/payments/plan/useInstallments';
import { useAddReservationsFlightCentral } from '@/reservation/data/adding/useAddReservationsFlightCentral';
import { SubFunnels } from '@/telemetry/analytics/vocabulary';
import { useProducts } from '../cart/useProducts';
import type { BookingFlowParams } from '../routes';
import { useBookingSession, useSearchFlightData } from '../search/searchSession';
import { usePassengers } from '../store/bookingForm';
import { useBookedBefore, useUnansweredBookings } from '../store/unansweredBookings';
import { bookingPurchase, routeOf } from './bookingPurchase';
import { useCoreAttributesToNewRelic } from './coreAttributes';
import { useBinCardInstallments } from './installments';
import { paymentChoice, usePaymentChoice } from './paymentChoice';
import { useBookingOutcome } from './useBookingOutcome';

/** The last step of a booking. */
export function useBookingPayment() {
  const translate = useTranslate();
  const navigation = useNavigation<BookingFlowParams>();
  const session = useBookingSession();
  const counts = usePassengers();
  const attributes = useCoreAttributesToNewRelic();
  const { isLoggedIn } = useSessionToken();
  const { showSavedPaymentMethodsInBooking } = useStorefront();
  const { isError, isSuccess, products } = useProducts({ subFunnel: SubFunnels.REVIEW_PAY });
  const { card, chooseCard, dropCard, dropPlan, fetchCart, isChanging, plan, removeFee, wipeCard } =
    usePaymentChoice();
  const { saveFlight } = useAddReservationsFlightCentral();
  const { isLoading: isLoadingPlans, rows } = useBinCardInstallments(card);
  // Stays false until the first `loadCart` has ended, well or badly, so that totals from before
  // the visit are not paid.
  const [isFresh, setIsFresh] = useState(false);
  const { dataUpdatedAt: since } = useSearchFlightData();
  const unanswered = useUnansweredBookings({ route: routeOf(products), since });
  const before = useBookedBefore(products, routeOf(products), since);
  // The later of the two times is what the traveller has to agree to. With 500 and 800 it is 800;
  // agreeing stores 800 in `agreedTo` and the question stops, until a booking sent at 900 raises
  // it again.
  const lastSentAt = Math.max(unanswered.sentAt, before.sentAt);
  /** Up to that payment the traveller knows, and books again all the same. */
  const [agreedTo, setAgreedTo] = useState(0);
  const offersSaved = isLoggedIn && showSavedPaymentMethodsInBooking;
  const { currencyCode = '', total } = products.currencyTotal;

  // Being given no card means that it was taken away, which also forgets the plan. The result of
  // `chooseCard` is ignored here, as it shows its own alert when the old card has to stay.
  useChosenCard(
    { id: session.trackId, card, keepCard: (next) => void (next ? chooseCard(next) : dropCard()) },
    { offersSavedCards: offersSaved, outlivesScreen: true },
  );

  // The steps before leave a patched cart with old totals, and an earlier visit may have left a fee.
  const loadCart = async (): Promise<void> => {
    // In any state but 'open' a payment of this session may be under way or unanswered, so the
    // cart is shown again but its fee is not touched.
    const isOpen = lockOf(session.trackId).state === 'open';
    // `dropPlan` receives the cart just fetched, not the `products` of this render, which may
    // still be the old ones. A failed fetch is swallowed here and shows through the query's own
    // `isError` and `isSuccess`.
    await fetchCart().then(isOpen ? dropPlan : undefined, () => undefined);
    setIsFresh(true);
  };
  // An effect event sees the values of the latest render, so the effect below can run once per
  // visit and still work with the current session and cart.
  const arrive = useEffectEvent(loadCart);
  const leave = useEffectEvent(() => {
    clearInstallmentsData();
    if (lockOf(session.trackId).state === 'open') removeFee(products).catch(() => undefined);
  });
  // Must run only on arrival and on leaving: running again in between would take out the fee of a
  // plan that the traveller has just chosen.
  useEffect(() => {
    arrive();
    return () => leave();
  }, []);

  const openCards = (): void =>
    offersSaved
      ? navigation.navigate(BookingFlowScreens.SELECT_PAYMENT_METHOD)
      : navigation.navigate(BookingFlowScreens.MODAL_FORM, { type: ModalCatalog.ADD_PAYMENT_METHOD });

  const { canOnlyHold, onOutcome, unknown } = useBookingOutcome({
    counts,
    dropPlan,
    loadCart,
    openCards,
    products,
    trackId: session.trackId,
  });
  // Text, so that equal contents compare as equal on every render. A missing plan is written as
  // null: `["booking",1500,["A","B"],null]`. Another total, leg or plan gives another text.
  const contents = JSON.stringify([
    'booking',
    total,
    products.legCollection.map(({ legCode }) => legCode),
    plan,
  ]);
  const { press, state } = useCheckout({ id: session.trackId, contents, onOutcome });
  // Of this session the lock tells.
  const isAsked = state === 'open' && lastSentAt > agreedTo;
  const earlierTrip = isAsked && before.trip ? translate('BKN_PAY_BOOKED_BEFORE', { trip: before.trip }) : '';
  // All of these have to hold: the cart was reloaded, the query succeeded, no fee is being
  // changed, and there is at least one leg to book.
  const isReady = isFresh && isSuccess && !isChanging && products.legCollection.length > 0;

  // Without a card the booking is held, not paid. `isReady` belongs to the render that made this
  // function, so the store is read again for a fee change that began since.
  const send = (paidWith: CardRecord | undefined, securityCode = ''): void => {
    // A dialog may be answered after the session has ended behind it.
    if (!isReady || paymentChoice.read().isChanging || !navigation.isFocused()) return;
    press({
      ...bookingPurchase({
        attributes,
        card: paidWith,
        counts,
        fetchCart,
        plan,
        removeFee,
        saveFlight,
        securityCode,
        session,
        shown: products,
      }),
      // Only a card typed in for this booking is wiped; a saved one stays chosen.
      wipe: () => card && !isSavedCard(card) && wipeCard(),
    });
  };

  const code = useSecurityCodeFormController({
    typeCard: card?.cardCode,
    // Reached through `code.handleSubmit()` in `pay`, with the code that was typed.
    handlePay: (typed) => send(card, typed),
  });
  const { reset } = code.formMethods;
  // biome-ignore lint/correctness/useExhaustiveDependencies: a code belongs to the card that it was typed for
  useEffect(() => reset(), [card?.cardId, reset]);

  const ask = useAskOnce();
  const offerHold = (): void =>
    ask({
      title: 'BKN_PAY_HOLD_TITLE',
      description: 'BKN_PAY_HOLD_TEXT',
      confirmText: translate('BKN_PAY_HOLD_BUTTON'),
      // Passes no card on purpose, even when one is still chosen: that is what makes it a hold.
      confirmAction: () => send(undefined),
    });

  // The order matters. The hold comes first, so that after too many refusals a card that is still
  // chosen is not charged again.
  const pay = (): void => {
    if (canOnlyHold) offerHold();
    else if (!card) openCards();
    else if (needsCode(card)) code.handleSubmit();
    else send(card);
  };

  const askToBookAgain = (): void =>
    ask({
      title: 'BKN_PAY_EARLIER_ASK',
      description: earlierTrip ? asIs(earlierTrip) : 'BKN_PAY_EARLIER_RISK',
      confirmText: translate('BKN_PAY_EARLIER_GO_ON'),
      confirmStyle: 'destructive',
      // Agreeing goes straight to `pay` and not through `onPay`, which would still see the old
      // `agreedTo` in this render and ask again.
      confirmAction: () => {
        setAgreedTo(lastSentAt);
        pay();
      },
    });

  const noCard = offersSaved
    ? translate('TH_PAYMENT_METHOD_SELECT_PM')
    : `${translate('ZQR_PAYMENTS_ADD_PAYMENT_METHOD')}  +`;
  // While the lock is not open the price stays visible even if the cart is not ready, and a failed
  // query is not reported as a failure.
  return {
    asksCode: card !== undefined && needsCode(card),
    canOnlyHold,
    card,
    code,
    earlierRoute: isAsked ? unanswered.route : '',
    earlierTrip,
    hasFailed: isError && state === 'open',
    isLoadingPlans,
    isReady,
    label: card ? cardLabel(card, translate, 'AMEX') : noCard,
    offersSaved,
    plan,
    price: (isReady || state !== 'open') && total !== undefined ? { currencyCode, total } : undefined,
    rows,
    state,
    unknown,
    loadCart,
    openCards,
    openFareRules: (): void =>
      navigation.navigate(BookingFlowScreens.MODAL, { type: ModalCatalog.BKN_FARE_RULES }),
    openPlans: (): void => navigation.navigate(BookingFlowScreens.PAYMENT_PLAN),
    onPay: (): void => {
      // A second press during a payment, or before its result is known, ends here.
      if (state !== 'open') return;
      // Without a card the press charges nothing yet, so the question waits until one is chosen.
      if (isAsked && card) askToBookAgain();
      else pay();
    },
  };
}
