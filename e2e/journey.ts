import { join } from 'node:path';
import type { ServerType } from '@hono/node-server';
import { serve } from '@hono/node-server';
import { test as base, expect } from '@playwright/test';
import type { Backend } from '../backend/backend';
import { createBackend } from '../backend/backend';
import { createApp } from '../backend/serve';

const staticRoot = process.env.WEB_ROOT ?? join(__dirname, '..', 'dist', 'web');

interface World {
  /** The back end that this journey's app talks to; nobody else does. */
  backend: Backend;
}

/** A journey: a page of the built app with a back end of its own. */
export const test = base.extend<World & { server: { url: string; backend: Backend } }>({
  // biome-ignore lint/correctness/noEmptyPattern: the runner reads the names of the fixtures from this pattern
  server: async ({}, use) => {
    const backend = createBackend();
    let server: ServerType | undefined;
    const port = await new Promise<number>((resolve) => {
      server = serve({ fetch: createApp({ backend, staticRoot }).fetch, port: 0 }, (info) =>
        resolve(info.port),
      );
    });
    await use({ url: `http://localhost:${port}`, backend });
    server?.close();
  },
  baseURL: async ({ server }, use) => use(server.url),
  backend: async ({ server }, use) => use(server.backend),
});

export { expect };
