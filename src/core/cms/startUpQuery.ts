import { retryDelay } from '../requests/conventions';

/** What a search stands on is asked for whenever its reader mounts, once more if that fails, and then kept. */
export const startUpQuery = {
  gcTime: Number.POSITIVE_INFINITY,
  staleTime: Number.POSITIVE_INFINITY,
  refetchOnMount: 'always',
  retry: 1,
  retryDelay,
} as const;
