/*
 * Shows the map of the selected flight, or a loading indicator in its place while something it
 * needs is still on its way. The controller hook supplies all state and handlers, and this
 * component only hands them on as props. Both branches sit inside one boundary and use the same
 * back handler, so the user can leave while loading.
 */
import { CenteredIndicator } from '@/design-system/components/loaders/CenteredIndicator';
import { FLIGHTTRACKER } from '@/telemetry/screens/boundaries';
import { TrackerBoundary } from '../crashes';
import { TrackerFrame } from '../TrackerFrame';
import { FlightTrackerMapView } from './FlightTrackerMapView';
import { useFlightTrackerMapController } from './useFlightTrackerMapController';

/** One flight on the map, with all that is known of it. */
export function FlightTrackerMapscreen() {
  const map = useFlightTrackerMapController();
  // The refetch inside `useLiveFlight` has no flag here, so the map stays mounted while the record
  // is renewed in the background.
  const isWaiting =
    map.isFetching ||
    map.isLoading ||
    map.isOperatingCarrierFetching ||
    map.isIropsFetching ||
    map.isLoadingTrackedFlight;

  return (
    <TrackerBoundary boundaryType={FLIGHTTRACKER.MAP_DETAIL} boundaryData={{ flyInfo: map.flyInfo.record }}>
      {isWaiting ? (
        <TrackerFrame title="CKI_FLIGHTSTATUS_FLIGHT_DETAILS" customGoBack={map.handleOnBackButtonPress}>
          <CenteredIndicator />
        </TrackerFrame>
      ) : (
        <FlightTrackerMapView
          assets={map.imageObjects}
          currentTheme={map.currentThemeString}
          flightDetails={map.flyInfo}
          resource={map.mapNativeCopies}
          shareFlightInfo={map.shareFlightInfo}
          onBackButtonPress={map.handleOnBackButtonPress}
          onLinkPress={map.handleOnLinkPress}
          onNotificationsButtonPress={map.handleNotificationButtonPress}
          onShareButtonPress={map.handleOnShareButtonPress}
          onTrackButtonPress={map.handleTrackButtonPress}
          onWatchlistButtonPress={map.handleOnWatchListButtonPress}
        />
      )}
    </TrackerBoundary>
  );
}
