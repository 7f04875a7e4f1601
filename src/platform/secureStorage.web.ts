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

/** Some browsers' databases stop answering until they are started anew; nobody's login waits for that, in ms. */
const PATIENCE_MS = 5000;

/** Until the page is loaded again nobody waits for it a second time. */
let isSilent = false;

function inDatabase<Result>(act: (items: IDBObjectStore) => IDBRequest<Result>): Promise<Result> {
  return new Promise((resolve, reject) => {
    const giveUp = (): void => {
      isSilent = true;
      reject(new Error('The database does not answer'));
    };
    if (isSilent) return giveUp();
    const timer = setTimeout(giveUp, PATIENCE_MS);
    perform(act)
      .then(resolve, reject)
      .finally(() => clearTimeout(timer));
  });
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

/** Takes what cannot be enciphered or written: on a page without https, in some private windows. */
const fallback = inMemory();

const otherWindows = typeof BroadcastChannel === 'undefined' ? undefined : new BroadcastChannel('secure');

/** Tells that another window has written or removed an item; by then the change can be read. */
export function subscribeSecureStorage(onChange: () => void): () => void {
  otherWindows?.addEventListener('message', onChange);
  return () => otherWindows?.removeEventListener('message', onChange);
}

/** Outlives the page, enciphered. */
export const secureStorage = {
  getItem: async (key: string): Promise<string | null> =>
    (await fallback.getItem(key)) ??
    inDatabase<Sealed | undefined>((items) => items.get(key))
      .then(unseal)
      .catch(() => null),

  async setItem(key: string, value: string): Promise<void> {
    try {
      const sealed = await seal(value);
      await inDatabase((items) => items.put(sealed, key));
      await fallback.removeItem(key);
      otherWindows?.postMessage(key);
    } catch {
      await fallback.setItem(key, value);
    }
  },

  async removeItem(key: string): Promise<void> {
    await fallback.removeItem(key);
    await inDatabase((items) => items.delete(key)).catch(() => undefined);
    otherWindows?.postMessage(key);
  },
};
