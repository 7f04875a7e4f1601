/*
 * Builds the booking funnel as one navigator, with screens from `bookingScreens` and modals from
 * `BOOKING_MODALS`, inside the providers that they share. The name of the current screen links the
 * parts: the navigator's listener derives it with `screenNameOf` and hands it to `setScreen`, and
 * it comes back as `screen` to steer the timer, the search sheet and the fetching ahead. The
 * sheets are given to `SheetGround` beside the navigator, so they outlast a change of screen;
 * modals are shown as cards so as not to cover them.
 */
import type { ComponentType } from 'react';
import { SafeAreaView } from 'react-native-safe-area-context';
import styled from 'styled-components/native';
import { FlightOptionsProvider } from '@/booking/funnel/FlightOptionsProvider';
import { FunnelBoundary } from '@/booking/funnel/FunnelBoundary';
import { StepHeader } from '@/booking/funnel/StepHeader';
import { TimerBooking } from '@/booking/funnel/timer/TimerBooking';
import { TimerProvider } from '@/booking/funnel/timer/TimerProvider';
import { useHandleFunnelScreenTracking } from '@/booking/funnel/useHandleFunnelScreenTracking';
import { TimerType } from '@/booking/model/searchForm';
import type { BookingFlowParams } from '@/booking/routes';
import { BottomInfoCuba } from '@/booking/search/cuba/BottomInfoCuba';
import { EditSearch } from '@/booking/search/EditSearch';
import type { StackOptions } from '@/core/navigation/createStack';
import { createStack } from '@/core/navigation/createStack';
import { ModalCatalog } from '@/core/navigation/modals';
import { BOOKING_STACK_ID, BookingFlowScreens } from '@/core/navigation/routes';
import { Screen } from '@/design-system/components/containers/Screen';
import { FetchAhead, LazyScreen } from '@/design-system/components/screens/LazyScreen';
import type { ModalRouteProps } from '@/design-system/components/screens/ModalWrapper';
import { ModalWrapper, modalOptions } from '@/design-system/components/screens/ModalWrapper';
import { SheetGround } from '@/design-system/components/sheets/SheetGround';
import { BOOKING_MODALS, bookingScreens } from './bookingScreens';

const Stack = createStack<BookingFlowParams>();

/**
 * `Object.keys` is typed as plain strings, so the cast restores the route names that index
 * `bookingScreens`. Both the screens and the fetching ahead go through this list.
 */
const names = Object.keys(bookingScreens) as (keyof typeof bookingScreens)[];

/** A modal that the phone presents itself would cover the sheets beside the navigator. */
const asCard = (props: Pick<ModalRouteProps, 'route'>): StackOptions => ({
  ...modalOptions(props),
  presentation: 'card',
});

/** As a card it starts under the status bar, for which a modal's header leaves no room. */
const CardModal = (props: ModalRouteProps) => (
  <Card edges={['top']}>
    <ModalWrapper {...props} />
  </Card>
);

/** How monitoring calls a route: a modal by its kind, a nested stack by the screen that it was opened on. */
function screenNameOf({ name, params }: { name: string; params?: object }): string | undefined {
  // A route may have been opened without parameters; the empty object then leaves both values
  // undefined instead of throwing.
  const { screen, type } = (params ?? {}) as { screen?: string; type?: string };
  // Modals are sorted out first, because their route name does not tell which one is open: a modal
  // route with the type 'SELECT_FARE' is called 'SELECT_FARE'.
  if (BOOKING_MODALS.some((modal) => modal === name)) return type;
  // A nested stack opened without a `screen` gives undefined, and the listener then keeps the name
  // it had.
  return name.endsWith('BKNStack') ? screen : name;
}

/** While a fare is chosen the later steps are fetched, so that none of them has to be waited for. */
const StepsAhead = () =>
  names.map((name) => {
    // A route without `load` has its component in hand already, so there is nothing to fetch for
    // it.
    const { load } = bookingScreens[name];
    return load && <FetchAhead key={name} load={load} />;
  });

/** From the results of a search to its payment. */
export function BookingFlowStack() {
  const tracking = useHandleFunnelScreenTracking();
  // While a modal is on top, `screen` holds its type. That is why looking the value up in
  // `ModalCatalog` below tells `EditSearch` whether a modal is open.
  const { screen, setScreen } = tracking;
  return (
    <FunnelBoundary tracking={tracking}>
      <FlightOptionsProvider>
        <TimerProvider screen={screen}>
          <SheetGround
            sheets={
              <>
                <EditSearch isModalOpen={screen in ModalCatalog} />
                <BottomInfoCuba />
                <TimerBooking kind={TimerType.REFRESH} />
              </>
            }
          >
            <Stack.Navigator
              id={BOOKING_STACK_ID}
              initialRouteName={BookingFlowScreens.FLIGHT_OPTIONS}
              screenOptions={{ animation: 'slide_from_right', headerShown: false }}
              screenListeners={{
                // Runs when the navigator's state changes. `index` points at the route in front,
                // so going back reports the uncovered screen just as going forward reports the new
                // one.
                state: ({ data: { state } }) => {
                  const route = state.routes[state.index];
                  const name = route && screenNameOf(route);
                  // Without a name the last one stays, so the timer and the sheets are not handed
                  // an undefined screen.
                  if (name) setScreen(name);
                },
              }}
            >
              {names.map((name) => {
                // An entry brings either `load` or `component`; when `load` is there, it wins. An
                // entry with neither would have nothing to render. `step` is optional, and without
                // it the screen gets no header from here.
                const { title, step, component, load, options } = bookingScreens[name];
                // The components expect different props, which TypeScript cannot match to one
                // call; the cast lets the route's props be passed to whichever it is.
                const Body = component as ComponentType<object>;
                return (
                  <Stack.Screen key={name} name={name} options={{ title, ...options }}>
                    {(props) => (
                      <Screen>
                        {step && <StepHeader title={title} step={step} />}
                        {load ? <LazyScreen load={load} props={props} /> : <Body {...props} />}
                      </Screen>
                    )}
                  </Stack.Screen>
                );
              })}
              {BOOKING_MODALS.map((name) => (
                <Stack.Screen key={name} name={name} component={CardModal} options={asCard} />
              ))}
            </Stack.Navigator>
          </SheetGround>
          {screen === ModalCatalog.SELECT_FARE && <StepsAhead />}
        </TimerProvider>
      </FlightOptionsProvider>
    </FunnelBoundary>
  );
}

/**
 * The safe area's top edge is padding inside this view, so the background colour also fills the
 * strip under the status bar.
 */
const Card = styled(SafeAreaView)`
  flex: 1;
  background-color: ${({ theme }) => theme.colors.Background.Background0};
`;
