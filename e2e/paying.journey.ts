/*
 * Takes three purchases from their start to the confirmation: a bag with a saved card, then a
 * flight and an upgrade with a typed one. The tests compare the amounts with the charges recorded
 * in the backend's world, not just with what the screen says. After the confirmation each one
 * walks back through the app, where the finished purchase must not get in the way.
 */
import type { Page } from '@playwright/test';
import { charges } from '../backend/payments/charge';
import { byId, EVA, fillIn, introduce, priceOn, searchFlights, shown, typeCard } from './booking';
import { button, expect, goBackTo, holdCalls, logIn, look, openTrip, test } from './journey';

/**
 * Puts everything the browser keeps for this page into one string, so that a single search covers
 * both storages and the state of the current history entry.
 */
const kept = (page: Page) =>
  page.evaluate(() => JSON.stringify([localStorage, sessionStorage, history.state]));

test('from a bag to its confirmation, with a saved card', async ({ backend, page }) => {
  await logIn(page);
  await openTrip(page, 'BAGS15');
  await shown(page, /^Baggage/).click();
  await button(page, 'Add a bag').first().click();
  await shown(page, 'Add to cart').click();
  await shown(page, 'Review and pay').click();
  await expect(page.getByText('Visa •••• 4444')).toBeVisible();
  await look(page, 'review and pay');

  await shown(page, 'Pay $800 MXN').click();
  await page.getByLabel('Security code', { exact: true }).fill('123');
  await look(page, 'the security code');
  // The calls are held from before the press until release(), so the payment is certain to be
  // under way while going back is tried.
  const release = await holdCalls(page, '**/ancillaries');
  await page.keyboard.press('Enter');
  await expect(page.getByText('Processing your payment…')).toBeVisible();
  await page.evaluate(() => history.back());
  // Gives the page time to react to going back. Without the pause, the next check could pass on a
  // screen that was about to leave.
  await page.waitForTimeout(400);
  await expect(page.getByText('Processing your payment…')).toBeVisible();
  release();

  await expect(byId(page, 'addedItem')).toHaveCount(2);
  await look(page, 'the confirmation');
  await goBackTo(page, button(page, /^Baggage/));
  await expect(page.getByTestId('payButton')).toHaveCount(0);
  await goBackTo(page, button(page, 'Add a trip'));
  // The four digits show that the charge went to the saved card which the review named.
  expect(backend.world.of(charges)).toMatchObject([{ amount: 800, lastFour: '4444' }]);
});

test('from a search to its confirmation, with a typed card', async ({ backend, page }) => {
  await searchFlights(page, { from: 'MEX', to: 'CUN', days: [1] });
  await byId(page, 'bknFlightOptions_btn_selectFares').last().click();
  await page.getByRole('radio').nth(1).click();
  await byId(page, 'bknSelectFare_btn_confirm').click();

  await fillIn(page, EVA);
  await shown(page, 'Continue').click();
  await expect(page.getByRole('heading', { name: 'Customize your trip' })).toBeVisible();
  await shown(page, 'Continue').click();
  await shown(page, /^Complete/).click();
  await introduce(page, { born: 1991, gender: 'Female' });
  await shown(page, 'Save details').click();
  await shown(page, 'Continue to payment').click();

  await byId(page, 'paymentMethodRow').click();
  await typeCard(page);
  await look(page, 'the booking’s payment');
  // Read now, because the total is compared with the charge after this screen has gone.
  const total = await priceOn(page);
  // Two quick presses must lead to one charge. The check of the charges below would fail on a
  // second one, since toMatchObject compares the length of an array too.
  await byId(page, 'payButton').dblclick();

  await expect(page.getByText('Add bags')).toBeVisible();
  await look(page, 'the booking’s confirmation');
  expect(backend.world.of(charges)).toMatchObject([{ kind: 'booking', amount: total }]);
  // The full card number must be neither in the address nor in anything the browser keeps after
  // the payment.
  expect(page.url() + (await kept(page))).not.toContain('5200000000052222');
  await shown(page, 'See my trip').click();
  await expect(shown(page, /^Check in/)).toBeVisible();
  await goBackTo(page, button(page, 'Add a trip'), byId(page, 'bknHome_btn_searchflight'));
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
  // The first press of "Review and pay" opens a dialog instead of the payment. Its box is ticked
  // before the same words are pressed again to go on.
  await page.getByRole('dialog').getByRole('checkbox').click();
  await look(page, 'the flights left out');
  await shown(page, 'Review and pay').click();

  await byId(page, 'paymentMethodRow').click();
  await typeCard(page);
  await look(page, 'the upgrade’s payment');
  await byId(page, 'payButton').dblclick();
  await expect(byId(page, 'upgradedFlight')).toHaveCount(3);
  await look(page, 'the upgrade’s confirmation');
  expect(backend.world.of(charges)).toMatchObject([{ kind: 'upgrade', amount: 10440 }]);

  await shown(page, 'Choose seats').click();
  await expect(page.getByText('Summit seats are included').first()).toBeVisible();
  await goBackTo(page, button(page, /^Baggage/), page.getByText('Your return flight'));
  // The offer that began this walk must not be made again once it has been bought.
  await expect(byId(page, 'upgradeOffer')).toHaveCount(0);
});
