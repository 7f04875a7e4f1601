/** @jest-environment node */
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { createBackend } from './backend';
import { reservationOf } from './reservations/reservations';
import { createApp } from './serve';
import { Dropped } from './service';

/**
 * With every field left out, the call is a GET from this machine, under its own host name and
 * without an origin.
 */
interface Caller {
  from?: string;
  headers?: Record<string, string>;
  /**
   * Its presence alone makes the call a POST, even when it is empty.
   */
  body?: string;
}

/**
 * The second argument of `fetch` stands where the Node server would pass its bindings; the
 * caller's address comes from that socket and not from a header. The caller's own headers come
 * last, so that a case can replace `Host`.
 */
const ask = (app: ReturnType<typeof createApp>, path: string, { body, from, headers }: Caller = {}) =>
  app.fetch(
    new Request(`http://localhost:8080${path}`, {
      method: body === undefined ? 'GET' : 'POST',
      headers: { Host: 'localhost:8080', ...headers },
      body,
    }),
    { incoming: { socket: { remoteAddress: from ?? '127.0.0.1' } } },
  );

// Address, origin and host must each be local. The second case has the loopback address in its
// IPv6-mapped form; each refused case departs from the defaults in one point only.
test.each<[string, Caller, number]>([
  ['a command on this machine', {}, 200],
  ['the app’s own page', { from: '::ffff:127.0.0.1', headers: { Origin: 'http://localhost:8080' } }, 200],
  ['a phone in the network', { from: '192.168.1.20' }, 403],
  ['a foreign page', { headers: { Origin: 'https://localhost.example.com' } }, 403],
  ['a page without an origin', { headers: { Origin: 'null' } }, 403],
  ['a foreign name that points here', { headers: { Host: 'example.com:8080' } }, 403],
])('whether the controls answer %s', async (_who, caller, status) => {
  const app = createApp();
  expect((await ask(app, '/control', caller)).status).toBe(status);
  // The body turns this into a POST, so reading and changing are held to the same rule.
  expect((await ask(app, '/control/reset', { ...caller, body: '{}' })).status).toBe(status);
});

const UPDATE = '/api/mytrips/tc/reservation/update/pnr';

const newAddress = JSON.stringify({
  operation: 'CREATE',
  reservationCode: 'CKIN02',
  passengers: [{ passengerNameNumber: '01.01', email: 'new@example.com' }],
});

test('the log that is served shows where a secret was sent, and never the secret', async () => {
  const app = createApp();
  const body = JSON.stringify({ password: 'hunter22', card: { number: '4111111111111111', cvc: '987' } });
  await ask(app, `${UPDATE}?otp=654321`, { headers: { token: 'abcdef', channel: 'app' }, body });
  // This body is not JSON and has no fields to mask one by one, so the log replaces it whole.
  await ask(app, UPDATE, { body: 'client_id=app&client_secret=abcdef' });

  // The array must match in length, so reading the log adds no entry of its own. Extra fields
  // within an entry are ignored.
  expect(await (await ask(app, '/control/calls')).json()).toMatchObject([
    {
      query: { otp: '*' },
      headers: { token: '*', channel: 'app' },
      body: { password: '*', card: { number: '*', cvc: '*' } },
    },
    { body: '*' },
  ]);
});

test('a huge body is refused before it is read', async () => {
  const backend = createBackend();
  const response = await ask(createApp({ backend }), UPDATE, { body: 'x'.repeat(1_000_000) });
  expect(response.status).toBe(413);
  // The empty log shows that the request was stopped before the back end.
  expect(backend.calls()).toEqual([]);
});

// The address tells the two faults apart: `drop` loses the request before the write, `dropAfter`
// loses only the answer.
test.each([
  [{ drop: true }, 'ana@example.com'],
  [{ dropAfter: true }, 'new@example.com'],
])('a write under %j has no answer and leaves %s', async (fault, email) => {
  const backend = createBackend();
  backend.next('updateReservation', fault);
  // Goes to the back end directly: the app would catch `Dropped` and break off a connection that
  // `ask` does not supply.
  const request = new Request(`http://localhost${UPDATE}`, { method: 'POST', body: newAddress });
  await expect(backend.fetch(request)).rejects.toBeInstanceOf(Dropped);
  expect(reservationOf('CKIN02', backend.world)?.passengers[0]?.passengerInfo.emails).toEqual([email]);
});

test('the page runs only its own scripts and stands in no frame', async () => {
  const staticRoot = mkdtempSync(join(tmpdir(), 'page-'));
  writeFileSync(join(staticRoot, 'index.html'), '<script>start()</script>');
  const { headers } = await ask(createApp({ staticRoot }), '/trips');
  // Removed before the assertions, so that a failing one leaves no folder behind.
  rmSync(staticRoot, { recursive: true });

  // The hash admits the inline script of the page. The semicolon right after it shows that the
  // directive allows no further source.
  expect(headers.get('Content-Security-Policy')).toMatch(/script-src 'self' 'sha256-[^' ]+';/);
  expect(headers.get('Content-Security-Policy')).toContain("frame-ancestors 'none'");
  expect(headers.get('X-Frame-Options')).toBe('DENY');
});
