/*
 * Mounts the root navigation controller over a native stack of empty routes and checks which
 * screen changes reach the view events, analytics, the device-risk profiler and the session
 * replay. A probe component copies the navigate function and the current screen into module
 * variables, through which the tests move and look. The first test is one long walk: its expected
 * lists depend on the order of the visits. The last test does without the controller and checks
 * the hook that puts an exit in place of going back.
 */
import { changeStorefront } from '@backend/control';
import { createNavigationContainerRef, NavigationContainer, StackActions } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, waitFor } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Text } from 'react-native';
import { useCurrentScreen } from '@/core/navigation/CurrentScreenProvider';
import { useNoWayBack } from '@/core/navigation/useNoWayBack';
import { provideViewEvents } from '@/core/navigation/viewEvents';
import { vendorLog } from '@/platform/vendorLog';
import { installVendor } from '@/platform/vendors';
import { backend } from '@/testing/backend';
import { settle } from '@/testing/lifecycle';
import { renderScreen } from '@/testing/render';
import { useStackNavigationController } from './useStackNavigationController';

const Stack = createNativeStackNavigator();
const Nothing = () => null;

let goTo: (name: string, params?: object) => void;
let currentScreen: string;
const views: string[] = [];

/** The controller in a stack of routes that differ in how they are reported. */
function Screens() {
  const { navigationRef, onReady, onStateChange } = useStackNavigationController();
  const current = useCurrentScreen();
  // It has no dependency list, so it runs after each render and `currentScreen` follows the
  // context. Until the first render both variables are unset, which is why a test waits before it
  // calls `goTo`.
  useEffect(() => {
    currentScreen = current.currentScreen;
    goTo = (name, params) =>
      (navigationRef as { navigate: (...route: unknown[]) => void }).navigate(name, params);
  });
  return (
    <NavigationContainer ref={navigationRef} onReady={onReady} onStateChange={onStateChange}>
      <Stack.Navigator>
        {['MyTripsList', 'Home', 'Contact', 'Modal', 'ModalBooking', 'CHECKIN_STACK', 'Booking'].map(
          (name) => (
            <Stack.Screen key={name} name={name} component={Nothing} />
          ),
        )}
      </Stack.Navigator>
    </NavigationContainer>
  );
}

const told = (vendor: 'analytics' | 'deviceRisk' | 'replay', call: string) =>
  vendorLog.of(vendor, call).map(({ args }) => args[0]);

const screenView = (name: string) => ({ screen_class: name, screen_name: name });

test('each screen is reported to those who want to hear of it', async () => {
  provideViewEvents((view) => views.push(view));
  renderScreen(<Screens />, { hasNavigation: false });
  await waitFor(() => expect(currentScreen).toBe('MyTripsList'));
  // The first screen goes through `onReady`, which sends a view event but logs nothing to
  // analytics, so MyTripsList stands in `views` and is missing from `logged`.
  expect(told('analytics', 'logScreenView')).toEqual([]);

  const visit = async (name: string, params?: object, expected = name) => {
    await act(async () => goTo(name, params));
    expect(currentScreen).toBe(expected);
  };
  await visit('Home');
  // Both modals share the route name, so the second is no change of screen: it adds no view event.
  // The replay is told of both, hence 'Modal' twice below.
  await visit('Modal', { type: 'FLIGHT_DETAIL_MODAL' });
  await visit('Modal', { type: 'MODAL_SUPPORT' });
  await visit('ModalBooking', { type: 'BOOKING_CALENDAR' }, 'BOOKING_CALENDAR');
  // A stack whose first screen is still on its way.
  await visit('CHECKIN_STACK', undefined, 'BOOKING_CALENDAR');
  await visit('Contact');
  // The name stays the same and only the params differ, so just the replay hears of it, as its
  // second 'Contact'.
  await visit('Contact', { page: 2 });

  expect(views).toEqual(['Vista pagina MyTripsList', 'Vista pagina Home', 'Vista pagina Itinerary']);
  const logged = ['Home', 'BOOKING_CALENDAR', 'Contact'];
  expect(told('analytics', 'logScreenView')).toEqual(logged.map(screenView));
  expect(told('deviceRisk', 'setPageName')).toEqual(logged);
  expect(told('replay', 'startPage')).toEqual(['Modal', 'Modal', 'BOOKING_CALENDAR', 'Contact', 'Contact']);

  // The rejection is swallowed before the replay's turn comes. Home begins no page there, so the
  // five earlier entries are followed by one new 'Contact'.
  const restore = installVendor('deviceRisk', { setPageName: () => Promise.reject(new Error('No module')) });
  await visit('Home');
  await visit('Contact');
  expect(told('replay', 'startPage').slice(5)).toEqual(['Contact']);
  restore();

  // An analytics host that never answers.
  const answer = installVendor('analytics', { logScreenView: () => new Promise(() => undefined) });
  // The current screen is set before analytics is awaited, so both visits pass their check
  // although the promise never settles.
  await visit('Home');
  await visit('Contact');
  answer();
});

test.each([
  ['a stack that is still loading', true, []],
  ['a screen where no flights are sold', false, ['Booking']],
])('the Book tab is %s', async (_, isBookingFlowEnabled, logged) => {
  changeStorefront({ isBookingFlowEnabled }, backend.world);
  renderScreen(<Screens />, { hasNavigation: false });
  // The second case needs the storefront's answer first: until it has succeeded, Booking counts as
  // a loading stack and is not logged.
  await settle();
  await act(async () => goTo('Booking'));
  expect(told('analytics', 'logScreenView')).toEqual(logged.map(screenView));
});

const ref = createNavigationContainerRef<Record<string, undefined>>();

function Confirmation() {
  useNoWayBack(() => ref.dispatch(StackActions.popToTop()));
  return <Text>Paid</Text>;
}

test('from a screen without a way back, going back takes its exit', async () => {
  render(
    <NavigationContainer
      ref={ref}
      initialState={{ routes: [{ name: 'Trips' }, { name: 'Payment' }, { name: 'Confirmation' }] }}
    >
      <Stack.Navigator>
        <Stack.Screen name="Trips" component={Nothing} />
        <Stack.Screen name="Payment" component={Nothing} />
        <Stack.Screen name="Confirmation" component={Confirmation} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  // A plain back would leave Trips and Payment. The exit pops to the top, so Trips alone remains.
  await act(async () => ref.goBack());
  await waitFor(() => expect(ref.getRootState()?.routes.map(({ name }) => name)).toEqual(['Trips']));
});
