/*
 * Reads what the app reports to its vendors while a traveller adds a trip, opens it and changes an
 * address. One test looks through the log for what must and must not be in it; the other makes
 * logging fail and expects the same journey to succeed.
 */
import type { Page } from '@playwright/test';
import { reservations } from '../backend/reservations/records';
import { addTrip, expect, test } from './journey';

/** Adds a trip, opens it and changes its e-mail address. */
async function travel(page: Page) {
  await page.goto('/trips');
  await addTrip(page, 'RTOK01');
  await page.getByText('RTOK01').click();
  await page.getByText('ana@example.com').click();
  await page.getByRole('textbox', { name: /mail/i }).fill('sofia@example.com');
  await page.getByRole('button', { name: /^(Save|Update)/ }).click();
  await expect(page.getByText('sofia@example.com')).toBeVisible();
}

/**
 * The expression is passed as text because the log is a global of the page, unknown to the types
 * here. The result is one string, so the checks match against its JSON.
 */
const readLog = (page: Page) => page.evaluate<string>('JSON.stringify(telemetry.all())');

test('the vendors learn what the traveller did, but no document and no address', async ({
  backend,
  page,
}) => {
  // Gives the passengers documents before the trip is loaded; without them the search for leaked
  // numbers would have nothing to find.
  for (const { passengerInfo } of backend.world.of(reservations).records.get('RTOK01')?.passengers ?? []) {
    passengerInfo.passport = { number: 'G55443322' };
    passengerInfo.travelerNumber = { code: 'KTN', number: 'TT9988776' };
  }
  await travel(page);

  // The change of address is the last thing done, so once its event is there the log can be read a
  // single time.
  await expect.poll(() => readLog(page)).toContain('"reravoZozEvent","updateContact"');
  const log = await readLog(page);
  expect(log).toContain('{"storefront":"en-us"}');
  expect(log).toContain('"Q_Language","EN"');
  expect(log).toMatch(/"appViews","MyTripsList",\{[^}]*"eventPerView":"true"/);
  expect(log).toMatch(/"pnr_lookup",\{[^}]*"pnr":"RTOK01"/);
  expect(log).not.toMatch(/G55443322|TT9988776|@example\.com/);
});

test('with every vendor failing, the traveller notices nothing', async ({ page }) => {
  // Each adapter writes to the log, so a log that takes nothing makes them all fail.
  await page.addInitScript(`Object.defineProperty(globalThis, 'telemetry', {
    set: (log) => { log.all().push = () => { throw new Error('blocked'); }; },
  })`);
  const lost: string[] = [];
  page.on('console', (line) => lost.push(line.text()));

  await travel(page);

  // Shows that a vendor really failed. Without this line the test would also pass if the blocked
  // log had no effect.
  expect(lost).toContain('Error to register firebase event: blocked');
});
