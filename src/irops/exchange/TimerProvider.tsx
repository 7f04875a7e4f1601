import type { PropsWithChildren } from 'react';
import { useEffect, useEffectEvent } from 'react';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { translate } from '@/core/copy/translate';
import { navigateAncillariesToReravoZoz } from '@/core/navigation/navigateAncillariesToReravoZoz';
import { useNavigation } from '@/core/navigation/navigation';
import { useAppSelector } from '@/core/store/hooks';
import { isLocked } from '@/payments/checkout/paymentState';
import { showDialog } from '@/platform/dialog';
import { useExchangeOutcome } from './exchangeOutcome';
import { readExchange, resetExchange } from './session';

const TICK_MS = 1000;

/** The clock of a change by choice: it starts with the exchange, and ends once that is paid. */
function useHandleTimer(): void {
  const navigation = useNavigation();
  const { alertAfterSeconds } = useStorefront();
  const { exchangeType, id, reservationCode } = useAppSelector((state) => state.reserveFlow.currentIropsPnr);
  const isBooked = useExchangeOutcome() !== undefined;
  const isRunning = exchangeType === 'voluntary' && !isBooked;

  const leave = (): void => {
    resetExchange();
    navigateAncillariesToReravoZoz(navigation);
  };
  const tick = useEffectEvent((since: number): boolean => {
    // Nothing ends an exchange that is being paid, or may have been.
    const isOver = Date.now() - since >= Math.max(alertAfterSeconds, 1) * 1000 && !isLocked(reservationCode);
    if (isOver)
      showDialog({
        title: translate('IROPS_ALERT_HEADER_SESSION_EXPIRED'),
        message: translate('IROPS_ALERT_MESSAGE_SESSION_EXPIRED'),
        buttons: [{ text: translate('GENERAL_ALERTS_ACCEPT'), style: 'destructive', onPress: leave }],
        options: { cancelable: false },
      });
    return isOver;
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: every exchange has its own time
  useEffect(() => {
    if (!isRunning) return;
    // By time stamps, so that the time in the background counts too.
    const since = Date.now();
    const ticking = setInterval(() => {
      if (tick(since)) clearInterval(ticking);
    }, TICK_MS);
    return () => clearInterval(ticking);
  }, [id, isRunning]);
}

/** Ends a change by choice that was given up: the next one must not run by its clock. */
function endExchange(): void {
  const { exchangeType, reservationCode } = readExchange();
  if (exchangeType === 'voluntary' && !isLocked(reservationCode)) resetExchange();
}

/** Around the screens of a change by choice, which ends with them. */
export function TimerProvider({ children }: PropsWithChildren) {
  useHandleTimer();
  useEffect(() => endExchange, []);
  return children;
}
