/*
 * Checks what stands in for a screen or service while its code loads and after a load has failed.
 * The loads are fakes that never settle or fail once, and the clock is moved by hand to reach the
 * loader's delay and the next attempt.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { setConnected } from '@/testing/device';
import { renderScreen } from '@/testing/render';
import { LazyScreen, LazyService } from './LazyScreen';

const Seats = () => <Text>Seats</Text>;
/**
 * Loaded components are remembered by their load function, so a new one for each test keeps the
 * tests apart.
 */
const failingOnce = () =>
  jest.fn().mockRejectedValueOnce(new Error('offline')).mockResolvedValue({ default: Seats });
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'warn').mockImplementation(() => undefined);
});
afterEach(() => jest.useRealTimers());

test('a screen that takes its time shows a loader, but not at once', async () => {
  renderScreen(<LazyScreen load={() => new Promise(() => undefined)} />);
  // The loader is due after 400 ms: 100 is too early, 600 in all is enough.
  await pass(100);
  expect(screen.queryByLabelText(/Loading/)).toBeNull();
  await pass(500);
  expect(screen.getByLabelText(/Loading/)).toBeTruthy();
});

test('a screen that was not loaded has a way back, also with nothing behind it', async () => {
  const { navigation } = renderScreen(<LazyScreen load={failingOnce()} />);
  fireEvent.press(await screen.findByRole('button', { name: 'Back' }));
  expect(navigation.getCurrentRoute()?.name).toBe('BottomTabNavigationView');
});

test.each([
  ['when the connection is back', () => setConnected(false).then(() => setConnected(true))],
  ['after a while, if the device never noticed', () => pass(30_000)],
])('a service that was not loaded is asked for again %s', async (_, nextChance) => {
  const load = failingOnce();
  renderScreen(<LazyService load={load} />);
  await pass(1000);
  // News of a connection that was not lost before must not cause a second load.
  await setConnected(true);
  expect(load).toHaveBeenCalledTimes(1);
  await nextChance();
  expect(screen.getByText('Seats')).toBeTruthy();
});
