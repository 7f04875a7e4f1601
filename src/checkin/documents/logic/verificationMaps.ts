/*
 * Builds the updates that can be sent without asking the traveller. For each passenger a source
 * draft is cut down to the fields that answer the codes still missing, completed with derived
 * fields and passed to validateRequestUpdateDocs. The two update builders share this path in
 * supplying and differ in their source: the member's profile, or what is already on file. Nothing
 * is sent from here; useVerifyDocs chooses the builder and sends its result.
 */
import { getCountryCodeByIsoCode } from '@/core/places/countries';
import { removeAccentsAndCapitalize } from '@/core/text/removeAccentsAndCapitalize';
import { fullNameOf } from '@/core/text/text';
import type { ProfileData } from '@/member/profile/model/ProfileData';
import { operatingCarriersList } from '@/pickers/carriers/operatingCarriersList';
import { genderLetter } from '../../models/genderLetter';
import { MISSING_DOCS } from '../../models/missingDocs';
import { validateRequestUpdateDocs } from './contracts';
import type { DocumentDraft, DraftField } from './draft';
import { FORM_FIELDS, pickFields } from './draft';
import { draftOnFile, draftOnFileForLeg, iso3Of, typedDate, withDerivedFields } from './onFile';
import type { ProfileMatch } from './profileMatch';
import {
  dynamicPassportSelection,
  dynamicResidenceSelection,
  dynamicVisaSelection,
  keeps,
  profileMatchOf,
} from './profileMatch';
import { visaExpirationDateValidation } from './schemas';
import type { PassengerUpdates } from './updateBody';
import type { DocumentFacts } from './useLegDocuments';

const PHONE: DraftField[] = ['contactCountryCode', 'contactNumber'];

/** The fields that answer a code. What belongs to one trip alone, such as an address, is never sent without asking. */
const SUPPLIES: Record<string, readonly DraftField[]> = {
  [MISSING_DOCS.BIRTH_DATE]: ['birthDate'],
  [MISSING_DOCS.GENDER]: ['gender'],
  [MISSING_DOCS.EMAIL]: ['email'],
  [MISSING_DOCS.PASSENGER_TRACING_CONTACT_EMAIL]: ['email'],
  [MISSING_DOCS.PHONE]: PHONE,
  [MISSING_DOCS.PASSENGER_TRACING_CONTACT_PHONE]: PHONE,
  [MISSING_DOCS.NATIONALITY]: ['detailsNationality'],
  [MISSING_DOCS.COUNTRY_OF_RESIDENCE]: ['detailsResidence'],
  [MISSING_DOCS.KNOWN_TRAVELLER_NUMBER]: ['travelerNumber'],
  [MISSING_DOCS.REDRESS_NUMBER]: ['redressNumber'],
  [MISSING_DOCS.CANADIAN_TRAVELLER_NUMBER]: ['ctn'],
  [MISSING_DOCS.PASSPORT]: FORM_FIELDS.PASSPORT,
  [MISSING_DOCS.VISA]: FORM_FIELDS.VISA,
  [MISSING_DOCS.PERMANENT_RESIDENT_CARD]: FORM_FIELDS.RESIDENCE,
  [MISSING_DOCS.EMERGENCY_CONTACT]: FORM_FIELDS.EMERGENCY_CONTACT,
};

/**
 * Drops undefined, empty strings and false alike, so a passportScanned of false disappears from
 * the draft. Since the key is gone, it can't overwrite a value when one draft is spread over
 * another.
 */
const filled = (draft: DocumentDraft): DocumentDraft =>
  Object.fromEntries(Object.entries(draft).filter(([, value]) => value));

const callingCodeOf = (code?: string): string => (code ? getCountryCodeByIsoCode(code) : '');

/** What of the profile is good for this trip, in the fields of the forms. */
export function draftFromProfile(
  leg: DocumentFacts,
  passengerNameNumber: string,
  match: ProfileMatch,
): DocumentDraft {
  // A passenger who doesn't match the profile gets an empty draft, so nothing of the member's is
  // offered for them.
  if (!match.isMatch) return {};
  const { contact, emergencyContact, passports, residences } = match;
  const choice = { ...leg, passengerNameNumber };
  const passport = dynamicPassportSelection({ ...choice, passports });
  const lasts = visaExpirationDateValidation(leg.currentFlight);
  // Filtering comes before the choice, so that dynamicVisaSelection picks only among visas whose
  // expiry date passes the check for this flight.
  const visas = match.visas?.filter(({ expirationDate }) => keeps(lasts, expirationDate));
  const visa = dynamicVisaSelection({ ...choice, visas });
  const residence = dynamicResidenceSelection({ ...choice, residences });
  // A member gets ZQ whatever rewardsProgram says; a non-member gets their own programme, or ZQ
  // when none is given. The code is turned into an airline name below, and one that the list lacks
  // leaves ffProgram out.
  const program = (!match.isMember && match.rewardsProgram) || 'ZQ';
  const fullName = fullNameOf(emergencyContact?.firstName, emergencyContact?.lastName);
  // What the profile lacks ends up as a missing key, which updateDataWithProfile relies on when it
  // spreads this draft over the residence on file. A gender of U becomes an empty string and drops
  // out too, so it never answers the question. A contact calling code is set only together with a
  // number.
  return filled({
    birthDate: typedDate(match.birthDate),
    gender: match.gender === 'U' ? '' : genderLetter(match.gender),
    email: match.email,
    ...(contact?.phoneNumber && {
      contactCountryCode: callingCodeOf(contact.countryCode),
      contactNumber: contact.phoneNumber,
    }),
    detailsNationality: iso3Of(passport?.nationality),
    detailsResidence: iso3Of(match.countryOfResidence),
    travelerNumber: match.ktn,
    redressNumber: match.redressNumber,
    ctn: match.ctn,
    ...(match.isMatchFFN &&
      match.frequentFlyerNumber && {
        ffNumber: match.frequentFlyerNumber,
        ffProgram: operatingCarriersList.find(({ code }) => code === program)?.airline,
      }),
    ...(passport && {
      passportNumber: passport.number,
      expirationDate: typedDate(passport.expirationDate),
      issueCountry: iso3Of(passport.issuingCountry),
      nationality: iso3Of(passport.nationality),
      countryResidence: iso3Of(match.countryOfResidence),
      passportScanned: passport.scannedPassport,
    }),
    visaNumber: visa?.number,
    visaExpirationDate: typedDate(visa?.expirationDate),
    residenceNumber: residence?.residenceDocumentNumber,
    residenceExpirationDate: typedDate(residence?.expirationDate),
    ...(fullName && {
      fullName: removeAccentsAndCapitalize(fullName),
      emergencyCountryCode: callingCodeOf(emergencyContact?.countryCode),
      emergencyNumber: emergencyContact?.telephone,
      relationship: emergencyContact?.relation,
    }),
  });
}

/** The update that answers, for each passenger, what they owe and the source has. */
function supplying(
  leg: DocumentFacts,
  isCodeShare: boolean,
  sourceOf: (nameNumber: string) => { draft: DocumentDraft; unasked?: readonly DraftField[] },
): PassengerUpdates {
  const drafts = leg.currentFlight.passengers2.map(({ passengerNameNumber: nameNumber }) => {
    const { draft, unasked = [] } = sourceOf(nameNumber);
    // A code without an entry in SUPPLIES adds no field and so remains unanswered. A passenger who
    // owes GENDER and PASSPORT gets gender and the passport form's fields, however much more the
    // source holds.
    const asked = leg.getMissingDocumentsByPax(nameNumber).flatMap((code) => SUPPLIES[code] ?? []);
    return [nameNumber, withDerivedFields(leg, nameNumber, pickFields(draft, [...asked, ...unasked]))];
  });
  // Without a current leg the optional chain gives undefined, and the negation makes the trip
  // count as international.
  const isInternational = !leg.documentsUIModel.getCurrentLeg()?.isDomesticLeg();
  return validateRequestUpdateDocs(Object.fromEntries(drafts), isInternational, isCodeShare);
}

/** What the member's profile can supply; a passenger without a loyalty number gets theirs too. */
export const updateDataWithProfile = (
  input: DocumentFacts & { isErrorFFN: boolean; isSeamless: boolean; profileDataUiModel: ProfileData },
): PassengerUpdates =>
  supplying(input, input.isSeamless, (nameNumber) => {
    // What is on file serves twice: the residence is a fallback for the profile's, and an existing
    // loyalty number keeps the profile's from being offered.
    const { countryResidence, ffNumber } = draftOnFile(input, nameNumber);
    const match = profileMatchOf(input, input.profileDataUiModel, nameNumber);
    const draft = draftFromProfile(input, nameNumber, match);
    // The residence on file joins only when the profile supplies a passport, and the later spread
    // lets the profile win: USA on file and CAN in the profile give CAN, while a profile without a
    // residence leaves USA. No code in SUPPLIES asks for the loyalty fields, so they have to
    // travel as unasked; after a failed association they are held back.
    return {
      draft: { ...(draft.passportNumber && filled({ countryResidence })), ...draft },
      unasked: ffNumber || input.isErrorFFN ? [] : ['ffNumber', 'ffProgram'],
    };
  });

/** What a partner still asks for although it is on file. */
export const updateDataSeamless = (leg: DocumentFacts): PassengerUpdates =>
  supplying(leg, true, (nameNumber) => ({ draft: filled(draftOnFileForLeg(leg, nameNumber)) }));
