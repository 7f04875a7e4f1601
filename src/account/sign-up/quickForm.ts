/*
 * Defines the quick sign-up form by its defaults, rules and sections, and adds a hook that tells
 * whether a form has been changed. The sections name fields of the same defaults, so that a part
 * can be edited without the others.
 */
import { useEffect, useState } from 'react';
import type { FieldValues, UseFormReturn } from 'react-hook-form';
import {
  checkBoxValidation,
  passwordConfirmValidations,
  passwordValidations,
} from '@/core/validation/accountRules';
import { validateBirthDateEnrollment } from '@/core/validation/dateRules';
import { formResolver, inOrder, required } from '@/core/validation/fieldRule';
import {
  emailValidations,
  lastNameValidations,
  namesValidations,
  phoneCodeValidations,
  phoneNumberValidations,
} from '@/core/validation/travelerRules';

export const quickFormDefaultValues = {
  confirmPassword: '',
  dateOfBirth: '',
  email: '',
  firstName: '',
  gender: '',
  lastName: '',
  nationality: '',
  password: '',
  phone: '',
  phoneCode: '52',
  privacyPolicy: false,
  privacyPolicyEuropean: false,
  termsAndConditions: false,
  type: 'QUICK',
};

/**
 * Derived from the defaults: a field added there joins the type, but is checked only once it has a
 * rule in the schema.
 */
export type QuickValues = typeof quickFormDefaultValues;

const FILL_IN = 'CKI_CHECK_ERROR_REQUIRED';

/** The rules of the quick form, in which the European notice may stay unticked. */
export const enrollmentValidationSchema = formResolver<QuickValues>({
  firstName: namesValidations,
  lastName: lastNameValidations,
  dateOfBirth: required('ZQR_ENROLLMENT_REQUIRED_DATE_OF_BIRTH', validateBirthDateEnrollment),
  email: required(FILL_IN, emailValidations),
  phoneCode: phoneCodeValidations,
  phone: phoneNumberValidations,
  gender: required(FILL_IN),
  nationality: required(FILL_IN),
  password: passwordValidations,
  confirmPassword: inOrder(passwordConfirmValidations, passwordValidations),
  termsAndConditions: checkBoxValidation,
  privacyPolicy: checkBoxValidation,
  type: required(FILL_IN),
});

/** The parts of the quick form, each of which is reviewed and edited by itself. */
export const SECTION_FIELDS = {
  personal: ['firstName', 'lastName', 'dateOfBirth'],
  contact: ['email', 'phoneCode', 'phone', 'gender', 'nationality'],
} as const;

/**
 * The passwords and the consent boxes belong to no section.
 */
export type Section = keyof typeof SECTION_FIELDS;

/** Whether any value of a form differs from its default. */
export function useFormChanges<Values extends FieldValues>({
  formState,
  watch,
}: Pick<UseFormReturn<Values>, 'formState' | 'watch'>) {
  const { defaultValues } = formState;
  const [hasChanges, setHasChanges] = useState(false);
  // The callback runs on later changes and not on subscribing, so the answer is false until
  // something changes.
  useEffect(() => {
    // Values are compared by identity, field by field, so typing the default again clears the
    // flag: `phoneCode` going from '52' to '1' gives true, and back to '52' gives false. Fields
    // without a default are not looked at.
    const { unsubscribe } = watch((values) =>
      setHasChanges(Object.entries(defaultValues ?? {}).some(([name, value]) => values[name] !== value)),
    );
    return unsubscribe;
  }, [defaultValues, watch]);
  return hasChanges;
}
