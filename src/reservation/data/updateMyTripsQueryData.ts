import { createNextState } from '@reduxjs/toolkit';
import { queryClient } from '@/core/cache/queryClient';
import type { ReservationRecord } from '../model/record';
import { noteWrite, withTold } from '../services/written';
import { FLIGHT_DETAIL, readReservations, renewTripList } from './reservationCache';

type Fields = Record<string, unknown>;

const isObject = (value: unknown): value is Fields => typeof value === 'object' && value !== null;

/** Lists are compared entry by entry, as long as those stand for the same flights and travellers. */
const isAbout = (one: Fields, other: Fields): boolean =>
  ['length', 'passengerNameNumber', 'segmentCode'].every((name) => one[name] === other[name]);

/** What the airline tells, with what was changed wherever it still tells the same as before that. */
function withChanges<Told>(told: Told, before: unknown, after: unknown): Told {
  if (before === after) return told;
  if (
    isObject(told) &&
    isObject(before) &&
    isObject(after) &&
    isAbout(told, before) &&
    isAbout(before, after)
  ) {
    const changed = Object.keys(after)
      .map((name) => [name, withChanges(told[name], before[name], after[name])] as const)
      .filter(([name, value]) => value !== told[name]);
    if (changed.length === 0) return told;
    return Object.assign(Array.isArray(told) ? [...told] : { ...told }, Object.fromEntries(changed)) as Told;
  }
  const [now, was, is] = [told, before, after].map((value) => JSON.stringify(value));
  // Seats and member numbers come with or without zeros in front.
  const plain = (text = '') => text.replace(/"0+/g, '"');
  return plain(now) === plain(was) && was !== is ? (after as Told) : told;
}

/** Travellers are only patched with what the airline has taken, which its own answers may show minutes later. */
const noteChanges = (
  before: Pick<ReservationRecord, 'passengers'>,
  after: ReservationRecord,
  until?: number,
): void => {
  let [told, shown] = [before.passengers, after.passengers];
  noteWrite({
    reservationCode: after.reservationCode,
    isTaken: true,
    ...(until && { until }),
    correct: (answer) => {
      const passengers = withChanges(answer.passengers, told, shown);
      if (passengers === answer.passengers) return undefined;
      // What the airline tells anew is its own from now on, also where it goes back to what it was.
      [told, shown] = [answer.passengers, passengers];
      return { ...answer, passengers };
    },
  });
};

/** The device has kept a trip that shows more than the airline did: it goes on doing so. */
export function takeOverWrites(trip: ReservationRecord): void {
  if (trip.told && Date.now() < trip.told.until) noteChanges(trip.told, trip, trip.told.until);
}

type Recipe = (trips: Record<string, ReservationRecord>) => void;

/**
 * The store action that patches cached reservations in place: the recipe gets them by reservation code and changes
 * what it likes. Trips that it leaves alone stay the very same records. Endpoint and argument are there to read like
 * the patch of any other request cache; reservations are held in one place only.
 */
export const updateMyTripsQueryData =
  (_endpoint: 'getFlightDetail', _argument: null, recipe: Recipe) => (): void => {
    const trips = Object.fromEntries(readReservations().map((record) => [record.reservationCode, record]));
    const patched = createNextState(trips, (draft) => {
      recipe(draft);
    });
    if (patched === trips) return;

    for (const { queryKey, state } of queryClient.getQueryCache().findAll({ queryKey: [FLIGHT_DETAIL] })) {
      const { lastName = '', reservationCode = '' } = (state.data ?? {}) as Partial<ReservationRecord>;
      const record = patched[reservationCode];
      if (!record || record === trips[reservationCode]) continue;
      const before = trips[reservationCode] ?? record;
      const isWritten = before.passengers !== record.passengers;
      if (isWritten) noteChanges(before, record);
      // A patch is no news from the airline: the next fetch is due when it was.
      queryClient.setQueryData(
        queryKey,
        { ...(isWritten ? withTold(record, before) : record), lastName },
        { updatedAt: state.dataUpdatedAt },
      );
    }
    renewTripList();
  };
