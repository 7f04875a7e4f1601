/*
 * Follows flights by route, by number, from a link and from a trip, and keeps one on the watch
 * list. Days are reckoned from today, so the tests hold on any date. The backend's flights can be
 * delayed or moved to another gate during a test, and the page must then show the new state. Short
 * helpers find cards, days and visible texts, and two longer ones fill in the search.
 */
import type { Page } from '@playwright/test';
import { localTimeAt, momentAt } from '@/core/dates/airportTime';
import type { Backend } from '../backend/backend';
import { changeTrip } from '../backend/control';
import { addTrip, button, expect, look, openTrip, test } from './journey';

test.use({ timezoneId: 'America/Mexico_City' });

/**
 * Takes the date from the front of a local time, so "2028-03-14T09:00:00" gives "2028-03-14". Zero
 * is today, and one is tomorrow.
 */
const dayIn = (days: number): string => localTimeAt(Date.now() + days * 86_400_000).slice(0, 10);
const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });
const card = (page: Page, name: string) =>
  page.getByRole('listitem').filter({ has: page.getByText(name, { exact: true }) });
/**
 * Counts visible texts only, as a screen that is out of view may hold the same words.
 */
const shown = (page: Page, text: string) => page.getByText(text, { exact: true }).filter({ visible: true });
const tabBar = (page: Page) => page.getByRole('tab', { name: 'My trips' });
const days = (page: Page) => page.getByRole('group').getByRole('button');
/**
 * Undefined until the first call has been made, which the polling around it tolerates.
 */
const lastQuery = (backend: Backend) => backend.calls('flightStatus').at(-1)?.query;

/**
 * Expects the chooser to be open already, or about to open, and waits for its heading. An
 * airport's button is found by the code at the end of its name.
 */
async function chooseAirport(page: Page, heading: string, code: string): Promise<void> {
  await expect(page.getByRole('heading', { name: heading })).toBeVisible();
  await field(page, 'Airport').fill(code);
  await button(page, new RegExp(`${code}$`)).click();
}

/**
 * Changes the arrival alone; the departure is kept from the search before.
 */
async function searchArrival(page: Page, code: string): Promise<void> {
  await field(page, 'Arrival').click();
  await chooseAirport(page, 'Arrival', code);
  await button(page, 'Search flights').click();
}

test('a route is searched day by day, also after a failure and where nothing flies', async ({
  backend,
  page,
}) => {
  // Sets both clocks to 13:00 today, so that the states of the flights below are known. The
  // backend takes the difference in minutes: at 10:30 that is 150, at 15:00 it is -120. The page's
  // clock must be set before the page is opened.
  const noon = momentAt(`${dayIn(0)}T13:00:00`);
  await page.request.post('/control/clock', { data: { offsetMinutes: (noon - Date.now()) / 60_000 } });
  await page.clock.install({ time: noon });
  await page.goto('/more');
  await button(page, 'Flight status').click();
  await field(page, 'Departure').click();
  await expect(shown(page, 'All airports')).toBeVisible();
  // This test grants no access to the location, so no airport can be called near.
  await expect(shown(page, 'Near you')).toHaveCount(0);
  await look(page, 'the airports');
  await chooseAirport(page, 'Departure', 'MEX');
  // Nothing is pressed in between: choosing the departure leads straight on to the arrival.
  await chooseAirport(page, 'Arrival', 'CUN');
  await look(page, 'the search');
  await button(page, 'Search flights').click();

  await expect(card(page, 'ZQ 1000')).toContainText('Arrived');
  await expect(card(page, 'ZQ 1004')).toContainText('In flight');
  await expect(card(page, 'ZQ 1008')).toContainText('Delayed 35 min');
  await expect(card(page, 'ZQ 1010')).toContainText('On time');
  // The list opens at the next flight to leave.
  await expect(card(page, 'ZQ 1008')).toBeInViewport();
  // The flight that has already arrived is on the list, but scrolled out of view.
  await expect(card(page, 'ZQ 1000')).not.toBeInViewport();
  await look(page, 'the results');
  // Today is the first day on offer and the third day after it the last, so the button at either
  // end is disabled once that end is reached.
  await expect(days(page).first()).toBeDisabled();
  for (const day of [1, 2, 3]) {
    await days(page).last().click();
    await expect
      .poll(() => lastQuery(backend))
      .toMatchObject({ departureDate: dayIn(day), origin: 'MEX', destination: 'CUN' });
    await expect(card(page, 'ZQ 1000')).toBeVisible();
  }
  await expect(days(page).last()).toBeDisabled();

  await button(page, 'Back').click();
  // One answer fails, and the next try gets a real one. The failure must be queued before the
  // search is sent.
  backend.next('flightStatus', { status: 500 });
  await searchArrival(page, 'MID');
  await button(page, 'Try again').click();
  await expect(card(page, 'ZQ 1066')).toContainText('Canceled');
  // A cancelled flight shows no plane on its way.
  await expect(card(page, 'ZQ 1066').getByTestId('flightProgressPlane')).toHaveCount(0);

  await button(page, 'Back').click();
  await searchArrival(page, 'SMF');
  await expect(shown(page, 'We’re sorry')).toBeVisible();
  // A day without flights must still let the traveller move on to the next.
  await days(page).last().click();
  await expect.poll(() => lastQuery(backend)).toMatchObject({ departureDate: dayIn(1), destination: 'SMF' });
});

test('a flight is found by its number and watched, over a restart', async ({ backend, page }) => {
  changeTrip({ code: 'CKIN02', gate: '52' }, backend.world);
  await page.goto('/more/flight-status');
  await button(page, 'Flight number').click();
  await field(page, 'Flight number').fill('47');
  await field(page, 'Flight date').press('Enter');
  // Opening the calendar by keyboard puts the focus on the day that is already selected.
  await expect(page.getByRole('option', { selected: true })).toBeFocused();
  await look(page, 'the calendar');
  // On the last day of a month, tomorrow is on the calendar's next page.
  if (dayIn(1).endsWith('-01')) await button(page, 'Next month').click();
  // The number loses its leading zero, so "05" is looked for as 5. The space before it and the
  // comma after it keep 5 from matching 15 or 25.
  await page.getByRole('option', { name: new RegExp(` ${Number(dayIn(1).slice(-2))},`) }).click();
  await button(page, 'Search flights').click();

  await expect(shown(page, '52')).toBeVisible();
  await expect(shown(page, 'Boeing 737-800')).toBeVisible();
  // The tab bar is away while a flight is shown, and must return with the search.
  await expect(tabBar(page)).toHaveCount(0);
  await look(page, 'the flight');
  await button(page, 'Add to watch list').click();
  await expect(button(page, 'Remove from list')).toBeVisible();
  await page.goBack();
  await expect(field(page, 'Flight number')).toHaveValue('47');
  await expect(tabBar(page)).toBeVisible();

  // The delay comes about after the flight was added, so the list has to survive the reload and
  // also fetch the flight's present state.
  changeTrip({ code: 'CKIN02', delay: 30 }, backend.world);
  await page.reload();
  await page.getByRole('tab', { name: 'Watch list' }).click();
  await expect(shown(page, 'Flights you’re watching: 1')).toBeVisible();
  await expect(card(page, 'ZQ 47')).toContainText('Delayed 30 min');
  await button(page, 'Remove from list, ZQ 47').click();
  await expect(shown(page, 'You aren’t watching any flights')).toBeVisible();
  await look(page, 'the empty watch list');

  // Closing the login without logging in must lead back to the search.
  await page.getByRole('link', { name: 'Log in to see your flights' }).click();
  await button(page, /^(Close|Back)$/).click();
  await expect(button(page, 'Search flights')).toBeVisible();
});

test('a trip and a link lead to their flight', async ({ backend, page }) => {
  await page.goto(`/more/flight-status?airlineCode=ZQ&departureDate=${dayIn(1)}&flight=53`);
  await expect(shown(page, 'Delayed for operational reasons')).toBeVisible();
  await button(page, 'Back').click();
  await expect(field(page, 'Flight number')).toHaveValue('53');
  // Going back fills in the search from the link but doesn't send it, so there is still just one
  // call.
  expect(backend.calls('flightStatus')).toHaveLength(1);

  await tabBar(page).click();
  await addTrip(page, 'CKIN02');
  await openTrip(page, 'CKIN02');
  // The gate moves before each round. If the second round still showed 52, the page would be
  // giving an old answer.
  for (const gate of ['52', '61']) {
    changeTrip({ code: 'CKIN02', gate }, backend.world);
    await page.getByRole('link', { name: 'Flight status' }).click();
    await expect(shown(page, gate)).toBeVisible();
    await button(page, 'Back').click();
    await tabBar(page).click();
    await page
      .getByRole('button', { name: /Cancún/ })
      .first()
      .click();
    await expect(shown(page, `Gate ${gate}`)).toBeVisible();
  }
});

test.describe('in Mexico City', () => {
  // Both are needed: coordinates alone are of no use to a page that may not ask for them.
  test.use({ geolocation: { latitude: 19.4326, longitude: -99.1332 }, permissions: ['geolocation'] });

  test('the nearest airports are offered', async ({ page }) => {
    await page.goto('/more/flight-status');
    // The departure is filled in without a press, from the position given above.
    await expect(field(page, 'Departure')).toHaveValue('Mexico City (MEX)');
    await field(page, 'Arrival').click();
    await expect(shown(page, 'Near you')).toBeVisible();
  });
});
