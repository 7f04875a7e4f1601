import { useIsRestoring } from '@tanstack/react-query';
import { useEffect } from 'react';
import { queryClient } from '@/core/cache/queryClient';
import { PillManager } from '@/notifications/widget/PillManager';
import { listenToTrips } from '@/reservation/data/tripListeners';
import { CONFIRM_PASSENGERS } from '../../store/checkinKeys';
import { followPasses, heldPasses } from './useAllBoardingPasses';

function dropOrphans(): void {
  for (const { flight, legCode, pnr, segment } of heldPasses(Date.now())) {
    // An itinerary that the airline could not put together says nothing about which flights are gone.
    const isUnknown =
      flight && (flight.hasErrorItinerary || flight.legCollection.every((leg) => leg.segments.length === 0));
    if (segment || isUnknown) continue;
    queryClient.removeQueries({ queryKey: [CONFIRM_PASSENGERS, pnr, legCode] });
    PillManager.validatePill({ pnr });
  }
}

/** Takes passes off the device whose trip or flight is gone. Until all is read back from the device, nothing is. */
export default function PassCleanUp() {
  const isRestoring = useIsRestoring();
  useEffect(() => {
    if (isRestoring) return;
    dropOrphans();
    return followPasses(dropOrphans);
  }, [isRestoring]);
  useEffect(
    () =>
      listenToTrips({
        name: 'pill',
        onRemoved: ({ reservationCode }) => PillManager.validatePill({ pnr: reservationCode }),
      }),
    [],
  );
  return null;
}
