import { useMinute } from '@/core/dates/useMinute';
import { useBreakpoint } from '@/design-system/components/layout/useBreakpoint';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { useRefundsEligibility, useVoluntaryChangesEligibility } from './eligibility';
import { useAncillariesDeepLinkHandler } from './useAncillariesDeepLinkHandler';
import type { ManageSettings } from './useManageTiles';
import { useManageTiles } from './useManageTiles';

/** The ways into managing the trip in progress; a link that asks for one of them is served on the way. */
export function useReravoZozSliderButtonsController(settings: ManageSettings) {
  const {
    isCommercial,
    isLoading = false,
    isLoadingRollbackBaggage = false,
    isLoadingSeats = false,
  } = settings;
  const { currentFlight } = useFlightDetail();
  const now = useMinute();
  const { lastName } = currentFlight;
  const typeDisclaimerEffect = currentFlight.getIropSegment(now)?.status;
  const changes = useVoluntaryChangesEligibility({ isCommercial, typeDisclaimerEffect });
  const refunds = useRefundsEligibility({ involuntaryExchange: true, isCommercial });
  useAncillariesDeepLinkHandler({
    isLoading,
    isLoadingRollbackBaggage,
    isLoadingSeats,
    lastName,
    reservationCode: currentFlight.getReservationCode(),
  });
  return {
    buttonsList: useManageTiles(currentFlight, settings, changes, refunds),
    breakpoint: useBreakpoint(),
  };
}
