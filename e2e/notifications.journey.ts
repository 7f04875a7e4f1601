import { addTrip, button, expect, look, test } from './journey';

test('whoever asks for it is reminded of check-in, and a push leads to its trip', async ({
  page,
  request,
}) => {
  await page.goto('/more');
  await button(page, 'Notifications').click();
  const tripUpdates = page
    .getByRole('group', { name: 'Trip updates' })
    .getByRole('switch', { name: 'Push notifications' });
  await expect(tripUpdates).toBeVisible();
  await look(page, 'notification preferences');
  await tripUpdates.click();

  await page.getByRole('tab', { name: 'My trips' }).click();
  await addTrip(page, 'CKIN02');
  const data = { id: 'gate', title: 'Your gate has changed', typeNotification: 'news', action: 'open' };
  await request.post('/control/push', { data: { ...data, _od: 'zenqoraapp://reravozoz/CKIN02/GARCIA' } });
  await page.getByRole('tab', { name: 'More', exact: true }).click();
  await button(page, 'Back').click();
  await button(page, 'Inbox, 2 unread').click({ timeout: 15_000 });
  await expect(page.getByText('Check-in is open for your flight to Cancún.')).toBeVisible();
  await look(page, 'the inbox');

  await page.getByRole('tab', { name: 'News (1)' }).click();
  await button(page, 'Open: Your gate has changed').click();
  await expect(button(page, 'More options')).toBeVisible();
});
