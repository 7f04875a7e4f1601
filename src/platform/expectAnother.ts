import { notePress } from './arrival';

const NEVER = { x: 0, y: 0, timeStamp: Number.NEGATIVE_INFINITY };

/** Whoever presses "Back" again means it, once the screen before is there. */
export function expectAnother(): void {
  // On phones a press is noted after its control has heard of it.
  setTimeout(() => notePress({ textContent: null }, NEVER));
}
