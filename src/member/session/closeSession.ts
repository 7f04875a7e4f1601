import { isInPayment } from '@/core/navigation/paymentFlow';
import { getStore, readState } from '@/core/store/access';
import { forgetMember } from '@/telemetry/forgetMember';
import { clearSavedLogInData, sessionLapsed, setOTPCode } from '../store/profileSlice';
import { forgetVisitor } from './forgetVisitor';
import { provideMemberSession, readMemberSession } from './memberSession';
import { storedToken } from './storedLogin';
import { clearSessionCache } from './useQueryCacheCleanup';

/** How a session ends: by a logout that was asked for, or by a login that lapses by itself. */
type Ending = 'logout' | 'lapse';

/** What every way out of a session does on the device. The trips stay. */
export function closeSession(ending: Ending = 'logout'): void {
  if (ending === 'logout') storedToken.remove();
  else storedToken.lapse(readMemberSession()?.accountNumber ?? '');
  leaveSession(ending);
}

/**
 * `closeSession` without the stored token, which all windows of a browser share: it may be the next member's by now.
 */
export function leaveSession(ending: Ending = 'logout'): void {
  const { dispatch } = getStore();
  const accountNumber = readMemberSession()?.accountNumber ?? '';
  provideMemberSession(null);
  if (readState().profileSlice.isLogeedIn) {
    // A logout also resets every flow in progress, which neither a guest nor a lapsed member must lose.
    if (ending === 'lapse' || isInPayment()) dispatch(sessionLapsed(accountNumber));
    if (ending === 'logout') forgetVisitor();
  }
  dispatch(clearSavedLogInData());
  dispatch(setOTPCode(''));
  clearSessionCache();
  forgetMember();
}
