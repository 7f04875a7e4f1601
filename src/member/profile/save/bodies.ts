/*
 * Builds the bodies that save parts of a profile, from the values of a form and the member's
 * account number. Small helpers each shape one object, such as a passport or a visa; the exported
 * builders put them under the field name that the service uses and wrap them with `body`. For a
 * companion the change travels inside `travelers`, together with the data already held. Nothing is
 * sent or remembered here. Fields left undefined vanish once a body is written as JSON, so the
 * defaults decide what the service gets to see.
 */
import type {
  AddressRecord,
  ContactRecord,
  EmergencyContactRecord,
  TravelerRecord,
  VisaRecord,
} from '../model/records';
import type { Travelers } from '../model/Travelers';
import { loyaltyNumber, toApiModelContactEmergency } from './mappers';

// Whole bodies from the forms of the member's view model. Unlike the mappers they always write an id, if an empty one.

interface WithId {
  /**
   * Forms keep the id flat; `identity` moves it to `_meta.id`, where the records have it.
   */
  id?: string;
}

type RewardsForm = Partial<Record<'rewardsProgram' | 'rewardsNumber' | 'ktn' | 'redress', string>>;

export type EmergencyContactValues = EmergencyContactRecord & WithId;

/**
 * The form says `passportNumber` where the stored record says `number`; `passportOf` translates.
 */
export type PassportValues = Partial<
  Record<
    'id' | 'dateOfBirth' | 'expirationDate' | 'issuingCountry' | 'name' | 'nationality' | 'passportNumber',
    string
  >
> & { primary?: boolean };

/**
 * The number of the visa is read from `documentNumber`. The `visaNumber` that comes with the
 * record type is not looked at.
 */
export type VisaValues = VisaRecord & WithId & { documentNumber?: string };

export type ResidenceValues = Partial<
  Record<'id' | 'documentNumber' | 'countryOfIssue' | 'expirationDate', string>
> & {
  isPermanentResident?: boolean;
};

/**
 * The wheelchair answer may be a real boolean or the text 'true' or 'false';
 * `toApiModelPersonalPreferences` settles which.
 */
export type PreferencesValues = WithId & { wheelchair?: boolean | string };

/**
 * The objects are spread after the account number, so one with its own `accountNumber` at this
 * level would replace the member's. A companion's stays inside `travelers`.
 */
const body = <Objects extends object>(accountNumber: string, objects: Objects) => ({
  data: { accountNumber, ...objects },
});

/**
 * A missing id becomes an empty text. The default applies to undefined only.
 */
const identity = (id = '') => ({ _meta: { id } });

/**
 * Picks the three fields by name, so further form values do not slip into the contact. The
 * nickname is fixed, whatever the form holds.
 */
const contactOf = ({ countryCode, countryOfResidence, phoneNumber }: ContactRecord) => ({
  countryCode,
  countryOfResidence,
  nickname: 'HOME',
  phoneNumber,
});

/**
 * An empty or missing number is passed on as it is and never reaches `loyaltyNumber`, which would
 * pad it. With the programme ZQ, 12345 becomes 00000012345.
 */
const rewardsOf = ({ rewardsNumber, rewardsProgram }: RewardsForm) => ({
  ffn: rewardsNumber && loyaltyNumber(rewardsNumber, rewardsProgram),
  rewardsProgram,
});

/**
 * The mapper is called without the id, which is written here instead, so that an empty one is sent
 * too.
 */
const emergencyContactOf = (form: EmergencyContactValues) => ({
  ...identity(form.id),
  ...toApiModelContactEmergency(form),
});

/**
 * The scan is an argument of its own because the form values do not hold it. A missing number is
 * sent as an empty text, but a missing date stays undefined and so drops out of the request.
 */
const passportOf = (form: PassportValues, scannedPassport: boolean) => ({
  ...identity(form.id),
  dateOfBirth: form.dateOfBirth,
  expirationDate: form.expirationDate,
  issuingCountry: form.issuingCountry,
  name: form.name,
  nationality: form.nationality,
  number: form.passportNumber ?? '',
  primary: form.primary ?? false,
  recoverInCheckIn: false,
  scannedPassport,
});

/**
 * With `||` an empty text gets the default as well: a destination of '' is sent as MEX. The
 * issuing country falls back to the two-letter MX, the destination to three letters. Unlike a
 * passport, a visa takes `recoverInCheckIn` from the form.
 */
const visaOf = (form: VisaValues, scannedVisa: boolean) => ({
  ...identity(form.id),
  destinationCountry: form.destinationCountry || 'MEX',
  emisionCountry: form.emisionCountry || 'MX',
  expirationDate: form.expirationDate,
  primary: form.primary || false,
  recoverInCheckIn: Boolean(form.recoverInCheckIn),
  residenceCountry: form.residenceCountry || 'Mexico',
  scannedVisa,
  typeVisa: form.typeVisa || 'Clase 2',
  visaNumber: form.documentNumber ?? '',
});

/**
 * No id and no scan mark here. The member's builder adds both around this object, the companion's
 * adds neither.
 */
const residenceOf = (form: ResidenceValues) => ({
  countryOfIssue: form.countryOfIssue,
  expirationDate: form.expirationDate,
  permanentResident: form.isPermanentResident,
  residenceDocumentNumber: form.documentNumber,
});

/** The companion is sent again as stored, around the object that changes. */
const withTraveler = <Objects extends object>(accountNumber: string, traveler: Travelers, objects: Objects) =>
  body(accountNumber, {
    travelers: [
      {
        ...identity(traveler.id),
        accountNumber: traveler.accountNumber,
        countryOfResidence: traveler.countryOfResidence,
        dateOfBirth: traveler.birthdate,
        emails: traveler.email,
        firstName: traveler.name,
        frequentFlyerNumber: traveler.frequentFlyerNumber,
        gender: traveler.gender,
        ktn: traveler.ktn,
        lastName: traveler.lastName,
        middleName: traveler.middleName,
        nickname: traveler.nickname,
        recoverInCheckIn: traveler.recoverInCheckIn,
        redressNumber: traveler.redressNumber,
        telephones: traveler.contact.phoneNumber,
        wheelchair: traveler.wheelchair,
        ...objects,
      },
    ],
  });

/** The contact with the loyalty and the secure-flight numbers, for a form that saves them together. */
// Kept, though nothing uses it yet.
export function toApiModel(
  accountNumber: string,
  form: ContactRecord & RewardsForm & { rewardsProgramId?: string; travelDetailsId?: string },
) {
  // The defaults make absent numbers go out as empty texts. Without them the fields would be
  // undefined and missing from the request, as happens in `toApiModelTravelDetails`.
  const { ktn = '', redress = '', rewardsNumber = '', rewardsProgram = '' } = form;
  return body(accountNumber, {
    contact: contactOf(form),
    rewardsProgram: { ...identity(form.rewardsProgramId), ...rewardsOf({ rewardsNumber, rewardsProgram }) },
    travelDetails: { ...identity(form.travelDetailsId), globalEntryNumber: ktn, redressNumber: redress },
  });
}

/**
 * Takes a whole contact record, but `contactOf` lets only the country code, residence and phone
 * through.
 */
export const toApiModelContact = (accountNumber: string, form: ContactRecord) =>
  body(accountNumber, { contact: contactOf(form) });

/** The secure-flight numbers, without the envelope that every other builder here adds. */
export const toApiModelTravelDetails = (_accountNumber: string, { ktn, redress }: RewardsForm) => ({
  travelDetails: { globalEntryNumber: ktn, redressNumber: redress },
});

/** The loyalty number with the secure-flight numbers. */
// Kept, though nothing uses it yet.
export const toApiModelRewards = (accountNumber: string, form: RewardsForm) =>
  body(accountNumber, { rewardsProgram: rewardsOf(form), ...toApiModelTravelDetails(accountNumber, form) });

/**
 * The emergency contact is one object, not a list as passports and visas are.
 */
export const toApiModelEmergencyContact = (accountNumber: string, form: EmergencyContactValues) =>
  body(accountNumber, { emergencyContact: emergencyContactOf(form) });

/** The address in the United States. */
// Kept, though nothing uses it yet.
export const toApiModelDestinationAddress = (
  accountNumber: string,
  {
    city,
    countryCode,
    id,
    line1,
    line2,
    line3,
    postalCode,
    stateCode,
  }: AddressRecord & Partial<Record<'id' | 'line1' | 'line2' | 'line3', string>>,
) =>
  body(accountNumber, {
    usDestinationAddress: { ...identity(id), city, countryCode, line1, line2, line3, postalCode, stateCode },
  });

/**
 * The list holds only the passport being saved; the member's other passports are not sent along.
 */
export const toApiModelPassportMember = (accountNumber: string, form: PassportValues, isScanned: boolean) =>
  body(accountNumber, { passport: [passportOf(form, isScanned)] });

/** A visa of the member; `toApiModelVisaTraveler` takes a companion's. */
// Kept, though nothing uses it yet.
export const toApiModelVisa = (accountNumber: string, form: VisaValues, isScanned: boolean) =>
  body(accountNumber, { visa: [visaOf(form, isScanned)] });

/**
 * The card goes out as a single object, though a stored profile holds a list of them. Its scan
 * mark comes from the argument, as for a passport.
 */
export const toApiModelResidenceDocument = (
  accountNumber: string,
  form: ResidenceValues,
  scannedResidence: boolean,
) =>
  body(accountNumber, {
    residenceDocumentDetails: { ...identity(form.id), ...residenceOf(form), scannedResidence },
  });

/**
 * Early check-in, home airport and seat are always sent blank, so values held for them are not
 * carried over. The wheelchair text 'true' becomes true and 'false' becomes false; a boolean
 * passes unchanged, and undefined stays undefined. Testing the text for truth alone would turn
 * 'false' into a yes.
 */
export const toApiModelPersonalPreferences = (accountNumber: string, { id, wheelchair }: PreferencesValues) =>
  body(accountNumber, {
    personalPreferences: {
      ...identity(id),
      earlyCheckin: false,
      homeAirport: '',
      seatPreference: '',
      wheelchair: wheelchair === 'true' || (wheelchair !== 'false' && wheelchair),
    },
  });

/**
 * Needs the `Travelers` model and not the raw record, because `withTraveler` reads the model's
 * names, such as `birthdate` and `contact.phoneNumber`. The id in the form is the contact's; the
 * companion's comes from the model.
 */
export const toApiModelEmergencyContactTraveler = (
  accountNumber: string,
  form: EmergencyContactValues,
  traveler: Travelers,
) => withTraveler(accountNumber, traveler, { emergencyContact: emergencyContactOf(form) });

/**
 * A companion's documents lie under `passports` and `visas`, in the plural, where the member has
 * `passport` and `visa`. Visas are not mentioned in this body.
 */
export const toApiModelPassportTraveler = (
  accountNumber: string,
  form: PassportValues,
  traveler: Travelers,
  isScanned: boolean,
) => withTraveler(accountNumber, traveler, { passports: [passportOf(form, isScanned)] });

/**
 * A missing expiry is made an empty text first, so the field is present in the request. In a visa
 * of the member it would drop out.
 */
export const toApiModelVisaTraveler = (
  accountNumber: string,
  form: VisaValues,
  traveler: Travelers,
  isScanned: boolean,
) =>
  withTraveler(accountNumber, traveler, {
    visas: [visaOf({ ...form, expirationDate: form.expirationDate ?? '' }, isScanned)],
  });

/**
 * The form splits the phone in `phoneCode` and `phone`, sent as `countryCode` and `telephones`.
 * The loyalty number goes out as `frequentFlyerNumber`, just as it was entered.
 */
type TravelerValues = RewardsForm &
  Partial<
    Record<
      | 'id'
      | 'phoneCode'
      | 'phone'
      | 'dateOfBirth'
      | 'email'
      | 'firstName'
      | 'gender'
      | 'lastName'
      | 'middleName',
      string
    >
  >;

/** A companion without documents: sent for a stored one, it clears the passports and visas. */
// Kept, though nothing uses it yet.
export const toApiModelBasicDetailTraveler = (
  accountNumber: string,
  form: TravelerValues,
  extra: Pick<TravelerRecord, 'countryOfResidence' | 'recoverInCheckIn' | 'wheelchair'>,
) =>
  body(accountNumber, {
    travelers: [
      {
        ...identity(form.id),
        // The service's way of saying "none".
        accountNumber: 'null',
        countryCode: form.phoneCode,
        countryOfResidence: extra.countryOfResidence ?? 'MEX',
        dateOfBirth: form.dateOfBirth,
        emails: form.email,
        firstName: form.firstName,
        frequentFlyerNumber: form.rewardsNumber,
        gender: form.gender,
        ktn: form.ktn,
        lastName: form.lastName,
        middleName: form.middleName,
        nickname: 'HOME',
        passports: [],
        recoverInCheckIn: extra.recoverInCheckIn ?? false,
        redressNumber: form.redress,
        telephones: form.phone,
        visas: [],
        wheelchair: extra.wheelchair ?? false,
      },
    ],
  });

/**
 * The fields copied from the stored record by name; one that is absent there is undefined and
 * drops out. A new field of a companion has to be added here to be sent again. `wheelchair` and
 * `recoverInCheckIn` are left out because the builder below gives them a default of false. `as
 * const` keeps the exact names, so that `stored[field]` is checked by type.
 */
const RESENT = [
  'accountNumber',
  'countryOfResidence',
  'dateOfBirth',
  'emails',
  'emergencyContact',
  'firstName',
  'frequentFlyerNumber',
  'gender',
  'ktn',
  'lastName',
  'middleName',
  'nickname',
  'redressNumber',
  'telephones',
] as const;

/** A companion's residence card. Neither of the two carries an id. */
// Kept, though nothing uses it yet.
export const toApiModelResidenceTravelerDocument = (
  accountNumber: string,
  form: ResidenceValues,
  stored: TravelerRecord,
) =>
  body(accountNumber, {
    travelers: [
      {
        ...Object.fromEntries(RESENT.map((field) => [field, stored[field]])),
        recoverInCheckIn: stored.recoverInCheckIn ?? false,
        wheelchair: stored.wheelchair ?? false,
        residenceDocumentDetails: residenceOf(form),
      },
    ],
  });
