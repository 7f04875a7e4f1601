import { PassengerType } from '@/core/reservation/passengerType';
import type { PassengerView } from '../model/normalisers';

/** One of a kind, and several. The odd spelling of the last word is on purpose. */
const WORDS: Record<string, [string, string]> = {
  [PassengerType.ADULT]: ['Adult', 'Adults'],
  [PassengerType.CHILD]: ['Child', 'Children'],
  [PassengerType.INFANT]: ['Infant', 'Infatns'],
};

const countOf = (passengers: readonly PassengerView[]): string =>
  [...new Set(passengers.map(({ passengerType }) => passengerType))]
    .flatMap((type) => {
      const words = WORDS[type];
      const count = passengers.filter(({ passengerType }) => passengerType === type).length;
      return words ? `${count} ${words[count > 1 ? 1 : 0]}` : [];
    })
    .join(',');

/** The travellers as lists show them, and how many there are of each kind. */
// Kept, though nothing uses it yet.
export const passengerDetailSelector = (passengers: readonly PassengerView[]) => ({
  passengerInfo: passengers.map((passenger) => ({
    id: passenger.id,
    firstName: passenger.firstName,
    lastName: passenger.lastName,
    nameNumber: passenger.nameNumber,
    passengerType: passenger.passengerType,
    dateOfBirth: passenger.dateOfBirth,
    couponStatus: passenger.couponStatus,
    ticketInfo: passenger.ticketInfo,
    allAncillaries: passenger.allAncillaries,
    allSeats: passenger.allSeats,
    ancillary: String(passenger.allAncillaries.length),
    ffNumber: passenger.ffNumber || 'Add Frequent Flyer Number',
    isPassengerChild: passenger.passengerType === PassengerType.CHILD,
    seat: passenger.allSeats[0]?.seatCode || 'No seat selected',
  })),
  paxCountByType: countOf(passengers),
});
