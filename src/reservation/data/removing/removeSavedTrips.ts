import { useEffect } from 'react';
import { getStore, readState } from '@/core/store/access';
import { useAppSelector } from '@/core/store/hooks';
import { transformAccountNumber } from '@/member/session/accountNumber';
import type { MemberSession, SessionToken } from '@/member/session/memberSession';
import { readMemberSession, useMemberSession } from '@/member/session/memberSession';
import { subscribeConnectivity } from '@/platform/connectivity';
import type { SavedTrips } from '../../services/savedTrips';
import { deleteReservationFc, recoverReservationFc } from '../../services/savedTrips';
import { sessionOf } from '../../services/sessionOf';
import { addToCache, deleteToCache, pendingRemovalsOf } from '../../store/deletePNRCacheSlice';
import { rememberRemoval } from '../../store/removedTripsSlice';

const accountOf = (member: MemberSession): string => transformAccountNumber(member.accountNumber);

const pendingOf = (member: MemberSession): string[] =>
  pendingRemovalsOf(readState().deletePNRCacheSlice, accountOf(member));

let lastTurn: Promise<unknown> = Promise.resolve();

/** Removals go one after the other, or two of them would ask for the same trip. */
function inTurn<Result>(work: () => Promise<Result>): Promise<Result> {
  const turn = lastTurn.then(work, work);
  lastTurn = turn;
  return turn;
}

async function listSavedTrips(member: MemberSession): Promise<[SessionToken, SavedTrips]> {
  const session = await sessionOf(member);
  return [session, await recoverReservationFc(session)];
}

/** A trip that the account no longer holds is removed already. */
async function removeOne(session: SessionToken, saved: SavedTrips, reservationCode: string): Promise<void> {
  const trips = [...saved.currentTrips, ...saved.pastTrips];
  const tripId = trips.find((trip) => trip.reservationCode === reservationCode)?._meta?.id;
  if (tripId) await deleteReservationFc({ session, tripId });
  const { dispatch } = getStore();
  dispatch(
    rememberRemoval({ accountNumber: transformAccountNumber(session.accountNumber), reservationCode }),
  );
  dispatch(deleteToCache({ reservationCode }));
}

/** The removal is noted first: the app may be closed before the account has answered. */
function removeSavedTrip(member: MemberSession, reservationCode: string): Promise<true | null> {
  const accountNumber = accountOf(member);
  const { dispatch } = getStore();
  dispatch(rememberRemoval({ accountNumber, reservationCode }));
  dispatch(addToCache({ accountNumber, data: 'deleted', params: reservationCode }));
  return inTurn(async () => {
    try {
      const [session, saved] = await listSavedTrips(member);
      // The trip may have been added again while the list was on its way.
      if (pendingOf(member).includes(reservationCode)) await removeOne(session, saved, reservationCode);
      return true;
    } catch {
      return null;
    }
  });
}

/** Removes trips from those saved with the member's account. */
export function useDeleteReservationFlightCentral() {
  const member = useMemberSession();

  /** Resolves with true when the trip is gone from there, and with null when that has to wait for a connection. */
  const deleteFlight = async (reservationCode: string): Promise<true | null> =>
    member ? removeSavedTrip(member, reservationCode) : true;
  return { deleteFlight };
}

/** Sends the member's waiting removals, oldest first; the first failure leaves the rest for another time. */
const replayRemovals = (): Promise<void> =>
  inTurn(async () => {
    const member = readMemberSession();
    if (!member || pendingOf(member).length === 0) return;
    try {
      const [session, saved] = await listSavedTrips(member);
      for (const reservationCode of pendingOf(member)) await removeOne(session, saved, reservationCode);
    } catch {
      // Removals that have failed stay in the queue.
    }
  });

/** Sends waiting removals whenever the connection comes back, for as long as the caller stands. */
export function useDeleteMyTripsMethod(): void {
  // Not the session itself: asking it for a token may replace it.
  const accountNumber = useMemberSession()?.accountNumber;
  const isRestored = useAppSelector((state) => state.isRestored);

  useEffect(() => {
    if (!accountNumber || !isRestored) return undefined;
    let wasConnected = false;
    return subscribeConnectivity((connected) => {
      if (connected && !wasConnected) replayRemovals();
      wasConnected = connected === true;
    });
  }, [accountNumber, isRestored]);
}
