/*
 * Gives the check-in endpoints a common front: it checks the call, finds the reservation and only
 * then runs the handler. Handlers that concern one leg go on to `selectedLegOf` and answer with
 * `noSuchLeg` when it finds none.
 */
import type { LegRecord, ReservationRecord } from '@/reservation/model/record';
import { lookUp, reservationOf } from '../reservations/reservations';
import type { Call, Endpoint } from '../service';
import { fieldsOf, header, refuse } from '../service';

interface AboutTrip {
  reservationCode: string;
  lastName: string;
  bookedLegCollection: { legCode?: string; selectedLeg?: boolean }[];
}

/** A call of check-in about one reservation, which it names by its code and, unless `isByCodeAlone`, a last name. */
export const aboutTrip = (
  service: string,
  path: string,
  handle: (record: ReservationRecord, call: Call) => Response | Promise<Response>,
  isByCodeAlone = false,
): Endpoint => ({
  service,
  family: 'CHECKIN',
  method: 'POST',
  path,
  handle: (call) => {
    const { lastName = '', reservationCode: code } = fieldsOf<AboutTrip>(call);
    // A wrong flow or a missing code is a 400 before any search; a reservation that is not found
    // is a 404. A missing last name is searched for as an empty one.
    if (header(call, 'flow') !== 'CHECKIN' || !code) return refuse(400, 'ERR.RC.CHECKIN.BAD_REQUEST');
    const record = isByCodeAlone ? reservationOf(code, call.world) : lookUp({ code, lastName }, call.world);
    return record ? handle(record, call) : refuse(404, 'ERR.RC.CHECKIN.RESERVATION_NOT_FOUND');
  },
});

/** The leg that the body marks as selected. */
export function selectedLegOf(record: ReservationRecord, call: Call): LegRecord | undefined {
  const selected = fieldsOf<AboutTrip>(call).bookedLegCollection?.find(({ selectedLeg }) => selectedLeg);
  // Returns the leg object held in the record itself, so callers may compare it by identity.
  return record.bookedLegCollection.find(({ legCode }) => legCode === selected?.legCode);
}

export const noSuchLeg = (): Response => refuse(404, 'ERR.RC.CHECKIN.LEG_NOT_FOUND');
