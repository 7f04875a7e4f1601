/*
 * Checks that a purchase isn't paid twice unnoticed when it is open in two windows or when the
 * outcome of the first attempt is unclear. Both windows are pages of one browser context and so
 * share its storage, which lets one learn of an attempt made in the other. Reloading the page or
 * removing the trip must not make the app forget that attempt. Beside the messages on the screen,
 * the tests count the charges or payment calls that reached the backend.
 */
import type { Page } from '@playwright/test';
import { charges } from '../backend/payments/charge';
import { lateness } from '../backend/reservations/reservations';
import { byId, EVA, fillIn, introduce, searchFlights, shown, typeCard } from './booking';
import { addTrip, button, chooseFromMenu, expect, openTrip, test } from './journey';

// Triples the time limit of each test here, from the 60 seconds of the configuration to 180.
test.slow();

const earlier = (page: Page) => page.getByText('An earlier payment may have gone through');
/**
 * The question may have either role. When several are open, last() takes the one that comes latest
 * in the document.
 */
const dialog = (page: Page) => page.getByRole('alertdialog').or(page.getByRole('dialog')).last();

/** Opens the payment of the held trip, which is open, up to its button. */
async function reviewHeld(page: Page, code: string): Promise<void> {
  // The tests also come here after an attempt to pay, when the button may have the second name.
  await shown(page, /^(Pay now|Check my payment)$/).click();
  await byId(page, 'paymentMethodRow').click();
  await typeCard(page, code);
  await page.getByRole('checkbox').check();
}

test('a held trip that may have been paid is not sold again without a word, in no window and after no removal', async ({
  backend,
  context,
  page,
}) => {
  const other = await context.newPage();
  await openTrip(other, 'HOLD03');
  // This window is brought up to its button before any payment is tried, so its screen was drawn
  // when there was nothing to warn of.
  await reviewHeld(other, '111');
  await page.bringToFront();
  await openTrip(page, 'HOLD03');
  await reviewHeld(page, '777');
  await byId(page, 'payButton').click();
  await expect(page.getByText('This purchase can’t be paid again')).toBeVisible();

  await other.bringToFront();
  await expect(earlier(other)).toBeVisible();
  await byId(other, 'payButton').click();
  await expect(dialog(other)).toContainText('Pay again?');
  // Reloading leaves the question unanswered, so this window doesn't go on to pay.
  await other.reload();

  await page.bringToFront();
  await openTrip(page, 'HOLD03');
  await chooseFromMenu(page, 'Remove from my trips');
  await shown(page, 'Remove').click();
  await expect(button(page, 'Add a trip').first()).toBeVisible();
  // The reload drops what the page held in memory. The warning further down must therefore come
  // from something that outlives both the removal and the page.
  await page.reload();
  await addTrip(page, 'HOLD03');
  await page.getByText('HOLD03').first().click();
  await reviewHeld(page, '111');
  await expect(earlier(page)).toBeVisible();
  await byId(page, 'payButton').click();
  await expect(dialog(page)).toContainText('Pay again?');
  // One charge in all: the two presses that were met with "Pay again?" added none.
  expect(backend.world.of(charges)).toMatchObject([{ amount: 5800 }]);
});

test('a charge that the trip shows late is made once, and another one only after a question', async ({
  backend,
  page,
}) => {
  await openTrip(page, 'HOLD03');
  await reviewHeld(page, '123');
  // Set to 600 seconds, more than the 180 the test may run, so the trip can't show the charge in
  // the meantime.
  backend.world.of(lateness).seconds = 600;
  // The app gets a 504 although the charge is made: the single charge found at the end comes from
  // this call, as the later press stops at a question.
  backend.next('paymentsOnHold', { status: 504, isHandled: true });
  await byId(page, 'payButton').click();
  await expect(dialog(page)).toContainText('Your trip doesn’t show a payment yet');
  await page.reload();
  await reviewHeld(page, '123');
  await expect(earlier(page)).toBeVisible();
  await byId(page, 'payButton').click();
  await expect(dialog(page)).toContainText('Pay again?');
  expect(backend.world.of(charges)).toMatchObject([{ amount: 5800 }]);
});

test('a bag that is paid in one window is not charged in the other, which pressed before', async ({
  backend,
  context,
  page,
}) => {
  const reviewBag = async (window: Page): Promise<void> => {
    await window.bringToFront();
    await openTrip(window, 'BAGS15');
    await shown(window, /^Baggage/).click();
    await button(window, 'Add a bag').first().click();
    await shown(window, 'Add to cart').click();
    await shown(window, 'Review and pay').click();
    await byId(window, 'paymentMethodRow').click();
    await typeCard(window, '123');
  };
  const other = await context.newPage();
  await reviewBag(other);
  await reviewBag(page);
  // Queued after both reviews, so that it meets the first press. The 8 seconds leave this window
  // waiting while the other one pays.
  backend.next('cybersource', { delay: 8000 });
  await other.bringToFront();
  await byId(other, 'payButton').click();
  // The delayed call must have arrived before the second window pays, or the delay would fall on
  // the wrong window.
  await expect.poll(() => backend.calls('cybersource')).toHaveLength(1);
  await page.bringToFront();
  await byId(page, 'payButton').click();
  await expect(byId(page, 'addedItem')).toHaveCount(2);
  await other.bringToFront();
  await expect(dialog(other)).toContainText('Nothing was charged this time');
  // Both windows pressed the button, but only one payment was posted.
  expect(backend.calls('postPayment')).toHaveLength(1);
});

/** From a search to the button of the payment. */
async function reviewBooking(page: Page, code: string): Promise<void> {
  await searchFlights(page, { from: 'MEX', to: 'CUN', days: [3] });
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
  await typeCard(page, code);
}

test('a flight that may have been bought in one window is not bought in the other without a word', async ({
  backend,
  context,
  page,
}) => {
  const other = await context.newPage();
  await reviewBooking(other, '111');
  await page.bringToFront();
  await reviewBooking(page, '444');
  await byId(page, 'payButton').click();
  await expect(dialog(page)).toContainText('We’re still confirming your payment');

  await other.bringToFront();
  // This window was ready to pay before the attempt in the other one, and has to show the warning
  // without being reloaded.
  await expect(other.getByText(/You may have paid for/)).toBeVisible();
  await byId(other, 'payButton').click();
  await expect(dialog(other)).toContainText('Book again?');
  expect(backend.world.of(charges)).toHaveLength(1);
});
