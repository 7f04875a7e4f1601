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

let knownPosition = position();

function hasPageBehind(): boolean {
  const place = position();
  if (place === undefined) return hasFloor;
  return window.navigation.entries()[place - 1]?.sameDocument === true;
}

/** The browser only tells of steps within the page: the first entry gets another one below it. */
function layFloor(): void {
  const { state } = window.history;
  window.history.replaceState({ ...state, [FLOOR]: true }, '');
  window.history.pushState(state, '');
  hasFloor = true;
}

/** Undoes the step that the browser has already made. */
function returnToPage(): void {
  const now = position();
  isReturning = true;
  window.history.go(now === undefined || knownPosition === undefined ? 1 : knownPosition - now);
}

/** Runs before the navigation hears of the step, and keeps from it what concerns an open layer. */
function onPopState(event: PopStateEvent): void {
  if (isReturning) {
    isReturning = false;
    event.stopImmediatePropagation();
  } else if (isTaken()) {
    event.stopImmediatePropagation();
    returnToPage();
  } else if (event.state?.[FLOOR]) {
    event.stopImmediatePropagation();
    hasFloor = false;
    window.history.replaceState({ ...event.state, [FLOOR]: undefined }, '');
    window.history.back();
  }
}

function onKeyDown(event: KeyboardEvent): void {
  if (event.key === 'Escape' && !event.isComposing && isTaken()) event.preventDefault();
}

window.addEventListener('popstate', onPopState, { capture: true });
window.addEventListener('keydown', onKeyDown, { capture: true });

/** The browser's Back and the Escape key, for whatever lies open over the page. Returns the unsubscribe function. */
export function subscribeBackButton(onBack: OnBack): () => void {
  if (!hasPageBehind()) layFloor();
  knownPosition = position();
  asked.push(onBack);
  return () => {
    asked.splice(asked.indexOf(onBack), 1);
  };
}
