import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { RootStackScreen as RootScreenName } from '@/core/navigation/routes';
import { ROOT_STACK_ID, RootStackScreens } from '@/core/navigation/routes';
import { useAppSelector } from '@/core/store/hooks';
import { LazyScreen } from '@/design-system/components/screens/LazyScreen';
import { NotBuiltYet } from '@/design-system/components/screens/NotBuiltYet';
import { isWeb } from '@/platform/device';
import { BottomTabNavigationView } from '../tabs/BottomTabNavigationView';
import { rootRoutes } from './rootRoutes';

const Stack = createNativeStackNavigator();

const routesByName = new Map(rootRoutes.map((route) => [route.name, route]));

const otherScreens = Object.values(RootStackScreens).filter((name) => name !== RootStackScreens.BOTTOM_TABS);

const screenOptions: NativeStackNavigationOptions = { headerShown: false, animation: 'slide_from_right' };

function screenFor(name: RootScreenName) {
  const route = routesByName.get(name);
  return (
    <Stack.Screen key={name} name={name} options={route?.options}>
      {(props) => (route ? <LazyScreen load={route.load} props={props} /> : <NotBuiltYet />)}
    </Stack.Screen>
  );
}

/** The tabs, and every stack and modal that opens above them. */
export function RootStackScreen() {
  const isOnboarded = useAppSelector((state) => state.profileSlice.onboarding);
  // A visitor of the page goes straight to it; the first-run screens belong to an app that was just installed.
  const initialRouteName =
    isOnboarded || isWeb ? RootStackScreens.BOTTOM_TABS : RootStackScreens.ONBOARDING_VIEW;

  return (
    <Stack.Navigator id={ROOT_STACK_ID} initialRouteName={initialRouteName} screenOptions={screenOptions}>
      <Stack.Screen name={RootStackScreens.BOTTOM_TABS} component={BottomTabNavigationView} />
      {otherScreens.map(screenFor)}
    </Stack.Navigator>
  );
}
