/*
 * Closes a password change by reporting it to analytics and leading to the login. The report goes
 * out from an effect and needs an origin; without one nothing is logged. Leaving ends the session
 * in the way that fits whether the member is logged in, and then resets to the Profile tab.
 */
import { useEffect, useEffectEvent } from 'react';
import { useNoWayBack } from '@/core/navigation/useNoWayBack';
import { useAppDispatch } from '@/core/store/hooks';
import { clearDataSession, handleLogout, resetToProfileTab } from '@/member/session/useRemoveToken';
import { useSessionToken } from '@/member/session/useSessionToken';
import { clearBiometricsData } from '@/member/store/profileSlice';
import { logRecoverPassword } from '@/telemetry/analytics/loginEvents';
import { Events, SubFunnels } from '@/telemetry/analytics/vocabulary';
import { Ending } from '../steps/Step';
import { checkTypeRecover, logJourneySuccess } from './recoveryEvents';

/** The password has changed. Every way on leads to the login. */
export function SuccessChange({ origin }: { origin?: string }) {
  const { goToLogin } = useSuccessChangeController({ origin });
  const leave = useNoWayBack(goToLogin);
  return (
    <Ending
      heading="ZQR_RECOVER_PASSWORD_DONE"
      intro="ZQR_RECOVER_PASSWORD_DONE_DESC"
      action={{ copyID: 'ZQR_RECOVER_GO_TO_LOGIN', onPress: leave }}
    />
  );
}

/**
 * Writes two events whose words hang on the origin. RESET gives PASSWORD_CONFIRMATION, then
 * RESET_PASSWORD; another origin gives RECOVER_PASSWORD in both, with a recoveryType in the first.
 */
function logSuccess(origin: string, accountNumber: string): void {
  const isFromSettings = origin === SubFunnels.RESET;
  logRecoverPassword({
    event: Events.PWD_CONFIRMATION,
    ...(isFromSettings
      ? { subFunnel: SubFunnels.PASSWORD_CONFIRMATION }
      : { recoveryType: checkTypeRecover(accountNumber), subFunnel: SubFunnels.RECOVER_PASSWORD }),
  });
  const subFunnelName = isFromSettings ? SubFunnels.RESET_PASSWORD : SubFunnels.RECOVER_PASSWORD;
  logJourneySuccess({ accountNumber, isJourneySuccess: true, subFunnelName });
}

export function useSuccessChangeController({ origin }: { origin?: string }) {
  const dispatch = useAppDispatch();
  const { account, isLoggedIn } = useSessionToken();

  // Reads the account of the latest render without making it a dependency, so a change of account,
  // as at logout, does not report the success again.
  const report = useEffectEvent((from: string) => logSuccess(from, account));
  useEffect(() => {
    if (origin) report(origin);
  }, [origin]);

  // The session ends on the device at once; nobody waits for the server to hear of it.
  const goToLogin = (): void => {
    if (isLoggedIn) {
      // The redirect is switched off because resetToProfileTab below does the moving for both
      // branches.
      handleLogout({ disableRedirect: true });
      dispatch(clearBiometricsData());
    } else clearDataSession();
    resetToProfileTab();
  };

  return { goToLogin };
}
