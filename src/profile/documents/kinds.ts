/*
 * Describes passports, visas and residence cards through one shape, so that forms, lists and
 * summary rows can work without a branch for each. The stored functions turn each model into a
 * StoredDocument, and DOCUMENT_KINDS pairs them with the routes, field names, rules and texts of
 * the kind. Callers choose a kind by its route name, get its documents through documentsOf and
 * pass these on, for instance to defaultOf.
 */
import type { CopyId } from '@/core/copy/dictionary';
import type { Place } from '@/core/navigation/navigation';
import type { FormRules } from '@/core/validation/fieldRule';
import type { IconName } from '@/icons/iconNames';
import type { Passport, Residence, TravelDocument, Visa } from '@/member/profile/model/documents';
import type { ProfileDataDocuments } from '@/member/profile/model/ProfileDataDocuments';
import type { DocumentType } from '@/platform/scan';
import { countryCodeOf } from '../frame/countries';
import type { DocumentParams, DocumentRoute, ProfileDataParams } from '../routes';
import type { SwipeCopies } from '../rows/confirm';
import { deleting } from '../rows/confirm';
import type { DocumentValues } from './schemas';
import { PERMANENT, passportDataSchema, residenceDataSchema, visaDataSchema } from './schemas';

/** A stored document in the terms that the three kinds share. */
export interface StoredDocument {
  /**
   * Kept next to the shared fields because the list still asks it for its id, expiry and validity.
   */
  model: TravelDocument;
  number: string;
  /** The issuing country as it is stored. */
  country: string;
  /**
   * Comes from a flag with a different name in each model; the lists show it as verified.
   */
  isScanned: boolean;
  /** The profile marks it as the default. */
  primary: boolean;
  /** What its form starts with. */
  values: DocumentValues;
}

/** All that tells passports, visas and residence cards apart. */
export interface DocumentKind {
  /**
   * The name used for deleting, for the document status and for scanning results; navigation goes
   * by the route instead.
   */
  type: DocumentType;
  route: DocumentRoute;
  listRoute: 'ManagePassports' | 'ManageVisas' | 'ManageResidences';
  /**
   * Without an id the place leads to an empty form for a new document. The id is wrapped under the
   * parameter name that the kind's own route component reads.
   */
  formOf: (params: DocumentParams, id?: string) => Place<ProfileDataParams>;
  icon: IconName;
  /** The form's names for what every document has. */
  fields: { number: string; country: string; scanned: string };
  /**
   * An empty form's values. The keys must be those of the rules and of StoredDocument.values,
   * since the form addresses its inputs by these names.
   */
  blank: DocumentValues;
  rules: FormRules<DocumentValues>;
  /** A traveller's documents of this kind, in the order of their list. */
  documentsOf: (traveler: ProfileDataDocuments) => StoredDocument[];
  /**
   * Tells whether the traveller already has such a document. The optional id names the one being
   * edited, which would otherwise match itself.
   */
  exists: (traveler: ProfileDataDocuments, values: DocumentValues, exceptId?: string) => boolean;
  /**
   * Spelled out key by key so that a kind lacking one of these texts does not compile. The summary
   * row passes the number of documents to 'several'.
   */
  texts: Record<
    | 'title'
    | 'listHeading'
    | 'none'
    | 'several'
    | 'add'
    | 'addHeading'
    | 'scan'
    | 'formHeading'
    | 'number'
    | 'duplicate',
    CopyId
  >;
  deleting: SwipeCopies;
  /** The question before a document is made the default; a kind without it has no default. */
  defaultQuestion?: CopyId;
}

/**
 * The country is carried twice: as stored for display, and as a code within the values, where the
 * country picker works with it. The same holds for the other two kinds.
 */
const storedPassport = (model: Passport): StoredDocument => ({
  model,
  number: model.number,
  country: model.issuingCountry,
  isScanned: model.scannedPassport,
  primary: model.primary,
  values: {
    number: model.number,
    issuingCountry: countryCodeOf(model.issuingCountry),
    nationality: countryCodeOf(model.nationality),
    expirationDate: model.expirationDate,
  },
});

const storedVisa = (model: Visa): StoredDocument => ({
  model,
  number: model.visaNumber,
  country: model.emisionCountry,
  isScanned: model.scannedVisa,
  primary: model.primary,
  values: {
    emisionCountry: countryCodeOf(model.emisionCountry),
    expirationDate: model.expirationDate,
    visaNumber: model.visaNumber,
  },
});

/**
 * Residence cards have no default, hence the constant false. A permanent card starts its form with
 * 9999-01-01 whatever date the model holds: with an empty stored date and permanentResident true,
 * the form still opens with a value that its own rule accepts.
 */
const storedResidence = (model: Residence): StoredDocument => ({
  model,
  number: model.residenceDocumentNumber,
  country: model.countryOfIssue,
  isScanned: model.scannedResidence,
  primary: false,
  values: {
    countryOfIssue: countryCodeOf(model.countryOfIssue),
    expirationDate: model.permanentResident ? PERMANENT : model.expirationDate,
    permanentResident: model.permanentResident,
    residenceDocumentNumber: model.residenceDocumentNumber,
  },
});

/**
 * Typed by route, so a new DocumentRoute without an entry here is a compile error. Within an entry
 * the names under fields have to match the keys of blank and rules; they are plain strings, so the
 * compiler does not notice a mismatch.
 */
export const DOCUMENT_KINDS: Record<DocumentRoute, DocumentKind> = {
  Passport: {
    type: 'PASSPORT',
    route: 'Passport',
    listRoute: 'ManagePassports',
    // The id is set after the spread and so replaces one already in the params, also with
    // undefined when none is given.
    formOf: (params, passportId) => ({ name: 'Passport', params: { ...params, passportId } }),
    icon: 'SystemControlsPassport',
    fields: { number: 'number', country: 'issuingCountry', scanned: 'scannedPassport' },
    blank: { number: '', issuingCountry: '', nationality: '', expirationDate: '' },
    rules: passportDataSchema,
    // The order matters beyond the list: the first passport is the default when none is marked,
    // and the summary row describes the first document.
    documentsOf: (traveler) => traveler.sortPassports().map(storedPassport),
    exists: (traveler, values, exceptId) => traveler.passportExists(values, exceptId),
    texts: {
      title: 'ZQR_ACCOUNT_TRAVEL_PASSPORT_TITLE',
      listHeading: 'ZQR_DOCUMENTS_PASSPORTS',
      none: 'ZQR_DOCUMENTS_NO_PASSPORTS',
      several: 'ZQR_REVAMP_TRAVEL_DOCS_MULT_PASSPORTS',
      add: 'ZQR_REVAMP_TRAVEL_DOCS_ADD_PASSPORT',
      addHeading: 'ZQR_REVAMP_ADD_PASSPORT',
      scan: 'ZQR_ACCOUNT_SCAN_PASSPORT_BUTTON',
      formHeading: 'ZQR_DOCUMENTS_PASSPORT_DETAILS',
      number: 'ZQR_DOCUMENTS_PASSPORT_NUMBER',
      duplicate: 'ZQR_MULTIPLES_DOCS_PASSPORT_DUPE',
    },
    deleting: deleting(
      'ZQR_MULTIPLES_DOCS_DO_YOU_WANT_PASSPORT',
      'ZQR_MULTIPLES_DOCS_REMOVE_PASSPORT',
      'ZQR_MULTIPLES_DOCS_DELETE_PASSPORT',
    ),
    defaultQuestion: 'ZQR_DOCUMENTS_DEFAULT_PASSPORT',
  },
  Visa: {
    type: 'VISA',
    route: 'Visa',
    listRoute: 'ManageVisas',
    // Visa reads visaId from its params, so the key here must keep that name or the form would
    // open as if for a new visa.
    formOf: (params, visaId) => ({ name: 'Visa', params: { ...params, visaId } }),
    icon: 'SystemControlsVisa',
    fields: { number: 'visaNumber', country: 'emisionCountry', scanned: 'scannedVisa' },
    blank: { emisionCountry: '', expirationDate: '', visaNumber: '' },
    rules: visaDataSchema,
    documentsOf: (traveler) => traveler.sortVisasByExpirationDate().map(storedVisa),
    exists: (traveler, values, exceptId) => traveler.visaExists(values, exceptId),
    texts: {
      title: 'ZQR_ACCOUNT_TRAVEL_VISA_TITLE',
      listHeading: 'ZQR_DOCUMENTS_VISAS',
      none: 'ZQR_DOCUMENTS_NO_VISAS',
      several: 'ZQR_REVAMP_TRAVEL_DOCS_MULT_VISAS',
      add: 'ZQR_REVAMP_TRAVEL_DOCS_ADD_VISA',
      addHeading: 'ZQR_REVAMP_ADD_VISA',
      scan: 'CKI_SCANNER_SCAN_VISA',
      formHeading: 'ZQR_DOCUMENTS_VISA_DETAILS',
      number: 'ZQR_DOCUMENTS_VISA_NUMBER',
      duplicate: 'ZQR_MULTIPLES_DOCS_VISA_DUPE',
    },
    deleting: deleting(
      'ZQR_MULTIPLES_DOCS_DO_YOU_WANT_VISA',
      'ZQR_MULTIPLES_DOCS_REMOVE_VISA',
      'ZQR_MULTIPLES_DOCS_DELETE_VISA',
    ),
    defaultQuestion: 'ZQR_DOCUMENTS_DEFAULT_VISA',
  },
  Residence: {
    type: 'RESIDENCE',
    route: 'Residence',
    listRoute: 'ManageResidences',
    // The key has to stay the one that the Residence component reads. This entry has no
    // defaultQuestion, in line with storedResidence, which does not mark a card as the default.
    formOf: (params, residenceId) => ({ name: 'Residence', params: { ...params, residenceId } }),
    icon: 'SystemControlsLocationAway',
    fields: { number: 'residenceDocumentNumber', country: 'countryOfIssue', scanned: 'scannedResidence' },
    blank: { countryOfIssue: '', expirationDate: '', permanentResident: false, residenceDocumentNumber: '' },
    rules: residenceDataSchema,
    documentsOf: (traveler) => traveler.sortResidences().map(storedResidence),
    exists: (traveler, values, exceptId) => traveler.residenceExists(values, exceptId),
    texts: {
      title: 'ZQR_TRAVEL_DOC_RESIDENCE',
      listHeading: 'ZQR_DOCUMENTS_RESIDENCES',
      none: 'ZQR_DOCUMENTS_NO_RESIDENCES',
      several: 'ZQR_REVAMP_TRAVEL_DOCS_MULT_RESIDENCE',
      add: 'ZQR_REVAMP_TRAVEL_DOCS_ADD_RESIDENCE',
      addHeading: 'ZQR_REVAMP_ADD_RESIDENCE',
      scan: 'ZQR_TRAVEL_DOCUMENTS_SCAN_RESIDENCE_REVAMP',
      formHeading: 'ZQR_DOCUMENTS_RESIDENCE_DETAILS',
      number: 'ZQR_DOCUMENTS_RESIDENCE_NUMBER',
      duplicate: 'ZQR_MULTIPLES_DOCS_RESIDENCE_DUPE',
    },
    deleting: deleting(
      'ZQR_MULTIPLES_DOCS_DO_YOU_WANT_RESIDENCIA',
      'ZQR_MULTIPLES_DOCS_REMOVE_RESIDENCIA',
      'ZQR_MULTIPLES_DOCS_DELETE_RESIDENCE',
    ),
  },
};

/** The id of the default document. Of passports without a mark the first counts as the default. */
export function defaultOf(kind: DocumentKind, documents: StoredDocument[]): string | undefined {
  // A marked document wins wherever it stands. With passports p1 and p2 both unmarked the result
  // is p1, with two unmarked visas it is undefined, and an empty list gives undefined for each
  // kind.
  const marked = documents.find(({ primary }) => primary);
  return (marked ?? (kind.type === 'PASSPORT' ? documents[0] : undefined))?.model.id;
}
