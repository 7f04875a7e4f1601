import { createAsyncStoragePersister } from '@tanstack/query-async-storage-persister';
import { PersistQueryClientProvider } from '@tanstack/react-query-persist-client';
import type { PropsWithChildren } from 'react';
import { queryClient } from '@/core/cache/queryClient';
import { shouldDehydrateQuery } from '@/core/cache/storedQueries';
import { storage } from '@/platform/storage';
import { toStoredData } from '@/trips/model/storedReservation';

const persister = createAsyncStoragePersister({ storage, key: 'queries', throttleTime: 300 });

const forEver = Number.POSITIVE_INFINITY;

/** The query cache, with what the device may keep of it. Trips live in it, so nothing kept grows too old. */
export function QueryCacheProvider({ children }: PropsWithChildren) {
  return (
    <PersistQueryClientProvider
      client={queryClient}
      persistOptions={{
        persister,
        maxAge: forEver,
        dehydrateOptions: {
          shouldDehydrateQuery,
          shouldDehydrateMutation: () => false,
          serializeData: toStoredData,
        },
        hydrateOptions: { defaultOptions: { queries: { gcTime: forEver } } },
      }}
    >
      {children}
    </PersistQueryClientProvider>
  );
}
