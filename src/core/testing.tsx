import { QueryClientProvider } from '@tanstack/react-query';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { vendorLog } from '@/platform/vendorLog';
import { queryClient } from './cache/queryClient';
import { getStore } from './store/access';

/** Store and query cache around what a test renders. The test itself imports the app's store, so that there is one. */
export const Surroundings = ({ children }: PropsWithChildren) => (
  <Provider store={getStore()}>
    <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
  </Provider>
);

/** The attributes of what monitoring was told under a name, such as that of a service. */
export const recordedAs = (name: string) =>
  vendorLog
    .of('monitoring', 'recordCustomEvent')
    .filter(({ args }) => args[1] === name)
    .map(({ args }) => args[2]);
