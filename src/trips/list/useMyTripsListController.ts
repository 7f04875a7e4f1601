/*
 * Prepares what the list of trips shows: upcoming and past trips, the chosen tab, and a trip that
 * was just added. Route parameters drive much of it: an added trip picks the tab in which it lies,
 * and a link is followed once the trips have loaded.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useMinute } from '@/core/dates/useMinute';
import { useNavigation, useRoute } from '@/core/navigation/navigation';
import { useNavigationApp } from '@/core/navigation/useNavigationApp';
import { useAllFlightsViewModel } from '@/reservation/data/AllFlightsProvider';
import { refreshBrokenItineraries } from '@/reservation/data/refreshBrokenItineraries';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import type { MyTripsListParams, MyTripsParams } from '../routes';
import { useDeepLink } from './deep-links/useDeepLink';

/** Which trips are over changes by the clock alone, so each minute asks anew. */
const splitTrips = (trips: readonly FlightDetail[], now: number) => ({
  active: trips.filter((trip) => !trip.isPastReservation(now)),
  past: trips.filter((trip) => trip.isPastReservation(now)),
});

export function useMyTripsListController() {
  const navigation = useNavigation<MyTripsParams, 'MyTripsList'>();
  const { navigateToAddTrip } = useNavigationApp();
  const { params } = useRoute<MyTripsParams, 'MyTripsList'>();
  const { top } = useSafeAreaInsets();
  const { allFlights, hasLoaded } = useAllFlightsViewModel();
  const { active, past } = splitTrips(allFlights, useMinute());
  const [isActiveTrips, setIsActiveTrips] = useState(true);

  useFocusEffect(refreshBrokenItineraries);

  const [seen, setSeen] = useState<MyTripsListParams>();
  // Compared by identity, so adding the same trip again through new parameters counts as new.
  const addedTrip = (params !== seen && params?.addedTrip) || '';
  const onAddedTripShown = (): void => setSeen(params);
  // False as long as the trip has not arrived, so the active tab shows first; if it then turns up
  // among the past ones, the effect below runs again and switches over.
  const isPastTripAdded = past.some(({ reservationCode }) => reservationCode === addedTrip);
  useEffect(() => {
    if (addedTrip) setIsActiveTrips(!isPastTripAdded);
  }, [addedTrip, isPastTripAdded]);

  const { checkDeepLink } = useDeepLink(allFlights, addedTrip);
  // A link may arrive before the trips that it is about.
  const follow = useEffectEvent((link: MyTripsListParams) => {
    // Without this the same link would be followed again at the next change of the parameters. The
    // link passed in is the earlier object and keeps its values.
    navigation.setParams({ action: undefined, lastName: undefined, pnr: undefined });
    checkDeepLink(link);
  });
  useEffect(() => {
    // Before loading, a trip that the app holds would look missing, and the traveller would be
    // asked to add it.
    if (hasLoaded && params?.action) follow(params);
  }, [hasLoaded, params]);

  return {
    /** Empty again once the traveller has seen the trip: the list stays where they leave it. */
    addedTrip,
    allFlights: active,
    allPastFlights: past,
    hasActiveTrips: active.length > 0,
    hasLoaded,
    hasPastTrips: past.length > 0,
    isActiveTrips,
    isPastTrips: !isActiveTrips,
    onAddedTripShown,
    onPressTrips: (isActive: boolean): void => {
      // Marks the added trip as seen first, so that its effect cannot overrule the tab just
      // chosen.
      onAddedTripShown();
      setIsActiveTrips(isActive);
    },
    openAddTrip: (): void => navigateToAddTrip(),
    top,
  };
}
