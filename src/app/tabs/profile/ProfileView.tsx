/*
 * Chooses between two stacks in the Profile tab, the member's and the one for visitors who are not
 * logged in. The choice comes from the profile slice and from the navigation state: a lapsed login
 * keeps the member's stack mounted, but hidden under a prompt to log in, if a screen was open
 * above its first one. Both stacks are built by the same component from a map of routes, whose
 * screens load lazily behind an error boundary each. An outer boundary catches what fails above
 * the screens.
 */
import { useNavigationState } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CopyId } from '@/core/copy/dictionary';
import type { StackOptions } from '@/core/navigation/createStack';
import { createStack } from '@/core/navigation/createStack';
import type { LoadComponent } from '@/core/navigation/registry';
import { AuthenticationNavigatorViews, BottomTabsScreens, ProfileScreens } from '@/core/navigation/routes';
import { useAppSelector } from '@/core/store/hooks';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { reportCrashOf } from '@/design-system/components/errors/boundaries';
import type { ErrorFallbackProps } from '@/design-system/components/errors/ErrorBoundary';
import { ErrorBoundary } from '@/design-system/components/errors/ErrorBoundary';
import { MytripsBoundary } from '@/design-system/components/errors/MytripsBoundary';
import { FlowScreen } from '@/design-system/components/flow/FlowScreen';
import { Outcome } from '@/design-system/components/flow/Outcome';
import { LazyScreen } from '@/design-system/components/screens/LazyScreen';
import { fsClassValues, replayProps } from '@/design-system/components/testing/sessionReplay';
import { ProfileErrorBoundary } from '@/member/ProfileErrorBoundary';
import { openLogin } from '@/member/session/tellLapse';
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
  const { isLogeedIn, lapsedMember, visitor } = useAppSelector(({ profileSlice }) => profileSlice);
  // The hook stands first in the condition because `&&` skips its right side: behind `lapsedMember
  // !== ''` it would run in some renders and not in others, which React forbids.
  const isLeftOpen = useHasOpenScreens() && lapsedMember !== '';
  // Starts equal to `visitor`, so a member who is already known gets the stack in the first
  // render. It falls behind only when `visitor` changes later.
  const [shownFor, setShownFor] = useState(visitor);
  // The one member's screens give way for a moment, or the next one would find them open.
  useEffect(() => setShownFor(visitor), [visitor]);
  const isCovered = isLeftOpen && !isLogeedIn;
  // In the render where `visitor` changes, `shownFor` still holds the old one, so the
  // authentication stack replaces the member's and unmounts it. The effect then evens the two, and
  // a member who is logged in gets a fresh stack.
  const isMember = (isLogeedIn || isLeftOpen) && shownFor === visitor;
  return (
    <View style={styles.fill} {...replayProps({ fsClass: fsClassValues.fsUnmask })}>
      <View style={isCovered ? styles.covered : styles.fill}>
        {isMember ? <ProfileNavigator /> : <AuthenticationNavigator />}
      </View>
      {isCovered && <LoginFirst />}
    </View>
  );
}

/** Something of the member's stands above its first screen, such as a form that is half filled in. */
const useHasOpenScreens = (): boolean =>
  useNavigationState(({ routes }) => {
    // The nested state is undefined until the tab has mounted a navigator, which counts as nothing
    // open.
    const stack = routes.find(({ name }) => name === BottomTabsScreens.PROFILE)?.state;
    // The first route tells the two stacks apart. `[ProfileTabs, Passport]` gives true;
    // `[ProfileTabs]` gives false, and so does a stack that begins on the loyalty home, however
    // many screens lie above it.
    return stack?.routes[0]?.name === ProfileScreens.ProfileTabs && stack.routes.length > 1;
  });

/** Lies over what was open when the login lapsed, until its member is back. */
const LoginFirst = () => (
  <FlowScreen>
    <Outcome kind="empty" title="ZQR_LOG_IN_LAPSED_TITLE" detail="ZQR_LOG_IN_LAPSED_TEXT">
      <AppButton copyID="ZQR_LOG_IN_LOG_IN" onPress={openLogin} />
    </Outcome>
  </FlowScreen>
);

/**
 * Kept as a component of its own: with `Routes` directly in both branches of `App`, React would
 * see one component with new props and not mount the navigator afresh.
 */
const ProfileNavigator = () => <Routes first={ProfileScreens.ProfileTabs} routes={profileRoutes} />;

const AuthenticationNavigator = () => (
  <Routes first={AuthenticationNavigatorViews.ZQ_REWARDS_HOME} routes={authenticationRoutes} />
);

/** The names and parameters of the routes are checked in their lists, and so not here. */
const Stack = createStack<Record<string, undefined>>();

interface RoutesProps {
  /** The route that opens by itself. */
  first: string;
  /**
   * The keys become the names of the routes. `options` is spread after `title`, so a title inside
   * it wins.
   */
  routes: Record<string, { title: CopyId; load: LoadComponent; options?: StackOptions }>;
}

/**
 * `first` decides where the stack begins, not the order of the map: `profileRoutes` lists
 * `SettingsHub` ahead of `ProfileTabs`.
 */
function Routes({ first, routes }: RoutesProps) {
  return (
    <Stack.Navigator
      initialRouteName={first}
      screenOptions={{ headerShown: false, animation: 'slide_from_right' }}
    >
      {Object.entries(routes).map(([name, { title, load, options }]) => (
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

/**
 * `display: 'none'` hides the stack without unmounting it, so what was typed into a form is still
 * there after the next login.
 */
const styles = StyleSheet.create({ fill: { flex: 1 }, covered: { display: 'none' } });
