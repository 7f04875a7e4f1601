import { useRef, useState } from 'react';
import { validateBiometricExclusivity } from '../biometricLogin';
import { getToken } from './getToken';
import { reviewTMX, initialize as startLogin } from './logIn';
import { logout } from './logout';

/**
 * Logins and tokens; `useSessionToken` tells who is logged in. The two flags are those of
 * the last login that this screen started, never of an earlier one elsewhere.
 */
export function useSessionTokenManager() {
  const [status, setStatus] = useState<'loading' | 'success' | 'failure'>();
  const latest = useRef(0);

  const initialize: typeof startLogin = async (...login) => {
    latest.current += 1;
    const mine = latest.current;
    setStatus('loading');
    const started = await startLogin(...login);
    started.outcome.then(({ isSuccess }) => {
      if (latest.current === mine) setStatus(isSuccess ? 'success' : 'failure');
    });
    return started;
  };

  return {
    getToken,
    initialize,
    logout,
    reviewTMX,
    validateBiometricExclusivity,
    isLoadingToken: status === 'loading',
    isSuccess: status === 'success',
  };
}
