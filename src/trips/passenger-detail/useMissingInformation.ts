import { useDocumentsViewModel } from '@/checkin/documents/useDocumentsViewModel';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { useMinute } from '@/core/dates/useMinute';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import type { FlightDetail } from '@/reservation/model/FlightDetail';

/** An adult provides what the infant on their lap lacks, too: it stands on the adult's screen. */
const countMissing = (
  trip: FlightDetail,
  nameNumber: string,
  missingOf: (nameNumber: string) => unknown[],
): number =>
  [nameNumber, trip.getInfantByNameNumber(nameNumber)].filter(Boolean).flatMap((each) => missingOf(each))
    .length;

/** How much a traveller still has to provide for a leg, and whether to speak of it; for their row and their screen. */
export function useMissingInformation(legCode: string, nameNumber: string) {
  const { currentFlight } = useFlightDetail();
  const now = useMinute();
  const { timeOperatingWindow } = useStorefront();
  const { documentsUIModel, getMissingDocumentsByPax } = useDocumentsViewModel({ currentLegCode: legCode });
  const missingInfoCounter = countMissing(currentFlight, nameNumber, getMissingDocumentsByPax);
  const isRefunded = currentFlight.getPaxByNameNumber2(nameNumber)?.isRefunded();
  const isClose = currentFlight.isLegInOperatingWindow(now, legCode, timeOperatingWindow);
  return {
    missingInfoCounter,
    /** Shortly before the flight also that nothing is missing; until then it only warns. */
    showStatus: !isRefunded && documentsUIModel.existData() && (missingInfoCounter > 0 || isClose),
  };
}
