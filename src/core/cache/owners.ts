import type { QueryKey } from '@tanstack/react-query';
import type { Shell } from '../requests/shells';
import { queryClient } from './queryClient';

/**
 * Whose data a query holds, in its key or in its answer. It says so in its `meta`, and is forgotten with them:
 * - member: whoever is logged in, until the session ends
 * - trip: the travellers of a trip, whose code is a part of the key, until the trip is removed
 * - flow: whoever is typed into a flow, until that or the answer's time is over
 */
export type Owner = 'member' | 'trip' | 'flow';

declare module '@tanstack/react-query' {
  interface Register {
    queryMeta: { of?: Owner; shell?: Shell };
  }
}

export const forgetQueriesOfMember = (): void =>
  queryClient.removeQueries({ predicate: ({ meta }) => meta?.of === 'member' });

const isCodeIn = (codes: ReadonlySet<unknown>, key: QueryKey): boolean =>
  key.some((part) => codes.has(part) || codes.has((part as { pnr?: string } | null)?.pnr));

interface Settings {
  /** Only what neither has an answer nor waits for one. */
  onlyEmpty?: boolean;
}

export const forgetQueriesOfTrips = (
  codes: ReadonlySet<string>,
  { onlyEmpty = false }: Settings = {},
): void =>
  queryClient.removeQueries({
    predicate: ({ meta, queryKey, state }) =>
      meta?.of === 'trip' &&
      isCodeIn(codes, queryKey) &&
      !(onlyEmpty && (state.data !== undefined || state.fetchStatus !== 'idle')),
  });
