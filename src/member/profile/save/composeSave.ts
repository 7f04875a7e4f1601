/*
 * Sorts the records of one save into at most two request bodies, one that creates and one that
 * updates. Traveler records are first matched to a stored person, while the others go through
 * `partOf`, whose transform also decides by `sendDataPost` which body the object joins. A
 * companion's objects are renamed and merged into that companion's entry, the member's go in at
 * the top level. Both bodies grow inside one shared `save` object, so the records are awaited one
 * after another and their order decides the order of lists and the analytics names.
 */
import { dateFormatAnUTCModel } from '@/core/dates/requestDates';
import { fullNameOf } from '@/core/text/text';
import { recordsOf } from '@/core/validation/recordModel';
import { Events, SubFunnels } from '@/telemetry/analytics/vocabulary';
import { isMachingStrictName } from '../model/names';
import { ProfileDataDocuments } from '../model/ProfileDataDocuments';
import { ProfileDataTravelers, profileTrackerTransform } from '../model/ProfileDataTravelers';
import type { ProfileRecord, TravelerRecord, UserRecord } from '../model/records';
import { findById, MEMBER_ID } from '../model/records';
import { birthdayOf, companionEntry, editTravelerPassport } from './companion';
import type { PartForm, ProfileFormRecord, TravelerForm } from './formRecords';
import type { ProfileBody } from './mappers';
import { toApiModel } from './mappers';
import type { Transformed } from './transforms';
import * as transforms from './transforms';
import { isCompanionId } from './transforms';

/** One request of a save, with what analytics hears of it. */
interface SaveRequest {
  body: ProfileBody;
  event?: string;
  subFunnel: string;
  funnel?: string;
}

/**
 * A side that received no object stays undefined. A passenger recognised as the member, with an
 * unchanged passport and no documents, leads to neither request.
 */
export interface Save {
  create?: SaveRequest;
  update?: SaveRequest;
  /** The passport of a booking's passenger, who was stored already, is another now. */
  hasChangedPassport: boolean;
}

type Report = Omit<SaveRequest, 'body'>;
type Part = Transformed<UserRecord>;

/**
 * A record as objects in the member's shape. A document without an id that is stored already is that document: so a
 * second try after a save that got through by half adds nothing twice.
 */
async function partOf(record: PartForm, travelerId: string, user: ProfileDataDocuments | null, id?: string) {
  // Waits for a transform and puts its data under the member's field name. `sendDataPost` and the
  // analytics names pass through untouched.
  const under = async <Data>(
    made: Promise<Transformed<Data>>,
    place: (data: Data) => UserRecord,
  ): Promise<Part> => {
    const result = await made;
    return { ...result, data: place(result.data) };
  };
  switch (record.type) {
    case 'PASSPORT': {
      const name = fullNameOf(user?.member.name, user?.member.lastName);
      // An id from the caller wins. An empty or missing one leads to a search for a matching
      // stored passport, and if that finds nothing the id stays undefined. Visa, residence and
      // address follow the same order.
      const passportId = id || user?.findPassport(record)?.id;
      return under(transforms.PassportTransform(travelerId, passportId, user, name, record), (passport) => ({
        passport,
      }));
    }
    case 'VISA':
      return under(
        transforms.VisaTransform(travelerId, id || user?.findVisa(record)?.id, user, record),
        (visa) => ({ visa }),
      );
    case 'RESIDENCE':
      return under(
        transforms.ResidenceTransform(travelerId, id || user?.findResidence(record)?.id, user, record),
        (residenceDocumentDetails) => ({ residenceDocumentDetails }),
      );
    case 'DESTINATION_ADDRESS':
      // The transform yields one address. The list around it lets `merge` append a second address
      // of the same save instead of replacing the first.
      return under(
        transforms.DestinationAddressTransform(
          travelerId,
          id || user?.findDestinationAddress(record)?.id,
          user,
          record,
        ),
        (address) => ({ globalDestinationAddress: [address] }),
      );
    // From here on the `id` argument plays no part: these kinds are not looked up among several
    // documents.
    case 'PERSONAL_PREFERENCES':
      return under(
        transforms.personalPreferencesTransform(travelerId, user?.personalPreferences.id, user, record),
        (personalPreferences) => ({ personalPreferences }),
      );
    case 'UPDATE_ABOUT_ME': {
      // Only a country that is left out falls back on the stored one; an empty text is kept as the
      // form's answer.
      const country = record.countryOfResidence ?? user?.contact.countryOfResidence;
      return under(transforms.ContactInformationTransform(travelerId, user, country, record), (contact) => ({
        contact,
      }));
    }
    case 'CONTACT_PHONE':
      return under(transforms.ContactPhoneTransform(travelerId, user, record), (contact) => ({ contact }));
    case 'TRAVEL_DETAILS':
      return under(transforms.SecureInfoTransform(travelerId, user, record), (travelDetails) => ({
        travelDetails,
      }));
    case 'EMERGENCY_CONTACT':
      return under(transforms.EmergencyContactTransform(travelerId, user, record), (emergencyContact) => ({
        emergencyContact,
      }));
  }
}

/**
 * Objects in the member's shape under a companion's names. There a missing value stays as it is, so a cleared one is
 * empty.
 */
function asCompanions(objects: UserRecord): TravelerRecord {
  // The names taken out here are spelt or shaped differently for a companion. The rest, such as
  // `emergencyContact`, keeps its name.
  const { contact, passport, personalPreferences, travelDetails, visa, ...alike } = objects;
  return {
    ...alike,
    ...(passport && { passports: passport }),
    ...(visa && { visas: visa }),
    ...(personalPreferences && { wheelchair: personalPreferences.wheelchair }),
    ...(contact && {
      countryCode: contact.countryCode,
      countryOfResidence: contact.countryOfResidence,
      telephones: contact.phoneNumber,
    }),
    ...(travelDetails && {
      canadianTravelNumber: travelDetails.canadianTravelNumber ?? '',
      ktn: travelDetails.globalEntryNumber ?? '',
      redressNumber: travelDetails.redressNumber ?? '',
    }),
  };
}

/** Lists grow; anything else is replaced. */
function merge(target: object, source: object): void {
  // Changes `target` in place and looks only at the top level. Passports [A] and [B] become [A,
  // B], but a field present with the value undefined still overwrites what was held.
  const fields = target as Record<string, unknown>;
  for (const [name, value] of Object.entries(source)) {
    const held = fields[name];
    fields[name] = Array.isArray(held) && Array.isArray(value) ? [...held, ...value] : value;
  }
}

/**
 * The prefix must be the whole of "TRAVELER": "TRAVEL_DETAILS" is a part and must not match. A new
 * part type starting with "TRAVELER" would take the wrong path.
 */
const isTraveler = (record: ProfileFormRecord): record is TravelerForm => record.type.startsWith('TRAVELER');

/** Both names and the day of birth: a looser test could overwrite a twin. */
const isSamePerson = ({ member }: ProfileDataDocuments, record: TravelerForm): boolean =>
  isMachingStrictName(member.name, record.firstName) &&
  isMachingStrictName(member.lastName, record.lastName) &&
  dateFormatAnUTCModel(member.birthdate) === birthdayOf(record);

/**
 * The requests that a save takes: one for all that is new, one for all that changes. The two lists of ids run beside
 * the records. Rejects when an object breaks its schema.
 */
export async function composeSave(
  accountNumber: string,
  profile: ProfileRecord,
  records: readonly ProfileFormRecord[],
  travelerIds: readonly (string | null | undefined)[] = [],
  documentIds: readonly (string | null | undefined)[] = [],
): Promise<Save> {
  // Lookups see the profile as it was passed in. What earlier records of this save have added
  // stands only in `save`.
  const users = new ProfileDataTravelers({ data: profile });
  const save: Save = { hasChangedPassport: false };

  /** The first record of a request gives it its name in analytics. */
  function dataOf(isNew: boolean, { event, subFunnel, funnel }: Report): ProfileRecord {
    const kind = isNew ? 'create' : 'update';
    // The body is made on first use, and what is returned is its live `data`, so merging into it
    // changes the request.
    save[kind] ??= { body: toApiModel(accountNumber), event, subFunnel, funnel };
    return save[kind].body.data;
  }

  function entryOf(data: ProfileRecord, id: string): TravelerRecord {
    // Keeps a companion to one entry per body. Changed details and a changed visa of the same
    // companion meet in one entry instead of two with the same id.
    const known = findById(data.travelers, id);
    if (known) return known;
    const entry = { _meta: { id } };
    merge(data, { travelers: [entry] });
    return entry;
  }

  function place(travelerId: string, objects: UserRecord, isNew: boolean, report: Report): void {
    const data = dataOf(isNew, report);
    // The member's id is no companion id, so those objects land at the top level. A new visa of a
    // stored companion goes into the create body, under an entry that otherwise needs only the id.
    if (isCompanionId(travelerId)) merge(entryOf(data, travelerId), asCompanions(objects));
    else merge(data, objects);
  }

  async function addPart(record: PartForm, travelerId: string, documentId?: string): Promise<void> {
    const part = await partOf(record, travelerId, users.travelerById(travelerId), documentId);
    // The part doubles as the report, since it carries the event and funnel names too.
    place(travelerId, part.data, part.sendDataPost, part);
  }

  async function addNewCompanion(record: TravelerForm, report: Report): Promise<void> {
    const entry = companionEntry(record);
    // `partOf` reads a passport's name from the user's member, so the entry just made stands in
    // for a stored profile.
    const user = new ProfileDataDocuments(profileTrackerTransform(entry));
    // Without a profile there is no stored passport to compare with, so a typed one is not dropped
    // as unchanged.
    const { data: passports } = await editTravelerPassport({ value: record });
    if (passports.length > 0) merge(entry, { passports });
    for (const document of record.documents ?? []) {
      merge(entry, asCompanions((await partOf(document, '', user)).data));
    }
    // The entry has no id that `entryOf` could find, so it is completed first and then appended
    // whole. The event is replaced because the shared report is that of an edit.
    merge(dataOf(true, { ...report, event: Events.ADDPAX_INFO }), { travelers: [entry] });
  }

  async function addTraveler(record: TravelerForm, travelerId: string): Promise<void> {
    const report = {
      event: Events.EDITPAX_INFO,
      funnel: record.funnel,
      subFunnel: record.subFunnel ?? SubFunnels.PASSENGER_INFORMATION,
    };
    // A member who travels is no companion of their own.
    const candidates = record.type === 'TRAVELER' ? users.getTravelers() : users.travelers;
    const isNamed = isCompanionId(travelerId);
    // An id given by the form beats the search by name and birthday. For other types than
    // "TRAVELER" the search may yield the member.
    const id = isNamed ? travelerId : candidates.find((user) => isSamePerson(user, record))?.id;
    if (!id) return addNewCompanion(record, report);

    if (isCompanionId(id)) {
      // The fallback keeps the id, so that the entry still names its companion when the profile
      // has no record of it.
      const stored = findById(recordsOf<TravelerRecord>(profile.travelers), id) ?? { _meta: { id } };
      // `isNamed` decides whether blank values may clear stored ones.
      merge(entryOf(dataOf(false, report), id), companionEntry(record, stored, isNamed));
    }
    const passport = await editTravelerPassport({
      id,
      profileDataUiModel: users.travelerById(id),
      value: record,
    });
    // Empty data means that no passport was typed or that it equals the stored one, so nothing is
    // sent and the flag stays false.
    if (passport.data.length > 0) {
      save.hasChangedPassport = true;
      place(id, { passport: passport.data }, passport.sendDataPost, report);
    }
    for (const document of record.documents ?? []) await addPart(document, id);
  }

  for (const [position, record] of records.entries()) {
    // A list may be shorter than the records: a missing, null or empty id means the member.
    const travelerId = travelerIds[position] || MEMBER_ID;
    if (isTraveler(record)) await addTraveler(record, travelerId);
    else await addPart(record, travelerId, documentIds[position] ?? undefined);
  }
  return save;
}
