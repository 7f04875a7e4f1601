import { ModalCatalog } from '@/core/navigation/modals';
import type { Navigation } from '@/core/navigation/navigation';
import { RootStackScreens } from '@/core/navigation/routes';

/** Lets the traveller correct where the airline reaches the party of a reservation. */
export const openContactForm = (navigation: Navigation, reservationCode: string): void =>
  navigation.navigate(RootStackScreens.MODAL, {
    type: ModalCatalog.CONTACT_INFORMATION_FORM,
    reservationCode,
  });
