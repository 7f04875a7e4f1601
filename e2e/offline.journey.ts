/*
 * Checks what a traveller sees when the code of a screen can't be fetched, because the connection
 * is gone or the server no longer has the file. The first test lets the scripts requested ahead
 * finish before it goes offline, while the second goes offline before the screen is asked for. The
 * third imitates a stale page and a missing script with routes.
 */
import type { Request } from '@playwright/test';
import { addTrip, button, expect, look, test } from './journey';

test('a saved trip that was never opened opens without a connection, each screen under its title', async ({
  context,
  page,
}) => {
  const downloads = new Set<Request>();
  page.on('request', (request) => request.resourceType() === 'script' && downloads.add(request));
  page.on('requestfinished', (request) => downloads.delete(request));
  // Not awaited yet: the wait has to be registered before the page loads, or an early request
  // would be missed.
  const isFetchedAhead = page.waitForRequest(/tripFlow/);

  await page.goto('/trips');
  await addTrip(page, 'RTOK01');
  await expect(page).toHaveTitle('My trips · Zenqora');
  await isFetchedAhead;
  // An empty set could also mean that nothing was asked for yet, so the wait for tripFlow comes
  // first. A failed request stays in the set and makes this poll time out.
  await expect.poll(() => downloads.size).toBe(0);
  await context.setOffline(true);

  await page.getByText('RTOK01').click();
  await expect(page).toHaveTitle('Your trip · Zenqora');
  await page.getByText('Details', { exact: true }).first().click();
  await expect(page.getByText('On board')).toBeVisible();
  await expect(page).toHaveTitle('Flight details · Zenqora');
});

test('a screen that cannot be fetched has a way back, and comes by itself with the connection', async ({
  context,
  page,
}) => {
  await page.goto('/trips');
  await expect(button(page, 'Add a trip')).toBeVisible();
  await context.setOffline(true);
  await button(page, 'Add a trip').click();
  await expect(button(page, 'Try again')).toBeVisible();
  await expect(page.getByText('You’re offline')).toBeVisible();
  await look(page, 'a screen that was not fetched');
  await button(page, 'Back').click();

  await button(page, 'Add a trip').click();
  await expect(button(page, 'Try again')).toBeVisible();
  await context.setOffline(false);
  await expect(button(page, 'Find my trip')).toBeVisible();
});

test('a screen that a new release has taken away is asked of the new one', async ({ page }) => {
  // The page of a release whose app had another name.
  await page.route(
    '**/trips',
    async (route) => {
      const response = await route.fetch();
      // For example, /index-ab1.js" becomes /index-ab1.js?old", the same script under another
      // address.
      const body = (await response.text()).replace(/(\/index-\w+\.js)"/, '$1?old"');
      await route.fulfill({ response, body });
    },
    { times: 1 },
  );
  await page.route('**/BookingView-*.js', (route) => route.fulfill({ status: 404 }));
  // The 404 is lifted by a request for an address ending in /booking, so a retry that merely
  // repeated the import would keep failing.
  await page.route('**/booking', (route) => page.unroute('**/BookingView-*.js').then(() => route.continue()));
  await page.goto('/trips');
  await page.getByRole('tab', { name: 'Book' }).click();
  await button(page, 'Try again').click();
  await expect(page.getByText('One way')).toBeVisible();
});
