import { expect, openTrip, test } from './journey';

test('a trip gives back the bag that was never paid, and knows of its passport after a restart', async ({
  backend,
  page,
}) => {
  await openTrip(page, 'XTRA16');
  await expect.poll(() => backend.calls('releaseExtras').map(({ status }) => status)).toEqual([200]);
  await page.getByText('Details', { exact: true }).click();
  await expect(page.getByText('Wi-Fi')).toBeVisible();
  await expect(page.getByText('Travel insurance')).toBeVisible();

  await openTrip(page, 'XTRA16');
  await page.getByText('Lucia Garcia').click();
  await expect(page.getByText('Passport (scanned)')).toBeVisible();
  await expect(page.getByText(/missing/)).toHaveCount(0);
});

test('an alternative flight is selected from the toast that said it could not be', async ({
  backend,
  page,
}) => {
  backend.next('selectFlight', { status: 500 });
  await page.goto('/gallery');
  await page.getByRole('button', { name: 'Alternative to a cancelled flight' }).click();
  await page.getByRole('button', { name: 'Select this flight' }).click();
  await expect(page.getByText('We couldn’t confirm that this flight is selected.')).toBeVisible();
  await page.getByText('Try again').last().click();
  await expect(page.getByRole('button', { name: 'Select this flight' })).toBeHidden();
  expect(backend.calls('selectFlight').map(({ status }) => status)).toEqual([500, 200]);

  // No sample of the gallery is one of the traveller's trips.
  await page.goto('/trips');
  await expect(page.getByRole('button', { name: 'Add a trip' })).toBeVisible();
  await expect(page.getByText('CANC04')).toHaveCount(0);
});
