import type { Backend } from '@backend/backend';
import { createBackend } from '@backend/backend';
import { Dropped } from '@backend/service';
import { createWorld } from '@backend/world';
import type { send } from '@/platform/transport';
import { installTransport } from '@/platform/transport';

/** The back end of the test that is running, new for each. Its clock follows `Date.now`, and so Jest's fake one. */
export let backend: Backend;

/** How to drop each call that is under way; nothing while no app is running. */
let underWay: Set<() => void> | undefined;

/** Fails, as a dropped connection does, once the app is no longer running. */
export const lineIsCut = (): Promise<never> =>
  new Promise((_resolve, reject) => {
    const drop = (): void => reject(new Dropped('The connection was dropped'));
    if (underWay) underWay.add(drop);
    else drop();
  });

/** Hands a request of the app to the back end in this process. Like `fetch`, it gives up when the caller does. */
export const reachBackend: typeof send = (address, { signal, ...init }) =>
  new Promise((resolve, reject) => {
    signal?.addEventListener('abort', () => reject(signal.reason));
    lineIsCut().catch(reject);
    if (underWay) backend.fetch(new Request(address, init)).then(resolve, reject);
  });

export function renewBackend(): void {
  backend = createBackend(createWorld(() => Date.now()));
  installTransport(reachBackend);
}

export function openLine(): void {
  underWay = new Set();
}

/** No late answer reaches the next test, or the next start of the app. */
export function cutLine(): void {
  for (const drop of underWay ?? []) drop();
  underWay = undefined;
}
