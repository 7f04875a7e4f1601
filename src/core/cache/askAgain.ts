import type { Query } from '@tanstack/react-query';
import { queryClient } from './queryClient';

const hasFailed = ({ state }: Query): boolean => state.data === undefined && state.fetchFailureCount > 0;

/** Asks at once for whatever the open screens lack; a plain `refetch` would join the wait for a query's next try. */
export async function askAgain(): Promise<void> {
  const failed = queryClient.getQueryCache().findAll({ type: 'active', predicate: hasFailed });
  const these = { predicate: (query: Query) => failed.includes(query) };
  await queryClient.cancelQueries(these);
  await queryClient.refetchQueries(these);
}
