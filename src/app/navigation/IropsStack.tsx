/*
 * Registers the screens offered after a disruption, from the best match through other flights,
 * filters and summary to the confirmation, along with the refund screens, the policy and contact.
 * Most bodies are imported with the stack; only the flight summary sits behind a dynamic import.
 * `loadSummary` is handed both to `FetchAhead`, mounted with the stack, and to the `LazyScreen` of
 * the summary route, so both ask for the same module. Titles are copy keys, not finished text.
 */
import { createStack } from '@/core/navigation/createStack';
import { IROPS_STACK_ID, IropsScreens } from '@/core/navigation/iropsScreens';
import type { LoadComponent } from '@/core/navigation/registry';
import { FetchAhead, LazyScreen } from '@/design-system/components/screens/LazyScreen';
import { BestMatch } from '@/irops/alternatives/BestMatch';
import { Confirmation } from '@/irops/confirmation/Confirmation';
import { FlexibilityPolicy } from '@/irops/confirmation/FlexibilityPolicy';
import { AlternativeFlights } from '@/irops/days/AlternativeFlights';
import { FilterIrops } from '@/irops/filters/FilterIrops';
import { CompensationSuccess } from '@/irops/refund/CompensationSuccess';
import { RefundOptions } from '@/irops/refund/RefundOptions';
import { TicketsToRefund } from '@/irops/refund/TicketsToRefund';
import type { IropsParams } from '@/irops/routes';
import { ContactView } from '@/more/contact/ContactView';
import { IROPS } from '@/telemetry/screens/boundaries';
import { ReravoZozSliderButtonsComponents } from '@/trips/manage/ReravoZozSliderButtonsComponents';

/**
 * Created once at module level. Inside the component each render would make a new navigator type,
 * and React would remount the stack and lose the open screens.
 */
const Stack = createStack<IropsParams>();

/** It brings the code of payments; the offers before it open without that. */
const loadSummary: LoadComponent = async () => ({
  default: (await import('@/irops/alternatives/FlightSummary')).FlightSummary,
});

/** What a traveller is offered when the airline has changed a trip, and every refund. */
export default function IropsStack() {
  // The fragment is needed because a navigator takes only screens and groups as children, so
  // `FetchAhead` has to stand beside it. No `initialRouteName` is set, so the order counts:
  // `BEST_MATCH`, listed first, is what opens when the caller names no screen. `Confirmation` uses
  // a render function because it needs `manage` besides the route's props; those are spread
  // through so that it still gets `navigation` and `route`. The summary's function passes no props
  // on, so that screen cannot count on receiving `route` from here.
  return (
    <>
      <FetchAhead load={loadSummary} />
      <Stack.Navigator
        id={IROPS_STACK_ID}
        screenOptions={{ animation: 'slide_from_right', headerShown: false }}
      >
        <Stack.Screen
          name={IropsScreens.BEST_MATCH}
          options={{ title: 'IROPS_CONFIRMATION_HEADER' }}
          component={BestMatch}
        />
        <Stack.Screen
          name={IropsScreens.ALTERNATIVE_FLIGHTS}
          options={{ title: 'CKI_FLIGHTSTATUS_SEARCH_FLIGHTS' }}
          component={AlternativeFlights}
        />
        <Stack.Screen
          name={IropsScreens.FILTER_OPTION}
          options={{ title: 'IROPS_FILTER_SCREEN_TITLE' }}
          component={FilterIrops}
        />
        <Stack.Screen name={IropsScreens.FLIGHT_SUMMARY} options={{ title: 'IROPS_FLIGHTSUMMARY_TITLE' }}>
          {() => <LazyScreen load={loadSummary} />}
        </Stack.Screen>
        <Stack.Screen name={IropsScreens.CONFIRMATION} options={{ title: 'TH_CONFIRMATION_TITLE' }}>
          {(props) => (
            <Confirmation
              {...props}
              manage={<ReravoZozSliderButtonsComponents screen={IROPS.CONFIRMATION} />}
            />
          )}
        </Stack.Screen>
        <Stack.Screen
          name={IropsScreens.TICKETS_REFUND}
          options={{ title: 'IROPS_REFUNDS_RETURN_FLIGHT' }}
          component={TicketsToRefund}
        />
        <Stack.Screen
          name={IropsScreens.REFUND_OPTIONS}
          options={{ title: 'IROPS_REFUNDS_RETURN_FLIGHT' }}
          component={RefundOptions}
        />
        <Stack.Screen
          name={IropsScreens.COMPENSATION_SUCCESS}
          options={{ title: 'IROPS_REFUNDS_RETURN_FLIGHT' }}
          component={CompensationSuccess}
        />
        <Stack.Screen
          name={IropsScreens.FLEXIBILITY_POLICY}
          options={{ title: 'IROPS_FLEXIBILITY_POLICY_HEADER' }}
          component={FlexibilityPolicy}
        />
        <Stack.Screen
          name={IropsScreens.CONTACT}
          options={{ title: 'ZQR_MENU_MORE_CONTACTZENQORA' }}
          component={ContactView}
        />
      </Stack.Navigator>
    </>
  );
}
