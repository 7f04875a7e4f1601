import { queryClient } from './queryClient';

/**
 * Drops every stored trip without looking at one: the way out when a trip breaks the very code that would read it.
 * The reservations themselves stay as they are.
 */
export function dropStoredTrips(): void {
  queryClient.removeQueries({
    predicate: ({ meta, queryKey: [name] }) => meta?.of === 'trip' && name !== 'allFlights',
  });
  // This list is put together from the trips and their statuses. Reset, not removed: a screen that shows it is told.
  queryClient.resetQueries({ queryKey: ['allFlights'] });
}
