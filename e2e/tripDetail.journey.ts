/*
 * Opens single trips and checks what their screen offers: the legs, the next step before a flight,
 * copying, sharing, a ride and a car, and removal. Trips come from the backend, whose clock and
 * records the tests change as they go. Where the hour matters, the page's clock is set to the
 * backend's, because otherwise the two would disagree on how near the flight is. A change behind
 * an open trip shows only after a refresh from the menu.
 */
import type { Page } from '@playwright/test';
import { changeTrip } from '../backend/control';
import { changeReservation, reservationOf } from '../backend/reservations/reservations';
import { chooseFromMenu, expect, openTrip, test } from './journey';

const MINUTES_PER_DAY = 24 * 60;

/**
 * More than one set of tabs may have a selected one; the last in the page is taken as the leg's.
 */
const selectedTab = (page: Page) => page.getByRole('tab', { selected: true }).last();

test('a trip opens from the list, with its legs, its code to copy and its travellers', async ({
  context,
  page,
}) => {
  // Without these permissions the test could not read back what the page has copied.
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await openTrip(page, 'RTOK01');
  await expect(page.getByRole('heading', { name: /^Mexico City to Los Angeles/ })).toBeVisible();
  // The first visit makes the trip known to the list; from there it is opened a second time by its
  // code.
  await page.goBack();
  await page.getByText('RTOK01').click();

  await expect(page.getByText('Round trip')).toBeVisible();
  await expect(selectedTab(page)).toHaveText('Departure');
  await page.getByRole('tab', { name: 'Return' }).click();
  // The pattern accepts any kind of space between airline and number, including one that doesn't
  // break.
  await expect(page.getByText(/^ZQ\s679, ZQ\s229/)).toBeVisible();

  await page.getByRole('button', { name: 'Copy reservation # RTOK01' }).click();
  await expect(page.getByText('Copied')).toBeVisible();
  expect(await page.evaluate(() => navigator.clipboard.readText())).toBe('RTOK01');

  await page.getByRole('button', { name: 'Ana Sofia Garcia 2 details missing' }).click();
  await expect(page.getByRole('heading', { name: 'Travel details' })).toBeVisible();
  await expect(page.getByText('2 details missing').filter({ visible: true })).toHaveCount(1);
});

test('a link opens the trip at the leg that comes next; back lie the trips, under their tab', async ({
  backend,
  page,
}) => {
  await openTrip(page, 'RTOK01');
  await expect(selectedTab(page)).toHaveText('Departure');

  // The clock is moved in minutes, here 12 × 1440 = 17,280, to a time when the return is the next
  // leg. The backend goes first, since the page then takes its time from it.
  backend.world.setClock(12 * MINUTES_PER_DAY);
  await page.clock.install({ time: backend.world.now() });
  await openTrip(page, 'RTOK01');
  await expect(page.getByRole('heading', { name: /^Los Angeles to Mexico City/ })).toBeVisible();
  await expect(selectedTab(page)).toHaveText('Return');
  await expect(page.getByText(/^ZQ\s679, ZQ\s229/)).toBeVisible();
  // The trip was opened by its address and not from the list, yet the way back must lead to the
  // list.
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(page.getByRole('heading', { name: 'My trips' })).toBeVisible();
  await expect(page.getByRole('tab', { name: 'My trips', selected: true })).toBeVisible();
});

test('shortly before the flight the gate stands out for who has checked in, and the airport can move it', async ({
  backend,
  page,
}) => {
  const [leg] = reservationOf('CKIN02', backend.world)?.bookedLegCollection ?? [];
  // The remaining time is in minutes, so this leaves 50 of them before departure: with 1,500 to
  // go, the clock moves on by 1,450.
  backend.world.setClock((leg?.remainingTimeToDeparture ?? 0) - 50);
  await page.clock.install({ time: backend.world.now() });
  await openTrip(page, 'CKIN02');
  await expect(page.getByText('Check-in is open')).toBeVisible();

  // Marks the coupons of every passenger as checked in and copies the rest of the record
  // unchanged. The open page learns of it with the refresh.
  changeReservation('CKIN02', backend.world, (record) => ({
    ...record,
    passengers: record.passengers.map((passenger) => ({
      ...passenger,
      ticketInfo: {
        ...passenger.ticketInfo,
        coupons: passenger.ticketInfo.coupons.map((coupon) => ({ ...coupon, couponStatus: 'CKIN' })),
      },
    })),
  }));
  await chooseFromMenu(page, 'Refresh');
  await expect(page.getByText('Go to gate 47')).toBeVisible();
  await expect(page.getByTestId('tripDetail_nextStep').getByText('Boarding starts at 09:20')).toBeVisible();

  // Two changes at once: the gate goes from 47 to 52, and five minutes of delay move boarding from
  // 09:20 to 09:25. The time is looked for within the next step, as it could also be written
  // elsewhere on the screen.
  changeTrip({ code: 'CKIN02', gate: '52', delay: 5 }, backend.world);
  await chooseFromMenu(page, 'Refresh');
  await expect(page.getByText('Go to gate 52')).toBeVisible();
  await expect(page.getByTestId('tripDetail_nextStep').getByText('Boarding starts at 09:25')).toBeVisible();
});

test('a trip without flights leads to those who can help', async ({ page }) => {
  await openTrip(page, 'BROK14');
  await expect(page.getByText('We can’t show your flights')).toBeVisible();
  await page.getByRole('button', { name: 'Contact us' }).click();
  await expect(page).toHaveURL(/\/more\/contact$/);
});

test('a ride to the airport is offered once, and neither it nor a car for a cancelled flight', async ({
  backend,
  page,
}) => {
  const notice = page.getByRole('button', { name: 'Need a ride to the airport?' });
  const car = page.getByRole('button', { name: 'Rent a car' });
  await openTrip(page, 'RTOK01');
  // Opening the offer is enough to use it up, even if the answer is "Not now".
  await notice.click();
  await expect(page.getByText('Your ride to the airport')).toBeVisible();
  await page.getByRole('button', { name: 'Not now' }).click();
  await openTrip(page, 'RTOK01');
  // The car is awaited first, as a sign that the trip has loaded. A missing notice also counts as
  // hidden, so the next check would otherwise pass too early.
  await expect(car).toBeVisible();
  await expect(notice).toBeHidden();

  // The offer is remembered for each trip, so another trip still makes its own.
  await openTrip(page, 'CKIN02');
  await expect(notice).toBeVisible();
  await expect(car).toBeVisible();
  changeTrip({ code: 'CKIN02', isCancelled: true }, backend.world);
  await chooseFromMenu(page, 'Refresh');
  await expect(notice).toBeHidden();
  await expect(car).toBeHidden();
});

test('a code that the browser refuses to copy is not said to be copied', async ({ page }) => {
  // Both ways of copying have to fail, the modern one and the older command, or the app could fall
  // back from one to the other. They are replaced before the page's own scripts run.
  await page.addInitScript(() => {
    navigator.clipboard.writeText = () => Promise.reject(new Error('Refused'));
    document.execCommand = () => false;
  });
  await openTrip(page, 'CKIN02');
  await page.getByRole('button', { name: 'Copy reservation # CKIN02' }).click();
  await expect(page.getByText('We couldn’t copy it on this device')).toBeVisible();
});

test('the menu shares the trip with its new times, and removes it', async ({ context, page }) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await openTrip(page, 'DELX13');
  await expect(page.getByText('Delayed 45 min').filter({ visible: true })).toBeVisible();
  await chooseFromMenu(page, 'Share trip');
  await expect(page.getByText(/^Trip copied/)).toBeVisible();
  // The parts must come in this order, and the flag at the end lets the gaps between them run over
  // line breaks.
  expect(await page.evaluate(() => navigator.clipboard.readText())).toMatch(
    /from Mexico City to Cancún.*DELX13.*Leaves MEX at 13:25.*Arrives in CUN at 16:55/s,
  );

  await chooseFromMenu(page, 'Remove from my trips');
  // The search is limited to the dialog, so that the press confirms the removal. This was the only
  // trip, and the list is then empty.
  await page.getByRole('dialog').getByRole('button', { name: 'Remove' }).click();
  await expect(page.getByText('No trips yet')).toBeVisible();
});
