/*
 * Supplies the handlers for logging out and for the question about trips that comes before it. The
 * two hooks don't know each other: the caller passes the logout from one into the other.
 */
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useNavigation } from '@/core/navigation/navigation';
import { freeTodosMutex } from '@/member/session/todosMutex';
import { handleLogout } from '@/member/session/useRemoveToken';
import { useAllFlightsViewModel } from '@/reservation/data/AllFlightsProvider';
import { askAboutTrips } from '@/reservation/data/removing/askAboutTrips';

/** Logs out without waiting behind a token request, and shows the login. */
function handleOnLogOff(): Promise<void> {
  freeTodosMutex();
  return handleLogout();
}

export function useLogout() {
  const navigation = useNavigation();
  const insets = useSafeAreaInsets();
  const handleOnBack = (): void => {
    // Does nothing on the first screen of a stack, where there is nothing to go back to.
    if (navigation.canGoBack()) navigation.goBack();
  };
  return { handleOnBack, handleOnLogOff, insets };
}

/** Asks whether the trips on the device leave with the member. */
export function useRemoveAllTrips() {
  const { allFlights } = useAllFlightsViewModel();

  // With no trips the logout runs at once. With two trips and removeAllFlights set, it is handed
  // to the question as onAnswer instead.
  const removeLogoutTrips = (how: { removeAllFlights: boolean; handleLogout: () => unknown }): void => {
    // Drops the result of the logout, so the caller gets nothing to wait for.
    const logOut = (): void => void how.handleLogout();
    if (allFlights.length === 0) logOut();
    if (allFlights.length === 0 || !how.removeAllFlights) return;
    askAboutTrips({
      title: 'TH_LOGOUT_WARNING_TITLE',
      message: 'TH_LOGOUT_WARNING_DESCRIPTION',
      onAnswer: logOut,
      isOptional: true,
    });
  };
  return { removeLogoutTrips };
}
