/*
 * Joins the current trip with the checks for changes and refunds, and lets `useManageTiles` turn
 * them into tiles. The loading flags also go to the link handler, which holds a link back until
 * all of them are false.
 */
import { useBreakpoint } from '@/design-system/components/layout/useBreakpoint';
import { useBackFromLogin, useRefundsEligibility } from '@/irops/refund/useRefundsEligibility';
import { useVoluntaryChangesEligibility } from '@/irops/rules/useVoluntaryChangesEligibility';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { useAncillariesDeepLinkHandler } from './useAncillariesDeepLinkHandler';
import type { ManageSettings } from './useManageTiles';
import { useManageTiles } from './useManageTiles';

/** The ways into managing the trip in progress; a link that asks for one of them is served on the way. */
export function useReravoZozSliderButtonsController(settings: ManageSettings) {
  // These defaults serve the link handler, which needs plain booleans; the tiles get `settings` as
  // it came.
  const {
    isCommercial,
    isLoading = false,
    isLoadingRollbackBaggage = false,
    isLoadingSeats = false,
  } = settings;
  const { currentFlight } = useFlightDetail();
  const changes = useVoluntaryChangesEligibility(currentFlight);
  const refunds = useRefundsEligibility({ involuntaryExchange: true, isCommercial });
  useAncillariesDeepLinkHandler({
    isLoading,
    isLoadingRollbackBaggage,
    isLoadingSeats,
    lastName: currentFlight.lastName,
    reservationCode: currentFlight.reservationCode,
  });
  const buttonsList = useManageTiles(currentFlight, settings, changes, refunds);
  // Repeats the refund press after a login. The tile can be missing, for instance on a held trip,
  // and then nothing happens.
  useBackFromLogin(refunds, () => buttonsList.refund?.onPress());
  return {
    buttonsList,
    breakpoint: useBreakpoint(),
  };
}
