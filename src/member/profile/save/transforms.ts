/*
 * Turns a form's record into the object to send and says whether to post or update it. A transform
 * looks up what is stored for the user, lays the form over it, maps the result with the stored id
 * and awaits the schema, so a broken object rejects before anything is returned. Without a stored
 * object there is no id, and the object counts as new. New objects of the member are posted, but
 * several kinds go out as an update when they belong to a companion.
 */
import { Events, SubFunnels } from '@/telemetry/analytics/vocabulary';
import { formatName } from '../model/names';
import type { ProfileDataDocuments } from '../model/ProfileDataDocuments';
import type { PassportRecord } from '../model/records';
import { MEMBER_ID } from '../model/records';
import type {
  AboutMeForm,
  AddressForm,
  ContactPhoneForm,
  EmergencyContactForm,
  PreferencesForm,
  ResidenceForm,
  TravelDetailsForm,
  VisaForm,
} from './formRecords';
import * as mappers from './mappers';
import * as schemas from './profileSchemas';

// One form's record and what is stored of its user in; the object to send, and by which request, out.

export interface Transformed<Data> {
  data: Data;
  /**
   * Exactly one of the two flags is true in what `sentBy` gives, so a caller can group records by
   * request.
   */
  sendDataPost: boolean;
  sendDataPut: boolean;
  /** What analytics hears once it is saved. */
  event?: string;
  subFunnel: string;
}

/**
 * No user is allowed: lookups then give undefined, and the object is treated as new.
 */
type User = ProfileDataDocuments | null | undefined;

/**
 * An empty id and `MEMBER_ID` both mean the member, so an unset owner never counts as a companion.
 */
export const isCompanionId = (travelerId?: string | null): travelerId is string =>
  Boolean(travelerId) && travelerId !== MEMBER_ID;

const sentBy = (isPost: boolean) => ({ sendDataPost: isPost, sendDataPut: !isPost });

/** Most of what is new to a companion counts as a change of that companion. */
const isNewToMember = (stored: unknown, travelerId?: string): boolean =>
  !stored && !isCompanionId(travelerId);

/** An object replaces the stored one whole, so what the form leaves out is taken from that. */
const over = <Fields extends object>(stored: Fields | undefined, values: Fields): Fields =>
  ({
    ...stored,
    ...Object.fromEntries(
      Object.entries(values).filter(([, value]) => value !== undefined && value !== null),
    ),
  }) as Fields;

/**
 * The birth date falls back to that of the user's member, and to an empty text without a user.
 */
export async function PassportTransform(
  _travelerId: string | undefined,
  passportId: string | undefined,
  user: User,
  name: string,
  values: PassportRecord,
  dateOfBirth = user?.member.birthdate ?? '',
) {
  // Without a name the stored passport is not looked up, so the result is a post even if an id was
  // given.
  const stored = name ? user?.getPassportById(passportId) : undefined;
  // An edit keeps the stored default flag unless the form sets it. A new passport starts with
  // `primary` false, even if the form said true.
  const passport = stored ? over<PassportRecord>(stored, values) : { ...values, primary: false };
  const data = mappers.toApiModelPassport(passport, dateOfBirth, name, stored?.id);
  // The mapper gives a list, while the schema describes a single passport.
  await schemas.passportSchema.validate(data[0]);
  const event = stored ? Events.EDITPAX_PASS : Events.ADDPAX_PASS;
  // A new passport is posted for companions too; `isNewToMember` is deliberately not asked here.
  return { data, ...sentBy(!stored), event, subFunnel: SubFunnels.PASSPORT };
}

export async function personalPreferencesTransform(
  travelerId: string | undefined,
  preferencesId: string | undefined,
  user: User,
  record: PreferencesForm,
) {
  // Stored preferences count only when an id is given; without one the record is sent as new.
  const stored = preferencesId ? user?.personalPreferences : undefined;
  const values = stored ? { ...stored, wheelchair: record.wheelchair } : record;
  const data = mappers.toApiModelPersonalPreferences(values, stored?.id);
  await schemas.personalPreferencesSchema.validate(data);
  const request = sentBy(isNewToMember(stored, travelerId));
  return { data, ...request, event: '', subFunnel: SubFunnels.PERSONAL_PREFERENCES };
}

export async function ContactInformationTransform(
  _travelerId: string | undefined,
  user: User,
  countryOfResidence: string | undefined,
  record: AboutMeForm,
) {
  // The phone is sent back along with the country because the contact is one object; leaving it
  // out could lose it. The country has no such fallback and must be given, or the schema refuses
  // it.
  const data = mappers.toApiModelAboutMe({
    countryCode: record.countryCode ?? user?.contact.countryCode,
    countryOfResidence,
    phoneNumber: record.phoneNumber ?? user?.contact.phoneNumber,
  });
  await schemas.aboutMeSchema.validate(data);
  return { data, ...sentBy(false), subFunnel: SubFunnels.PASSENGER_INFORMATION };
}

export async function ContactPhoneTransform(
  _travelerId: string | undefined,
  user: User,
  record: ContactPhoneForm,
) {
  const { phone, phoneCode } = record;
  // The mirror image of the country form: here the stored country is sent back beside the new
  // phone.
  const data = mappers.toApiModelContact({
    phone,
    phoneCode,
    countryOfResidence: user?.contact.countryOfResidence,
  });
  await schemas.contactSchema.validate(data);
  return { data, ...sentBy(false), subFunnel: SubFunnels.CONTACT };
}

export async function VisaTransform(
  travelerId: string | undefined,
  visaId: string | undefined,
  user: User,
  record: VisaForm,
) {
  const stored = user?.getVisaById(visaId);
  const { emisionCountry, expirationDate, primary, scannedVisa, visaNumber } = record;
  const home = user?.contact.countryOfResidence;
  // An edit takes five fields from the form and the rest from the store, so a `typeVisa` in the
  // form does not change a stored visa. A new one gets the user's own country as both destination
  // and residence.
  const values = stored
    ? over<Partial<VisaForm>>(stored, { emisionCountry, expirationDate, primary, scannedVisa, visaNumber })
    : { ...record, destinationCountry: home, residenceCountry: home };
  const visa = mappers.toApiModelVisaDocument({ ...values, number: values.visaNumber }, stored?.id);
  await schemas.visaSchema.validate(visa);
  const event = stored ? Events.EDITPAX_VISA : Events.ADDPAX_VISA;
  return { data: [visa], ...sentBy(isNewToMember(stored, travelerId)), event, subFunnel: SubFunnels.VISA };
}

export async function SecureInfoTransform(
  travelerId: string | undefined,
  user: User,
  record: TravelDetailsForm,
) {
  const stored = user?.travelDetails;
  // An empty text is a value to `??`, so '' clears a number, while undefined keeps the stored one.
  // `ktn` is passed on only when details with an id are stored.
  const data = mappers.toApiNewModelTravelerDetails(
    {
      canadianTravelNumber: record.canadianTravelNumber ?? stored?.canadianTravelNumber,
      globalEntryNumber: record.globalEntryNumber ?? stored?.globalEntryNumber,
      redressNumber: record.redressNumber ?? stored?.redressNumber,
      ktn: stored?.id ? record.ktn : undefined,
    },
    stored?.id,
  );
  await schemas.secureInfoAddressSchema.validate(data);
  // The companion's own funnel name is used for details that are new; later edits share the
  // member's.
  const isCompanions = !stored?.id && isCompanionId(travelerId);
  return {
    data,
    ...sentBy(isNewToMember(stored?.id, travelerId)),
    event: Events.ADDPAX_SECURE_INFO,
    subFunnel: isCompanions ? SubFunnels.NEW_COMPANION_SECURE_FLIGHT_INFO : SubFunnels.SECURE_FLIGHT_INFO,
  };
}

export async function EmergencyContactTransform(
  travelerId: string | undefined,
  user: User,
  record: EmergencyContactForm,
) {
  const stored = user?.emergencyContact;
  // Names and number come from the form alone, so an omitted last name is not filled in from the
  // store. The calling code, relation and email do fall back, and an empty email becomes null.
  const data = mappers.toApiModelContactEmergency(
    {
      countryCode: record.phoneCode ?? record.countryCode ?? stored?.countryCode,
      emailContact: stored?.emailContact || null,
      firstName: record.firstName,
      lastName: record.lastName,
      relation: record.relation ?? stored?.relation,
      telephone: record.phone ?? record.telephone,
    },
    stored?.id,
  );
  await schemas.emergencyContactSchema.validate(data);
  return {
    data,
    ...sentBy(isNewToMember(stored?.id, travelerId)),
    event: stored?.id ? Events.EDITPAX_EC : Events.ADDPAX_EC,
    subFunnel: SubFunnels.EMERGENCY_CONTACT,
  };
}

export async function ResidenceTransform(
  travelerId: string | undefined,
  residenceId: string | undefined,
  user: User,
  record: ResidenceForm,
) {
  const stored = user?.getResidenceById(residenceId);
  // A form without a number means the same card, so its flags are kept.
  const number = record.residenceDocumentNumber ?? stored?.residenceDocumentNumber;
  // Another card in the place of the stored one is neither permanent nor scanned because that one was.
  const isAnother = formatName(number) !== formatName(stored?.residenceDocumentNumber);
  // Going from R1 to R2 resets both flags before the form is laid over, so a form that sets one of
  // them to true still wins.
  const kept = { ...stored, ...(isAnother && { permanentResident: false, scannedResidence: false }) };
  // A new card becomes the default, unlike a new passport.
  const values = stored ? over<Partial<ResidenceForm>>(kept, record) : { ...record, primary: true };
  const residence = mappers.toApiModelResidenceDocument(values, stored?.id);
  await schemas.residenceSchema.validate(residence);
  return {
    data: [residence],
    ...sentBy(isNewToMember(stored, travelerId)),
    event: Events.ADDPAX_RESIDENCE,
    subFunnel: isCompanionId(travelerId) ? SubFunnels.NEW_COMPANION_DOC_RESIDENCE : SubFunnels.DOC_RESIDENCE,
  };
}

export async function DestinationAddressTransform(
  _travelerId: string | undefined,
  addressId: string | undefined,
  user: User,
  record: AddressForm,
) {
  const stored = user?.getDestinationAddressById(addressId);
  // A new address in Leon is called Leon unless the form names it. A stored one is used whole as
  // the base, so its name stays when the form has none.
  const data = mappers.toApiModelNewDestinationAddress(
    // Check-in asks for no name.
    over<Partial<AddressForm>>(stored ?? { addressName: record.city }, record),
    stored?.id,
  );
  await schemas.newDestinationAddressSchema.validate(data);
  // As with passports, a new address is posted for a companion as well.
  return {
    data,
    ...sentBy(!stored),
    event: Events.ADDPAX_DOC_RES,
    subFunnel: SubFunnels.DESTINATION_ADDRESS,
  };
}
