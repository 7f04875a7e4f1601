import { LIFETIMES } from '@/core/cache/lifetimes';
import { queryClient } from '@/core/cache/queryClient';
import { readReservations, reservationQuery } from './reservationCache';

/**
 * Asks again for the trips whose itinerary could not be shown a few minutes ago: the airline may have repaired them,
 * and a fresh record carries no such mark. For a list of trips that comes into view.
 */
export function refreshBrokenItineraries(): void {
  for (const {
    errorItineraryDetectedAt,
    hasErrorItinerary,
    lastName,
    reservationCode,
  } of readReservations()) {
    const detectedAt = Date.parse(errorItineraryDetectedAt ?? '') || 0;
    if (!hasErrorItinerary || Date.now() < detectedAt + LIFETIMES.fiveMinutes) continue;
    const query = reservationQuery({ lastName, pnr: reservationCode });
    queryClient.prefetchQuery({ ...query, staleTime: 0 });
  }
}
