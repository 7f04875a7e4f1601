import type { PropsWithChildren } from 'react';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { SplashScreenProvider } from '@/core/cms/splash/SplashScreenProvider';
import { useAppSelector } from '@/core/store/hooks';
import { BelowStatusBar } from '@/design-system/components/containers/BelowStatusBar';
import { DialogHost } from '@/design-system/components/dialog/DialogHost';
import { reportCrashOf } from '@/design-system/components/errors/boundaries';
import { ErrorBoundary } from '@/design-system/components/errors/ErrorBoundary';
import { KeyboardRoot } from '@/design-system/components/keyboard/KeyboardRoot';
import { GestureView } from '@/design-system/components/sheets/GestureView';
import { ThemeContextProvider } from '@/design-system/theme/ThemeContextProvider';
import { isWeb, screenHeight, screenWidth } from '@/platform/device';
import { StackNavigationView } from './navigation/StackNavigationView';
import { PassAtHand } from './navigation/TripsAtHand';
import { AbTastyInit } from './startup/AbTastyInit';
import { Providers } from './startup/providers';
import { QueryCacheProvider } from './startup/QueryCacheProvider';
import { Splash } from './startup/Splash';
import { store } from './store/store';

/** The root component. */
export function AppContent() {
  return (
    <AbTastyInit>
      <SplashScreenProvider>
        <App />
      </SplashScreenProvider>
    </AbTastyInit>
  );
}

/** Each tab and stack catches its own crashes; what comes this far has brought down the frame around them. */
const reportCrash = reportCrashOf('uncaughtError');

/** The screen's size and free edges. A browser tells them after the first drawing, and the page would be empty till then. */
const windowMetrics = initialWindowMetrics ?? {
  frame: { x: 0, y: 0, width: screenWidth, height: screenHeight },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

/** The app inside everything that every screen relies on. */
export function App() {
  return (
    <GestureView>
      <KeyboardRoot>
        <SafeAreaProvider initialMetrics={windowMetrics}>
          <Provider store={store}>
            <StoreGate>
              <QueryCacheProvider>
                {isWeb && <PassAtHand />}
                <ThemeContextProvider>
                  <Splash>
                    <BelowStatusBar>
                      <ErrorBoundary onError={reportCrash}>
                        <Providers>
                          <StackNavigationView />
                        </Providers>
                      </ErrorBoundary>
                    </BelowStatusBar>
                    <DialogHost />
                  </Splash>
                </ThemeContextProvider>
              </QueryCacheProvider>
            </StoreGate>
          </Provider>
        </SafeAreaProvider>
      </KeyboardRoot>
    </GestureView>
  );
}

/** Nothing runs before the state kept on the device is back: it decides on language, theme and first screen. */
function StoreGate({ children }: PropsWithChildren) {
  return useAppSelector((state) => state.isRestored) && children;
}
