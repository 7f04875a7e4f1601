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

  const download = page.waitForEvent('download');
  await button(page, 'Add to Apple Wallet').dblclick();
  await download;
  expect(backend.calls('appleWalletPass')).toMatchObject([{ body: { cobrandCards: 'ZQXGLD,SEIFNT' } }]);
});
