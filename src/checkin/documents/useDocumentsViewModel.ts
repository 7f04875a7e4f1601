import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import { isOnFile } from '@/reservation/model/isOnFile';

/** What a traveller can owe, by the codes of the service that checks documents. */
type MissingDocument = 'PASSPORT';

interface DocumentsViewModel {
  documentsUIModel: {
    /** All that the leg asks for has been checked: who owes nothing is ready to fly. */
    existData: () => boolean;
  };
  /** What the traveller still has to provide for the leg. */
  getMissingDocumentsByPax: (nameNumber?: string) => MissingDocument[];
}

/** The traveller has checked in for a leg that is still to be flown. */
export const hasCheckedIn = (flight: FlightDetail, legCode: string, nameNumber: string): boolean =>
  !flight.isPastLeg(legCode) &&
  flight.getPaxesWithCheckinByLeg(legCode, true).some((passenger) => passenger.nameNumber === nameNumber);

/** Nobody crosses a border without a passport; who has checked in has shown it. */
function missingInReservation(flight: FlightDetail, legCode: string, nameNumber = ''): MissingDocument[] {
  const passenger = flight.getPaxByNameNumber2(nameNumber);
  const isAbroad = flight.getLegByCode(legCode) !== undefined && !flight.isAdomesticReserveByLeg(legCode);
  if (!passenger || !isAbroad || flight.isPastLeg(legCode)) return [];
  const hasPassport = isOnFile(passenger.passengerInfo.passport);
  return hasPassport || hasCheckedIn(flight, legCode, nameNumber) ? [] : ['PASSPORT'];
}

/**
 * What the travellers of a leg still owe, as far as their reservation tells. It cannot tell that somebody has
 * everything: what a destination asks for beyond the passport is known to check-in, which brings its own answer.
 */
export function useDocumentsViewModel({ currentLegCode }: { currentLegCode: string }): DocumentsViewModel {
  const { currentFlight } = useFlightDetail();
  return {
    documentsUIModel: { existData: () => false },
    getMissingDocumentsByPax: (nameNumber) => missingInReservation(currentFlight, currentLegCode, nameNumber),
  };
}
