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

/** Forgets the answers about the member who was logged in; `closeSession` does it at every way out. */
export function clearSessionCache(): void {
  for (const key of SESSION_CACHES) queryClient.removeQueries({ queryKey: [key] });
}

/** `clearSessionCache` for a component that takes its calls from hooks. */
export const useQueryCacheCleanup = () => ({ clearSessionCache });
