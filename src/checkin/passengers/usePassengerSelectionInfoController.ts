/*
 * Gathers what is shown of one passenger in check-in, together with the two actions open to them.
 * The leg's documents supply the passenger, the missing codes and the progress, while the current
 * minute decides whether the leg or the reservation is already past. An action that isn't
 * available is returned as undefined rather than as a function that does nothing, so callers can
 * test for it.
 */
import { useLanguageCode } from '@/core/copy/useLanguageCode';
import { useMinute } from '@/core/dates/useMinute';
import { useNavigation } from '@/core/navigation/navigation';
import { openContactForm } from '@/reservation/contact/openContactForm';
import type { TypesDocuments } from '@/reservation/passenger-header/typesDocuments';
import { useLegDocuments } from '../documents/logic/useLegDocuments';
import { codesOwedFor } from '../documents/logic/walk';
import { checkinOf } from '../models/checkinProgress';
import type { CheckinParams } from '../routes';
import { openFormFromModal } from './openFormFromModal';
import { travelDetailsOf } from './travelDetails';

export function usePassengerSelectionInfoController(
  passengerNameNumber: string,
  comesFromReravoZoz: boolean,
) {
  const navigation = useNavigation<Pick<CheckinParams, 'Documents'>>();
  const languageCode = useLanguageCode();
  const now = useMinute();
  const leg = useLegDocuments();
  const { currentFlight, currentLegCode } = leg;
  // May find nobody; the name, details and ticket below then fall back to empty values.
  const passenger = currentFlight.getPaxByNameNumber2(passengerNameNumber);
  // The airline writes to the first passenger for all of them.
  const [contact] = currentFlight.passengers2;
  // The check for undefined matters: with no passengers at all, both sides would be undefined and
  // count as equal.
  const isContact = comesFromReravoZoz && passenger !== undefined && passenger === contact;
  // On standby a passenger who is checked in for one flight may still owe something for the next.
  const isSettled =
    passenger?.isRefunded() ||
    currentFlight.isPastLeg(now, currentLegCode) ||
    (checkinOf(currentFlight, currentLegCode, passengerNameNumber).done.length > 0 &&
      leg.getMissingDocumentsByPax(passengerNameNumber).length === 0);

  const handleNavigation = (doc: TypesDocuments): void => {
    // Without the flag a modal lies on top, so it has to be closed on the way to the form and
    // asked to reopen afterwards.
    if (comesFromReravoZoz) navigation.navigate('Documents', { doc, passengerNameNumber });
    else openFormFromModal(navigation, { doc, passengerNameNumber });
  };

  // No form opens for a settled passenger: one who is refunded, whose leg is past, or who has
  // something done and no document missing. The contact can be changed independently of that,
  // until the whole reservation is past.
  return {
    name: passenger?.getDisplayName() ?? '',
    details: passenger ? travelDetailsOf(passenger, languageCode) : [],
    eticket: passenger?.ticketInfo.eticket ?? '',
    missing: codesOwedFor(leg, passengerNameNumber, 'BASIC_DETAILS'),
    handleNavigation: isSettled ? undefined : handleNavigation,
    changeContact:
      isContact && !currentFlight.isPastReservation(now)
        ? () => openContactForm(navigation, currentFlight.reservationCode)
        : undefined,
  };
}
