/*
 * Opens and closes member sessions. A login finds the member by e-mail address or account number,
 * checks the password, adds a personal question for the e-mail route, redeems a code if one came,
 * and then issues a token. Two small endpoints beside it hand out a session id and a fixed IP
 * address.
 */
import { randomUUID } from 'node:crypto';
import { Reasons } from '@/member/session/reasons';
import type { Member } from '../fixtures/members';
import type { Endpoint } from '../service';
import { answer, fieldsOf, header, refuse, succeeded } from '../service';
import { redeemCode } from './mailbox';
import { memberOf, memberWithEmail } from './members';
import { endSession, issueToken } from './sessions';

type Login = Partial<
  Record<'accountNumber' | 'email' | 'password' | 'field_key' | 'field_value' | 'otpCode', string>
>;

/**
 * Decomposition splits a letter from its accent, and the accent is then removed: " Núñez" and
 * "nunez" both become "NUNEZ".
 */
const plain = (text: string): string => text.normalize('NFD').replace(/\p{M}/gu, '').trim().toUpperCase();

/** A login by e-mail address answers one question about the member. */
function knowsAnswer({ born, lastName }: Member, { field_key, field_value = '' }: Login): boolean {
  if (field_key === 'lastN') return plain(String(field_value)) === plain(lastName);
  // The variables carry the names that field_key can hold, so the key picks the part directly. For
  // "1990-11-05" and dayB, both "5" and "05" match. An unknown key gives undefined, which equals
  // no number; the cast only satisfies the compiler.
  const [yearB, monthB, dayB] = born.split('-').map(Number);
  return Number(field_value) === { yearB, monthB, dayB }[field_key as 'dayB'];
}

const path = 'uc/login';

const sessionId: Endpoint = {
  service: 'loginSession',
  family: 'PROFILE',
  method: 'GET',
  path,
  handle: (call) =>
    header(call, 'X-acf-sensor-data')
      ? answer({ session_id: randomUUID() })
      : refuse(403, 'ERR.UC.LOGIN.NO_SENSOR_DATA'),
};

const login: Endpoint = {
  service: 'login',
  family: 'PROFILE',
  method: 'POST',
  path,
  handle: (call) => {
    const { world } = call;
    const data = fieldsOf<{ data: Login }>(call).data ?? {};
    // An e-mail address takes precedence when both are sent, and it also makes the question
    // compulsory.
    const member = data.email
      ? memberWithEmail(String(data.email), world)
      : memberOf(String(data.accountNumber), world);
    // An unknown member, a wrong password and a wrong answer share one refusal, so the reply
    // doesn't tell them apart.
    if (!member || member.password !== data.password || (data.email && !knowsAnswer(member, data)))
      return refuse(401, Reasons.WRONG_LOGIN);
    // Reached only after the password has passed. A login without a code skips this step; a code
    // that is refused stops the token from being issued.
    const refusal = data.otpCode === undefined ? undefined : redeemCode(member.email, data.otpCode, world);
    return refusal ?? answer(issueToken(member.accountNumber, world));
  },
};

const logout: Endpoint = {
  service: 'logout',
  family: 'PROFILE',
  method: 'DELETE',
  path,
  handle: (call) => (endSession(call) ? succeeded.withEmptyBody() : refuse(401, 'ERR.UC.LOGIN.UNAUTHORIZED')),
};

const ipEcho: Endpoint = {
  service: 'ipAddress',
  family: 'IDENTITY',
  method: 'GET',
  path: 'ip',
  handle: () => new Response('203.0.113.7', { headers: { 'Content-Type': 'text/plain' } }),
};

export const loginEndpoints = [sessionId, login, logout, ipEcho];
