/*
 * Serves the look-up, listing and updating of reservations and the release of held extras. The
 * handlers check headers or body, and leave finding and storing to the functions of
 * `./reservations`. A change is passed to `changeReservation` as a function that returns a new
 * record, and its false for an unknown code becomes a 404. All services but the release are
 * registered under two paths.
 */
import { randomUUID } from 'node:crypto';
import type { PassengerRecord } from '@/reservation/model/record';
import { memberOf } from '../members/members';
import { isSignedIn } from '../members/sessions';
import type { Call, Endpoint } from '../service';
import { answer, fieldsOf, header, refuse, succeeded } from '../service';
import { changeReservation, lookUp, reservationOf, shownOf } from './reservations';

const NOT_FOUND = 'ERR.TC.RESERVATION.NOT_FOUND';
const BAD_REQUEST = 'ERR.TC.RESERVATION.BAD_REQUEST';

const isOurProgramme = (call: Call): boolean => header(call, 'programId') === 'ZQ';

const base = 'tc/reservation/';

/** The app asks for the next version of these services while its seamless check-in is on; both do the same. */
const inBothVersions = (endpoint: Omit<Endpoint, 'family'>): Endpoint[] =>
  [base, `${base}v1/`].map((start) => ({ ...endpoint, family: 'MYTRIPS', path: start + endpoint.path }));

/** Headers carry no letters beyond Latin ones, so a name may arrive percent-encoded. */
function readName(name: string): string {
  // A stray percent sign makes the decoding throw, and the name is then used as it came:
  // `Garc%C3%ADa` becomes García, while `100%` stays.
  try {
    return decodeURIComponent(name);
  } catch {
    return name;
  }
}

const reservation = inBothVersions({
  service: 'reservation',
  method: 'GET',
  path: 'getReservation',
  handle: (call) => {
    const criteria = header(call, 'searchCriteria');
    const searched = header(call, 'searchData');
    const lastName = readName(header(call, 'lastName'));
    if (!isOurProgramme(call) || !['PNR', 'TICKET'].includes(criteria) || !searched || !lastName)
      return refuse(400, BAD_REQUEST);
    // The last name is needed along with either a code or a ticket number. A name that no
    // traveller has gives the same 404 as an unknown booking.
    const found = lookUp(
      criteria === 'PNR' ? { code: searched, lastName } : { ticket: searched, lastName },
      call.world,
    );
    // While a recent change is not due to show yet, `shownOf` answers with the earlier record. It
    // takes the matched last name from `found`, so the look-up has to come first.
    return found ? answer(shownOf(found, call.world)) : refuse(404, NOT_FOUND);
  },
});

const reservationsOfMember = inBothVersions({
  service: 'reservationsOfMember',
  method: 'GET',
  path: 'getPnrList',
  handle: (call) => {
    if (!isOurProgramme(call) || header(call, 'searchCriteria') !== 'FFN') return refuse(400, BAD_REQUEST);
    const accountNumber = header(call, 'searchData');
    // The answer is all that it takes to open the bookings.
    if (!isSignedIn(call, accountNumber)) return refuse(401, 'ERR.TC.RESERVATION.UNAUTHORIZED');
    const codes = memberOf(accountNumber, call.world)?.reservations ?? [];
    // A code without a reservation is dropped by the empty array, so one stale code does not spoil
    // the list. A member without reservations gets an empty list, not an error.
    return answer(
      codes
        .flatMap((code) => reservationOf(code, call.world) ?? [])
        .map(({ bookedLegCollection, lastName, remarks, reservationCode, tripType }) => ({
          reservationCode,
          lastName,
          tripType,
          remarks,
          bookedLegCollection,
        })),
    );
  },
});

/** What an update says about one traveller; everything but the name number may be missing or empty. */
interface TravellerUpdate {
  /**
   * Must equal the number in the reservation; an entry that matches no passenger is ignored
   * without an error.
   */
  passengerNameNumber: string;
  email?: string;
  phone?: { countryCode?: string; number?: string };
  /**
   * With `isWheelchair` true an entry asks for a wheelchair on its segment, and an `id` sent along
   * is not used. With false it removes the request that has this `id`.
   */
  wheelchair?: { id?: string; isWheelchair: boolean; segmentCode?: string }[];
}

interface Update {
  operation: 'CREATE' | 'DELETE';
  passengers: TravellerUpdate[];
  reservationCode: string;
}

const WHEELCHAIR = 'WCHR';

/**
 * Builds a new passenger without touching the old one. An empty email, or a phone without a
 * number, leaves the stored contact as it was; a given one replaces the whole list.
 */
function updated(passenger: PassengerRecord, update: TravellerUpdate): PassengerRecord {
  const { email, phone, wheelchair = [] } = update;
  const removed = wheelchair.filter(({ isWheelchair }) => !isWheelchair).map(({ id }) => id);
  const requested = wheelchair
    .filter(({ isWheelchair }) => isWheelchair)
    .map(({ segmentCode = '' }) => ({ id: randomUUID(), code: WHEELCHAIR, segmentCode }));
  // Requests without an id are kept explicitly. Otherwise a removal that lacks its id would put
  // undefined in the list and take all of them away.
  const kept = passenger.ssrs.filter(({ id }) => id === undefined || !removed.includes(id));
  // The wheelchair flag is derived from this final list: with two requests and one removed it
  // stays true, and it turns false with the last.
  const ssrs = [...kept, ...requested];
  return {
    ...passenger,
    ssrs,
    isWheelChair: ssrs.some(({ code }) => code === WHEELCHAIR),
    passengerInfo: {
      ...passenger.passengerInfo,
      ...(email ? { emails: [email] } : {}),
      ...(phone?.number ? { phones: [{ number: phone.number, countryCode: phone.countryCode ?? '' }] } : {}),
    },
  };
}

const updateReservation = inBothVersions({
  service: 'updateReservation',
  method: 'POST',
  path: 'update/pnr',
  handle: (call) => {
    const { operation, passengers = [], reservationCode = '' } = fieldsOf<Update>(call);
    // Both operations take the same path from here: whether a wheelchair is added or removed
    // depends on the flag of each entry.
    if (operation !== 'CREATE' && operation !== 'DELETE') return refuse(400, BAD_REQUEST);
    const isKnown = changeReservation(reservationCode, call.world, (record) => ({
      ...record,
      passengers: record.passengers.map((passenger) => {
        // If a traveller is listed twice, only the first entry counts.
        const update = passengers.find(
          ({ passengerNameNumber }) => passengerNameNumber === passenger.passengerNameNumber,
        );
        return update ? updated(passenger, update) : passenger;
      }),
    }));
    return isKnown ? succeeded.withEmptyBody() : refuse(404, NOT_FOUND);
  },
});

/** Gives back every extra that was held and never paid. */
const releaseExtras: Endpoint = {
  service: 'releaseExtras',
  family: 'ANCILLARIES',
  method: 'PUT',
  path: 'ac/ancillaries/v2/:reservationCode',
  handle: ({ params, world }) => {
    const reservationCode = params.reservationCode ?? '';
    // Filters ancillaries only; seats stay as they are, whatever their status. A repeated call
    // succeeds as well, because only an unknown code leads to the 404.
    const isKnown = changeReservation(reservationCode, world, (record) => ({
      ...record,
      passengers: record.passengers.map((passenger) => ({
        ...passenger,
        ancillaries: passenger.ancillaries.filter(({ status }) => status !== 'ONHOLD'),
      })),
    }));
    return isKnown ? succeeded.withEmptyRecord() : refuse(404, 'ERR.AC.ANCILLARIES.NOT_FOUND');
  },
};

export const reservationEndpoints = [
  ...reservation,
  ...reservationsOfMember,
  ...updateReservation,
  releaseExtras,
];
