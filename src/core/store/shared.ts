import { useSyncExternalStore } from 'react';

/** A value that lives outside the store: code anywhere reads and replaces it, and components follow it. */
export function shared<Value>(initial: Value) {
  let value = initial;
  const listeners = new Set<() => void>();
  const read = (): Value => value;
  const subscribe = (listener: () => void): (() => void) => {
    listeners.add(listener);
    return () => listeners.delete(listener);
  };
  return {
    read,
    subscribe,
    replace: (next: Value): void => {
      value = next;
      for (const listener of listeners) listener();
    },
    useValue: (): Value => useSyncExternalStore(subscribe, read),
  };
}
