import { createNextState } from '@reduxjs/toolkit';
import type { ReservationRecord } from '../model/record';
import { readReservations, storeReservation } from './reservationCache';

/**
 * Patches cached reservations in place: the recipe gets them by reservation code and changes what it likes. Trips that
 * it leaves alone stay the very same records.
 */
export function updateMyTripsQueryData(recipe: (trips: Record<string, ReservationRecord>) => void): void {
  const trips = Object.fromEntries(readReservations().map((record) => [record.reservationCode, record]));
  const patched = createNextState(trips, recipe);
  for (const [code, record] of Object.entries(patched)) if (record !== trips[code]) storeReservation(record);
}
