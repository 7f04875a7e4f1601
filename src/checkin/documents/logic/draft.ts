import type { TypesDocuments } from '@/reservation/passenger-header/typesDocuments';
import type { ReservationDrafts } from '../../store/storageReservationDocsSlice';

export const ALL_SAVE_FIELDS = [
  'savePassportToProfile',
  'saveVisaToProfile',
  'saveResidenceToProfile',
  'saveDestinationToProfile',
  'saveEmergencyContactToProfile',
  'saveTravelerToProfile',
] as const;

export type SaveField = (typeof ALL_SAVE_FIELDS)[number];

const TEXTS = {
  BASIC_DETAILS: [
    'birthDate',
    'gender',
    'email',
    'contactCountryCode',
    'contactNumber',
    'detailsNationality',
    'detailsResidence',
    'travelerNumber',
    'redressNumber',
    'ctn',
    'ffProgram',
    'ffNumber',
  ],
  PASSPORT: ['passportNumber', 'expirationDate', 'issueCountry', 'nationality', 'countryResidence'],
  VISA: ['visaNumber', 'visaExpirationDate', 'emissionDate'],
  RESIDENCE: ['residenceNumber', 'residenceExpirationDate'],
  DESTINATION: ['city', 'state', 'country', 'street', 'zipCode'],
  EMERGENCY_CONTACT: ['fullName', 'emergencyCountryCode', 'emergencyNumber', 'relationship'],
  STAY_AND_RETURN: ['stayType', 'returnDate'],
  TYPE_OF_STAY_HAVANA: ['taok'],
} as const satisfies Partial<Record<TypesDocuments, readonly string[]>>;

/** The kinds of document that have fields of their own. Drafts of several legs lie together, so no two share a field. */
export type FormKind = keyof typeof TEXTS;

/** What no form asks for: it is added from what the airline knows. */
type DerivedField =
  | 'birthDatePassport'
  | 'genderPassport'
  | 'countryDestination'
  | 'residenceCountryDestination'
  | 'residenceBirthDate'
  | 'residenceGender';

type Flag =
  | SaveField
  | 'passportScanned'
  | 'visaScanned'
  | 'connectingFlight'
  | 'isUSPerson'
  | 'immigrationFormFilled'
  | 'selectAllPaxes'
  | 'useAllPassengers'
  | 'applyAllPaxesStayInHavana';

/** What the traveller has typed into the forms of one passenger. Dates are DD/MM/YYYY, countries three letters. */
export type DocumentDraft = Partial<
  Record<(typeof TEXTS)[FormKind][number] | DerivedField, string> &
    Record<Flag, boolean> & {
      /** The forms that were left half filled in: they show again, but nothing of them is sent. */
      invalidForms: FormKind[];
      /** Whose form wrote the values: another passenger's, where that was "for all". */
      writtenBy: Partial<Record<FormKind, string>>;
    }
>;

export type DraftField = keyof DocumentDraft;

/** By name number. */
export type PassengerDrafts = Record<string, DocumentDraft>;

/** The fields of the draft that each form writes. */
export const FORM_FIELDS: Record<FormKind, readonly DraftField[]> = {
  ...TEXTS,
  PASSPORT: [...TEXTS.PASSPORT, 'passportScanned'],
  VISA: [...TEXTS.VISA, 'visaScanned', 'countryDestination'],
  RESIDENCE: [...TEXTS.RESIDENCE, 'residenceCountryDestination'],
  DESTINATION: [...TEXTS.DESTINATION, 'connectingFlight'],
  TYPE_OF_STAY_HAVANA: [...TEXTS.TYPE_OF_STAY_HAVANA, 'isUSPerson'],
};

export const FORM_KINDS = Object.keys(FORM_FIELDS) as FormKind[];

export const pickFields = (draft: DocumentDraft, fields: readonly DraftField[]): DocumentDraft =>
  Object.fromEntries(fields.flatMap((field) => (draft[field] === undefined ? [] : [[field, draft[field]]])));

/** The form has written into the draft. A visa goes out with a nationality too, so that one tells nothing. */
export const hasEntries = (draft: DocumentDraft | undefined, kind: FormKind): boolean =>
  FORM_FIELDS[kind].some((field) => field !== 'nationality' && draft?.[field] !== undefined);

export const fieldsOf = (kinds: readonly FormKind[]): DraftField[] =>
  kinds.flatMap((kind) => FORM_FIELDS[kind]);

/** A reservation's record without its list of scans. */
export const passengerDraftsOf = (record: ReservationDrafts = {}): PassengerDrafts =>
  Object.fromEntries(
    Object.entries(record).filter((entry): entry is [string, DocumentDraft] => !Array.isArray(entry[1])),
  );

export function withoutInvalidForms(draft: DocumentDraft): DocumentDraft {
  const invalid = fieldsOf(draft.invalidForms ?? []);
  const fields = Object.keys(draft) as DraftField[];
  return pickFields(
    draft,
    fields.filter((field) => !invalid.includes(field)),
  );
}

/** The values of the touched fields, nested as the form has them. */
export function dirtyValuesByField(dirty: unknown, values: unknown): unknown {
  if (dirty === true || Array.isArray(dirty)) return values;
  const touched = Object.entries(dirty ?? {}).filter(([, entry]) => entry);
  return Object.fromEntries(
    touched.map(([key, entry]) => [
      key,
      dirtyValuesByField(entry, (values as Record<string, unknown>)?.[key]),
    ]),
  );
}

/** All values of a form in which something has changed; a tick to save to the profile is no change. */
export function dirtyValuesByForm<Values>(dirty: object, values: Values): Values | undefined {
  const touched = Object.keys(dirtyValuesByField(dirty, values) as object);
  return touched.some((field) => !/^save.*ToProfile$/.test(field)) ? values : undefined;
}
