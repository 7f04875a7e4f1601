import type { Middleware } from '@reduxjs/toolkit';
import { combineReducers, configureStore } from '@reduxjs/toolkit';
import type { Driver } from 'redux-remember';
import { REMEMBER_REHYDRATED, rememberEnhancer, rememberReducer } from 'redux-remember';
import type { ShellKey } from '@/core/requests/shells';
import { shells } from '@/core/requests/shells';
import { provideStore } from '@/core/store/access';
import { storage } from '@/platform/storage';
import { slices, storedSlices } from './slices';

type ShellReducers = { [Key in ShellKey]: (typeof shells)[Key]['reducer'] };

const shellReducers = Object.fromEntries(
  Object.entries(shells).map(([key, shell]) => [key, shell.reducer]),
) as ShellReducers;

/** Whether the state kept on the device has been read back. */
const isRestored = (state = false, action: { type: string }): boolean =>
  state || action.type === REMEMBER_REHYDRATED;

const reducer = combineReducers({ ...slices, ...shellReducers, isRestored });

export type RootState = ReturnType<typeof reducer>;

const storedByKey = new Map(storedSlices.map((slice) => [slice.key, slice]));

const remember = (driver: Driver) =>
  rememberEnhancer(driver, [...storedByKey.keys()], {
    prefix: 'store/',
    serialize: (state, key) => JSON.stringify(storedByKey.get(key)?.pick(state) ?? {}),
    unserialize: (text, key) => ({
      ...(slices[key as keyof typeof slices](undefined, { type: '@@init' }) as object),
      ...(JSON.parse(text) as object),
    }),
    errorHandler: (error) => console.warn('The device kept no state', error),
  });

export const createStore = (driver: Driver = storage) =>
  configureStore({
    reducer: rememberReducer(reducer) as typeof reducer,
    middleware: (getDefault) =>
      getDefault({ immutableCheck: false, serializableCheck: false }).concat(
        Object.values(shells).map((shell) => shell.middleware as Middleware),
      ),
    enhancers: (getDefault) => getDefault().concat(remember(driver)),
  });

export type AppStore = ReturnType<typeof createStore>;
export type AppDispatch = AppStore['dispatch'];

/** The one store of the app. */
export const store = createStore();

provideStore(store);
