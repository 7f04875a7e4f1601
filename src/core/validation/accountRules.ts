import type { Resolver } from 'react-hook-form';
import type { CopyId } from '../copy/dictionary';
import type { FieldRule } from './fieldRule';
import { atLeast, atMost, formResolver, optional, pattern, required, sameAs, text, when } from './fieldRule';
import { matches, regExps } from './regExps';
import { passwordCriteria, pinCriteria } from './secrets';

const LONGEST_EMAIL = 63;

const isEmail = (typed: string): boolean => typed.length <= LONGEST_EMAIL && matches(regExps.EMAIL, typed);
const isMemberNumber = (typed: string): boolean => matches(regExps.FFN, typed);

/** How a member logs in: by e-mail address or member number. Where mail must arrive, use `emailValidations`. */
export const accountValidations = required(
  'CKI_CHECK_ERROR_REQUIRED',
  text((typed) => isEmail(typed) || isMemberNumber(typed), 'GENERAL_FORM_ACCOUNT'),
);

/** A member number with the messages of its form. */
export const ffnValidation = (requiredMessage: CopyId, invalidMessage: CopyId): FieldRule =>
  required(requiredMessage, text(isMemberNumber, invalidMessage));

export const validateFFN = ffnValidation(
  'TH_F&F_MODAL_ADD_FFN_ERROR_FFN_REQUIRED',
  'TH_F&F_MODAL_ADD_FFN_ERROR_FFN_NOT_VALID',
);

export const validateOnlyFFNNotRequired = optional(validateFFN);

/** The password of a login: old ones need not fulfil what new ones must. */
export const passwordValidationsZero = required('GENERAL_FORM_PASSWORD_REQUIRED');

/** The answer to the security question, which only members are asked who log in with their e-mail address. */
export const randomQuestionValidations = when(
  ({ account }) => isEmail(String(account ?? '')),
  required('GENERAL_FORM_SECURITY_ANSWER'),
);

export const passwordValidations = required(
  'GENERAL_FORM_PASSWORD_REQUIRED',
  text((typed) => passwordCriteria.every((criterion) => criterion.test(typed)), 'GENERAL_FORM_PASSWORD'),
);

export const passwordConfirmValidations = sameAs('password', 'GENERAL_ERROR_PASSWORD_NOT_MACH');

export const pinValidation = required(
  'GENERAL_FORM_PIN',
  text((typed) => pinCriteria.every((isMet) => isMet(typed)), 'GENERAL_FORM_PIN'),
);

export const pinConfirmValidations = sameAs('nip', 'GENERAL_FORM_PIN_NOT_SAME');

/** The one-time code from an e-mail. */
export const codeOTPValidation = required(
  'GENERAL_FORM_ONE_TIME_CODE',
  atLeast(4, 'GENERAL_FORM_ONE_TIME_CODE'),
  atMost(8, 'GENERAL_FORM_ONE_TIME_CODE'),
  pattern(regExps.NUMBER, 'GENERAL_FORM_ONE_TIME_CODE'),
);

/** A consent without which the form does not go on: the terms, a privacy notice. */
export const checkBoxValidation: FieldRule = (value) => (value === true ? undefined : 'GENERAL_FORM_ACCEPT');

/** A box that may stay empty, such as the wish to save something in the profile. */
// Kept, though nothing uses it yet.
export const checkBoxValidationOptional: FieldRule = () => undefined;

/** A form with nothing but its terms and conditions. */
// Kept, though nothing uses it yet.
export const getTermsConditionsValidation = (): Resolver<{ termsConditions: boolean }> =>
  formResolver<{ termsConditions: boolean }>({ termsConditions: checkBoxValidation });
