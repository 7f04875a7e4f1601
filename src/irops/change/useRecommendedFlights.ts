/*
 * Drives the list of flights found for the wishes of a trip, and leaves it when that list no
 * longer holds. A search that succeeds prepares the filters, and only then is the screen ready.
 * One that fails raises a flag in the shared change state and goes back, where the form for the
 * wishes tells it. An outdated trip has its own message and holds back those for a failed search
 * or selection. The effects act only while the screen is focused, apart from preparing the filters
 * and hiding the toast.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { goBack } from '@/core/navigation/leaveScreen';
import { useNavigation } from '@/core/navigation/navigation';
import { routeLabel } from '@/core/text/signs';
import { useStayingToast } from '@/design-system/components/toasts/useStayingToast';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { useReservationFlow } from '@/reservation/data/useReservationFlow';
import { hasLostLegs } from '../exchange/affectedLegs';
import { usePnrDataViewModel } from '../exchange/usePnrDataViewModel';
import { useAlternatives } from '../filters/useAlternatives';
import { useFilters } from '../filters/useFilters';
import { showOutdatedTrip } from '../shell/showOutdatedTrip';
import { useTimeoutAfterFetching } from '../shell/useTimeoutAfterFetching';

export function useRecommendedFlights() {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const { currentFlight } = useFlightDetail();
  const {
    currentIropsPnr: exchange,
    currentVoluntaryChangeReservation: change,
    setSelectedVoluntaryChangePnr,
  } = useReservationFlow();
  const { filteredTrips, isRoundTrip, search, trips } = useAlternatives();
  const { filter, prepare, resetAll } = useFilters();
  const selectionError = useStayingToast();
  const [isReady, setIsReady] = useState(false);
  usePnrDataViewModel({ automaticFetch: true });

  const openFilter = useEffectEvent(() => {
    // Ten characters keep the day and drop any time after it. With a single wish the return day
    // stays undefined; with none the first falls back to an empty string.
    const [out, back] = change.flightsInfo.map(({ departureDate }) => departureDate.slice(0, 10));
    prepare({ options: trips.map(({ legs }) => legs), date: out ?? '', dateReturn: back });
    setIsReady(true);
  });
  // Runs when success is reached, not on every render: a refetch during which it stays true leaves
  // the filters as they are.
  useEffect(() => {
    if (search.isSuccess) openFilter();
  }, [search.isSuccess]);

  // Nothing that was found is about the trip as it is now.
  const isOutdated = hasLostLegs(currentFlight, exchange);
  // The flag is raised before going back, because the screen below looks for it when it regains
  // focus.
  const giveUp = useEffectEvent(() => {
    setSelectedVoluntaryChangePnr({ ...change, showErrorSearch: true });
    goBack(navigation);
  });
  // An earlier list of flights may still lie below this one, and reads the same search: it keeps still.
  const hasFailed = isFocused && search.isError && !search.isFetching && !isOutdated;
  useEffect(() => {
    if (hasFailed) giveUp();
  }, [hasFailed]);

  // A logout in another window ends the exchange: its flights are searched for anew from the trip.
  const hasEnded = isFocused && isReady && exchange.reservationCode === '';
  const searchAnew = useEffectEvent(() => goBack(navigation));
  // An empty reservation code counts as the end only once the flights have been ready; before that
  // it leads nowhere.
  useEffect(() => {
    if (hasEnded) searchAnew();
  }, [hasEnded]);

  const tellOutdated = useEffectEvent(() => showOutdatedTrip(currentFlight, navigation));
  useEffect(() => {
    if (isOutdated && isFocused) tellOutdated();
  }, [isOutdated, isFocused]);

  // Lowering the flag makes the effect run again, but that run neither shows nor hides, so the
  // toast stays until focus is lost or the trip is outdated.
  const showSelectionError = useEffectEvent(() => {
    selectionError.show({ text2: 'IROPS_FLIGHT_SELECTION_RETRY' });
    setSelectedVoluntaryChangePnr({ ...change, showErrorSelectFlight: false });
  });
  useEffect(() => {
    if (!isFocused || isOutdated) selectionError.hide();
    else if (change.showErrorSelectFlight) showSelectionError();
  }, [isFocused, isOutdated, change.showErrorSelectFlight, selectionError.hide]);

  const { showTrackPrices } = useStorefront();
  // The first wish names the route for the whole search. Without one, route is undefined and no
  // prices are offered for tracking.
  const [wish] = change.flightsInfo;
  return {
    changeSearch: (): void => goBack(navigation),
    filter,
    flights: filteredTrips,
    hasOptions: trips.length > 0,
    isReady: isReady && !isOutdated,
    isRoundTrip,
    resetFilters: resetAll,
    /** "MEX – CUN", as the traveller has asked for it. */
    route: wish && routeLabel(wish.departure, wish.arrival),
    tracked: showTrackPrices &&
      wish && {
        arrival: wish.arrival,
        departure: wish.departure,
        days: change.flightsInfo.map(({ departureDate }) => departureDate.slice(0, 10)),
      },
    ...useTimeoutAfterFetching({ isFetching: !isReady }),
  };
}
