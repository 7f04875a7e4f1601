import { getStore, readState } from '@/core/store/access';
import { subscribeSecureStorage } from '@/platform/secureStorage';
import { setLoginUnread, setSession } from '../store/profileSlice';
import { writeLoginEntry } from './loginEntry';
import { provideMemberSession, readMemberSession } from './memberSession';
import type { StoredToken } from './storedLogin';
import { storedToken } from './storedLogin';

const loadManager = () => import('./manager/getToken');

const getToken = async (refused?: string) => (await loadManager()).getMemberToken(refused);

/** The app was closed with a login, which may not have been read yet. */
function expectsLogin(): boolean {
  const { isLogeedIn, isLoginUnread } = readState().profileSlice;
  return isLogeedIn || isLoginUnread;
}

const member = (): string | undefined => readMemberSession()?.accountNumber;

/** Logs the member in. What somebody else had in progress when their login lapsed is none of this member's business. */
export function beginSession(accountNumber: string): void {
  const { lapsedMember } = readState().profileSlice;
  if (lapsedMember && lapsedMember !== accountNumber) getStore().dispatch(setSession(false));
  getStore().dispatch(setSession(true));
}

function takeUp({ accountNumber, passwordPolicyMet }: StoredToken): void {
  writeLoginEntry({ accountNumber, passwordPolicyMet });
  beginSession(accountNumber);
  provideMemberSession({ accountNumber, lastName: '', travelers: [], getToken });
}

/**
 * Takes up the login that the app was closed with. Whether its token still holds is for the first `getToken` to see. While
 * the device does not say whether it has one, the member is a visitor, and the login is taken up as soon as it does.
 */
export async function restoreSession(): Promise<void> {
  if (!expectsLogin()) return;
  const stored = await storedToken.ask().catch(() => 'unknown' as const);
  if (!expectsLogin() || member()) return;
  if (stored === 'unknown') return void getStore().dispatch(setLoginUnread());
  if (stored?.accountNumber) return takeUp(stored);
  getStore().dispatch(setSession(false));
  (await loadManager().catch(() => undefined))?.dropSession();
}

async function followStoredToken(): Promise<void> {
  if (readState().profileSlice.isLoginUnread) return restoreSession();
  const { dropSession } = await loadManager();
  const before = member();
  const owner = (await storedToken.read())?.accountNumber;
  if (owner === before || member() !== before) return;
  dropSession();
  // Read anew, also so that the screens of the one member are gone before the next one comes.
  const stored = await storedToken.read();
  if (stored?.accountNumber && !member()) takeUp(stored);
}

/** Follows the logins and logouts of the browser's other windows, as all have one member. */
export const followOtherWindows = (): (() => void) =>
  subscribeSecureStorage(() => void followStoredToken().catch(() => undefined));
