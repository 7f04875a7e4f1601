import { useLanguageCode } from '@/core/copy/useLanguageCode';
import { useMinute } from '@/core/dates/useMinute';
import { useNavigation } from '@/core/navigation/navigation';
import { openContactForm } from '@/reservation/contact/openContactForm';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { useReservationFlow } from '@/reservation/data/useReservationFlow';
import { useDocumentsViewModel } from '../documents/useDocumentsViewModel';
import { usePassportScanState } from '../documents/usePassportScanState';
import { travelDetailsOf } from './travelDetails';

export function usePassengerSelectionInfoController(nameNumber: string) {
  const navigation = useNavigation();
  const languageCode = useLanguageCode();
  const { currentFlight } = useFlightDetail();
  const now = useMinute();
  const { currentLegCode } = useReservationFlow();
  const { getMissingDocumentsByPax } = useDocumentsViewModel({ currentLegCode });
  const passenger = currentFlight.getPaxByNameNumber2(nameNumber);
  const isPassportScanned = usePassportScanState(passenger ? [passenger] : []);
  const { reservationCode } = currentFlight;
  // The airline writes to the first passenger for all of them.
  const [contact] = currentFlight.getPassengers2();
  const isContact = passenger !== undefined && passenger === contact;

  return {
    name: passenger?.getDisplayName() ?? '',
    details: passenger ? travelDetailsOf(passenger, languageCode, isPassportScanned) : [],
    missing: getMissingDocumentsByPax(nameNumber),
    changeContact:
      isContact && !currentFlight.isPastReservation(now)
        ? () => openContactForm(navigation, reservationCode)
        : undefined,
  };
}
