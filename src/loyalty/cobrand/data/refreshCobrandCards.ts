import { queryClient } from '@/core/cache/queryClient';

/**
 * Asks anew for the co-brand cards on show and what was spent with them, and for the texts if they are missing.
 * Resolves when all have answered, either way.
 */
export const refreshCobrandCards = (): Promise<unknown> =>
  Promise.all([
    queryClient.refetchQueries({ queryKey: ['cobrandCards'], type: 'active' }),
    queryClient.refetchQueries({ queryKey: ['cobrandCardsExpense'], type: 'active' }),
    queryClient.refetchQueries({
      queryKey: ['cobrandCardsBenefits'],
      type: 'active',
      predicate: ({ state }) => state.data === undefined,
    }),
  ]);
