import { createHash } from 'node:crypto';
import type { HttpBindings } from '@hono/node-server';
import type { MiddlewareHandler } from 'hono';
import { bodyLimit } from 'hono/body-limit';
import { refuse } from './service';

/** Bytes; several times the longest body that the app sends. */
const LONGEST_BODY = 256 * 1024;

export const boundedBodies = bodyLimit({
  maxSize: LONGEST_BODY,
  onError: () => refuse(413, 'BODY_TOO_LARGE'),
});

const LOOPBACK = /^(?:::1|(?:::ffff:)?127(?:\.\d+){3})$/;
const LOCAL_HOST = /^(?:localhost|127(?:\.\d+){3}|\[::1\])(?::\d+)?$/;

/**
 * Only for whoever sits at this machine. The address alone does not tell: a foreign page in their browser calls from
 * it too, with its own origin or under a host name of its own that it has pointed here.
 */
export const thisMachineOnly: MiddlewareHandler<{ Bindings: HttpBindings }> = async (context, next) => {
  const origin = context.req.header('Origin');
  const isLocal =
    LOOPBACK.test(context.env.incoming.socket.remoteAddress ?? '') &&
    LOCAL_HOST.test(context.req.header('Host') ?? '') &&
    (origin === undefined || LOCAL_HOST.test(origin.replace(/^https?:\/\//, '')));
  return isLocal ? next() : refuse(403, 'NOT_FROM_THIS_MACHINE');
};

/** Where the settings of the build send the app, beside this server. */
const originsOfSettings = (): string[] =>
  Object.entries(process.env).flatMap(([name, value = '']) =>
    name.startsWith('EXPO_PUBLIC_') && /^https?:/.test(value) && URL.canParse(value)
      ? new URL(value).origin
      : [],
  );

/** The content security policy of the app's page: its own scripts, and calls to its own services. */
export function policyOf(page: string): string {
  const inlineScripts = [...page.matchAll(/<script>([\s\S]*?)<\/script>/g)].map(
    ([, script = '']) => `'sha256-${createHash('sha256').update(script).digest('base64')}'`,
  );
  const services = ["'self'", ...new Set(originsOfSettings())].join(' ');
  return [
    "default-src 'self'",
    ["script-src 'self'", ...inlineScripts].join(' '),
    // Components write their styles into the page.
    "style-src 'self' 'unsafe-inline'",
    `img-src ${services} data: blob:`,
    `connect-src ${services}`,
    "object-src 'none'",
    "base-uri 'none'",
    "form-action 'self'",
    "frame-ancestors 'none'",
  ].join('; ');
}
