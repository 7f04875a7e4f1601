/*
 * Logs a member in and follows the digital card from the hub to a phone's wallet, with the wallet
 * on offer depending on the browser's user agent. The last journey leaves the card for a form
 * under My wallet, and checks that a press still lands when the form moves beneath it.
 */
import { MEMBERS } from '../backend/fixtures/members';
import { readCode } from './codes';
import { button, expect, logIn, look, test } from './journey';

test('a member finds tier and points on the hub, and a card whose code can be read', async ({
  backend,
  page,
}) => {
  await logIn(page, MEMBERS.ORO);
  await expect(page.getByRole('heading', { name: /^Hi, Luc/i })).toBeVisible();
  await expect(page.getByTestId('hubHeader').getByText('4,000')).toBeVisible();
  await look(page, 'the hub');

  await button(page, 'Digital card').click();
  const code = page.getByRole('img', { name: 'Code of your member number' });
  await expect(code).toBeVisible();
  await look(page, 'the digital card');
  expect(await readCode(page)).toBe(MEMBERS.ORO.accountNumber);

  // Listens before the press, so that a quick download is not missed; awaiting it here would wait
  // for a press that never comes.
  const download = page.waitForEvent('download');
  await button(page, 'Add to Apple Wallet').dblclick();
  await download;
  // An array in toMatchObject has to match in length too, so the double click may make just one
  // call.
  expect(backend.calls('appleWalletPass')).toMatchObject([{ body: { cobrandCards: 'ZQXGLD,SEIFNT' } }]);
});

test.describe('on an Android phone', () => {
  test.use({ userAgent: 'Mozilla/5.0 (Linux; Android 15; Pixel 9) AppleWebKit/537.36 Chrome/140.0 Mobile' });

  test('the card goes into the wallet that the phone has', async ({ page }) => {
    await logIn(page, MEMBERS.ORO);
    await button(page, 'Digital card').click();
    await expect(button(page, 'Add to Google Wallet')).toBeVisible();
  });
});

test('a press reaches its field although a mistake shows above it in that moment', async ({ page }) => {
  await logIn(page);
  await page.getByRole('tab', { name: 'My wallet', exact: true }).click();
  await button(page, /^See all/).click();
  await button(page, 'Add a card').click();
  await page.getByLabel('Phone number', { exact: true }).fill('55');
  // Two pixels below the field's top edge: if a message above pushes the field down by more than
  // that while the button is held, the release falls outside it.
  await page.getByPlaceholder('Search for the address').hover({ position: { x: 20, y: 2 } });
  // As long as a finger stays.
  await page.mouse.down();
  await page.waitForTimeout(200);
  await page.mouse.up();
  await expect(page.getByText('Enter the address myself')).toBeVisible();
});
