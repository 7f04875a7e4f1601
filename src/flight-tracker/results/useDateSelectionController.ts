/*
 * Works out the three day pills around the selected date and repeats the last search when another
 * day is pressed. The selected day lives in the shared collection, and the search reads it from
 * there, so it must be set before searching. The same repeat serves refreshing and retrying, which
 * leave the day as it is.
 */
import type { Copy } from '@/core/copy/translate';
import { useLanguageCode } from '@/core/copy/useLanguageCode';
import { formatRegular } from '@/core/dates/bookingLabels';
import { isBeforeDateTimeByDays, isBeforeMaxDays } from '@/core/dates/calendar';
import { useMinute } from '@/core/dates/useMinute';
import { useNavigation, useRoute } from '@/core/navigation/navigation';
import { formatedDateByLanguage } from '@/core/text/text';
import type { FlightTrackerViewModel } from '../FlightTrackerContext';
import { useFlightTrackerContext } from '../FlightTrackerContext';
import type { FlightTrackerCollectionUIModel } from '../model/FlightTrackerCollectionUIModel';
import { useCollection } from '../model/FlightTrackerCollectionUIModel';
import { dayAfter } from '../model/searchableDays';
import type { FlightQuery, TrackerParams } from '../routes';

export interface DayPill {
  /**
   * Compared as text with the selected date, so both must be written alike, as YYYY-MM-DD.
   */
  value: string;
  label: string;
  selected: boolean;
  disabled: boolean;
  title?: Copy;
}

interface Searches extends Pick<FlightTrackerViewModel, 'retrieveFlightNumber' | 'retrieveFlightRoute'> {
  flightTrackerCollection: FlightTrackerCollectionUIModel;
}

export interface DateSelectionProps extends Searches {
  isFetching: boolean;
  isLoading: boolean;
}

/** Runs the last search again, for the selected day. */
export function searchAgain(
  searches: Searches,
  params: FlightQuery | undefined,
  options?: { isRefresh: boolean },
) {
  const { flightTrackerCollection: collection } = searches;
  const { destinationAirport, flightNumber, originAirport } = collection.getFlightInfo();
  // The day comes from the collection, because the route's params may still hold an older one. For
  // the airports the params win, and the collection's fill in when they are missing or empty.
  const query = {
    airlineCode: params?.airlineCode,
    departureDate: collection.selectedDate,
    destination: params?.destination || destinationAirport,
    origin: params?.origin || originAirport,
    timeZoneId: params?.timeZoneId,
  };
  // A known flight number means that the last search was by number; otherwise the route is
  // searched.
  return flightNumber
    ? searches.retrieveFlightNumber({ ...query, flight: flightNumber }, options)
    : searches.retrieveFlightRoute(query, options);
}

export function useDateSelectionController(props: DateSelectionProps) {
  const navigation = useNavigation<TrackerParams, 'FlightTrackerList'>();
  const { params } = useRoute<TrackerParams, 'FlightTrackerList'>();
  const { selectedDate } = useCollection(props.flightTrackerCollection);
  const language = useLanguageCode();
  const now = useMinute();

  const pill = (value: string, disabled: boolean): DayPill => ({
    value,
    label: formatedDateByLanguage(formatRegular(value), language),
    selected: value === selectedDate,
    disabled,
  });

  return {
    disableHandle: props.isFetching || props.isLoading,
    // For 2027-03-04 the pills are 03-03, 03-04 and 03-05. The outer two are disabled outside the
    // searchable days, judged by a clock that moves on while the screen is open; the middle one
    // stays enabled.
    getPreviousNextDates: (): DayPill[] => {
      const [previous, next] = [dayAfter(selectedDate, -1), dayAfter(selectedDate, 1)];
      return [
        pill(previous, isBeforeDateTimeByDays(now, previous)),
        pill(selectedDate, false),
        pill(next, !isBeforeMaxDays(now, next)),
      ];
    },
    handleSelectedDate: (departureDate: string): void => {
      // Keeps the route in step with the pill. Without params there is nothing to correct, and the
      // search below does not read this date.
      if (params) navigation.setParams({ departureDate });
      // Must come before searchAgain, which takes its departure date from the collection; the
      // other way round it would search the old day.
      props.flightTrackerCollection.setSelectedDate(departureDate);
      searchAgain(props, params);
    },
  };
}

/** The days around the selected one, and the press on one, for a component that is not handed the tracker's state. */
// Kept, though nothing uses it yet.
export function useFlightTrackerDepartureDateController() {
  const viewModel = useFlightTrackerContext();
  const { getPreviousNextDates, handleSelectedDate } = useDateSelectionController({
    ...viewModel,
    flightTrackerCollection: viewModel.data(),
    isLoading: false,
  });
  // disableHandle is not handed out, so a caller has to hold back presses itself while
  // isFetchingList is true.
  return { getPreviousNextDates, handleSelectedDate, isFetchingList: viewModel.isFetching };
}
