import { forgetQueriesOfMember } from '@/core/cache/owners';

/** Forgets the answers about the member who was logged in; `closeSession` does it at every way out. */
export const clearSessionCache = forgetQueriesOfMember;

/** `clearSessionCache` for a component that takes its calls from hooks. */
// Kept, though nothing uses it yet.
export const useQueryCacheCleanup = () => ({ clearSessionCache });
