import AsyncStorage from '@react-native-async-storage/async-storage';
import NetInfo from '@react-native-community/netinfo';
import { onlineManager } from '@tanstack/react-query';
import { act } from '@testing-library/react-native';
import type { AlertButton, AppStateStatus } from 'react-native';
import { Alert, AppState, BackHandler, Linking, Pressable, Text, View } from 'react-native';
import { shared } from '@/core/store/shared';

interface PhoneAlert {
  title: string;
  message?: string;
  buttons: AlertButton[];
}

/** What the phone's key store holds. */
export const keyStore: Map<string, string> = jest.requireMock('expo-secure-store').items;

const alerts = shared<readonly PhoneAlert[]>([]);
const ofConnection = new Set<(state: { isConnected: boolean }) => void>();
const ofAppState = new Set<(state: AppStateStatus) => void>();
const ofBack = new Set<() => boolean | null | undefined>();
const ofLinks = new Set<(event: { url: string }) => void>();

function listen<Listener>(listeners: Set<Listener>, listener: Listener) {
  listeners.add(listener);
  return { remove: () => void listeners.delete(listener) };
}

const tell = async <News,>(listeners: Set<(news: News) => void>, news: News): Promise<void> =>
  act(async () => {
    for (const listener of [...listeners]) listener(news);
  });

/** The phone gains or loses its connection. Only what listens for that hears of it: calls still reach the back end. */
export const setConnected = (isConnected: boolean): Promise<void> => {
  act(() => onlineManager.setOnline(isConnected));
  return tell(ofConnection, { isConnected });
};

/** The traveller leaves the app, or comes back to it. */
export const setAppState = (state: AppStateStatus): Promise<void> => tell(ofAppState, state);

/** A link reaches the app while it runs. */
export const openLink = (url: string): Promise<void> => tell(ofLinks, { url });

/** The phone asks whoever listened last first whether to go back; true once somebody has taken that. */
export const isBackTaken = (): boolean => [...ofBack].reverse().some((onBack) => onBack());

/** `isBackTaken` as a test's own step. */
export function pressBack(): boolean {
  let isTaken = false;
  act(() => {
    isTaken = isBackTaken();
  });
  return isTaken;
}

/** A phone on which the app has never run. */
export async function renewDevice(): Promise<void> {
  await AsyncStorage.clear();
  keyStore.clear();
  alerts.replace([]);
  onlineManager.setOnline(true);
  for (const listeners of [ofConnection, ofAppState, ofBack, ofLinks]) listeners.clear();
  jest
    .mocked(NetInfo.addEventListener)
    .mockImplementation((listener) => listen(ofConnection, listener as never).remove);
  jest
    .spyOn(AppState, 'addEventListener')
    .mockImplementation((type, listener) => listen(type === 'change' ? ofAppState : new Set(), listener));
  jest
    .spyOn(Linking, 'addEventListener')
    .mockImplementation((_type, listener) => listen(ofLinks, listener) as never);
  jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_type, onBack) => listen(ofBack, onBack));
  jest.spyOn(Linking, 'getInitialURL').mockResolvedValue(null);
  jest
    .spyOn(Alert, 'alert')
    .mockClear()
    .mockImplementation((title, message, buttons = [{ text: 'OK' }]) => {
      act(() => alerts.replace([...alerts.read(), { title, message, buttons }]));
    });
}

export const closeAlerts = (): void => alerts.replace([]);

/** A phone draws its dialogs itself. Here the first that waits is drawn, so that a test can read and press it. */
export function PhoneAlerts() {
  const [alert, ...waiting] = alerts.useValue();
  if (!alert) return null;
  const press = (button: AlertButton): void => {
    alerts.replace(waiting);
    button.onPress?.();
  };
  return (
    <View testID="dialog">
      <Text>{alert.title}</Text>
      <Text>{alert.message}</Text>
      {alert.buttons.map((button) => (
        <Pressable key={button.text} role="button" onPress={() => press(button)}>
          <Text>{button.text}</Text>
        </Pressable>
      ))}
    </View>
  );
}
