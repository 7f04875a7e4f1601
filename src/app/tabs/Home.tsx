/*
 * Draws the Home tab as a stack of its own, with the home page at the bottom and the screens of
 * `homeRoutes` loaded when they are opened. An error boundary surrounds the stack, while the
 * waiting loader stands beside it and so does not depend on the stack being intact. Crashes caught
 * by the boundary go to telemetry and leave a full-screen error in the stack's place.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { withPassBar } from '@/checkin/boarding-pass/bar/PassBarSlot';
import { BASEURL, ConfigManager } from '@/core/config/urls';
import { createStack } from '@/core/navigation/createStack';
import { linesOf } from '@/core/navigation/registry';
import { HOME_STACK_ID } from '@/core/navigation/routes';
import { guardScreen } from '@/design-system/components/errors/boundaries';
import type { ErrorFallbackProps } from '@/design-system/components/errors/ErrorBoundary';
import { ErrorBoundary } from '@/design-system/components/errors/ErrorBoundary';
import { FullScreenError } from '@/design-system/components/errors/FullScreenError';
import { LazyPart, LazyScreen } from '@/design-system/components/screens/LazyScreen';
import { fsClassValues, replayProps } from '@/design-system/components/testing/sessionReplay';
import { HomePage } from '@/home/HomePage';
import { waitOnHome } from '@/home/page/openOnAnswer';
import { vendors } from '@/platform/vendors';
import { logCrashErrorCustomEvent } from '@/telemetry/screens/crash';
import { startTelemetry } from '@/telemetry/start';
import type { HomeParams } from '../routes';
import { homeRoutes } from './homeRoutes';
import { useFirstRunPrivacy } from './useFirstRunPrivacy';

/**
 * The boundary type tells crashes caught here from those of other boundaries.
 */
const reportCrash = (error: Error, stackTrace: string): void => {
  logCrashErrorCustomEvent({ error, errorData: { boundaryType: 'HomeApp' }, stackTrace });
};

/**
 * Takes the place of the whole stack after a crash. `resetError` comes from the boundary and is
 * handed on, so the error screen can have the stack drawn again.
 */
const Crash = ({ resetError }: ErrorFallbackProps) => (
  <FullScreenError hasDescription hasUpdateButton resetError={resetError} />
);

/**
 * `ModalLoader` is a named export, so it is passed on as `default`, the shape in which a lazily
 * loaded module offers its component.
 */
const loadLoader = async () => ({
  default: (await import('@/design-system/components/loaders/ModalLoader')).ModalLoader,
});

/** The root of the Home tab. */
export function Home() {
  useFirstRunPrivacy();
  // One value serves two ends: null means that nothing is being waited for, and anything else is
  // the handler the loader gets for cancelling.
  const onCancel = waitOnHome.useValue();
  const showModalHome = onCancel !== null;
  return (
    <>
      {showModalHome && <LazyPart name="ModalLoader" load={loadLoader} props={{ visible: true, onCancel }} />}
      <ErrorBoundary FallbackComponent={Crash} onError={reportCrash}>
        <App />
      </ErrorBoundary>
    </>
  );
}

/**
 * Typed by `HomeParams`, so a screen name that is not in it does not compile.
 */
const Stack = createStack<HomeParams>();

function App() {
  useEffect(() => {
    // One slash at the end of the address is cut off before the SDK gets it: "host/path/" becomes
    // "host/path", and an address without one stays as it is.
    startTelemetry('bot manager', () =>
      vendors.botManager.configureSDK(ConfigManager.getURL(BASEURL.PROFILE).replace(/\/$/, '')),
    );
  });

  // The home page is imported directly and gets the pass bar as its layout; the other screens come
  // through `LazyScreen`, each inside `guardScreen`. A route's own options are spread after
  // `title`, so a title among them wins.
  return (
    <View style={styles.fill} {...replayProps({ fsClass: fsClassValues.fsUnmask })}>
      {/* The home screen is known as "Home" to analytics and to the session replay. */}
      <Stack.Navigator
        id={HOME_STACK_ID}
        screenOptions={{ headerShown: false, animation: 'slide_from_right' }}
      >
        <Stack.Screen
          name="Home"
          component={HomePage}
          layout={withPassBar}
          options={{ title: 'GLOBAL_BOTTOM_NAV_HOME' }}
        />
        {linesOf(homeRoutes).map(([name, { load, options, title }]) => (
          <Stack.Screen key={name} name={name} layout={guardScreen} options={{ title, ...options }}>
            {(props) => <LazyScreen load={load} props={props} />}
          </Stack.Screen>
        ))}
      </Stack.Navigator>
    </View>
  );
}

/**
 * Without it the view would have no height to give to the navigator inside.
 */
const styles = StyleSheet.create({ fill: { flex: 1 } });
