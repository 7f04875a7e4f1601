/*
 * Sets up the two screens of a trip's seats, the list of flights and the seat map, and records a
 * view when one of them comes to the front. The route parameter `isIrops` decides three things:
 * which flow changes the seats, which storefront switch picks the map's design, and which event is
 * recorded. The exchange flow comes in as a prop and is handed through to the map's screen.
 */
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { createStack } from '@/core/navigation/createStack';
import { MANAGE_SEATS_STACK_ID, ManageSeatsScreens } from '@/core/navigation/routes';
import { CustomHeader } from '@/design-system/components/header/CustomHeader';
import { HeaderTitle } from '@/design-system/components/header/HeaderTitle';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { getBoundaryNameFromScreen } from '@/telemetry/screens/boundaries';
import { succesRateViewCustomEvent } from '@/telemetry/screens/view';
import { succesRateViewCustomEvent as recordIropsView } from '@/telemetry/trips/seatEvents';
import type { ManageSeatsParams, SeatMapParams } from '../routes';
import { SeatmapView } from '../screen/SeatmapView';
import type { SeatFlowComponent } from '../screen/seatFlow';
import { TripSeatFlow } from '../screen/trip/TripSeatFlow';
import { SeatmapView as SectionListView } from '../section-list/SeatmapView';
import { ManageSeatWithBoundary } from './ManageSeatView';

const Stack = createStack<ManageSeatsParams>();

/**
 * Made once for the module, so each drawing of the header reuses the same element.
 */
const title = <HeaderTitle title="TH_MANAGESEATS_MANAGE_SEATS_TITLE" />;

const header = () => <CustomHeader setHeaderColorWithTheme customHeaderTitle={{ component: title }} />;

interface ManageSeatsStackProps {
  /** Serves the seat map when it is opened with `isIrops`: the trip's own flow would change the seats of the old flight. */
  ExchangeFlow: SeatFlowComponent;
}

/**
 * Flow and design are chosen separately, so either design can run with either flow. With `isIrops`
 * set and `newSeatmapIropsOn` off, for example, the section list runs with `ExchangeFlow`,
 * whatever `newSeatmapOn` says.
 */
function SeatMapScreen({ ExchangeFlow, isIrops }: ManageSeatsStackProps & { isIrops?: boolean }) {
  const { newSeatmapIropsOn, newSeatmapOn } = useStorefront();
  const Flow = isIrops ? ExchangeFlow : TripSeatFlow;
  const isDrawn = isIrops ? newSeatmapIropsOn : newSeatmapOn;
  return isDrawn ? <SeatmapView Flow={Flow} /> : <SectionListView Flow={Flow} isIrops={isIrops} />;
}

/** The seats of a booked trip: the list of its flights, and the seat map. */
export function ManageSeatsStack({ ExchangeFlow }: ManageSeatsStackProps) {
  // Read here because the recorded views carry the reservation along.
  const { currentFlight } = useFlightDetail();
  return (
    <Stack.Navigator
      id={MANAGE_SEATS_STACK_ID}
      screenOptions={{
        animation: 'slide_from_right',
        gestureEnabled: false,
        title: 'TH_MANAGESEATS_MANAGE_SEATS_TITLE',
      }}
      screenListeners={({ route }) => ({
        // The listeners are set for each screen, so a change of state reaches those underneath as
        // well. With the list at index 0 and the map at index 1 in front, the list's listener
        // returns at the key check and only the map is recorded.
        state: ({ data: { state } }) => {
          if (state.routes[state.index]?.key !== route.key) return;
          // The list can be opened without parameters; the empty object then leaves `isIrops`
          // undefined, which counts as an ordinary trip.
          const { isIrops } = (route.params ?? {}) as SeatMapParams;
          const view = { boundaryType: getBoundaryNameFromScreen(route.name, isIrops), currentFlight };
          if (isIrops) recordIropsView(view);
          else succesRateViewCustomEvent(view);
        },
      })}
    >
      <Stack.Screen
        name={ManageSeatsScreens.MANAGE_SEATS_SCREEN}
        component={ManageSeatWithBoundary}
        options={{ header }}
      />
      <Stack.Screen
        name={ManageSeatsScreens.SEAT_MAP}
        options={{ headerShown: false, title: 'TH_SEATMAP_INFO_TITLE' }}
      >
        {({ route }) => <SeatMapScreen ExchangeFlow={ExchangeFlow} isIrops={route.params?.isIrops} />}
      </Stack.Screen>
    </Stack.Navigator>
  );
}
