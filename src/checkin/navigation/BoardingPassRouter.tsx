/*
 * Renders nothing: on mount it replaces its own route with the check-in stack, so going back does
 * not land here again. A screen named in the route's params wins over the one worked out from the
 * leg.
 */
import { useEffect, useEffectEvent } from 'react';
import type { ScreenProps } from '@/core/navigation/navigation';
import type { RootParams } from '@/core/navigation/params';
import { RootStackScreens } from '@/core/navigation/routes';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { useReservationFlow } from '@/reservation/data/useReservationFlow';
import { useMostPasses } from '../boarding-pass/useMostPasses';
import { passScreenOf } from './entrances';

/** Gives way at once to the passes of everybody on the flow's leg, or to the screen that it was given. */
export function BoardingPassRouter({ navigation, route }: ScreenProps<RootParams, 'BoardingPassRouter'>) {
  const { currentFlight } = useFlightDetail();
  const { currentLegCode, setSelectedPassengers } = useReservationFlow();
  const mostPasses = useMostPasses();

  const forward = useEffectEvent(() => {
    const given = route.params?.screen ? route.params : undefined;
    // A choice left from an earlier step must not narrow the passes; a route that names its screen
    // keeps the passengers already chosen.
    if (!given) setSelectedPassengers([]);
    navigation.replace(
      RootStackScreens.CHECKIN_STACK,
      given ?? { screen: passScreenOf(currentFlight, currentLegCode, mostPasses) },
    );
  });
  useEffect(() => forward(), []);
  return null;
}
