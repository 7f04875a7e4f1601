/*
 * Judges a typed PIN or password against the shared validation rules and pairs each result with
 * the text that describes it.
 */
import type { CopyId } from '@/core/copy/dictionary';
import { passwordCriteria, pinCriteria } from '@/core/validation/secrets';

export interface Criterion {
  copyID: CopyId;
  isMet: boolean;
}

/**
 * Texts and rules are matched by position, so this order has to follow passwordCriteria, and
 * PIN_TEXTS that of pinCriteria. A text without a rule at its index counts as unmet.
 */
const PASSWORD_TEXTS: CopyId[] = [
  'ZQR_PASSWORD_CRITERIA_LENGTH',
  'ZQR_PASSWORD_CRITERIA_UPPERCASE',
  'ZQR_PASSWORD_CRITERIA_LOWERCASE',
  'ZQR_PASSWORD_CRITERIA_NUMBER',
  'ZQR_PASSWORD_CRITERIA_PLAIN',
];

const PIN_TEXTS: CopyId[] = [
  'ZQR_PIN_CRITERIA_DIGITS',
  'ZQR_PIN_CRITERIA_ZERO',
  'ZQR_PIN_CRITERIA_RUN',
  'ZQR_PIN_CRITERIA_REPEAT',
];

export const matchPINRegexList = (pin: string): boolean[] => pinCriteria.map((isMet) => isMet(pin));

/** The checklist of a new PIN or password. */
export function getValidationsPasswordError(isPin: boolean, typed = ''): Criterion[] {
  const met = isPin ? matchPINRegexList(typed) : passwordCriteria.map((criterion) => criterion.test(typed));
  return (isPin ? PIN_TEXTS : PASSWORD_TEXTS).map((copyID, index) => ({
    copyID,
    isMet: met[index] === true,
  }));
}
