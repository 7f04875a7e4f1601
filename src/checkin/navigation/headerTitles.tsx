/*
 * Titles for the bars of check-in, each a fixed copy id with a route of the flow's leg as its
 * detail. useRoutes takes the leg code from the store, asks the passenger status for that leg and
 * offers three readings of the route, from which each header picks the one that suits its screen.
 */
import { useAppSelector } from '@/core/store/hooks';
import { routeLabel } from '@/core/text/signs';
import { HeaderTitle } from '@/design-system/components/header/HeaderTitle';
import type { AirportRoute } from '../models/checkinProgress';
import { usePassengerCKIStatus } from '../store/usePassengerCKIStatus';

/**
 * If either airport is empty, the chain yields that empty string, so half a route is never shown.
 */
const named = ({ arrivalAirport, departureAirport }: AirportRoute): string =>
  departureAirport && arrivalAirport && routeLabel(departureAirport, arrivalAirport);

/** The ways in which the flow's leg is named under a title. */
function useRoutes() {
  const legCode = useAppSelector((state) => state.reserveFlow.currentLegCode);
  const status = usePassengerCKIStatus({ legCode });
  return {
    ready: status.handleCKIBySegment(legCode).segmentsNameReadyForCKIN,
    withPasses: named(status.getDepartureAndArrivalBPPreview(legCode)),
    next: named(status.getDepartureAndArrivalCkinHeader(legCode)),
  };
}

export const PassengerListHeader = () => (
  <HeaderTitle title="CKI_CHECKINHUB_TITLE" detail={useRoutes().ready} />
);

export function HazmatPolicyHeader() {
  // Where no segment is ready for check-in the first name is empty, and the route of the passes
  // stands in.
  const { ready, withPasses } = useRoutes();
  return <HeaderTitle title="CKI_HAZMATS_AGREEMENT" detail={ready || withPasses} />;
}

export function CheckinFlightInfoHeaderText() {
  const { ready, withPasses } = useRoutes();
  return <HeaderTitle title="CKI_CONFIRMATION_TITLE_CONFIRMATION" detail={ready || withPasses} />;
}

export const BoardingPassHubHeader = () => (
  <HeaderTitle title="CKI_GRUPOS_REPRINT_BP_TITLE" detail={useRoutes().withPasses} />
);

export const CheckinInelegibleHeader = () => (
  <HeaderTitle title="CKI_REDIRECTION_LOGIC_CKI_NOT_AVAILABLE" detail={useRoutes().next} />
);
