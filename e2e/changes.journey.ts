/*
 * Moves a trip to the next day and pays for it, then holds the screens against the backend: the
 * reservation has the new date and the charge is the price on the button. The dates are taken from
 * the reservation itself, so the test follows the fixture whatever its day. A second attempt meets
 * a search that fails, and has to lead back to the trip with nothing left to pay.
 */
import type { Page } from '@playwright/test';
import { charges } from '../backend/payments/charge';
import { reservationOf } from '../backend/reservations/reservations';
import { button, expect, goBackTo, logIn, look, openTrip, test } from './journey';

const shown = (page: Page, name: string | RegExp) => button(page, name).filter({ visible: true }).last();

// Triples the time limit, as one test goes through a whole change and then starts another.
test.slow();

test('a trip leaves a day later, for what the screen has said', async ({ backend, page }) => {
  // Reads the reservation anew at each call, so the same function gives the dates before the
  // change and after the payment.
  const days = () =>
    reservationOf('VOLU17', backend.world)?.bookedLegCollection.map(
      ({ segments }) => segments[0]?.departureDateTime.slice(0, 10) ?? '',
    ) ?? [];
  const [departure = ''] = days();
  // Both ways are in UTC, so the machine's own zone can't shift the day: "2027-03-04" is read as
  // midnight UTC, and 86,400,000 ms later gives "2027-03-05". Without a reservation the departure
  // is empty and toISOString throws before a screen is opened.
  const nextDay = new Date(Date.parse(departure) + 86_400_000).toISOString().slice(0, 10);

  await logIn(page);
  await openTrip(page, 'VOLU17');
  await shown(page, 'Change trip').click();
  await expect(page.getByText('What would you like to change?')).toBeVisible();
  await look(page, 'the wishes for a trip');
  await page.getByText('Flight date').first().click();
  // The day is midnight UTC and has to be named in UTC too; in a zone behind it, March 5 would be
  // spoken as March 4.
  const spoken = new Date(nextDay).toLocaleDateString('en-US', { dateStyle: 'long', timeZone: 'UTC' });
  await page.getByLabel(spoken, { exact: true }).click();
  await shown(page, 'See flights').click();
  await expect(page.getByText('Choose your new flights')).toBeVisible();
  await look(page, 'the new flights on offer');

  await shown(page, /^Dates/).click();
  await page.getByText('± 1 day').click();
  await look(page, 'the dates of the filter');
  await shown(page, 'Clear').click();
  await shown(page, 'Apply').click();
  await shown(page, 'Filter and sort').click();
  await look(page, 'all filters');
  await shown(page, 'Show flights').click();

  await page.getByText('Change from').first().click();
  await page.getByText('Flex', { exact: true }).last().click();
  await look(page, 'the fares of the new flights');
  await shown(page, 'Choose Flex').click();
  await expect(shown(page, 'Review and pay')).toBeEnabled();
  await look(page, 'the new flights');
  await shown(page, 'Review and pay').click();
  await expect(page.getByText('Visa •••• 4444')).toBeVisible();
  await look(page, 'the payment of a change');
  await shown(page, 'Pay $800 MXN').click();
  await page.getByLabel('Security code', { exact: true }).fill('123');
  await page.keyboard.press('Enter');

  await expect(page.getByText(/all set, Ana/)).toBeVisible();
  expect(days()[0]).toBe(nextDay);
  // The list has to match in length too, so a second charge would fail the test.
  expect(backend.world.of(charges)).toMatchObject([{ amount: 800, lastFour: '4444' }]);
  await shown(page, 'Change trip').click();
  // Lined up before the search is started, so that its request finds the failures waiting.
  backend.next('searchFlightIrops', { status: 500, times: 3 });
  // The first change may have left its screens in the page, so here the visible "Flight date" has
  // to be picked out.
  await page.getByText('Flight date').filter({ visible: true }).first().click();
  await page.getByLabel(spoken, { exact: true }).filter({ visible: true }).click();
  await shown(page, 'See flights').click();
  await expect(page.getByText(/We couldn’t look for flights/)).toBeVisible();
  await goBackTo(page, button(page, 'See my trip'), button(page, 'Change trip'));
  // Hidden elements count as well, so the payment must be gone from the page and not merely be
  // covered.
  await expect(page.getByTestId('payButton')).toHaveCount(0);
  await goBackTo(page, button(page, 'Add a trip'));
});
