/*
 * Drives the trip list in a browser page: adding trips by code or ticket number, failed look-ups,
 * links, removal, two windows, and leaving a half-typed form. Many checks read the reservation
 * codes from the top down, so one expectation covers both content and order. The list outlives
 * reloads within a test, so later steps build on the trips added earlier. Through `backend` a test
 * reads the data it expects, or queues a failing answer before the action that is to meet it.
 */
import type { Page } from '@playwright/test';
import { reservationOf } from '../backend/reservations/reservations';
import { atRest } from './guards';
import { addTrip, button, expect, searchTrip, test } from './journey';

/** Codes of the cards from the top down. */
const codes = (page: Page) => page.getByText(/^[A-Z]{4}\d\d$/);

test('trips found by code and by ticket stand in order, and are still there the next time', async ({
  backend,
  page,
}) => {
  await page.goto('/trips');
  // Read from the backend's own data, so the number follows the reservation; its card is expected
  // below under RTOK01.
  const ticket = reservationOf('RTOK01', backend.world)?.passengers[0]?.ticketInfo.eticket ?? '';
  // `ckin02` is typed in small letters and has to appear as CKIN02.
  for (const trip of [ticket, 'ckin02', 'CANC04', 'HOLD03']) await addTrip(page, trip);
  const inOrder = ['HOLD03', 'CANC04', 'CKIN02', 'RTOK01'];
  // Given an array, `toHaveText` compares the count as well as each text in its place, so an extra
  // card or a swapped pair fails.
  await expect(codes(page)).toHaveText(inOrder);
  await expect(page.getByText(/^Pay within\s19\sh/)).toBeVisible();

  await page.reload();
  await expect(codes(page)).toHaveText(inOrder);
  await page.getByText('CKIN02').click();
  await expect(page.getByText('Mexico City to Cancún')).toBeVisible();
  await page.goBack();
  await expect(codes(page)).toHaveText(inOrder);
});

test('a trip that is not found is told, and what was typed stays', async ({ backend, page }) => {
  await page.goto('/trips');
  await button(page, 'Add a trip').click();
  const code = page.getByRole('textbox', { name: 'Reservation code or ticket number' });
  // Three characters of the six: the hint shows, and the button stays disabled although a last
  // name is filled in.
  await code.fill('AB1');
  await page.getByRole('textbox', { name: 'Last name' }).fill('García');
  await expect(page.getByText(/^Enter the 6\scharacters/)).toBeVisible();
  await expect(page.getByRole('button', { name: 'Find my trip' })).toBeDisabled();

  // Only the next look-up loses its answer. The first round of the loop therefore ends without a
  // result, while the second is answered and finds no such trip.
  backend.next('reservation', { drop: true });
  for (const title of ['We couldn’t look up your trip', 'We can’t find this trip']) {
    await searchTrip(page, 'UNKN99');
    const alert = page.getByRole('dialog');
    await expect(alert).toContainText(title);
    await alert.getByRole('button', { name: 'Close' }).click();
    await expect(code).toHaveValue('UNKN99');
  }
  await searchTrip(page, 'CKIN02');
  // CKIN02 stands alone, so the failed searches have left no card behind.
  await expect(codes(page)).toHaveText(['CKIN02']);
});

test('a link to a trip that cannot be looked up says so, and leads to the list', async ({
  backend,
  page,
}) => {
  // Queued before the page opens, because the link starts the look-up while loading.
  backend.next('reservation', { status: 500 });
  await page.goto('/reravozoz/CKIN02/garcia');
  await expect(page.getByRole('dialog')).toContainText('We couldn’t look up your trip');
  await page.getByRole('dialog').getByRole('button', { name: 'Close' }).click();
  await expect(button(page, 'Add a trip')).toBeVisible();
});

test('a trip is pulled aside and removed, without a connection too', async ({ context, page }) => {
  await page.goto('/trips');
  for (const trip of ['RTOK01', 'CKIN02']) await addTrip(page, trip);
  // Cut only after both trips are added, since a look-up needs the backend and a removal must not.
  await context.setOffline(true);

  const remove = page.getByRole('button', { name: 'Remove CKIN02' });
  // The list may still be scrolling to the added trip, which ends a pull.
  await expect(async () => {
    const card = page.getByText('Cancún');
    await card.hover();
    // Measured after the hover, which may scroll the card to another height.
    const y = (await card.boundingBox())?.y ?? 0;
    await page.mouse.down();
    // Eight steps send eight moves, so the page sees a pull to the left and not one jump.
    await page.mouse.move(10, y, { steps: 8 });
    await page.mouse.up();
    // A pull that was cut short is given up after two seconds, and `toPass` starts another.
    await expect(remove).toBeVisible({ timeout: 2000 });
  }).toPass();
  await remove.click();
  await expect(codes(page)).toHaveText(['RTOK01']);

  await context.setOffline(false);
  await page.reload();
  await expect(codes(page)).toHaveText(['RTOK01']);
  // The options button and the Enter key reach the removal without any pull.
  await page.getByRole('button', { name: 'Options for RTOK01' }).press('Enter');
  await page.getByRole('button', { name: 'Remove RTOK01' }).press('Enter');
  await expect(page.getByText('No trips yet')).toBeVisible();
});

test('an added trip comes into view, once', async ({ page }) => {
  // Installed before the page loads, so that the app's timers run on this clock, which `runFor`
  // moves on further down.
  await page.clock.install();
  await page.goto('/trips');
  const isOn = (name: string) =>
    expect(page.getByRole('tab', { name, exact: true })).toHaveAttribute('aria-selected', 'true');
  for (const trip of ['RTOK01', 'CKIN02', 'HOLD03', 'MULT09']) await addTrip(page, trip);
  await expect(page.getByText('MULT09')).toBeInViewport();

  // The list stays where the traveller leaves it.
  await page.getByText('HOLD03').scrollIntoViewIfNeeded();
  await page.getByRole('button', { name: 'Options for HOLD03' }).click();
  await page.getByRole('button', { name: 'Remove HOLD03' }).click();
  await expect(page.getByText('HOLD03')).toHaveCount(0);
  // Gives a second scroll to the added trip the time to happen; it must not, so CKIN02 is still in
  // view afterwards.
  await page.clock.runFor(1000);
  await atRest(page);
  await expect(page.getByText('CKIN02')).toBeInViewport();

  // In the second round PAST06 is already in the list, and adding it again must still open the
  // Past tab.
  for (let time = 1; time <= 2; time += 1) {
    await addTrip(page, 'PAST06');
    await isOn('Past');
    await page.getByRole('tab', { name: 'Active' }).click();
  }
  await page.getByRole('tab', { name: 'Past' }).click();
  await page.getByRole('button', { name: 'Options for PAST06' }).click();
  await page.getByRole('button', { name: 'Remove PAST06' }).click();
  await expect(page.getByText('No past trips')).toBeVisible();
  await isOn('Past');
});

test('a link to a trip leads to it, one that cannot be right says so', async ({ page }) => {
  // `CKIN` has four characters where a code has six.
  await page.goto('/reravozoz/CKIN/GARCIA');
  await page.getByRole('dialog').getByRole('button').click();
  // `%C3%AD` is the encoded í, so the name reaches the form as García and only the button is left
  // to press.
  await page.goto('/addtrip/CKIN02/Garc%C3%ADa');
  await page.getByRole('button', { name: 'Find my trip' }).click();
  await expect(codes(page)).toHaveText(['CKIN02']);
  // Small letters and a name without its accent must find the same trip.
  await page.goto('/reravozoz/ckin02/garcia');
  await expect(page.getByText('Mexico City to Cancún')).toBeVisible();
  await page.goto('/baggage/BAGS15/garcia');
  await page.getByRole('button', { name: 'Find my trip' }).click();
  await expect(page.getByText('What are you taking?')).toBeVisible();
});

test('two windows of the browser keep each other’s trips', async ({ context, page }) => {
  const other = await context.newPage();
  // Both windows are open before either adds a trip. One that wrote back only the trips it knew
  // would wipe out the other's.
  for (const window of [page, other]) await window.goto('/trips');
  await addTrip(page, 'RTOK01');
  await addTrip(other, 'CKIN02');
  for (const window of [page, other]) await expect(codes(window)).toHaveText(['CKIN02', 'RTOK01']);

  // A window in the background gets no frames, and its card would never finish sliding.
  await page.bringToFront();
  await page.getByRole('button', { name: 'Options for RTOK01' }).click();
  await page.getByRole('button', { name: 'Remove RTOK01' }).click();
  await expect(codes(other)).toHaveText(['CKIN02']);
  await other.reload();
  await expect(codes(other)).toHaveText(['CKIN02']);
});

test('a code that is half typed is left behind by Back only after a question', async ({ page }) => {
  const code = page.getByRole('textbox', { name: 'Reservation code or ticket number' });
  // `page.goBack` would also wait for a navigation, which need not come while the app asks its
  // question.
  const goBack = () => page.evaluate(() => history.back());
  await page.goto('/trips');
  await button(page, 'Add a trip').click();
  await code.fill('CKIN');
  await goBack();
  await button(page, 'Cancel').click();
  await expect(code).toHaveValue('CKIN');
  await goBack();
  await button(page, 'Leave without saving').click();
  await expect(code).toHaveCount(0);
  // Opened anew, the form is empty: leaving has dropped the draft.
  await button(page, 'Add a trip').click();
  await expect(code).toHaveValue('');
});
