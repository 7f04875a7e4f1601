import { installTransport } from '@/platform/transport';
import type { Backend } from './backend';
import { createBackend } from './backend';

/**
 * Lets the app's requests reach a fresh back end in this process until the test ends. Its clock follows `Date.now`, and
 * so Jest's fake one.
 */
export function startBackend(): Backend {
  const backend = createBackend();
  const restore = installTransport((address, init) => backend.fetch(new Request(address, init)));
  restores.push(restore);
  return backend;
}

const restores: (() => void)[] = [];

afterEach(() => {
  for (const restore of restores.splice(0).reverse()) restore();
});
