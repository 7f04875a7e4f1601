import { ServiceFailure } from '@/core/requests/failure';
import { getStore, readState } from '@/core/store/access';
import { transformAccountNumber } from '@/member/session/accountNumber';
import { readMemberSession } from '@/member/session/memberSession';
import { fetchFLightDetail } from '../../services/fetchFLightDetail';
import { pendingRemovalsOf } from '../../store/deletePNRCacheSlice';
import { rememberRemoval, removedAt } from '../../store/removedTripsSlice';
import { keepReservation } from '../adding/useMutationFlightDetail';
import { readReservations, renewTripList } from '../reservationCache';

/** A trip of the member that one of the lists names. */
export interface FoundTrip {
  reservationCode: string;
  lastName: string;
  /** Only removals after this moment count; an older one has been overtaken by the member saving the trip again. */
  since: number;
  isPast: boolean;
}

interface Recovery {
  recovered: number;
  failed: number;
}

/** So many at a time: a long list must not choke a phone in a queue. */
const AT_ONCE = 4;

const isGone = (error: unknown): boolean => error instanceof ServiceFailure && error.status === 404;

/** Leaves out what the app holds already, what the member has removed, and every second mention. */
function selectMissing(found: readonly FoundTrip[], accountNumber: string): FoundTrip[] {
  const { deletePNRCacheSlice, removedTrips } = readState();
  const known = new Set([
    ...readReservations().map(({ reservationCode }) => reservationCode),
    ...pendingRemovalsOf(deletePNRCacheSlice, accountNumber),
  ]);
  return found.filter(({ reservationCode, since }) => {
    if (known.has(reservationCode)) return false;
    if (removedAt(removedTrips, { accountNumber, reservationCode }) > since) return false;
    known.add(reservationCode);
    return true;
  });
}

/** Fetches the member's trips that are missing in the trip list; done when the list shows them. */
export async function recoverTrips(found: readonly FoundTrip[], member: string): Promise<Recovery> {
  const accountNumber = transformAccountNumber(member);
  const result: Recovery = { recovered: 0, failed: 0 };
  // Who has logged out meanwhile leaves no trips to the next one on the phone.
  const isLoggedIn = (): boolean => readMemberSession()?.accountNumber === member;

  const recover = async ({ isPast, lastName, reservationCode }: FoundTrip): Promise<void> => {
    try {
      const names = { lastName, pnr: reservationCode };
      const record = await fetchFLightDetail({ ...names, isAdded: true, isFrom: 'recovery' });
      if (!isLoggedIn()) return;
      keepReservation(record);
      result.recovered += 1;
    } catch (error) {
      // The airline forgets a flown trip after a while; asking again at each login would not bring it back.
      if (isPast && isGone(error)) getStore().dispatch(rememberRemoval({ accountNumber, reservationCode }));
      else result.failed += 1;
    }
  };

  const missing = selectMissing(found, accountNumber);
  for (let start = 0; start < missing.length && isLoggedIn(); start += AT_ONCE) {
    await Promise.all(missing.slice(start, start + AT_ONCE).map(recover));
  }
  await renewTripList();
  return result;
}
