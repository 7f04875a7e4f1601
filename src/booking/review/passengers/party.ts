import type { ProfileData } from '@/member/profile/model/ProfileData';
import { MEMBER_ID } from '@/member/profile/model/records';
import type { ProfileUser } from '@/member/profile/model/Travelers';
import type { PassengerAge, ProfileTraveler } from '../../model/searchForm';
import type { PartialPassenger } from '../../passengers/buildPassenger';
import {
  getMemberProfile,
  getNewBCPassenger,
  getNewBCPassengerProfile,
  isNamedAs,
} from '../../passengers/buildPassenger';
import type { PassengerDraft } from '../../passengers/passengerDraft';
import { hasSameNames, PASSENGER_TYPES } from '../../passengers/passengerDraft';
import { datesOf } from '../../passengers/tripDates';
import { isPaxCanTravelAlone } from '../../search/party/ageRules';
import type { BookingFormState } from '../../store/bookingFormSlice';

/** One place of the searched party. */
export interface Place {
  /** From 1: adults, then children, then infants. */
  passengerIndex: number;
  type: PassengerAge;
  pick: ProfileTraveler;
  /** Who holds the place, if somebody of the profile does. */
  traveler?: ProfileUser;
  /** Who of the profile could: of that age on the trip, and at no other place. The member comes first. */
  options: ProfileUser[];
}

const NOBODY: ProfileTraveler = { firstName: '' };

const byName = (one: ProfileUser, other: ProfileUser): number =>
  Number(other.id === MEMBER_ID) - Number(one.id === MEMBER_ID) || one.lastName.localeCompare(other.lastName);

/**
 * The places of the search with whoever has been picked for them; `profile` is that of the member who is logged in. A
 * pick beyond the searched number is left out, and one whom the profile no longer offers leaves an empty place.
 */
export function partyOf(now: number, form: BookingFormState, profile?: ProfileData): Place[] {
  const { departureDate, returnDate } = datesOf(form);
  const lists = profile ? form.passengersWithProfile : form.passengersWithoutProfile;
  const places = PASSENGER_TYPES.flatMap((type) => {
    const picks: ProfileTraveler[] = (lists[type] ?? []).slice(0, form.passengers[type]);
    const ids = profile?.getTravelersIdsByType(now, type, departureDate, returnDate || departureDate) ?? [];
    const ofAge = ids.flatMap((id) => profile?.getTravelerById(id) ?? []).sort(byName);
    const member = profile && ofAge.some(({ id }) => id === MEMBER_ID) && getMemberProfile(profile);
    if (
      type === 'adults' &&
      picks.length === 0 &&
      member &&
      isPaxCanTravelAlone(now, member.birthdate, departureDate)
    )
      picks.push({
        firstName: member.name,
        id: MEMBER_ID,
        lastName: member.lastName,
        middleName: member.middleName,
      });

    return Array.from({ length: form.passengers[type] }, (_, at) => {
      const pick = picks[at] ?? NOBODY;
      const traveler = pick.id ? ofAge.find(({ id }) => id === pick.id) : undefined;
      const options = ofAge.filter(({ id }) => id === pick.id || !picks.some((other) => other.id === id));
      return { type, pick: pick.id && !traveler ? NOBODY : pick, traveler, options };
    });
  });
  return places.map((place, at) => ({ ...place, passengerIndex: at + 1 }));
}

interface Trip {
  departureDate: string;
  inCart: readonly PartialPassenger[];
  language: string;
}

/** What the booking session is told of a place; whatever nobody has entered yet is a placeholder. */
export function recordOf({ passengerIndex, pick, traveler, type }: Place, trip: Trip): PassengerDraft {
  const { departureDate, inCart, language } = trip;
  const held = inCart[passengerIndex - 1];
  const place = { departureDate, passengerIndex, type };
  // What was added further on, such as a birth date or a passport, stays with its passenger and goes to no other.
  if (!traveler) {
    const isHeld = held && hasSameNames(held.passengerDetails, pick);
    return getNewBCPassenger({ ...pick, ...place, passengersProducts: isHeld ? inCart : [] });
  }
  const isHeld =
    held?.passengerInfo.type !== undefined &&
    isNamedAs(held.passengerDetails, traveler) &&
    (!traveler.birthdate || traveler.birthdate === held.passengerInfo.dateOfBirth);
  return isHeld
    ? (held as PassengerDraft)
    : getNewBCPassengerProfile({ ...place, language, passenger: traveler });
}
