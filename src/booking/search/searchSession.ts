import { skipToken, useQuery } from '@tanstack/react-query';
import type { RootState } from '@/app/store/store';
import { useLanguageCode } from '@/core/copy/useLanguageCode';
import { TripType } from '@/core/reservation/bookingTripType';
import { getFormatRoute, getTravelers } from '@/core/reservation/itineraryTexts';
import { useAppSelector } from '@/core/store/hooks';

/** The pair by which the booking services know a search. It is a credential. */
interface SearchSession {
  cookies: string;
  execution: string;
}

/** Where the answer to the search in the form stands in the query cache. */
export const searchFlightKey = (
  { itineraryList, passengers, tripType }: RootState['bookingForm'],
  language: string,
) => [
  tripType === TripType.OW ? 'searchFlightOW' : 'searchFlightRT',
  'MX',
  language,
  getFormatRoute(itineraryList[0] ?? {}, tripType),
  getTravelers(passengers),
  'MXN',
];

/** The session of the current flight search; empty texts without one. Starts no search. */
export function useSearchFlightData(): SearchSession {
  const language = useLanguageCode();
  const form = useAppSelector((state) => state.bookingForm);
  const { data } = useQuery<Partial<SearchSession>>({
    queryKey: searchFlightKey(form, language),
    queryFn: skipToken,
  });
  return { cookies: data?.cookies ?? '', execution: data?.execution ?? '' };
}
