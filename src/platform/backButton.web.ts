import { noteWish } from './arrival';

type OnBack = () => boolean;

const asked: OnBack[] = [];

/** Asks whoever subscribed last first; true once somebody has taken the wish to go back for himself. */
const isTaken = (): boolean => asked.toReversed().some((onBack) => onBack());

/** Mark of an entry that lies below the page's first one, so that going back does not leave the page at once. */
const FLOOR = 'isFloor';

let hasFloor = false;
let isReturning = false;

/** Place in the browser's history; not every browser tells. */
const position = (): number | undefined =>
  'navigation' in window ? window.navigation.currentEntry?.index : undefined;

let leftPosition: number | undefined;

/** A step that leads nowhere is never reported; in ms. */
const LONGEST_STEP = 2000;

let ownStepEndsBy = 0;

const isOnOwnStep = (): boolean => performance.now() < ownStepEndsBy;

// A screen that closes itself goes back in the history too, and the browser reports that just like a press on Back.
const go = window.history.go.bind(window.history);
window.history.go = (steps) => {
  ownStepEndsBy = performance.now() + LONGEST_STEP;
  go(steps);
};

function hasPageBehind(): boolean {
  const place = position();
  if (place === undefined) return hasFloor;
  return window.navigation.entries()[place - 1]?.sameDocument === true;
}

/** The browser only tells of steps within the page: the first entry gets another one below it. */
function layFloor(): void {
  if (asked.length === 0 || isOnOwnStep() || hasPageBehind()) return;
  const { state } = window.history;
  window.history.replaceState({ ...state, [FLOOR]: true }, '');
  window.history.pushState(state, '');
  hasFloor = true;
}

/** Undoes the step that the browser has already made. */
function returnToPage(): void {
  const now = position();
  isReturning = true;
  go(now === undefined || leftPosition === undefined ? 1 : leftPosition - now);
}

/** Runs before the navigation hears of the step, and keeps from it what concerns an open layer. */
function onPopState(event: PopStateEvent): void {
  const isOwn = isOnOwnStep();
  ownStepEndsBy = 0;
  if (!isOwn) noteWish();
  if (isReturning) {
    isReturning = false;
  } else if (!isOwn && isTaken()) {
    event.stopImmediatePropagation();
    returnToPage();
  } else if (event.state?.[FLOOR]) {
    event.stopImmediatePropagation();
    hasFloor = false;
    window.history.replaceState({ ...event.state, [FLOOR]: undefined }, '');
    window.history.go(-1);
  } else {
    // What is still open may now lie over the first entry.
    setTimeout(layFloor);
  }
}

function onKeyDown(event: KeyboardEvent): void {
  if (event.key === 'Escape' && !event.isComposing && isTaken()) event.preventDefault();
}

if ('navigation' in window) {
  window.navigation.addEventListener('currententrychange', ({ from }) => {
    leftPosition = from.index;
  });
}
window.addEventListener('popstate', onPopState, { capture: true });
window.addEventListener('keydown', onKeyDown, { capture: true });

/** The browser's Back and the Escape key, for whatever lies open over the page. Returns the unsubscribe function. */
export function subscribeBackButton(onBack: OnBack): () => void {
  asked.push(onBack);
  layFloor();
  return () => {
    asked.splice(asked.indexOf(onBack), 1);
  };
}

/** A browser has no such key, and its Back is never dead: it takes the way out that the screen has. */
export const ignoreBackKey = (): (() => void) => () => undefined;
