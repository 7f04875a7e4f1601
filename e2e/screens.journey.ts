/*
 * Walks through the app's screens, sheets and dialogs in each theme and passes them to look under
 * a name. A look mostly goes through see, which first waits for a text of that screen, and close
 * clears away what lies on top before the walk goes on. The settings of the storefront are changed
 * in the backend's world and the theme is chosen before a walk begins, so its first screen already
 * follows them.
 */
import type { Locator, Page } from '@playwright/test';
import { changeStorefront } from '../backend/control';
import {
  addTrip,
  button,
  chooseFromMenu,
  chooseTheme,
  expect,
  look,
  openTrip,
  searchTrip,
  THEMES,
  test,
} from './journey';

// Every screen, modal, sheet and dialog that a browser can reach, in both themes. A feature adds its own walk.

const shown = (page: Page, text: string | RegExp): Locator =>
  page.getByText(text).filter({ visible: true }).last();

/** Looks at the screen once a text that belongs to it has come. */
async function see(page: Page, name: string, text: string | RegExp): Promise<void> {
  // If the text doesn't come, the test fails here instead of looking at the wrong screen.
  await expect(shown(page, text)).toBeVisible();
  await look(page, name);
}

/**
 * Closes what is open with one press of Escape. It then expects no dialog at all, so it suits a
 * single layer, not one dialog over another.
 */
async function close(page: Page): Promise<void> {
  await page.keyboard.press('Escape');
  await expect(page.getByRole('dialog')).toHaveCount(0);
}

/**
 * The code of each trip with the name for its look. Two tests read the list: one adds the trips to
 * the list of trips, the other opens each and waits for "Who’s traveling", so a trip that never
 * shows this text doesn't belong here.
 */
const TRIPS = [
  ['RTOK01', 'a round trip'],
  ['CKIN02', 'a trip whose check-in is open'],
  ['HOLD03', 'an unpaid trip'],
  ['CANC04', 'a cancelled trip'],
  ['DELX13', 'a delayed trip'],
  ['DENY10', 'a trip with denied boarding'],
  ['STBY11', 'a trip on standby'],
] as const;

for (const theme of THEMES) {
  // Stands outside the group below, so the longer time limit and the storefront settings of that
  // group don't apply to it.
  test(`booking on the website, ${theme}`, async ({ backend, page }) => {
    // Switched off before the page is opened, so that its first load already meets the setting.
    changeStorefront({ isBookingFlowEnabled: false }, backend.world);
    await chooseTheme(page, theme);
    await page.goto('/booking');
    await see(page, 'booking on the website', 'Book on the website');
  });

  test.describe(theme, () => {
    // Triples the time limit for the tests of this group only.
    test.slow();
    test.beforeEach(async ({ backend, page }) => {
      // What a storefront may switch on, so that it is seen too.
      changeStorefront({ showWebOnHold: true }, backend.world);
      await chooseTheme(page, theme);
    });

    test('the tabs, and what lies under More', async ({ context, page }) => {
      // Nothing is opened first: the page still stands where the hook chose the theme.
      await look(page, 'language and display');
      await page.goto('/');
      await see(page, 'Home', 'Where to next?');
      for (const name of ['Book', 'Profile', 'More']) {
        await page.getByRole('tab', { name, exact: true }).click();
        // The heading alone could still belong to the tab before, so the walk also waits until
        // this one is selected.
        await expect(page.getByRole('tab', { name, exact: true, selected: true })).toBeVisible();
        await expect(page.getByRole('heading').first()).toBeVisible();
        await look(page, name);
      }
      await button(page, 'Contact us').click();
      await see(page, 'contact', 'Mexico');
      await page.goto('/more/support');
      await button(page, 'Contract of carriage').click();
      await see(page, 'a legal text', /^Your ticket is your contract/);
      // Comes last, because the screens before it still need the connection.
      await context.setOffline(true);
      await see(page, 'the notice of a lost connection', 'You’re offline');
    });

    test('the list of trips, and adding to it', async ({ page }) => {
      // The code in this link, CKIN, has four characters, where the form further down asks for
      // six.
      await page.goto('/reravozoz/CKIN/GARCIA');
      await see(page, 'the dialog of a wrong link', 'We couldn’t open this link');
      await page.goto('/trips');
      await see(page, 'no trips', 'No trips yet');
      await button(page, 'Add a trip').click();
      await see(page, 'adding a trip', 'Find my trip');
      await page.getByRole('textbox').first().fill('AB1');
      // Moving the focus away leaves the first field, and the complaint about its three characters
      // out of six is awaited after that.
      await page.getByRole('textbox').last().focus();
      // \s also matches a no-break space, which a plain space in the pattern would not.
      await see(page, 'a code that cannot be right', /^Enter the 6\scharacters/);
      await searchTrip(page, 'UNKN99');
      await see(page, 'the dialog of a trip that is not found', 'We can’t find this trip');
      await close(page);
      await searchTrip(page, 'PAST06');
      await see(page, 'past trips', 'PAST06');

      // The unpaid HOLD03 is among them and is needed for the "Pay now" at the end. CORP12 is
      // added last and is the card that gets pulled aside.
      for (const code of [...TRIPS.map(([code]) => code), 'CORP12']) await addTrip(page, code);
      await button(page, 'Options for CORP12').click();
      await expect(button(page, 'Remove CORP12')).toBeVisible();
      await look(page, 'the cards of trips, one pulled aside');
      await shown(page, 'Pay now').click();
      await see(page, 'the payment of a held trip', 'Price details');
    });

    test('a trip in each of its states', async ({ page }) => {
      for (const [code, name] of TRIPS) {
        await openTrip(page, code);
        await see(page, name, 'Who’s traveling');
      }
      // Not part of TRIPS, because another text is awaited for it: the sheet about its flights.
      await openTrip(page, 'BROK14');
      await see(page, 'the sheet of a trip without flights', 'We can’t show your flights');
    });

    test('what opens over a trip', async ({ page }) => {
      await openTrip(page, 'RTOK01');
      await button(page, 'Need a ride to the airport?').click();
      await see(page, 'the sheet of the ride', 'Your ride to the airport');
      await close(page);
      await button(page, /^Classic/)
        .first()
        .click();
      // Waits for the dialog itself, as no text of this sheet is given that see could wait for.
      await expect(page.getByRole('dialog')).toBeVisible();
      await look(page, 'the sheet of the fare');
      await close(page);
      await button(page, 'Rent a car').click();
      await see(page, 'the dialog of leaving the app', 'You’re leaving the app');
      // Escape turns the offer to leave down, so the walk stays in the app.
      await close(page);
      await button(page, 'More options').click();
      await see(page, 'the menu of a trip', 'Share trip');
      await page.getByRole('menuitem', { name: 'Remove from my trips' }).click();
      await see(page, 'the dialog of removing a trip', 'Remove this trip?');
      // The question is closed without an answer, since the refresh that follows still needs the
      // trip.
      await close(page);
      await chooseFromMenu(page, 'Refresh');
      await see(page, 'a toast', 'Your trip is up to date');

      await openTrip(page, 'MULT09');
      await shown(page, /^Why can’t I change/).click();
      await see(page, 'the sheet of several tickets', 'Your trip has more than one ticket');
    });

    test('flight details, a passenger and the contact form', async ({ page }) => {
      await openTrip(page, 'XTRA16');
      await page.getByText('Details', { exact: true }).click();
      await see(page, 'flight details', 'Wi-Fi');

      await openTrip(page, 'RTOK01');
      await shown(page, 'Ana Sofia Garcia').click();
      await see(page, 'a passenger', 'Date of birth');
      await shown(page, 'Change email or phone').click();
      await see(page, 'the contact form', 'Save');
      // The code has the role of a text box, but pressing it opens a list to choose from.
      await page.getByRole('textbox', { name: 'Code' }).click();
      await see(page, 'the list of calling codes', /Argentina/);
    });

    test('the change of a trip', async ({ page }) => {
      await openTrip(page, 'VOLU17');
      await shown(page, 'Change trip').click();
      await see(page, 'the wishes for a trip', 'What would you like to change?');
      await shown(page, 'See flights').click();
      await see(page, 'the new flights on offer', 'Choose your new flights');
      await button(page, 'Filter and sort').click();
      await see(page, 'their filters', 'Fewest stops first');
      // The filters are left by their own button, which leads back to the offers that the next
      // press needs.
      await shown(page, 'Show flights').click();
      await page.getByText('Change from').first().click();
      await see(page, 'the fares of the new flights', 'Your current fare');
    });
  });
}
