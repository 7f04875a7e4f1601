import { BASEURL } from '@/core/config/urls';
import { service } from '@/core/requests/service';
import {
  aCode,
  aGoodStatus,
  aList,
  anAnswer,
  aRecord,
  aText,
  maybe,
  someOf,
} from '@/core/validation/expected';
import { transformAccountNumber } from '@/member/session/accountNumber';
import type { SessionToken } from '@/member/session/memberSession';
import type { RemarkRecord } from '../model/record';

/** A trip that is kept with the member's account, on whatever phone it was added. */
export interface SavedTrip {
  reservationCode: string;
  lastName: string;
  tripType: string;
  bookedLegCollection: { legCode: string }[];
  remarks?: RemarkRecord[];
  _meta?: { id?: string };
}

export interface SavedTrips {
  currentTrips: SavedTrip[];
  pastTrips: SavedTrip[];
}

/** A trip as the account keeps it. */
interface TripToSave extends Omit<SavedTrip, '_meta' | 'remarks'> {
  /** Day of the last arrival. */
  endDate: string;
  eticket: string;
  isEmployee: boolean;
  passengerNumbers: string;
}

const shared = { family: BASEURL.PROFILE, path: 'uc/flightcentral', event: null } as const;

const headersOf = ({ token }: SessionToken) => ({ flow: 'Profile', pos: 'app', token });

const JSON_TYPE = { 'Content-Type': 'application/json' };

const savedTrip = aRecord({
  reservationCode: aText,
  lastName: aText,
  tripType: maybe(aText, ''),
  bookedLegCollection: maybe(aList(maybe(aRecord({ legCode: aText }))), []),
  _meta: maybe(aRecord({ id: aCode })),
});

/** Lists the trips that are saved with the member's account. */
export const recoverReservationFc = service<SessionToken, SavedTrips>({
  ...shared,
  name: 'recoverReservationFc',
  method: 'GET',
  headers: headersOf,
  query: ({ accountNumber }) => ({ accountNumber: transformAccountNumber(accountNumber) }),
  expects: anAnswer({ currentTrips: someOf(savedTrip), pastTrips: someOf(savedTrip) }),
});

/** Saves a trip with the member's account. */
export const addReservationFc = service<{ session: SessionToken; body: SaveTripBody }, unknown>({
  ...shared,
  name: 'addReservationFc',
  method: 'POST',
  headers: ({ session }) => ({ ...JSON_TYPE, ...headersOf(session) }),
  body: ({ body }) => body,
  expects: aGoodStatus,
});

export interface SaveTripBody {
  accountNumber: string;
  trips: [TripToSave];
}

/** Removes a saved trip, named by its id in the list. */
export const deleteReservationFc = service<{ session: SessionToken; tripId: string }, unknown, true>({
  ...shared,
  name: 'deleteReservationFc',
  method: 'DELETE',
  headers: ({ session, tripId }) => ({
    ...JSON_TYPE,
    ...headersOf(session),
    accountNumber: transformAccountNumber(session.accountNumber),
    tripId,
  }),
  expects: aGoodStatus,
  answer: () => true,
});
