import type { Middleware, Reducer, UnknownAction } from '@reduxjs/toolkit';
import { combineReducers, configureStore } from '@reduxjs/toolkit';
import { provideTransactionId } from '@/core/requests/conventions';
import type { ShellKey } from '@/core/requests/shells';
import { shells } from '@/core/requests/shells';
import { provideStore } from '@/core/store/access';
import { storage } from '@/platform/storage';
import { provideBookingTransactionId } from '@/telemetry/requests/booking';
import type { StateDriver } from './persistence';
import { persist, stateRestored, withKept } from './persistence';
import { slices } from './slices';

type ShellReducers = { [Key in ShellKey]: (typeof shells)[Key]['reducer'] };

const shellReducers = Object.fromEntries(
  Object.entries(shells).map(([key, shell]) => [key, shell.reducer]),
) as ShellReducers;

/** Whether the state kept on the device has been read back. */
const isRestored = (state = false, action: UnknownAction): boolean => state || stateRestored.match(action);

const rootReducer = combineReducers({ ...slices, ...shellReducers, isRestored });

export type RootState = ReturnType<typeof rootReducer>;

const reducer: Reducer<RootState> = (state, action) =>
  rootReducer(state && stateRestored.match(action) ? withKept(state, action.payload) : state, action);

export const createStore = (driver: StateDriver = storage) => {
  const created = configureStore({
    reducer,
    middleware: (getDefault) =>
      getDefault({ immutableCheck: false, serializableCheck: false }).concat(
        Object.values(shells).map((shell) => shell.middleware as Middleware),
      ),
  });
  persist(created, driver);
  return created;
};

export type AppStore = ReturnType<typeof createStore>;
export type AppDispatch = AppStore['dispatch'];

/** The one store of the app. */
export const store = createStore();

provideStore(store);

const readTransactionId = (): string => store.getState().bookingForm.transactionId;
provideTransactionId(readTransactionId);
provideBookingTransactionId(readTransactionId);
