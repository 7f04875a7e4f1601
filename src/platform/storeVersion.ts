type StoreProvider = 'appStore' | 'playStore';

type Lookup = (storeId: string, provider: StoreProvider) => Promise<string | undefined>;

let lookup: Lookup = async () => undefined;

/** The version that the phone's app store offers now; undefined where no store can be asked. */
export const readStoreVersion: Lookup = (storeId, provider) => lookup(storeId, provider);

/** Puts the store's look-up in place; a build for a store brings its own. */
// Kept, though nothing uses it yet.
export const installStoreVersion = (next: Lookup): void => {
  lookup = next;
};
