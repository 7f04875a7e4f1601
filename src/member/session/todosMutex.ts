import { Mutex } from 'async-mutex';

const mutex = new Mutex();
let releaseHolder: (() => void) | undefined;

/** Held around every read and renewal of the member's token. */
export const todosMutex = {
  /** Gives the function that ends this one hold; calling it again, or too late, does nothing. */
  async acquire(): Promise<() => void> {
    releaseHolder = await mutex.acquire();
    return releaseHolder;
  },
  /** Ends the present hold by its own function: the library's forced release would let the holder release once more. */
  release: (): void => releaseHolder?.(),
  /** Whoever waits fails at once. */
  cancel: (): void => mutex.cancel(),
};

/** Sends those who wait away, then ends the hold. */
export function freeTodosMutex(): void {
  todosMutex.cancel();
  todosMutex.release();
}
