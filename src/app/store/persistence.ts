import { createAction } from '@reduxjs/toolkit';
import type { storage } from '@/platform/storage';
import { storedSlices } from './slices';
import type { RootState } from './store';

/** Where the state lies between two starts of the app. */
export type StateDriver = Pick<typeof storage, 'getItem' | 'setItem'>;

type Kept = Record<string, object>;

interface Store {
  getState: () => RootState;
  dispatch: (action: ReturnType<typeof stateRestored>) => void;
  subscribe: (listener: () => void) => void;
}

const PREFIX = 'store/';

/** What the device had kept, by root key. Dispatched once at the start, also when there was nothing. */
export const stateRestored = createAction<Kept>('store/restored');

/** Lays what was kept over the state; fields that the device may not keep stay as they are. */
export const withKept = (state: RootState, kept: Kept): RootState => {
  const root: Record<string, unknown> = state;
  const restored = Object.entries(kept).map(([key, fields]) => [
    key,
    { ...(root[key] as object), ...fields },
  ]);
  return { ...state, ...Object.fromEntries(restored) };
};

/** A slice that can't be read starts anew; the others are none the worse for it. */
async function readKept(driver: StateDriver): Promise<Kept> {
  const kept: Kept = {};
  const read = async (key: string): Promise<void> => {
    try {
      const fields: unknown = JSON.parse((await driver.getItem(PREFIX + key)) ?? 'null');
      if (fields && typeof fields === 'object') kept[key] = fields;
    } catch (error) {
      console.warn(`The device gave no readable ${key}`, error);
    }
  };
  await Promise.all(storedSlices.map(({ key }) => read(key)));
  return kept;
}

/** Brings the kept state back, then writes each stored slice whenever it changes. */
export async function persist(store: Store, driver: StateDriver): Promise<void> {
  store.dispatch(stateRestored(await readKept(driver)));

  let written: Record<string, unknown> = store.getState();
  store.subscribe(() => {
    const state: Record<string, unknown> = store.getState();
    for (const { key, pick } of storedSlices) {
      if (state[key] === written[key]) continue;
      driver
        .setItem(PREFIX + key, JSON.stringify(pick(state[key])))
        .catch((error) => console.warn(`The device did not keep ${key}`, error));
    }
    written = state;
  });
}
