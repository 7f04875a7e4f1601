import type { NavigationState } from '@react-navigation/native';
import { DefaultTheme, LinkingContext, NavigationContainer } from '@react-navigation/native';
import { useContext, useState } from 'react';
import { enableScreens } from 'react-native-screens';
import { useTranslate } from '@/core/copy/translate';
import { LazyService } from '@/design-system/components/screens/LazyScreen';
import { SheetModalHost } from '@/design-system/components/sheets/SheetModalHost';
import { GlobalThemeContext } from '@/design-system/theme/GlobalThemeContext';
import { isWeb } from '@/platform/device';
import { vendors } from '@/platform/vendors';
import { startTelemetry } from '@/telemetry/start';
import { containerLinks, useBrowserHistory } from './browserHistory';
import { linking } from './linking';
import { RootStackScreen } from './RootStackScreen';
import { rootServices } from './rootRoutes';
import { TripsAtHand } from './TripsAtHand';
import { useStackNavigationController } from './useStackNavigationController';

// In a browser too: the keyboard must not get into a tab that is not shown.
// Hidden screens are not frozen (`enableFreeze`, `freezeOnBlur`): when two freeze within 300 ms of each other,
// React 19.2 retries them in turns without end, and the phone never comes to rest.
enableScreens(true);

const APP_NAME = 'Zenqora';

/** For the addresses of the tabs, which a browser opens in a new window. */
const LINKS = { options: linking };

/** The root of all screens. */
export function StackNavigationView() {
  const { currentTheme, isDarkTheme } = useContext(GlobalThemeContext);
  const translateNow = useTranslate();
  const { navigationRef, onReady, onStateChange } = useStackNavigationController();
  const [links] = useState(containerLinks);
  useBrowserHistory(navigationRef);

  const theme = {
    ...DefaultTheme,
    dark: isDarkTheme,
    colors: { ...DefaultTheme.colors, background: currentTheme.colors.MAIN_BACKGROUNDS.PRIMARY },
  };

  const report = (state: NavigationState | undefined): void => {
    startTelemetry('navigation state', () => vendors.monitoring.onStateChange(state));
    startTelemetry('screen', onStateChange);
  };

  return (
    <NavigationContainer
      ref={navigationRef}
      {...links}
      theme={theme}
      documentTitle={{
        formatter: (options) => (options?.title ? `${translateNow(options.title)} · ${APP_NAME}` : APP_NAME),
      }}
      onReady={onReady}
      onStateChange={report}
    >
      <LinkingContext value={LINKS}>
        <SheetModalHost>
          <RootStackScreen />
          {rootServices.map((load, index) => (
            <LazyService key={index} load={load} />
          ))}
          {isWeb && <TripsAtHand />}
        </SheetModalHost>
      </LinkingContext>
    </NavigationContainer>
  );
}
