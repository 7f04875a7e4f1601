import { withoutDocument } from '@/reservation/model/isOnFile';
import { TypesDocuments } from '@/reservation/passenger-header/typesDocuments';
import { isVisaException, MISSING_DOCS } from '../../models/missingDocs';
import type { DocumentsParams } from '../../routes';
import type { DraftField, FormKind, PassengerDrafts } from './draft';
import { FORM_FIELDS, FORM_KINDS, fieldsOf, hasEntries } from './draft';
import type { PassengerUpdate, PassengerUpdates } from './updateBody';
import type { DocumentFacts } from './useLegDocuments';

/** The forms in the order of the walk, each with the codes that it answers. A visa goes out with the passport's data. */
const ANSWERS: [TypesDocuments, string[]][] = [
  [
    TypesDocuments.BASIC_DETAILS,
    [
      MISSING_DOCS.BIRTH_DATE,
      MISSING_DOCS.GENDER,
      MISSING_DOCS.EMAIL,
      MISSING_DOCS.PHONE,
      MISSING_DOCS.NATIONALITY,
      MISSING_DOCS.KNOWN_TRAVELLER_NUMBER,
      MISSING_DOCS.REDRESS_NUMBER,
      MISSING_DOCS.CANADIAN_TRAVELLER_NUMBER,
      MISSING_DOCS.FFN,
      MISSING_DOCS.PASSENGER_TRACING_CONTACT_EMAIL,
      MISSING_DOCS.PASSENGER_TRACING_CONTACT_PHONE,
    ],
  ],
  [TypesDocuments.PASSPORT, [MISSING_DOCS.PASSPORT, MISSING_DOCS.COUNTRY_OF_RESIDENCE]],
  [TypesDocuments.VISA, [MISSING_DOCS.VISA]],
  [TypesDocuments.RESIDENCE, [MISSING_DOCS.PERMANENT_RESIDENT_CARD]],
  [TypesDocuments.DESTINATION, [MISSING_DOCS.DESTINATION_ADDRESS]],
  [TypesDocuments.STAY_AND_RETURN, [MISSING_DOCS.RETURN_DATE]],
  [TypesDocuments.EMERGENCY_CONTACT, [MISSING_DOCS.EMERGENCY_CONTACT]],
  [TypesDocuments.TYPE_OF_STAY_HAVANA, [MISSING_DOCS.STAY_IN_HAVANA]],
  [TypesDocuments.IMMIGRATION, [MISSING_DOCS.IMMIGRATION]],
];

/** The form in which a field is entered, by its code. A domestic leg takes no passport: the details ask what it would tell. */
export const formOfCode = (code: string, isInternational: boolean): TypesDocuments =>
  (isInternational || !code.startsWith(MISSING_DOCS.COUNTRY_OF_RESIDENCE)
    ? ANSWERS.find(([, codes]) => codes.some((start) => code.startsWith(start)))?.[0]
    : undefined) ?? TypesDocuments.BASIC_DETAILS;

/** The codes of what a passenger owes that a form answers. */
export const codesOwedFor = (leg: DocumentFacts, nameNumber: string, doc: TypesDocuments): string[] =>
  leg
    .getMissingDocumentsByPax(nameNumber)
    .map((code) => (isVisaException(code) ? MISSING_DOCS.VISA : code))
    .filter((code) => formOfCode(code, leg.isInternational) === doc);

/** The forms that a passenger still has to fill in. A country that names both a visa and its card takes either. */
export function formsOwed(leg: DocumentFacts, nameNumber: string): TypesDocuments[] {
  const { VISA, RESIDENCE, VISA_OR_RSDN } = TypesDocuments;
  const forms = ANSWERS.map(([doc]) => doc).filter((doc) => codesOwedFor(leg, nameNumber, doc).length > 0);
  const countryOf = (isVisa: boolean) => leg.documentsUIModel.getCountryDestinationBypax(nameNumber, isVisa);
  const takesEither =
    forms.includes(VISA) && forms.includes(RESIDENCE) && countryOf(true) === countryOf(false);
  return takesEither
    ? forms.flatMap((doc) => (doc === RESIDENCE ? [] : doc === VISA ? VISA_OR_RSDN : doc))
    : forms;
}

const VISA_OR_CARD: readonly TypesDocuments[] = [TypesDocuments.VISA, TypesDocuments.RESIDENCE];

/** Who owes a document; without anybody, or an answer, who has none on file. A visa and a residence card stand for each other. */
export function whoOwes(leg: DocumentFacts, doc: TypesDocuments): string | undefined {
  const { passengers } = leg.currentFlight;
  const docs = VISA_OR_CARD.includes(doc) ? [doc, ...VISA_OR_CARD] : [doc];
  const owing = docs
    .map((each) =>
      passengers.find(({ passengerNameNumber }) => codesOwedFor(leg, passengerNameNumber, each).length > 0),
    )
    .find(Boolean);
  return (owing ?? withoutDocument(leg.currentFlight, doc) ?? passengers[0])?.passengerNameNumber;
}

export type Step = Pick<DocumentsParams, 'doc' | 'passengerNameNumber'>;

/** The sets of fields that a step can write. */
export const kindsOf = (doc: TypesDocuments): FormKind[] =>
  doc === TypesDocuments.VISA_OR_RSDN ? ['VISA', 'RESIDENCE'] : doc in FORM_FIELDS ? [doc as FormKind] : [];

const isSameStep = (one: Step, other: Step): boolean =>
  one.passengerNameNumber === other.passengerNameNumber &&
  (one.doc === other.doc || kindsOf(one.doc).some((kind) => kindsOf(other.doc).includes(kind)));

/** Whether this form has to wait: the airline tells what it asks once it has passport and country of residence. */
export function waitsForPassport(
  { currentFlight }: DocumentFacts,
  { doc, passengerNameNumber }: Step,
): boolean {
  if (doc !== TypesDocuments.TYPE_OF_STAY_HAVANA && doc !== TypesDocuments.IMMIGRATION) return false;
  const { countryResidence, passport } = currentFlight.getPaxDocsByNameNumber(passengerNameNumber);
  return !(countryResidence && passport?.nationality);
}

/** The next form that the passenger owes, then those of the infant on their lap. */
export function nextFormOf(
  leg: DocumentFacts,
  nameNumber: string,
  taken: readonly Step[] = [],
): Step | undefined {
  return (
    [nameNumber, leg.currentFlight.getInfantByNameNumber(nameNumber)]
      .filter(Boolean)
      .flatMap((passengerNameNumber) =>
        formsOwed(leg, passengerNameNumber).map((doc) => ({ doc, passengerNameNumber })),
      )
      // A form that waits for the passport comes after this walk has been sent.
      .filter((step) => taken.length === 0 || !waitsForPassport(leg, step))
      .find((step) => !taken.some((other) => isSameStep(step, other)))
  );
}

/** Where in an update each form ends up. */
const PARTS: Record<FormKind, (keyof PassengerUpdate)[]> = {
  BASIC_DETAILS: [
    'email',
    'phone',
    'birthDate',
    'gender',
    'nationality',
    'ffNumber',
    'ktn',
    'ctn',
    'redress',
    'countryOfResidence',
    'residenceAddress',
  ],
  PASSPORT: ['passport'],
  VISA: ['visa'],
  RESIDENCE: ['permanentResidentCard'],
  DESTINATION: ['destinationAddress'],
  EMERGENCY_CONTACT: ['emergencyContact'],
  STAY_AND_RETURN: ['timaticRQ'],
  TYPE_OF_STAY_HAVANA: ['taok'],
};

/** Told with the details or with a passport; beside a passport it is the passport's. */
const RESIDENCE: readonly (keyof PassengerUpdate)[] = ['countryOfResidence', 'residenceAddress'];

const isSent = (body: PassengerUpdate = {}, kind: FormKind): boolean =>
  PARTS[kind].some((part) => body[part] !== undefined && !(body.passport && RESIDENCE.includes(part)));

/** One of these forms was filled in, and the update would go without it. */
export const losesEntries = (
  steps: readonly Step[],
  drafts: PassengerDrafts,
  updates: PassengerUpdates,
): boolean =>
  steps.some(({ doc, passengerNameNumber: id }) =>
    kindsOf(doc).some((kind) => hasEntries(drafts[id], kind) && !isSent(updates[id], kind)),
  );

/** The fields of a draft that an update has carried, by name number. */
export const fieldsSent = (updates: PassengerUpdates): Record<string, DraftField[]> =>
  Object.fromEntries(
    Object.entries(updates).map(([nameNumber, body]) => [
      nameNumber,
      fieldsOf(FORM_KINDS.filter((kind) => isSent(body, kind))),
    ]),
  );
