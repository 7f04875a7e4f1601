import { cmsSchema } from '../cms/fares/fareConfiguration';
import { isRecord } from '../validation/recordSchema';
import type { Owner } from './owners';

interface StoredQuery {
  of: Owner | 'nobody';
  /** Whether what comes back from the device is still such an answer; one that is not is fetched anew. */
  isWhole: (data: unknown) => boolean;
  /** Can be fetched again at any time, and is the first to go when the device is full. */
  isFromCms?: boolean;
}

const tableOf = (isEntry: (entry: unknown) => boolean) => (data: unknown) =>
  isRecord(data) && Object.values(data).every(isEntry);

const isText = (value: unknown): boolean => typeof value === 'string';

/** What the screens read of a status as a text. The first releases kept it as it came, a gate as a number too. */
const STATUS_TEXTS = /^(status|boarding(Gate|Terminal|Time)|(estimated|original)\w+Time)$/;

const isStatus = (entry: unknown): boolean =>
  isRecord(entry) &&
  Object.entries(entry).every(([name, value]) => !STATUS_TEXTS.test(name) || isText(value ?? ''));

const isAirport = (entry: unknown): boolean =>
  isRecord(entry) &&
  [entry.code, entry.city, entry.country ?? '', entry.airportName ?? '', entry.image ?? ''].every(isText);

/**
 * The answers that the device may keep, by the first element of their query key; they stay until somebody removes
 * them. Keys are written too, so a key with a session pair, a token or a card number never belongs here.
 */
export const STORED_QUERIES: ReadonlyMap<unknown, StoredQuery> = new Map<unknown, StoredQuery>([
  [
    'flightDetail',
    { of: 'trip', isWhole: (data) => isRecord(data) && [data.reservationCode, data.lastName].every(isText) },
  ],
  ['flightStatus', { of: 'trip', isWhole: tableOf(isStatus) }],
  ['confirmPassengers', { of: 'trip', isWhole: (data) => isRecord(data) && Array.isArray(data.passengers) }],
  [
    'airports',
    { of: 'nobody', isFromCms: true, isWhole: tableOf((airport) => !airport || isAirport(airport)) },
  ],
  ['languageBundles', { of: 'nobody', isFromCms: true, isWhole: tableOf(isText) }],
  ['storefront', { of: 'nobody', isFromCms: true, isWhole: isRecord }],
  ['brandedfaresConfig', { of: 'nobody', isFromCms: true, isWhole: (data) => cmsSchema.isValidSync([data]) }],
  ['homeHero', { of: 'member', isFromCms: true, isWhole: isRecord }],
]);

/** Whether an entry of the query cache is written to the device. One whose refresh failed still has its last answer. */
export const shouldDehydrateQuery = (query: {
  queryKey: readonly unknown[];
  state: { data?: unknown };
}): boolean => query.state.data !== undefined && STORED_QUERIES.has(query.queryKey[0]);
