import { onlineManager } from '@tanstack/react-query';
import { readLoginEntry, writeLoginEntry } from '../loginEntry';
import { isStepUpOpen } from '../redirects';
import { storedCredentials } from '../storedLogin';
import { todosMutex } from '../todosMutex';

/** How long the login service is left alone after it refused a renewal, in ms. */
const PAUSE = 120_000;

/** The same after one that it never heard of, while the connection has only just come back. */
const MOMENT = 3000;

let held: { release: () => void; timer: ReturnType<typeof setTimeout>; isUnheard: boolean } | undefined;
let noRenewalBefore = 0;
let connectedAt = 0;

onlineManager.subscribe((isOnline) => {
  if (!isOnline) return;
  connectedAt = Date.now();
  if (held?.isUnheard) endPause();
});

/**
 * Keeps the hold of a failed renewal for the pause, and beyond it while the member is asked for a code. A renewal that was
 * `unheard` has cost the service nothing: who waits goes on as soon as there is a connection again.
 */
export function holdForPause(release: () => void, isUnheard = false): void {
  endPause();
  const isEarly = isUnheard && onlineManager.isOnline() && Date.now() - connectedAt < PAUSE;
  const timer = setTimeout(
    () => {
      held = undefined;
      if (isStepUpOpen()) holdForPause(release);
      else release();
    },
    isEarly ? MOMENT : PAUSE,
  );
  held = { release, timer, isUnheard };
}

/** Ends the hold of `holdForPause`, and no other. */
export function endPause(): void {
  clearTimeout(held?.timer);
  held?.release();
  held = undefined;
  noRenewalBefore = 0;
}

/** The step-up was closed without a code. Nobody waits any longer, and it does not open again at once. */
export function abandonStepUp(): void {
  if (readLoginEntry()?.data) {
    // Nobody has logged in, so nobody's password stays for the next person to complete the login with.
    writeLoginEntry({});
    storedCredentials.remove();
  }
  if (!held) return;
  todosMutex.cancel();
  endPause();
  noRenewalBefore = Date.now() + PAUSE;
}

export const mayRenew = (): boolean => Date.now() >= noRenewalBefore;
