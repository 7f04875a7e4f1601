/*
 * Takes travellers through both sign-up forms and a member through a change of PIN and password.
 * The helpers fill in what the forms share, and the codes are read from the backend's mailbox
 * instead of a real one. Each test ends logged in; the sign-ups are also compared with the member
 * record that the backend then holds. The order matters throughout, since a code exists only once
 * the page has asked for it.
 */
import type { Page } from '@playwright/test';
import type { Backend } from '../backend/backend';
import { MEMBERS, PASSWORD } from '../backend/fixtures/members';
import { lastCode } from '../backend/members/mailbox';
import { memberWithEmail } from '../backend/members/members';
import { button, expect, holdCalls, logIn, look, sendLogin, test } from './journey';

const EMAIL = 'rosa+trips@example.com';
const SECRET = 'Despegar2028';

// Each of these roads fills in a whole form, or two.
test.slow();

/**
 * The exact name keeps "Password" from also matching "Confirm password", which would make the
 * locator ambiguous.
 */
const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });

/**
 * The fields are filled one after another, in the order in which they are written down.
 */
async function fill(page: Page, values: Record<string, string>): Promise<void> {
  for (const [name, value] of Object.entries(values)) await field(page, name).fill(value);
}

/**
 * Works for any field that opens the searchable list of countries. It returns only when the search
 * field is gone, so that the next step doesn't meet a list that is still closing.
 */
async function chooseCountry(page: Page, name: string, country: string): Promise<void> {
  await field(page, name).click();
  await field(page, 'Search by name').fill(country);
  await button(page, new RegExp(country)).click();
  await expect(field(page, 'Search by name')).toHaveCount(0);
}

/** What both forms ask of a person. */
async function introduce(page: Page): Promise<void> {
  // The number is typed with a country code, spaces and a dash on purpose: the tests later expect
  // the bare 5512345678, with the code kept apart.
  await fill(page, {
    'First name': 'Rosa',
    'Last name': 'Muñoz',
    Email: EMAIL,
    'Phone number': '+52 55 1234-5678',
  });
  await field(page, 'Date of birth').click();
  // Year, month and day are asked for in this order and give 1991-03-14. The word boundaries keep
  // 14 from matching inside a longer number such as the year.
  for (const part of [/1991/, /^Mar/, /\b14\b/])
    await page.getByRole('dialog').getByLabel(part).last().click();
  await button(page, 'Gender').click();
  await page.getByText('Female').click();
}

/**
 * The code is read at once, without waiting, so the field has to be visible first as the sign that
 * the request went through. The action names the button, which differs from form to form.
 */
async function enterCode(page: Page, backend: Backend, email: string, action: string): Promise<void> {
  await expect(field(page, 'Verification code')).toBeVisible();
  await field(page, 'Verification code').fill(lastCode(email, backend.world));
  await button(page, action).click();
}

/**
 * Gathers local storage, the history entry and the address into one text, in which a password can
 * be searched for. Session storage and databases are not part of it.
 */
const keptInClear = (page: Page) =>
  page.evaluate(() => JSON.stringify([{ ...localStorage }, history.state, location.href]));

test('a traveller joins by the quick form, puts a name right on the way, and is logged in', async ({
  backend,
  page,
}) => {
  await page.goto('/profile');
  await page.getByRole('tab', { name: 'Sign up' }).click();
  await button(page, /Quick sign-up/).click();
  await introduce(page);
  await chooseCountry(page, 'Nationality', 'Mexico');
  await look(page, 'the first step');
  await button(page, 'Continue').click();

  await button(page, 'Edit').first().click();
  await fill(page, { 'First name': 'Rosa María' });
  await look(page, 'the sheet of a section');
  await button(page, 'Save changes').click();
  // Names are shown in capitals and without accents, so "Rosa María" comes back as ROSA MARIA.
  await expect(page.getByText('First name : ROSA MARIA')).toBeVisible();
  await button(page, 'Edit').last().click();
  // Only the country code changes; the number typed earlier stays, now behind +34.
  await chooseCountry(page, 'Code', 'Spain');
  await button(page, 'Save changes').click();
  await expect(page.getByText('+34 5512345678')).toBeVisible();
  // The two passwords differ here. The form must notice this by itself, before it asks the backend
  // for a code.
  await fill(page, { Password: SECRET, 'Confirm password': PASSWORD });
  for (const consent of [/terms/, /privacy/]) await page.getByRole('checkbox', { name: consent }).click();
  await button(page, 'Email me a code').click();
  await expect(page.getByText('The passwords don’t match')).toBeVisible();
  expect(backend.calls('enrolmentCode')).toEqual([]);
  await fill(page, { 'Confirm password': SECRET });
  await look(page, 'the second step');
  await button(page, 'Email me a code').click();

  await expect(field(page, 'Verification code')).toBeVisible();
  await look(page, 'the code');
  // The login that follows the sign-up is held back, so that the message about the new account
  // stays long enough to be seen. The hold must be in place before the code is sent.
  const release = await holdCalls(page, '**/uc/login');
  await enterCode(page, backend, EMAIL, 'Create my account');
  await expect(page.getByText('Account created')).toBeVisible();
  await look(page, 'the new account');
  release();
  await expect(button(page, 'Settings')).toBeVisible();
  expect(memberWithEmail(EMAIL, backend.world)).toMatchObject({
    firstName: 'ROSA MARIA',
    born: '1991-03-14',
  });
  expect(await keptInClear(page)).not.toContain(SECRET);
});

test('a traveller joins from Home in one form, which is still there after a step back', async ({
  backend,
  page,
}) => {
  await page.goto('/');
  await button(page, 'Join now').click();
  // Mexico's code is already filled in before anything is typed.
  await expect(field(page, 'Code')).toHaveValue('+ 52');
  await introduce(page);
  await chooseCountry(page, 'Code', 'Spain');
  await chooseCountry(page, 'Country of residence', 'Spain');
  await fill(page, { 'Second last name': 'Peña', PIN: '2580', Password: SECRET, 'Confirm password': SECRET });
  // Agreeing at the end of the text stands for ticking the terms, so the loop below ticks just the
  // other two consents.
  await button(page, 'Read: Terms and conditions').click();
  await look(page, 'the terms');
  await button(page, 'Agree and continue').click();
  for (const consent of [/privacy notice$/, /Europe/])
    await page.getByRole('checkbox', { name: consent }).click();
  await look(page, 'the form');
  await button(page, 'Email me a code').click();

  await expect(field(page, 'Verification code')).toBeVisible();
  // The form is left and found again twice, once by its own button and once by the browser's. Each
  // time a new code is asked for, and the last one is used.
  await button(page, 'Back').click();
  await expect(field(page, 'Email')).toHaveValue(EMAIL);
  await button(page, 'Email me a code').click();
  await expect(field(page, 'Verification code')).toBeVisible();
  await look(page, 'the code, from Home');
  await page.goBack();
  await button(page, 'Email me a code').click();
  await enterCode(page, backend, EMAIL, 'Create my account');
  await expect(button(page, 'Settings')).toBeVisible();
  // Here too the accent is dropped, from Peña to PENA, and the country code is stored apart from
  // the number.
  expect(memberWithEmail(EMAIL, backend.world)).toMatchObject({
    secondLastName: 'PENA',
    phone: { countryCode: '34', number: '5512345678' },
  });
});

test('a member changes the PIN and the password, after which only the new one logs in', async ({
  backend,
  page,
}) => {
  const { accountNumber, email } = MEMBERS.ANA;
  await logIn(page);
  await button(page, 'Settings').click();
  await button(page, /Login details/).click();
  await page.getByRole('radio', { name: /^PIN/ }).click();
  await look(page, 'the choice');
  await button(page, 'Continue').click();
  // For the PIN the code comes first and the new value after it. For the password below it is the
  // other way round.
  await enterCode(page, backend, email, 'Continue');
  await fill(page, { 'New PIN': '2580', 'Confirm PIN': '2580' });
  await look(page, 'the new PIN');
  await button(page, 'Change PIN').click();
  await button(page, 'Done').click();

  await button(page, /Login details/).click();
  // No option is picked this time: the password is what the screen offers by default.
  await button(page, 'Continue').click();
  await fill(page, { 'New password': SECRET, 'Confirm password': SECRET });
  await button(page, 'Email me a code').click();
  await enterCode(page, backend, email, 'Change password');
  await expect(page.getByText('Your password has changed')).toBeVisible();
  await look(page, 'the success');
  // After the change there must be no button that leads back into the finished form.
  await expect(button(page, 'Back')).toHaveCount(0);
  expect(await keptInClear(page)).not.toContain(SECRET);
  await button(page, 'Go to login').click();

  // The old password has to be refused before the new one is tried; otherwise a backend that takes
  // both would pass.
  await sendLogin(page, accountNumber, PASSWORD);
  await button(page, 'Try again').click();
  await look(page, 'the offer to reset');
  await sendLogin(page, accountNumber, SECRET);
  await expect(button(page, 'Settings')).toBeVisible();
});
