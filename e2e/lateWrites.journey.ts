/*
 * Books a wheelchair while the back end is late in showing what was written to it. The app has to
 * remember its own request: the row says booked after going back, after a second save and after a
 * reload, and one update in all reaches the back end.
 */
import { lateness, reservationOf } from '../backend/reservations/reservations';
import { button, expect, openTrip, test } from './journey';

test('a wheelchair that the trip shows minutes later is booked once, and nobody is asked to book it again', async ({
  backend,
  page,
}) => {
  const row = page.getByRole('checkbox', { name: /^Ana Sofia Garcia/ });
  const open = async (): Promise<void> => {
    await openTrip(page, 'WCHR17');
    await page.getByText('Special requests').first().click();
    await expect(row).toBeVisible();
  };
  await open();
  // Set once the trip has loaded. Ten minutes outlast the journey, so "booked" cannot come from a
  // trip that has caught up.
  backend.world.of(lateness).seconds = 600;
  await row.click();
  await button(page, 'Save').click();
  await expect(page.getByText('Your requests are saved')).toBeVisible();
  await expect(row).toHaveAccessibleName(/Wheelchair booked/);

  await page.goBack();
  await page.getByText('Special requests').first().click();
  await expect(row).toHaveAccessibleName(/Wheelchair booked/);
  // Saves with nothing changed; the count of updates at the end shows that this sent none.
  await button(page, 'Save').click();
  await expect(page.getByText('Your requests are saved')).toBeVisible();

  await page.reload();
  await open();
  await expect(row).toHaveAccessibleName(/Wheelchair booked/);
  expect(backend.calls('updateReservation')).toHaveLength(1);
  const [ana] = reservationOf('WCHR17', backend.world)?.passengers ?? [];
  expect(ana?.ssrs).toHaveLength(2);
});
