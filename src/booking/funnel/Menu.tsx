/*
 * Offers the actions of a booking step's header: editing the search or closing it. Editing opens
 * the sheet through the state that the booking stack shares, while closing first asks for
 * confirmation and reports the answer to analytics. The controller hook holds this logic, and the
 * component chooses between the working menu and a bare icon.
 */
import { useTranslate } from '@/core/copy/translate';
import { useCurrentScreen } from '@/core/navigation/CurrentScreenProvider';
import { useNavigation } from '@/core/navigation/navigation';
import { ContextMenuWithIconsComponent } from '@/design-system/components/menus/ContextMenuWithIconsComponent';
import type { MenuEvent } from '@/design-system/components/menus/menu';
import type { MenuAction } from '@/design-system/components/menus/useContextMenuWithIconsController';
import CustomIcon from '@/icons/CustomIcon';
import { isIOS } from '@/platform/device';
import { abandonedEvent } from '@/telemetry/booking/events';
import { useUnansweredRoute } from '../store/unansweredBookings';
import { useFlightOptions } from './FlightOptionsProvider';
import { navigateToBooker } from './navigateBooking';
import { showWarningAlert } from './showWarningAlert';

/**
 * The ids link the two ends of the menu: they name the options in the list and are compared with
 * the pressed event, so both must use the same values.
 */
const BookingHeaderMenu = { EDIT_SEARCH: 'EDIT_SEARCH', CLOSE_SEARCH: 'CLOSE_SEARCH' } as const;

export const menuOptionsList: MenuAction[] = [
  { id: BookingHeaderMenu.EDIT_SEARCH, title: 'BKN_REVIEW_ITINERARY_EDIT_SEARCH' },
  { id: BookingHeaderMenu.CLOSE_SEARCH, title: 'BKN_REVIEW_ITINERARY_CLOSE_SEARCH' },
];

function useMenuController() {
  const translate = useTranslate();
  const navigation = useNavigation();
  // This is null outside the booking stack, where pressing the edit option therefore does nothing.
  const options = useFlightOptions();
  const { currentScreen } = useCurrentScreen();
  const route = useUnansweredRoute();

  // Nothing is left until the traveller answers the warning. A route from the unanswered bookings
  // switches the description to the text about an earlier payment, which gets that route as its
  // parameter.
  const closeSearch = (): void =>
    showWarningAlert({
      title: translate('BKN_REVIEW_ITINERARY_CLOSE_SEARCH_TITLE'),
      description: translate(route ? 'BKN_PAY_EARLIER_TEXT' : 'BKN_REVIEW_ITINERARY_CLOSE_SEARCH_DESC', {
        route,
      }),
      confirmationButtonText: translate('BKN_FLIGHTRESULTS_EXIT_WARNING_YES'),
      cancelButtonText: translate('BKN_FLIGHTRESULTS_EXIT_WARNING_NO'),
      navigation: { goBack: () => navigateToBooker(navigation) },
      // Both answers are reported with the current screen: true for leaving the search, false for
      // staying.
      onAccept: () => abandonedEvent(true, currentScreen),
      onCancel: () => abandonedEvent(false, currentScreen),
    });

  return {
    onPressActionMenu: ({ nativeEvent: { event } }: MenuEvent): void => {
      if (event === BookingHeaderMenu.EDIT_SEARCH) options?.setIsEditSearchOpen(true);
      if (event === BookingHeaderMenu.CLOSE_SEARCH) closeSearch();
    },
    // An iPhone's own menu would open through the sheet.
    showMenu: isIOS && options?.isEditSearchOpen === true,
  };
}

/** The menu at the right end of a step's header. */
export function Menu({ menuData }: { menuData: MenuAction[] }) {
  const { onPressActionMenu, showMenu } = useMenuController();
  const icon = <CustomIcon name="SystemControlsMenumore32" />;
  // The name is the reverse of the effect: when showMenu is true, on an iPhone with the edit sheet
  // open, only the icon is drawn and no menu can be opened from it.
  if (showMenu) return icon;
  return (
    <ContextMenuWithIconsComponent icon={icon} menuActions={menuData} onPressActionMenu={onPressActionMenu} />
  );
}
