import { showGenericAlert } from '@/core/alerts/alerts';
import type { CopyId } from '@/core/copy/dictionary';
import { translate } from '@/core/copy/translate';
import { ModalCatalog } from '@/core/navigation/modals';
import { isInPayment } from '@/core/navigation/paymentFlow';
import { rootNavigation } from '@/core/navigation/rootNavigation';
import { BottomTabsScreens, RootStackScreens } from '@/core/navigation/routes';
import { readMemberSession } from './memberSession';

/** Here nobody needs a login to go on, least of all whoever opens the app at the gate. */
const OPEN_TO_ALL: readonly string[] = [
  RootStackScreens.BOARDING_PASS_ROUTER,
  RootStackScreens.ONBOARDING_VIEW,
  RootStackScreens.TRAVEL_HUB_STACK,
];

/** A flow stands above the tabs, or a screen of the member's own above the first one of the Profile tab. */
function isInterrupted(): boolean {
  const route = rootNavigation()?.currentRoute();
  if (!route || OPEN_TO_ALL.includes(route.name)) return false;
  if (route.name !== RootStackScreens.BOTTOM_TABS) return true;
  const tab = route.state?.routes[route.state.index ?? 0];
  return tab?.name === BottomTabsScreens.PROFILE && (tab.state?.index ?? 0) > 0;
}

/** Does nothing once another window has renewed the login. */
export const openLogin = (): void => {
  if (readMemberSession()) return;
  rootNavigation()?.navigate({
    name: RootStackScreens.MODAL,
    params: { type: ModalCatalog.MODAL_PROFILE },
  });
};

/** Says why the password is needed, and offers to enter it; whoever does goes on where they were. */
export const askForLogin = (title: CopyId, description: CopyId): void =>
  showGenericAlert({
    title,
    description,
    cancelText: translate('GENERAL_PROMPT_LATER'),
    cancelStyle: 'cancel',
    confirmText: translate('ZQR_LOG_IN_LOG_IN'),
    confirmAction: openLogin,
    hasSessionId: false,
  });

const tell = (description: CopyId): void => {
  if (isInterrupted() && !isInPayment()) askForLogin('ZQR_LOG_IN_LAPSED_TITLE', description);
};

/**
 * Says that the login has lapsed and asks for the password, over whatever the member was doing. Who was doing nothing that
 * needs a login is left alone, and so is who is paying.
 */
export const tellLapse = (): void => tell('ZQR_LOG_IN_LAPSED_TEXT');

/** The same after a logout in another window, which keeps little of what was in progress. */
export const tellLogout = (): void => tell('ZQR_LOG_IN_TEXT');
