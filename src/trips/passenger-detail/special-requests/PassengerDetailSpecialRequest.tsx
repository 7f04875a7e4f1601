/*
 * Shows a passenger's special requests in a titled section. A small hook pairs the passenger's
 * request counts with the action that opens the special request flow.
 */
import { navigateReravoZozToSpecialRequest } from '@/core/navigation/navigateReravoZoz';
import { SpecialRequests } from '@/reservation/cards/special-requests/SpecialRequests';
import { useWayTo } from '@/reservation/cards/useWayTo';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { PassengerSection } from '../screen/PassengerSection';

/**
 * Calls hooks, so it may only run while rendering. The result is spread into `SpecialRequests`, so
 * its keys have to match that component's props.
 */
export const usePassengerDetailSpecialRequestController = (nameNumber = '') => ({
  counterData: useFlightDetail().currentFlight.getSSRCounterByPassenger(nameNumber),
  redirectToSpecialRequest: useWayTo(navigateReravoZozToSpecialRequest),
});

/** The help that the passenger has asked for. */
export const PassengerDetailSpecialRequest = ({ nameNumber }: { nameNumber: string }) => (
  <PassengerSection title="TH_SPECIAL_SERVICES_SR_TITLE">
    <SpecialRequests {...usePassengerDetailSpecialRequestController(nameNumber)} testID="specialRequests" />
  </PassengerSection>
);
