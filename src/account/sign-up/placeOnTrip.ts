/*
 * Finds the passenger of a cached trip who is the new member. It only reads the cache; the place
 * it returns travels to the confirmation, which sends the number.
 */
import { isMachingName, isMatchingNameAtStart } from '@/core/text/matchingNames';
import { readReservation } from '@/reservation/data/reservationCache';
import { lastTripFrom } from '@/reservation/data/tripFrom';
import type { FromTrip, SignUpConfirmationParams } from './routes';

interface NewMember {
  firstName: string;
  lastName: string;
  /** "DD/MM/YYYY" */
  dateOfBirth: string;
}

/** Where on the trip the new member sits; nowhere for somebody who signs up on a companion's phone. */
export function placeOnTrip(
  member: NewMember,
  reservation: FromTrip['reservation'],
): SignUpConfirmationParams['reservation'] {
  const record = reservation && readReservation({ lastName: '', pnr: reservation.pnr });
  if (!record) return undefined;
  // "14/03/1991" becomes "1991-03-14", the start of the trip's date, which may go on with a time.
  // A passenger without a date is matched by name alone, and one who already has a number is
  // passed over.
  const birthday = member.dateOfBirth.split('/').reverse().join('-');
  const place = lastTripFrom(record).passengers.find(
    ({ passengerDetails: { firstName, lastName }, passengerInfo: { dateOfBirth, ffNumber } }) =>
      !ffNumber &&
      isMatchingNameAtStart(firstName, member.firstName) &&
      isMachingName(lastName, member.lastName) &&
      (!dateOfBirth || dateOfBirth.startsWith(birthday)),
  );
  return place && { pnr: record.reservationCode, passengerNameNumber: place.passengerNameNumber };
}
