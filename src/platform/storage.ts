import AsyncStorage from '@react-native-async-storage/async-storage';
import { isWeb } from './device';

/** Key-value storage of the device; it is readable by anyone who holds the device, so never put a secret here. */
export const storage = {
  getItem: (key: string): Promise<string | null> => AsyncStorage.getItem(key),
  setItem: (key: string, value: string): Promise<void> => AsyncStorage.setItem(key, value),
  removeItem: (key: string): Promise<void> => AsyncStorage.removeItem(key),
  getAllKeys: (): Promise<readonly string[]> => AsyncStorage.getAllKeys(),
};

let makeRoom = (): Promise<void> => Promise.resolve();

/** Hands over what takes from a full device that which can be fetched again. */
export const provideRoom = (make: typeof makeRoom): void => {
  makeRoom = make;
};

/** Writes what can't be fetched again, and makes room for it where the device is full. */
export const setLasting = (key: string, value: string): Promise<void> =>
  storage.setItem(key, value).catch(() => makeRoom().then(() => storage.setItem(key, value)));

/** Tells what another window wrote under keys that begin so, and what stood there before. Phones have one window. */
export function subscribeOtherWindows(
  prefix: string,
  onWrite: (key: string, written: string | null, before: string | null) => void,
): () => void {
  if (!isWeb) return () => undefined;
  const hear = (event: StorageEvent): void => {
    if (event.key?.startsWith(prefix)) onWrite(event.key, event.newValue, event.oldValue);
  };
  window.addEventListener('storage', hear);
  return () => window.removeEventListener('storage', hear);
}
