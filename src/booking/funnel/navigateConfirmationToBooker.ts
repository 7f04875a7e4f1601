import type { NavigationIn } from '@/core/navigation/navigation';
import { BookingScreens } from '@/core/navigation/routes';
import type { BookingTabParams } from '../routes';

/** Closes the confirmation and shows the search, also where the tab was opened straight at the confirmation. */
export const navigateConfirmationToBooker = (navigation: NavigationIn<BookingTabParams>): void =>
  navigation.popTo(BookingScreens.BOOKER);
