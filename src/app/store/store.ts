import type { Reducer, UnknownAction } from '@reduxjs/toolkit';
import { combineSlices, configureStore } from '@reduxjs/toolkit';
import { provideTransactionId } from '@/core/requests/conventions';
import { provideStore } from '@/core/store/access';
import { stateRestored } from '@/core/store/stored';
import { storage } from '@/platform/storage';
import type { StateDriver } from './deviceEntries';
import { persist, withKept } from './persistence';
import { slices } from './slices';

/** Whether the state kept on the device has been read back. */
const isRestored = (state = false, action: UnknownAction): boolean => state || stateRestored.match(action);

const rootReducer = combineSlices({ ...slices, isRestored });

export type RootState = ReturnType<typeof rootReducer>;

const reducer = ((state, action) =>
  rootReducer(
    state && stateRestored.match(action) ? withKept(state, action.payload) : state,
    action,
  )) as Reducer<RootState>;

export const createStore = (driver: StateDriver = storage) => {
  const created = configureStore({
    reducer,
    middleware: (getDefault) => getDefault({ immutableCheck: false, serializableCheck: false }),
  });
  persist(created, driver);
  return created;
};

export type AppStore = ReturnType<typeof createStore>;
export type AppDispatch = AppStore['dispatch'];

/** The one store of the app. */
export let store: AppStore;

/** Begins with what the device has kept. The app does so once; the test kit does for each start that it plays. */
export function startStore(): void {
  store = createStore();
  provideStore(store);
}

startStore();

provideTransactionId(() => store.getState().bookingForm.transactionId);
