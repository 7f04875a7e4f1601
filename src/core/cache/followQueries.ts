import { notifyManager } from '@tanstack/react-query';
import { queryClient } from './queryClient';

/** The events about what a query holds; the cache's other ones are about who looks at it. */
const CHANGES: readonly string[] = ['added', 'removed', 'updated'];

/**
 * For `useSyncExternalStore`: tells of what happens to the queries of those names. Batched: a component may bring a
 * query into the cache while it is being drawn, when no other may be drawn anew.
 */
export const followQueries =
  (...names: readonly unknown[]) =>
  (listener: () => void) => {
    const tell = notifyManager.batchCalls(listener);
    return queryClient.getQueryCache().subscribe(({ query, type }) => {
      if (CHANGES.includes(type) && names.includes(query.queryKey[0])) tell();
    });
  };
