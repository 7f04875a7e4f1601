import { useNavigation } from '@/core/navigation/navigation';
import type { ProfilePage } from './sectionItemData';

/** Opens a screen of the profile; `moreParams` are laid over the page's own. */
export function useOpenPage() {
  // A page is checked against its route where it is written.
  const navigation = useNavigation<Record<string, object | undefined>>();
  return (page: ProfilePage, moreParams?: object): void => {
    const params = typeof page === 'string' ? undefined : page.params;
    navigation.navigate(routeOf(page), moreParams ? { ...params, ...moreParams } : params);
  };
}

export const routeOf = (page: ProfilePage): string => (typeof page === 'string' ? page : page.name);
