import { storedCredentials, storedToken } from '../storedLogin';
import { hasCurrentTokenExpired } from './getToken';
import { discardLogins } from './loginsUnderWay';

/** Forgets the login, and gives the token for the server to end; rejects when there is no valid one. */
export async function logout(skipsToken = false): Promise<string | null> {
  discardLogins();
  const [stored] = await Promise.all([storedToken.read(), storedCredentials.remove()]);
  if (skipsToken) return null;
  if (!stored || hasCurrentTokenExpired(stored)) throw new Error('Token is expired');
  return stored.token;
}
