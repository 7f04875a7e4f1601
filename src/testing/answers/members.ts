import type { AnswerRows } from './row';
import { STATUS_ONLY } from './row';

/** The services of the account, the profile, loyalty and notifications. */
export const members: AnswerRows = {
  'GET OTP': STATUS_ONLY,
  'POST OTP': STATUS_ONLY,
  'POST RecoverAccount': STATUS_ONLY,
  // The sign-up is done, whatever the service tells of it.
  'POST Enrollment': { ...STATUS_ONLY, also: [null, { accountNumber: '00100000017', isSabre: 'true' }] },
};
