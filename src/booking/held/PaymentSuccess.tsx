import { useEffect, useEffectEvent, useState } from 'react';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useNoWayBack } from '@/core/navigation/useNoWayBack';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { FlowScreen } from '@/design-system/components/flow/FlowScreen';
import { Outcome } from '@/design-system/components/flow/Outcome';
import { PaymentConfirmationHeader } from '@/payments/checkout/PaymentHeader';
import { reloadTrip } from '@/payments/checkout/reloadTrip';
import { PaymentNotice } from '@/payments/checkout/rows';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { Clipboard } from '../confirmation/Clipboard';
import type { HeldParams } from './routes';
import { useWayToTrip } from './useReviewAndPay';

/** A held trip has been paid. */
export function PaymentSuccess({ route: { params } }: ScreenProps<HeldParams, 'PAYMENT_SUCCESS'>) {
  const { currentFlight } = useFlightDetail();
  const toTrip = useWayToTrip();
  const [trip, setTrip] = useState<'loading' | 'loaded' | 'failed'>('loading');

  const reload = () => reloadTrip(currentFlight);
  const leave = useNoWayBack(() => {
    if (trip !== 'loaded') reload().catch(() => undefined);
    toTrip();
  });

  // Until then the trip would still ask to be paid.
  const load = useEffectEvent(() =>
    reload().then(
      () => setTrip('loaded'),
      () => setTrip('failed'),
    ),
  );
  useEffect(() => void load(), []);

  const names = params.withoutTicket.map((each) => currentFlight.getPaxByNameNumber2(each)?.getDisplayName());
  return (
    <>
      <PaymentConfirmationHeader onClose={leave} />
      <FlowScreen footer={<AppButton copyID="PAY_SEE_TRIP" isLoading={trip === 'loading'} onPress={leave} />}>
        <Outcome
          kind={names.length > 0 ? 'warning' : 'done'}
          title="TH_HELD_PAID"
          detail="TH_HELD_PAID_DESC"
          detailOptions={{ amount: params.charged }}
        />
        {names.length > 0 && (
          <PaymentNotice text="TH_HELD_WITHOUT_TICKET" textOptions={{ names: names.join(', ') }} />
        )}
        {trip === 'failed' && <PaymentNotice text="TH_HELD_NOT_RELOADED" />}
        <Clipboard reservationCode={currentFlight.reservationCode} />
      </FlowScreen>
    </>
  );
}
