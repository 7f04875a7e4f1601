/*
 * Drives the notice through a mocked NetInfo listener and fake timers, so that both the connection
 * and the delay are in the test's hands. Rendering sets tell; a test then reports a state,
 * advances the clock and looks for the title.
 */
import NetInfo from '@react-native-community/netinfo';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ThemeScope } from '@/design-system/theme/ThemeScope';
import { NoInternetToast } from './NoInternetToast';

let tell: (isConnected: boolean | null) => void;

beforeEach(() => {
  jest.useFakeTimers();
  // Has to stand before render, because the component subscribes on mounting and tell is unset
  // until then.
  jest.mocked(NetInfo.addEventListener).mockImplementation((listener) => {
    tell = (isConnected) => listener({ isConnected } as Parameters<typeof listener>[0]);
    return () => undefined;
  });
  render(
    <ThemeScope name="dark">
      <NoInternetToast bottom={80} />
    </ThemeScope>,
  );
});

const wait = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));
const isShown = () => screen.queryByText('You’re offline') !== null;

test('the notice follows the connection two seconds late', () => {
  tell(false);
  wait(1999);
  expect(isShown()).toBe(false);
  wait(1);
  expect(isShown()).toBe(true);
  // An unknown connection leaves the notice as it was.
  tell(null);
  wait(2000);
  expect(isShown()).toBe(true);
  tell(true);
  wait(2000);
  expect(isShown()).toBe(false);
});

test('each change is judged by itself, and a closed notice stays closed until the next', () => {
  tell(false);
  // The loss at 0 shows the notice at 2000, although the connection is back at 1000; that return
  // hides it at 3000.
  wait(1000);
  tell(true);
  wait(1000);
  expect(isShown()).toBe(true);
  wait(1000);
  expect(isShown()).toBe(false);

  tell(false);
  wait(2000);
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  expect(isShown()).toBe(false);
  // The device repeats itself when something else about the network changes.
  tell(false);
  wait(60_000);
  expect(isShown()).toBe(false);
});
