/*
 * Sets up the flight tracker as a stack of three screens: the search form, the results and the
 * map. The provider sits around the navigator, so the screens share one search state and keep it
 * while the traveller moves between them. The error boundary encloses both, so a render error in
 * the provider is caught as well as one in a screen.
 */
import { createStack } from '@/core/navigation/createStack';
import { ErrorBoundary } from '@/design-system/components/errors/ErrorBoundary';
import { FLIGHTTRACKER } from '@/telemetry/screens/boundaries';
import { Crash, flightTrackerCustomEvent } from './crashes';
import { FlightTrackerProvider } from './FlightTrackerContext';
import { FlightTrackerMapscreen } from './map/FlightTrackerMapscreen';
import { FlightTrackerList } from './results/FlightTrackerList';
import type { TrackerParams } from './routes';
import { FlightTrackerFormScreen } from './search/FlightTrackerFormScreen';

const Stack = createStack<TrackerParams>();

/**
 * Tags the error with the tracker's boundary type before passing it on, so the report names the
 * part of the app where it was caught.
 */
const report = (error: Error, stack: string) =>
  flightTrackerCustomEvent(error, stack, { boundaryType: FLIGHTTRACKER.APP });

/** The flight tracker: its search, the results, and one flight on the map. */
export default function App() {
  return (
    <ErrorBoundary FallbackComponent={Crash} onError={report}>
      <FlightTrackerProvider>
        <Stack.Navigator
          screenOptions={{
            headerShown: false,
            animation: 'slide_from_right',
            title: 'ZQR_MENU_MORE_FLIGHTSTATUS',
          }}
        >
          <Stack.Screen name="FlightTrackerFormScreen" component={FlightTrackerFormScreen} />
          <Stack.Screen name="FlightTrackerList" component={FlightTrackerList} />
          <Stack.Screen
            name="FlightTrackerMap"
            component={FlightTrackerMapscreen}
            options={{ title: 'CKI_FLIGHTSTATUS_FLIGHT_DETAILS' }}
          />
        </Stack.Navigator>
      </FlightTrackerProvider>
    </ErrorBoundary>
  );
}
