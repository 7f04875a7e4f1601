import { execFileSync } from 'node:child_process';
import { resolve } from 'node:path';
import { createBackend } from '@backend/backend';
import { ConfigManager } from '@/core/config/urls';
import { joinUrl } from '@/core/requests/http';
import { installTransport } from '@/platform/transport';
import { buyers } from './buyers';
import { irops } from './irops';
import { members } from './members';
import type { AnswerRow } from './row';
import { travellers } from './travellers';

// What each service may answer, in the words of the airline and not of our own back end. A new service needs its row.

const rows: Readonly<Record<string, AnswerRow>> = { ...members, ...buyers, ...travellers, ...irops };

type Declared = Parameters<typeof import('@/core/requests/service')['service']>[0];

const mockDeclared: Declared[] = [];
jest.mock('@/core/requests/service', () => {
  const { service } = jest.requireActual('@/core/requests/service');
  return {
    service: (record: Declared) => {
      mockDeclared.push(record);
      return service(record);
    },
  };
});

const files = execFileSync(
  'grep',
  ['-rlE', "(requests/s|bookingS)ervice'", 'src', '--include=*.ts', '--include=*.tsx'],
  {
    encoding: 'utf8',
  },
);
for (const file of files.trim().split('\n')) if (!/test/.test(file)) require(resolve(file));

const services = new Map<string, Declared[]>();
for (const record of mockDeclared) {
  const name = `${record.method} ${record.name}`;
  services.set(name, [...(services.get(name) ?? []), record]);
}

test('every service has its row, and every row its service', () => {
  expect({
    withoutRow: [...services.keys()].filter((name) => !rows[name]),
    withoutService: Object.keys(rows).filter((name) => !services.has(name)),
  }).toEqual({ withoutRow: [], withoutService: [] });
});

test('the back end has an endpoint for every service whose path is fixed', async () => {
  const backend = createBackend();
  for (const record of mockDeclared) {
    if (!('path' in record) || typeof record.path !== 'string') continue;
    const address = joinUrl(ConfigManager.getURL(record.family), record.path);
    // Without headers and body many refuse or throw, but the log has their name.
    await backend.fetch(new Request(address, { method: record.method })).catch(() => undefined);
  }
  expect(backend.calls('unknown').map(({ method, path }) => `${method} ${path}`)).toEqual([]);
});

const cases = [...services].flatMap(([name, records]) => {
  const row = rows[name];
  return row ? records.map((record) => [name, record, row] as const) : [];
});

/** Whether the service takes this body, sent with a success status, for a yes. */
async function takes(record: Declared, { headers, input }: AnswerRow, body: unknown): Promise<boolean> {
  const { service } = jest.requireActual<typeof import('@/core/requests/service')>('@/core/requests/service');
  const isFile = body instanceof Uint8Array;
  const content = isFile ? new Uint8Array(body) : typeof body === 'string' ? body : JSON.stringify(body);
  const restore = installTransport(
    async () =>
      new Response(content, {
        status: 200,
        headers: { 'Content-Type': isFile ? 'application/octet-stream' : 'application/json', ...headers },
      }),
  );
  try {
    const call = service({
      ...record,
      url: () => 'https://airline.invalid',
      query: undefined,
      headers: undefined,
      body: undefined,
      textBody: undefined,
      event: null,
    } as Declared);
    await call((input ?? {}) as never);
    return true;
  } catch {
    return false;
  } finally {
    restore();
  }
}

/** Which of these bodies it takes, asked one after the other: all calls share one transport. */
async function takenOf(record: Declared, row: AnswerRow, bodies: readonly unknown[]): Promise<unknown[]> {
  const taken: unknown[] = [];
  for (const body of bodies) if (await takes(record, row, body)) taken.push(body);
  return taken;
}

interface Steps {
  fields?: Record<string, { steps?: Steps }>;
  element?: { steps?: Steps };
}

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value) && !(value instanceof Uint8Array);

/** The same answer as another system may write it: null for what is absent, fields that nobody has heard of. */
function wordy(value: unknown, steps?: Steps): unknown {
  if (Array.isArray(value)) return value.map((item) => wordy(item, steps?.element?.steps));
  if (!isRecord(value) || !steps?.fields) return value;
  const absent = Object.keys(steps.fields).map((name) => [name, null] as const);
  const held = Object.entries(value).map(
    ([name, field]) => [name, wordy(field, steps.fields?.[name]?.steps)] as const,
  );
  return { ...Object.fromEntries([...absent, ...held]), aFieldOfTomorrow: { since: 2028 } };
}

/** The same answer with every number as a text. */
function spelt(value: unknown): unknown {
  if (typeof value === 'number') return String(value);
  if (Array.isArray(value)) return value.map(spelt);
  if (!isRecord(value)) return value;
  return Object.fromEntries(Object.entries(value).map(([name, field]) => [name, spelt(field)]));
}

/** Said beside a true answer, this changes nothing. */
const SUCCESS = { success: true, status: 'success', httpCode: 200 };

/** All that some services say when they have nothing to tell. */
const ECHO = { ...SUCCESS, errors: [], reservationCode: 'CKIN02', transactionId: 't1', warnings: null };

/** A no under a good status, as one service or another words it. */
const NOES = [
  { success: false },
  { success: 'false', reason: null },
  { status: 'unsuccess' },
  { status: 'error', errors: [] },
  { httpCode: 402 },
  { reason: 'PAYMENT_FAILED', channel: 'app' },
];

test.each(cases)('%s', async (_name, record, row) => {
  const { also = [], no, nor = [], takesText = false, yes } = row;
  const whole = wordy(yes, (record.expects as { steps?: Steps }).steps);
  const told = {
    yes: await takes(record, row, yes),
    'with nulls and unknown fields': await takes(record, row, whole),
    'with an empty list of errors': !isRecord(whole) || (await takes(record, row, { ...whole, errors: [] })),
    'with a word of success': !isRecord(whole) || (await takes(record, row, { ...SUCCESS, ...whole })),
    'with numbers as texts': await takes(record, row, spelt(yes)),
    also: await takenOf(record, row, also),
    'a plain OK':
      takesText === 'some' ? takesText : typeof yes !== 'string' && (await takes(record, row, 'OK')),
    'a page':
      typeof yes !== 'string' && (await takes(record, row, '<!DOCTYPE html><title>Soon back</title>')),
    no: await takenOf(record, row, [no, ...nor]),
    'an echo of the request': !(await takes(record, row, {})) || (await takes(record, row, ECHO)),
    // Whoever is content with an empty record has to know a no by its own words.
    'no in other words': (await takes(record, row, {})) ? await takenOf(record, row, NOES) : [],
  };
  expect(told).toEqual({
    yes: true,
    'with nulls and unknown fields': true,
    'with an empty list of errors': true,
    'with a word of success': true,
    'with numbers as texts': true,
    also,
    'a plain OK': takesText,
    'a page': false,
    'an echo of the request': true,
    no: [],
    'no in other words': [],
  });
});
