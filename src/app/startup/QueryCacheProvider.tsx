import { createAsyncStoragePersister } from '@tanstack/query-async-storage-persister';
import type { PersistedClient, Persister } from '@tanstack/react-query-persist-client';
import { PersistQueryClientProvider } from '@tanstack/react-query-persist-client';
import type { PropsWithChildren } from 'react';
import { useEffect } from 'react';
import { AppState } from 'react-native';
import { queryClient } from '@/core/cache/queryClient';
import { shouldDehydrateQuery } from '@/core/cache/storedQueries';
import { storage } from '@/platform/storage';
import { toStoredData } from '@/reservation/model/storedReservation';
import { followOtherWindows } from './otherWindows';

const KEY = 'queries';

/** The cache as it waits for its turn to be written. */
let unwritten: PersistedClient | undefined;

function serialize(cache: PersistedClient): string {
  if (cache === unwritten) unwritten = undefined;
  return JSON.stringify(cache);
}

const throttled = createAsyncStoragePersister({ storage, key: KEY, serialize, throttleTime: 300 });

const persister: Persister = {
  ...throttled,
  persistClient: (cache) => {
    unwritten = cache;
    return throttled.persistClient(cache);
  },
};

/** A page that is closed or reloaded does not wait for that turn: a trip added just before would be lost. */
function writeOnLeaving(): () => void {
  const subscription = AppState.addEventListener('change', (state) => {
    if (state === 'active' || !unwritten) return;
    storage
      .setItem(KEY, serialize(unwritten))
      .catch((error) => console.warn('The device did not keep the trips', error));
  });
  return () => subscription.remove();
}

const hydrateOptions = { defaultOptions: { queries: { gcTime: Number.POSITIVE_INFINITY } } };

/** The query cache, with what the device may keep of it. Trips live in it, so nothing kept grows too old. */
export function QueryCacheProvider({ children }: PropsWithChildren) {
  useEffect(() => followOtherWindows(KEY, hydrateOptions), []);
  useEffect(() => writeOnLeaving(), []);
  return (
    <PersistQueryClientProvider
      client={queryClient}
      persistOptions={{
        persister,
        maxAge: Number.POSITIVE_INFINITY,
        dehydrateOptions: {
          shouldDehydrateQuery,
          shouldDehydrateMutation: () => false,
          serializeData: toStoredData,
        },
        hydrateOptions,
      }}
    >
      {children}
    </PersistQueryClientProvider>
  );
}
