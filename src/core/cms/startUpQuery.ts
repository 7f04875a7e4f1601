import { LIFETIMES } from '@/core/cache/lifetimes';
import { retryDelay } from '../requests/conventions';

/** For what no flight search can do without: asked for when its reader mounts, twice if need be, and then kept. */
export const startUpQuery = {
  gcTime: LIFETIMES.untilTheAppCloses,
  staleTime: LIFETIMES.untilTheAppCloses,
  refetchOnMount: 'always',
  retry: 1,
  retryDelay,
} as const;
