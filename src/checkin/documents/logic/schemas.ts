/*
 * Builds the validation of the check-in document forms out of small field rules. Each schema is a
 * map from field to rule that is handed to the form resolver, and the schemas differ in which
 * fields they name and which of those are required. Some are fixed, others are built by a function
 * from the trip, the missing details or the kind of visa. Limits of time depend on the moment at
 * which the clock is read, which is on building for the birth date and on checking for visas and
 * cards.
 */
import type { CopyId } from '@/core/copy/dictionary';
import type { DateInput } from '@/core/dates/wallClock';
import { wallClock } from '@/core/dates/wallClock';
import { TripType } from '@/core/reservation/tripType';
import { passportExpirationDateValidation, returnDateValidation } from '@/core/validation/dateRules';
import type { FieldRule } from '@/core/validation/fieldRule';
import { atLeast, atMost, formResolver, inOrder, pattern, required, text } from '@/core/validation/fieldRule';
import {
  cityValidation,
  ctnValidation,
  emailAddressValidation,
  fullNameValidation,
  ktnValidation,
  passportNumberValidation,
  phoneCountryCodeValidation,
  phoneNumberValidation,
  pickerValidation,
  redressNumberValidation,
  residenceNumberValidation,
  streetValidation,
  visaNumberValidation,
  zipCodeValidation,
} from '@/core/validation/optionRules';
import { regExps } from '@/core/validation/regExps';
import { rewardsValidation, rewardsValidations } from '@/core/validation/rewardsRules';
import { operatingCarriersList } from '@/pickers/carriers/operatingCarriersList';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import { MISSING_DOCS } from '../../models/missingDocs';
import type { DocumentDraft, DraftField } from './draft';

// The rules of the forms. A check box takes any value, so none is named here; a text that is no date fails every limit.

type Trip = Pick<FlightDetail, 'tripType' | 'getInfoArrival' | 'getInfoDeparture'>;

const resolver = formResolver<DocumentDraft>;

const REQUIRED = { isRequired: true };

/**
 * A picker is required unless told otherwise, and the message is the one for an empty choice.
 */
const picked = (requiredMessage: CopyId, isRequired = true): FieldRule =>
  pickerValidation({ isRequired, requiredMessage });

/**
 * A function and not a constant, so that the rules which call it while checking follow the clock
 * in a page left open for long.
 */
const now = () => wallClock(Date.now());

export function birthDateValidation(options: { required: boolean }, isFirstPax = false): FieldRule {
  // Read once when the rule is built, so all three limits use the same moment. A rule kept past
  // midnight goes on counting from the day before.
  const today = now();
  // Full years and days are counted. On 4 March 2027 a person born on 4 March 1928 is 99 and
  // refused, one born a day later is still 98 and accepted. The first passenger must be born at
  // least a full day before the date two years back; for the others that limit is passed over. A
  // newborn needs more than 7 full days, so 8 is the least.
  const limits = inOrder(
    text((born) => today.diff(wallClock(born), 'year') < 99, 'CKI_CHECK_ERROR_ADULT_99_YEARS'),
    text(
      (born) => !isFirstPax || today.subtract(2, 'year').diff(wallClock(born), 'day') >= 1,
      'CKI_CHECK_ERROR_PAX_15_YEARS',
    ),
    text((born) => today.diff(wallClock(born), 'day') > 7, 'CKI_CHECK_ERROR_NEWBORNS_7_DAYS'),
  );
  return options.required ? required('CKI_CHECK_ERROR_CAN_NOT_EMPTY', limits) : limits;
}

/** The form holds the programme by its name. */
const ffNumberValidation: FieldRule = (value, form) => {
  // Trimmed because the carrier is found by exact comparison with its name.
  const program = String(form.ffProgram ?? '').trim();
  const code = operatingCarriersList.find(({ airline }) => airline === program)?.code ?? '';
  // A programme with rules of its own is checked by them, and any other by the general rule, which
  // does not demand a number.
  return (rewardsValidation[code] ?? rewardsValidations({ required: false }))(value, form);
};

/** The rules of the forms. `onFile` names what the airline holds: an update can change it, but not take it away. */
export function documentsValidationSchema({
  missingCheckinRequiredFields = [] as readonly string[],
  isFirstPax = false,
  onFile = [] as readonly string[],
} = {}) {
  const lacks = (code: string): boolean => missingCheckinRequiredFields.includes(code);
  // Makes a rule strict only for what check-in still lacks. The format of a value that was typed
  // is checked either way.
  const ifMissing = (code: string) => ({ isRequired: lacks(code) });
  // Two kinds of fields stand here. Those spread in by a condition have no rule unless they are
  // missing, so whatever they hold passes. The others keep their rule and merely become optional:
  // an empty email passes when it is not missing, a malformed one does not.
  const rules: Partial<Record<DraftField, FieldRule>> = {
    ...(lacks(MISSING_DOCS.BIRTH_DATE) && { birthDate: birthDateValidation({ required: true }, isFirstPax) }),
    ...(lacks(MISSING_DOCS.GENDER) && { gender: picked('CKI_PASSENGERINFO_PROVIDE_ANSWER') }),
    email: emailAddressValidation(ifMissing(MISSING_DOCS.EMAIL)),
    contactCountryCode: phoneCountryCodeValidation(ifMissing(MISSING_DOCS.PHONE)),
    contactNumber: phoneNumberValidation({
      ...ifMissing(MISSING_DOCS.PHONE),
      contactCountryCodeKey: 'contactCountryCode',
    }),
    nationality: picked('CKI_CHECK_ERROR_PROVIDE_NATIONALITY', lacks(MISSING_DOCS.NATIONALITY)),
    ...(lacks(MISSING_DOCS.COUNTRY_OF_RESIDENCE) && {
      countryResidence: picked('CKI_CHECK_ERROR_PROVIDE_COUNTRY_RESIDENCE'),
    }),
    travelerNumber: ktnValidation(ifMissing(MISSING_DOCS.KNOWN_TRAVELLER_NUMBER)),
    redressNumber: redressNumberValidation(ifMissing(MISSING_DOCS.REDRESS_NUMBER)),
    ctn: ctnValidation(ifMissing(MISSING_DOCS.CANADIAN_TRAVELLER_NUMBER)),
    ffNumber: ffNumberValidation,
  };
  // The wrapping reaches only fields that have a rule above; a name in onFile without one adds
  // nothing. For a wrapped field an empty value is refused first, with its own message, and the
  // usual rule judges the rest.
  return resolver(
    Object.fromEntries(
      Object.entries(rules).map(([field, rule]) => [
        field,
        onFile.includes(field) ? required('CKI_DOCUMENTS_NOT_REMOVABLE', rule) : rule,
      ]),
    ),
  );
}

/**
 * City and state are enough for a short address. The full one adds country, street and postal
 * code, all required; spreading false adds no field.
 */
export const destinationValidationSchema = (isFullAddress = false) =>
  resolver({
    city: cityValidation(REQUIRED),
    state: picked('CKI_CHECK_ERROR_PROVIDE_STATE'),
    ...(isFullAddress && {
      country: picked('CKI_CHECK_ERROR_PROVIDE_COUNTRY'),
      street: streetValidation(REQUIRED),
      zipCode: zipCodeValidation(REQUIRED),
    }),
  });

/**
 * The phone rule is told which field holds the country code, because this form calls it
 * differently from the contact form.
 */
export const documentEmergencyContactDataValidationSchema = resolver({
  fullName: fullNameValidation(REQUIRED),
  emergencyCountryCode: phoneCountryCodeValidation(REQUIRED),
  emergencyNumber: phoneNumberValidation({ ...REQUIRED, contactCountryCodeKey: 'emergencyCountryCode' }),
  relationship: picked('CKI_CHECK_ERROR_PROVIDE_RELATIONSHIP'),
});

/**
 * The months are passed on to the expiry rule together with the trip; null is the value for a trip
 * that sets none.
 */
export const passportValidation = (trip: Trip, months: number | null = null) =>
  resolver({
    passportNumber: passportNumberValidation(REQUIRED),
    expirationDate: passportExpirationDateValidation(trip, months),
    issueCountry: picked('CKI_CHECK_ERROR_PROVIDE_COUNTRY_ISSUE'),
    nationality: picked('CKI_CHECK_ERROR_PROVIDE_NATIONALITY'),
    countryResidence: picked('CKI_CHECK_ERROR_PROVIDE_COUNTRY_RESIDENCE'),
  });

/** A visa has to last until the last flight of the trip leaves; on a one-way trip until the first does. */
const lastDeparture = (trip: Trip) =>
  wallClock(
    (trip.tripType === TripType.ONE_WAY ? trip.getInfoDeparture() : trip.getInfoArrival())
      .departureDateTimePreview,
  );

/**
 * The expiry counts to the end of its day, so a visa that expires on the day of the last departure
 * is still accepted, whatever the hour of the flight.
 */
export const visaExpirationDateValidation = (trip: Trip): FieldRule =>
  required(
    'CKI_VISA_RESIDENCE_ENTER_VALID_EXP_DATE',
    text(
      (expiry) => wallClock(expiry).endOf('day').isAfter(lastDeparture(trip)),
      'CKI_CHECK_ERROR_EXPIRATION_DATE',
    ),
  );

/** When a Cuban visa ends, which names only the day on which it was issued. */
export const havanaVisaExpiry = (issued: DateInput) => wallClock(issued).add(90, 'day');

/**
 * Issued today is accepted, as any time today is before the end of the day, and tomorrow is not.
 * The second limit then asks that the derived expiry reach the last departure, again to the end of
 * the day.
 */
export const visaHAVEmissionDateValidation = (trip: Trip): FieldRule =>
  required(
    'CKI_CHECK_ERROR_VISA_HAV',
    text((issued) => wallClock(issued).isBefore(now().endOf('day')), 'CKI_CHECK_ERROR_VISA_HAV'),
    text(
      (issued) => havanaVisaExpiry(issued).endOf('day').isAfter(lastDeparture(trip)),
      'CKI_CHECK_ERROR_VISA_HAV_NOT_VALID',
    ),
  );

/**
 * One of the two dates has a rule, not both: the day of issue for Havana, the expiry elsewhere. A
 * form must therefore show the field that belongs to the flag, or its error appears at no visible
 * field.
 */
export const visaValidation = (trip: Trip, isHavanaVisa: boolean) =>
  resolver({
    visaNumber: visaNumberValidation(REQUIRED),
    ...(isHavanaVisa
      ? { emissionDate: visaHAVEmissionDateValidation(trip) }
      : { expirationDate: visaExpirationDateValidation(trip) }),
  });

/**
 * Built when the module loads, so the clock has to be read inside the check and not outside it.
 */
export const visaOrResidenceExpirationDateValidation = required(
  'CKI_VISA_RESIDENCE_ENTER_VALID_EXP_DATE',
  text((typed) => {
    const expiry = wallClock(typed);
    // The time of day counts, as a typed date begins at midnight. At noon on 4 March 2027 a card
    // of 4 September 2027 is just short of six months and refused, and one of 5 September passes.
    // At the far end 4 March 2037 passes and the next day does not.
    const isInReach = !expiry.isAfter(now().add(10, 'year')) && !expiry.isBefore(now().add(6, 'month'));
    // The range alone would not do: an invalid date is neither after nor before a limit, so it
    // would appear to be in reach. The pattern also refuses a date still being typed, such as one
    // with a two-digit year.
    return /^\d\d\/\d\d\/\d{4}$/.test(typed) && expiry.isValid() && isInReach;
  }, 'CKI_RESIDENCE_ENTER_VALID_RESIDENCE'),
);

export const residentCardValidationSchema = resolver({
  residenceNumber: residenceNumberValidation(REQUIRED),
  residenceExpirationDate: visaOrResidenceExpirationDateValidation,
});

/**
 * The travel date is fixed when the schema is built, so a change of that date needs a new schema.
 */
export const stayAndReturnValidationSchema = (travelDate: DateInput) =>
  resolver({
    returnDate: returnDateValidation(travelDate, 'CKI_CHECK_ERROR_PROVIDE_RETURN_DATE'),
    stayType: picked('CKI_CHECK_ERROR_PROVIDE_TYPE_STAY'),
  });

/**
 * The same message as for the type of stay above, but the answer is held in another field.
 */
export const stayInHavanaValidationSchema = resolver({ taok: picked('CKI_CHECK_ERROR_PROVIDE_TYPE_STAY') });

/** A visa's number by itself, for a form without the other fields of a visa. */
// Kept, though nothing uses it yet.
export const visaNumberValidations = required(
  'CKI_CHECK_ERROR_REQUIRED',
  pattern(regExps.ALPHANUMERIC, 'CKI_VISA_RESIDENCE_ENTER_VALID_VISA'),
  atLeast(6, 'CKI_CHECK_ERROR_MINIMUM_6'),
  atMost(25, 'CKI_CHECK_ERROR_MAXIMUM_25'),
);

/** A residence card's number by itself, for a form without the other fields of a card. */
// Kept, though nothing uses it yet.
export const residenceNumberValidations = required(
  'CKI_CHECK_ERROR_REQUIRED',
  pattern(regExps.ALPHANUMERIC, 'CKI_PASSENGERINFO_PROVIDE_VALID_NUM'),
  atLeast(8, 'CKI_CHECK_ERROR_MINIMUM_8'),
  atMost(20, 'CKI_CHECK_ERROR_MAXIMUM_20'),
);
