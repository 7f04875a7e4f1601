import { useEffect, useState } from 'react';
import { queryClient } from '@/core/cache/queryClient';
import { keyOf, readReservation, renewTripList } from '@/reservation/data/reservationCache';

interface MarkedTrip {
  reservationCode?: string;
  lastName?: string;
}

/** Notes on a trip that its flights could not be shown. The next answer of the airline takes the note away. */
function markItineraryError(lastName: string, pnr: string): void {
  const record = readReservation({ lastName, pnr });
  if (!record) return;
  const errorItineraryDetectedAt = new Date().toISOString();
  const marked = { ...record, hasErrorItinerary: true, errorItineraryDetectedAt };
  // Stale from now on: whoever opens the trip asks whether the airline has repaired it.
  queryClient.setQueryData(keyOf(record), marked, { updatedAt: 0 });
  renewTripList();
}

/** Marks the trip, here and in the list of trips, once it is said to have no itinerary. */
export function useErrorItineraryCache({ lastName = '', reservationCode = '' }: MarkedTrip) {
  const [hasErrorItinerary, setHasErrorItinerary] = useState(false);
  useEffect(() => {
    if (hasErrorItinerary && reservationCode && lastName) markItineraryError(lastName, reservationCode);
  }, [hasErrorItinerary, lastName, reservationCode]);
  return { hasErrorItinerary, setHasErrorItinerary };
}
