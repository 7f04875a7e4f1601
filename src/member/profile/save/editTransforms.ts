/*
 * Binds one account number and one profile to a set of functions that build edit bodies. Each form
 * is joined with the id that the profile holds for that object and handed to a builder in
 * `bodies`; apart from the bare member contact, the result then loses every `_meta` without an id.
 * Functions for companions find their person by position in the profile.
 */
import type { ProfileData } from '../model/ProfileData';
import { Travelers } from '../model/Travelers';
import type {
  EmergencyContactValues,
  PassportValues,
  PreferencesValues,
  ResidenceValues,
  VisaValues,
} from './bodies';
import * as bodies from './bodies';

/** What is not stored yet goes without any id. */
const withoutEmptyIds = <Body>(body: Body): Body =>
  JSON.parse(JSON.stringify(body, (name, value) => (name === '_meta' && !value?.id ? undefined : value)));

/** Each makes the body of one edit: of the stored object where the profile has one, else of a new one. */
export function editTransforms(accountNumber: string, profile: ProfileData) {
  // A position without a traveler gets an empty one, so the builders have an object to read from
  // in either case.
  const travelerAt = (position: number) => profile.getTraveler(position) ?? new Travelers();
  const memberContactTransform = (countryOfResidence?: string) =>
    bodies.toApiModelContact(accountNumber, { ...profile.contact, countryOfResidence });

  return {
    memberContactTransform,

    emergencyContactDataTransform: (form: EmergencyContactValues) =>
      withoutEmptyIds(
        bodies.toApiModelEmergencyContact(accountNumber, { ...form, id: profile.getIdContactEmergency() }),
      ),

    emergencyContactDataTravelerTransform(form: EmergencyContactValues, position: number) {
      const values = { ...form, id: profile.getIdContactEmergencyTraveler(position) };
      return withoutEmptyIds(
        bodies.toApiModelEmergencyContactTraveler(accountNumber, values, travelerAt(position)),
      );
    },

    passportDataTransform(
      passportId: string | undefined,
      form: PassportValues & { countryOfResidence?: string },
      isScanned: boolean,
      withContact = false,
    ) {
      const { birthdate: dateOfBirth, name } = profile.getMemberInfo();
      // Name, birthday and id come after the form's values and so win over fields of the same name
      // in it.
      const values = { ...form, dateOfBirth, name, id: profile.getIdPassport(passportId) };
      const { data } = bodies.toApiModelPassportMember(accountNumber, values, isScanned);
      // Contact and passport share one `data`, where the contact wins on a common name. Spreading
      // false adds nothing. The contact's empty `_meta` is removed here too, as the clean-up
      // reaches nested objects.
      return withoutEmptyIds({
        data: { ...data, ...(withContact && memberContactTransform(form.countryOfResidence).data) },
      });
    },

    passportDataTravelersTransform(
      passportId: string | undefined,
      form: PassportValues,
      position: number,
      isScanned: boolean,
    ) {
      const traveler = travelerAt(position);
      const id = profile.getIdPassportTraveler(passportId, position);
      // Here the name and birthday are the companion's, not the member's.
      const values = { ...form, dateOfBirth: traveler.birthdate, name: traveler.name, id };
      return withoutEmptyIds(bodies.toApiModelPassportTraveler(accountNumber, values, traveler, isScanned));
    },

    personalPreferencesTransform: (form: PreferencesValues) =>
      withoutEmptyIds(
        bodies.toApiModelPersonalPreferences(accountNumber, {
          ...form,
          id: profile.getIdPersonalPreferences(),
        }),
      ),

    // Takes no document id, as the profile is asked for its residence document without one.
    residenceDocumentTransform: (form: ResidenceValues, isScanned: boolean) =>
      withoutEmptyIds(
        bodies.toApiModelResidenceDocument(
          accountNumber,
          { ...form, id: profile.getIdResidenceDocument() },
          isScanned,
        ),
      ),

    visaDataTravelerTransform(
      form: VisaValues,
      position: number,
      visaId: string | undefined,
      isScanned: boolean,
    ) {
      // Mind the argument order: position first, then id, the reverse of `getIdPassportTraveler`.
      const values = { ...form, id: profile.getIdVisaTraveler(position, visaId) };
      return withoutEmptyIds(
        bodies.toApiModelVisaTraveler(accountNumber, values, travelerAt(position), isScanned),
      );
    },
  };
}
