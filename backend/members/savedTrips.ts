/*
 * Lists, saves and removes the trips that a member keeps in the app. An account's list is built on
 * first use from the reservation codes in the member's record, and from then on the stored list is
 * what counts. All three services check the session first and then work on that same array, so a
 * saved or removed trip shows in the next listing.
 */
import { randomUUID } from 'node:crypto';
import { reservationOf } from '../reservations/reservations';
import type { Endpoint } from '../service';
import { answer, fieldsOf, header, refuse, succeeded } from '../service';
import type { World } from '../world';
import { fullNumber, memberOf } from './members';
import { isSignedIn } from './sessions';

/** A trip as the app saves it. */
interface Trip {
  reservationCode: string;
  lastName: string;
  tripType: string;
  bookedLegCollection: { legCode: string }[];
  /** Day of the last arrival. */
  endDate: string;
}

interface SavedTrip extends Trip {
  remarks: unknown[];
  _meta: { id: string };
}

/**
 * Remarks and id come after the trip's own fields, so values that the app sends for them are
 * overwritten. Each save gives a new id.
 */
const save = (trip: Trip, world: World): SavedTrip => ({
  ...trip,
  remarks: reservationOf(trip.reservationCode, world)?.remarks ?? [],
  _meta: { id: randomUUID() },
});

/**
 * Gives a list of one or none, so that flatMap drops codes that have no reservation.
 */
function tripOf(code: string, world: World): Trip[] {
  const record = reservationOf(code, world);
  if (!record) return [];
  const { bookedLegCollection, lastName, reservationCode, tripType } = record;
  return [
    {
      reservationCode,
      lastName,
      tripType,
      bookedLegCollection: bookedLegCollection.map(({ legCode }) => ({ legCode })),
      endDate: bookedLegCollection.at(-1)?.segments.at(-1)?.arrivalDateTime ?? '',
    },
  ];
}

/** Lists by account number. */
const savedTrips = (_world: World): Map<string, SavedTrip[]> => new Map();

function listOf(accountNumber: string, world: World): SavedTrip[] {
  const lists = world.of(savedTrips);
  const account = fullNumber(accountNumber);
  // The array itself is handed out, and callers change it in place. It must be stored, even when
  // empty: building it again would give the trips new ids, and an id from an earlier listing would
  // no longer be found.
  const known = lists.get(account);
  if (known) return known;
  const codes = memberOf(account, world)?.savedTrips ?? [];
  const list = codes.flatMap((code) => tripOf(code, world)).map((trip) => save(trip, world));
  lists.set(account, list);
  return list;
}

const notSignedIn = (): Response => refuse(401, 'ERR.UC.FLIGHTCENTRAL.UNAUTHORIZED');

const path = 'uc/flightcentral';

const list: Endpoint = {
  service: 'savedTrips',
  family: 'PROFILE',
  method: 'GET',
  path,
  handle: (call) => {
    const accountNumber = call.query.get('accountNumber') ?? '';
    if (!isSignedIn(call, accountNumber)) return notSignedIn();
    const today = new Date(call.world.now()).toISOString().slice(0, 10);
    const trips = listOf(accountNumber, call.world);
    // Dates are compared as text by day, with today taken in UTC. A trip that ends on 2025-03-10
    // is current all that day and past from the 11th; one without an end date stays current.
    const isPast = ({ endDate }: SavedTrip): boolean => endDate !== '' && endDate.slice(0, 10) < today;
    const pastTrips = trips.filter(isPast);
    return answer({
      currentTrips: trips.filter((trip) => !isPast(trip)),
      pastTrips: pastTrips.length > 0 ? pastTrips : null,
    });
  },
};

const add: Endpoint = {
  service: 'saveTrip',
  family: 'PROFILE',
  method: 'POST',
  path,
  handle: (call) => {
    const { accountNumber = '', trips = [] } = fieldsOf<{ accountNumber: string; trips: Trip[] }>(call);
    if (!isSignedIn(call, accountNumber)) return notSignedIn();
    const saved = listOf(accountNumber, call.world);
    for (const trip of trips) {
      // Saving a reservation again moves it to the end under a new id, and the old id stops
      // working. If one request names it twice, the later entry stays.
      const index = saved.findIndex(({ reservationCode }) => reservationCode === trip.reservationCode);
      if (index >= 0) saved.splice(index, 1);
      saved.push(save(trip, call.world));
    }
    return succeeded.withEmptyRecord();
  },
};

const remove: Endpoint = {
  service: 'removeSavedTrip',
  family: 'PROFILE',
  method: 'DELETE',
  path,
  handle: (call) => {
    const accountNumber = header(call, 'accountNumber');
    if (!isSignedIn(call, accountNumber)) return notSignedIn();
    const saved = listOf(accountNumber, call.world);
    // Just the caller's own list is searched, so the id of another account's trip is answered as
    // not found.
    const index = saved.findIndex(({ _meta }) => _meta.id === header(call, 'tripId'));
    if (index < 0) return refuse(404, 'ERR.UC.FLIGHTCENTRAL.TRIP_NOT_FOUND');
    saved.splice(index, 1);
    return succeeded.withoutContent();
  },
};

export const savedTripEndpoints = [list, add, remove];
