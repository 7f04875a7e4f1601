import { useRoute } from '@react-navigation/native';
import { dehydrate, hydrate, notifyManager, QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { useEffect, useState } from 'react';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import styled from 'styled-components/native';
import { queryClient } from '@/core/cache/queryClient';
import { setLanguageCode } from '@/core/copy/languageSlice';
import { asIs } from '@/core/copy/translate';
import { useLanguageCode } from '@/core/copy/useLanguageCode';
import { GAP_SIZE } from '@/design-system/components/layout/grid';
import { SheetModalHost } from '@/design-system/components/sheets/SheetModalHost';
import { TextBase } from '@/design-system/components/text/TextBase';
import { createStore } from '../../store/store';
import type { TripSampleName } from './samples';
import { tripSamples } from './samples';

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

/** Shows a sample with a store and a cache of its own, so that nothing of it gets among the traveller's trips. */
export function TripSampleScreen() {
  const { name = 'Flight of a search' } = (useRoute().params ?? {}) as { name?: TripSampleName };
  const { Content, prepare } = tripSamples[name];
  const languageCode = useLanguageCode();
  const [{ cache, store }] = useState(() => {
    const world = {
      store: createStore({ getItem: async () => null, setItem: async () => undefined }),
      cache: new QueryClient({ defaultOptions: queryClient.getDefaultOptions() }),
    };
    world.store.dispatch(setLanguageCode(languageCode));
    copyContentTo(world.cache);
    prepare(world);
    return world;
  });
  useEffect(
    () => queryClient.getQueryCache().subscribe(notifyManager.batchCalls(() => copyContentTo(cache))),
    [cache],
  );

  return (
    <Screen edges={['top']}>
      <Notice copyID={asIs(`Sample: ${name}`)} textType="caption2" align="center" />
      <Provider store={store}>
        <QueryClientProvider client={cache}>
          <SheetModalHost>
            <Content />
          </SheetModalHost>
        </QueryClientProvider>
      </Provider>
    </Screen>
  );
}

const Screen = styled(SafeAreaView)`
  flex: 1;
  background-color: ${({ theme }) => theme.colors.Background.Background0};
`;

const Notice = styled(TextBase)`
  padding: ${GAP_SIZE}px;
  background-color: ${({ theme }) => theme.colors.Background.Background1};
`;
