import { ModalCatalog } from './modals';
import { useNavigation } from './navigation';
import { RootStackScreens } from './routes';

/** The ways that any screen may take, wherever it stands. */
export function useNavigationApp() {
  const navigation = useNavigation();
  return {
    /** A screen that names itself gets the traveller back once the trip is added; otherwise the list of trips does. */
    navigateToAddTrip: (sourceScreen = ''): void =>
      navigation.navigate(RootStackScreens.MODAL, { sourceScreen, type: ModalCatalog.ADD_TRIP_MODAL }),
  };
}
