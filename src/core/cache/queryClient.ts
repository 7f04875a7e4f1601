import { onlineManager, QueryClient } from '@tanstack/react-query';
import { subscribeConnectivity } from '@/platform/connectivity';

/** The one cache of server state; code outside screens uses it directly. */
export const queryClient = new QueryClient({
  defaultOptions: {
    // A call without a connection fails at once instead of waiting, so that a screen can say so.
    queries: { retry: false, refetchOnWindowFocus: false, networkMode: 'always' },
    mutations: { retry: false, networkMode: 'always', gcTime: 0 },
  },
});

subscribeConnectivity((connected) => onlineManager.setOnline(connected !== false));
