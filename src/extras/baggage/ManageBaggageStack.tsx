/*
 * Sets up the navigator for the baggage of the current flight: a list to manage, a form that adds
 * or changes a bag, and a form that redeems free ones. Each screen renders inside a crash guard
 * that tags an error with the screen and the reservation, and a listener on the navigator's state
 * reports the shown screen with the same flight. The screens' route params carry the passenger and
 * the kind of bag, from which the headers are built.
 */
import type { ReactNode } from 'react';
import type { CopyId } from '@/core/copy/dictionary';
import { createStack } from '@/core/navigation/createStack';
import { onShownScreen } from '@/core/navigation/onShownScreen';
import { MANAGE_BAGGAGE_STACK_ID, ManageBaggageScreens } from '@/core/navigation/routes';
import type { TypeBaggage } from '@/core/reservation/bagCodes';
import { CustomHeader } from '@/design-system/components/header/CustomHeader';
import { HeaderTitle } from '@/design-system/components/header/HeaderTitle';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { CrashGuard } from '@/reservation/flight-details/CrashGuard';
import { HeaderWithPassenger, titleOf } from '@/reservation/passenger-header/HeaderWithPassenger';
import { getBoundaryNameFromScreen } from '@/telemetry/screens/boundaries';
import { succesRateViewCustomEvent } from '@/telemetry/screens/view';
import type { ManageBaggageParams } from '../routes';
import { AddEditBaggageView } from './edit/AddEditBaggageView';
import { ManageBaggage } from './manage/ManageBaggage';
import { RedeemBaggage } from './redeem/RedeemBaggage';

const Stack = createStack<ManageBaggageParams>();

/** A new bag and the carry-on itself are neither an edit nor extra weight. */
const TITLES: Partial<Record<TypeBaggage, CopyId>> = {
  BAGGAGE: 'TH_BAGS_ADD_BAG',
  CARRY_ON: 'TH_MANAGE_BAGGAGE_CARRY_ON_BASIC_FARE_REMOVAL_TITLE',
};

/**
 * Called twice: the first call fixes title and detail, and the function it returns is what the
 * navigator calls to draw the header.
 */
const header = (title: CopyId, detail?: string) => () => (
  <CustomHeader
    setHeaderColorWithTheme
    customHeaderTitle={{ component: <HeaderTitle title={title} detail={detail} /> }}
  />
);

/** The baggage of a booked trip: what everybody takes along, more of it, and free bags. */
export default function ManageBaggageStack() {
  const { currentFlight } = useFlightDetail();
  // Read without a check, so the stack may only be rendered once a flight is open.
  const { lastName, reservationCode } = currentFlight;
  const guarded = ({ children, route }: { children: ReactNode; route: { name: string } }) => (
    <CrashGuard
      errorData={() => ({ boundaryType: getBoundaryNameFromScreen(route.name), lastName, reservationCode })}
    >
      {children}
    </CrashGuard>
  );
  // No initial route is named, so the first screen declared, the list, is the one that opens.
  // Reordering the screens would change that.
  return (
    <Stack.Navigator
      id={MANAGE_BAGGAGE_STACK_ID}
      screenLayout={guarded}
      screenOptions={{
        animation: 'slide_from_right',
        gestureEnabled: false,
        title: 'TH_RERAVOZOZ_MANAGE_BAGGAGE',
      }}
      screenListeners={{
        state: onShownScreen((boundaryType) => succesRateViewCustomEvent({ boundaryType, currentFlight })),
      }}
    >
      <Stack.Screen
        name={ManageBaggageScreens.MANAGE_BAGGAGE_SCREEN}
        component={ManageBaggage}
        options={{ header: header('TH_RERAVOZOZ_MANAGE_BAGGAGE') }}
      />
      <Stack.Screen
        name={ManageBaggageScreens.ADD_EDIT_BAGGAGE}
        component={AddEditBaggageView}
        options={({ route: { params } }) => ({
          header: header(
            TITLES[params.baggageType] ?? titleOf(params.doc),
            currentFlight.getPaxByNameNumber2(params.passengerNameNumber)?.getDisplayName(),
          ),
        })}
      />
      <Stack.Screen
        name={ManageBaggageScreens.REDEEM_BAGGAGE}
        component={RedeemBaggage}
        options={({ route: { params } }) => ({
          // The redeem screen needs no title from the table, since its header works from the
          // passenger's name number alone.
          header: () => <HeaderWithPassenger passengerNameNumber={params.passengerNameNumber} />,
        })}
      />
    </Stack.Navigator>
  );
}
