import { useEffect, useState } from 'react';
import { queryClient } from '@/core/cache/queryClient';
import { readReservation, renewTripList, reservationKey } from '@/reservation/data/reservationCache';

interface MarkedTrip {
  reservationCode?: string;
  lastName?: string;
}

/** Notes on a trip that its flights could not be shown. The next answer of the airline takes the note away. */
function markItineraryError(lastName: string, pnr: string): void {
  const record = readReservation({ lastName, pnr });
  if (!record) return;
  const errorItineraryDetectedAt = new Date().toISOString();
  queryClient.setQueryData(reservationKey({ lastName, pnr }), {
    ...record,
    hasErrorItinerary: true,
    errorItineraryDetectedAt,
  });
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
