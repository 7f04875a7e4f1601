import type { NavigationState } from '@react-navigation/native';
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, render, screen } from '@testing-library/react-native';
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
import type { CustomHeaderProps } from './useCustomHeaderController';

const Root = createNativeStackNavigator();
const Extras = createNativeStackNavigator();

const navigation = createNavigationContainerRef();

const Nothing = () => null;

/** Opens a screen of the extras stack, over the tabs unless told otherwise, and gives it the header. */
function openExtras(props: CustomHeaderProps, params = {}, isOverTabs = true): void {
  const tabs = { name: RootStackScreens.BOTTOM_TABS };
  const extras = { name: RootStackScreens.ANCILLARIES_STACK };
  render(
    <ThemeScope name="dark">
      <NavigationContainer ref={navigation} initialState={{ routes: isOverTabs ? [tabs, extras] : [extras] }}>
        <Root.Navigator id={ROOT_STACK_ID} screenOptions={{ headerShown: false }}>
          <Root.Screen name={tabs.name} component={Nothing} />
          <Root.Screen name={RootStackScreens.TRAVEL_HUB_STACK} component={Nothing} />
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
  while (state) {
    const route = state.routes[state.index];
    names.push(route?.name ?? '');
    state = route?.state as NavigationState | undefined;
  }
  return names;
}

const back = () => screen.getByRole('button', { name: 'Back' });
const { ANCILLARIES_STACK, BOTTOM_TABS, TRAVEL_HUB_STACK } = RootStackScreens;

test.each<[string, object, boolean, string[]]>([
  ['the screen before', {}, true, [BOTTOM_TABS]],
  ['the tabs when nothing lies behind', {}, false, [BOTTOM_TABS]],
  ['the More menu', { forceBackToMore: true }, true, [ANCILLARIES_STACK, 'More']],
  [
    'the More menu rather than the trip',
    { forceBackToMore: true, forceBackAncillariesToTH: true },
    true,
    [ANCILLARIES_STACK, 'More'],
  ],
])('the back arrow leads to %s', (_, params, isOverTabs, expected) => {
  openExtras({}, params, isOverTabs);
  fireEvent.press(back());
  expect(place()).toEqual(expected);
});

test('leaving for the trip leaves the tabs behind it, and not the extras', () => {
  openExtras({}, { forceBackAncillariesToTH: true });
  fireEvent.press(back());
  expect(navigation.getRootState()?.routes).toMatchObject([
    { name: BOTTOM_TABS },
    { name: TRAVEL_HUB_STACK, params: { screen: 'TripDetail' } },
  ]);
});

test('the cross closes the screen, and a way of its own takes the place of arrow and cross', () => {
  openExtras({ showCross: true });
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  expect(place()).toEqual([BOTTOM_TABS]);
  screen.unmount();

  const customGoBack = jest.fn();
  openExtras({ showCross: true, customGoBack });
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  fireEvent.press(back());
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
  expect(screen.queryByText('left')).toBeNull();
  expect(screen.getByText('right')).toBeTruthy();
  expect(screen.getAllByRole('button')).toHaveLength(1);
});

test.each([
  ['ios', false, 62],
  ['ios', true, 12],
  ['android', false, 12],
  ['android', true, 12],
] as const)('on %s with isModal %s the header leaves %d free above', (os, isModal, paddingTop) => {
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
