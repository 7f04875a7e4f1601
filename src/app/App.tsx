import type { PropsWithChildren } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { SplashScreenProvider } from '@/core/cms/splash/SplashScreenProvider';
import { useAppSelector } from '@/core/store/hooks';
import { DialogHost } from '@/design-system/components/dialog/DialogHost';
import { GestureView } from '@/design-system/components/sheets/GestureView';
import { ThemeContextProvider } from '@/design-system/theme/ThemeContextProvider';
import { StackNavigationView } from './navigation/StackNavigationView';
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

/** The app inside everything that every screen relies on. */
export function App() {
  return (
    <GestureView>
      <SafeAreaProvider>
        <Provider store={store}>
          <StoreGate>
            <QueryCacheProvider>
              <ThemeContextProvider>
                <Splash>
                  <Providers>
                    <StackNavigationView />
                    <DialogHost />
                  </Providers>
                </Splash>
              </ThemeContextProvider>
            </QueryCacheProvider>
          </StoreGate>
        </Provider>
      </SafeAreaProvider>
    </GestureView>
  );
}

/** Nothing runs before the state kept on the device is back: it decides on language, theme and first screen. */
function StoreGate({ children }: PropsWithChildren) {
  return useAppSelector((state) => state.isRestored) && children;
}
