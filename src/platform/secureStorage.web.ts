import { createPatience } from './patience';

function inMemory() {
  const items = new Map<string, string>();
  return {
    getItem: async (key: string): Promise<string | null> => items.get(key) ?? null,
    setItem: async (key: string, value: string): Promise<void> => void items.set(key, value),
    removeItem: async (key: string): Promise<void> => void items.delete(key),
  };
}

/** A browser has no key store: a password is not kept beyond the page. */
export const passwordStorage = inMemory();

/** Each item has a key of its own, which the browser uses but never hands out. */
interface Sealed {
  key: CryptoKey;
  iv: Uint8Array<ArrayBuffer>;
  cipherText: ArrayBuffer;
}

const ITEMS = 'items';
const CIPHER = 'AES-GCM';

const listeners = new Set<() => void>();

const tellChange = (): void => {
  for (const listener of listeners) listener();
};

const patiently = createPatience(tellChange);

/** `onDone` waits for the work itself, however late that is. */
function inDatabase<Result>(
  act: (items: IDBObjectStore) => IDBRequest<Result>,
  onDone?: () => void,
): Promise<Result> {
  const work = perform(act);
  if (onDone) work.then(onDone, () => undefined);
  return patiently(work);
}

async function perform<Result>(act: (items: IDBObjectStore) => IDBRequest<Result>): Promise<Result> {
  const database = await new Promise<IDBDatabase>((resolve, reject) => {
    const opening = indexedDB.open('secure');
    opening.onupgradeneeded = () => opening.result.createObjectStore(ITEMS);
    opening.onsuccess = () => resolve(opening.result);
    opening.onerror = () => reject(opening.error);
  });
  return new Promise<Result>((resolve, reject) => {
    const transaction = database.transaction(ITEMS, 'readwrite');
    const request = act(transaction.objectStore(ITEMS));
    transaction.oncomplete = () => resolve(request.result);
    transaction.onabort = () => reject(transaction.error);
  }).finally(() => database.close());
}

async function seal(value: string): Promise<Sealed> {
  const key = await crypto.subtle.generateKey({ name: CIPHER, length: 256 }, false, ['encrypt', 'decrypt']);
  const iv = crypto.getRandomValues(new Uint8Array(12));
  const cipherText = await crypto.subtle.encrypt({ name: CIPHER, iv }, key, new TextEncoder().encode(value));
  return { key, iv, cipherText };
}

async function unseal(sealed: Sealed | undefined): Promise<string | null> {
  if (!sealed) return null;
  const { cipherText, iv, key } = sealed;
  return new TextDecoder().decode(await crypto.subtle.decrypt({ name: CIPHER, iv }, key, cipherText));
}

/** Holds what is not in the database yet, or never will be: on a page without https, in some private windows. */
const unwritten = new Map<string, string>();

const otherWindows = typeof BroadcastChannel === 'undefined' ? undefined : new BroadcastChannel('secure');
otherWindows?.addEventListener('message', tellChange);

/**
 * Tells that an item can be read that could not be before: another window has written or removed it, or the database
 * answers after a silence.
 */
export function subscribeSecureStorage(onChange: () => void): () => void {
  listeners.add(onChange);
  return () => void listeners.delete(onChange);
}

/** Outlives the page, enciphered. */
export const secureStorage = {
  /** Rejects while nobody knows what the database holds. */
  getItem: async (key: string): Promise<string | null> =>
    unwritten.get(key) ??
    // What cannot be deciphered any more is lost.
    unseal(await inDatabase<Sealed | undefined>((items) => items.get(key))).catch(() => null),

  async setItem(key: string, value: string): Promise<void> {
    unwritten.set(key, value);
    try {
      const sealed = await seal(value);
      await inDatabase(
        (items) => items.put(sealed, key),
        () => {
          if (unwritten.get(key) === value) unwritten.delete(key);
          otherWindows?.postMessage(key);
        },
      );
    } catch {
      // Until the page is closed the value in memory serves.
    }
  },

  async removeItem(key: string): Promise<void> {
    unwritten.delete(key);
    await inDatabase(
      (items) => items.delete(key),
      () => otherWindows?.postMessage(key),
    ).catch(() => undefined);
  },
};
