import { getStore, readState } from '@/core/store/access';
import { forgetMember } from '@/telemetry/forgetMember';
import { clearSavedLogInData, setOTPCode, setSession } from '../store/profileSlice';
import { provideMemberSession } from './memberSession';
import { storedToken } from './storedLogin';
import { clearSessionCache } from './useQueryCacheCleanup';

/** What every way out of a session does on the device. The trips stay. */
export function closeSession(): void {
  storedToken.remove();
  leaveSession();
}

/**
 * `closeSession` without the stored token, which all windows of a browser share: it may be the next member's by now.
 */
export function leaveSession(): void {
  const { dispatch } = getStore();
  provideMemberSession(null);
  // This also resets every flow in progress, which a guest must not lose.
  if (readState().profileSlice.isLogeedIn) dispatch(setSession(false));
  dispatch(clearSavedLogInData());
  dispatch(setOTPCode(''));
  clearSessionCache();
  forgetMember();
}
