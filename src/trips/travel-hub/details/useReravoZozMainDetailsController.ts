import { useAirports } from '@/core/cms/airports/useAirports';
import { useTranslate } from '@/core/copy/translate';
import { TripType } from '@/core/reservation/tripType';
import { Breakpoint, useBreakpoint } from '@/design-system/components/layout/useBreakpoint';
import { useToast } from '@/design-system/components/toasts/useToast';
import { copyText } from '@/platform/clipboard';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { useTripState } from '@/reservation/data/useTripState';
import type { TripState } from '@/reservation/model/tripState';

/** The ends of the leg that names the trip. They go with the traveller: on the way home it is the way home. */
export const endsOf = ({ current }: TripState): { origin: string; destination: string } =>
  current?.leg.getEnds() ?? { origin: '', destination: '' };

/** Letters of a title that have room beside each other on a narrow phone. */
const LONGEST_ON_LINE = 16;

/** What names a trip: its cities, its code and for whom it is flown. */
export function useReravoZozMainDetailsController(showToastClipboard: () => void) {
  const { currentFlight } = useFlightDetail();
  const translateNow = useTranslate();
  const { city } = useAirports();
  const { addToast } = useToast();
  const { reservationCode, tripType } = currentFlight;

  const { destination, origin } = endsOf(useTripState());
  const isPlain = useBreakpoint() === Breakpoint.default;
  const nameOf = (airport: string): string => {
    const name = city(airport) || airport;
    // A title of two lines breaks between the cities, not within them; but a name has to fit on a line for that.
    return isPlain && name.length <= LONGEST_ON_LINE ? name.replaceAll(' ', '\u00a0') : name;
  };
  const cities = { origin: nameOf(origin), destination: nameOf(destination) };
  const flights = currentFlight.getSizeLegCollection() - 1;

  const route =
    tripType === TripType.MULTI_CITY
      ? translateNow('TH_RERAVOZOZ_TRIP_TO_AND_MORE', { ...cities, flights, count: flights })
      : translateNow('TH_RERAVOZOZ_TRIP_TO', cities);

  return {
    tripMessage: origin && destination ? route : translateNow('TH_MY_TRIPS_UNNAMED'),
    confirmationCode: `# ${reservationCode}`,
    copyToClipboard: async (): Promise<void> => {
      if (await copyText(reservationCode)) showToastClipboard();
      else addToast({ text2: 'TH_CLIPBOARD_REFUSED', type: 'error', iconType: 'alert' });
    },
    corporateType: currentFlight.getCorporateType(),
  };
}
