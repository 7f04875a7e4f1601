/*
 * Gathers everything the map screen shows and does into one object. The flight selected in the
 * shared collection seeds `tracked`, a query keeps a live `record` of it, and the names, places,
 * reason and share data are derived from that record on each render. Handlers don't edit the
 * record: following the aircraft's previous flight replaces `tracked`, which starts a new query
 * and so changes the whole screen. Going back may repeat the search that led here, depending on
 * the route's parameters.
 */
import { useIsFocused } from '@react-navigation/native';
import { useQuery } from '@tanstack/react-query';
import { useRef, useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { LIFETIMES } from '@/core/cache/lifetimes';
import { useAirports } from '@/core/cms/airports/useAirports';
import { useTranslate } from '@/core/copy/translate';
import { useLanguageCode } from '@/core/copy/useLanguageCode';
import { formatDateToQueryString } from '@/core/dates/requestDates';
import { dateWithin } from '@/core/dates/tripLabels';
import { MoreScreens } from '@/core/navigation/moreScreens';
import { useNavigation, useRoute } from '@/core/navigation/navigation';
import { FLIGHT_STATUS } from '@/core/reservation/flightStatus';
import { useToast } from '@/design-system/components/toasts/useToast';
import { useTheme } from '@/design-system/theme/GlobalThemeContext';
import type { MoreParams } from '@/more/routes';
import { carrierName } from '@/pickers/carriers/operatingCarriersList';
import { useOperatingCarrierViewModel } from '@/pickers/carriers/useOperatingCarrierViewModel';
import { getMapNativeCopies } from '@/pickers/scan/getMapNativeCopies';
import { showDialog } from '@/platform/dialog';
import { openAddress } from '@/platform/links';
import { FlightTrackerUIModel } from '@/reservation/data/status/FlightTrackerUIModel';
import { flightNumberOf } from '@/reservation/model/LegUIModel';
import { flightTrackerLink, ShareManager } from '@/reservation/share/ShareManager';
import { shareEvent } from '@/telemetry/analytics/share';
import { Events, Funnels, SubFunnels } from '@/telemetry/analytics/vocabulary';
import { useFlightTrackerContext } from '../FlightTrackerContext';
import { named } from '../model/FlightTrackerCollectionUIModel';
import type { FlightStatusRecord } from '../model/flightRecords';
import { useWatchAction } from '../results/useWatchList';
import type { NumberQuery, TrackerParams } from '../routes';
import { findAgain, queryOf } from '../services/findFlights';
import { GENERIC_AIRPLANE, useAircraftTypes } from './useAircraftTypes';
import { REASON_STATUS, useIropsViewModel } from './useIropsViewModel';

const TOAST_SECONDS = 3;
/** Points above a toast, on a device without a notch. */
const TOP_MARGIN = 35;

/**
 * A status not listed gives undefined, which `useIropsViewModel` turns into an empty status. Its
 * query then stays disabled and the reason is blank.
 */
const REASONS: Partial<Record<string, string>> = {
  [FLIGHT_STATUS.CANCELLED]: REASON_STATUS.CANCELLED,
  [FLIGHT_STATUS.DELAYED]: REASON_STATUS.DELAYED,
};

/** The flight, asked for again every minute for as long as somebody looks at it. */
function useLiveFlight(flight: FlightStatusRecord) {
  const isFocused = useIsFocused();
  // The selected record is shown at once and its `lastUpdated` counts as the time of fetching: one
  // 20 seconds old is left alone at first, one 90 seconds old is renewed immediately. A missing or
  // unreadable time becomes 1, just after the epoch, and so is always stale. The key uses the
  // record passed in, not the fetched one, so it stays the same across refetches. Losing focus
  // disables the query and with it the interval.
  const { data, isError } = useQuery({
    queryKey: ['flightTracker', flight.segmentCode, flight.lastUpdated],
    // A query function must not resolve to undefined, so a flight that is not found falls back to
    // the record the query began with. A rejected request sets `isError` instead.
    queryFn: async () => (await findAgain(flight)) ?? flight,
    initialData: flight,
    initialDataUpdatedAt: Date.parse(flight.lastUpdated ?? '') || 1,
    staleTime: LIFETIMES.aMinute,
    gcTime: 0,
    refetchInterval: LIFETIMES.aMinute,
    refetchOnWindowFocus: true,
    refetchOnReconnect: true,
    enabled: isFocused,
  });
  // A failed refetch keeps the earlier data, so an error here means that the record shown may be
  // out of date, not that there is none.
  return { record: data, isStale: isError };
}

/** The ways out of the map. */
function useWayBack() {
  const navigation = useNavigation<TrackerParams>();
  const { params } = useRoute<TrackerParams, 'FlightTrackerMap'>();
  const { retrieveFlightNumber, retrieveFlightRoute } = useFlightTrackerContext();
  const {
    airlineCode,
    departureDate = '',
    flight = '',
    formParams,
    numResults,
    searchByNumber,
  } = params ?? {};

  // Repeats the search by number or by route, whichever the parameters describe; with neither it
  // does nothing.
  const retrieveFlight = (): void => {
    const options = { isRefresh: true };
    if (searchByNumber) {
      retrieveFlightNumber({ airlineCode, departureDate, flight }, options);
    } else if (formParams) {
      // Renamed to `day` because the outer `departureDate` belongs to the search by number.
      const { departureDate: day = '', destination = '', origin = '' } = formParams;
      retrieveFlightRoute(
        { airlineCode: formParams.airlineCode, departureDate: day, destination, origin },
        options,
      );
    }
  };

  return (): void => {
    // A number search with a single result returns straight to the form and repeats nothing.
    if (!formParams && searchByNumber && numResults === 1) {
      navigation.popTo('FlightTrackerFormScreen', { action: '' });
      return;
    }
    // The search is not awaited, so the screen closes at once while the results are renewed.
    // Coming from the watch list there is no search to repeat.
    if (!formParams?.isWatchList) retrieveFlight();
    navigation.goBack();
  };
}

export function useFlightTrackerMapController() {
  const navigation = useNavigation<MoreParams>();
  const { data, isFetching, retrieveFlightNumber } = useFlightTrackerContext();
  const { currentThemeString } = useTheme();
  const { addToast } = useToast();
  const { top } = useSafeAreaInsets();
  const translateNow = useTranslate();
  const languageCode = useLanguageCode();
  const { city, location } = useAirports();
  const { AIRCRAFT_TYPES } = useAircraftTypes();
  const carriers = useOperatingCarrierViewModel();

  // Read once, when the screen mounts; a later selection in the collection does not change it. The
  // empty segment code spares the rest of the hook a check for a missing flight.
  const [tracked, setTracked] = useState<FlightStatusRecord>(
    () => data().getSelectedData() ?? { segmentCode: '' },
  );
  const [isLoadingTrackedFlight, setIsLoadingTrackedFlight] = useState(false);
  // A ref beside the state because it changes at once: a second press before the next render would
  // still see the old state and start a second request.
  const isTracking = useRef(false);
  const { isStale, record } = useLiveFlight(tracked);
  const flight = new FlightTrackerUIModel(record);
  const { isWatched, toggle } = useWatchAction(record);
  const { iropInfo, isLoadingIrops } = useIropsViewModel(languageCode, REASONS[flight.status]);
  // Undefined for a type code that is not in the table; the code itself then serves as the name
  // and the generic picture is used.
  const aircraft = AIRCRAFT_TYPES[flight.aircraftType];

  // An airport without a known city shows its code instead. The location may be undefined, and
  // `RouteMap` then shows its notice.
  const endOf = (code: string) => ({ code, city: city(code) || code, location: location(code) });
  const [origin, destination] = [endOf(flight.departureAirport), endOf(flight.arrivalAirport)];
  const shareFlightInfo = {
    airlineCode: flight.operatingCarrier,
    flightnumber: flightNumberOf(flight.operatingFlightCode),
    date: dateWithin(flight.estimatedDepartureTime),
    dateLink: queryOf(record).departureDate,
    origen: origin.city,
    destination: destination.city,
    languageCode,
  };

  // Takes only the first match. An empty answer gives undefined `data`, so callers have to check
  // it separately from `isError`.
  const getDataFromRefetch = async (wanted: Partial<NumberQuery>) => {
    const { airlineCode = '', flight: number = '', departureDate = '' } = wanted;
    const query = { airlineCode, departureDate: formatDateToQueryString(departureDate), flight: number };
    const { data: found, isError } = await retrieveFlightNumber(query, { isAside: true });
    return { data: found[0], isError };
  };

  // The toast stays below the notch: a top inset of 47 is used as it is, while an inset of 0 gives
  // way to 35.
  const showToastMessage = (isAdded: boolean): void => {
    addToast({
      text2: isAdded ? 'CKI_FLIGHTSTATUS_WATCHLIST_ADDED' : 'CKI_FLIGHTSTATUS_WATCHLIST_REMOVED',
      visibilityTime: TOAST_SECONDS,
      iconType: 'notification',
      isLeftIconCentered: true,
      customContainerMarginTop: top || TOP_MARGIN,
    });
  };

  // `useWayBack()` is a hook called inside this object, so nothing above may return early.
  return {
    currentThemeString,
    flyInfo: {
      record: named(record),
      origin,
      destination,
      aircraftName: aircraft?.name ?? flight.aircraftType,
      carrierName: carrierName(carriers.operatingCarriersList, flight.operatingCarrier),
      delayReason: iropInfo,
      isStale,
      isWatched,
      canBeWatched: toggle !== undefined,
    },
    imageObjects: { aircraft: aircraft?.picture ?? GENERIC_AIRPLANE },
    mapNativeCopies: getMapNativeCopies(languageCode),
    shareFlightInfo,
    isFetching,
    isLoading: isFetching,
    // Only the first time: after a failure each card asks again, and the built-in list serves meanwhile.
    isOperatingCarrierFetching: carriers.isFetching && !carriers.isFetched,
    isIropsFetching: isLoadingIrops,
    isLoadingTrackedFlight,
    handleOnBackButtonPress: useWayBack(),
    handleOnLinkPress: (): void => void openAddress(flightTrackerLink(shareFlightInfo)),
    handleNotificationButtonPress: (): void => navigation.navigate(MoreScreens.NOTIFICATION_PREFERENCES),
    // The event is sent before the outcome is known, so it counts attempts. Only a copied or
    // failed share gets a toast; other outcomes pass silently.
    handleOnShareButtonPress: async (shared: typeof shareFlightInfo): Promise<void> => {
      shareEvent(Events.SHARE_GENERAL, Funnels.FST, SubFunnels.FLIGHT_STATUS);
      const outcome = await ShareManager.shareTextBP(ShareManager.textShareFlightTracker(shared));
      if (outcome === 'copied') addToast({ text2: 'CKI_FLIGHTSTATUS_TEXT_COPIED', iconType: 'copy' });
      if (outcome === 'failed') addToast({ text2: 'TH_CLIPBOARD_REFUSED', type: 'error', iconType: 'alert' });
    },
    // `isWatched` is the value from this render and calling `toggle` does not change it here, so
    // its opposite is the new state: true before the press announces a removal.
    handleOnWatchListButtonPress: (): void => {
      toggle?.();
      showToastMessage(!isWatched);
    },
    // Moves the screen to the flight that the aircraft makes before this one. Without a previous
    // leg it ends with a dialog before the ref is set, so the button stays usable.
    handleTrackButtonPress: async (): Promise<void> => {
      const previous = flight.aircraftPreviousFlightLeg;
      const notTracked = translateNow('CKI_FLIGHTSTATUS_FLIGHT_NO_TRACKED');
      if (!previous) return showDialog({ title: notTracked });
      if (isTracking.current) return;
      isTracking.current = true;
      setIsLoadingTrackedFlight(true);
      const { data: found, isError } = await getDataFromRefetch({
        airlineCode: previous.operatingCarrier,
        flight: previous.operatingFlightCode,
        departureDate: previous.scheduledArrival?.local,
      });
      if (isError) showDialog({ title: translateNow('CKI_FLIGHTSTATUS_WE_ARE_SORRY'), message: notTracked });
      // A new `tracked` changes the query key, so record, route, names and reason all follow. With
      // nothing found the current flight stays.
      if (found) setTracked(found);
      setIsLoadingTrackedFlight(false);
      isTracking.current = false;
    },
  };
}

/**
 * Derived from the hook, so a change to the returned object reaches the users of this type without
 * a second edit.
 */
export type MapController = ReturnType<typeof useFlightTrackerMapController>;
