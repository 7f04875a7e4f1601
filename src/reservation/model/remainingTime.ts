import { momentAt } from './airportTime';

const MINUTE = 60_000;

/** What is left now of minutes that were counted when the reservation was received; null when none were. */
export function currentMinutes(stored: unknown, lastUpdated?: string | null): number | null {
  if (typeof stored !== 'number') return null;
  const received = momentAt(lastUpdated);
  const elapsed = Number.isNaN(received) ? 0 : Math.floor((Date.now() - received) / MINUTE);
  // A phone whose clock was set back must not give time back.
  return stored - Math.max(0, elapsed);
}
