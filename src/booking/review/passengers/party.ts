import { byAlphabet } from '@/core/text/byAlphabet';
import type { ProfileData } from '@/member/profile/model/ProfileData';
import { MEMBER_ID } from '@/member/profile/model/records';
import type { ProfileUser } from '@/member/profile/model/Travelers';
import type { PassengerProduct } from '../../cart/productItems';
import type { PassengerAge, ProfileTraveler } from '../../model/searchForm';
import type { PartialPassenger } from '../../passengers/buildPassenger';
import {
  getMemberProfile,
  getNewBCPassenger,
  getNewBCPassengerProfile,
  isNamedAs,
} from '../../passengers/buildPassenger';
import { inOwnPlaces } from '../../passengers/ownPlaces';
import type { Names, PassengerDraft } from '../../passengers/passengerDraft';
import {
  enteredEmail,
  enteredName,
  enteredNumber,
  hasSameNames,
  PASSENGER_TYPES,
  phoneObject,
  TYPE_CODES,
} from '../../passengers/passengerDraft';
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

const memberFirst = (one: ProfileUser, other: ProfileUser): number =>
  Number(other.id === MEMBER_ID) - Number(one.id === MEMBER_ID);

/** Somebody of the profile as one of the party, who stays there when the login does not. */
export function pickOf(traveler: ProfileUser): ProfileTraveler {
  const [phone] = phoneObject(traveler.contact, false).phones;
  return {
    email: traveler.email,
    firstName: traveler.name,
    id: traveler.id,
    lastName: traveler.lastName,
    middleName: traveler.middleName,
    ...(phone && { phone: { phoneCode: phone.countryCode, phoneNumber: phone.number } }),
  };
}

export const namesAt = ({ pick, traveler }: Place): Names =>
  traveler ? { firstName: traveler.name, lastName: traveler.lastName } : pick;

/**
 * The places of the search with whoever has been picked for them; `profile` is that of the member who is logged in, and
 * without it everybody is there by name. A pick beyond the searched number is left out, and one whom the profile no
 * longer has leaves an empty place.
 */
export function partyOf(now: number, form: BookingFormState, profile?: ProfileData): Place[] {
  const { departureDate, returnDate } = datesOf(form);
  const places = PASSENGER_TYPES.flatMap((type) => {
    const picks = (form.passengersWithProfile[type] ?? []).slice(0, form.passengers[type]);
    const ids = profile?.getTravelersIdsByType(now, type, departureDate, returnDate || departureDate) ?? [];
    return Array.from({ length: form.passengers[type] }, (_, at) => {
      const pick = picks[at] ?? NOBODY;
      const found = profile?.getTravelerById(pick.id) ?? undefined;
      // Every member has the same id.
      const isAnother =
        found?.id === MEMBER_ID && !hasSameNames(pick, { firstName: found.name, lastName: found.lastName });
      const traveler = isAnother ? undefined : found;
      // On other days somebody may be of another age: that is asked about, and nobody is dropped for it.
      const options = [...new Set([...ids, ...(traveler?.id ? [traveler.id] : [])])]
        .filter((id) => id === pick.id || !picks.some((other) => other.id === id))
        .flatMap((id) => profile?.getTravelerById(id) ?? []);
      return {
        type,
        pick: profile && pick.id && !found ? NOBODY : pick,
        traveler,
        options: byAlphabet(options, ({ lastName }) => lastName).sort(memberFirst),
      };
    });
  });
  return places.map((place, at) => ({ ...place, passengerIndex: at + 1 }));
}

/** The member, where nobody is named yet and nobody else was asked for; not one who is too young to fly alone. */
export function defaultPassenger(now: number, form: BookingFormState, profile: ProfileData) {
  const isOpen = PASSENGER_TYPES.every((type) =>
    (form.passengersWithProfile[type] ?? []).every(
      ({ firstName, id }) => id === undefined && enteredName(firstName) === '',
    ),
  );
  const { birthdate } = getMemberProfile(profile);
  return isOpen && isPaxCanTravelAlone(now, birthdate, datesOf(form).departureDate)
    ? profile.getTravelerById(MEMBER_ID)
    : undefined;
}

/** The places as the cart has them: see `inOwnPlaces`. The booking's e-mail and phone stay with the first of them. */
export function inCartOrder(places: readonly Place[], cart: readonly PassengerProduct[]): Place[] {
  const [first] = places;
  return inOwnPlaces(places, (place) => ({ names: namesAt(place), type: place.type }), cart).map(
    (place, at) => {
      const passengerIndex = at + 1;
      const contact = at === 0 && place !== first && { email: first?.pick.email, phone: first?.pick.phone };
      return { ...place, passengerIndex, pick: { ...place.pick, ...contact, passengerIndex } };
    },
  );
}

interface Trip {
  departureDate: string;
  /** What is known of whoever holds each place, in the order of the places. */
  known: readonly (PartialPassenger | undefined)[];
  language: string;
}

/** What the booking session is told of a place; whatever nobody has entered yet is a placeholder. */
export function recordOf({ passengerIndex, pick, traveler, type }: Place, trip: Trip): PassengerDraft {
  const { departureDate, known, language } = trip;
  const held = known[passengerIndex - 1];
  const place = { departureDate, passengerIndex, type };
  // What was added further on, such as a birth date or a passport, stays with its passenger and goes to no other.
  if (!traveler) {
    const isHeld = held && hasSameNames(held.passengerDetails, pick);
    return getNewBCPassenger({ ...pick, ...place, passengersProducts: isHeld ? known : [] });
  }
  const fromProfile = getNewBCPassengerProfile({ ...place, language, passenger: traveler });
  const isHeld =
    held?.passengerInfo.type !== undefined &&
    isNamedAs(held.passengerDetails, traveler) &&
    (!traveler.birthdate || traveler.birthdate === held.passengerInfo.dateOfBirth);
  if (!isHeld) return fromProfile;
  const { emails, phones } = fromProfile.passengerInfo;
  return {
    ...(held as PassengerDraft),
    passengerIndex,
    passengerInfo: {
      ...(held as PassengerDraft).passengerInfo,
      // Whoever comes to the first place is asked for these only there.
      emails: enteredEmail(held.passengerInfo) ? held.passengerInfo.emails : emails,
      phones: enteredNumber(held.passengerInfo.phones?.[0]) ? held.passengerInfo.phones : phones,
      type: TYPE_CODES[type],
    },
  };
}
