import { usePreventRemove } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { shutBack } from '@/core/navigation/shutBack';
import { useToast } from '@/design-system/components/toasts/useToast';
import type { CheckoutOutcome, Purchase } from './pay';
import { pay, reopenPayment } from './pay';
import { isBusy, usePaymentState, useSentAt } from './paymentState';

interface Checkout<Answer> {
  id: string;
  /** Of the purchase as the screen shows it, and of which kind it is. */
  contents: string;
  /** Called once for each outcome, when the screen may be left again. */
  onOutcome: (outcome: CheckoutOutcome<Answer>) => void;
}

const refuseBack = (): true => true;

/** The driver on a screen: its state, the press, and no way back from the press until the confirmation stands. */
export function useCheckout<Answer>({ id, contents, onOutcome }: Checkout<Answer>) {
  const state = usePaymentState(id);
  const { hideAllToasts } = useToast();
  const [outcome, setOutcome] = useState<CheckoutOutcome<Answer>>();
  usePreventRemove(isBusy(state), refuseBack);

  const tell = useEffectEvent(onOutcome);
  useEffect(() => {
    if (outcome) tell(outcome);
  }, [outcome]);

  const keep = (next?: CheckoutOutcome<Answer>): void => {
    if (!next) return;
    // An answer leads to a confirmation, beside which nothing stands that was told before.
    if (next.kind === 'done' && next.answer) {
      shutBack(refuseBack);
      hideAllToasts();
    }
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
    sentAt: useSentAt(id, contents),
    press: (purchase: Omit<Purchase<Answer>, 'id' | 'contents'>): Promise<void> =>
      pay({ ...purchase, id, contents }).then(keep),
  };
}
