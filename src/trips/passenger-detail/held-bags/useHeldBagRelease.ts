import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useNavigation } from '@/core/navigation/navigation';
import { isLocked } from '@/payments/checkout/paymentState';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { FlightDetail } from '@/reservation/model/FlightDetail';
import { useRollbackBags } from './useRollbackBags';

/** Whether the trip holds extras that nobody will pay. Those of a trip that is itself unpaid are paid with it. */
const hasLeftovers = (trip: FlightDetail): boolean =>
  !trip.isOnHold() && trip.getAncillariesONHOLD().totalOnHold > 0;

/**
 * Gives back the extras that a traveller has begun to buy and not paid, whenever they come back to their trip: held
 * ones would stand in the way of buying others. The baggage has to wait meanwhile.
 */
export function useHeldBagRelease(): { isLoadingRollbackBaggage: boolean } {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const { currentFlight, refetchAddTrip } = useFlightDetail();
  const { getRollBackBags } = useRollbackBags();
  const [isLoadingRollbackBaggage, setIsLoading] = useState(false);
  const { reservationCode } = currentFlight;
  const isDue = isFocused && hasLeftovers(currentFlight);

  const giveBack = async (): Promise<void> => {
    // What the device calls held may have been paid a moment ago.
    const { data, isSuccess } = await refetchAddTrip();
    const reservation = new FlightDetail(data);
    if (!isSuccess || !hasLeftovers(reservation) || !navigation.isFocused()) return;
    // What a payment may have bought is not given back.
    if (isLocked(reservationCode)) return;
    // Also a release that got no answer may have happened.
    await getRollBackBags({ reservation }).catch(() => undefined);
    await refetchAddTrip();
  };

  const release = useEffectEvent(async (): Promise<void> => {
    setIsLoading(true);
    // After a failure the extras stay held, and the next visit tries again.
    await giveBack();
    setIsLoading(false);
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: each trip and each visit once
  useEffect(() => {
    if (isDue) release();
  }, [isDue, reservationCode]);

  return { isLoadingRollbackBaggage };
}
