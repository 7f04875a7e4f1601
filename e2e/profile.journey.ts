/*
 * Edits a member's profile through its forms: passports, companions, a visa, preferences and
 * addresses. The helpers find rows, fields and headings by their accessible names, so a test reads
 * as a list of presses, and each test starts signed in on the Travel tab. Failures are queued on
 * the backend shortly before the step that should meet them. The calls it received are then
 * checked beside the screen.
 */
import type { Page } from '@playwright/test';
import { expect, logIn, look, test } from './journey';

/** The button on the screen whose name begins so. */
const row = (page: Page, name: string) =>
  page
    .getByRole('button', { name: new RegExp(`^${name}`) })
    .filter({ visible: true })
    .last();

/**
 * Looks up each name only when its turn comes, so a later one may belong to a screen that an
 * earlier press opens. A name is the start of a pattern: "Luis" finds "Luis Perez Ruiz", and
 * characters with a meaning in patterns would need escaping.
 */
async function press(page: Page, ...names: string[]): Promise<void> {
  for (const name of names) await row(page, name).click();
}

/**
 * The name must match in full. Otherwise "Country" would also find "Country of residence" where
 * both are on the screen, and an action on two matches fails.
 */
const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });

const type = (page: Page, name: string, text: string) => field(page, name).fill(text);

const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });

/**
 * Narrows the list by typing, then presses the entry that reads exactly the same. Waiting for the
 * dialog to go keeps the next step from acting on a list that is still closing.
 */
async function chooseCountry(page: Page, name: string, entry: string): Promise<void> {
  await field(page, name).click();
  const list = page.getByRole('dialog');
  await list.getByRole('textbox').fill(entry);
  await list.getByText(entry, { exact: true }).click();
  await expect(list).toHaveCount(0);
}

/**
 * Picks 4 May of the given year in three presses. For 2018 they are "2018", "May 2018" and "May 4,
 * 2018", each made once its option is there.
 */
async function pickDay(page: Page, name: string, year: number): Promise<void> {
  await field(page, name).click();
  const choice = (label: string) => page.getByRole('option', { name: label, exact: true });
  for (const label of [`${year}`, `May ${year}`, `May 4, ${year}`]) await choice(label).click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
}

/**
 * Drags a row to the left with the mouse, from x 290 to x 30 on a screen 390 wide. The hover comes
 * first because it scrolls the row into view, and the position measured after it is the one the
 * drag needs.
 */
async function pullAside(page: Page, name: string): Promise<void> {
  await row(page, name).hover();
  // boundingBox gives null for an element that isn't visible, and y is then 0.
  const { y = 0 } = (await row(page, name).boundingBox()) ?? {};
  await page.mouse.move(290, y + 30);
  await page.mouse.down();
  // Ten steps send a series of moves, as a real drag does, instead of one jump.
  await page.mouse.move(30, y + 30, { steps: 10 });
  await page.mouse.up();
}

/** The hub opens on the member's points. */
const openTravel = (page: Page) => page.getByRole('tab', { name: 'Travel' }).click();

test.beforeEach(async ({ page }) => {
  await logIn(page);
  await openTravel(page);
});

test('a passport is changed, and another pulled away at the second try', async ({ backend, page }) => {
  // Two texts of the row follow each other without a space, because the text of neighbouring
  // elements is joined as it stands.
  await expect(row(page, 'Passport')).toContainText('2 passportsExpires within 6 months');
  // The login and the opening of the hub together ask for the profile just once.
  expect(backend.calls('fetchProfile')).toHaveLength(1);
  await press(page, 'Passport', 'Mexico');
  await look(page, 'a passport');
  await chooseCountry(page, 'Nationality', 'Spain');
  await press(page, 'Save');
  await expect(heading(page, 'Saved passports')).toBeVisible();
  await expect(page.getByTestId(/^pro_elm_sectionitem/).first()).toContainText('A1234567Default');
  expect(backend.calls('updateProfile')).toHaveLength(1);
  await look(page, 'the passports');

  backend.next('deleteProfile', { status: 500 });
  await pullAside(page, 'United States');
  // This deletion meets the queued 500, and "Ok" closes the message about it. The row is then
  // pulled aside again for the second try.
  await press(page, 'Delete passport', 'Ok');
  await pullAside(page, 'United States');
  await press(page, 'Delete passport');
  await expect.poll(() => backend.calls('deleteProfile').map(({ status }) => status)).toEqual([500, 204]);
  // Index 1 is the second try, the one that succeeded. The headers tell which object is deleted.
  expect(backend.calls('deleteProfile')[1]?.headers).toMatchObject({
    objectid: 'p2',
    objecttype: 'passport',
  });
  await press(page, 'Back');
  await expect(row(page, 'Passport')).toContainText('A1234567 | MEX');
});

test('a companion is added at the second try, and another gets a phone and a visa', async ({
  backend,
  page,
}) => {
  await press(page, 'Travel companions', 'New companion');
  await type(page, 'First name', 'Mía');
  await type(page, 'Last name', 'Soto');
  await pickDay(page, 'Date of birth', 2018);
  await press(page, 'Gender');
  await page.getByRole('dialog').getByText('Female').click();
  await chooseCountry(page, 'Country of residence', 'Peru');
  await look(page, 'a new companion');
  backend.next('postProfile', { status: 500 });
  // The first "Save" fails and "Ok" closes the message. The second one sends the form without
  // filling it in again, so the entries must have survived.
  await press(page, 'Save', 'Ok', 'Save');
  await expect(heading(page, 'Mia Soto')).toBeVisible();
  await look(page, 'a companion');
  await press(page, 'Back');
  // A single entry shows that the failed try left no companion behind.
  await expect(page.getByRole('button', { name: /^Mia Soto/ })).toHaveCount(1);

  await press(page, 'Luis', 'Add: Contact details');
  await type(page, 'Phone number', '5512345678');
  await press(page, 'Save');
  await expect(page.getByText('+52 55 1234 5678')).toBeVisible();
  await press(page, 'Visa', 'Enter the details');
  await type(page, 'Visa number', 'V777');
  await chooseCountry(page, 'Issuing country', 'Canada');
  // Counted from the current year, so that the visa is still valid whenever the test runs.
  await pickDay(page, 'Expiration date', new Date().getFullYear() + 2);
  await press(page, 'Save');
  await expect(row(page, 'Visa')).toContainText('V777 | CAN');

  await page.reload();
  await openTravel(page);
  await press(page, 'Travel companions', 'Luis Perez Ruiz');
  await expect(row(page, 'Visa')).toContainText('V777 | CAN');
  await expect(row(page, 'Security numbers')).toContainText('KTN | 12345');
  // The details are back after the reload, yet neither the document numbers nor this date may be
  // written to localStorage.
  expect(await page.evaluate(() => JSON.stringify(localStorage))).not.toMatch(/V777|A1234567|2015-03-01/);
});

test('a wheelchair is asked for, and an address found by its street', async ({ backend, page }) => {
  const wheelchair = page.getByRole('radio', { name: 'I need a wheelchair' });
  await press(page, 'My information', 'Personal preferences');
  await wheelchair.click();
  // The preferences are opened again after saving, to see the choice as it was kept.
  await press(page, 'Save', 'Personal preferences');
  await expect(wheelchair).toBeChecked();
  await look(page, 'the preferences');
  await press(page, 'Back', 'Back');

  await press(page, 'Destination addresses');
  await type(page, 'Name for this address', 'Hotel');
  await chooseCountry(page, 'Country', 'Mexico');
  await field(page, 'Search for the address').click();
  await expect(page.getByText('Start typing')).toBeVisible();
  // Sends one key after another, as a person types, whereas fill would set the whole text at once.
  await field(page, 'Street and number').pressSequentially('Calle Rob');
  await press(page, 'Calle Roble 12');
  // The test typed no postal code, city or state: they come from the chosen suggestion.
  await expect(field(page, 'Postal code')).toHaveValue('44100');
  await expect(field(page, 'City')).toHaveValue('Guadalajara');
  await expect(row(page, 'State')).toContainText('Jalisco');
  await look(page, 'an address');
  await press(page, 'Save');
  await expect(row(page, 'Destination addresses')).toContainText('Hotel | MEX');
  await press(page, 'Destination addresses');
  await expect(row(page, 'Hotel')).toContainText('Calle Roble 12, 44100 Guadalajara, Mexico');
  // The nine characters of "Calle Rob" must be gathered into one lookup, not one for each key.
  expect(backend.calls('addressAutocomplete')).toHaveLength(1);
});
