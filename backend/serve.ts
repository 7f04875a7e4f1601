import type { HttpBindings } from '@hono/node-server';
import { RESPONSE_ALREADY_SENT } from '@hono/node-server/utils/response';
import { Hono } from 'hono';
import type { Backend } from './backend';
import { createBackend } from './backend';
import { createControl } from './control';
import { boundedBodies, thisMachineOnly } from './guards';
import { Dropped } from './service';
import { createStaticFiles } from './staticFiles';
import { webPage } from './webPages';

interface ServerOptions {
  /** Folder of the app exported for the browser; without it only the back end is served. */
  staticRoot?: string;
  backend?: Backend;
}

/**
 * Closes the connection in the middle of an answer. Before its first byte would be too early: browsers then quietly
 * ask again on another connection.
 */
function breakOff(outgoing: HttpBindings['outgoing']): void {
  outgoing.writeHead(200, { 'Content-Length': '2', 'Access-Control-Allow-Origin': '*' });
  outgoing.write('{', () => outgoing.destroy());
}

const NIGHT = 4 * 60 * 60_000;

/** The day on this machine's calendar; it ends at four in the morning, when nobody is in the middle of something. */
const workingDay = (): string => new Date(Date.now() - NIGHT).toDateString();

/** The app in the browser, its back end and the address that steers it, for one port. */
export function createApp({ backend = createBackend(), staticRoot }: ServerOptions = {}) {
  const app = new Hono<{ Bindings: HttpBindings }>();
  let today = workingDay();

  app.use(boundedBodies);
  app.use(async (context, next) => {
    if (new URL(context.req.url).hostname === 'pages.localhost') return webPage(context.req.raw);
    return next();
  });
  app.use('/control/*', thisMachineOnly);
  app.route('/control', createControl(backend));
  app.all('/web/*', (context) => webPage(context.req.raw));
  app.all('/api/*', async (context) => {
    if (today !== workingDay()) {
      // A server left running would soon have only flown trips to show.
      today = workingDay();
      backend.reset();
    }
    try {
      return await backend.fetch(context.req.raw);
    } catch (error) {
      if (!(error instanceof Dropped)) throw error;
      breakOff(context.env.outgoing);
      return RESPONSE_ALREADY_SENT;
    }
  });

  if (staticRoot) {
    const files = createStaticFiles(staticRoot);
    app.get('*', (context) => files(context.req.raw));
  } else {
    app.get('/', (context) => context.redirect('/control'));
  }
  return app;
}
