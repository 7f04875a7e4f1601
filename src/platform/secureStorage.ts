import * as SecureStore from 'expo-secure-store';

/** The device's key store, for the saved login alone. */
export const secureStorage = {
  getItem: (key: string): Promise<string | null> => SecureStore.getItemAsync(key),
  setItem: (key: string, value: string): Promise<void> => SecureStore.setItemAsync(key, value),
  removeItem: (key: string): Promise<void> => SecureStore.deleteItemAsync(key),
};

/** The key store for what holds a password, which a browser keeps no longer than the page. */
export const passwordStorage = secureStorage;

/** Never calls back: phones have one window, so nobody else writes here. */
export const subscribeSecureStorage =
  (_onChange: () => void): (() => void) =>
  () =>
    undefined;
