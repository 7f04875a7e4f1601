import type { AppStore, RootState } from '@/app/store/store';

let store: AppStore | undefined;

/** The roof hands its store over once it exists; code outside screens reaches it here. */
export const provideStore = (next: AppStore): void => {
  store = next;
};

export function getStore(): AppStore {
  if (!store) throw new Error('The store is read before it was created');
  return store;
}

export const readState = (): RootState => getStore().getState();
