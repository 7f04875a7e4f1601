/*
 * Lists the documents of one passenger for a leg and sums each up in a single line.
 * `documentRowsOf` joins what is on file with the forms `formsOwed` names, and gives each row its
 * record and the codes still missing. `previewOf` takes such a row, picks its wording by `doc` and
 * reads the record by field name. The two therefore depend on each other: a record put in the
 * table must carry the names the preview asks for, as `{ taok }` does.
 */
import type { CopyId } from '@/core/copy/dictionary';
import type { translate } from '@/core/copy/translate';
import { capitalizeFirstLetters, hideDocumentNumbers } from '@/core/text/text';
import { isRecord } from '@/core/validation/recordSchema';
import { isOnFile } from '@/reservation/model/isOnFile';
import type { DocumentRecord } from '@/reservation/model/record';
import { TypesDocuments } from '@/reservation/passenger-header/typesDocuments';
import { mapReasonsCodesDocumentation, STAY_TYPES } from '../documents/logic/choices';
import { fieldTextOf } from '../documents/logic/onFile';
import type { DocumentFacts } from '../documents/logic/useLegDocuments';
import { codesOwedFor, formsOwed } from '../documents/logic/walk';
import { countryName } from './travelDetails';

export interface DocumentRow {
  doc: TypesDocuments;
  title: CopyId;
  /** What is on file. */
  data?: DocumentRecord;
  /** The codes of what its form would answer. */
  missing: string[];
}

/** The documents that are on file or owed; a passport and an emergency contact can always be given. */
export function documentRowsOf(
  leg: DocumentFacts,
  nameNumber: string,
  immigrationFormFilled = false,
): DocumentRow[] {
  const docs = leg.getDynamicDocsByNameNumber(nameNumber);
  const owed = formsOwed(leg, nameNumber);
  const { taok, timaticRQ } = docs;
  // The order here is the order of the rows. `VISA_OR_RSDN` has no record of its own, so it
  // appears only while it is owed.
  const kinds: [TypesDocuments, CopyId, DocumentRecord | null][] = [
    [
      'PASSPORT',
      docs.passport?.passportScanned ? 'TH_PASSENGER_PASSPORT_SCANNED' : 'TH_PASSENGER_PASSPORT',
      docs.passport,
    ],
    ['VISA', 'TH_PASSENGER_VISA', docs.visa],
    ['VISA_OR_RSDN', 'CKI_VISA_RESIDENCE_TIT_VISA_RESIDENCE', null],
    ['RESIDENCE', 'TH_PASSENGER_RESIDENCE_CARD', docs.permanentResidentCard],
    ['DESTINATION', 'CKI_TITLE_DESTINATION', docs.destinationAddress],
    ['STAY_AND_RETURN', 'CKI_STAY_RETURN_DEST_STAY_AND_RETURN', isRecord(timaticRQ) ? timaticRQ : null],
    ['EMERGENCY_CONTACT', 'CKI_PASSENGERINFO_EMERGENCY_CONTACT', docs.emergencyContact],
    ['TYPE_OF_STAY_HAVANA', 'CKI_TITLE_HAVANA', { taok }],
    [TypesDocuments.IMMIGRATION, 'CKI_TITLE_IMMIGRATION', { immigrationFormFilled }],
  ];
  return kinds.flatMap(([doc, title, held]) => {
    // A record that doesn't count as on file becomes undefined, never false or null, so `data` is
    // either a usable record or absent.
    const data = (isOnFile(held) && held) || undefined;
    const isOwed = owed.includes(doc);
    // The combined kind borrows the codes of the visa form. A document that isn't owed has none
    // missing, even when nothing is on file for it.
    const missing = isOwed ? codesOwedFor(leg, nameNumber, doc === 'VISA_OR_RSDN' ? 'VISA' : doc) : [];
    // `flatMap` keeps the object as one row and drops the empty array, so filtering and mapping
    // happen in one pass.
    return data || isOwed || doc === 'PASSPORT' || doc === 'EMERGENCY_CONTACT'
      ? { doc, title, data, missing }
      : [];
  });
}

/**
 * Counts the characters kept; the three dots come on top, so a shortened reason is 33 long.
 */
const LONGEST_REASON = 30;

/** One line about a document that is on file, with its number masked. */
export function previewOf(
  { data, doc }: DocumentRow,
  translateNow: typeof translate,
  languageCode: string,
): string {
  const field = (name: string): string => fieldTextOf(data, name);
  const country = (name: string): string => countryName(field(name), languageCode);
  const number = hideDocumentNumbers(field('number'), 4);
  // The value depends on its label: "A" and "Mexico" give "A | Mexico", "A" alone gives "A", and
  // without a label the value is dropped too.
  const line = (label: string, value = ''): string => [label, label && value].filter(Boolean).join(' | ');
  switch (doc) {
    case 'PASSPORT':
    case 'RESIDENCE':
      return line(number, country('issueCountry'));
    case 'VISA':
      return line(number, country('applicableCountryCode'));
    case 'DESTINATION':
      return line(capitalizeFirstLetters(field('city').toLowerCase()), country('country'));
    case 'EMERGENCY_CONTACT':
      return capitalizeFirstLetters(field('fullName').toLowerCase());
    case 'STAY_AND_RETURN': {
      // Both sides are lowered, so the case of the stored stay type doesn't matter; a type that
      // isn't in the list previews as an empty text.
      const stay = STAY_TYPES.find(({ value }) => value.toLowerCase() === field('stayType').toLowerCase());
      return stay ? translateNow(stay.label) : '';
    }
    case 'TYPE_OF_STAY_HAVANA': {
      // A code the map lacks falls back to the last label. The cut comes after translating,
      // because the length depends on the language: 30 characters stay whole, 31 become 30 and the
      // dots.
      const reason = translateNow(mapReasonsCodesDocumentation[field('taok')] ?? 'CKI_HAV_NOT_US_PERSON');
      return reason.length > LONGEST_REASON ? `${reason.slice(0, LONGEST_REASON)}...` : reason;
    }
    case TypesDocuments.IMMIGRATION:
      return translateNow('CKI_IMMIGRATION_FORM_CONFIRMED');
    default:
      return '';
  }
}
