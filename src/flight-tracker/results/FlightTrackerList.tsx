/*
 * Shows the outcome of a search for one day, with the day's neighbours above it and a refresh in
 * the header and by pulling. The controller reads the flights' details from the shared collection
 * and the state of the search from the tracker's context, and repeats the search through
 * searchAgain. A refresh by hand reports through a toast, whereas coming back to the screen, to
 * the app or online renews the list without one. Listeners for these returns live as long as the
 * screen is mounted.
 */
import { focusManager, onlineManager } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useRef } from 'react';
import type { ScrollView } from 'react-native';
import styled from 'styled-components/native';
import { useAirports } from '@/core/cms/airports/useAirports';
import { useTranslate } from '@/core/copy/translate';
import { formatRefreshDate } from '@/core/dates/bookingLabels';
import { useNavigation, useRoute } from '@/core/navigation/navigation';
import { HORIZONTAL_PADDING } from '@/design-system/components/layout/grid';
import { CenteredIndicator } from '@/design-system/components/loaders/CenteredIndicator';
import { ScrollViewWithRefreshing } from '@/design-system/components/refresh/ScrollViewWithRefreshing';
import { TextBase } from '@/design-system/components/text/TextBase';
import { useRefreshToast } from '@/design-system/components/toasts/useRefreshToast';
import CustomIcon from '@/icons/CustomIcon';
import { flightNumberOf } from '@/reservation/model/LegUIModel';
import { FLIGHTTRACKER } from '@/telemetry/screens/boundaries';
import { TrackerBoundary } from '../crashes';
import { isSearchOut, useFlightTrackerContext } from '../FlightTrackerContext';
import { useCollection } from '../model/FlightTrackerCollectionUIModel';
import type { TrackerParams } from '../routes';
import { BODY, TrackerFrame } from '../TrackerFrame';
import { DateSelection } from './DateSelection';
import { FlightResultsList } from './FlightResultsList';
import { searchAgain } from './useDateSelectionController';

/** The flights that a search has found for one day. */
export function FlightTrackerList() {
  // What is left in search goes to the day pills: the collection, both searches and the loading
  // flags that block a press.
  const { errorData, handleFetch, isError, lastUpdated, refresh, title, ...search } =
    useFlightTrackerListController();
  const translateNow = useTranslate();
  const scroller = useRef<ScrollView>(null);

  return (
    <TrackerBoundary boundaryType={FLIGHTTRACKER.LIST} boundaryData={errorData}>
      <TrackerFrame
        customRight={{
          component: <CustomIcon name="SystemControlsRefresh16" />,
          accessibilityLabel: translateNow('CKI_FLIGHTSTATUS_REFRESH'),
          onPress: refresh,
        }}
      >
        <Head>
          <TextBase textType="title3" role="heading">
            {title}
          </TextBase>
          <DateSelection {...search} />
        </Head>
        <ScrollViewWithRefreshing ref={scroller} onRefresh={refresh} contentContainerStyle={LIST}>
          {search.isFetching ? (
            <CenteredIndicator />
          ) : (
            <FlightResultsList
              handleFetch={handleFetch}
              isError={isError}
              onNextDeparture={(y) => scroller.current?.scrollTo({ y, animated: false })}
            />
          )}
          {lastUpdated !== '' && (
            <TextBase
              copyID="TH_REFRESH_LAST_UPDATED"
              copyIDOptions={{ lastUpdated }}
              textType="caption1"
              fontColor="TextSeconday"
              align="center"
            />
          )}
        </ScrollViewWithRefreshing>
      </TrackerFrame>
    </TrackerBoundary>
  );
}

export function useFlightTrackerListController() {
  const navigation = useNavigation();
  const { params } = useRoute<TrackerParams, 'FlightTrackerList'>();
  const { data, isError, isFetching, retrieveFlightNumber, retrieveFlightRoute, ...state } =
    useFlightTrackerContext();
  const { city } = useAirports();
  const translateNow = useTranslate();
  const flightTrackerCollection = data();
  const { info, selectedDate } = useCollection(flightTrackerCollection);
  const searches = { flightTrackerCollection, retrieveFlightNumber, retrieveFlightRoute };
  const lastUpdated = formatRefreshDate(state.lastUpdated);

  // Marked as a refresh, unlike handleFetch below, which repeats the search as a plain one.
  const renew = () => searchAgain(searches, params, { isRefresh: true });
  const { closeToastNotifications, onRefreshBoardingPass } = useRefreshToast({
    lastUpdated,
    // The answer is moot for the toast when the search was outdated meanwhile or the traveller has
    // gone to another screen, so neither success nor failure is announced there.
    onRefresh: async () => {
      const { isError: error, isOutdated } = await renew();
      return { error, isMoot: isOutdated || !navigation.isFocused() };
    },
  });

  // Who comes back from a trip may have seen newer news there; who comes back to the app may do so hours later. What
  // could not be asked for without a connection is asked for with it.
  const onReturn = useEffectEvent(() => !isSearchOut() && renew());
  // An effect event, like onReturn: it sees the latest render's values, so the effect need not
  // subscribe again whenever they change.
  const onLeave = useEffectEvent(closeToastNotifications);
  useEffect(() => {
    // The first focus comes with opening the screen, whose search is already under way or done;
    // only a focus after a blur is a return.
    let hasLeft = false;
    // The screen stays mounted beneath others, so the app and connection listeners also ask
    // whether it is in front. Otherwise a hidden list would search too.
    const stops = [
      navigation.addListener('focus', () => hasLeft && onReturn()),
      focusManager.subscribe((isInFront) => isInFront && navigation.isFocused() && onReturn()),
      onlineManager.subscribe((isOnline) => isOnline && navigation.isFocused() && onReturn()),
      navigation.addListener('blur', () => {
        // Set on each blur and not reset, since every focus from then on is a return.
        hasLeft = true;
        onLeave();
      }),
    ];
    // Unmounting need not be preceded by a blur, so the toasts are closed here as well.
    return () => {
      for (const stop of stops) stop();
      onLeave();
    };
  }, [navigation]);

  // Falls back to the airport code while no city name is found, so the title does not show a gap.
  const cityOf = (code: string): string => city(code) || code;

  // With a flight number the title is airline code and number; if the params lack the code, trim
  // removes the space left in front. Without a number it names the two cities.
  return {
    ...searches,
    errorData: { ...info, selectedDate },
    isError,
    isFetching,
    isLoading: isFetching,
    lastUpdated,
    refresh: onRefreshBoardingPass,
    // The promise is dropped on purpose: the outcome reaches the screen through isError and
    // isFetching of the context.
    handleFetch: (): void => void searchAgain(searches, params),
    title: info.flightNumber
      ? `${params?.airlineCode ?? ''} ${flightNumberOf(info.flightNumber)}`.trim()
      : translateNow('CKI_FLIGHTSTATUS_FROM_TO', {
          from: cityOf(info.originAirport),
          to: cityOf(info.destinationAirport),
        }),
  };
}

/**
 * Made once, outside the component, so the scroll view gets the same style object on each render.
 * The head above already brings its own padding.
 */
const LIST = { ...BODY, paddingTop: 0 };

const Head = styled.View`
  gap: 12px;
  padding: 16px ${HORIZONTAL_PADDING}px;
`;
