import { subscribeBackButton } from '@/platform/backButton';

/** So long after a text has appeared a Back is still meant for the screen before, in ms: nobody has read it yet. */
const UNREAD_MS = 900;

/** Longer than the code of a screen takes to arrive, in ms. */
const LONGEST_MS = 10_000;

const opening = new Set<() => void>();

/**
 * Refuses to go back until a screen without a way back stands (see `useNoWayBack`): the one before has no say any more,
 * and until the next is drawn it has none yet.
 */
export function shutBack(onBack: () => true): void {
  // A phone keeps a function once, however often it is given: the end of an earlier shutting would end this one too.
  const unsubscribe = subscribeBackButton(() => onBack());
  const open = (): void => {
    clearTimeout(timer);
    if (opening.delete(open)) unsubscribe();
  };
  const timer = setTimeout(open, LONGEST_MS);
  opening.add(open);
}

/** Opens the way back a moment after a screen has shut it, counted from the frame in which its text can be seen. */
export const openBackSoon = (): void => {
  const before = [...opening];
  const open = (): void => before.forEach((each) => void each());
  requestAnimationFrame(() => requestAnimationFrame(() => setTimeout(open, UNREAD_MS)));
};
