/*
 * Leads two cancelled trips to a new flight. The first takes the flight it is offered, chooses a
 * seat and confirms, after which the trip must show the new flight and no way to confirm again.
 * The second looks for a flight on another day, meets a failure when choosing it, and ends at the
 * summary without confirming.
 */
import { button, chooseTheme, expect, goBackTo, look, openTrip, test } from './journey';

// Triples the time limit for each test of the file.
test.slow();

test('a cancelled flight is replaced by the next one, with the paid seat and one of choice', async ({
  backend,
  page,
}) => {
  await openTrip(page, 'CANC29');
  await button(page, 'See my options').click();
  await button(page, 'Take this flight').click();
  await button(page, 'Luis Garcia Choose a seat').click();
  await page.getByRole('radio', { name: 'Luis · No seat' }).click();
  await page.getByRole('button', { name: /^Seat 20C/ }).click();
  await button(page, 'Choose 20C').click();
  // Ana already has 24A on the new flight, while Luis had no seat and gets 20C.
  await expect(page.getByRole('radio', { name: 'Ana · 24A' })).toBeVisible();
  await look(page, 'the seats of the new flight');
  await button(page, 'Save seat').click();
  await expect(page.getByText('Seat 20C')).toBeVisible();

  await button(page, 'Confirm my new flight').click();
  await expect(page.getByText('Your new flight from Mexico City to Mérida is booked.')).toBeVisible();
  for (const seat of ['24A', '20C']) await expect(page.getByText(seat, { exact: true })).toBeVisible();
  await look(page, 'the confirmation of the new flight');
  expect(backend.calls('purchaseIrops')).toHaveLength(1);

  await goBackTo(page, page.getByText(/^Last updated/), button(page, 'Add a trip'));
  await expect(button(page, 'Confirm my new flight')).toHaveCount(0);
  await openTrip(page, 'CANC29');
  // The trip must now show the new flight. The filter passes over copies of the time that are in
  // the document but hidden.
  await expect(page.getByText('09:30').filter({ visible: true }).first()).toBeVisible();
  await expect(page.getByText(/flight is canceled/)).toHaveCount(0);
});

test('another day is chosen for a cancelled flight, at the second try', async ({ backend, page }) => {
  await chooseTheme(page, 'Light');
  await openTrip(page, 'CANC04');
  await button(page, 'See my options').click();
  await expect(button(page, 'See other flights')).toBeVisible();
  await look(page, 'the best match');
  await button(page, 'See other flights').click();
  await expect(page.getByRole('tab')).toHaveCount(15);
  // Counts from zero, so this is the second of the fifteen tabs.
  await page.getByRole('tab').nth(1).click();
  await look(page, 'other flights by day');
  await page.getByText('Details', { exact: true }).filter({ visible: true }).first().click();
  await expect(page.getByText('Wi-Fi')).toBeVisible();

  // Queued only now, so that the failure falls on the choice of the flight.
  backend.next('selectFlight', { status: 500 });
  await button(page, 'Choose this flight').click();
  await expect(page.getByText('We couldn’t confirm the flight you chose. Try again.')).toBeVisible();
  await page.getByText('Try again').last().click();
  await expect(button(page, 'Confirm my new flight')).toBeVisible();
  await look(page, 'the summary of the new flight');
  // Both tries reached the backend: the first failed, and the second led to the summary.
  expect(backend.calls('selectFlight').map(({ status }) => status)).toEqual([500, 200]);
});
