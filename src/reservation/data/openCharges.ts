import { shared } from '@/core/store/shared';
import { sha256 } from '@/core/text/sha256';
import { setLasting, storage, subscribeOtherWindows } from '@/platform/storage';
import type { FlightDetail } from '../model/FlightDetail';

/**
 * A charge that was sent and has had no clear answer. The device remembers it by itself, so that it outlives the trip
 * that it is for, a logout and a restart.
 */
export interface OpenCharge {
  /**
   * For a booked trip; for one that is on hold, until that shows as paid; for a booking, which has no trip yet.
   * "answered" is no charge: the trip has come of a booking of its own, and is no answer to another one. "paid" was one,
   * and ended at `sentAt`: a window in which somebody pressed before that has to hear of it.
   */
  kind: 'trip' | 'held' | 'booking' | 'answered' | 'paid';
  sentAt: number;
  /** Of a booking: "MEX – CUN". */
  route?: string;
  /** Of a booking that had no answer, once its trip has come: the day on which that begins. */
  day?: string;
  /** Marks of reservation codes: the trip's; of a booking without a trip those that were there before it. */
  trips: string[];
  /** The airline has said yes to it, and may show the trip on hold for a while all the same. */
  isTaken?: boolean;
  /** Marks of what a booked trip shows once it was paid for. None are left when it has shown that. */
  awaited?: string[];
}

/** By then the traveller has seen the charge, or that there was none. */
export const MATTERS_MS = 24 * 3_600_000;

/** How their keys on the device begin. Each charge has one of its own, and so no window undoes what another has written. */
export const CHARGE = 'charge/';

/** By their keys on the device. */
export const openCharges = shared<ReadonlyMap<string, OpenCharge>>(new Map());

/** Stands for a reservation code, which nobody shall read on the device. */
export const markOf = (key: string, reservationCode: string): string => sha256(`${key} ${reservationCode}`);

export function setCharge(key: string, charge?: OpenCharge): void {
  const next = new Map(openCharges.read());
  if (charge) next.set(key, charge);
  else next.delete(key);
  openCharges.replace(next);
}

/** Done once it is on the device. One that has no room at all keeps nobody from paying. */
export function writeCharge(key: string, charge: OpenCharge): Promise<void> {
  setCharge(key, charge);
  return setLasting(key, JSON.stringify(charge)).catch(() => undefined);
}

/** Nothing for what is damaged, or older than anybody has to wonder. A clock that was ahead may have dated it. */
function readCharge(text: string | null): OpenCharge | undefined {
  try {
    const charge = JSON.parse(text ?? '');
    return Math.abs(Date.now() - charge.sentAt) < MATTERS_MS && Array.isArray(charge.trips)
      ? charge
      : undefined;
  } catch {
    return undefined;
  }
}

/** Reads what the device remembers, also what another window has written a moment ago. */
export async function readCharges(): Promise<void> {
  for (const key of await storage.getAllKeys()) {
    if (!key.startsWith(CHARGE) || openCharges.read().has(key)) continue;
    const charge = readCharge(await storage.getItem(key));
    if (charge) setCharge(key, charge);
    else await storage.removeItem(key);
  }
}

subscribeOtherWindows(CHARGE, (key, written) => setCharge(key, readCharge(written)));

/** The last charge for a trip that may have gone through. */
export const lastCharge = (trip: FlightDetail): OpenCharge | undefined =>
  [...openCharges.read()]
    .filter(
      ([key, { kind, trips }]) =>
        (kind === 'trip' || (kind === 'held' && trip.isOnHold())) &&
        trips.includes(markOf(key, trip.reservationCode)),
    )
    .map(([, charge]) => charge)
    .sort((one, other) => other.sentAt - one.sentAt)[0];

/** When that was sent. */
export const chargeSentAt = (trip: FlightDetail): number | undefined => lastCharge(trip)?.sentAt;
