/*
 * Holds the validation rules of the three document forms, keyed by the names their inputs are
 * registered under, together with the fixed date for a residence without expiry. DOCUMENT_KINDS
 * attaches each set of rules to its kind.
 */
import {
  passportExpirationDateExpiredValidation,
  residenceExpirationDateValidation,
  visaExpirationDateExpiredValidation,
} from '@/core/validation/dateRules';
import type { FormRules } from '@/core/validation/fieldRule';
import { inOrder, required, text, when } from '@/core/validation/fieldRule';
import {
  passportNumberValidations,
  residenceDocumentNumberValidation,
  visaDocumentNumberValidation,
} from '@/core/validation/travelerRules';

/** The fields of one of the three forms, under the names that the profile has for them. */
export type DocumentValues = Record<string, string | boolean>;

/** The expiry of a residence that has none. */
export const PERMANENT = '9999-01-01';

/**
 * The keys equal those of the passport's blank values in DOCUMENT_KINDS; a rule under another name
 * would have no field to check.
 */
export const passportDataSchema: FormRules<DocumentValues> = {
  number: passportNumberValidations,
  issuingCountry: required('ZQR_ACCOUNT_CONTACT_COUNTRY_RESIDENCE'),
  nationality: required('ZQR_TRAVEL_DOCUMENTS_NATIONALITY_REQUIRED'),
  expirationDate: passportExpirationDateExpiredValidation,
};

export const visaDataSchema: FormRules<DocumentValues> = {
  emisionCountry: required('ZQR_VISA_SELECT_COUNTRY'),
  expirationDate: visaExpirationDateExpiredValidation,
  visaNumber: visaDocumentNumberValidation,
};

/**
 * When permanentResident is true the second date rule accepts nothing but 9999-01-01, the value
 * that the form's switch writes. A leftover 2030-05-01 would be refused with GENERAL_FORM_DATE, so
 * the flag and the date cannot be saved in contradiction.
 */
export const residenceDataSchema: FormRules<DocumentValues> = {
  countryOfIssue: required('ZQR_ACCOUNT_CONTACT_COUNTRY_RESIDENCE'),
  expirationDate: inOrder(
    residenceExpirationDateValidation,
    when(
      ({ permanentResident }) => permanentResident === true,
      text((day) => day === PERMANENT, 'GENERAL_FORM_DATE'),
    ),
  ),
  residenceDocumentNumber: residenceDocumentNumberValidation,
};
