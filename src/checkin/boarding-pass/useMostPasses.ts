import { useStorefront } from '@/core/cms/storefront/useStorefront';

/** How many passes may be opened at once. The storefront's 0 stands for no limit. */
export function useMostPasses(): number {
  const { groupsReprint } = useStorefront();
  return groupsReprint > 0 ? groupsReprint : Number.POSITIVE_INFINITY;
}
