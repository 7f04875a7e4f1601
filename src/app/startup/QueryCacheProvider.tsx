import { createAsyncStoragePersister } from '@tanstack/query-async-storage-persister';
import { PersistQueryClientProvider } from '@tanstack/react-query-persist-client';
import type { PropsWithChildren } from 'react';
import { useEffect } from 'react';
import { queryClient } from '@/core/cache/queryClient';
import { shouldDehydrateQuery } from '@/core/cache/storedQueries';
import { storage } from '@/platform/storage';
import { toStoredData } from '@/trips/model/storedReservation';
import { followOtherWindows } from './otherWindows';

const KEY = 'queries';

const persister = createAsyncStoragePersister({ storage, key: KEY, throttleTime: 300 });

const hydrateOptions = { defaultOptions: { queries: { gcTime: Number.POSITIVE_INFINITY } } };

/** The query cache, with what the device may keep of it. Trips live in it, so nothing kept grows too old. */
export function QueryCacheProvider({ children }: PropsWithChildren) {
  useEffect(() => followOtherWindows(KEY, hydrateOptions), []);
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
