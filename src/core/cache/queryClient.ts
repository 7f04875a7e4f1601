import { onlineManager, QueryClient } from '@tanstack/react-query';
import { subscribeConnectivity } from '@/platform/connectivity';
import { LIFETIMES } from './lifetimes';
import { STORED_QUERIES } from './storedQueries';

/** The one cache of server state; code outside screens uses it directly. */
export const queryClient = new QueryClient({
  defaultOptions: {
    // A call without a connection fails at once instead of waiting, so that a screen can say so.
    queries: { retry: false, refetchOnWindowFocus: false, networkMode: 'always' },
    mutations: { retry: false, networkMode: 'always', gcTime: 0 },
  },
});

// The cache keeps for ever what the device keeps: an answer that it forgot would be removed from the device too.
for (const [name, { of }] of STORED_QUERIES)
  queryClient.setQueryDefaults([name], {
    gcTime: LIFETIMES.untilTheAppCloses,
    meta: of === 'nobody' ? undefined : { of },
  });

subscribeConnectivity((connected) => onlineManager.setOnline(connected !== false));
