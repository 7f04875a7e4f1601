import { StyleSheet, View } from 'react-native';
import type { CopyId } from '@/core/copy/dictionary';
import type { StackOptions } from '@/core/navigation/createStack';
import { createStack } from '@/core/navigation/createStack';
import type { LoadComponent } from '@/core/navigation/registry';
import { AuthenticationNavigatorViews, ProfileScreens } from '@/core/navigation/routes';
import { reportCrashOf } from '@/design-system/components/errors/boundaries';
import type { ErrorFallbackProps } from '@/design-system/components/errors/ErrorBoundary';
import { ErrorBoundary } from '@/design-system/components/errors/ErrorBoundary';
import { MytripsBoundary } from '@/design-system/components/errors/MytripsBoundary';
import { LazyScreen } from '@/design-system/components/screens/LazyScreen';
import { NotBuiltYet } from '@/design-system/components/screens/NotBuiltYet';
import { fsClassValues, replayProps } from '@/design-system/components/testing/sessionReplay';
import { ProfileErrorBoundary } from '@/member/ProfileErrorBoundary';
import { useSessionToken } from '@/member/session/useSessionToken';
import { authenticationRoutes } from './authenticationRoutes';
import { profileRoutes } from './profileRoutes';

const PROFILE_APP = 'profileApp';

const reportCrash = reportCrashOf(PROFILE_APP);

const Crash = (fallback: ErrorFallbackProps) => (
  <MytripsBoundary componentName={PROFILE_APP} error={fallback} resetError={fallback} />
);

/** The root of the Profile tab. */
export default function ProfileView() {
  return (
    <ErrorBoundary FallbackComponent={Crash} onError={reportCrash}>
      <App />
    </ErrorBoundary>
  );
}

function App() {
  const { isLoggedIn } = useSessionToken();
  return (
    <View style={styles.fill} {...replayProps({ fsClass: fsClassValues.fsUnmask })}>
      {isLoggedIn ? <ProfileNavigator /> : <AuthenticationNavigator />}
    </View>
  );
}

const ProfileNavigator = () => <Routes names={Object.values(ProfileScreens)} routes={profileRoutes} />;

const AuthenticationNavigator = () => (
  <Routes names={Object.values(AuthenticationNavigatorViews)} routes={authenticationRoutes} />
);

/** Names and parameters are checked in the lists. */
const Stack = createStack<Record<string, undefined>>();

interface RoutesProps {
  /** The first is what opens by itself; one without a line says that it is to come. */
  names: string[];
  routes: { name: string; title: CopyId; load: LoadComponent; options?: StackOptions }[];
}

function Routes({ names, routes }: RoutesProps) {
  const all = [...new Set([...names, ...routes.map(({ name }) => name)])];
  return (
    <Stack.Navigator screenOptions={{ headerShown: false, animation: 'slide_from_right' }}>
      {all.map((name) => {
        const route = routes.find((line) => line.name === name);
        return (
          <Stack.Screen key={name} name={name} options={{ title: route?.title, ...route?.options }}>
            {(props) => (
              <ProfileErrorBoundary screen={name}>
                {route ? <LazyScreen load={route.load} props={props} /> : <NotBuiltYet />}
              </ProfileErrorBoundary>
            )}
          </Stack.Screen>
        );
      })}
    </Stack.Navigator>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
