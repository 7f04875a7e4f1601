import { useEffect, useSyncExternalStore } from 'react';
import { firstScreen } from '@/platform/firstScreen';
import { atNextChance } from '@/platform/nextChance';

type AllIcons = typeof import('./allIcons');

let icons: AllIcons | undefined;
let isLoading = false;
let callOffRetry: (() => void) | undefined;
const waiting = new Set<() => void>();

/** The whole set once it is there. It comes after the first screen, so that later ones find it, or when it is asked for. */
export function useAllIcons(isAsked: boolean): AllIcons | undefined {
  useEffect(() => {
    if (isAsked) load();
    else firstScreen.then(load);
  }, [isAsked]);
  return useSyncExternalStore(wait, () => (isAsked ? icons : undefined));
}

function load() {
  if (icons || isLoading) return;
  isLoading = true;
  import('./allIcons')
    .then((loaded) => {
      icons = loaded;
      for (const draw of waiting) draw();
    })
    // Without a connection the places stay empty until it is back, or until the next icon that is drawn tries again.
    .catch(() => {
      isLoading = false;
      callOffRetry?.();
      callOffRetry = atNextChance(load);
    });
}

function wait(draw: () => void) {
  waiting.add(draw);
  return () => {
    waiting.delete(draw);
  };
}
