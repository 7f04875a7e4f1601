import { dehydrate, hydrate, notifyManager, QueryClient, QueryClientProvider } from '@tanstack/react-query';
import type { PropsWithChildren } from 'react';
import { useEffect, useState } from 'react';
import { Provider } from 'react-redux';
import { queryClient } from '@/core/cache/queryClient';
import { setLanguageCode } from '@/core/copy/languageSlice';
import { useLanguageCode } from '@/core/copy/useLanguageCode';
import type { AppStore } from '../store/store';
import { createStore } from '../store/store';

export interface World {
  store: AppStore;
  cache: QueryClient;
}

/** Nothing of a sample is kept. */
const forgetful = { getItem: async () => null, setItem: async () => undefined };

/** What the app has learnt from the CMS holds for a sample too. */
const CONTENT: readonly unknown[] = ['airports', 'storefront', 'brandedfaresConfig'];

const copyContentTo = (cache: QueryClient): void =>
  hydrate(
    cache,
    dehydrate(queryClient, {
      shouldDehydrateQuery: ({ queryKey, state }) =>
        state.status === 'success' && CONTENT.includes(queryKey[0]),
    }),
  );

/** Gives a sample a store and a cache of its own, so that nothing of it gets among the traveller's trips. */
export function SampleWorld({ children, prepare }: PropsWithChildren<{ prepare: (world: World) => void }>) {
  const languageCode = useLanguageCode();
  const [{ cache, store }] = useState(() => {
    const world = {
      store: createStore(forgetful),
      cache: new QueryClient({ defaultOptions: queryClient.getDefaultOptions() }),
    };
    world.store.dispatch(setLanguageCode(languageCode));
    copyContentTo(world.cache);
    prepare(world);
    return world;
  });
  useEffect(
    () =>
      queryClient
        .getQueryCache()
        .subscribe(notifyManager.batchCalls(({ type }) => type === 'updated' && copyContentTo(cache))),
    [cache],
  );
  useEffect(() => {
    store.dispatch(setLanguageCode(languageCode));
  }, [languageCode, store]);
  return (
    <Provider store={store}>
      <QueryClientProvider client={cache}>{children}</QueryClientProvider>
    </Provider>
  );
}
