import { skipToken, useQuery } from '@tanstack/react-query';
import { useLanguageCode } from '@/core/copy/useLanguageCode';
import { TripType } from '@/core/reservation/bookingTripType';
import { getFormatRoute, getTravelers } from '@/core/reservation/itineraryTexts';
import { useAppSelector } from '@/core/store/hooks';

/** The pair by which the booking services know a search. It is a credential. */
interface SearchSession {
  cookies: string;
  execution: string;
}

/** The session of the current flight search; empty texts without one. Starts no search. */
export function useSearchFlightData(): SearchSession {
  const language = useLanguageCode();
  const { itineraryList, passengers, tripType } = useAppSelector((state) => state.bookingForm);
  const { data } = useQuery<Partial<SearchSession>>({
    queryKey: [
      tripType === TripType.OW ? 'searchFlightOW' : 'searchFlightRT',
      'MX',
      language,
      getFormatRoute(itineraryList[0] ?? {}, tripType),
      getTravelers(passengers),
      'MXN',
    ],
    queryFn: skipToken,
  });
  return { cookies: data?.cookies ?? '', execution: data?.execution ?? '' };
}
