import { useEffect, useSyncExternalStore } from 'react';

type AllIcons = typeof import('./allIcons');

let icons: AllIcons | undefined;
let isLoading = false;
const waiting = new Set<() => void>();

/** The whole set once it is there. It is loaded behind the first screen, so that later ones find it. */
export function useAllIcons(isAsked: boolean): AllIcons | undefined {
  useEffect(load, []);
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
    // Without a connection the places stay empty until the next icon that is drawn tries again.
    .catch(() => {
      isLoading = false;
    });
}

function wait(draw: () => void) {
  waiting.add(draw);
  return () => {
    waiting.delete(draw);
  };
}
