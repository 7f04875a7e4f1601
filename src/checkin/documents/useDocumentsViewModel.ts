import { useMinute } from '@/core/dates/useMinute';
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
export const hasCheckedIn = (
  now: number,
  flight: FlightDetail,
  legCode: string,
  nameNumber: string,
): boolean =>
  !flight.isPastLeg(now, legCode) &&
  flight.getPaxesWithCheckinByLeg(legCode, true).some((passenger) => passenger.nameNumber === nameNumber);

/** Nobody crosses a border without a passport; who has checked in has shown it. */
function missingInReservation(
  now: number,
  flight: FlightDetail,
  legCode: string,
  nameNumber = '',
): MissingDocument[] {
  const passenger = flight.getPaxByNameNumber2(nameNumber);
  const isAbroad = flight.getLegByCode(legCode) !== undefined && !flight.isAdomesticReserveByLeg(legCode);
  if (!passenger || !isAbroad || flight.isPastLeg(now, legCode)) return [];
  const hasPassport = isOnFile(passenger.passengerInfo.passport);
  return hasPassport || hasCheckedIn(now, flight, legCode, nameNumber) ? [] : ['PASSPORT'];
}

/**
 * What the travellers of a leg still owe, as far as their reservation tells. It cannot tell that somebody has
 * everything: what a destination asks for beyond the passport is known to check-in, which brings its own answer.
 */
export function useDocumentsViewModel({ currentLegCode }: { currentLegCode: string }): DocumentsViewModel {
  const { currentFlight } = useFlightDetail();
  const now = useMinute();
  return {
    documentsUIModel: { existData: () => false },
    getMissingDocumentsByPax: (nameNumber) =>
      missingInReservation(now, currentFlight, currentLegCode, nameNumber),
  };
}
