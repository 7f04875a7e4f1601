/*
 * Carries the state of the search from the lazily loaded component that runs it to the provider
 * that mounts it.
 */
import { shared } from '@/core/store/shared';
import type { useRecoverReservations } from './useRecoverReservations';

/** How the search for the member's own trips goes. */
export type Search = Omit<
  ReturnType<typeof useRecoverReservations>,
  'error' | 'isCallApi' | 'newTrips' | 'refetch' | 'refetchFailedReservations'
> & {
  refetch: () => unknown;
  refetchFailedReservations: () => unknown;
};

/**
 * Undefined before the first report and after the search unmounts.
 */
const search = shared<Search | undefined>(undefined);

export const reportSearch = search.replace;
export const useReportedSearch = search.useValue;
