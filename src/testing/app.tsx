import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, render, screen, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { AppContent } from '@/app/App';
import { startUp } from '@/app/startup/startUp';
import { store } from '@/app/store/store';
import { setFirstTimeOnApp, setOnboarding } from '@/member/store/profileSlice';
import { firstScreen } from '@/platform/firstScreen';
import { PhoneAlerts, setAppState } from './device';
import { settle, start, stop } from './lifecycle';

interface Launch {
  /** The link that the app is opened with, such as `zenqoraapp://…`. */
  link?: string;
}

async function launch({ link }: Launch): Promise<void> {
  jest.spyOn(Linking, 'getInitialURL').mockResolvedValue(link ?? null);
  startUp();
  render(
    <>
      <AppContent />
      <PhoneAlerts />
    </>,
  );
  const splashes = () => screen.queryAllByTestId('splash', { includeHiddenElements: true }).length;
  await settle();
  await waitFor(() => expect(splashes()).toBe(0), { timeout: 20_000 });
  // What works in the background is there from now on.
  await act(() => firstScreen);
}

/** Starts the whole app and waits for the splash to go. Unless it is the `firstRun`, the welcome has been seen. */
export async function renderApp({ firstRun = false, ...how }: Launch & { firstRun?: boolean } = {}) {
  if (!firstRun) {
    store.dispatch(setOnboarding(true));
    store.dispatch(setFirstTimeOnApp(false));
  }
  await launch(how);
}

/**
 * Closes the app of `renderApp` and starts it again with only what the device has kept; the back end's world goes on.
 * `whileClosed` is the moment to damage the storage or to let time pass.
 */
export async function restart({ whileClosed, ...how }: Launch & { whileClosed?: () => unknown } = {}) {
  await setAppState('background');
  await settle();
  // What the old app writes while the kit winds it down, a closed one could not have written.
  const kept = await AsyncStorage.multiGet(await AsyncStorage.getAllKeys());
  await stop();
  await AsyncStorage.clear();
  await AsyncStorage.multiSet(kept as [string, string][]);
  await whileClosed?.();
  await start();
  await launch(how);
}
