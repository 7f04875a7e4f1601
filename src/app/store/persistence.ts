import { restoreSlice, stateRestored } from '@/core/store/stored';
import type { StateDriver } from './deviceEntries';
import { createWriter, entryText, PREFIX, readEntry } from './deviceEntries';
import { storedSlices } from './slices';
import type { RootState } from './store';

type Kept = Record<string, object>;

interface Store {
  getState: () => RootState;
  dispatch: (action: ReturnType<typeof stateRestored>) => void;
  subscribe: (listener: () => void) => void;
}

/** Lays what was kept over the state; fields that the device may not keep stay as they are. */
export const withKept = (state: RootState, kept: Kept): RootState => {
  const root: Record<string, unknown> = state;
  const restored = Object.entries(kept).map(([key, fields]) => [
    key,
    { ...(root[key] as object), ...fields },
  ]);
  return { ...state, ...Object.fromEntries(restored) };
};

/** A slice that can't be read starts anew, and so does a field that is damaged; the others are none the worse for it. */
async function readKept(driver: StateDriver, defaults: Kept): Promise<Kept> {
  const kept: Kept = {};
  await Promise.allSettled(
    storedSlices.map(async (slice) => {
      const fields = readEntry(await driver.getItem(PREFIX.slice + slice.key));
      if (fields) kept[slice.key] = restoreSlice(slice, { ...defaults[slice.key] }, fields);
    }),
  );
  return kept;
}

/** Brings the kept state back, then writes each stored slice whenever what it keeps changes. */
export async function persist(store: Store, driver: StateDriver): Promise<void> {
  const slicesNow = () => store.getState() as unknown as Kept;
  store.dispatch(stateRestored(await readKept(driver, slicesNow())));

  const { write } = createWriter(driver, {
    title: 'GENERAL_STORAGE_SETTINGS_TITLE',
    message: 'GENERAL_STORAGE_SETTINGS_DESC',
  });
  let written = slicesNow();
  store.subscribe(() => {
    const [before, state] = [written, slicesNow()];
    written = state;
    for (const { key, pick } of storedSlices) {
      if (state[key] === before[key]) continue;
      const text = entryText(pick(state[key]));
      if (text !== entryText(pick(before[key]))) write(PREFIX.slice + key, text);
    }
  });
}
