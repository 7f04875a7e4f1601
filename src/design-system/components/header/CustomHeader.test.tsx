/*
 * Mounts the header as the first screen of a real navigator, presses its controls and reads from
 * the navigation state where that led. The cases about leaving go through `openExtras`, which lays
 * an extras stack over the routes it is given; `place` then reads the result through the shared
 * `navigation` ref, so it has an answer only after a render. The last test needs no navigator and
 * looks at the bar's top padding alone.
 */
import type { InitialState, NavigationState } from '@react-navigation/native';
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Platform, Text } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import {
  ANCILLARIES_STACK_ID,
  BottomTabsScreens,
  ROOT_STACK_ID,
  RootStackScreens,
} from '@/core/navigation/routes';
import { ThemeScope } from '@/design-system/theme/ThemeScope';
import { CustomHeader } from './CustomHeader';
import type { CustomHeaderProps } from './CustomHeaderController';

const Root = createNativeStackNavigator();
const Extras = createNativeStackNavigator();
const Trip = createNativeStackNavigator();

const navigation = createNavigationContainerRef();

/**
 * An entry of the root stack at the start; it may carry a nested `state`, which is how a case
 * opens the trip stack at a chosen screen.
 */
type Below = InitialState['routes'][number];

const Nothing = () => null;

const TripStack = () => (
  <Trip.Navigator>
    <Trip.Screen name="TripDetail" component={Nothing} />
    <Trip.Screen name="PASSENGER_DETAILS" component={Nothing} />
  </Trip.Navigator>
);

const tabs: Below = { name: RootStackScreens.BOTTOM_TABS };

/** Opens a screen of the extras stack over what is given, and gives it the header. */
function openExtras(props: CustomHeaderProps, params = {}, below = [tabs]): void {
  // Without a nested state this stack opens on its first screen, "Seats", which hands `params` to
  // the header's route.
  const extras = { name: RootStackScreens.ANCILLARIES_STACK };
  render(
    <ThemeScope name="dark">
      <NavigationContainer ref={navigation} initialState={{ routes: [...below, extras] }}>
        <Root.Navigator id={ROOT_STACK_ID} screenOptions={{ headerShown: false }}>
          <Root.Screen name={tabs.name} component={Nothing} />
          <Root.Screen name={RootStackScreens.TRAVEL_HUB_STACK} component={TripStack} />
          <Root.Screen name={extras.name}>
            {() => (
              <Extras.Navigator id={ANCILLARIES_STACK_ID} screenOptions={{ headerShown: false }}>
                <Extras.Screen name="Seats" initialParams={params}>
                  {() => <CustomHeader {...props} />}
                </Extras.Screen>
                <Extras.Screen name={BottomTabsScreens.MORE} component={Nothing} />
              </Extras.Navigator>
            )}
          </Root.Screen>
        </Root.Navigator>
      </NavigationContainer>
    </ThemeScope>,
  );
}

/** Names of the open screens, from the root down. */
function place(): string[] {
  const names: string[] = [];
  let state = navigation.getRootState() as NavigationState | undefined;
  // Each turn goes from the focused route into the navigator nested in it and ends at a route
  // without state of its own. Extras that show the More menu give two names, while the tabs, drawn
  // here by `Nothing`, give one.
  while (state) {
    const route = state.routes[state.index];
    names.push(route?.name ?? '');
    state = route?.state as NavigationState | undefined;
  }
  return names;
}

const back = () => screen.getByRole('button', { name: 'Back' });
const { ANCILLARIES_STACK, BOTTOM_TABS, TRAVEL_HUB_STACK } = RootStackScreens;

// The second row starts with the extras alone in the root stack, so there is nothing to go back to
// and the tabs must be opened instead. In the More rows the reset reaches just the extras stack,
// which is why its name stays first. The last row sets both flags to pin down their order:
// `forceBackToMore` wins.
test.each<[string, object, Below[], string[]]>([
  ['the screen before', {}, [tabs], [BOTTOM_TABS]],
  ['the tabs when nothing lies behind', {}, [], [BOTTOM_TABS]],
  ['the More menu', { forceBackToMore: true }, [tabs], [ANCILLARIES_STACK, 'More']],
  [
    'the More menu rather than the trip',
    { forceBackToMore: true, forceBackAncillariesToTH: true },
    [tabs],
    [ANCILLARIES_STACK, 'More'],
  ],
])('the back arrow leads to %s', (_, params, below, expected) => {
  openExtras({}, params, below);
  fireEvent.press(back());
  expect(place()).toEqual(expected);
});

/**
 * No index is given, so the stack focuses the last route, and the traveller's page lies on top of
 * the trip.
 */
const openTrip = { routes: [{ name: 'TripDetail' }, { name: 'PASSENGER_DETAILS' }] };

test.each<[string, Below[]]>([
  ['the trip list', [tabs]],
  ['a traveller of the trip', [tabs, { name: TRAVEL_HUB_STACK, state: openTrip }]],
])('extras that were opened from %s are left for the trip, with the tabs behind it', async (_, below) => {
  openExtras({}, { forceBackAncillariesToTH: true }, below);
  fireEvent.press(back());
  // `toMatchObject` compares the length of arrays too: extras still in the root stack, or a
  // traveller's page still above the trip, would fail here.
  await waitFor(() =>
    expect(navigation.getRootState()?.routes).toMatchObject([
      { name: BOTTOM_TABS },
      { name: TRAVEL_HUB_STACK, state: { routes: [{ name: 'TripDetail' }] } },
    ]),
  );
});

test('the cross closes the screen, and a way of its own takes the place of arrow and cross', () => {
  openExtras({ showCross: true });
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  expect(place()).toEqual([BOTTOM_TABS]);
  // Both renders use the same `navigation` ref, so the first tree has to go before the second one
  // takes it over.
  screen.unmount();

  const customGoBack = jest.fn();
  openExtras({ showCross: true, customGoBack });
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  fireEvent.press(back());
  // The arrow is shown by default, so it stands beside the cross; one press of each makes two
  // calls. The extras staying open shows that `customGoBack` replaces the navigation and doesn't
  // merely precede it.
  expect(customGoBack).toHaveBeenCalledTimes(2);
  expect(place()[0]).toBe(ANCILLARIES_STACK);
});

test('a disabled arrow does nothing, and what has no handler is no button', () => {
  openExtras({
    isDisabledBackButton: true,
    customLeft: { component: <Text>left</Text> },
    customRight: { component: <Text>right</Text> },
  });
  fireEvent.press(back());
  expect(place()[0]).toBe(ANCILLARIES_STACK);
  // `customLeft` gives way because `showBackButton` is true unless a caller turns it off.
  expect(screen.queryByText('left')).toBeNull();
  expect(screen.getByText('right')).toBeTruthy();
  // The one button is the arrow, which keeps its role while disabled; the right section has no
  // `onPress` and is a plain view.
  expect(screen.getAllByRole('button')).toHaveLength(1);
});

// With an inset of 47, iOS gets 47 + 15 = 62. A modal passes 0 on, which falls back to the bar's
// own padding of 12, and Android uses 12 whatever the inset.
test.each([
  ['ios', false, 62],
  ['ios', true, 12],
  ['android', false, 12],
  ['android', true, 12],
] as const)('on %s with isModal %s the header leaves %d free above', (os, isModal, paddingTop) => {
  // The padding is worked out from `Platform.OS` while the bar renders, so the system has to be
  // replaced before that.
  const system = jest.replaceProperty(Platform, 'OS', os);
  render(
    <SafeAreaInsetsContext value={{ top: 47, right: 0, bottom: 34, left: 0 }}>
      <ThemeScope name="dark">
        <CustomHeader isModal={isModal} testID="header" />
      </ThemeScope>
    </SafeAreaInsetsContext>,
  );
  expect(screen.getByTestId('header')).toHaveStyle({ paddingTop });
  system.restore();
});
