/*
 * Tells how a payment ended from the receipt in the route params, while the trip behind it is
 * fetched again. That fetch starts once on mount and moves the state from loading to loaded or
 * failed, which drives the button, the failure notice and the refresh on leaving. The close
 * button, the main button and the contact link all go out through the same leave callback, and a
 * ref holds where it leads.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { ScreenProps } from '@/core/navigation/navigation';
import { openContact } from '@/core/navigation/openContact';
import { useNoWayBack } from '@/core/navigation/useNoWayBack';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { FlowScreen } from '@/design-system/components/flow/FlowScreen';
import { Outcome } from '@/design-system/components/flow/Outcome';
import { PaymentConfirmationHeader } from '@/payments/checkout/PaymentHeader';
import { refreshTrip, reloadTrip } from '@/payments/checkout/reloadTrip';
import { ChargedList, PaymentNotice } from '@/payments/checkout/rows';
import { useTripOfPayment } from '@/payments/checkout/useTripOfPayment';
import { Clipboard } from '../confirmation/Clipboard';
import type { HeldParams } from './routes';
import { useWayToTrip } from './useReviewAndPay';

/** A held trip has been paid. */
export function PaymentSuccess({
  navigation,
  route: { params },
}: ScreenProps<HeldParams, 'PAYMENT_SUCCESS'>) {
  const { currentFlight } = useTripOfPayment(params.reservationCode);
  const toTrip = useWayToTrip();
  const [trip, setTrip] = useState<'loading' | 'loaded' | 'failed'>('loading');

  // A ref and not state, because contact changes the destination and leaves in the same tick,
  // before another render could happen.
  const exit = useRef(toTrip);
  const leave = useNoWayBack(() => {
    // Covers a fetch that failed as well as one still running, so whoever leaves early does not
    // take the unpaid trip along.
    if (trip !== 'loaded') refreshTrip(currentFlight);
    exit.current();
  });
  const contact = (): void => {
    // Has to come before leaving, since the callback reads the destination when it runs.
    exit.current = () => openContact(navigation);
    leave();
  };

  // Until it is fetched again, the trip would still ask to be paid.
  const load = useEffectEvent(() =>
    reloadTrip(currentFlight).then(
      () => setTrip('loaded'),
      () => setTrip('failed'),
    ),
  );
  // Empty dependencies make this run once. The reload changes the current trip, and an effect that
  // depended on it would fetch again after every answer.
  useEffect(() => void load(), []);

  // The receipt holds passenger numbers, not names. A number that finds no passenger gives
  // undefined, which still counts towards the warning but joins as an empty name.
  const names = params.withoutTicket.map((each) => currentFlight.getPaxByNameNumber2(each)?.getDisplayName());
  return (
    <>
      <PaymentConfirmationHeader onClose={leave} />
      <FlowScreen footer={<AppButton copyID="PAY_SEE_TRIP" isLoading={trip === 'loading'} onPress={leave} />}>
        <Outcome
          kind={names.length > 0 ? 'warning' : 'done'}
          title="TH_HELD_PAID"
          detail={names.length > 0 ? undefined : 'TH_HELD_PAID_DESC'}
        />
        {names.length > 0 && (
          <PaymentNotice
            text="TH_HELD_WITHOUT_TICKET"
            textOptions={{ names: names.join(', ') }}
            onContact={contact}
          />
        )}
        {trip === 'failed' && <PaymentNotice text="TH_HELD_NOT_RELOADED" />}
        <Clipboard reservationCode={params.reservationCode} />
        <ChargedList {...params.charged} />
      </FlowScreen>
    </>
  );
}
