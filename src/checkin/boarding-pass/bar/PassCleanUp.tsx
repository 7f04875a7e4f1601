import { useEffect } from 'react';
import { queryClient } from '@/core/cache/queryClient';
import { PillManager } from '@/notifications/widget/PillManager';
import { listenToTrips } from '@/reservation/data/tripListeners';
import { undoneFlights } from '../../models/undoneFlights';
import { CONFIRM_PASSENGERS } from '../../store/checkinKeys';
import { dropCheckins } from '../../store/heldCheckins';
import { followPasses, heldPasses } from './useAllBoardingPasses';

function dropVoidPasses(): void {
  const now = Date.now();
  for (const { trip, legCode, pnr, result, segment } of heldPasses(now)) {
    // An itinerary that the airline could not put together, or not whole, says nothing about which flights are gone.
    const isUnknown =
      trip &&
      (trip.hasErrorItinerary ||
        trip.legCollection.length === 0 ||
        trip.legCollection.some((leg) => leg.segments.length === 0));
    if (isUnknown) continue;
    if (trip && segment) {
      for (const { passengerNameNumber: each } of result.passengers)
        dropCheckins(pnr, undoneFlights(now, trip, result, each), each);
      continue;
    }
    queryClient.removeQueries({ queryKey: [CONFIRM_PASSENGERS, pnr, legCode] });
    PillManager.validatePill({ pnr });
  }
}

/** Takes passes off the device whose trip, flight or check-in is gone. */
export default function PassCleanUp() {
  useEffect(() => {
    dropVoidPasses();
    return followPasses(dropVoidPasses);
  }, []);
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
