import type { Page } from '@playwright/test';
import { button, expect } from './journey';

/** Screens below the one on show stay in the page; these find what can be seen. */
export const shown = (page: Page, name: string | RegExp) =>
  button(page, name).filter({ visible: true }).last();
export const byId = (page: Page, id: string) => page.getByTestId(id).filter({ visible: true });
export const field = (page: Page, name: string) =>
  page.getByRole('textbox', { name, exact: true }).filter({ visible: true }).last();

export async function fillIn(page: Page, values: Record<string, string>): Promise<void> {
  for (const [name, value] of Object.entries(values)) await field(page, name).fill(value);
}

/** As the browser of the journeys names it, whose clock is Mexico City's. */
const spoken = (day: Date) =>
  day.toLocaleDateString('en-US', { month: 'long', day: 'numeric', timeZone: 'America/Mexico_City' });

/** What the booking asks of the passenger who is written to. */
export const EVA = {
  'First name': 'Eva',
  'Last name': 'Ríos',
  Email: 'eva@example.com',
  'Phone number': '5587654321',
};

const dayIn = (days: number) => new Date(Date.now() + days * 86_400_000);

export interface Search {
  /** Codes of the airports. */
  from: string;
  to: string;
  /** Days from today; with a second one it is a round trip. */
  days: [leave: number, back?: number];
  adults?: number;
  /** The app stands at Home and is not loaded anew: it keeps what is in its memory, such as a password. */
  isAtHome?: boolean;
}

/** Opens the search from Home and has it look for flights. */
export async function searchFlights(page: Page, search: Search): Promise<void> {
  const { adults = 1, days, from, isAtHome, to } = search;
  if (!isAtHome) await page.goto('/');
  await page.getByText('Book', { exact: true }).click();
  if (days.length === 1) await page.getByText('One way').click();
  for (const [end, airport] of [
    ['origin', from],
    ['destination', to],
  ] as const) {
    await byId(page, `bknHome_btn_${end}`).click();
    await field(page, 'City, airport or code').fill(airport);
    await page
      .getByRole('button', { name: new RegExp(airport) })
      .filter({ visible: true })
      .first()
      .click();
  }
  if (adults > 1) {
    await byId(page, 'bknHome_btn_editPassengers').click();
    for (let count = 1; count < adults; count++) await byId(page, 'bknPassengers_adults_add').click();
    await shown(page, 'Save passengers').click();
  }
  await byId(page, 'bknHome_btn_Dates').click();
  for (const day of days)
    await page
      .getByRole('option', { name: new RegExp(`^${spoken(dayIn(day ?? 0))},`) })
      .first()
      .click();
  await shown(page, /^Save date/).click();
  await byId(page, 'bknHome_btn_searchflight').click();
}

/** Chooses May 4 of a year in the calendar of a field. */
export async function chooseDay(page: Page, name: string, year: number): Promise<void> {
  await field(page, name).click();
  for (const choice of [`${year}`, `May ${year}`, `May 4, ${year}`])
    await page.getByRole('option', { name: choice, exact: true }).click();
}

export async function chooseMexico(page: Page, name: string): Promise<void> {
  await field(page, name).click();
  const list = page.getByRole('dialog').last();
  await list.getByRole('textbox').fill('Mexico');
  await list.getByText('Mexico', { exact: true }).first().click();
  await expect(list.getByText('Mexico', { exact: true })).toHaveCount(0);
}

interface Person {
  /** May 4 of that year. */
  born: number;
  gender: 'Female' | 'Male';
}

/** Fills in what a form asks of a person beyond the name. */
export async function introduce(page: Page, { born, gender }: Person): Promise<void> {
  await chooseDay(page, 'Date of birth', born);
  await shown(page, /^Gender/).click();
  await page.getByText(gender, { exact: true }).click();
  await chooseMexico(page, 'Country of residence');
}

/** Fills in the open form of a new card, all but the security code. */
export async function describeCard(page: Page): Promise<void> {
  await fillIn(page, {
    'Card number': '5200000000052222',
    'Name on the card': 'Eva Ríos',
    'Expires (MM/YY)': '1239',
    Email: 'eva@example.com',
    'Phone number': '5587654321',
  });
  await page
    .getByText('Search for the address')
    .or(page.getByPlaceholder('Search for the address'))
    .first()
    .click();
  await page.getByText('Enter the address myself').click();
  await fillIn(page, { 'Street and number': 'Reforma 1', 'Postal code': '06600', City: 'Mexico' });
  await shown(page, /^State/).click();
  await page.getByText('Jalisco').click();
}

/** Fills in the open form of a new card, and uses it. */
export async function typeCard(page: Page, code = '111'): Promise<void> {
  await describeCard(page);
  await page.getByLabel('Security code', { exact: true }).fill(code);
  await shown(page, 'Use this card').click();
  await expect(page.getByText('Master Card •••• 2222')).toBeVisible();
}

/** What the button that pays says it will take, once it says so. */
export async function priceOn(page: Page): Promise<number> {
  const pay = byId(page, 'payButton');
  await expect(pay).toHaveText(/[1-9]/);
  return Number((await pay.innerText()).replace(/[^\d.]/g, ''));
}
