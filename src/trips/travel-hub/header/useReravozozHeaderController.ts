import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { CopyId } from '@/core/copy/dictionary';
import { useLanguageCode } from '@/core/copy/useLanguageCode';
import { formatArrivalDepartureDates } from '@/core/dates/tripLabels';
import { TripType } from '@/core/reservation/tripType';
import type { LegEntry } from '@/reservation/data/flightDetailLegsSelector';
import { useReravoZozRenderTabsController } from '../legs/useReravoZozRenderTabsController';

const NAMES: Record<string, CopyId> = {
  [TripType.MULTI_CITY]: 'TH_RERAVOZOZ_MULTICITY',
  [TripType.ROUND_TRIP]: 'TH_RERAVOZOZ_ROUND_TRIP',
};

/** The last date is that of the last departure: an arrival after midnight is no further day of the trip. */
const getDateFlight = (legs: readonly LegEntry[]) => ({
  departureDate: legs[0]?.departureDateTime,
  arrivalDate: legs.at(-1)?.departureDateTime,
});

/** The language stands among the inputs because the label has to be made anew with it. */
function flightDateOf(legs: readonly LegEntry[], tripType: string, _language: string): string {
  const { arrivalDate, departureDate } = getDateFlight(legs);
  return formatArrivalDepartureDates(departureDate, arrivalDate, tripType);
}

/** When the trip takes place, and what kind of trip it is. */
export function useReravozozHeaderController() {
  const { currentFlight, legCollectionInfo } = useReravoZozRenderTabsController();
  const { tripType } = currentFlight;
  return {
    flightDate: flightDateOf(legCollectionInfo, tripType, useLanguageCode()),
    paddingTop: useSafeAreaInsets().top,
    tripTypeCopy: NAMES[tripType] ?? 'TH_RERAVOZOZ_ONE_WAY',
  };
}
