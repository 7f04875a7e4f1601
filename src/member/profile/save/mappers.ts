/*
 * Shapes loose values into the objects that a profile body is made of, without reading or changing
 * any shared state. The mappers differ in how they treat a gap: some fill it with an empty text,
 * false or a default, others leave it undefined. Since an object with an id replaces the stored
 * one whole, a caller that edits has to supply the stored values itself, as `companionEntry` does
 * before it calls `toApiModelBaseTraveler`. Some return a list of one, ready to be joined with
 * other lists.
 */
import { transformAccountNumber } from '../../session/accountNumber';
import type {
  AddressRecord,
  ContactRecord,
  EmergencyContactRecord,
  Identified,
  PassportRecord,
  PreferencesRecord,
  ProfileRecord,
  ResidenceRecord,
  RewardsProgramRecord,
  TravelDetailsRecord,
  TravelerRecord,
  UsAddressRecord,
  VisaRecord,
} from '../model/records';
import type { PreferencesForm, TravelerValues } from './formRecords';

// Values in, one object of a body out. With an id the object replaces the stored one whole; without, it is new.

export interface ProfileBody {
  data: ProfileRecord & { hasNewData?: boolean };
}

/**
 * An empty id counts as none, and then the object gets no `_meta` key at all.
 */
const identity = (id?: string): Identified => (id ? { _meta: { id } } : {});

/** A loyalty number as the service wants it; only the airline's own have a fixed length. */
export const loyaltyNumber = (number: string, program?: string): string =>
  program === 'ZQ' ? transformAccountNumber(number) : number;

/**
 * Makes a fresh object on each call, which matters because `composeSave` merges into it and keeps
 * two such bodies apart.
 */
export const toApiModel = (accountNumber: string): ProfileBody => ({ data: { accountNumber } });

/**
 * Fills every gap with an empty text and fixes the nickname, whatever the values say. It attaches
 * no id.
 */
export const toApiModelAboutMe = (values: ContactRecord): ContactRecord => ({
  countryCode: values.countryCode ?? '',
  countryOfResidence: values.countryOfResidence ?? '',
  nickname: 'HOME',
  phoneNumber: values.phoneNumber ?? '',
});

/**
 * Renames on the way: `ctn`, `phoneCode`, `email` and `phone` become `canadianTravelNumber`,
 * `countryCode`, `emails` and `telephones`. An empty `dateOfBirth` gives way to `birthdate`: ''
 * and '1990-02-01' yield '1990-02-01'. An empty `relationship` stays empty; only a missing one
 * becomes 'Other'.
 */
export const toApiModelBaseTraveler = (values: TravelerValues, id?: string): [TravelerRecord] => [
  {
    accountNumber: values.accountNumber ?? '',
    canadianTravelNumber: values.ctn ?? '',
    countryCode: values.phoneCode ?? '',
    countryOfResidence: values.countryOfResidence ?? '',
    dateOfBirth: values.dateOfBirth || (values.birthdate ?? ''),
    emails: values.email ?? '',
    firstName: values.firstName ?? '',
    frequentFlyerNumber: values.frequentFlyerNumber ?? '',
    gender: values.gender ?? '',
    ktn: values.ktn ?? '',
    lastName: values.lastName ?? '',
    middleName: values.middleName ?? '',
    nickname: values.nickname ?? '',
    recoverInCheckIn: values.recoverInCheckIn ?? false,
    redressNumber: values.redressNumber ?? '',
    relationship: values.relationship ?? 'Other',
    telephones: values.phone ?? '',
    wheelchair: values.wheelchair ?? false,
    ...identity(id),
  },
];

/**
 * Takes the phone field's names, where `toApiModelAboutMe` takes the service's. Gaps stay
 * undefined, apart from the nickname.
 */
export const toApiModelContact = (
  values: { phoneCode?: string; countryOfResidence?: string; nickname?: string; phone?: string },
  id?: string,
): ContactRecord => ({
  countryCode: values.phoneCode,
  countryOfResidence: values.countryOfResidence,
  nickname: values.nickname ?? 'HOME',
  phoneNumber: values.phone,
  ...identity(id),
});

/**
 * Fields are picked one by one, so extras such as a form's `type` stay out of the body.
 * `recoverInCheckIn` is false whatever the values hold.
 */
export const toApiModelContactEmergency = (
  values: EmergencyContactRecord,
  id?: string,
): EmergencyContactRecord => ({
  countryCode: values.countryCode,
  emailContact: values.emailContact,
  firstName: values.firstName,
  lastName: values.lastName,
  recoverInCheckIn: false,
  relation: values.relation,
  telephone: values.telephone,
  ...identity(id),
});

/** An address whose gaps are filled; `toApiModelNewDestinationAddress` sends them as they are. */
// Kept, though nothing uses it yet.
export const toApiModelGlobalDestinationAddress = (values: AddressRecord, id?: string): AddressRecord => ({
  addressName: values.addressName ?? 'HOME',
  city: values.city ?? '',
  countryCode: values.countryCode ?? '',
  postalCode: values.postalCode ?? '',
  primary: values.primary ?? true,
  stateCode: values.stateCode ?? '',
  street: values.street ?? '',
  ...identity(id),
});

/**
 * Gaps stay undefined here, and `primary` gets no default. This one also carries `nearAirport`.
 */
export const toApiModelNewDestinationAddress = (values: AddressRecord, id?: string): AddressRecord => ({
  addressName: values.addressName,
  city: values.city,
  countryCode: values.countryCode,
  nearAirport: values.nearAirport,
  postalCode: values.postalCode,
  primary: values.primary,
  stateCode: values.stateCode,
  street: values.street,
  ...identity(id),
});

/**
 * Birthday and name come from the arguments; those inside `values` are ignored. Only the number
 * has a fallback, an empty text.
 */
export const toApiModelPassport = (
  values: PassportRecord,
  dateOfBirth: string,
  name: string,
  id?: string,
): [PassportRecord] => [
  {
    dateOfBirth,
    expirationDate: values.expirationDate,
    issuingCountry: values.issuingCountry,
    name,
    nationality: values.nationality,
    number: values.number ?? '',
    primary: values.primary,
    recoverInCheckIn: false,
    scannedPassport: values.scannedPassport,
    ...identity(id),
  },
];

/**
 * `wheelchair` arrives as text and only the exact 'true' counts: 'false', 'True' and a missing
 * value all give false. To keep a stored true, the caller has to pass it in as text.
 */
export const toApiModelPersonalPreferences = (
  values: Omit<PreferencesForm, 'type'>,
  id?: string,
): PreferencesRecord => ({
  earlyCheckin: values.earlyCheckin ?? false,
  homeAirport: values.homeAirport ?? '',
  recoverInCheckIn: values.recoverInCheckIn ?? false,
  seatPreference: values.seatPreference ?? '',
  wheelchair: values.wheelchair === 'true',
  ...identity(id),
});

/**
 * The defaults apply only to missing values, so an explicit `primary: false` stays false while an
 * absent one becomes true.
 */
export const toApiModelResidenceDocument = (values: ResidenceRecord, id?: string): ResidenceRecord => ({
  countryOfIssue: values.countryOfIssue,
  expirationDate: values.expirationDate,
  permanentResident: values.permanentResident ?? false,
  primary: values.primary ?? true,
  residenceDocumentNumber: values.residenceDocumentNumber,
  scannedResidence: values.scannedResidence ?? false,
  ...identity(id),
});

/** A list of one card, which counts as permanent unless the values say otherwise. */
// Kept, though nothing uses it yet.
export const toApiModelResidence = (values: ResidenceRecord, id?: string): [ResidenceRecord] => [
  toApiModelResidenceDocument({ ...values, permanentResident: values.permanentResident ?? true }, id),
];

/**
 * Only a number of program 'ZQ' is reformatted; any other goes through as typed, and a missing
 * program becomes an empty text.
 */
export const toApiModelRewardsProgram = (
  values: { rewardsNumber?: string; rewardsProgram?: string },
  id?: string,
): RewardsProgramRecord => ({
  ffn: loyaltyNumber(values.rewardsNumber ?? '', values.rewardsProgram),
  rewardsProgram: values.rewardsProgram ?? '',
  ...identity(id),
});

/**
 * `ktn` becomes `globalEntryNumber` and `redress` becomes `redressNumber`. Both are present in the
 * result even when empty, whereas `toApiNewModelTravelerDetails` leaves empty ones out.
 */
export const toApiModelTravelerDetails = (
  values: { ktn?: string; redress?: string },
  id?: string,
): TravelDetailsRecord => ({
  globalEntryNumber: values.ktn ?? '',
  redressNumber: values.redress ?? '',
  ...identity(id),
});

/** The one address in the United States, which the profile keeps apart from the others. */
// Kept, though nothing uses it yet.
export const toApiModelUsDestinationAddress = (values: UsAddressRecord, id?: string): UsAddressRecord => ({
  city: values.city ?? '',
  countryCode: values.countryCode ?? '',
  line1: values.line1 ?? '',
  postalCode: values.postalCode ?? '',
  stateCode: values.stateCode ?? '',
  ...identity(id),
});

/**
 * The number comes in as `number` and goes out as `visaNumber`. A caller that starts from a stored
 * visa must rename it, or the result has an empty number.
 */
type VisaValues = Omit<VisaRecord, 'visaNumber'> & { number?: string };

/**
 * An empty text is kept: `destinationCountry` '' stays '', while undefined or null becomes 'MEX'.
 */
export const toApiModelVisaDocument = (values: VisaValues, id?: string): VisaRecord => ({
  destinationCountry: values.destinationCountry ?? 'MEX',
  emisionCountry: values.emisionCountry ?? 'MEX',
  expirationDate: values.expirationDate ?? '',
  primary: values.primary ?? true,
  recoverInCheckIn: values.recoverInCheckIn ?? false,
  residenceCountry: values.residenceCountry ?? 'MEX',
  scannedVisa: values.scannedVisa ?? false,
  typeVisa: values.typeVisa ?? 'Clase 2',
  visaNumber: values.number ?? '',
  ...identity(id),
});

/** A list of one visa. Unlike in `toApiModelVisaDocument`, an empty value takes the default too. */
// Kept, though nothing uses it yet.
export const toApiModelVisa = (values: VisaValues, id?: string): [VisaRecord] => [
  {
    destinationCountry: values.destinationCountry || 'MEX',
    emisionCountry: values.emisionCountry || 'MEX',
    expirationDate: values.expirationDate,
    primary: values.primary || false,
    recoverInCheckIn: Boolean(values.recoverInCheckIn),
    residenceCountry: values.residenceCountry || 'MEX',
    scannedVisa: Boolean(values.scannedVisa),
    typeVisa: values.typeVisa || 'Clase 2',
    visaNumber: values.number ?? '',
    ...identity(id),
  },
];

/** Only the numbers that are filled in. */
export function toApiNewModelTravelerDetails(
  { ktn, globalEntryNumber, redressNumber, canadianTravelNumber }: TravelDetailsRecord & { ktn?: string },
  id?: string,
): TravelDetailsRecord {
  // Drops undefined, null and empty numbers alike: `ktn` '' with `redressNumber` '123' returns
  // only the latter. `ktn` keeps its own name and is not folded into `globalEntryNumber`. With
  // nothing filled in, the result is just the id, or an empty object.
  const numbers = Object.entries({ ktn, globalEntryNumber, redressNumber, canadianTravelNumber });
  return { ...Object.fromEntries(numbers.filter(([, number]) => number)), ...identity(id) };
}
