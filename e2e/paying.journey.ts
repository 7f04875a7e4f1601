import type { Page } from '@playwright/test';
import { charges } from '../backend/payments/charge';
import { button, expect, holdCalls, logIn, look, openTrip, test } from './journey';

const shown = (page: Page, name: string | RegExp) => button(page, name).filter({ visible: true }).last();

const byId = (page: Page, id: string) => page.getByTestId(id).filter({ visible: true });

const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });

async function fillIn(page: Page, values: Record<string, string>): Promise<void> {
  for (const [name, value] of Object.entries(values)) await field(page, name).fill(value);
}

const kept = (page: Page) =>
  page.evaluate(() => JSON.stringify([localStorage, sessionStorage, history.state]));

/** Fills in the open form of a new card, and uses it. */
async function typeCard(page: Page): Promise<void> {
  await fillIn(page, {
    'Card number': '5200000000052222',
    'Name on the card': 'Eva Ríos',
    'Expires (MM/YY)': '1239',
    Email: 'eva@example.com',
    'Phone number': '5587654321',
  });
  await page.getByLabel('Security code', { exact: true }).fill('111');
  await page
    .getByText('Search for the address')
    .or(page.getByPlaceholder('Search for the address'))
    .first()
    .click();
  await page.getByText('Enter the address myself').click();
  await fillIn(page, { 'Street and number': 'Reforma 1', 'Postal code': '06600', City: 'Mexico' });
  await shown(page, /^State/).click();
  await page.getByText('Jalisco').click();
  await shown(page, 'Use this card').click();
  await expect(page.getByText('Master Card •••• 2222')).toBeVisible();
}

test('from a bag to its confirmation, with a saved card', async ({ backend, page }) => {
  await logIn(page);
  await openTrip(page, 'BAGS15');
  await shown(page, /^Baggage/).click();
  await button(page, 'Add a bag').first().click();
  await shown(page, 'Add to cart').click();
  await shown(page, 'Review and pay').click();
  await expect(page.getByText('Visa •••• 4444')).toBeVisible();
  await look(page, 'review and pay');

  await shown(page, 'Pay $1,000 MXN').click();
  await page.getByLabel('Security code', { exact: true }).fill('123');
  await look(page, 'the security code');
  const release = await holdCalls(page, '**/ancillaries');
  await page.keyboard.press('Enter');
  await expect(page.getByText('Processing your payment…')).toBeVisible();
  await page.evaluate(() => history.back());
  await page.waitForTimeout(400);
  await expect(page.getByText('Processing your payment…')).toBeVisible();
  release();

  await expect(byId(page, 'addedItem')).toHaveCount(2);
  await look(page, 'the confirmation');
  await page.evaluate(() => history.back());
  await expect(shown(page, /^Baggage/)).toBeVisible();
  await expect(page.getByTestId('payButton')).toHaveCount(0);
  expect(backend.world.of(charges)).toMatchObject([{ amount: 1000, lastFour: '4444' }]);
});

test('from a search to its confirmation, with a typed card', async ({ backend, page }) => {
  const tomorrow = new Date(Date.now() + 86_400_000).toLocaleDateString('en-US', {
    month: 'long',
    day: 'numeric',
  });
  await page.goto('/');
  await page.getByText('Book', { exact: true }).click();
  await page.getByText('One way').click();
  for (const [end, airport] of [
    ['origin', 'MEX'],
    ['destination', 'CUN'],
  ] as const) {
    await byId(page, `bknHome_btn_${end}`).click();
    await page.getByRole('textbox').fill(airport);
    await page
      .getByRole('button', { name: new RegExp(airport) })
      .filter({ visible: true })
      .first()
      .click();
  }
  await byId(page, 'bknHome_btn_Dates').click();
  await page
    .getByRole('option', { name: new RegExp(`^${tomorrow},`) })
    .first()
    .click();
  await shown(page, /^Save date/).click();
  await byId(page, 'bknHome_btn_searchflight').click();
  await byId(page, 'bknFlightOptions_btn_selectFares').last().click();
  await page.getByRole('radio').nth(1).click();
  await byId(page, 'bknSelectFare_btn_confirm').click();

  await fillIn(page, {
    'First name': 'Eva',
    'Last name': 'Ríos',
    Email: 'eva@example.com',
    'Phone number': '5587654321',
  });
  await shown(page, 'Continue').click();
  await expect(page.getByRole('heading', { name: 'Customize your trip' })).toBeVisible();
  await shown(page, 'Continue').click();
  await shown(page, /^Complete/).click();
  await field(page, 'Date of birth').click();
  for (const name of ['1991', 'May 1991', 'May 4, 1991'])
    await page.getByRole('option', { name, exact: true }).click();
  await shown(page, /^Gender/).click();
  await page.getByText('Female').click();
  await field(page, 'Country of residence').click();
  await page.getByRole('dialog').getByRole('textbox').fill('Mexico');
  await page.getByRole('dialog').getByText('Mexico', { exact: true }).first().click();
  await shown(page, 'Save details').click();
  await shown(page, 'Continue to payment').click();

  await byId(page, 'paymentMethodRow').click();
  await typeCard(page);
  await look(page, 'the booking’s payment');
  const total = Number((await byId(page, 'payButton').innerText()).replace(/[^\d.]/g, ''));
  await byId(page, 'payButton').dblclick();

  await expect(page.getByText('Add bags')).toBeVisible();
  await look(page, 'the booking’s confirmation');
  expect(backend.world.of(charges)).toMatchObject([{ kind: 'booking', amount: total }]);
  expect(page.url() + (await kept(page))).not.toContain('5200000000052222');
  await shown(page, 'See my trip').click();
  await expect(shown(page, /^Check in/)).toBeVisible();
  await shown(page, 'Back').click();
  await expect(shown(page, 'Add a trip')).toBeVisible();
});

test('from Home’s offer of an upgrade to the new seats, with a typed card', async ({ backend, page }) => {
  await openTrip(page, 'SEAT24');
  await expect(shown(page, /^Baggage/)).toBeVisible();
  await page.goto('/');
  await byId(page, 'upgradeOffer').click();
  await expect(byId(page, 'upgradeTotal')).toContainText('$10,440 MXN');
  await look(page, 'the upgrade');
  await page.getByRole('checkbox', { name: /MTY – MEX/ }).click();
  await shown(page, 'Review and pay').click();
  await page.getByRole('dialog').getByRole('checkbox').click();
  await look(page, 'the flights left out');
  await shown(page, 'Review and pay').click();

  await byId(page, 'paymentMethodRow').click();
  await shown(page, /^Add/).click();
  await typeCard(page);
  await look(page, 'the upgrade’s payment');
  await byId(page, 'payButton').dblclick();
  await expect(byId(page, 'upgradedFlight')).toHaveCount(3);
  await look(page, 'the upgrade’s confirmation');
  expect(backend.world.of(charges)).toMatchObject([{ kind: 'upgrade', amount: 10440 }]);

  await shown(page, 'Choose your seats').click();
  await expect(page.getByText('Summit seats are included').first()).toBeVisible();
  await page.evaluate(() => history.back());
  await expect(shown(page, /^Baggage/)).toBeVisible();
  await page.goto('/');
  await expect(page.getByText('Your return flight')).toBeVisible();
  await expect(byId(page, 'upgradeOffer')).toHaveCount(0);
});
