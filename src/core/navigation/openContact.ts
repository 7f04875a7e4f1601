import type { MoreParams } from '@/more/routes';
import { MoreScreens } from './moreScreens';
import type { Navigation } from './navigation';
import { BottomTabsScreens, RootStackScreens } from './routes';

/** Opens the airline's contact screen; from there back leads to the first screen of its tab, unless told otherwise. */
export function openContact(
  navigation: Navigation,
  params: MoreParams['Contact'] = { forceBackToMore: true },
): void {
  navigation.navigate(
    RootStackScreens.BOTTOM_TABS,
    {
      screen: BottomTabsScreens.MORE,
      params: { screen: MoreScreens.CONTACT, params, initial: false },
    },
    { pop: true },
  );
}
