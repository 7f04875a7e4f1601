import type { BaseQueryFn } from '@reduxjs/toolkit/query/react';
import { createApi } from '@reduxjs/toolkit/query/react';
import type { BaseUrl } from '../config/urls';
import { ConfigManager } from '../config/urls';
import { joinStore } from '../store/joinStore';
import { getUserAgent } from './conventions';
import { toFailure } from './failure';
import type { Method, QueryValues } from './http';
import { exchange, joinUrl, toQuery } from './http';
import { toSeamlessPath } from './seamless';

type HeaderTable = Record<string, string | undefined>;

/** What an endpoint asks its shell to send: a path, or a path with method, headers, query and body. */
interface ShellRequestRecord {
  url: string;
  method?: Method;
  headers?: HeaderTable;
  params?: QueryValues;
  body?: unknown;
}

export type ShellRequest = string | ShellRequestRecord;

interface ShellError {
  status: number | 'FETCH_ERROR' | 'PARSING_ERROR';
  data: unknown;
}

type ShellQuery = BaseQueryFn<ShellRequest, unknown, ShellError>;

interface ShellRow {
  family: BaseUrl;
  prefix?: string;
  headers?: () => Record<string, string>;
}

const userAgent = (): Record<string, string> => ({ 'User-Agent': getUserAgent() });

/** The airports and flight-status services know the app by this id; it belongs to no booking. */
const FIXED_TRANSACTION_ID =
  process.env.EXPO_PUBLIC_FIXED_TRANSACTION_ID || '00000000-0000-4000-8000-00000000000';

const JSON_BODY = { 'Content-Type': 'application/json' };
const json = { Accept: 'application/json', ...JSON_BODY };

const flightStatusShell: ShellRow = { family: 'CHECKIN', prefix: 'rc/flightstatus/v1/' };

/** Request caches by state key. Features inject the endpoints. */
const SHELLS = {
  aircraftTypes: { family: 'CMS_URL' },
  amenities: { family: 'MYTRIPS' },
  ancillaries: { family: 'ANCILLARIES' },
  ancillariesUpdate: { family: 'ANCILLARIES' },
  airportsInfo: {
    family: 'MYTRIPS',
    prefix: 'tb/airportsinfo/',
    headers: () => ({ ...json, channel: 'app', 'x-transactionId': FIXED_TRANSACTION_ID }),
  },
  getBalance: { family: 'LOYALTY', headers: userAgent },
  cobrandCard: { family: 'PROFILE' },
  cmsCalls: { family: 'CMS_URL' },
  digitalCard: { family: 'PROFILE' },
  flightTracker: {
    ...flightStatusShell,
    headers: () => ({
      ...json,
      ...userAgent(),
      flow: 'CHECKIN',
      channel: 'app',
      'x-transaction-id': FIXED_TRANSACTION_ID,
    }),
  },
  flightStatus: flightStatusShell,
  getSeatmap: { family: 'ANCILLARIES' },
  myTrips: { family: 'MYTRIPS', prefix: 'tc/reservation/' },
  paymentMethods: { family: 'PROFILE', headers: userAgent },
  profile: { family: 'PROFILE' },
  profileRewardsActivity: { family: 'PROFILE' },
  profileSessionID: { family: 'PROFILE' },
  profileSessionToken: { family: 'PROFILE' },
  profileRemoveToken: { family: 'PROFILE' },
  profileData: { family: 'PROFILE' },
  profileEnrollment: { family: 'PROFILE' },
  profileOtpCode: { family: 'PROFILE' },
  profileTracker: { family: 'PROFILE' },
  recoverAccount: { family: 'PROFILE' },
  recoverPassword: { family: 'PROFILE' },
  seatSelection: { family: 'ANCILLARIES' },
  payments: { family: 'PAYMENTS' },
  rollBackBags: { family: 'ANCILLARIES' },
  searchPnrLogin: { family: 'MYTRIPS' },
  benefits: { family: 'MYTRIPS' },
  benefitsCore: { family: 'PROFILE' },
  appleWalletApi: { family: 'PROFILE' },
  androidWalletApi: { family: 'PROFILE' },
  flightCentral: { family: 'PROFILE' },
} satisfies Record<string, ShellRow>;

type ShellKey = keyof typeof SHELLS;

/** A later table wins, however it spells the name: two spellings would go out as one header with both values. */
const mergeHeaders = (...tables: (HeaderTable | undefined)[]): HeaderTable =>
  Object.fromEntries(
    tables
      .flatMap((table) => Object.entries(table ?? {}))
      .map(([name, value]) => [name.toLowerCase(), value]),
  );

/** The request function of a shell: base address, fixed headers, then what the endpoint asks for. */
const shellQuery =
  (row: ShellRow): ShellQuery =>
  async (request) => {
    const {
      url,
      method = 'GET',
      headers,
      params,
      body,
    } = typeof request === 'string' ? { url: request } : request;
    const base = ConfigManager.getURL(row.family) + (row.prefix ?? '');
    const reply = await exchange({
      method,
      url: joinUrl(base, url) + toQuery(params ?? {}),
      headers: mergeHeaders(body === undefined ? undefined : JSON_BODY, row.headers?.(), headers),
      body,
    });
    if (reply.ok && !reply.isUnreadable) return { data: reply.body ?? null };
    const status = reply.status ?? 'FETCH_ERROR';
    return {
      error: {
        status: reply.ok ? 'PARSING_ERROR' : status,
        data: reply.body ?? toFailure(reply).message,
      },
    };
  };

/** The request function of the trips shell, whose paths follow the seamless flag from one request to the next. */
export const dynamicBaseQuery: ShellQuery = async (request, api, extraOptions) =>
  shellQuery(SHELLS.myTrips)(await toSeamlessPath(request), api, extraOptions);

const createShell = <Key extends ShellKey>(key: Key) =>
  createApi({
    reducerPath: key,
    baseQuery: key === 'myTrips' ? dynamicBaseQuery : shellQuery(SHELLS[key]),
    endpoints: () => ({}),
  });

type Shell<Key extends ShellKey> = ReturnType<typeof createShell<Key>>;

/** What the request caches hold, for those that are in the store already. */
export type ShellStates = { [Key in ShellKey]: ReturnType<Shell<Key>['reducer']> };

const made = new Map<ShellKey, unknown>();

/**
 * The request cache with this state key, for features to inject their endpoints into. It is made and joins the store
 * when the first of them asks for it: all caches together would hold up the start of the app.
 */
export function getShell<Key extends ShellKey>(key: Key): Shell<Key> {
  const known = made.get(key) as Shell<Key> | undefined;
  if (known) return known;
  const shell = createShell(key);
  made.set(key, shell);
  joinStore(shell);
  return shell;
}
