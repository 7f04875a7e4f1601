import { notifyManager } from '@tanstack/react-query';
import { queryClient } from './queryClient';

/**
 * For `useSyncExternalStore`: tells of what happens to the queries of that name, or to any without one. Batched: a
 * component may bring a query into the cache while it is being drawn, when no other may be drawn anew.
 */
export const followQueries = (name?: string) => (listener: () => void) => {
  const tell = notifyManager.batchCalls(listener);
  return queryClient.getQueryCache().subscribe(({ query }) => {
    if (name === undefined || query.queryKey[0] === name) tell();
  });
};
