import type { AnswerRows } from './row';
import { STATUS_ONLY } from './row';

/** The services of the account, the profile, loyalty and notifications. */
export const members: AnswerRows = {
  'GET OTP': STATUS_ONLY,
  'POST OTP': STATUS_ONLY,
};
