/*
 * Tests which entries the trip menu offers and what its reminder entry does, by running the menu's
 * hook in a component that draws nothing. Each test goes through menuOf, which adds and opens a
 * trip, switches trip notifications on and hands back ways to read the titles and press the entry.
 */
import type { FixtureCode } from '@backend/fixtures/trips';
import { reservationOf } from '@backend/reservations/reservations';
import { act, screen } from '@testing-library/react-native';
import { useLayoutEffect } from 'react';
import { store } from '@/app/store/store';
import { changeNotificationTripUpdatePush } from '@/notifications/store/appFunctionsSlice';
import { AnimatedProvider } from '@/reservation/leg-card/round-trip/AnimatedProvider';
import { backend } from '@/testing/backend';
import { phone } from '@/testing/notifications';
import { renderScreen } from '@/testing/render';
import { addTrip, openTrip } from '@/testing/trips';
import { useReravoZozHeaderDeleteFlight } from './useReravoZozHeaderDeleteFlight';

type TripMenu = ReturnType<typeof useReravoZozHeaderDeleteFlight>;

function Menu({ onDraw }: { onDraw: (menu: TripMenu) => void }) {
  const menu = useReravoZozHeaderDeleteFlight();
  // Without a dependency list this runs after every render, so the caller holds the latest menu
  // and not the first one.
  useLayoutEffect(() => onDraw(menu));
  return null;
}

/** The menu of a trip, for somebody who wants to hear of their trips. */
async function menuOf(code: FixtureCode) {
  await addTrip(code);
  openTrip(code);
  // Has to come before the render, so that the menu is first drawn with trip notifications already
  // on.
  act(() => void store.dispatch(changeNotificationTripUpdatePush()));
  let menu: TripMenu | undefined;
  renderScreen(
    <AnimatedProvider>
      <Menu
        onDraw={(drawn) => {
          menu = drawn;
        }}
      />
    </AnimatedProvider>,
  );
  // Both are functions so that they read the menu at the time of the call; a stored list of titles
  // would miss the change after a press.
  return {
    titles: () => menu?.menuActions.map(({ title }) => title),
    press: () =>
      act(async () => menu?.onPressActionMenu({ nativeEvent: { event: 'DISABLED_NOTIFICATION' } } as never)),
  };
}

test('a trip’s reminders go off and on again, and none are promised that the phone blocks', async () => {
  const { press, titles } = await menuOf('CKIN02');
  expect(titles()).toContain('TH_TRIP_MENU_SILENCE');
  await press();
  expect(await screen.findByText('You won’t get reminders for this trip')).toBeTruthy();
  expect(titles()).toContain('TH_TRIP_MENU_HEAR');
  // Blocked only after the first press, so the second one tries to turn reminders on against the
  // phone's refusal. The absence check comes last, once the refusal is on screen, or it could pass
  // too early.
  phone.permission = 'denied';
  await press();
  expect(await screen.findByText(/^This device blocks our notifications/)).toBeTruthy();
  expect(screen.queryByText('You’ll get reminders for this trip again')).toBeNull();
});

test.each<[string, FixtureCode]>([
  ['flown', 'PAST06'],
  ['checked in', 'CKDL19'],
  ['cancelled', 'CANC29'],
])('a trip that is %s has no reminders to turn off', async (_state, code) => {
  const { titles } = await menuOf(code);
  // Compares the whole list in order, so neither reminder entry can slip in.
  expect(titles()).toEqual(['TH_TRIP_MENU_SHARE', 'TH_TRIP_MENU_REFRESH', 'TH_TRIP_MENU_REMOVE']);
});

test('shortly before departure no reminder is left to turn off', async () => {
  const [leg] = reservationOf('CKIN02', backend.world)?.bookedLegCollection ?? [];
  // Set before the menu is drawn. With 1000 remaining, the clock goes to 820, which is 180 short
  // of departure.
  backend.world.setClock((leg?.remainingTimeToDeparture ?? 0) - 180);
  const { titles } = await menuOf('CKIN02');
  expect(titles()).not.toContain('TH_TRIP_MENU_SILENCE');
});
