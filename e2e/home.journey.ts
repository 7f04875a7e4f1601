/*
 * Walks a traveller through Home: from the welcome to a boarding pass, once for each theme, and
 * then between two connecting flights, where the connection is lost at the end. Each journey
 * changes a trip in its own back end's world before the app loads that trip, so the gate expected
 * on Home is the one set here.
 */
import { changeTrip } from '../backend/control';
import { button, chooseTheme, expect, look, openTrip, searchTrip, THEMES, test } from './journey';

for (const theme of THEMES) {
  test(`from a welcome to a boarding pass, all from Home (${theme})`, async ({ backend, page }) => {
    // Triples the time limit, as this journey loads several pages, checks in and is looked at
    // twice.
    test.slow();
    await chooseTheme(page, theme);
    await page.goto('/');
    await expect(page.getByRole('heading', { name: 'Where to next?' })).toBeVisible();
    await expect(page.getByText('Get more from every trip')).toBeVisible();
    await look(page, 'the welcome');

    changeTrip({ code: 'CKIN02', gate: '12' }, backend.world);
    await button(page, 'Add a trip').click();
    await searchTrip(page, 'CKIN02');
    await expect(page.getByRole('heading', { name: 'Tomorrow you fly to Cancún' })).toBeVisible();
    // addTrip would wait for this button to come back; on Home it has to be gone once there is a
    // trip.
    await expect(button(page, 'Add a trip')).toHaveCount(0);
    await expect(page.getByText('Your gate is 12')).toBeVisible();
    await look(page, 'the trip with its new gate');
    await button(page, 'Close').click();

    await button(page, 'Check in').click();
    await page.getByRole('checkbox').check();
    for (const name of [/^Continue with/, 'Accept and check in']) await button(page, name).click();
    await expect(page.getByText('You’re checked in')).toBeVisible();
    await page.goto('/');
    await button(page, /^Boarding pass MEX/).click();
    await expect(page.getByTestId('boardingPass_qr')).toBeVisible();
  });
}

test('between two flights Home speaks of the second, also without a connection', async ({
  backend,
  context,
  page,
}) => {
  changeTrip({ code: 'CONX21', flight: 2, gate: '14' }, backend.world);
  await openTrip(page, 'CONX21');
  await expect(button(page, /^Boarding pass/).first()).toBeVisible();
  await page.goto('/');
  await expect(page.getByRole('heading', { name: 'Next, your flight to Cancún' })).toBeVisible();
  await expect(page.getByTestId('home_flightStatus')).toContainText(/ZQ\s548.*Gate14/);
  await look(page, 'the connection');
  // The page is not loaded again: it has to notice the lost connection by itself and change its
  // greeting.
  await context.setOffline(true);
  await expect(page.getByText('Hi. Your trip is here, even offline')).toBeVisible();
});
