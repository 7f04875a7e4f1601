import type { FlightDetail } from '../model/FlightDetail';

/** What another feature does when the traveller's trips change, such as setting reminders. */
interface TripListener {
  /** Says in the console whose work failed. */
  name: string;
  /** `isFirstTime` is false for a trip that the app held already. */
  onAdded?: (trip: FlightDetail, isFirstTime: boolean) => unknown;
  onRemoved?: (trip: FlightDetail) => unknown;
}

const listeners = new Set<TripListener>();

/** Trips that were added before anybody listened: what works in the background is loaded after the first screen. */
const unheard = new Map<string, FlightDetail>();

export const forgetUnheard = (): void => unheard.clear();

/** Lets a feature hear of added and removed trips; returns the function that ends it. */
export function listenToTrips(listener: TripListener): () => void {
  listeners.add(listener);
  if (listener.onAdded) {
    for (const trip of unheard.values()) tell(listener.name, () => listener.onAdded?.(trip, true));
    forgetUnheard();
  }
  return () => listeners.delete(listener);
}

/** Nobody waits for a listener, and its failure is not the traveller's. */
async function tell(name: string, work: () => unknown): Promise<void> {
  try {
    await work();
  } catch (error) {
    console.warn(`"${name}" failed after a change of the trips`, error);
  }
}

export function tellTripAdded(trip: FlightDetail, isFirstTime: boolean): void {
  const isHeard = [...listeners].some(({ onAdded }) => onAdded !== undefined);
  if (isFirstTime && !isHeard) unheard.set(trip.reservationCode, trip);
  for (const { name, onAdded } of listeners) tell(name, () => onAdded?.(trip, isFirstTime));
}

export function tellTripRemoved(trip: FlightDetail): void {
  unheard.delete(trip.reservationCode);
  for (const { name, onRemoved } of listeners) tell(name, () => onRemoved?.(trip));
}
