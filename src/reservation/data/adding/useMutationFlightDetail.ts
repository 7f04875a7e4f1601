import { useMutation } from '@tanstack/react-query';
import { queryClient } from '@/core/cache/queryClient';
import { getStore, readState } from '@/core/store/access';
import { nameOnTicket } from '@/design-system/components/forms/cleanUps';
import { transformAccountNumber } from '@/member/session/accountNumber';
import { readMemberSession } from '@/member/session/memberSession';
import { FlightDetail } from '../../model/FlightDetail';
import type { ReservationRecord } from '../../model/record';
import { fetchFLightDetail } from '../../services/fetchFLightDetail';
import { deleteToCache, pendingRemovalsOf } from '../../store/deletePNRCacheSlice';
import { forgetRemoval } from '../../store/removedTripsSlice';
import { readReservations, storeReservation } from '../reservationCache';
import { tellTripAdded } from '../tripListeners';

/** What a traveller types to add a trip. */
export interface AddTripRequest {
  lastName: string;
  reservationCode?: string;
  /** The ticket number; with one, the reservation code plays no part. */
  eticket?: string;
  /** False keeps the reminders as they are. */
  isFirstTime?: boolean;
  /** Where the trip is added from. */
  isFrom?: string;
}

const ELIGIBILITY_DELAY = 50;

/** The member wants the trip again; a removal still on its way would take it away once more. */
function takeBackRemoval(reservationCode: string): void {
  const accountNumber = transformAccountNumber(readMemberSession()?.accountNumber ?? '');
  if (!accountNumber) return;
  const { dispatch } = getStore();
  dispatch(forgetRemoval({ accountNumber, reservationCode }));
  if (pendingRemovalsOf(readState().deletePNRCacheSlice, accountNumber).includes(reservationCode)) {
    dispatch(deleteToCache({ reservationCode }));
  }
}

/** Puts a fetched reservation into the trip list, and tells those who follow the traveller's trips. */
export function keepReservation(record: ReservationRecord, isFirstTime = true): FlightDetail {
  const isNew = readReservations().every((held) => held.reservationCode !== record.reservationCode);
  takeBackRemoval(record.reservationCode);
  storeReservation(record);
  setTimeout(() => queryClient.invalidateQueries({ queryKey: ['EligibilityBenefits'] }), ELIGIBILITY_DELAY);

  const trip = new FlightDetail(record);
  tellTripAdded(trip, isFirstTime && isNew);
  return trip;
}

/**
 * Looks a trip up and puts it into the trip list. Open it under the code and last name of the model that comes back:
 * they are the airline's and may differ from what was typed. Rejects with a `ServiceFailure`; then nothing has changed.
 */
export async function fetchGetReservation({
  eticket,
  isFirstTime,
  isFrom,
  lastName: typedName,
  reservationCode = '',
}: AddTripRequest): Promise<FlightDetail> {
  const lastName = nameOnTicket(typedName);
  const names = eticket ? { lastName, ticket: eticket } : { lastName, pnr: reservationCode };
  const answer = await fetchFLightDetail({ ...names, isAdded: true, isFrom });
  const isFoundElsewhere = !eticket && answer.reservationCode !== reservationCode;
  const record = { ...answer, ...(isFoundElsewhere && { agencyReservationCode: reservationCode }) };
  return keepReservation(record, isFirstTime);
}

/** Adding a trip from a form; `isLoading` while the look-up runs. */
export function useMutationFlightDetail() {
  const { isPending, mutateAsync } = useMutation({ mutationFn: fetchGetReservation, retry: false });
  return {
    addReservation: (request: AddTripRequest): Promise<FlightDetail> => mutateAsync(request),
    isLoading: isPending,
  };
}
