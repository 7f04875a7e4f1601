/*
 * Sends pushes through the back end's control route and checks what the app makes of them: entries
 * in the inbox that lead to a trip, and a gate that is updated on the trip and on the boarding
 * pass. Both journeys use trip CKIN02, which the second also alters directly in backend.world.
 */
import { changeTrip } from '../backend/control';
import { addTrip, button, expect, holdCalls, look, openTrip, test } from './journey';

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
  // The _od value carries the trip code and the surname, and opening the message later leads to
  // that trip.
  await request.post('/control/push', { data: { ...data, _od: 'zenqoraapp://reravozoz/CKIN02/GARCIA' } });
  await page.getByRole('tab', { name: 'More', exact: true }).click();
  await button(page, 'Back').click();
  // The two unread are the check-in reminder and the pushed news; the longer timeout leaves room
  // for both to arrive.
  await button(page, 'Inbox, 2 unread').click({ timeout: 15_000 });
  await expect(page.getByText('Check-in is open for your flight to Cancún.')).toBeVisible();
  await look(page, 'the inbox');

  await page.getByRole('tab', { name: 'News (1)' }).click();
  await button(page, 'Open: Your gate has changed').click();
  await expect(button(page, 'More options')).toBeVisible();
});

test('a new gate that is pushed is asked for at once, on the trip and on its pass', async ({
  backend,
  page,
  request,
}) => {
  const pushGate = async (gate: string) => {
    // The gate is changed before the push goes out, as the push makes the page ask at once and it
    // would otherwise get the old gate.
    changeTrip({ code: 'CKIN02', gate }, backend.world);
    const flight = { lastName: 'GARCIA', reservationCode: 'CKIN02' };
    await request.post('/control/push', { data: { id: gate, title: `New gate: ${gate}`, flight } });
  };
  changeTrip({ code: 'CKIN02', gate: '51' }, backend.world);
  await openTrip(page, 'CKIN02');
  await expect(page.getByText('Gate 51').last()).toBeVisible();
  // Holding the answer keeps Updating… on screen long enough to be seen; it has to be set up
  // before the push.
  const release = await holdCalls(page, '**/flightstats?*');
  await pushGate('77');
  await expect(page.getByText('Updating…')).toBeVisible();
  release();
  await expect(page.getByText('Gate 77').last()).toBeVisible();

  await button(page, 'Check in').last().click();
  await page.getByRole('checkbox').check();
  for (const name of [/^Continue with/, 'Accept and check in', 'View boarding pass'])
    await button(page, name).click();
  await expect(page.getByText('77', { exact: true })).toBeVisible();
  await pushGate('78');
  await expect(page.getByText('78', { exact: true })).toBeVisible();
});
