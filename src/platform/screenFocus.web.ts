/** The control that last had the focus on each screen that was left. */
const left = new Map<string, HTMLElement>();

let shown: string | undefined;
let focused: HTMLElement | undefined;

/** How long a new screen may take to load before its title counts as missing. */
const PATIENCE_MS = 1000;

const isSeen = (element: HTMLElement): boolean => element.getClientRects().length > 0;

function takeFocus(screen: string, giveUpAt: number): void {
  // A press on something else, a field or a sheet was faster.
  if (screen !== shown || document.activeElement !== document.body) return;
  const known = left.get(screen);
  const title = (): HTMLElement | undefined =>
    [...document.querySelectorAll<HTMLElement>('[role=heading]')].find(isSeen);
  const place = known && isSeen(known) ? known : title();
  if (place) {
    if (place !== known) {
      place.tabIndex = -1;
      place.style.outline = 'none';
    }
    place.focus({ preventScroll: true });
  } else if (performance.now() < giveUpAt) {
    setTimeout(takeFocus, 50, screen, giveUpAt);
  }
}

window.addEventListener('focusin', ({ target }) => {
  if (target instanceof HTMLElement) focused = target;
});

/** The control that has the focus, or had it last: a button loses it while its work runs. */
export const lastFocused = (): HTMLElement | undefined => focused;

/**
 * A browser drops the focus with the screen that had it. A new screen's title gets it instead, so that a screen reader
 * tells where one is; on the way back the control that led away has it again.
 */
export function focusScreen(screen: string | undefined): void {
  if (!screen || screen === shown) return;
  const isFirst = shown === undefined;
  if (shown && focused) left.set(shown, focused);
  shown = screen;
  // The browser notices after its next drawing that the focus is gone.
  if (!isFirst) setTimeout(takeFocus, 50, screen, performance.now() + PATIENCE_MS);
}
