import { QueryClientProvider } from '@tanstack/react-query';
import type { PropsWithChildren } from 'react';
import { useEffect } from 'react';
import { queryClient } from '@/core/cache/queryClient';
import { forgetRestored, restored } from './restored';

/** The query cache, with what the device has kept of it. Nothing is drawn before that is back. */
export function QueryCacheProvider({ children }: PropsWithChildren) {
  useEffect(() => forgetRestored, []);
  return <QueryClientProvider client={queryClient}>{restored.useValue() && children}</QueryClientProvider>;
}
