import { translate } from '@/core/copy/translate';
import { shared } from '@/core/store/shared';
import { showDialog } from '@/platform/dialog';

/** From here on a loader shows. Most answers are there sooner, and it would only flicker. */
const LOADER_AFTER_MS = 400;

/** How long the loader takes to leave: an iPhone opens no screen meanwhile. */
const LOADER_LEAVES_MS = 350;

const pause = (duration: number) => new Promise((resolve) => setTimeout(resolve, duration));

/** Calls off the press on Home that keeps the traveller waiting for its screen; null while none does. */
export const waitOnHome = shared<(() => void) | null>(null);

let isAsking = false;

/**
 * For a press that opens a screen only on an answer, which says whether to. Until then other such presses do nothing.
 * Who answers no has told the traveller why.
 */
export async function openOnAnswer(ask: () => Promise<boolean>, open: () => void): Promise<void> {
  if (isAsking) return;
  isAsking = true;
  let isWanted = true;
  const finish = (): void => {
    clearTimeout(timer);
    isAsking = false;
    waitOnHome.replace(null);
  };
  const callOff = (): void => {
    isWanted = false;
    finish();
  };
  const timer = setTimeout(() => waitOnHome.replace(callOff), LOADER_AFTER_MS);
  const mayOpen = await ask().catch(() => undefined);
  if (!isWanted) return;
  const hasLoader = waitOnHome.read() !== null;
  finish();
  if (hasLoader) await pause(LOADER_LEAVES_MS);
  if (mayOpen) open();
  else if (mayOpen === undefined) showDialog({ title: translate('GLOBAL_SCREEN_NOT_LOADED') });
}
