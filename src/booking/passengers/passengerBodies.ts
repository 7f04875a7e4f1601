/*
 * Turns booking records into two outgoing shapes: the list for the passenger save, and the form
 * with which the profile keeps a traveller. For the save, the active record of each place is taken
 * and its gaps are filled with placeholders. For the profile, the new travellers marked for
 * keeping are selected, and a missing e-mail, phone or number goes as empty text instead. Both
 * paths work out a missing birth date from the type and the departure, and neither changes its
 * input.
 */
import { wallClock } from '@/core/dates/wallClock';
import { countryTransformIsoCode2 } from '@/core/places/countries';
import { PassengerTabs, ProfileFormTypes } from '@/core/reservation/travelerForms';
import type { TravelerForm } from '@/member/profile/save/formRecords';
import { Funnels, SubFunnels } from '@/telemetry/analytics/vocabulary';
import type { SavedPassenger } from '../model/cartAnswer';
import { defaultPaxData, PassengerGender } from './defaultPassenger';
import type { PassengerDraft } from './passengerDraft';
import {
  enteredEmail,
  enteredName,
  hasValidPassport,
  isCompletePhoneData,
  isContactPassenger,
  passengerTypeDOB,
  passportPart,
  phoneObject,
  placeholderName,
} from './passengerDraft';
import type { PassengerEntry } from './passengerEntries';
import { activeRecordOf } from './passengerEntries';

export interface PassengersBody {
  passengers: SavedPassenger[];
}

interface Trip {
  /**
   * A day as YYYY-MM-DD. A passport's expiry is compared with it as text, and the birth date of a
   * child or infant without one is counted back from it.
   */
  departureDate: string;
  language: string;
}

/**
 * Fills one record for the service. A label such as "Pasajero 2" has a digit, so it does not count
 * as a name, and place 2 sends the default name with the letter B. The letter comes from the
 * place, so a placeholder that moved with its passenger is lettered anew.
 */
function toSavedPassenger(record: PassengerDraft, { departureDate, language }: Trip): SavedPassenger {
  const { passengerDetails: details, passengerIndex, passengerInfo: info } = record;
  const isContact = isContactPassenger(passengerIndex);
  // An empty string counts as missing too, hence no `??`. Passenger 1 then gets the default
  // address, while the others send an empty list.
  const email = info.emails?.[0] || (isContact ? defaultPaxData.email : '');
  const phone = info.phones?.[0];
  return {
    ...passportPart(record.documentInfo, departureDate),
    passengerDetails: {
      firstName: details.firstName
        ? enteredName(details.firstName) || placeholderName(passengerIndex)
        : defaultPaxData.zqDefault,
      lastName: details.lastName || defaultPaxData.zqDefault,
      middleName: details.middleName,
    },
    passengerIndex,
    passengerInfo: {
      countryResidence:
        countryTransformIsoCode2(info.countryResidence, language) ?? defaultPaxData.countryResidence,
      dateOfBirth: info.dateOfBirth || passengerTypeDOB(info.type, departureDate),
      emails: email ? [email] : [],
      ffNumber: info.ffNumber,
      ffProgram: info.ffProgram,
      gender: info.gender || defaultPaxData.gender,
      isWheelChair: info.isWheelChair ?? false,
      knownTravelerNumber: info.knownTravelerNumber,
      mealPreference: '',
      ...phoneObject({ countryCode: phone?.countryCode, phoneNumber: phone?.number }, isContact),
      redressNumber: info.redressNumber,
      type: info.type,
    },
  };
}

/** The body of the passenger save, from plain records. */
export const toPassengersBody = (records: readonly PassengerDraft[], trip: Trip): PassengersBody => ({
  passengers: records.map((record) => toSavedPassenger(record, trip)),
});

/** The same from the picker's entries. */
export const getPassengersBody = ({
  currentPassengers,
  ...trip
}: Trip & { currentPassengers: readonly PassengerEntry[] }): PassengersBody =>
  toPassengersBody(currentPassengers.map(activeRecordOf), trip);

/**
 * Keyed by the booking's genders. A missing or other value, such as the placeholder, finds no
 * entry here and goes to the profile as "Unspecified".
 */
const PROFILE_GENDERS: Record<string, string> = {
  [PassengerGender.FEMALE]: 'Female',
  [PassengerGender.MALE]: 'Male',
};

/** A passenger as the profile saves one. */
export function createTravelerPassportForm({
  departureDate,
  isEditMode = false,
  language,
  passengerData: { documentInfo: passport, passengerDetails: details, passengerInfo: info },
}: Trip & { isEditMode?: boolean; passengerData: PassengerDraft }): TravelerForm {
  // Both parts or neither: the picker's records carry a calling code even when no number was
  // entered, and that code alone must not reach the profile.
  const phone = isCompletePhoneData(info.phones?.[0]) ? info.phones?.[0] : undefined;
  return {
    accountNumber: '',
    countryOfResidence: countryTransformIsoCode2(info.countryResidence, language),
    dateOfBirth: wallClock(info.dateOfBirth || passengerTypeDOB(info.type, departureDate)).format(
      'DD/MM/YYYY',
    ),
    email: enteredEmail(info),
    firstName: details.firstName,
    lastName: details.lastName,
    // The middle name is the second surname, which a last name of several words holds already.
    middleName: /\S\s+\S/.test(details.lastName) ? '' : (details.middleName ?? ''),
    funnel: Funnels.BKI,
    subFunnel: isEditMode ? SubFunnels.EDIT_PAX : SubFunnels.WHO_IS_TRAVELING,
    gender: PROFILE_GENDERS[info.gender ?? ''] ?? 'Unspecified',
    phone: phone?.number ?? '',
    phoneCode: phone?.countryCode ?? '',
    ...(hasValidPassport(passport, departureDate) && {
      passport: {
        expirationDate: passport?.expirationDate,
        issuingCountry: passport?.issuingCountry,
        nationality: passport?.nationality,
        number: passport?.documentNumber,
        scannedPassport: false,
        type: ProfileFormTypes.PASSPORT,
      },
    }),
    // The profile keeps no programme with a number, and takes it for one of ours.
    frequentFlyerNumber: (info.ffProgram === 'ZQ' && info.ffNumber) || '',
    ktn: info.knownTravelerNumber ?? '',
    redressNumber: info.redressNumber ?? '',
    wheelchair: info.isWheelChair ?? false,
    type: ProfileFormTypes.TRAVELER_PASSPORT,
  };
}

/**
 * The mark alone is not enough: it sits on the new record, which the entry still holds while its
 * saved tab is the active one.
 */
const isToBeSaved = (entry: PassengerEntry): boolean =>
  entry.activeTab === PassengerTabs.NEW && entry.new.isSave === true;

/**
 * True exactly when getTravelersPassportFormBody would return at least one form, since both use
 * the same test; false for an empty list.
 */
export const somePaxSelectedSaveInProfile = (entries: readonly PassengerEntry[]): boolean =>
  entries.some(isToBeSaved);

/** The new travellers whom the member wants to keep. */
export const getTravelersPassportFormBody = (
  entries: readonly PassengerEntry[],
  language: string,
  departureDate: string,
): TravelerForm[] =>
  entries
    .filter(isToBeSaved)
    .map((entry) => createTravelerPassportForm({ departureDate, language, passengerData: entry.new }));
