import { randomUUID } from 'node:crypto';
import type { Member } from '../fixtures/members';
import type { Call } from '../service';
import { header } from '../service';
import type { World } from '../world';
import { fullNumber, memberOf } from './members';

const HOUR = 3_600_000;

const sessions = (_world: World) => ({
  lifetime: HOUR,
  byToken: new Map<string, { accountNumber: string; timetoexpire: number }>(),
});

/** How long the tokens that are issued from now on last, in ms. */
export function setTokenLifetime(lifetime: number, world: World): void {
  world.of(sessions).lifetime = lifetime;
}

/** Begins a session; this is also the answer of a login. */
export function issueToken(accountNumber: string, world: World) {
  const { byToken, lifetime } = world.of(sessions);
  const session = { accountNumber: fullNumber(accountNumber), timetoexpire: world.now() + lifetime };
  const token = randomUUID();
  byToken.set(token, session);
  return { ...session, token };
}

/** Ends the session of the call's token; false when there was none. */
export const endSession = (call: Call): boolean =>
  call.world.of(sessions).byToken.delete(header(call, 'token'));

/** The member whose token the call carries; nobody for an unknown, lapsed or ended one. */
export function signedInMember(call: Call): Member | undefined {
  const session = call.world.of(sessions).byToken.get(header(call, 'token'));
  return session && call.world.now() <= session.timetoexpire
    ? memberOf(session.accountNumber, call.world)
    : undefined;
}

/** Whether the call's token opens this account. */
export const isSignedIn = (call: Call, accountNumber: string): boolean =>
  signedInMember(call)?.accountNumber === fullNumber(accountNumber);
