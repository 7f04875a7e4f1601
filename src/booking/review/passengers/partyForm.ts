import type { FieldRule } from '@/core/validation/fieldRule';
import { when } from '@/core/validation/fieldRule';
import {
  emailBookingValidations,
  fullNameValidations,
  lastNameValidations,
  phoneCodeValidations,
  phoneNumberValidations,
} from '@/core/validation/travelerRules';
import type { ProfileTraveler } from '../../model/searchForm';
import { defaultPaxData } from '../../passengers/defaultPassenger';
import { enteredName, hasSameNames, isContactPassenger } from '../../passengers/passengerDraft';
import type { Place } from './party';

/** One form holds all places, so that each field has its own error and a press finds the first. */
export type Values = Record<string, string>;

export const namesOf = ({ passengerIndex }: Pick<Place, 'passengerIndex'>) => ({
  firstName: `firstName${passengerIndex}`,
  lastName: `lastName${passengerIndex}`,
});

export const typed = (party: Place[]): Place[] => party.filter(({ traveler }) => !traveler);

/** Passenger 1 needs a name and a way to be reached; the others may stay nameless for now, but not half named. */
export function rulesOf(place: Place): Record<string, FieldRule> {
  const { firstName, lastName } = namesOf(place);
  const isPrincipal = isContactPassenger(place.passengerIndex);
  const isAsked = (values: Partial<Values>) => isPrincipal || Boolean(values[firstName] || values[lastName]);
  return {
    [firstName]: when(isAsked, fullNameValidations),
    [lastName]: when(isAsked, lastNameValidations),
    ...(isPrincipal && {
      email: emailBookingValidations,
      phoneCode: phoneCodeValidations,
      phone: phoneNumberValidations,
    }),
  };
}

export const PassengersSchema = (party: Place[]): Record<string, FieldRule> =>
  Object.assign({}, ...typed(party).map(rulesOf));

export function valuesOf(place: Place): Values {
  const { pick, passengerIndex, traveler } = place;
  const { email = '', firstName, lastName, phone } = traveler ? ({} as Partial<ProfileTraveler>) : pick;
  return {
    [namesOf(place).firstName]: enteredName(firstName),
    [namesOf(place).lastName]: enteredName(lastName),
    ...(isContactPassenger(passengerIndex) && {
      email,
      phoneCode: phone?.phoneCode || defaultPaxData.countryCode,
      phone: phone?.phoneNumber ?? '',
    }),
  };
}

/** The place with what has been typed for it. */
export function withValues(place: Place, values: Values): Place {
  const { passengerIndex, pick, traveler } = place;
  if (traveler) return { ...place, pick: { ...pick, passengerIndex } };
  const names = namesOf(place);
  const { email, phone: phoneNumber = '', phoneCode = '' } = values;
  const named = {
    firstName: values[names.firstName]?.trim() ?? '',
    lastName: values[names.lastName]?.trim() ?? '',
  };
  return {
    ...place,
    pick: {
      // Under another name it is somebody else, with another e-mail and phone, and nobody of the profile.
      ...(hasSameNames(pick, named) ? pick : { id: pick.id && '' }),
      ...named,
      passengerIndex,
      ...(isContactPassenger(passengerIndex) && { email, phone: { phoneCode, phoneNumber } }),
    },
  };
}
