/*
 * Draws the basic details step of the check-in documents for one passenger and decides which
 * fields to ask for. The codes owed on entry steer both the fields on screen and the validation
 * schema, which also learns what is already on file. `useDocumentForm` moves the values in and out
 * of the draft through `fromDraft` and `toDraft`. Those two have to agree on names, because
 * nationality and residence are called something else in the draft than on this form.
 */
import { useState } from 'react';
import { useMinute } from '@/core/dates/useMinute';
import { Input } from '@/design-system/components/forms/Input';
import { Dropdown } from '@/design-system/components/selection/Dropdown';
import { TextBase } from '@/design-system/components/text/TextBase';
import { operatingCarriersList } from '@/pickers/carriers/operatingCarriersList';
import { CountryField } from '@/pickers/countries/CountryField';
import { DocumentPhoneComponent } from '@/pickers/countries/DocumentPhoneComponent';
import { MISSING_DOCS } from '../../../models/missingDocs';
import { draftOnFile } from '../../logic/onFile';
import { documentsValidationSchema } from '../../logic/schemas';
import { useLegDocuments } from '../../logic/useLegDocuments';
import { codesOwedFor } from '../../logic/walk';
import { DocumentForm } from '../DocumentForm';
import type { DocumentFormProps } from '../formProps';
import { useDocumentForm } from '../useDocumentForm';
import { ChoiceField, DayField, NumberField } from './fields';

const genderList = [
  { label: 'CKI_GENDER_FEMALE', value: 'F' },
  { label: 'CKI_GENDER_MALE', value: 'M' },
  { label: 'CKI_GENDER_UNKNOWN', value: 'U' },
  { label: 'CKI_GENDER_UNSPECIFIED', value: 'X' },
] as const;

/**
 * Built once, when the module loads. Carriers without a frequent flyer program drop out, and the
 * airline serves as both label and value.
 */
const PROGRAMS = operatingCarriersList
  .filter(({ frequentFlyerProgram }) => frequentFlyerProgram)
  .map(({ airline }) => ({ label: airline, value: airline }));

/** The health authorities' contact is the passenger's own. */
const MEANS: Record<string, string> = {
  [MISSING_DOCS.PASSENGER_TRACING_CONTACT_EMAIL]: MISSING_DOCS.EMAIL,
  [MISSING_DOCS.PASSENGER_TRACING_CONTACT_PHONE]: MISSING_DOCS.PHONE,
};

/**
 * `name` is the form field and `code` is what gets looked up in `missing`, so an entry counts
 * either as owed or as optional, never as both.
 */
const NUMBERS = [
  { name: 'travelerNumber', copyID: 'CKI_DOCUMENTS_KTN', code: MISSING_DOCS.KNOWN_TRAVELLER_NUMBER },
  { name: 'redressNumber', copyID: 'CKI_DOCUMENTS_REDRESS', code: MISSING_DOCS.REDRESS_NUMBER },
  { name: 'ctn', copyID: 'CKI_DOCUMENTS_CTN', code: MISSING_DOCS.CANADIAN_TRAVELLER_NUMBER },
] as const;

/** Who the passenger is and how to reach them. What a ticket was issued for can be added, not changed. */
export function BasicDetailsForm(props: DocumentFormProps) {
  const { passengerNameNumber } = props;
  const leg = useLegDocuments();
  const { currentFlight, isInternational } = leg;
  const now = useMinute();
  // As on entry: no field goes away under the traveller's hands.
  const [missing] = useState(() =>
    codesOwedFor(leg, passengerNameNumber, 'BASIC_DETAILS').map((code) => MEANS[code] ?? code),
  );
  // Decides both whether the field is drawn and whether `toDraft` writes it. Without the second
  // check, a question that was never asked would still put a `detailsResidence` key in the draft.
  const asksResidence = missing.includes(MISSING_DOCS.COUNTRY_OF_RESIDENCE);
  // Keeps the names of the filled fields, not their values: `{ gender: 'F', ffNumber: '' }` gives
  // `['gender']`. Like `missing`, it is fixed on entry, so typing doesn't change what counts as on
  // file.
  const [onFile] = useState(() =>
    Object.entries(draftOnFile(leg, passengerNameNumber)).flatMap(([field, value]) => (value ? field : [])),
  );
  // The schema gets the same frozen `missing` list that picks the fields below, so the two can't
  // drift apart while the form is open. With no program in the list, `PROGRAMS[0]?.value` is
  // undefined and none is suggested.
  const form = useDocumentForm(props, {
    kind: 'BASIC_DETAILS',
    resolver: documentsValidationSchema({
      missingCheckinRequiredFields: missing,
      onFile,
      isFirstPax: currentFlight.getFirstPassenger().passengerNameNumber === passengerNameNumber,
    }),
    suggestions: { contactCountryCode: '52', ffProgram: PROGRAMS[0]?.value },
    // Abroad the passport tells the nationality, and in the draft these two fields are the passport's.
    toDraft: ({ countryResidence, nationality, ...values }) => ({
      ...values,
      ...(!isInternational && { detailsNationality: nationality }),
      ...(asksResidence && { detailsResidence: countryResidence }),
    }),
    // Both keys come after the spread on purpose: they replace the passport's `nationality` and
    // `countryResidence` from the draft, even with undefined, so the passport's answers don't show
    // up in this form.
    fromDraft: ({ detailsNationality, detailsResidence, ...draft }) => ({
      ...draft,
      nationality: detailsNationality,
      countryResidence: detailsResidence,
    }),
  });
  // Called twice to split the list. If only the redress code is missing, `numbers(true)` gives
  // `redressNumber` and `numbers(false)` gives `travelerNumber` and `ctn`.
  const numbers = (areOwed: boolean) =>
    NUMBERS.filter(({ code }) => missing.includes(code) === areOwed).map(({ name, copyID }) => (
      <NumberField key={name} name={name} copyID={copyID} />
    ));

  // Birth date, gender and residence appear only when owed, while nationality is also asked on
  // every domestic trip. Owed numbers stand above the optional heading; the rest come below it,
  // and only on international trips.
  return (
    <DocumentForm form={form} heading="CKI_DOCUMENTS_BASIC_HEADING" detail="CKI_DOCUMENTS_BASIC_DETAIL">
      {missing.includes(MISSING_DOCS.BIRTH_DATE) && (
        <DayField name="birthDate" copyID="TH_PASSENGER_BIRTH_DATE" maximumDate={now} />
      )}
      {missing.includes(MISSING_DOCS.GENDER) && (
        <ChoiceField name="gender" copyID="CKI_DOCUMENTS_GENDER" choices={genderList} />
      )}
      {(!isInternational || missing.includes(MISSING_DOCS.NATIONALITY)) && (
        <CountryField name="nationality" copyID="TH_PASSENGER_NATIONALITY" />
      )}
      {asksResidence && <CountryField name="countryResidence" copyID="CKI_DOCUMENTS_RESIDENCE_COUNTRY" />}
      <Input name="email" type="email" copyID="TH_PASSENGER_EMAIL" />
      <DocumentPhoneComponent countryCodeName="contactCountryCode" numberName="contactNumber" isCheckinFlow />
      {numbers(true)}
      <TextBase copyID="CKI_DOCUMENTS_OPTIONAL_NUMBERS" textType="headline" role="heading" />
      <Dropdown name="ffProgram" copyID="CKI_DOCUMENTS_PROGRAM" items={PROGRAMS} />
      <NumberField name="ffNumber" copyID="TH_PASSENGER_MEMBER_NUMBER" />
      {isInternational && numbers(false)}
    </DocumentForm>
  );
}
