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

const ProfileNavigator = () => <Routes first={ProfileScreens.ProfileTabs} routes={profileRoutes} />;

const AuthenticationNavigator = () => (
  <Routes first={AuthenticationNavigatorViews.ZQ_REWARDS_HOME} routes={authenticationRoutes} />
);

/** The names and parameters of the routes are checked in their lists, and so not here. */
const Stack = createStack<Record<string, undefined>>();

interface RoutesProps {
  /** The route that opens by itself. */
  first: string;
  routes: { name: string; title: CopyId; load: LoadComponent; options?: StackOptions }[];
}

function Routes({ first, routes }: RoutesProps) {
  return (
    <Stack.Navigator
      initialRouteName={first}
      screenOptions={{ headerShown: false, animation: 'slide_from_right' }}
    >
      {routes.map(({ name, title, load, options }) => (
        <Stack.Screen key={name} name={name} options={{ title, ...options }}>
          {(props) => (
            <ProfileErrorBoundary
              screen={name}
              testID={`pro_elm_profileerrorboundary_${name.toLowerCase()}view_testid`}
            >
              <LazyScreen load={load} props={props} />
            </ProfileErrorBoundary>
          )}
        </Stack.Screen>
      ))}
    </Stack.Navigator>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
