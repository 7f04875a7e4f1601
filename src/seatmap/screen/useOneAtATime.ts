import { useRef, useState } from 'react';

/** Runs work unless some is still running. It locks at the press; `isBusy` is only for the drawing. */
export function useOneAtATime() {
  const isLocked = useRef(false);
  const [isBusy, setBusy] = useState(false);
  const unlock = (): void => {
    isLocked.current = false;
    setBusy(false);
  };
  return {
    isBusy,
    run: async <Result>(work: () => Promise<Result>): Promise<Result | undefined> => {
      if (isLocked.current) return undefined;
      isLocked.current = true;
      setBusy(true);
      return work().finally(unlock);
    },
  };
}

/** A press whose work is handed the way to press again, for the "try again" of a dialog. */
export function retrying(work: (retry: () => void) => unknown): () => void {
  const press = (): void => void work(press);
  return press;
}
