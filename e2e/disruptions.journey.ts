/*
 * Puts trips in trouble through the backend's control routes or picks ones that are in it, then
 * checks what the app says and offers: an undone check-in, an accepted new time, other flights
 * after a lost connection, the way on after a diversion. Trips and Home are loaded again in
 * between, to see that news and answers outlast the screen on which they first appeared.
 */
import type { Page } from '@playwright/test';
import { button, expect, look, openTrip, test } from './journey';

const heading = (page: Page, name: string | RegExp) => page.getByRole('heading', { name });

test('a check-in is undone before its late flight is exchanged', async ({ backend, page }) => {
  await openTrip(page, 'CKDL19');
  await button(page, 'See my options').click();
  await look(page, 'the question about the check-in');
  await button(page, 'Undo my check-in').click();
  await expect(heading(page, 'Another flight for you')).toBeVisible();
  expect(backend.calls('paxOffLoad')).toHaveLength(2);
  // Opened anew, the trip has to show both halves of the result: the late flight still waits for
  // an exchange, and the passes are gone.
  await openTrip(page, 'CKDL19');
  await expect(button(page, 'See my options')).toBeVisible();
  await expect(page.getByText('Boarding pass')).toHaveCount(0);
});

test('a small change is confirmed on its own trip', async ({ backend, page }) => {
  // Set before the trip is opened, so that the app finds the setting when it loads.
  await page.request.post('/control/storefront', { data: { showMinorDisruptions: true } });
  await openTrip(page, 'MINO16');
  await look(page, 'a flight that leaves earlier');
  await button(page, 'Accept the new time').click();
  await expect(page.getByText('Your flight leaves earlier')).toHaveCount(0);
  await openTrip(page, 'MINO16');
  await expect(heading(page, 'Hermosillo to Mexico City')).toBeVisible();
  await expect(page.getByText('Your flight leaves earlier')).toHaveCount(0);
  const confirmations = backend.calls('flightConfirmationIrops');
  // Comparing the whole list demands a single confirmation with this trip's code in its header; a
  // repeated one, or one for another trip, fails.
  expect(confirmations.map(({ headers }) => headers.reservationcode)).toEqual(['MINO16']);
});

test('who loses a connection is led to other flights, from Home too', async ({ page }) => {
  // The gap between the flights depends on both, so both are set: a delay of 300 on the first and
  // 0 on the second leaves too little time to connect.
  await page.request.post('/control/trip', { data: { code: 'CKDL19', flight: 1, delay: 300 } });
  await page.request.post('/control/trip', { data: { code: 'CKDL19', flight: 2, delay: 0 } });
  await openTrip(page, 'CKDL19');
  const news = page.getByText('There isn’t enough time for your connection').filter({ visible: true });
  await expect(news).toHaveCount(1);
  await expect(button(page, 'Contact us')).toHaveCount(0);
  await page.goto('/');
  await button(page, 'See my options').click();
  await button(page, 'Undo my check-in').click();
  await expect(button(page, 'Take this flight')).toBeVisible();
});

test('who lands elsewhere reads where, and then how they go on', async ({ backend, page }) => {
  test.slow();
  // Installed before the app is loaded, so that its timers run on the clock that the test moves.
  await page.clock.install();
  await openTrip(page, 'FLYN22');
  let passed = 0;
  // Moves both clocks together. The backend takes the total since the start and the page just the
  // step: after 80 and then 70 minutes the backend is set to 150, while the page leaps by 70. The
  // backend goes first, so that requests set off by the leap already meet the new time.
  const pass = async (minutes: number) => {
    passed += minutes;
    backend.world.setClock(passed);
    await page.clock.fastForward(minutes * 60_000);
  };
  // To a request that is under way the leap is a timeout, after which the app asks again in 20 seconds.
  const afterLeap = { timeout: 30_000 };
  // It lands after 65 minutes, and a little later its status says where.
  await page.request.post('/control/diversion', { data: { code: 'FLYN22', seconds: 70 * 60 } });
  // 80 minutes lie past both the landing at 65 and the news of the diversion at 70.
  await pass(80);
  const news = page.getByText('Your flight was diverted to Cancún').filter({ visible: true });
  await expect(news).toBeVisible(afterLeap);
  await look(page, 'the trip that ended elsewhere');
  await page.goto('/trips');
  await expect(news).toBeVisible();
  // The flight has landed, but not where the trip was going, so the list must not call it
  // completed.
  await expect(page.getByText('Completed')).toHaveCount(0);
  await page.goto('/');
  await expect(news).toBeVisible();
  await look(page, 'Home after a landing elsewhere');

  await pass(70);
  await expect(heading(page, 'Next, your flight to Mérida')).toBeVisible(afterLeap);
});
