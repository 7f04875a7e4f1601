import { Hono } from 'hono';
import { LOCAL_PATHS, LOCAL_PROVIDER_PATHS } from '@/core/config/localPaths';
import { endpoints } from './endpoints';
import type { Endpoint } from './service';
import { answer, Dropped, refuse } from './service';
import type { World } from './world';
import { createWorld } from './world';

/** What the next calls of a service are answered with, instead of its own answer. */
export interface Fault {
  status?: number;
  body?: unknown;
  /** Milliseconds to wait before answering. */
  delay?: number;
  /** No answer at all. */
  drop?: boolean;
  /** Handled, then dropped: the work is done, and its answer is lost on the way. */
  dropAfter?: boolean;
  /** With a status or body: the work is done all the same, and only its answer is this one. */
  isHandled?: boolean;
  /** How many calls it holds for; one unless said otherwise. */
  times?: number;
}

interface LoggedCall {
  service: string;
  method: string;
  path: string;
  query: Record<string, string>;
  headers: Record<string, string>;
  body: unknown;
  status: number | 'dropped';
  at: number;
}

export interface Backend {
  fetch: (request: Request) => Promise<Response>;
  world: World;
  /** Names of all services, as faults and the log know them. */
  services: readonly string[];
  /** Asks for a fault of a service's next call or calls. */
  next: (service: string, fault: Fault) => void;
  calls: (service?: string) => LoggedCall[];
  /** Forgets the log, the faults and all that happened in the world. */
  reset: () => void;
}

const CORS = {
  'Access-Control-Allow-Origin': '*',
  'Access-Control-Allow-Methods': 'GET, POST, PUT, PATCH, DELETE, OPTIONS',
  'Access-Control-Expose-Headers': 'trackcookie, trackid, cookie, execution',
  'Cache-Control': 'no-store',
};

const PATHS = { ...LOCAL_PATHS, ...LOCAL_PROVIDER_PATHS };

/** Calls that no endpoint answers stand in the log under this name. */
const UNKNOWN = 'unknown';

/** A back end that runs for days must not fill the memory. */
const LONGEST_LOG = 2000;
const MOST_BODY_CHARACTERS_IN_LOG = 10_000_000;

const services = [...new Set(endpoints.map(({ service }) => service))].sort();

const parseBody = (text: string): unknown => {
  if (text === '') return undefined;
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
};

const isPage = (body: unknown): boolean => typeof body === 'string' && body.startsWith('<');

const textOf = (body: unknown): string => (typeof body === 'string' ? body : JSON.stringify(body ?? {}));

const pause = (delay: number): Promise<void> => new Promise((resolve) => setTimeout(resolve, delay));

/** One back end with a world of its own. */
export function createBackend(world: World = createWorld()): Backend {
  const faults = new Map<string, Fault[]>();
  const log: { entry: LoggedCall; size: number }[] = [];
  let sizeOfLog = 0;

  const takeFault = (service: string): Fault | undefined => {
    const waiting = faults.get(service);
    const fault = waiting?.[0];
    if (!waiting || !fault) return undefined;
    fault.times = (fault.times ?? 1) - 1;
    if (fault.times <= 0) waiting.shift();
    return fault;
  };

  const write = (service: string, request: Request, text = '', isUnlogged = false): LoggedCall => {
    const url = new URL(request.url);
    const entry: LoggedCall = {
      service,
      method: request.method,
      path: url.pathname,
      query: Object.fromEntries(url.searchParams),
      headers: Object.fromEntries(request.headers),
      body: parseBody(text),
      status: 'dropped',
      at: world.now(),
    };
    if (isUnlogged) return entry;
    log.push({ entry, size: text.length });
    sizeOfLog += text.length;
    while (log.length > LONGEST_LOG || sizeOfLog > MOST_BODY_CHARACTERS_IN_LOG)
      sizeOfLog -= log.shift()?.size ?? 0;
    return entry;
  };

  const serve = async (
    endpoint: Endpoint,
    request: Request,
    params: Record<string, string>,
  ): Promise<Response> => {
    const entry = write(endpoint.service, request, await request.text(), endpoint.isUnlogged);
    const { body } = entry;
    if (endpoint.logged) entry.body = endpoint.logged(body);
    const fault = takeFault(endpoint.service);
    if (fault?.delay) await pause(fault.delay);
    if (fault?.drop) throw new Dropped('The connection was dropped');
    const hasAnswer = fault && (fault.status !== undefined || fault.body !== undefined);
    const handle = async () => {
      try {
        return await endpoint.handle({
          request,
          params,
          query: new URL(request.url).searchParams,
          body,
          world,
        });
      } catch (error) {
        // Handlers take the types of a body on trust: a number where a name should be shows only in its use.
        const isMalformed = body !== undefined && error instanceof TypeError && !(error instanceof Dropped);
        if (!isMalformed) throw error;
        return answer(
          { channel: 'app', httpCode: 400, reason: 'MALFORMED_BODY', message: error.message },
          400,
        );
      }
    };
    if (hasAnswer && fault.isHandled) await handle();
    const response = hasAnswer
      ? new Response(fault.status === 204 ? null : textOf(fault.body), {
          status: fault.status ?? 200,
          headers: { 'Content-Type': isPage(fault.body) ? 'text/html' : 'application/json' },
        })
      : await handle();
    if (fault?.dropAfter) throw new Dropped('The connection was dropped after the call was handled');
    entry.status = response.status;
    return response;
  };

  const open = (response: Response): Response => {
    for (const [name, value] of Object.entries(CORS)) response.headers.set(name, value);
    return response;
  };

  // Some addresses are used with their last slash and some without.
  const app = new Hono({ strict: false });
  app.onError((error) => {
    throw error;
  });
  app.options('*', (context) =>
    context.body(null, 204, {
      ...CORS,
      'Access-Control-Allow-Headers': context.req.header('Access-Control-Request-Headers') ?? '*',
    }),
  );
  for (const endpoint of endpoints) {
    const path = `/${PATHS[endpoint.family]}${endpoint.path}`.replace(/\/$/, '');
    app.on(endpoint.method, path, async (context) =>
      open(await serve(endpoint, context.req.raw, context.req.param() as Record<string, string>)),
    );
  }
  app.notFound((context) => {
    write(UNKNOWN, context.req.raw).status = 404;
    return open(refuse(404, 'SERVICE_NOT_FOUND'));
  });

  return {
    fetch: async (request) => app.fetch(request),
    world,
    services,
    next: (service, fault) => {
      if (!services.includes(service))
        throw new Error(`There is no service "${service}", only: ${services.join(', ')}`);
      faults.set(service, [...(faults.get(service) ?? []), { ...fault }]);
    },
    calls: (service) =>
      log.map(({ entry }) => entry).filter((entry) => service === undefined || entry.service === service),
    reset: () => {
      faults.clear();
      log.length = 0;
      sizeOfLog = 0;
      world.reset();
    },
  };
}
