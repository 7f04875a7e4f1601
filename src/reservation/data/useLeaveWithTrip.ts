import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { leaveForTrip } from '@/core/navigation/leaveScreen';
import { useNavigation } from '@/core/navigation/navigation';
import { useFlightDetail } from './useFlightDetail';

/** A logout in another window takes the trips first. Who is in a flow by then is asked for the login, in ms. */
const LOGOUT_TAKES = 1500;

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
    if (!isLost) return;
    const timer = setTimeout(() => leave(), LOGOUT_TAKES);
    return () => clearTimeout(timer);
  }, [isLost]);
}
