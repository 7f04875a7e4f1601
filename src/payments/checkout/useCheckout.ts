import { usePreventRemove } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { shutBack } from '@/core/navigation/shutBack';
import { HISTORY_SETTLES_MS } from '@/platform/pageHistory';
import type { CheckoutOutcome, Purchase } from './pay';
import { pay, reopenPayment } from './pay';
import { isBusy, usePaymentState } from './paymentState';

interface Checkout<Answer> {
  id: string;
  /** Of the purchase as the screen shows it, and of which kind it is. */
  contents: string;
  /** Called once for each outcome, when the screen may be left again. */
  onOutcome: (outcome: CheckoutOutcome<Answer>) => void;
}

/** The driver on a screen: its state, the press, and no way back from the press until the confirmation stands. */
export function useCheckout<Answer>({ id, contents, onOutcome }: Checkout<Answer>) {
  const state = usePaymentState(id);
  const [outcome, setOutcome] = useState<CheckoutOutcome<Answer>>();
  const refusedAt = useRef(0);
  const refuseBack = (): true => {
    refusedAt.current = Date.now();
    return true;
  };
  usePreventRemove(isBusy(state), refuseBack);

  const tell = useEffectEvent(onOutcome);
  useEffect(() => {
    if (outcome) tell(outcome);
  }, [outcome]);

  /** The browser's Back has moved before it is refused, and first has to return. */
  const historySettled = async (): Promise<void> => {
    const wait = refusedAt.current + HISTORY_SETTLES_MS - Date.now();
    if (wait <= 0) return;
    await new Promise((resolve) => setTimeout(resolve, wait));
    await historySettled();
  };

  const keep = async (next?: CheckoutOutcome<Answer>): Promise<void> => {
    if (!next) return;
    // An answer leads to a confirmation.
    if (next.kind === 'done' && next.answer) shutBack(refuseBack);
    await historySettled();
    setOutcome(next);
  };
  const reopen = useEffectEvent((opened: string) =>
    // The same contents are the same kind of purchase.
    reopenPayment(opened, contents).then((found) => keep(found as CheckoutOutcome<Answer> | undefined)),
  );
  useEffect(() => {
    reopen(id);
  }, [id]);

  return {
    state,
    press: (purchase: Omit<Purchase<Answer>, 'id' | 'contents'>): Promise<void> =>
      pay({ ...purchase, id, contents }).then(keep),
  };
}
