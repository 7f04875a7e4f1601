import { queryClient } from '@/core/cache/queryClient';
import { BASEURL } from '@/core/config/urls';
import { commonHeaders } from '@/core/requests/conventions';
import { isRefusal } from '@/core/requests/failure';
import { toSeamlessPath } from '@/core/requests/seamless';
import { isAnswerAbout } from '@/core/validation/expected';
import { recordsOf } from '@/core/validation/recordModel';
import { isRecord, ValidationError } from '@/core/validation/recordSchema';
import { expectWhole, keyOf, readReservation, storeReservation } from '../data/reservationCache';
import { FlightDetail } from '../model/FlightDetail';
import type { PassengerRecord, ReservationRecord } from '../model/record';
import { fetchFLightDetail } from './fetchFLightDetail';
import { noteWrite, withTold, written } from './written';

interface Update {
  transactionId: string;
}

/**
 * For a write of which the reservation tells whether it was done. Takes a yes that adds nothing: no answer at all, an
 * empty record, "OK". Anything else may as well be a no, as {"result":"KO"} is.
 */
export const aPlainYes = {
  takesText: true,
  validateSync(answer: unknown): Record<string, unknown> {
    const told = isRecord(answer) ? answer : { answer };
    if (!isAnswerAbout(told, ['success'])) throw new ValidationError(['the answer says more than yes']);
    return told;
  },
} as const;

/** What every service shares that writes into a reservation; they differ in what they write. */
export const reservationUpdate = {
  family: BASEURL.MYTRIPS,
  method: 'POST',
  path: async () => `tc/reservation/${await toSeamlessPath('update/pnr')}`,
  headers: ({ transactionId }: Update) => ({ ...commonHeaders(), 'x-transactionId': transactionId }),
  body: ({ transactionId: _inTheHeaders, ...body }: Update) => body,
  expects: aPlainYes,
} as const;

const LOOKS = 3;
const BETWEEN_LOOKS_MS = 2000;
/** Nobody is kept waiting for longer by a reservation that can't be read. */
const MOST_MS = 12_000;

const pause = (duration: number): Promise<undefined> =>
  new Promise((resolve) => setTimeout(() => resolve(undefined), duration));

/** What is asked for after a write: nothing where that fails or takes long, as the write itself has neither failed nor to wait. */
export const soon = <Answer>(answer: Promise<Answer>): Promise<Answer | undefined> =>
  Promise.race([answer.catch(() => undefined), pause(MOST_MS)]);

async function lookFor(isThere: () => Promise<boolean>, looks: number): Promise<boolean> {
  const isFound = await isThere();
  if (isFound || looks === 1) return isFound;
  await pause(BETWEEN_LOOKS_MS);
  return lookFor(isThere, looks - 1);
}

interface Write {
  trip: Pick<FlightDetail, 'lastName' | 'reservationCode'>;
  /** Names what of the trip it changes: the next write of that takes the place of this one. */
  changes: string;
  /** What it changes that into, where there are several ways. */
  into?: string;
  send: () => Promise<unknown>;
  /** Whether the trip has it. */
  shows: (trip: FlightDetail) => boolean;
  /** Writes it into a passenger, for as long as the airline's own answers don't have it. */
  put?: (passenger: PassengerRecord) => PassengerRecord;
  /** Doing it twice does no harm, so a next try needs no look before it. */
  isHarmlessTwice?: boolean;
  /** Where something else than the trip tells whether it was done. */
  isThere?: () => Promise<boolean>;
}

/** The last write of the same into a reservation, unless that shows it or should by now. */
const lastWrite = (reservationCode: string, changes: string) =>
  [...written.read()]
    .filter((write) => write.reservationCode === reservationCode && write.changes === changes)
    .filter(({ until }) => Date.now() < until)
    .at(-1);

/** Whether the airline has taken such a write, though the trip may not show it yet. */
export function useIsTaken({ reservationCode }: FlightDetail, changes: string): boolean {
  written.useValue();
  return lastWrite(reservationCode, changes)?.isTaken === true;
}

/** Whether something was sent for the trip of which nobody knows if it was done. */
export const isUnclear = (reservationCode: string): boolean =>
  [...written.read()].some(
    (write) => write.reservationCode === reservationCode && !write.isTaken && Date.now() < write.until,
  );

const withPut = (record: ReservationRecord, put: NonNullable<Write['put']>): ReservationRecord => ({
  ...record,
  passengers: recordsOf<PassengerRecord>(record.passengers).map(put),
});

const remember = ({ changes, into, put, shows, trip }: Write, isTaken: boolean): void =>
  noteWrite({
    reservationCode: trip.reservationCode,
    changes,
    into,
    isTaken,
    correct: (answer) => {
      if (shows(new FlightDetail(answer))) return undefined;
      return isTaken && put ? withPut(answer, put) : answer;
    },
  });

const NOBODY_KNOWS = 'Nobody knows whether it was written before';

/**
 * Writes into a reservation. A yes is one at once, however late that shows it: until then the app shows it by itself, and
 * the same is not written again. After any other answer the reservation tells, and where it doesn't show it either,
 * nobody knows: this rejects, and the next try looks before it writes what must not be there twice.
 */
export async function confirmed(write: Write): Promise<void> {
  const { changes, into, isHarmlessTwice = false, put, send, shows, trip } = write;
  const names = { lastName: trip.lastName, pnr: trip.reservationCode };
  const look = async (): Promise<boolean> =>
    shows(new FlightDetail(expectWhole(await fetchFLightDetail(names), readReservation(names))));
  const { isThere = look } = write;

  const last = lastWrite(trip.reservationCode, changes);
  const before = last?.into === into ? last : undefined;
  if (before?.isTaken) return;
  const isDone = before && !isHarmlessTwice && (await soon(isThere()));
  if (before && isDone === undefined) throw new Error(NOBODY_KNOWS);
  if (!isDone)
    await send().catch(async (failure: unknown) => {
      // Somebody else may have written the same before.
      const isNo = isRefusal(failure);
      if (!isNo) remember(write, false);
      const isFound = await soon(lookFor(isThere, isNo ? 1 : LOOKS));
      // The second of the same may be refused because the first was taken.
      if (before && isFound === undefined) throw new Error(NOBODY_KNOWS);
      if (!isFound) throw failure;
    });
  remember(write, true);

  const held = readReservation(names);
  if (!held) return;
  if (put && !shows(new FlightDetail(held))) void storeReservation(withTold(withPut(held, put), held));
  void queryClient.invalidateQueries({ queryKey: keyOf(held) });
}
