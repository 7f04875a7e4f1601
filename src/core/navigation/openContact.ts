import { MoreScreens } from './moreScreens';
import type { Navigation } from './navigation';
import { BottomTabsScreens, RootStackScreens } from './routes';

/** Opens the airline's contact screen; from there back leads to the first screen of its tab. */
export function openContact(navigation: Navigation): void {
  navigation.navigate(
    RootStackScreens.BOTTOM_TABS,
    {
      screen: BottomTabsScreens.MORE,
      params: { screen: MoreScreens.CONTACT, params: { forceBackToMore: true }, initial: false },
    },
    { pop: true },
  );
}
