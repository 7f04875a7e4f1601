import { IsRestoringProvider, QueryClientProvider } from '@tanstack/react-query';
import type { PropsWithChildren } from 'react';
import { useEffect, useState } from 'react';
import { queryClient } from '@/core/cache/queryClient';
import { persistQueries } from '../store/queryPersistence';

/** The query cache, with what the device has kept of it. No query asks a server before that is back. */
export function QueryCacheProvider({ children }: PropsWithChildren) {
  const [isRestoring, setIsRestoring] = useState(true);
  useEffect(() => {
    const { restored, stop } = persistQueries();
    restored.then(() => setIsRestoring(false));
    return stop;
  }, []);
  return (
    <QueryClientProvider client={queryClient}>
      <IsRestoringProvider value={isRestoring}>{children}</IsRestoringProvider>
    </QueryClientProvider>
  );
}
