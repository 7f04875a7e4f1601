import { BASEURL } from '@/core/config/urls';
import { commonHeaders, createTransactionId } from '@/core/requests/conventions';
import { service } from '@/core/requests/service';
import { aList, aRecord, aText, maybe } from '@/core/validation/expected';
import { recordsOf } from '@/core/validation/recordModel';
import { tripSummary } from '@/telemetry/screens/tripSummary';
import type { ReservationRecord } from '../model/record';

/** A reservation as the airline lists it for a member; its flights are there, its travellers are not. */
export type ListedReservation = Pick<
  ReservationRecord,
  'bookedLegCollection' | 'lastName' | 'remarks' | 'reservationCode' | 'tripType'
>;

interface ReservationsOfMember {
  ffNumber: string;
  lastName: string;
  /** Code and last name open a booking, so the list is for the member alone. */
  token: string;
}

const requestPnrData = service<
  ReservationsOfMember & { transactionId: string },
  object[],
  ListedReservation[]
>({
  name: 'getPnrList',
  family: BASEURL.MYTRIPS,
  method: 'GET',
  path: 'tc/reservation/getPnrList',
  headers: ({ ffNumber, token, transactionId }) => ({
    ...commonHeaders(),
    programId: 'ZQ',
    searchCriteria: 'FFN',
    searchData: ffNumber,
    token,
    'x-transactionId': transactionId,
  }),
  // Only what names a trip; the models read the rest.
  expects: aList(maybe(aRecord({ reservationCode: aText, lastName: aText }))),
  answer: (reservations) => reservations as ListedReservation[],
  event: {
    recorder: 'tripHub',
    names: ({ lastName }) => ({ lastName }),
    transactionId: ({ transactionId }) => transactionId,
    customAttributes: ({ ffNumber }) => ({ ffNumber }),
    response: (body) => (Array.isArray(body) ? recordsOf<ListedReservation>(body).map(tripSummary) : body),
  },
});

/** Lists the reservations that carry a member's loyalty number. */
export const fetchPnrData = (member: ReservationsOfMember): Promise<ListedReservation[]> =>
  requestPnrData({ ...member, transactionId: createTransactionId() });
