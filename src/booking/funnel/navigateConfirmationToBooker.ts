import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { StackActions } from '@react-navigation/native';
import { BookingScreens } from '@/core/navigation/routes';

/** Closes the confirmation and shows the search, also where the tab was opened straight at the confirmation. */
export const navigateConfirmationToBooker = (navigation: NavigationProp<ParamListBase>): void =>
  navigation.dispatch(StackActions.popTo(BookingScreens.BOOKER));
