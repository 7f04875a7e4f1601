import { useSyncExternalStore } from 'react';

const MINUTE = 60_000;

/** Nobody sees a few seconds at the end of a minute. */
const LOOK = 10_000;

const listeners = new Set<() => void>();
let timer: ReturnType<typeof setInterval> | undefined;

function subscribe(listener: () => void): () => void {
  listeners.add(listener);
  timer ??= setInterval(() => {
    for (const notify of listeners) notify();
  }, LOOK);
  return () => {
    listeners.delete(listener);
    if (listeners.size > 0) return;
    clearInterval(timer);
    timer = undefined;
  };
}

const startOfMinute = (): number => Math.floor(Date.now() / MINUTE) * MINUTE;

/** The present minute in epoch milliseconds: draws the caller anew when the next one begins. */
export const useMinute = (): number => useSyncExternalStore(subscribe, startOfMinute);
