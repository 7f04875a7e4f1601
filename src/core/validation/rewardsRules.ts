import type { FieldRule } from './fieldRule';
import { optional, pattern, required } from './fieldRule';

const INVALID = 'CKI_PASSENGERINFO_PROVIDE_VALID_NUM';

const anyProgram = pattern(/^[a-z0-9]{5,20}$/i, INVALID);

/** A loyalty number of any programme. */
export const rewardsValidations = ({ required: isRequired = false } = {}): FieldRule =>
  isRequired ? required('CKI_CHECK_ERROR_REQUIRED', anyProgram) : optional(anyProgram);

/** The programmes whose numbers have a rule of their own, by carrier code. */
export const rewardsValidation: Partial<Record<string, FieldRule>> = {
  ZQ: optional(pattern(/^\d{5,20}$/, INVALID)),
};
