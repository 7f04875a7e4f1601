import type { Query, QueryKey } from '@tanstack/react-query';
import { hashKey } from '@tanstack/react-query';
import { CONFIRM_PASSENGERS } from '@/checkin/store/checkinKeys';
import { queryClient } from '@/core/cache/queryClient';
import { STORED_QUERIES, shouldDehydrateQuery } from '@/core/cache/storedQueries';
import { afterPayment, isInPayment } from '@/core/navigation/paymentFlow';
import { storage, subscribeOtherWindows } from '@/platform/storage';
import { removeTripFromDevice } from '@/reservation/data/removing/removeTrips';
import {
  FLIGHT_DETAIL,
  keyOf,
  readReservations,
  renewTripList,
  takeOverCharge,
  withCharge,
} from '@/reservation/data/reservationCache';
import { takeOverWrites } from '@/reservation/data/updateMyTripsQueryData';
import type { ReservationRecord } from '@/reservation/model/record';
import { toStoredReservation } from '@/reservation/model/storedReservation';
import { createWriter, entryText, isOfLaterVersion, PREFIX, readEntry } from './deviceEntries';

interface StoredAnswer {
  queryKey: QueryKey;
  data: unknown;
  updatedAt: number;
}

/** The first releases wrote the whole cache under this key. */
const WHOLE_CACHE = 'queries';

const cache = queryClient.getQueryCache();

const placeOf = (queryKey: QueryKey): string =>
  (STORED_QUERIES.get(queryKey[0])?.isFromCms ? PREFIX.cms : PREFIX.query) + hashKey(queryKey);

const isPlace = (key: string): boolean => key.startsWith(PREFIX.query) || key.startsWith(PREFIX.cms);

const tripOf = ({ queryKey, data }: StoredAnswer): ReservationRecord | undefined =>
  queryKey[0] === FLIGHT_DETAIL ? (data as ReservationRecord) : undefined;

/** An answer as the device may hold it; nothing for one that is damaged or may not be there. */
function toStored({ queryKey, data, updatedAt }: Record<string, unknown> = {}): StoredAnswer | undefined {
  if (!Array.isArray(queryKey) || !STORED_QUERIES.get(queryKey[0])?.isWhole(data)) return undefined;
  if (queryKey[0] !== FLIGHT_DETAIL)
    return { queryKey, data, updatedAt: Math.min(Number(updatedAt) || 0, Date.now()) };
  // A stored trip lacks its document numbers, so it never counts as fresh.
  const trip = toStoredReservation(data as ReservationRecord);
  return { queryKey: keyOf(trip), data: trip, updatedAt: 0 };
}

/** The answers of a cache that was written as a whole; of a trip that it held twice, the newer. */
function answersOfWholeCache(text: string): StoredAnswer[] {
  const { queries } = (readEntry(text)?.clientState ?? {}) as { queries?: unknown };
  const answers = (Array.isArray(queries) ? queries : [])
    .map((query) => ({ queryKey: query?.queryKey, ...query?.state, updatedAt: query?.state?.dataUpdatedAt }))
    .sort((one, other) => one.updatedAt - other.updatedAt || 0)
    .flatMap((answer) => toStored(answer) ?? []);
  const nameOf = (answer: StoredAnswer) => tripOf(answer)?.reservationCode ?? placeOf(answer.queryKey);
  return [...new Map(answers.map((answer) => [nameOf(answer), answer])).values()];
}

/** Puts an answer into the cache, unless one is there that it has no news of. It is not written back. */
function takeOver({ queryKey, data, updatedAt }: StoredAnswer, isNews = false): void {
  const query = cache.build(queryClient, { queryKey });
  if (query.state.data !== undefined && !isNews) return;
  const told = queryKey[0] === FLIGHT_DETAIL ? withCharge(data as ReservationRecord) : data;
  query.setState({ data: told, dataUpdatedAt: updatedAt, status: 'success', error: null });
}

/**
 * Brings back the answers that the device has kept, and from then on writes each as soon as it changes: a page that
 * is closed or reloaded waits for nobody.
 */
export function persistQueries(): { restored: Promise<void>; stop: () => void } {
  const { write, remove } = createWriter(storage, {
    title: 'GENERAL_STORAGE_TRIPS_TITLE',
    message: 'GENERAL_STORAGE_TRIPS_DESC',
  });
  /** The places that this window has filled or read; an empty query must not clear that of another window. */
  const filled = new Set<string>();

  function restore(answer: StoredAnswer, isNews?: boolean): void {
    takeOver(answer, isNews);
    filled.add(placeOf(answer.queryKey));
  }

  function keep({ queryKey, state }: Query): void {
    const answer = toStored({ queryKey, data: state.data, updatedAt: state.dataUpdatedAt });
    if (!answer) return;
    filled.add(placeOf(queryKey));
    write(placeOf(queryKey), entryText(answer));
  }

  async function restorePlace(key: string): Promise<void> {
    const text = await storage.getItem(key);
    const entry = readEntry(text);
    const answer = toStored(entry);
    if (answer && placeOf(answer.queryKey) === key) {
      const trip = tripOf(answer);
      if (trip) {
        takeOverWrites(trip);
        takeOverCharge(entry?.data as ReservationRecord);
      }
      restore(answer);
    } else if (!isOfLaterVersion(text)) await remove(key);
  }

  async function takeWholeCacheApart(): Promise<void> {
    const answers = answersOfWholeCache((await storage.getItem(WHOLE_CACHE)) ?? '');
    const moved = answers.filter(({ queryKey }) => !filled.has(placeOf(queryKey)));
    for (const answer of moved) restore(answer);
    const entries = moved.map((answer) => [placeOf(answer.queryKey), entryText(answer)] as const);
    // The old entry goes only once its trips are safe; what finds no room beside it is written in its place.
    const results = await Promise.allSettled(entries.map((entry) => storage.setItem(...entry)));
    await remove(WHOLE_CACHE);
    for (const [index, entry] of entries.entries())
      if (results[index]?.status === 'rejected') write(...entry);
  }

  async function restoreAll(): Promise<void> {
    const keys = await storage.getAllKeys();
    await Promise.allSettled(keys.filter(isPlace).map(restorePlace));
    if (keys.includes(WHOLE_CACHE)) await takeWholeCacheApart();
  }

  /** The trip's coupons say as well who is checked in, so it is asked for anew. */
  function followCheckin(answer: StoredAnswer, isUndone: boolean): void {
    const { queryKey } = answer;
    if (isUndone) {
      filled.delete(placeOf(queryKey));
      queryClient.removeQueries({ queryKey, exact: true });
    } else restore(answer, true);
    for (const held of readReservations())
      if (held.reservationCode === queryKey[1]) queryClient.invalidateQueries({ queryKey: keyOf(held) });
  }

  /** Trips and check-ins that another window of the browser adds or removes come and go here too. */
  function followWindow(key: string, written: string | null, before: string | null): void {
    const answer = toStored(readEntry(written ?? before));
    if (answer?.queryKey[0] === CONFIRM_PASSENGERS) followCheckin(answer, written === null);
    const trip = answer && tripOf(answer);
    if (!answer || !trip) return;
    if (written !== null) restore(answer);
    else if (filled.delete(key)) {
      const copies = readReservations().filter((held) => held.reservationCode === trip.reservationCode);
      // A trip that was added again under another last name stays. The other window has told the member's account.
      if (copies.length > 1) queryClient.removeQueries({ queryKey: answer.queryKey });
      // What is being paid for here stays, as a new booking does: its buyer goes on to it.
      else if (!isInPayment(trip.reservationCode))
        afterPayment(() => void removeTripFromDevice(trip.reservationCode));
    }
    renewTripList();
  }

  for (const query of cache.getAll()) keep(query);
  const stopWriting = cache.subscribe((event) => {
    const { query, type } = event;
    if (!STORED_QUERIES.has(query.queryKey[0])) return;
    if (type === 'updated' && event.action.type === 'success') keep(query);
    else if (type === 'removed' || (type === 'updated' && !shouldDehydrateQuery(query))) {
      if (filled.delete(placeOf(query.queryKey))) remove(placeOf(query.queryKey));
    }
  });
  const stopFollowing = subscribeOtherWindows(PREFIX.query, followWindow);

  return {
    restored: restoreAll().catch((error) => console.warn('The device gave back no trips', error)),
    stop: () => {
      stopWriting();
      stopFollowing();
    },
  };
}
