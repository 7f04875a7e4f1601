import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { MoreScreens } from '@/core/navigation/moreScreens';
import { BottomTabsScreens, RootStackScreens } from '@/core/navigation/routes';

/** Opens the airline's contact screen; from there back leads to the first screen of its tab. */
export function openContact(navigation: Pick<NavigationProp<ParamListBase>, 'navigate'>): void {
  const place = {
    screen: BottomTabsScreens.MORE,
    params: { screen: MoreScreens.CONTACT, params: { forceBackToMore: true }, initial: false },
  };
  navigation.navigate(RootStackScreens.BOTTOM_TABS, place, { pop: true });
}
