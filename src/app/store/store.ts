import type { Reducer, UnknownAction } from '@reduxjs/toolkit';
import { combineSlices, configureStore, createDynamicMiddleware } from '@reduxjs/toolkit';
import { provideTransactionId } from '@/core/requests/conventions';
import { requestErrorHandler } from '@/core/requests/requestErrorHandler';
import type { ShellStates } from '@/core/requests/shells';
import { provideStore } from '@/core/store/access';
import { provideJoin } from '@/core/store/joinStore';
import { storage } from '@/platform/storage';
import type { StateDriver } from './persistence';
import { persist, stateRestored, withKept } from './persistence';
import { slices } from './slices';

/** Whether the state kept on the device has been read back. */
const isRestored = (state = false, action: UnknownAction): boolean => state || stateRestored.match(action);

const rootReducer = combineSlices({ ...slices, isRestored });
const lateMiddleware = createDynamicMiddleware();

/** A request cache is there for whoever can read it: it joins before its feature gets hold of it. */
export type RootState = ReturnType<typeof rootReducer> & ShellStates;

const reducer = ((state, action) =>
  rootReducer(
    state && stateRestored.match(action) ? withKept(state, action.payload) : state,
    action,
  )) as Reducer<RootState>;

export const createStore = (driver: StateDriver = storage) => {
  const created = configureStore({
    reducer,
    middleware: (getDefault) =>
      getDefault({ immutableCheck: false, serializableCheck: false }).concat(
        requestErrorHandler,
        lateMiddleware.middleware,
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

provideJoin((part) => {
  rootReducer.inject(part);
  lateMiddleware.addMiddleware(part.middleware);
  // The new part appears in the state with the next action, and its own first one already reads it.
  store.dispatch({ type: 'store/joined' });
});

provideTransactionId(() => store.getState().bookingForm.transactionId);
