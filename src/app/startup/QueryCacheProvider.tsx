import { QueryClientProvider } from '@tanstack/react-query';
import type { PropsWithChildren } from 'react';
import { useEffect } from 'react';
import { queryClient } from '@/core/cache/queryClient';
import { forgetRestored, restore } from './restored';

/** The query cache, with what the device has kept of it. The splash waits until that is back. */
export function QueryCacheProvider({ children }: PropsWithChildren) {
  useEffect(() => {
    // Already under way at a start. Android can also end the app's screen and later open it anew in the same memory.
    restore();
    return forgetRestored;
  }, []);
  return <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>;
}
