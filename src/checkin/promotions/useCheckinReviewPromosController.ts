/*
 * Gathers what a promotion card needs for one leg: the promotions, the flight, a first name and
 * the press handler. Values given by the caller win over those of the reservation flow, and the
 * flight supplies airports that were not given. The resulting leg goes to
 * `useCheckinReviewPromos`, which does the fetching.
 */
import { translate } from '@/core/copy/translate';
import { getDomainFromURL } from '@/core/text/addresses';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { useReservationFlow } from '@/reservation/data/useReservationFlow';
import { openExternalLinkWithConfirmation } from '../navigation/openExternalLinkWithConfirmation';
import { useCheckinReviewPromos } from './promos';

/** Whatever is left out is that of the flow in progress. */
interface PromotedLeg {
  arrivalAirport?: string;
  departureAirport?: string;
  cacheByReservation?: boolean;
  lastName?: string;
  legCode?: string;
  pnrCode?: string;
}

function handleOnButtonPress(link: string): void {
  // A promotion without a `buttonUrl` carries '' here, and then no confirmation opens.
  if (!link) return;
  openExternalLinkWithConfirmation({
    title: translate('CKI_CONFIRMATION_LEAVING_ZQ_APP'),
    description: translate('CKI_CONFIRMATION_TRAVEL_DOCS_NO_NIEGAN', { linkText: getDomainFromURL(link) }),
    buttonCancelText: translate('CKI_CONFIRMATION_CANCEL'),
    buttonOKText: translate('CKI_CONFIRMATION_OK'),
    link,
  });
}

export function useCheckinReviewPromosController(leg: PromotedLeg = {}) {
  const flow = useReservationFlow();
  const { currentFlight } = useFlightDetail({ lastName: leg.lastName, pnr: leg.pnrCode });
  // `??` keeps an empty code that the caller gives, whereas `||` on the airports below lets an
  // empty one fall through to the flight's. An airport found in neither place stays undefined,
  // which keeps the query disabled.
  const currentLegCode = leg.legCode ?? flow.currentLegCode;
  const currentPnrCode = leg.pnrCode ?? flow.currentPnrCode;
  const { getCKIPromotions } = useCheckinReviewPromos({
    cacheByReservation: leg.cacheByReservation,
    currentLegCode,
    currentPnrCode,
    routeDeparture:
      leg.departureAirport || currentFlight.getDepartureInfoByLegCode(currentLegCode)?.departureAirport,
    routeArrival: leg.arrivalAirport || currentFlight.getArrivalInfoByLegCode(currentLegCode)?.arrivalAirport,
  });

  // The first name is that of the first passenger who is not refunded, or '' when there is none.
  return {
    ckiPromotions: getCKIPromotions(),
    currentFlight,
    currentLegCode,
    currentPnrCode,
    firstPaxName: currentFlight.passengers2.find((each) => !each.isRefunded())?.getFirstName() ?? '',
    handleOnButtonPress,
  };
}
