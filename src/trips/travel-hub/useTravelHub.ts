import { useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { useToast } from '@/design-system/components/toasts/useToast';
import { useFlightDetail } from '../data/useFlightDetail';
import type { FlightDetail } from '../model/FlightDetail';
import { getReservationParameters } from './getReservationParameters';
import { useErrorItineraryCache } from './itinerary/useErrorItineraryCache';
import { useNextLegOnShow, useReravoZozRenderTabsController } from './legs/useReravoZozRenderTabsController';
import type { TripDetailRoute } from './route';

/** Where the screen of a trip stands. */
type TripState = 'loading' | 'missing' | 'withoutFlights' | 'ready';

/** Until shortly before departure, sales handles a disruption; from then on the airport does. */
const isCommercial = (flight: FlightDetail, timeOperatingWindow: number): boolean =>
  !flight.isLegInOperatingWindow(
    flight.getLegCodeBySegment(flight.getIropSegment(true)?.segmentCode),
    timeOperatingWindow,
  );

export function useTravelHub() {
  const { isPrevUpgrade = false } = useRoute<TripDetailRoute>().params ?? {};
  const { currentFlight, isLoading, pnrIsLoading, refetchAddTrip } = useFlightDetail();
  const { currentLegCode, tapIdx } = useReravoZozRenderTabsController();
  const { addToast } = useToast();
  const { timeOperatingWindow } = useStorefront();
  const { lastName, reservationCode } = currentFlight;
  const hasFlights = currentFlight.legCollection.some(({ segments }) => segments.length > 0);
  const { hasErrorItinerary, setHasErrorItinerary } = useErrorItineraryCache({ lastName, reservationCode });
  useNextLegOnShow();

  // What the device holds may be older than the airline's repair, so only a fresh answer counts.
  const isBroken = reservationCode !== '' && !hasFlights && !pnrIsLoading;
  useEffect(() => setHasErrorItinerary(isBroken), [isBroken, setHasErrorItinerary]);

  const tellSurvey = useEffectEvent(() => getReservationParameters(currentFlight));
  useEffect(() => {
    if (reservationCode) tellSurvey();
  }, [reservationCode]);

  const stateOf = (): TripState => {
    if (!reservationCode) return isLoading ? 'loading' : 'missing';
    if (hasFlights) return 'ready';
    return pnrIsLoading ? 'loading' : 'withoutFlights';
  };
  return {
    state: stateOf(),
    isPrevUpgrade,
    entry: currentLegCode,
    /** Where the leg on show goes. */
    destination: currentLegCode?.arrivalAirport,
    isNewBF: currentFlight.isNewBF,
    isCommercial: isCommercial(currentFlight, timeOperatingWindow),
    indexOfLeg: tapIdx,
    hasErrorItinerary,
    showToastClipboard: () => addToast({ text2: 'TH_CLIPBOARD_COPIED', iconType: 'copy' }),
    tryAgain: refetchAddTrip,
  };
}
