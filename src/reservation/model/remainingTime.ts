import { momentAt } from '@/core/dates/airportTime';

const MINUTE = 60_000;

/** What is left now of minutes that were counted when the reservation was received; null when none were. */
export function currentMinutes(now: number, stored: unknown, lastUpdated?: string | null): number | null {
  if (typeof stored !== 'number') return null;
  const received = momentAt(lastUpdated);
  const elapsed = Number.isNaN(received) ? 0 : Math.floor((now - received) / MINUTE);
  // A phone whose clock was set back must not give time back.
  return stored - Math.max(0, elapsed);
}

/** The stored minutes have run out by now; minutes that nobody gave never do. */
export const isUsedUp = (now: number, stored: unknown, lastUpdated?: string | null): boolean =>
  (currentMinutes(now, stored, lastUpdated) ?? 1) <= 0;
