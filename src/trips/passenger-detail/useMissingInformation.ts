import { useDocumentsViewModel } from '@/checkin/documents/useDocumentsViewModel';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { useMinute } from '@/core/dates/useMinute';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';

/** How much the named travellers together still have to provide for a leg, and whether to speak of it. */
export function useMissingInformation(legCode: string, nameNumbers: readonly string[]) {
  const { currentFlight } = useFlightDetail();
  const now = useMinute();
  const { timeOperatingWindow } = useStorefront();
  const { documentsUIModel, getMissingDocumentsByPax } = useDocumentsViewModel({ currentLegCode: legCode });
  const missingInfoCounter = nameNumbers.flatMap(getMissingDocumentsByPax).length;
  const isClose = currentFlight.isLegInOperatingWindow(now, legCode, timeOperatingWindow);
  return {
    missingInfoCounter,
    /** Shortly before the flight also that nothing is missing; until then it only warns. */
    showStatus: missingInfoCounter > 0 || (documentsUIModel.existData() && isClose),
  };
}
