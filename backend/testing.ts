import { installTransport } from '@/platform/transport';
import type { Backend } from './backend';
import { createBackend } from './backend';
import { createWorld } from './world';

/**
 * Lets the app's requests reach a fresh back end in this process until the test ends.
 * `now` fixes the world's clock; it follows `Date.now` (and so Jest's fake clock) otherwise.
 */
export function startBackend(now?: () => number): Backend {
  const backend = createBackend(createWorld(now));
  const restore = installTransport((address, init) => backend.fetch(new Request(address, init)));
  restores.push(restore);
  return backend;
}

const restores: (() => void)[] = [];

afterEach(() => {
  for (const restore of restores.splice(0).reverse()) restore();
});
