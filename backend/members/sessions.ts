import type { Call } from '../service';
import { header } from '../service';
import type { World } from '../world';
import { fullNumber } from './members';

/** Which account each session token belongs to. */
const sessions = (_world: World): Map<string, string> => new Map();

/**
 * Whether the call's token opens an account. A token belongs to the account that it is first used for; with another
 * member's number it is refused.
 */
export function isSignedIn(call: Call, accountNumber: string): boolean {
  const token = header(call, 'token');
  const account = fullNumber(accountNumber);
  if (token === '' || accountNumber === '') return false;
  const known = call.world.of(sessions);
  if (!known.has(token)) known.set(token, account);
  return known.get(token) === account;
}
