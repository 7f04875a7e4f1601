import { forgetQueriesOfTrips } from '@/core/cache/owners';
import { getStore, readState } from '@/core/store/access';
import { storage } from '@/platform/storage';
import { startTelemetry } from '@/telemetry/start';
import type { ReservationRecord } from '../../model/record';
import { setReservationKey } from '../../store/reserveFlowSlice';
import { forgetReservation } from '../../store/wheelchairAddSlice';
import { readReservations, renewTripList } from '../reservationCache';
import { tripFrom } from '../tripFrom';
import { tellTripRemoved } from '../tripListeners';
import { useDeleteReservationFlightCentral } from './removeSavedTrips';

/** What features have noted under a trip's code, such as that an offer was seen. The caches write their own entries. */
async function removeNotes(codes: readonly string[]): Promise<void> {
  const keys = (await storage.getAllKeys()).filter((key) => !key.startsWith('query/'));
  const ofTrips = keys.filter((key) => codes.some((code) => key.includes(code)));
  await Promise.all(ofTrips.map((key) => storage.removeItem(key)));
}

/** Takes trips off the device, with everything that the caches hold under their codes. */
function removeFromDevice(isMeant: (reservationCode: string) => boolean): Promise<void> {
  const removed = new Map<string, ReservationRecord>();
  for (const record of readReservations()) {
    if (isMeant(record.reservationCode)) removed.set(record.reservationCode, record);
  }

  // Screens that still show the trip would fetch it again.
  if (removed.has(readState().reserveFlow.currentPnrCode)) {
    getStore().dispatch(setReservationKey({ lastName: '', pnr: '' }));
  }
  const codes = new Set(removed.keys());
  forgetQueriesOfTrips(codes);
  for (const code of codes) getStore().dispatch(forgetReservation(code));
  removeNotes([...codes]).catch((error) => console.warn('Notes of a removed trip stay', error));

  for (const record of removed.values()) {
    const trip = tripFrom(record);
    startTelemetry('removed trip', async () =>
      (await import('@/telemetry/trips/removeTripEvent')).removeTripAnalyticData(trip),
    );
    tellTripRemoved(trip);
  }
  // Whatever still showed a trip has put its queries back, empty, but with a name in the key.
  return renewTripList().then(() => forgetQueriesOfTrips(codes, { onlyEmpty: true }));
}

/** Takes a trip off the device, under whatever last names it was added. The member's saved trips stay as they are. */
export const removeTripFromDevice = (reservationCode: string): Promise<void> =>
  removeFromDevice((code) => code === reservationCode);

/** Takes every trip off the device. The member's saved trips stay as they are. */
export const removeAllTrips = (): Promise<void> => removeFromDevice(() => true);

/** What the traveller means by removing a trip: it leaves the device and those saved with the member's account. */
export function useRemoveTrip() {
  const { deleteFlight } = useDeleteReservationFlightCentral();

  /** Resolves once the trip is off the list; the account hears of it in its own time. */
  const removeTrip = (reservationCode: string): Promise<void> => {
    deleteFlight(reservationCode);
    return removeTripFromDevice(reservationCode);
  };
  return { removeTrip };
}
