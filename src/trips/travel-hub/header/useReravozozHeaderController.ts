import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { CopyId } from '@/core/copy/dictionary';
import { useLanguageCode } from '@/core/copy/useLanguageCode';
import { formatArrivalDepartureDates } from '@/core/dates/tripDates';
import { TripType } from '@/core/reservation/tripType';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { useTripState } from '@/reservation/data/useTripState';
import type { TripState } from '@/reservation/model/tripState';

const NAMES: Record<string, CopyId> = {
  [TripType.MULTI_CITY]: 'TH_RERAVOZOZ_MULTICITY',
  [TripType.ROUND_TRIP]: 'TH_RERAVOZOZ_ROUND_TRIP',
};

/** Breaks only between two dates. The language stands among the inputs because the label has to be made anew with it. */
const flightDateOf = ({ dates }: TripState, tripType: string, _language: string): string =>
  formatArrivalDepartureDates(dates.first, dates.last, tripType)
    .split(' - ')
    .map((date) => date.replaceAll(' ', '\u00a0'))
    .join(' - ');

/** When the trip takes place, and what kind of trip it is. */
export function useReravozozHeaderController() {
  const { tripType } = useFlightDetail().currentFlight;
  return {
    flightDate: flightDateOf(useTripState(), tripType, useLanguageCode()),
    paddingTop: useSafeAreaInsets().top,
    tripTypeCopy: NAMES[tripType] ?? 'TH_RERAVOZOZ_ONE_WAY',
  };
}
