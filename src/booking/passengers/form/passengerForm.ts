import type { Resolver } from 'react-hook-form';
import { dateLabel } from '@/core/dates/wallClock';
import {
  dateOfBirthValidationsYear,
  passportExpirationDateExpiredValidation,
} from '@/core/validation/dateRules';
import type { FieldRule, FormRules } from '@/core/validation/fieldRule';
import { formResolver, inOrder, isValidRecord, overStored, text, when } from '@/core/validation/fieldRule';
import { rewardsValidation, rewardsValidations } from '@/core/validation/rewardsRules';
import * as rules from '@/core/validation/travelerRules';
import { nameOnTicket } from '@/design-system/components/forms/cleanUps';
import { STORED_DAY, TYPED_DAY } from '@/pickers/dates/patterns';
import { toFormCountry } from '../buildPassenger';
import { defaultPaxData } from '../defaultPassenger';
import type { PassengerDraft } from '../passengerDraft';
import {
  enteredEmail,
  enteredName,
  enteredNumber,
  getPassportObject,
  getPaxType,
  hasGender,
  isContactPassenger,
  isFilled,
  numbersPart,
  passportPart,
  toPhone,
} from '../passengerDraft';

/** The fields for a record whose placeholders have been taken out; the birth date is "DD/MM/YYYY". */
export function formValuesOf({
  documentInfo: passport,
  isSave,
  passengerDetails,
  passengerInfo: info,
}: PassengerDraft) {
  const phone = info.phones?.[0];
  const { countryResidence = '', gender = '' } = info;
  const countryOf = (code?: string): string => (code ? toFormCountry(code) : '');
  return {
    name: enteredName(passengerDetails.firstName),
    lastName: enteredName(passengerDetails.lastName),
    gender: hasGender(gender) ? gender : '',
    dateOfBirth: dateLabel(info.dateOfBirth, TYPED_DAY),
    countryResidence: countryResidence === defaultPaxData.countryResidence ? '' : countryResidence,
    email: enteredEmail(info),
    phoneCode: phone?.countryCode || defaultPaxData.countryCode,
    phone: enteredNumber(phone),
    ffProgram: info.ffProgram ?? '',
    ffNumber: info.ffNumber ?? '',
    ktn: info.knownTravelerNumber ?? '',
    redress: info.redressNumber ?? '',
    wheelchair: info.isWheelChair ?? false,
    passportNumber: passport?.documentNumber ?? '',
    passportExpiration: passport?.expirationDate ?? '',
    countryOfIssue: countryOf(passport?.issuingCountry),
    nationality: countryOf(passport?.nationality),
    isSave: isSave ?? false,
    // No part of a passenger: see `useContactNews`.
    zqPromos: false,
    whatsApp: false,
  };
}

export type PassengerFormValues = ReturnType<typeof formValuesOf>;

/** A field tidies its text when it is left, but on a phone the footer's button does not make it leave. */
const tidy = (values: PassengerFormValues): PassengerFormValues => ({
  ...values,
  name: nameOnTicket(values.name),
  lastName: nameOnTicket(values.lastName),
  email: values.email.trim(),
  ffProgram: values.ffProgram.trim(),
  ffNumber: values.ffNumber.trim(),
  passportNumber: values.passportNumber.trim(),
});

const withPassport = (rule: FieldRule): FieldRule => when((form) => isFilled(form.passportNumber), rule);

/** A passport that is not good beyond the day of departure would be left out of the booking without a word. */
const outlasts = (departureDate: string): FieldRule =>
  inOrder(
    passportExpirationDateExpiredValidation,
    text((expiry) => expiry > departureDate, 'CKI_PASSPORT_BEFORE_DEPARTURE'),
  );

const rulesOf = (isContact: boolean, departureDate: string): FormRules<PassengerFormValues> => ({
  name: rules.fullNameValidations,
  lastName: rules.lastNameValidations,
  gender: rules.genderValidationsBooking,
  dateOfBirth: dateOfBirthValidationsYear,
  countryResidence: rules.countryOfResidenceValidations,
  email: isContact ? rules.emailBookingValidations : rules.emailBookingValidationsOptional,
  phone: isContact ? rules.phoneNumberValidations : rules.phoneNumberBookingValidationsOptional,
  // Without a programme the number's field is not shown, and what it holds is not sent.
  ffNumber: when(
    (form) => isFilled(form.ffProgram),
    (number, form) => (rewardsValidation[form.ffProgram] ?? rewardsValidations())(number, form),
  ),
  ktn: rules.validateOnlyNumbers,
  redress: rules.validateOnlyNumbers,
  passportNumber: rules.passportNumberOptional,
  passportExpiration: withPassport(outlasts(departureDate)),
  countryOfIssue: withPassport(rules.countryOfResidenceValidations),
  nationality: withPassport(rules.nationalityValidations),
});

export const passengerInformationValidationSchema = (
  isContact: boolean,
  departureDate: string,
): Resolver<PassengerFormValues, PassengerFormValues | undefined> => {
  const resolve = formResolver(rulesOf(isContact, departureDate));
  return (values, stored, options) => resolve(tidy(values), stored, options);
};

/** Whether the form can be sent; `stored` is what the profile has of the passenger. */
export const isValidPassengerForm = (
  values: PassengerFormValues,
  passengerIndex: number,
  departureDate: string,
  stored: Partial<PassengerFormValues> = {},
): boolean => {
  const rules = rulesOf(isContactPassenger(passengerIndex), departureDate);
  return isValidRecord(overStored(rules, stored), tidy(values));
};

/** The programmes whose numbers have letters. */
export const REWARDS_PROGRAM_KEYBOARD_TYPES: Partial<Record<string, 'default'>> = {
  CI: 'default',
  KQ: 'default',
  SK: 'default',
};

interface Filled {
  currentPax: PassengerDraft;
  values: PassengerFormValues;
  departureDate: string;
  returnDate?: string;
  /** A traveller of the profile is being edited. */
  isEditMode?: boolean;
}

/** The record of a passenger as the form now has it. */
export function updateNewPassenger({
  currentPax,
  departureDate,
  isEditMode = false,
  returnDate,
  ...form
}: Filled): PassengerDraft {
  const values = tidy(form.values);
  const { passengerDetails: was, passengerIndex, passengerInfo } = currentPax;
  const dateOfBirth = dateLabel(values.dateOfBirth, STORED_DAY);
  const isRetyped = isEditMode && dateOfBirth !== passengerInfo.dateOfBirth;
  const passport = getPassportObject({
    dateOfBirth,
    expirationDate: values.passportExpiration,
    issuingCountry: values.countryOfIssue,
    nationality: values.nationality,
    number: values.passportNumber,
  });
  // The second surname, which the form does not show, belongs to the last name.
  const hasSameLastName = values.lastName === nameOnTicket(was.lastName);
  return {
    ...passportPart(passport, departureDate),
    ...(!isEditMode && { isSave: values.isSave }),
    passengerDetails: {
      firstName: values.name,
      lastName: values.lastName,
      middleName: (hasSameLastName && was.middleName) || '',
    },
    passengerIndex,
    passengerInfo: {
      countryResidence: values.countryResidence,
      dateOfBirth,
      emails: values.email ? [values.email] : [],
      ...(values.ffProgram !== '' && { ffProgram: values.ffProgram }),
      ...numbersPart({
        ffNumber: values.ffNumber,
        ffProgram: values.ffProgram,
        knownTravelerNumber: values.ktn,
        redressNumber: values.redress,
      }),
      gender: values.gender,
      isWheelChair: values.wheelchair,
      phones: [toPhone(values.phoneCode, values.phone)],
      type: isRetyped
        ? getPaxType({ birthdate: dateOfBirth, baseDate: departureDate, returnDate })
        : passengerInfo.type,
    },
  };
}
