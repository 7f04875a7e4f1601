import { readMemberSession } from '@/account/session/memberSession';
import { dateFormatAnUTCModel } from '@/core/dates/requestDates';
import { getStore, readState } from '@/core/store/access';
import { addReservation } from '@/extras/store/wheelchairAddSlice';
import type { FlightDetail } from '../../model/FlightDetail';
import { addWheelchairs, toAddWheelChairApiModel } from '../../services/addWheelchairs';

/** Who somebody is, however the reservation splits the name. */
const identityOf = (firstName: string, lastName: string, dateOfBirth: string): string =>
  `${(firstName + lastName).toUpperCase().replace(/\s/g, '')} ${dateFormatAnUTCModel(dateOfBirth)}`;

/**
 * Asks for a wheelchair for each passenger whom the member's saved travellers mark as needing one. Resolves with
 * whether one was asked for, and with null when that failed; never rejects.
 */
export async function addWheelchair(flight?: FlightDetail): Promise<boolean | null> {
  if (!flight || readState().wheelchairAddSlice[flight.reservationCode]) return false;
  const inNeed = (readMemberSession()?.travelers ?? [])
    .filter(({ dateOfBirth, wheelchair }) => wheelchair && dateOfBirth)
    .map(({ dateOfBirth, firstName, lastName }) => identityOf(firstName, lastName, dateOfBirth));
  const matching = flight
    .getPassengers2()
    .filter(
      (passenger) =>
        !passenger.hasWheelChair() &&
        inNeed.includes(
          identityOf(passenger.getFirstName(), passenger.getLastName(), passenger.passengerInfo.dateOfBirth),
        ),
    );
  if (matching.length === 0) return false;
  try {
    const wheelChairConfig = Object.fromEntries(matching.map(({ id }) => [id, true]));
    await addWheelchairs(toAddWheelChairApiModel({ currentFlight: flight, wheelChairConfig }));
    getStore().dispatch(addReservation({ reservationCode: flight.reservationCode }));
    return true;
  } catch {
    return null;
  }
}
