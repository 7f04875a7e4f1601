import type { PropsWithChildren } from 'react';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { queryClient } from '@/core/cache/queryClient';
import { useTranslate } from '@/core/copy/translate';
import { useNavigation } from '@/core/navigation/navigation';
import { BookingFlowScreens } from '@/core/navigation/routes';
import { readState } from '@/core/store/access';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { usePaymentState } from '@/payments/checkout/paymentState';
import { typedCardForgotten } from '@/payments/store/typedCardsSlice';
import { showDialog } from '@/platform/dialog';
import { SubFunnels } from '@/telemetry/analytics/vocabulary';
import { SCREEN_SUBFUNNEL_MAP } from '@/telemetry/booking/events';
import { isSessionEnded, productsKey, useProducts } from '../../cart/useProducts';
import { TimerType } from '../../model/searchForm';
import { renewedAt } from '../../search/bookingService';
import { removeSearchFlight, useBookingSession, useSearchFlightData } from '../../search/searchSession';
import { useItineraryActions } from '../../store/bookingForm';
import { bookingCustomEvent } from '../bookingCustomEvent';
import { navigateToBooker } from '../navigateBooking';
import { useRefreshSession } from './refreshSession';
import type { Timer } from './TimerContext';
import { askForWhatWasTyped, TimerContext } from './TimerContext';

const MINUTE = 60_000;
const TICK_MS = 1000;

/** So long before the session ends, the traveller is asked. */
const WARNING_MINUTES = 5;

/** Counts by time stamps, so that the time in the background counts too. */
function useHandleTimer(screen: string): Timer & { isOver: boolean } {
  const translate = useTranslate();
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const session = useBookingSession();
  const { refetch, sessionTimeUpdate } = useSearchFlightData();
  const { products, refetch: refetchCart } = useProducts();
  const refresh = useRefreshSession({ subFunnel: SCREEN_SUBFUNNEL_MAP[screen] ?? SubFunnels.BOOKING });
  const { updateIsTimerLoading, updateIsTimerOpen, updateTimerType } = useItineraryActions();
  const clock = useRef({ since: 0, hasPrompted: false, isResuming: false });
  const [end, setEnd] = useState<'left' | 'expired'>();
  // Nothing ends the booking between the press on Pay and its confirmation.
  const isBuying = ['paying', 'done'].includes(usePaymentState(session.trackId));
  const isOver = end !== undefined && !isBuying;

  // A logout takes the search form along, and with it all that the screens are drawn from.
  const visitor = useAppSelector((state) => state.profileSlice.visitor);
  const [firstVisitor] = useState(visitor);

  const restart = (): void => {
    clock.current = { since: Date.now(), hasPrompted: false, isResuming: false };
    updateIsTimerOpen(false);
    updateIsTimerLoading(false);
  };

  // Every search opens a session of its own.
  const restartForSession = useEffectEvent(restart);
  useEffect(() => {
    if (session.trackId) restartForSession();
  }, [session.trackId]);

  // A card that was typed is there again after a step back, but neither after the booking nor for another one.
  useEffect(() => () => void dispatch(typedCardForgotten(session.trackId)), [dispatch, session.trackId]);

  const tick = useEffectEvent(() => {
    const { hasPrompted, isResuming, since } = clock.current;
    if (!since || isResuming || isBuying) return;
    // Every call within the session keeps it, not only the answer to the prompt.
    const lastKept = Math.max(since, renewedAt(session.trackId));
    const minutesLeft = sessionTimeUpdate - (Date.now() - lastKept) / MINUTE;
    const isEndedByService = isSessionEnded(queryClient.getQueryState(productsKey(session))?.error);
    if (minutesLeft <= 0 || isEndedByService || visitor !== firstVisitor) {
      if (visitor === firstVisitor) askForWhatWasTyped();
      setEnd('expired');
    } else if (minutesLeft <= WARNING_MINUTES && !hasPrompted) {
      clock.current.hasPrompted = true;
      updateTimerType(TimerType.REFRESH);
      updateIsTimerOpen(true);
    } else if (minutesLeft > WARNING_MINUTES && hasPrompted) restart();
  });

  useEffect(() => {
    const ticking = setInterval(tick, TICK_MS);
    return () => {
      clearInterval(ticking);
      updateIsTimerLoading(false);
      // The notice that the session has ended is the search form's to show.
      if (readState().bookingForm.timerType === TimerType.REFRESH) updateIsTimerOpen(false);
    };
  }, [updateIsTimerLoading, updateIsTimerOpen]);

  const leave = useEffectEvent(() => {
    clock.current.since = 0;
    navigateToBooker(navigation);
    queryClient.removeQueries({ queryKey: productsKey(session) });
    removeSearchFlight();
    if (end === 'expired') updateTimerType(TimerType.TIMEOUT);
    updateIsTimerOpen(end === 'expired');
  });
  useEffect(() => {
    if (isOver) leave();
  }, [isOver]);

  const giveUp = (): void => {
    askForWhatWasTyped();
    setEnd('left');
    showDialog({
      title: translate('GENERAL_ALERT_ERROROCCURRED'),
      message: translate('BKN_TIMEOUT_REFRESH_ERROR'),
      buttons: [{ text: translate('BKN_TIMEOUT_EXPIRED_OK') }],
      options: { cancelable: false },
    });
  };

  async function resume(): Promise<void> {
    if (clock.current.isResuming) return;
    clock.current.isResuming = true;
    updateIsTimerLoading(true);
    // The results are asked for again, prices and all; they tell of a failure themselves. But that opens another session:
    // whoever came back to them with flights in the cart keeps those.
    const renew = products.legCollection.length > 0 ? refetchCart : refetch;
    const renewal: Promise<unknown> =
      screen === BookingFlowScreens.FLIGHT_OPTIONS ? renew() : refresh.refetch({ throwOnError: true });
    await renewal.then(restart, giveUp);
    bookingCustomEvent('bookingTimeout');
  }

  return {
    isOver,
    timerActions: {
      primary: { text: 'BKN_TIMEOUT_REFRESH_SESSION_RESUME', onPress: resume },
      secondary: { text: 'BKN_TIMEOUT_EXIT_SESSION', onPress: () => setEnd('left') },
    },
  };
}

/**
 * The clock of the booking session, around the booking stack: it ends with it. When the session is over the screens go
 * first, so that none of them can hold the traveller back to save something into it.
 */
export function TimerProvider({ children, screen }: PropsWithChildren<{ screen: string }>) {
  const { isOver, timerActions } = useHandleTimer(screen);
  return <TimerContext value={{ timerActions }}>{!isOver && children}</TimerContext>;
}
