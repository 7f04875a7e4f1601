/*
 * Enrols new members in two steps on one path. The GET checks that an address can join and, on
 * request, sends a code to it; the POST checks the form, redeems that code and appends the member
 * to the world's list. Both steps share refusalOfAddress, so an address registered in between is
 * still refused.
 */
import { removeAccentsAndCapitalize } from '@/core/text/removeAccentsAndCapitalize';
import { matches, regExps } from '@/core/validation/regExps';
import { Reasons } from '@/member/session/reasons';
import { newMember } from '../fixtures/members';
import type { Endpoint } from '../service';
import { answer, fieldsOf, refuse, succeeded } from '../service';
import type { World } from '../world';
import { isGoodPassword, isGoodPin } from './codes';
import { redeemCode, sendCode } from './mailbox';
import { members, memberWithEmail } from './members';

type SignUp = Record<
  | 'dateOfBirth'
  | 'email'
  | 'firstName'
  | 'gender'
  | 'lastName'
  | 'middleName'
  | 'nip'
  | 'otpCode'
  | 'password',
  string
> & {
  phone: { countryCode: string; number: string };
  privacyPolicy: boolean;
  termsAndConditions: boolean;
};

const path = 'uc/enrollment/enroll';

const badRequest = (): Response => refuse(400, 'ERR.UC.ENROLLMENT.BAD_REQUEST');

/**
 * Returns undefined when the address can join. The form of the address is checked before the
 * members are searched.
 */
function refusalOfAddress(email: string, world: World): Response | undefined {
  if (!matches(regExps.EMAIL, email)) return badRequest();
  return memberWithEmail(email, world) && refuse(409, Reasons.EMAIL_REGISTERED);
}

/** The next free number, whose last digit makes it pass the Luhn check. */
function nextNumber(world: World): string {
  // Built from the number of members, so numbers stay distinct only while members are added and
  // not removed.
  const digits = String(70_000_000 + world.of(members).length);
  // Doubling starts at the last digit because the check digit will be appended after it. With 5
  // members the digits are 70000005: 5 doubles to 10 and counts as 1, the 7 stays 7, and the sum
  // is 8.
  const sum = [...digits].reverse().reduce((total, digit, place) => {
    const value = Number(digit) * (place % 2 === 0 ? 2 : 1);
    return total + (value > 9 ? value - 9 : value);
  }, 0);
  // A sum of 8 gives the check digit 2, hence 00700000052. The outer remainder turns 10 into 0
  // when the sum is a multiple of ten.
  return `00${digits}${(10 - (sum % 10)) % 10}`;
}

/** Says whether an address can join; asked to, it sends the code there too. */
const checkAddress: Endpoint = {
  service: 'enrolmentCode',
  family: 'PROFILE',
  method: 'GET',
  path,
  handle: ({ query, world }) => {
    const email = query.get('email') ?? '';
    const refusal = refusalOfAddress(email, world);
    if (refusal) return refusal;
    if (query.get('sendOtp') === 'true') sendCode(email, world);
    return succeeded.withEmptyBody();
  },
};

const signUp: Endpoint = {
  service: 'signUp',
  family: 'PROFILE',
  method: 'POST',
  path,
  handle: (call) => {
    // A body without data becomes an empty form, which then fails as incomplete.
    const data = fieldsOf<{ data: Partial<SignUp> }>(call).data ?? {};
    const {
      dateOfBirth = '',
      email = '',
      firstName,
      gender,
      lastName,
      middleName,
      nip,
      password,
      phone,
    } = data;
    const isComplete =
      firstName &&
      lastName &&
      matches(regExps.DATE_REGEX, String(dateOfBirth)) &&
      data.privacyPolicy &&
      data.termsAndConditions;
    // The PIN is optional, but one that is sent must be good. Without one the member is stored
    // with an empty PIN.
    if (!isComplete || !isGoodPassword(password) || (nip !== undefined && !isGoodPin(nip)))
      return badRequest();
    // The code is redeemed last, and only if the address passes, so a faulty form or address
    // doesn't reach redeemCode.
    const refusal =
      refusalOfAddress(String(email), call.world) ?? redeemCode(email, data.otpCode, call.world);
    if (refusal) return refusal;

    const accountNumber = nextNumber(call.world);
    // The birth date is turned round from slashes to dashes: "05/11/1990" is stored as
    // "1990-11-05", the order of parts that the login question splits. A gender other than F or M
    // becomes X, and middleName is stored as the second last name.
    call.world.of(members).push(
      newMember({
        accountNumber,
        firstName: removeAccentsAndCapitalize(firstName),
        lastName: removeAccentsAndCapitalize(lastName),
        secondLastName: removeAccentsAndCapitalize(middleName) || undefined,
        gender: gender === 'F' || gender === 'M' ? gender : 'X',
        born: dateOfBirth.split('/').reverse().join('-'),
        email,
        nip: nip ?? '',
        password,
        phone,
      }),
    );
    return answer({ accountNumber });
  },
};

export const enrolmentEndpoints = [checkAddress, signUp];
