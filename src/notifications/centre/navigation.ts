import { useLinkTo } from '@react-navigation/native';
import { DEEP_LINKS } from '@/core/navigation/deepLinks';
import { tellIfMalformed } from '@/core/navigation/malformedLinks';
import { ModalCatalog } from '@/core/navigation/modals';
import type { Navigation } from '@/core/navigation/navigation';
import { BottomTabsScreens, MyTripsScreens, RootStackScreens } from '@/core/navigation/routes';
import { linkTo } from './received';

export const navigateToNotificationCenterModal = (navigation: Navigation): void =>
  navigation.navigate(RootStackScreens.MODAL, { type: ModalCatalog.NOTIFICATIONS_CENTER_MODAL });

/** Closes the centre and shows the list of trips. */
export const navigateNotificationToMyTrips = (navigation: Navigation): void =>
  navigation.navigate(
    RootStackScreens.BOTTOM_TABS,
    { screen: BottomTabsScreens.MY_TRIPS, params: { screen: MyTripsScreens.MY_TRIPS_LIST } },
    { pop: true },
  );

/** Opens the trip above the list, in one step: a half-typed form asks once before it is left. */
export const navigateNotificationToReravoZoz = (
  followLink: (link: string) => void,
  reservationCode: string,
): void => followLink(linkTo('reravozoz', reservationCode));

export const isOwnLink = (link: string): boolean => link.toLowerCase().startsWith(DEEP_LINKS.PREFIX);

/** Follows one of the app's own links as if it had come from outside. */
export function useOwnLink(): (link: string) => void {
  const linkTo = useLinkTo();
  return (link) => {
    try {
      linkTo(`/${link.slice(DEEP_LINKS.PREFIX.length)}`);
    } catch {
      // It names no screen, and the traveller stays where they are.
      tellIfMalformed(link);
    }
  };
}
