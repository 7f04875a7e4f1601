/*
 * Builds the check-in navigator from the `checkinScreens` table: one route per entry, with the
 * page title, an optional header and the body taken from that entry. A body with `load` is fetched
 * on demand, any other is rendered directly with the same props. Changes of the navigator's state
 * go through `recordView`, which reports the view under the same name that the screen's
 * `CheckinBoundary` uses.
 */
import type { ComponentType } from 'react';
import { createElement } from 'react';
import { PassBarSlot } from '@/checkin/boarding-pass/bar/PassBarSlot';
import { CheckinBoundary, reportedTrip } from '@/checkin/navigation/CheckinBoundary';
import type { CheckinParams } from '@/checkin/routes';
import { createStack } from '@/core/navigation/createStack';
import { onShownScreen } from '@/core/navigation/onShownScreen';
import { CHECKIN_STACK_ID, CheckinScreens } from '@/core/navigation/routes';
import { Screen } from '@/design-system/components/containers/Screen';
import { LazyScreen } from '@/design-system/components/screens/LazyScreen';
import { succesRateViewCustomEvent } from '@/telemetry/checkin/events';
import { CHECKIN } from '@/telemetry/screens/boundaries';
import { checkinScreens } from './checkinScreens';

const Stack = createStack<CheckinParams>();

/**
 * `Object.keys` is typed as plain strings, hence the cast. A new entry in the table becomes a
 * route without any change here.
 */
const names = Object.keys(checkinScreens) as (keyof CheckinParams)[];

/** How monitoring calls a screen. */
const boundaryOf = (name: string): string =>
  name === CheckinScreens.STAND_BY_UPGRADE_LIST ? CHECKIN.STANDBY_UPGRADE_LIST : name;

/**
 * Built once, outside the component, so no hook can supply the trip; `reportedTrip()` reads it at
 * the moment of each report.
 */
const recordView = onShownScreen((name) =>
  succesRateViewCustomEvent({ boundaryType: boundaryOf(name), currentFlight: reportedTrip() }),
);

/** From choosing the passengers to their boarding passes. */
export default function CheckinStack() {
  return (
    <Stack.Navigator
      id={CHECKIN_STACK_ID}
      initialRouteName={CheckinScreens.PASSENGERS_TO_CKI}
      screenOptions={{ animation: 'slide_from_right', headerShown: false }}
      screenListeners={{ state: recordView }}
    >
      {names.map((name) => {
        // `title` and `header` are taken out first, so `body` keeps what tells the two kinds
        // apart. The mere presence of a `load` key picks `LazyScreen`.
        const { title, header, ...body } = checkinScreens[name];
        return (
          <Stack.Screen key={name} name={name} options={{ title }}>
            {(props) => (
              <Screen>
                <CheckinBoundary boundaryType={boundaryOf(name)}>
                  {header}
                  {'load' in body ? (
                    <LazyScreen load={body.load} props={props} />
                  ) : (
                    createElement(body.component as ComponentType<object>, props)
                  )}
                </CheckinBoundary>
                <PassBarSlot />
              </Screen>
            )}
          </Stack.Screen>
        );
      })}
    </Stack.Navigator>
  );
}
