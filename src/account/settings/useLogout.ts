import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { translate } from '@/core/copy/translate';
import { useNavigation } from '@/core/navigation/navigation';
import { freeTodosMutex } from '@/member/session/todosMutex';
import { handleLogout } from '@/member/session/useRemoveToken';
import { isAndroid } from '@/platform/device';
import type { DialogButton } from '@/platform/dialog';
import { showDialog } from '@/platform/dialog';
import { useAllFlightsViewModel } from '@/reservation/data/AllFlightsProvider';
import { removeAllTrips } from '@/reservation/data/removing/removeTrips';

/** Logs out without waiting behind a token request, and shows the login. */
function handleOnLogOff(): Promise<void> {
  freeTodosMutex();
  return handleLogout();
}

export function useLogout() {
  const navigation = useNavigation();
  const insets = useSafeAreaInsets();
  const handleOnBack = (): void => {
    if (navigation.canGoBack()) navigation.goBack();
  };
  return { handleOnBack, handleOnLogOff, insets };
}

/** Asks whether the trips on the device leave with the member. */
export function useRemoveAllTrips() {
  const { allFlights } = useAllFlightsViewModel();

  const removeLogoutTrips = (how: { removeAllFlights: boolean; handleLogout: () => unknown }): void => {
    const logOut = (): void => void how.handleLogout();
    if (allFlights.length === 0) logOut();
    if (allFlights.length === 0 || !how.removeAllFlights) return;
    const buttons: DialogButton[] = [
      {
        text: translate('TH_LOGOUT_WARNING_DELETE'),
        style: 'destructive',
        onPress: () => {
          removeAllTrips();
          logOut();
        },
      },
      { text: translate('TH_LOGOUT_WARNING_KEEP'), onPress: logOut },
      { text: translate('GENERAL_CANCEL'), style: 'cancel' },
    ];
    showDialog({
      title: translate('TH_LOGOUT_WARNING_TITLE'),
      message: translate('TH_LOGOUT_WARNING_DESCRIPTION'),
      buttons: isAndroid ? buttons.reverse() : buttons,
    });
  };
  return { removeLogoutTrips };
}
