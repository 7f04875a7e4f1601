/*
 * Loads one trip twice: at first it has to give back its unpaid extras unasked, and the second
 * time it has to show the scanned passport with nothing missing.
 */
import { expect, openTrip, test } from './journey';

test('a trip gives back the bag that was never paid, and knows of its passport after a restart', async ({
  backend,
  page,
}) => {
  await openTrip(page, 'XTRA16');
  // No click sets off the release, so it is polled for; the list allows one call, and that one
  // must succeed.
  await expect.poll(() => backend.calls('releaseExtras').map(({ status }) => status)).toEqual([200]);
  await page.getByText('Details', { exact: true }).click();
  await expect(page.getByText('Wi-Fi')).toBeVisible();
  await expect(page.getByText('Travel insurance')).toBeVisible();

  await openTrip(page, 'XTRA16');
  await page.getByText('Lucia Garcia').click();
  await expect(page.getByText('Passport (scanned)')).toBeVisible();
  await expect(page.getByText(/missing/)).toHaveCount(0);
});
