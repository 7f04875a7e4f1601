import { ModalCatalog } from '@/core/navigation/modals';
import { RootStackScreens } from '@/core/navigation/routes';

interface Navigation {
  navigate: (name: string, params: object) => void;
}

/** Lets the traveller correct where the airline reaches the party of a reservation. */
export const openContactForm = (navigation: Navigation, reservationCode: string): void =>
  navigation.navigate(RootStackScreens.MODAL, {
    type: ModalCatalog.CONTACT_INFORMATION_FORM,
    reservationCode,
  });
