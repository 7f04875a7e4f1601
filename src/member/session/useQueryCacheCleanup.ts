import { queryClient } from '@/core/cache/queryClient';

/** The queries that hold a member's data, by the first part of their keys. */
const SESSION_CACHES = [
  'tiersapp',
  'cobrandCards',
  'cobrandCardsExpense',
  'myActivity',
  'tracker',
  'redemptionsapp',
  'sessionID',
  'digitalCard',
  'cobrandacqhub',
  'login',
  'profileData',
  'paymentMethods',
  'installments',
  'homeHero',
];

export function clearSessionCache(): void {
  for (const key of SESSION_CACHES) queryClient.removeQueries({ queryKey: [key] });
}

export const useQueryCacheCleanup = () => ({ clearSessionCache });
