import { BASEURL } from '@/core/config/urls';
import { commonHeaders } from '@/core/requests/conventions';
import { isRefusal } from '@/core/requests/failure';
import { toSeamlessPath } from '@/core/requests/seamless';
import { isAnswerAbout } from '@/core/validation/expected';
import { isRecord, ValidationError } from '@/core/validation/recordSchema';
import { expectWhole, readReservation } from '../data/reservationCache';
import { FlightDetail } from '../model/FlightDetail';
import { fetchFLightDetail } from './fetchFLightDetail';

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

/**
 * Waits for a write whose answer names nothing of what was written, and then until that shows. `isThere` has the last
 * word and rejects where nobody can look: only then a yes of the service is enough.
 */
export async function untilShown(write: Promise<unknown>, isThere: () => Promise<boolean>): Promise<void> {
  let failure = await write.then(
    () => undefined,
    (thrown: unknown) => thrown,
  );
  // Somebody else may have written the same before. What a service has taken may show a moment later.
  const looks = isRefusal(failure) ? 1 : LOOKS;
  for (let look = 1; look <= looks; look += 1) {
    if (look > 1) await new Promise((resolve) => setTimeout(resolve, BETWEEN_LOOKS_MS));
    const found = await isThere().catch(() => undefined);
    if (found) return;
    if (found === undefined) break;
    failure ??= new Error('What was written does not show');
  }
  if (failure) throw failure;
}

/** `untilShown` for what the reservation itself shows. */
export const confirmed = (
  write: Promise<unknown>,
  { lastName, reservationCode }: FlightDetail,
  showsIt: (trip: FlightDetail) => boolean,
): Promise<void> =>
  untilShown(write, async () => {
    const names = { lastName, pnr: reservationCode };
    const record = expectWhole(await fetchFLightDetail(names), readReservation(names));
    return showsIt(new FlightDetail(record));
  });
