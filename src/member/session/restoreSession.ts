import { getStore, readState } from '@/core/store/access';
import { subscribeSecureStorage } from '@/platform/secureStorage';
import { setSession } from '../store/profileSlice';
import { writeLoginEntry } from './loginEntry';
import { provideMemberSession, readMemberSession } from './memberSession';
import type { StoredToken } from './storedLogin';
import { storedToken } from './storedLogin';

const loadManager = () => import('./manager/getToken');

const getToken = async () => (await loadManager()).getToken();

const isLoggedIn = (): boolean => readState().profileSlice.isLogeedIn;

const member = (): string | undefined => readMemberSession()?.accountNumber;

function takeUp({ accountNumber, passwordPolicyMet }: StoredToken): void {
  writeLoginEntry({ accountNumber, passwordPolicyMet });
  getStore().dispatch(setSession(true));
  provideMemberSession({ accountNumber, lastName: '', travelers: [], getToken });
}

/** Takes up the login that the app was closed with. Whether its token still holds is for the first `getToken` to see. */
export async function restoreSession(): Promise<void> {
  if (!isLoggedIn()) return;
  const stored = await storedToken.read();
  if (!isLoggedIn() || member()) return;
  if (stored?.accountNumber) return takeUp(stored);
  getStore().dispatch(setSession(false));
  (await loadManager().catch(() => undefined))?.dropSession();
}

async function followStoredToken(): Promise<void> {
  const { dropSession } = await loadManager();
  const before = member();
  const owner = (await storedToken.read())?.accountNumber;
  if (owner === before || member() !== before) return;
  dropSession();
  // Read anew, also so that the screens of the one member are gone before the next one comes.
  const stored = await storedToken.read();
  if (stored?.accountNumber && !member()) takeUp(stored);
}

/** The windows of a browser have one member: a login or a logout in one holds in all. */
export const followOtherWindows = (): (() => void) =>
  subscribeSecureStorage(() => void followStoredToken().catch(() => undefined));
