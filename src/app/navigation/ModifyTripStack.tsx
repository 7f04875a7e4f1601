/*
 * Registers the screens for a change the traveller asks for: the search, recommended flights,
 * filters, summary and confirmation, with contact beside them. The whole navigator sits inside
 * `TimerProvider`, so its screens share one provider, which lives as long as the stack. The
 * summary comes through `loadSummary`, which `FetchAhead` and the summary's `LazyScreen` both use.
 * Filters, confirmation and contact are the same components that the disruption stack registers.
 */
import { createStack } from '@/core/navigation/createStack';
import { MODIFY_TRIP_STACK_ID, ModifyTripScreens } from '@/core/navigation/iropsScreens';
import type { LoadComponent } from '@/core/navigation/registry';
import { FetchAhead, LazyScreen } from '@/design-system/components/screens/LazyScreen';
import { ModifyTrip } from '@/irops/change/ModifyTrip';
import { RecommendedFlights } from '@/irops/change/RecommendedFlights';
import { Confirmation } from '@/irops/confirmation/Confirmation';
import { TimerProvider } from '@/irops/exchange/TimerProvider';
import { FilterIrops } from '@/irops/filters/FilterIrops';
import type { ModifyTripParams } from '@/irops/routes';
import { ContactView } from '@/more/contact/ContactView';
import { IROPS } from '@/telemetry/screens/boundaries';
import { ReravoZozSliderButtonsComponents } from '@/trips/manage/ReravoZozSliderButtonsComponents';

/**
 * Must stay outside the component: a navigator type made anew on each render would remount the
 * stack and drop its history.
 */
const Stack = createStack<ModifyTripParams>();

/** It brings the code of payments; the search before it opens without that. */
const loadSummary: LoadComponent = async () => ({
  default: (await import('@/irops/change/FlightSummaryVoluntaryChanges')).FlightSummaryVoluntaryChanges,
});

/** Changing a trip because the traveller wants to. */
export default function ModifyTripStack() {
  // `TimerProvider` has to stay above the navigator. Placed within one screen, it would be out of
  // reach of the others and would unmount with that screen. `MODIFY_TRIP_SCREEN` comes first and
  // no `initialRouteName` is given, so it is the default start. `Confirmation` is rendered by a
  // function in order to add `manage` to the usual screen props.
  return (
    <TimerProvider>
      <FetchAhead load={loadSummary} />
      <Stack.Navigator
        id={MODIFY_TRIP_STACK_ID}
        screenOptions={{ animation: 'slide_from_right', headerShown: false }}
      >
        <Stack.Screen
          name={ModifyTripScreens.MODIFY_TRIP_SCREEN}
          options={{ title: 'TH_RERAVOZOZ_MODIFY_TRIP' }}
          component={ModifyTrip}
        />
        <Stack.Screen
          name={ModifyTripScreens.RECOMMENDED_FLIGHT_SCREEN}
          options={{ title: 'IROPS_TRIP_SELECTION_HEADER_GENERAL' }}
          component={RecommendedFlights}
        />
        <Stack.Screen
          name={ModifyTripScreens.FILTER_IROPS}
          options={{ title: 'IROPS_FILTER_SCREEN_TITLE' }}
          component={FilterIrops}
        />
        <Stack.Screen
          name={ModifyTripScreens.FLIGHT_SUMMARY_VOLUNTARY_CHANGES}
          options={{ title: 'IROPS_FLIGHTSUMMARY_TITLE' }}
        >
          {() => <LazyScreen load={loadSummary} />}
        </Stack.Screen>
        <Stack.Screen
          name={ModifyTripScreens.CONFIRMATION_MODIFY_TRIP}
          options={{ title: 'TH_CONFIRMATION_TITLE' }}
        >
          {(props) => (
            <Confirmation
              {...props}
              manage={<ReravoZozSliderButtonsComponents screen={IROPS.CONFIRMATION} />}
            />
          )}
        </Stack.Screen>
        <Stack.Screen
          name={ModifyTripScreens.CONTACT}
          options={{ title: 'ZQR_MENU_MORE_CONTACTZENQORA' }}
          component={ContactView}
        />
      </Stack.Navigator>
    </TimerProvider>
  );
}
