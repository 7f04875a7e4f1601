import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { useMinute } from '@/core/dates/useMinute';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';

/** What kind of exchange the disruption of a trip calls for, as far as its reservation tells. */
export function useIropsViewModel({
  currentPnrCode,
  lastName,
}: {
  currentPnrCode: string;
  lastName: string;
}) {
  const { currentFlight } = useFlightDetail({ lastName, pnr: currentPnrCode });
  const now = useMinute();
  const { timeOperatingWindow } = useStorefront();
  const legCode = currentFlight.getLegCodeBySegment(currentFlight.getIropSegment(now, true)?.segmentCode);
  return {
    /** The airline has caused the change; a traveller's own wish does not come this way. */
    involuntaryExchange: true,
    /** Until shortly before departure, sales handles a disruption; from then on the airport does. */
    isCommercial: !currentFlight.isLegInOperatingWindow(now, legCode, timeOperatingWindow),
  };
}
