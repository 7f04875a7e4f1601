/*
 * Defines the one-step sign-up form: its starting values, the type derived from them, and its
 * rules, bundled as options for `useForm`. A new field starts in the defaults, which bring it into
 * the type, and needs an entry in the schema if it is to be checked.
 */
import { checkBoxValidation, passwordValidations, pinValidation } from '@/core/validation/accountRules';
import { validateBirthDateEnrollment } from '@/core/validation/dateRules';
import { formResolver, required, sameAs, when } from '@/core/validation/fieldRule';
import {
  countryOfResidenceValidations,
  emailValidations,
  firstNameCombinedValidations,
  lastNameValidations,
  middleNameCombinedValidations,
  middleNameValidations,
  phoneCodeValidations,
  phoneNumberValidations,
} from '@/core/validation/travelerRules';

/**
 * `hasSurname` decides whether `surName` is sent at all: when it is true, the request leaves the
 * second surname out even if one was typed.
 */
export const enrollmentFormDefaultValues = {
  confirmPassword: '',
  dateOfBirth: '',
  email: '',
  firstName: '',
  gender: '',
  hasMiddleName: false,
  /** True for somebody who has NO second surname. */
  hasSurname: false,
  lastName: '',
  middleName: '',
  nip: '',
  password: '',
  phone: '',
  phoneCode: '52',
  privacyEuropeanNotice: false,
  privacyPolicy: false,
  showEuropeanPrivacy: false,
  /** The second surname. */
  surName: '',
  termsAndConditions: false,
};

/** What the one-step sign-up asks for. `nationality` is an alpha-3 code. */
export type EnrollmentValues = typeof enrollmentFormDefaultValues & {
  countryCode?: string;
  /**
   * Not among the defaults, so it is undefined until a country is chosen.
   */
  nationality?: string;
};

/**
 * The European notice has to be ticked only while `showEuropeanPrivacy` is true; otherwise an
 * unticked box does not hold the form up. `hasMiddleName`, `hasSurname` and `showEuropeanPrivacy`
 * are switches and have no rule themselves.
 */
export const accountValidationSchema = formResolver<EnrollmentValues>({
  firstName: firstNameCombinedValidations,
  middleName: middleNameCombinedValidations,
  lastName: lastNameValidations,
  surName: middleNameValidations,
  dateOfBirth: required('ZQR_ENROLLMENT_REQUIRED_DATE_OF_BIRTH', validateBirthDateEnrollment),
  gender: required('ZQR_ACCOUNT_PROVIDE_GENDER'),
  nationality: countryOfResidenceValidations,
  email: required('ZQR_ACCOUNT_PROVIDE_EMAIL', emailValidations),
  phoneCode: phoneCodeValidations,
  phone: phoneNumberValidations,
  nip: pinValidation,
  password: passwordValidations,
  confirmPassword: sameAs('password', 'ZQR_ACCOUNT_PASSWORD_NOT_MATCH'),
  termsAndConditions: checkBoxValidation,
  privacyPolicy: checkBoxValidation,
  privacyEuropeanNotice: when(({ showEuropeanPrivacy }) => showEuropeanPrivacy === true, checkBoxValidation),
});

/** For whoever opens the loyalty home: `useForm(enrollmentFormOptions)` keeps a sign-up while that is closed. */
export const enrollmentFormOptions = {
  defaultValues: enrollmentFormDefaultValues as EnrollmentValues,
  delayError: 600,
  mode: 'all' as const,
  resolver: accountValidationSchema,
};
