import type { NavigationContainerRefWithCurrent } from '@react-navigation/native';
import { useEffect } from 'react';
import { createUuid } from '@/platform/uuid';
import { getPathFromState, getStateFromPath, linking } from './linking';
import type { AnyState } from './wayBack';
import { wayBack } from './wayBack';

type Container = NavigationContainerRefWithCurrent<ReactNavigation.RootParamList>;

const openedByAddress = () => getStateFromPath(window.location.pathname + window.location.search);

/** The container opens what the address names, and leaves the history to `useBrowserHistory`. */
export const containerLinks = () => ({
  linking: { ...linking, enabled: false },
  initialState: openedByAddress() as AnyState | undefined,
});

/** Longer than a browser takes to move to another of its entries, in ms. */
const LONGEST_STEP = 1000;

/**
 * Keeps one entry of the browser's history for each screen that going back leads through, so that a press on Back always
 * leads one screen back, and never into a flow that the app has left. Returns the unsubscribe function.
 */
function keepHistory(container: Container): () => void {
  /** Marks the entries that this page has made since it was loaded. */
  let life: string;
  /** What the entries stand for; those after `place` were left by Back, and Forward opens them again. */
  let pages: { screen?: string; state?: AnyState }[];
  /** The entry that the browser stands on, or is on its way to. */
  let place: number;
  /** Screens below the one that the address opened have no entry. */
  let without: number;
  let arrival: ReturnType<typeof setTimeout>;

  const begin = (): void => {
    life = createUuid();
    pages = [{}];
    place = 0;
    without = Number.POSITIVE_INFINITY;
    window.history.replaceState({ life, place }, '');
  };

  const placeNow = (): number | undefined => {
    const { state } = window.history;
    return state?.life === life ? state.place : undefined;
  };

  const travelTo = (next: number): void => {
    const steps = next - place;
    if (steps < 0) pages.length = next + 1;
    place = next;
    window.history.go(steps);
    // A browser forgets its oldest entries, and then does not move at all.
    arrival = setTimeout(() => {
      begin();
      follow();
    }, LONGEST_STEP);
  };

  const follow = (): void => {
    const state: AnyState | undefined = container.getState();
    // On its way, or about to return from a Back that was refused.
    if (!state || placeNow() !== place) return;
    const way = wayBack(state);
    without = Math.min(without, way.length - 1);
    const open = way.slice(without);
    const changed = open.findIndex((screen, index) => screen !== pages[index]?.screen);
    const kept = changed < 0 ? open.length : changed;
    const next = kept > place ? kept - 1 : Math.min(kept, open.length - 1);
    if (next !== place) {
      travelTo(next);
      return;
    }
    const path = getPathFromState(state);
    if (kept <= place || kept < open.length) pages.length = place + 1;
    pages[place] = { screen: open[place], state };
    window.history.replaceState({ ...window.history.state, life, place }, '', path);
    for (const screen of open.slice(place + 1)) {
      place = pages.push({ screen, state }) - 1;
      window.history.pushState({ life, place }, '', path);
    }
  };

  const onPopState = (): void => {
    clearTimeout(arrival);
    const now = placeNow();
    if (now === undefined) {
      // An entry from before the page was loaded: of a whole flow, only the address of its tab is left.
      const open = getPathFromState(container.getState());
      const isOpen = place === 0 && open === window.location.pathname + window.location.search;
      begin();
      const state = openedByAddress();
      if (isOpen) window.history.go(-1);
      else if (state) container.resetRoot(state as AnyState);
    } else if (now !== place) {
      const isOneBack = now === place - 1;
      place = now;
      if (isOneBack && container.canGoBack()) container.goBack();
      else if (pages[now]?.state) container.resetRoot(pages[now].state);
    }
    follow();
  };

  begin();
  follow();
  window.addEventListener('popstate', onPopState);
  const unsubscribe = container.addListener('state', follow);
  return () => {
    window.removeEventListener('popstate', onPopState);
    unsubscribe();
  };
}

/** Makes the browser's Back and Forward lead through the app's screens. */
export const useBrowserHistory = (navigation: Container): void =>
  useEffect(() => keepHistory(navigation), [navigation]);
