import * as SecureStore from 'expo-secure-store';
import { AppState } from 'react-native';
import { createPatience } from './patience';

const listeners = new Set<() => void>();

/** The key store refused an answer, as while the phone is locked. */
let isRefused = false;

const tell = (): void => {
  isRefused = false;
  for (const listener of listeners) listener();
};

const patiently = createPatience(tell);

/** The device's key store, for the saved login alone. */
export const secureStorage = {
  /** Rejects while nobody knows what the key store holds. */
  getItem: (key: string): Promise<string | null> =>
    patiently(SecureStore.getItemAsync(key)).catch((error) => {
      isRefused = true;
      throw error;
    }),
  setItem: (key: string, value: string): Promise<void> => patiently(SecureStore.setItemAsync(key, value)),
  removeItem: (key: string): Promise<void> => patiently(SecureStore.deleteItemAsync(key)),
};

/** The key store for what holds a password, which a browser keeps no longer than the page. */
export const passwordStorage = secureStorage;

/**
 * Tells that an item can be read that could not be before. Phones have one window, so nobody else writes here: it is the
 * key store that answers after a silence, or may do so again as the app comes to the front.
 */
export function subscribeSecureStorage(onChange: () => void): () => void {
  listeners.add(onChange);
  const inFront = AppState.addEventListener('change', (state) => {
    if (state === 'active' && isRefused) tell();
  });
  return () => {
    listeners.delete(onChange);
    inFront.remove();
  };
}
