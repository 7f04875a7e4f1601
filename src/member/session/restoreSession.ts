import { getStore, readState } from '@/core/store/access';
import { setSession } from '../store/profileSlice';
import { writeLoginEntry } from './loginEntry';
import { provideMemberSession, readMemberSession } from './memberSession';
import { storedCredentials, storedToken } from './storedLogin';

const getToken = async () => (await import('./manager/getToken')).getToken();

const isLoggedIn = (): boolean => readState().profileSlice.isLogeedIn;

/** Takes up the login that the app was closed with. Whether its token still holds is for the first `getToken` to see. */
export async function restoreSession(): Promise<void> {
  if (!isLoggedIn()) return;
  const stored = await storedToken.read();
  if (!isLoggedIn() || readMemberSession()) return;
  if (!stored?.accountNumber) {
    getStore().dispatch(setSession(false));
    return void storedCredentials.remove();
  }
  const { accountNumber, passwordPolicyMet } = stored;
  writeLoginEntry({ accountNumber, passwordPolicyMet });
  provideMemberSession({ accountNumber, lastName: '', travelers: [], getToken });
}
