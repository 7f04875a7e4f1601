import { useNavigationContainerRef } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { useHandleBookingTransactionId } from '@/booking/start-up/transactionId';
import { useAirports } from '@/core/cms/airports/useAirports';
import { useLanguageBundle } from '@/core/cms/bundles/useLanguageBundle';
import { useSaveSplashScreen } from '@/core/cms/splash/useSaveSplashScreen';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { useCurrentScreen } from '@/core/navigation/CurrentScreenProvider';
import { MoreScreens } from '@/core/navigation/moreScreens';
import { provideRootNavigation } from '@/core/navigation/rootNavigation';
import { BookingFlowScreens, BottomTabsScreens, RootStackScreens } from '@/core/navigation/routes';
import { logScreenView } from '@/core/navigation/useLogScreenView';
import { sendViewOf } from '@/core/navigation/viewEvents';
import { followOtherWindows, restoreSession } from '@/member/session/restoreSession';
import { focusScreen } from '@/platform/screenFocus';
import { vendors } from '@/platform/vendors';
import { screenArray } from '../tabs/screenArray';
import { extrasRoutes } from './extrasRoutes';
import { phoneRoutes } from './phonesOnly';
import { rootRoutes } from './rootRoutes';
import { screenOf } from './screenOf';
import { threatmetrixSetPageName } from './threatmetrix';

/** Never logged as a screen view: the modal route says nothing about what it shows. */
const logScreenViewExcludes: readonly string[] = [RootStackScreens.MODAL];
/** Begins no page of its own in the session's recording. */
const HOME = 'Home';

/** While one of these is still loading it has no screen that could be told of. */
const STACKS = new Set<string>([
  ...Object.keys({ ...screenArray, ...extrasRoutes, ...rootRoutes }).filter((name) => !(name in phoneRoutes)),
  BookingFlowScreens.BKN_MANAGE_BAGGAGE_STACK,
  BookingFlowScreens.BKN_MANAGE_CARRY_ON_STACK,
  BookingFlowScreens.BKN_MANAGE_SEATS_STACK,
  MoreScreens.FLIGHT_TRACKER,
]);

/** Starts the boot requests, and reports each screen that the traveller comes to. */
export function useStackNavigationController() {
  useLanguageBundle(true);
  useAirports({ automaticFetch: true });
  const { isBookingFlowEnabled, isSuccess, languageCode } = useStorefront(true);
  useSaveSplashScreen();
  useHandleBookingTransactionId();

  const navigationRef = useNavigationContainerRef();
  const previousScreen = useRef('');
  const { setCurrentScreen } = useCurrentScreen();

  useEffect(() => {
    provideRootNavigation(navigationRef);
    restoreSession();
    return followOtherWindows();
  }, [navigationRef]);

  /** Where the storefront sells no flights, the Book tab is itself a screen. */
  const isStillLoading = (name: string): boolean =>
    STACKS.has(name) && (name !== BottomTabsScreens.BOOKING || !isSuccess || isBookingFlowEnabled);

  const onReady = (): void => {
    const { key, name } = screenOf(navigationRef.getRootState());
    focusScreen(key);
    previousScreen.current = name;
    if (name) setCurrentScreen(name);
    sendViewOf(name, languageCode);
  };

  const onStateChange = async (): Promise<void> => {
    const { key, name, modalKind } = screenOf(navigationRef.getRootState());
    if (isStillLoading(name)) return;
    focusScreen(key);
    const hasChanged = name !== previousScreen.current;
    // Before anybody is waited for: the next change must not be taken for none because a vendor is slow.
    previousScreen.current = name;
    if (hasChanged && name) {
      setCurrentScreen(name);
      sendViewOf(name === RootStackScreens.MODAL ? modalKind : name, languageCode);
    }
    if (hasChanged && !logScreenViewExcludes.includes(name)) {
      await logScreenView({ screenClass: name, screenName: name });
      await threatmetrixSetPageName(name);
    }
    if (name !== HOME) await vendors.replay.startPage(name);
  };

  return { navigationRef, onReady, onStateChange };
}
