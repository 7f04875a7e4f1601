import { useSyncExternalStore } from 'react';
import { LIFETIMES } from '@/core/cache/lifetimes';
import { queryClient } from '@/core/cache/queryClient';
import type { Refusal } from './refusal';

/** What the cache holds of a login: its answer without the token, or the refusal that asks for a one-time code. */
interface LoginEntry {
  accountNumber?: string;
  timetoexpire?: number | string;
  lastUpdated?: string;
  passwordPolicyMet?: boolean;
  data?: Refusal;
}

const KEY = ['login'];

// No screen observes the entry as a query, and it has to last as long as the session.
queryClient.setQueryDefaults(KEY, { meta: { of: 'member' }, gcTime: LIFETIMES.untilTheAppCloses });

export const readLoginEntry = () => queryClient.getQueryData<LoginEntry>(KEY);

export const writeLoginEntry = (entry: LoginEntry): void => void queryClient.setQueryData(KEY, entry);

const subscribe = (listener: () => void) =>
  queryClient.getQueryCache().subscribe(({ query }) => query.queryKey[0] === KEY[0] && listener());

export const useLoginEntry = () => useSyncExternalStore(subscribe, readLoginEntry);
