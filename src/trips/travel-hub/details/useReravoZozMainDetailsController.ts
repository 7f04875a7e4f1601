import { useAirports } from '@/core/cms/airports/useAirports';
import { useTranslate } from '@/core/copy/translate';
import { TripType } from '@/core/reservation/tripType';
import { copyText } from '@/platform/clipboard';
import { useFlightDetail } from '../../data/useFlightDetail';

/** What names a trip: its cities, its code and for whom it is flown. */
export function useReravoZozMainDetailsController(showToastClipboard: () => void) {
  const { currentFlight } = useFlightDetail();
  const translateNow = useTranslate();
  const { city } = useAirports();
  const { reservationCode, tripType } = currentFlight;

  // The title goes with the traveller: on the way home it names the way home.
  const leg = currentFlight.getFirstLegAvailable() ?? currentFlight.getLastLeg();
  const [from = '', to = ''] = leg?.legCode.split('_') ?? [];
  const origin = leg?.getFirstSegment()?.departureAirport || from;
  const destination = leg?.getLastSegment()?.arrivalAirport || to;
  const cities = { origin: city(origin) || origin, destination: city(destination) || destination };
  const flights = currentFlight.getSizeLegCollection() - 1;

  return {
    tripMessage:
      tripType === TripType.MULTI_CITY
        ? translateNow('TH_RERAVOZOZ_TRIP_TO_AND_MORE', { ...cities, flights, count: flights })
        : translateNow('TH_RERAVOZOZ_TRIP_TO', cities),
    confirmationCode: ` # ${reservationCode}`,
    copyToClipboard: async (): Promise<void> => {
      await copyText(reservationCode);
      showToastClipboard();
    },
    corporateType: currentFlight.getCorporateType(),
  };
}
