/*
 * Puts error fallbacks on screen and presses their button, then looks at the words shown and the
 * route reached. The crash tests share a stack, a navigation ref and a flag that makes the inner
 * component throw; `openBrokenTrip` raises the flag and renders, so it comes before any press. The
 * last test renders a failed card alone, outside any navigator.
 */
import type { ParamListBase } from '@react-navigation/native';
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { queryClient } from '@/core/cache/queryClient';
import { translate } from '@/core/copy/translate';
import { ThemeScope } from '@/design-system/theme/ThemeScope';
import { vendorLog } from '@/platform/vendorLog';
import type { ErrorFallbackProps } from './ErrorBoundary';
import { ErrorBoundary } from './ErrorBoundary';
import { Failure } from './Failure';
import { FullScreenError } from './FullScreenError';
import { MytripsBoundary } from './MytripsBoundary';

const Stack = createNativeStackNavigator();
/**
 * Lets a test read the current route from outside the rendered tree.
 */
const navigation = createNavigationContainerRef<ParamListBase>();
const Nothing = () => null;

let isBroken = true;

function Trip() {
  // Thrown while rendering, because an error boundary does not catch what an event handler throws.
  if (isBroken) throw new Error('A leg without segments');
  return null;
}

/** Opens a trip that crashes, over the list that it was opened from. */
function openBrokenTrip(Fallback: (props: ErrorFallbackProps) => React.ReactNode): void {
  // Set on each call, since a test may have left it false and `afterEach` does not touch it.
  isBroken = true;
  // React reports an error caught by a boundary here too, which would fill the test output.
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  // The last route of the initial state is the current one, so Trip starts on top and going back
  // has List to land on.
  render(
    <ThemeScope name="dark">
      <NavigationContainer ref={navigation} initialState={{ routes: [{ name: 'List' }, { name: 'Trip' }] }}>
        <Stack.Navigator>
          <Stack.Screen name="List" component={Nothing} />
          <Stack.Screen name="Trip">
            {() => (
              <ErrorBoundary FallbackComponent={Fallback}>
                <Trip />
              </ErrorBoundary>
            )}
          </Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </ThemeScope>,
  );
}

afterEach(() => jest.restoreAllMocks());

test('starting over removes the trips, says so before, resets the boundary and goes back', () => {
  queryClient.setQueryData(['flightDetail', { pnr: 'BROKEN' }], { legs: null });
  queryClient.setQueryData(['flightStatus', 'BROKEN'], {});
  const reset = jest.fn(() => {
    expect(queryClient.getQueryCache().findAll()).toEqual([]);
    expect(navigation.getCurrentRoute()?.name).toBe('Trip');
  });
  openBrokenTrip(() => (
    <FullScreenError resetError={reset} hasDescription hasUpdateButton forceDeleteReservations />
  ));
  // This message needs `hasDescription`, and no `customMessage`, which would take its place.
  expect(screen.getByText(translate('GLOBAL_AFTER_CRASH_TRIPS_REMOVED'))).toBeTruthy();
  fireEvent.press(screen.getByText(translate('GENERAL_UPDATE_APP_UPDATE')));
  expect(reset).toHaveBeenCalledTimes(1);
  expect(navigation.getCurrentRoute()?.name).toBe('List');
});

test('a step that fails does not keep the traveller on the error screen', () => {
  jest.spyOn(console, 'warn').mockImplementation(() => undefined);
  // `leaveError` gets false, this function and the way back: it skips the first, catches this
  // throw with a warning, and still takes the third.
  const resetError = () => {
    throw new Error('still broken');
  };
  openBrokenTrip(() => <FullScreenError resetError={resetError} hasUpdateButton />);
  fireEvent.press(screen.getByText(translate('GENERAL_UPDATE_APP_UPDATE')));
  expect(navigation.getCurrentRoute()?.name).toBe('List');
});

test('the boundary of a crashed part asks for feedback once, and its button draws the part again', () => {
  // The log outlives a test, so earlier entries would spoil the exact list expected below.
  vendorLog.clear();
  openBrokenTrip((fallback) => <MytripsBoundary error={fallback} resetError={fallback} />);
  expect(vendorLog.of('feedback', 'showForm').map(({ args }) => args)).toEqual([['crash']]);
  // Lowered before the press: a Trip drawn again after the reset would otherwise throw once more.
  isBroken = false;
  fireEvent.press(screen.getByText(translate('GENERAL_CRASH_NO_THANK_YOU')));
  expect(navigation.getCurrentRoute()?.name).toBe('List');
  // `queryByText` gives null for a missing text, where `getByText` would throw.
  expect(screen.queryByText(translate('GLOBAL_AFTER_CRASH_TITLE'))).toBeNull();
});

test('a failed card takes its sizes as numbers or as texts', () => {
  render(
    <ThemeScope name="dark">
      <Failure testID="box" height="100" paddingText="4" align="" />
    </ThemeScope>,
  );
  // The text "100" has to arrive as the number 100, and the empty `align` has to end as centred.
  expect(screen.getByTestId('box')).toHaveStyle({ minHeight: 100 });
  expect(screen.getByText(translate('TH_ERROR_UNABLE_TO_LOAD_INFO'))).toHaveStyle({ textAlign: 'center' });
});
