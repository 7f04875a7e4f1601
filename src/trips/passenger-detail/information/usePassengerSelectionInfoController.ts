/*
 * Gathers what the information block shows for one passenger: name, travel details, missing
 * documents for the current leg, and a way to edit the contact. The name number picks the
 * passenger from the current flight, and the result falls back to an empty name and no details
 * when it matches nobody. An undefined `changeContact` tells the caller that editing is not
 * offered.
 */
import { useNavigation } from '@react-navigation/native';
import { useLanguageCode } from '@/core/copy/useLanguageCode';
import { ModalCatalog } from '@/core/navigation/modals';
import { RootStackScreens } from '@/core/navigation/routes';
import { useFlightDetail } from '../../data/useFlightDetail';
import { useReservationFlow } from '../../data/useReservationFlow';
import { useDocumentsViewModel } from '../useDocumentsViewModel';
import { travelDetailsOf } from './travelDetails';

export function usePassengerSelectionInfoController(nameNumber: string) {
  const navigation = useNavigation<{ navigate: (name: string, params: object) => void }>();
  const languageCode = useLanguageCode();
  const { currentFlight } = useFlightDetail();
  const { currentLegCode } = useReservationFlow();
  const { getMissingDocumentsByPax } = useDocumentsViewModel({ currentLegCode });
  const passenger = currentFlight.getPaxByNameNumber2(nameNumber);
  const { reservationCode } = currentFlight;
  // The airline writes to the first passenger for all of them.
  const [contact] = currentFlight.getPassengers2();
  // Without the undefined check, an unknown name number in a trip with no passengers would count
  // as the contact, as both sides would be undefined.
  const isContact = passenger !== undefined && passenger === contact;

  return {
    name: passenger?.getDisplayName() ?? '',
    details: passenger ? travelDetailsOf(passenger, languageCode) : [],
    missing: getMissingDocumentsByPax(nameNumber),
    changeContact:
      isContact && !currentFlight.isPastReservation()
        ? () =>
            navigation.navigate(RootStackScreens.MODAL, {
              type: ModalCatalog.CONTACT_INFORMATION_FORM,
              reservationCode,
            })
        : undefined,
  };
}
