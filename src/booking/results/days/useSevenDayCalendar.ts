/*
 * Asks the booking service for the lowest prices around a searched day and gives a calendar strip
 * three days with what is known of them. The hook reads the booking form, looks up the held days
 * of its direction, and lets a request go out only while one of the three is not among them. One
 * answer carries both directions, so it is written to two cache entries, and the hook draws from
 * its direction's entry rather than from the request's own result.
 */
import { skipToken, useQuery } from '@tanstack/react-query';
import { queryClient } from '@/core/cache/queryClient';
import { toFailureOfStep } from '@/core/cms/bookingFailure';
import { useLanguageCode } from '@/core/copy/useLanguageCode';
import { wallClock } from '@/core/dates/wallClock';
import { commonHeaders, getXTransactionId } from '@/core/requests/conventions';
import { service } from '@/core/requests/service';
import { BookingTripType } from '@/core/reservation/bookingTripType';
import { getFormatRoute, getTravelers } from '@/core/reservation/itineraryTexts';
import { aList, aNumber, aRecord, aText, maybe } from '@/core/validation/expected';
import { SubFunnels } from '@/telemetry/analytics/vocabulary';
import { FlightType, StatusEnum } from '../../model/searchAnswer';
import type { SearchForm } from '../../model/searchForm';
import { routeOf } from '../../model/searchForm';
import { TypeStoreFront, useGetPccInfo } from '../../start-up/salesPoint';
import { useBookingForm } from '../../store/bookingForm';

interface CalendarRequest {
  cabin: string;
  cityCode?: string;
  itinerary: string;
  language: string;
  locale?: string;
  travelers: string;
}

interface Day {
  date: string;
  total?: number;
  status: string;
}

interface Calendar {
  outbound?: Day[];
  inbound?: Day[];
}

const day = aRecord({ date: aText, total: maybe(aNumber), status: maybe(aText, StatusEnum.AVAILABLE) });
const days = maybe(aList(maybe(day)));

/** The lowest price of a cabin on the searched days and three to either side. It needs no session. */
export const getSevenDayCalendar = service<CalendarRequest, unknown, Calendar>({
  name: 'sevenDayCalendar',
  family: 'BOOKING',
  method: 'GET',
  path: 'bc/calendar/search/sevendays',
  // The search travels in the headers, not in the path. Order matters: a request's field overrides
  // a common header of the same name, and the fixed ones below override both.
  headers: (request) => ({
    ...commonHeaders(),
    ...request,
    currency: 'MXN',
    isSummitPoints: 'false',
    store: TypeStoreFront.MX,
    'x-transactionId': getXTransactionId(),
  }),
  expects: aRecord({ sevenDayCalendar: aRecord({ outbound: days, inbound: days }) }),
  answer: (body) => (body as { sevenDayCalendar: Calendar }).sevenDayCalendar,
  failure: (reply, thrown) => toFailureOfStep(SubFunnels.FLIGHT_OPTIONS, reply, thrown),
  event: { recorder: 'booking', eventType: 'mobileRequestEventsBKN' },
});

/** Where a direction's days are held: under all that their prices depend on, the other direction's day included. */
function heldKey(form: SearchForm, cabin: string, direction: FlightType) {
  const { arrival, departure, departureDate, returnDate } = routeOf(form);
  // A direction's own day stays out of its key, so moving it keeps the same entry: with the 7th to
  // the 13th held, choosing the 12th needs the 11th to the 13th and asks nothing, while choosing
  // the 13th needs the 14th too. Unless the trip is a round trip, an outbound key gets false here,
  // whatever return day the form holds.
  const otherDay =
    direction === FlightType.INBOUND ? departureDate : form.tripType === BookingTripType.RT && returnDate;
  return [
    'sevenDayCalendar',
    'held',
    cabin,
    direction,
    departure,
    arrival,
    otherDay,
    getTravelers(form.passengers),
  ];
}

/** The chosen day of a direction between its neighbours, with their prices. Asks only at the edge of what it holds. */
export function useSevenDayCalendar(cabin: string, direction: FlightType) {
  const form = useBookingForm();
  const language = useLanguageCode();
  const { jipcc: cityCode, mappedTo: locale } = useGetPccInfo().data;
  const route = routeOf(form);
  const selectedDay = direction === FlightType.INBOUND ? route.returnDate : route.departureDate;
  const itinerary = getFormatRoute(route, form.tripType);
  const travelers = getTravelers(form.passengers);

  // With skipToken this query never fetches; it only watches the entry that the request below
  // fills, and its data is undefined until then.
  const { data: held } = useQuery<Day[]>({ queryKey: heldKey(form, cabin, direction), queryFn: skipToken });
  const calendar = [-1, 0, 1].map((offset) => {
    // Days are matched as text, so this format has to be the one in which the service writes its
    // dates.
    const date = wallClock(selectedDay).add(offset, 'day').format('YYYY-MM-DD');
    return { date, known: held?.find((day) => day.date === date) };
  });

  const { isFetching } = useQuery({
    queryKey: ['sevenDayCalendar', itinerary, travelers, cabin],
    queryFn: async () => {
      const answer = await getSevenDayCalendar({ cabin, cityCode, itinerary, language, locale, travelers });
      // Setting replaces the whole entry and ignores undefined, so a direction absent from the
      // answer keeps the days it had. A request that throws writes neither.
      queryClient.setQueryData(heldKey(form, cabin, FlightType.OUTBOUND), answer.outbound);
      queryClient.setQueryData(heldKey(form, cabin, FlightType.INBOUND), answer.inbound);
      return answer;
    },
    enabled: itinerary !== '' && selectedDay !== '' && calendar.some(({ known }) => !known),
  });

  return { calendar, isLoading: isFetching, selectedDay };
}
