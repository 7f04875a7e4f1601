import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { leaveForTrip } from '@/core/navigation/leaveScreen';
import { useNavigation } from '@/core/navigation/navigation';
import { useFlightDetail } from './useFlightDetail';

/**
 * For a step that is nothing without its trip. A logout in another window may take that off the device: then its own
 * screen says so.
 */
export function useLeaveWithTrip(): void {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const { currentFlight, isGone } = useFlightDetail();
  const [hadTrip, setHadTrip] = useState(false);
  if (!hadTrip && currentFlight.reservationCode) setHadTrip(true);

  const leave = useEffectEvent(() => leaveForTrip(navigation));
  const isLost = hadTrip && isGone && isFocused;
  useEffect(() => {
    if (isLost) leave();
  }, [isLost]);
}
