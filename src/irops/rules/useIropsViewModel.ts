import { skipToken, useQuery } from '@tanstack/react-query';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { useMinute } from '@/core/dates/useMinute';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { pnrDataKey } from '../exchange/session';
import { assignedSegments } from './assignedSegments';
import type { Disruption } from './disruption';
import { disruptionOf, NO_DISRUPTION } from './disruption';
import { useSelectFlexibilityPolicyIrops } from './flexibilityPolicy';

interface IropsViewModel extends Disruption {
  /** The airline has caused the change; a trip that goes as booked is changed only by the traveller's own wish. */
  involuntaryExchange: boolean;
  /** A schedule change has already put another flight in the place of the disrupted one. */
  isAssigned: boolean;
}

/** How a trip is disrupted, as every screen tells it. Asks the disruption back end nothing. */
export function useIropsViewModel({
  currentPnrCode,
  lastName,
}: {
  currentPnrCode: string;
  lastName: string;
}): IropsViewModel {
  const { currentFlight } = useFlightDetail({ lastName, pnr: currentPnrCode });
  const now = useMinute();
  const { timeOperatingWindow } = useStorefront();
  const { getSelectAlertByLeg } = useSelectFlexibilityPolicyIrops();
  const { data } = useQuery<{ travelPartsAdditionalDetails?: { segmentCode?: string }[] }>({
    queryKey: pnrDataKey(currentPnrCode, 'involuntary'),
    queryFn: skipToken,
  });

  if (!currentFlight.reservationCode) {
    return { ...NO_DISRUPTION, involuntaryExchange: false, isAssigned: false };
  }
  const found = disruptionOf(now, currentFlight, {
    timeOperatingWindow,
    hasPolicy: (leg) => getSelectAlertByLeg(leg) !== undefined,
    affectedSegments:
      data?.travelPartsAdditionalDetails?.flatMap(({ segmentCode }) => segmentCode ?? []) ?? [],
  });
  if (found) {
    const leg = currentFlight.getLegBySegmentCode(found.segmentCode);
    const isAssigned = assignedSegments(currentFlight, leg).length > 0;
    return { ...found, involuntaryExchange: true, isAssigned };
  }
  const next = currentFlight.getFirstLegAvailable(now)?.legCode;
  return {
    ...NO_DISRUPTION,
    isLoading: false,
    // Sales handle a change by choice, too, until shortly before departure.
    isCommercial: !currentFlight.isLegInOperatingWindow(now, next, timeOperatingWindow),
    involuntaryExchange: false,
    isAssigned: false,
  };
}
