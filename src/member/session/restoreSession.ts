import { afterPayment, isInPayment } from '@/core/navigation/paymentFlow';
import { getStore, readState } from '@/core/store/access';
import { subscribeSecureStorage } from '@/platform/secureStorage';
import { setLoginUnread, setSession } from '../store/profileSlice';
import { forgetVisitor } from './forgetVisitor';
import { writeLoginEntry } from './loginEntry';
import { provideMemberSession, readMemberSession } from './memberSession';
import { isNextMemberComing } from './nextMember';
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
  if (!expectsLogin() || member() || isNextMemberComing()) return;
  if (stored === 'unknown') return void getStore().dispatch(setLoginUnread());
  if (stored?.accountNumber) return takeUp(stored);
  forgetVisitor();
  (await loadManager().catch(() => undefined))?.dropSession();
}

/**
 * Does here what the stored login says of the other windows. Another member's, or none, means a logout. One without a
 * token has lapsed: whoever can renew it does, and for the others it lapses here too. A store that gives no answer says
 * nothing, and calls again as soon as it does.
 */
async function followStoredLogin(): Promise<void> {
  const before = member();
  const stored = await storedToken.ask();
  if (member() !== before || isNextMemberComing()) return;
  if (!before) {
    // A device whose clock is wrong takes each new token for lapsed.
    if (!stored?.token || stored.timeToExpire < Date.now()) return;
    if (isInPayment()) afterPayment(follow);
    else takeUp(stored);
  } else if (stored?.accountNumber !== before) {
    const manager = await loadManager();
    manager.dropSession();
    // Read anew, also so that the screens of the one member are gone before the next one comes.
    await followStoredLogin();
    if (!member()) manager.askAfterLogout();
  } else if (!stored.token) await getToken();
}

const follow = (): void => {
  const { isLoginUnread } = readState().profileSlice;
  void (isLoginUnread ? restoreSession() : followStoredLogin()).catch(() => undefined);
};

/** Follows the logins and logouts of the browser's other windows, as all have one member. */
export const followOtherWindows = (): (() => void) => subscribeSecureStorage(follow);
