import { hasRecentResult } from '@/checkin/boarding-pass/bar/heldResults';
import { layOverKept } from '@/core/cms/bundles/layOverKept';
import { shared } from '@/core/store/shared';
import { fetchComponent } from '@/design-system/components/screens/LazyScreen';
import type { SplashAnimation } from '@/platform/splash';
import { ZqSplashScreen } from '@/platform/splash';
import { readCharges } from '@/reservation/data/openCharges';
import { readReservations } from '@/reservation/data/reservationCache';
import { loadsOfPass } from '../navigation/TripsAtHand';
import { persistQueries } from '../store/queryPersistence';

interface Restored {
  /** What the splash plays. */
  film?: SplashAnimation;
}

/** What the device has given back of what it kept; undefined until then. */
export const restored = shared<Restored | undefined>(undefined);

/** Longer, nobody waits for the code of the bar that opens a boarding pass: it then comes after the first screen. */
const PASS_PATIENCE_MS = 300;

let queries: ReturnType<typeof persistQueries> | undefined;

/** Who has checked in may be standing at the gate: the first screen already has the way to the pass. */
const fetchPass = (): Promise<unknown> =>
  Promise.race([
    Promise.allSettled(loadsOfPass().map(fetchComponent)),
    new Promise((resolve) => setTimeout(resolve, PASS_PATIENCE_MS)),
  ]);

/** Reads back what the device kept, before anything is drawn: the first screen then has its trips and texts at once. */
export async function restore(): Promise<void> {
  if (queries) return;
  const own = persistQueries();
  queries = own;
  const kept: Restored = {};
  try {
    await Promise.all([own.restored, readCharges().catch(() => undefined)]);
    layOverKept();
    if (hasRecentResult()) await fetchPass();
    // Who has a trip comes for that, and is shown no film.
    if (readReservations().length === 0) kept.film = await ZqSplashScreen.readAnimation();
  } finally {
    // The screen may have ended meanwhile, and the next one waits for its own.
    if (queries === own) restored.replace(kept);
  }
}

/** Undoes `restore` when the app's screen ends, so that the next one begins anew. */
export function forgetRestored(): void {
  queries?.stop();
  queries = undefined;
  restored.replace(undefined);
}
