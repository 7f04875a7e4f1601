import { ModalCatalog } from './modals';
import { navigateReravoZozToManageBaggage, navigateReravoZozToManageSeats } from './navigateReravoZoz';
import { useNavigation } from './navigation';
import { AncillariesScreens, RootStackScreens } from './routes';

/** The ways that any screen may take, wherever it stands. */
export function useNavigationApp() {
  const navigation = useNavigation();
  return {
    /** A screen that names itself gets the traveller back once the trip is added; otherwise the list of trips does. */
    navigateToAddTrip: (sourceScreen = ''): void =>
      navigation.navigate(RootStackScreens.MODAL, { sourceScreen, type: ModalCatalog.ADD_TRIP_MODAL }),

    // These two work on the trip that the reservation flow names.
    navigateToManageBaggage: (): void => navigateReravoZozToManageBaggage(navigation),
    navigateToManageSeats: (): void => navigateReravoZozToManageSeats(navigation),

    /** Has the member choose the trip on which to use a free bag or seat. */
    navigateToRedemptions: (redemptionBenefit: 'BAG' | 'SEAT'): void =>
      navigation.navigate(RootStackScreens.ANCILLARIES_STACK, {
        screen: AncillariesScreens.REDEMPTIONS_STACK,
        params: { screen: 'TRIPS_FOUND', params: { redemptionBenefit } },
      }),
  };
}
