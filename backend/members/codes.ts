/*
 * Handles one-time codes and the recovery of account numbers by mail. One endpoint both sends and
 * redeems codes, telling the two apart by which fields are present. The password and PIN checks
 * are exported so that enrolment applies the same rules.
 */
import { passwordCriteria, pinCriteria } from '@/core/validation/secrets';
import { Reasons } from '@/member/session/reasons';
import type { Endpoint } from '../service';
import { fieldsOf, refuse, succeeded } from '../service';
import { redeemCode, sendCode, sendMail } from './mailbox';
import { memberOf, memberWithEmail } from './members';

/**
 * Also a type guard: callers may treat the value as a string once it has passed. Each criterion
 * must match.
 */
export const isGoodPassword = (password: unknown): password is string =>
  typeof password === 'string' && passwordCriteria.every((criterion) => criterion.test(password));

export const isGoodPin = (pin: unknown): pin is string =>
  typeof pin === 'string' && pinCriteria.every((isMet) => isMet(pin));

type CodeRequest = Record<'accountNumber' | 'newNip' | 'newPassword' | 'otpCode', string>;

/** Sends a code, or takes one: for a new password, for a new PIN, or alone, which only proves the address. */
const oneTimeCode: Endpoint = {
  service: 'otp',
  family: 'PROFILE',
  method: 'POST',
  path: 'uc/otp',
  handle: (call) => {
    const { accountNumber, newNip, newPassword, otpCode } = fieldsOf<CodeRequest>(call);
    const member = memberOf(String(accountNumber), call.world);
    if (!member) return refuse(404, Reasons.UNKNOWN_ACCOUNT);
    // With none of the three fields present, the request is for a code. One of them is enough to
    // make it an attempt to redeem.
    if ([newNip, newPassword, otpCode].every((field) => field === undefined)) {
      sendCode(member.email, call.world);
      return succeeded.withEmptyBody();
    }
    const { nip, password } = member;
    // Checked before the code is redeemed, so an unacceptable password or PIN never reaches
    // redeemCode. Either may be absent.
    if (
      (newPassword !== undefined && !isGoodPassword(newPassword)) ||
      (newNip !== undefined && !isGoodPin(newNip))
    )
      return refuse(400, 'ERR.UC.OTP.BAD_REQUEST');
    const refusal = redeemCode(member.email, otpCode, call.world);
    if (refusal) return refusal;
    // Changes the member object in place. A secret that wasn't sent keeps its present value, so a
    // code sent alone only marks the address as verified.
    Object.assign(member, { isEmailVerified: true, nip: newNip ?? nip, password: newPassword ?? password });
    return succeeded.withoutContent();
  },
};

const recoverAccount: Endpoint = {
  service: 'recoverAccount',
  family: 'PROFILE',
  method: 'POST',
  path: 'uc/recoveraccount',
  handle: (call) => {
    const { birthDate, email } = fieldsOf<{ birthDate: string; email: string }>(call);
    const member = memberWithEmail(String(email), call.world);
    // An unknown address and a wrong birth date get the same answer, which doesn't tell which of
    // the two failed.
    if (!member || member.born !== birthDate) return refuse(404, 'ERR.UC.RECOVERACCOUNT.NOT_FOUND');
    sendMail(member.email, { accountNumber: member.accountNumber }, call.world);
    return succeeded.withEmptyRecord();
  },
};

export const codeEndpoints = [oneTimeCode, recoverAccount];
