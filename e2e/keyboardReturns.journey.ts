/*
 * Follows the focus through screens that cover or replace one another: pickers, seats, a flight
 * change, a question and the booking's calendar. After a step the focus has to be on the new
 * screen's heading, or back on the control that opened what has closed. enter tabs on from there,
 * so each step also checks that the next control can be reached from where the last one ended.
 */
import type { Locator, Page } from '@playwright/test';
import { changeStorefront } from '../backend/control';
import { byId, searchFlights } from './booking';
import { button, expect, openTrip, test } from './journey';

/** Presses Tab until the control has the focus, at most once round the screen. */
async function enter(page: Page, control: Locator): Promise<void> {
  await expect(control).toBeVisible();
  const hasFocus = () => control.evaluate((element) => element === document.activeElement);
  for (let presses = 0; presses < 40 && !(await hasFocus()); presses += 1) await page.keyboard.press('Tab');
  await expect(control).toBeFocused();
  await page.keyboard.press('Enter');
}

test('a picker whose field takes the focus at once gives it back to what opened it', async ({ page }) => {
  await page.goto('/booking');
  const destination = page.getByTestId('bknHome_btn_destination');
  // The second round starts with the focus already on the destination, where the first left it, so
  // it needs no Tab and replaces CUN with MID.
  for (const [typed, code] of [
    ['cancun', 'CUN'],
    ['merida', 'MID'],
  ] as const) {
    await enter(page, destination);
    await expect(page.getByRole('textbox', { name: 'City, airport or code' })).toBeFocused();
    await page.keyboard.type(typed);
    // Enter chooses from what was found, so the airport has to be in the list before it is
    // pressed.
    await expect(button(page, new RegExp(code)).first()).toBeVisible();
    await page.keyboard.press('Enter');
    await expect(destination).toContainText(code);
    await expect(destination).toBeFocused();
  }
});

test('the seats of a trip stay within reach when another passenger is chosen', async ({ page }) => {
  await openTrip(page, 'RTOK01');
  await enter(page, page.getByTestId('manage_seats'));
  await enter(page, button(page, 'Choose seats'));
  await expect(page.getByRole('heading', { name: /Flight\s1\sof\s3/ })).toBeFocused();
  await enter(page, page.getByRole('radio', { name: /^Ana/ }));
  await page.keyboard.press('ArrowRight');
  await expect(page.getByRole('radio', { name: 'Luis · 24B', checked: true })).toBeFocused();
  // Just one visible seat may be a stop for Tab: enter refuses a locator with two matches, and
  // fails if the seat is more than 40 presses away.
  await enter(page, page.locator('[data-testid^=seat_][tabindex="0"]').filter({ visible: true }));
});

test('each step to another flight is told, though all have one title', async ({ page }) => {
  await openTrip(page, 'CANC29');
  await enter(page, button(page, 'See my options'));
  await expect(page.getByRole('heading', { name: 'Flight change' })).toBeFocused();
  await enter(page, button(page, 'Take this flight'));
  await expect(page.getByRole('heading', { name: 'Your new flight' })).toBeFocused();
  // The document's title has to change along with the focused heading, as the page is not loaded
  // anew between these steps.
  await expect(page).toHaveTitle('Your new flight · Zenqora');
  await enter(page, button(page, 'Confirm my new flight'));
  await expect(page.getByRole('heading', { name: /all set/ })).toBeFocused();
  await expect(page).toHaveTitle('Confirmation · Zenqora');
});

test('Escape puts off the question about a small change', async ({ backend, page }) => {
  changeStorefront({ showMinorDisruptions: true }, backend.world);
  // The browser starts without a trip, so the link brings it in first; only then can Home ask
  // about it.
  await openTrip(page, 'MINO16');
  await expect(button(page, 'Accept the new time')).toBeVisible();
  await page.goto('/');
  await expect(button(page, 'Decide later')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test('the booking’s calendar is one stop, and its returns say that they have come in the place of the departures', async ({
  page,
}) => {
  await page.goto('/booking');
  await enter(page, page.getByTestId('bknHome_btn_Dates'));
  // nth counts from zero, so at least 61 days are in the list, yet a single one may be a stop for
  // Tab. Otherwise a traveller would tab through them all.
  await expect(page.getByRole('option').nth(60)).toBeAttached();
  await expect(page.locator('[role=option][tabindex="0"]')).toHaveCount(1);

  await searchFlights(page, { from: 'MEX', to: 'CUN', days: [30, 37] });
  await enter(page, byId(page, 'bknFlightOptions_btn_selectFares').first());
  await expect(page.getByRole('heading', { name: 'Return to Mexico City' })).toBeFocused();
  // Pressing the flight already chosen goes back to the departures, and their heading has to take
  // the focus in its turn.
  await enter(page, byId(page, 'bknFlightOptions_btn_selectedFlight'));
  await expect(page.getByRole('heading', { name: 'Departure to Cancún' })).toBeFocused();
});
