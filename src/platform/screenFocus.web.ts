import { noteArrival } from './arrival';

/** What had the focus last, the newest at the end. A new screen or sheet may have given it to a field of its own already. */
const recent: HTMLElement[] = [];
const MOST_RECENT = 3;

/** The same list for each screen that was left, as it was then. */
const left = new Map<string, HTMLElement[]>();

let shown: string | undefined;

/** The headings of the screen before. */
let told: (string | null)[] = [];

/** How long a new screen may take to load before its title counts as missing. */
const PATIENCE_MS = 5000;

const isSeen = (element: HTMLElement): boolean => element.getClientRects().length > 0;

/** What loads first need not stand first: a heading that would have to be scrolled to is no title. */
function isInWindow(element: HTMLElement): boolean {
  const { top } = element.getBoundingClientRect();
  return top >= 0 && top < window.innerHeight;
}

/** Moves a focus that is lost to the title of what has come in the place of what had it. */
export function focusTitle(title: object | null): void {
  noteArrival();
  if (document.activeElement !== document.body || !(title instanceof HTMLElement)) return;
  title.tabIndex = -1;
  title.style.outline = 'none';
  title.focus({ preventScroll: true });
}

function takeFocus(screen: string, giveUpAt: number): void {
  // Something else has taken the focus meanwhile: a press, a field or a sheet.
  if (screen !== shown || document.activeElement !== document.body) return;
  const headings = [...document.querySelectorAll<HTMLElement>('[role=heading]')].filter(
    (heading) => isSeen(heading) && isInWindow(heading),
  );
  const known = left.get(screen)?.findLast(isSeen);
  // The steps of some flows share a title, which would tell nobody that the next has come.
  const title = known ?? headings.find(({ textContent }) => !told.includes(textContent)) ?? headings[0];
  if (title) told = headings.map(({ textContent }) => textContent);
  if (known) known.focus({ preventScroll: true });
  else if (title) focusTitle(title);
  else if (performance.now() < giveUpAt) setTimeout(takeFocus, 50, screen, giveUpAt);
}

window.addEventListener('focusin', ({ target }) => {
  if (!(target instanceof HTMLElement)) return;
  recent.push(target);
  if (recent.length > MOST_RECENT) recent.shift();
});

/** Takes the focus back from a layer, to the control that opened it or, where that has gone, to the one before. */
export function returnFocusFrom(layer: HTMLElement): () => void {
  noteArrival();
  const openers = recent.filter((control) => !layer.contains(control));
  return () => openers.findLast(isSeen)?.focus({ preventScroll: true });
}

/**
 * A browser drops the focus with the screen that had it. A new screen's title gets it instead, so that a screen reader
 * tells where one is; on the way back the control that led away has it again.
 */
export function focusScreen(screen: string | undefined): void {
  if (!screen || screen === shown) return;
  const isFirst = shown === undefined;
  if (shown) left.set(shown, [...recent]);
  shown = screen;
  noteArrival();
  // The browser notices after its next drawing that the focus is gone.
  if (!isFirst) setTimeout(takeFocus, 50, screen, performance.now() + PATIENCE_MS);
}
