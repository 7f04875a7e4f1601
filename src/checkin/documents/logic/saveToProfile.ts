/*
 * Turns what passengers typed at check-in into records for the member's profile, and tells the
 * screens when to offer this or to warn of a replacement. One table says for each kind of form
 * which tick asks for saving, how the record is made and which held document it replaces. The
 * transformer goes through the drafts, matches each passenger with a profile user, and stores
 * ticked documents with that user or inside a new companion. It returns parallel lists in which
 * one position describes one save.
 */
import type { CopyId } from '@/core/copy/dictionary';
import { formatToBodyRequest } from '@/core/dates/requestDates';
import { isMatchingPax } from '@/member/profile/isMatchingPax';
import { formatName } from '@/member/profile/model/names';
import type { ProfileData } from '@/member/profile/model/ProfileData';
import type { Identified } from '@/member/profile/model/records';
import { idOf } from '@/member/profile/model/records';
import type { PartForm, ProfileFormRecord, TravelerForm } from '@/member/profile/save/formRecords';
import type { DocumentDraft, FormKind, PassengerDrafts, SaveField } from './draft';
import { draftOnFile, iso3Of } from './onFile';
import type { ProfileMatch } from './profileMatch';
import { profileMatchOf } from './profileMatch';
import type { DocumentFacts } from './useLegDocuments';

type Sources = Pick<DocumentFacts, 'currentFlight' | 'getDynamicDocsByNameNumber'> & {
  profileDataUiModel: ProfileData;
};

/**
 * One entry of the table below. Both functions get the draft, and replaces also the profile match,
 * so an entry needs no state of its own.
 */
interface Saving {
  /**
   * The name of the check box in the draft that asks for this document to be saved.
   */
  field: SaveField;
  name: CopyId;
  /** Nothing while the draft lacks the document. */
  record: (draft: DocumentDraft) => PartForm | '' | false | undefined;
  /** What it takes the place of: the profile keeps one of a kind for each country. */
  replaces: (draft: DocumentDraft, match: ProfileMatch) => (Identified & { number?: string }) | undefined;
}

/**
 * A form kind without an entry has nothing to save. The order of the entries is the order of a
 * passenger's names, so it also affects which name the toast shows.
 */
export const SAVINGS: Partial<Record<FormKind, Saving>> = {
  PASSPORT: {
    field: 'savePassportToProfile',
    name: 'CKI_TITLE_PASSPORT',
    // An empty number makes the whole expression falsy, so no record is made from a passport
    // without one, whatever else was typed.
    record: (draft) =>
      draft.passportNumber && {
        type: 'PASSPORT',
        expirationDate: formatToBodyRequest(draft.expirationDate),
        issuingCountry: draft.issueCountry,
        nationality: draft.nationality,
        number: draft.passportNumber,
        scannedPassport: draft.passportScanned ?? false,
      },
    // A held entry without a number does not count as a document to be replaced. The country is
    // converted first, because the draft holds it as a three-letter code.
    replaces: (draft, { passports }) =>
      passports?.find(
        ({ issuingCountry, number }) => number && iso3Of(issuingCountry) === draft.issueCountry,
      ),
  },
  VISA: {
    field: 'saveVisaToProfile',
    name: 'CKI_TITLE_VISA',
    record: (draft) =>
      draft.visaNumber && {
        type: 'VISA',
        emisionCountry: draft.countryDestination,
        expirationDate: formatToBodyRequest(draft.visaExpirationDate),
        scannedVisa: draft.visaScanned ?? false,
        visaNumber: draft.visaNumber,
      },
    // The visa number is copied to "number" so that overwritesDocument can read the same property
    // for all three numbered documents. The id stays on the copy, as the transformer needs it.
    replaces: (draft, { visas }) =>
      visas
        ?.map((visa) => ({ ...visa, number: visa.visaNumber }))
        .find(({ emisionCountry, number }) => number && iso3Of(emisionCountry) === draft.countryDestination),
  },
  RESIDENCE: {
    field: 'saveResidenceToProfile',
    name: 'CKI_TITLE_RESIDENCE',
    record: (draft) =>
      draft.residenceNumber && {
        type: 'RESIDENCE',
        countryOfIssue: draft.residenceCountryDestination,
        expirationDate: formatToBodyRequest(draft.residenceExpirationDate),
        residenceDocumentNumber: draft.residenceNumber,
      },
    // The card's number gets the common name "number" too, for the same comparison.
    replaces: (draft, { residences }) =>
      residences
        ?.map((card) => ({ ...card, number: card.residenceDocumentNumber }))
        .find(
          ({ countryOfIssue, number }) =>
            number && iso3Of(countryOfIssue) === draft.residenceCountryDestination,
        ),
  },
  DESTINATION: {
    field: 'saveDestinationToProfile',
    name: 'CKI_TITLE_DESTINATION',
    // An address is recognised by its street: city and state alone, as a transit asks for them,
    // make no record.
    record: ({ city, country, state, street, zipCode }) =>
      street && {
        type: 'DESTINATION_ADDRESS',
        city,
        countryCode: country,
        postalCode: zipCode,
        stateCode: state,
        street,
      },
    // No held address is named, so saving one does not point at an earlier record.
    replaces: () => undefined,
  },
  EMERGENCY_CONTACT: {
    field: 'saveEmergencyContactToProfile',
    name: 'CKI_PASSENGERINFO_EMERGENCY_CONTACT',
    record: ({ emergencyCountryCode, emergencyNumber, fullName = '', relationship }) => {
      // The first word becomes the first name and the rest the last name: "Ana Perez Diaz" gives
      // "Ana" and "Perez Diaz". A single word leaves the last name empty.
      const [firstName, ...lastNames] = fullName.split(' ');
      return (
        fullName && {
          type: 'EMERGENCY_CONTACT',
          countryCode: emergencyCountryCode,
          firstName,
          lastName: lastNames.join(' '),
          relation: relationship,
          telephone: emergencyNumber,
        }
      );
    },
    // A contact without an id cannot be addressed as a stored record, so it is not reported as
    // replaced.
    replaces: (_draft, { emergencyContact }) => (idOf(emergencyContact) ? emergencyContact : undefined),
  },
};

/** Saving this form would put its document in the place of one with another number. */
export function overwritesDocument(kind: FormKind, draft: DocumentDraft, match: ProfileMatch): boolean {
  // Undefined if the kind has no entry, if nothing is held for that country, or if the passenger
  // has no match; the answer is then false.
  const held = SAVINGS[kind]?.replaces(draft, match)?.number;
  const typed = { PASSPORT: draft.passportNumber, VISA: draft.visaNumber, RESIDENCE: draft.residenceNumber };
  // Both numbers are normalised before they are compared, so a difference in capitals alone is not
  // taken for another document.
  return Boolean(held) && formatName(held) !== formatName(typed[kind as keyof typeof typed]);
}

/** A passenger as a companion: what was typed, else what is on file. */
function travelerOf(sources: Sources, nameNumber: string, changed: DocumentDraft, isDom: boolean) {
  const { firstName, lastName } = sources.currentFlight.getPassengerBasicInfoByNameNumber(nameNumber);
  const known = draftOnFile(sources, nameNumber);
  // Number and country code come from the same source. Chosen one by one, a newly typed number
  // could end up with the code of the old one.
  const phone = changed.contactNumber ? changed : known;
  // Typed values win over those on file. For the residence, a domestic trip may fall back on the
  // nationality once neither source has a country of residence.
  return {
    firstName,
    lastName,
    countryOfResidence:
      changed.countryResidence ||
      changed.detailsResidence ||
      known.countryResidence ||
      (isDom && (changed.detailsNationality || known.nationality)) ||
      '',
    dateOfBirth: changed.birthDate || known.birthDate,
    email: changed.email || known.email,
    gender: changed.gender || known.gender,
    phone: phone.contactNumber,
    phoneCode: phone.contactCountryCode,
  };
}

/** Whether to offer that a passenger becomes a companion: all about them is known, and they are not one yet. */
export function shouldShowSaveToProfile({
  getChangedData = {},
  isDom = false,
  passengerNameNumber,
  ...sources
}: Sources & { getChangedData?: DocumentDraft; isDom?: boolean; passengerNameNumber: string }): boolean {
  // The dialling code is taken out before the check, so a missing code does not prevent the offer.
  // Any other empty detail does.
  const { phoneCode: _, ...traveler } = travelerOf(sources, passengerNameNumber, getChangedData, isDom);
  const { birthDate } = sources.currentFlight.getPassengerBasicInfoByNameNumber(passengerNameNumber);
  return (
    Object.values(traveler).every(Boolean) &&
    !isMatchingPax({
      profileDataUiModel: sources.profileDataUiModel,
      travelerFirstName: traveler.firstName,
      travelerLastName: traveler.lastName,
      travelerBirthDate: birthDate,
    })
  );
}

/** What the member has ticked to keep, as `updateProfileData` takes it. The drafts have their derived fields. */
export function checkinUpdateProfileDocumentsTransformer(drafts: PassengerDrafts, sources: Sources) {
  // User, document and record are kept together in one list and split at the end, so the three
  // returned lists cannot get out of step.
  const saves: { record: ProfileFormRecord; userId: string; documentId: string }[] = [];
  // Kept apart from the saves because the two counts differ for a companion.
  const names: CopyId[] = [];
  for (const [nameNumber, draft] of Object.entries(drafts)) {
    const match = profileMatchOf(sources, sources.profileDataUiModel, nameNumber);
    const documents = Object.values(SAVINGS).flatMap(({ field, name, record, replaces }) => {
      // A document needs both its tick and enough data for a record; a tick on an empty form is
      // dropped without an error.
      const made = draft[field] && record(draft);
      return made ? [{ record: made, name, documentId: idOf(replaces(draft, match)) }] : [];
    });
    const { userId } = match;
    // A matched passenger gets a separate save for each document, all under the same user id.
    if (userId) saves.push(...documents.map(({ record, documentId }) => ({ record, userId, documentId })));
    else if (draft.saveTravelerToProfile) {
      // The companion and the documents go as one record, since there is no user yet to file the
      // documents under. The nationality may stand in for the residence here, whatever the trip.
      const record: TravelerForm = {
        type: 'TRAVELER_CHECKIN',
        ...travelerOf(sources, nameNumber, draft, true),
        documents: documents.map((document) => document.record),
      };
      saves.push({ record, userId: '', documentId: '' });
      // Added before the names of the documents, so that for this passenger the companion is named
      // first.
      names.push('CKI_TITLE_COMPANION');
    } else continue;
    // Reached only if something can be stored: for an unmatched passenger without the companion
    // tick, ticked documents are neither saved nor counted.
    names.push(...documents.map(({ name }) => name));
  }
  // The number counts names, not saves: a new companion with a passport and a visa is one save but
  // counts as three.
  return {
    documentsToUpdateToProfile: saves.map(({ record }) => record),
    userIds: saves.map(({ userId }) => userId),
    documentsIds: saves.map(({ documentId }) => documentId),
    numOfDocumentsToSave: names.length,
    docCopyIDToShowInToast: names[0],
  };
}
