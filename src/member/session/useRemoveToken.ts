import { rootNavigation } from '@/core/navigation/rootNavigation';
import { BottomTabsScreens, RootStackScreens } from '@/core/navigation/routes';
import { logSignOut } from '@/telemetry/analytics/loginEvents';
import { SubFunnels } from '@/telemetry/analytics/vocabulary';
import { forgetBiometricLogin } from './biometricLogin';
import { closeSession } from './closeSession';
import { Interaction } from './Interaction';
import { LATENCY, removeSessionToken } from './loginServices';
import { logout } from './manager/logout';
import { endPause } from './manager/pause';
import { readMemberSession } from './memberSession';
import { logoutErrorRequest } from './sessionEvents';
import { todosMutex } from './todosMutex';

/** Shows the Profile tab, with nothing to go back to. */
export const resetToProfileTab = (): void =>
  rootNavigation()?.reset({
    name: RootStackScreens.BOTTOM_TABS,
    params: { screen: BottomTabsScreens.PROFILE },
  });

/**
 * Logs the member out, whatever the server says to it; never rejects. A block screen holds the token's mutex
 * meanwhile, so nothing here asks for a token.
 */
export async function handleLogout({ disableRedirect = false } = {}): Promise<void> {
  const accountNumber = readMemberSession()?.accountNumber;
  const interactions = Interaction.getInstance();
  interactions.createInteraction(LATENCY, 'Profile');
  const reading = logout().catch(() => null);
  if (accountNumber) logSignOut({ subFunnel: SubFunnels.PROFILE });
  todosMutex.cancel();
  endPause();
  closeSession();
  if (!disableRedirect) resetToProfileTab();
  const token = await reading;
  if (token) await removeSessionToken(token).catch((err) => logoutErrorRequest({ accountNumber, err }));
  interactions.drop(LATENCY);
}

/** After a change of password made while logged out: nothing on the device knows the old one any more. */
export async function clearDataSession(): Promise<void> {
  closeSession();
  await Promise.all([logout(true), forgetBiometricLogin()]);
}

/** Both ways out of a session, for a component that takes its calls from hooks. */
// Kept, though nothing uses it yet.
export const useRemoveToken = () => ({ handleLogout, clearDataSession });
