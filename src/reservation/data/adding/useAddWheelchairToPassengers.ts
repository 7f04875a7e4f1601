/*
 * Matches a trip's passengers with the member's saved travellers who need a wheelchair, and asks
 * for one for those who match. The store remembers the reservations already asked for, so that a
 * second call does not ask again.
 */
import { dateFormatAnUTCModel } from '@/core/dates/requestDates';
import { getStore, readState } from '@/core/store/access';
import type { MemberSession } from '@/member/session/memberSession';
import { useMemberSession } from '@/member/session/memberSession';
import type { FlightDetail } from '../../model/FlightDetail';
import { addWheelchairs, changeWheelchairs, toAddWheelChairApiModel } from '../../services/addWheelchairs';
import { addReservation } from '../../store/wheelchairAddSlice';

/** Who somebody is, however the reservation splits the name. */
export const identityOf = (firstName: string, lastName: string, dateOfBirth: string): string =>
  `${(firstName + lastName).toUpperCase().replace(/\s/g, '')} ${dateFormatAnUTCModel(dateOfBirth)}`;

async function requestWheelchairs(trip: FlightDetail, member: MemberSession): Promise<boolean> {
  const { reservationCode } = trip;
  if (readState().wheelchairAddSlice[reservationCode]) return false;
  // A traveller without a date of birth is left out, since the identity is built from it.
  const inNeed = member.travelers
    .filter(({ dateOfBirth, wheelchair }) => wheelchair && dateOfBirth)
    .map((traveler) => identityOf(traveler.firstName, traveler.lastName, traveler.dateOfBirth));
  // "Ana Maria" + "Diaz" and "Ana" + "Maria Diaz" both become "ANAMARIADIAZ", so only the date of
  // birth can still tell them apart.
  const matching = trip
    .getPassengersToFly()
    .filter((passenger) =>
      inNeed.includes(
        identityOf(passenger.getFirstName(), passenger.getLastName(), passenger.passengerInfo.dateOfBirth),
      ),
    );
  const wheelChairConfig = Object.fromEntries(matching.map(({ id }) => [id, true]));
  const request = toAddWheelChairApiModel({ currentFlight: trip, wheelChairConfig });
  // Nothing is marked in the store here, so a later call checks the trip again.
  if (request.passengers.length === 0 || request.segments.length === 0) return false;

  // The reservation is marked only after the request went through; when it rejects, the mark is
  // skipped and a later call can try again.
  await changeWheelchairs(trip, request, addWheelchairs);
  getStore().dispatch(addReservation({ reservationCode }));
  return true;
}

/** Asks for a wheelchair for each passenger whom the member's saved travellers mark as needing one. */
export function useAddWheelchairToPassengers() {
  const member = useMemberSession();

  /** Resolves with whether one was asked for, and with null when that failed; never rejects. */
  const addWheelchair = async (trip?: FlightDetail): Promise<boolean | null> =>
    trip && member ? requestWheelchairs(trip, member).catch(() => null) : false;
  return { addWheelchair };
}
