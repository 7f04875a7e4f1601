/*
 * Follows the passport that a check-in asks for, on the same trip in two ways: a guest scans it
 * and saves it at the second try, while for a member it comes with her profile and she is ready
 * from the start. The first test compares the two requests to save, to see that nothing is lost
 * between them.
 */
import type { Page } from '@playwright/test';
import { button, expect, logIn, look, openTrip, test } from './journey';

/**
 * The second line starts with the nine characters of the passport number, G12345678. The 6 after
 * them is a check digit, and must not end up in the form.
 */
const LINES = 'P<MEXGARCIA<<ANA<SOFIA<<<<<<<<<<<<<<<<<<<<<<\nG123456786MEX9005145F4505019<<<<<<<<<<<<<<00';

async function startCheckin(page: Page, code: string): Promise<void> {
  await openTrip(page, code);
  await button(page, /^Check in/).click();
  await expect(page.getByRole('heading', { name: 'Who’s checking in?' })).toBeVisible();
}

test('a missing passport is scanned, refused once, saved, and its holder goes on', async ({
  backend,
  page,
}) => {
  await startCheckin(page, 'INTL25');
  await expect(page.getByRole('checkbox', { name: 'Ana Sofia Garcia' })).toBeDisabled();
  // \s also matches a no-break space between the number and its word.
  await button(page, /Ana Sofia Garcia.*1\sdetail missing/).click();
  await look(page, 'what a passenger owes');
  await button(page, /^Passport/).click();
  await button(page, 'Scan passport').click();
  await page.getByRole('textbox', { name: 'Machine-readable lines' }).fill(LINES);
  await look(page, 'the scanner');
  await button(page, 'Scan').click();
  await expect(page.getByRole('textbox', { name: 'Passport number' })).toHaveValue('G12345678');
  await page.getByLabel('Country of residence').click();
  await page.getByRole('dialog').getByText('Mexico', { exact: true }).click();
  await look(page, 'the passport form');

  // The refusal comes with status 200, so the app has to find it in fieldsFailed and can't go by
  // the status alone.
  const refusal = { passengers: [{ passengerNameNumber: '01.01', fieldsFailed: ['PASSPORT'] }] };
  // Holds for one call, so that "Try again" gets the backend's usual answer.
  backend.next('updateDocuments', { status: 200, body: refusal });
  await button(page, 'Save').click();
  await button(page, 'Try again').click();
  await expect(page.getByText('****5678 | Mexico')).toBeVisible();
  const [first, second] = backend.calls('updateDocuments').map(({ body }) => body);
  // The retry has to send the same body, including the mark that the passport was scanned, without
  // asking for anything again.
  expect(second).toEqual(first);
  expect(second).toMatchObject({ passengers: [{ passport: { passportScanned: true } }] });

  await button(page, 'Continue with 1 passenger').click();
  await expect(button(page, 'Accept and check in')).toBeVisible();
  await button(page, 'Back').click();
  // Going on and back must not untick her, though her box was disabled when the check-in began.
  await expect(page.getByRole('checkbox', { name: 'Ana Sofia Garcia' })).toBeChecked();
});

test('a member finds her passport taken from her profile', async ({ page }) => {
  // The trip's link loads the app anew, so the login has to be complete.
  const profile = page.waitForResponse('**/uc/profile*');
  await logIn(page);
  await profile;
  await startCheckin(page, 'INTL25');
  await expect(button(page, /Ana Sofia Garcia.*Ready to check in/)).toBeVisible();
  await expect(button(page, /Luis Garcia.*5\sdetails missing/)).toBeVisible();
});
