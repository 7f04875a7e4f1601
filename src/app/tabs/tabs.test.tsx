/*
 * Runs the whole app against the test backend to check that a failure in one tab stays there. The
 * first test breaks a text lookup that Home, Book and Profile need, then repairs it and starts
 * each again. The second lets the storefront fail before the Book tab retries.
 */
import { screen, waitFor } from '@testing-library/react-native';
import { translation } from '@/core/copy/translation';
import { vendorLog } from '@/platform/vendorLog';
import type { Attributes } from '@/platform/vendors';
import { renderApp } from '@/testing/app';
import { backend } from '@/testing/backend';
import { press } from '@/testing/press';

// Loaded ahead: on a busy machine that takes longer than a screen is waited for.
import '@/account/accountFlow';

/** Screen and crash mark of each view that the booking funnel has recorded. */
const bookingViews = () =>
  vendorLog
    .of('monitoring', 'recordCustomEvent')
    .filter(({ args }) => args[0] === 'appBookingViews')
    .map(({ args }) => [args[1], (args[2] as Attributes).isCrash]);

test('a tab that crashes leaves the bar and the other tabs working, and can be tried again', async () => {
  // React logs errors that a boundary catches; the empty mock keeps these expected ones out of the
  // output.
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  const lookUp = translation.find;
  const text = jest.spyOn(translation, 'find').mockImplementation((id) => {
    if (['TH_HOME_WELCOME', 'BKN_SEARCHFLIGHTS_CTA_SEARCH', 'ZQR_LOG_IN_HEADING'].includes(id))
      throw new Error('Broken');
    // Uses the function saved before the spy was set; `translation.find` would call this mock
    // again without end.
    return lookUp(id);
  });
  await renderApp();

  const crashes = () => screen.queryAllByText('Something went wrong on our side').length;
  await waitFor(() => expect(crashes()).toBe(1));
  await press('Profile');
  // Still one, though Home has crashed too: the queries pass over the hidden tab and see only the
  // open one.
  await waitFor(() => expect(crashes()).toBe(1));
  await press('Book');
  await waitFor(() => expect(bookingViews()).toContainEqual(['UNKNOWN', 'true']));
  expect(crashes()).toBe(1);
  await press('More');
  expect(await screen.findByText('Language and display')).toBeTruthy();
  // More needs none of the broken texts, so no crash is in view.
  expect(crashes()).toBe(0);
  const recorded = vendorLog.of('monitoring', 'recordCustomEvent').map(({ args }) => args[0]);
  expect(recorded).toContain('appViews');

  // Has to come before the presses on "Start over", or the lookup would throw again.
  text.mockRestore();
  await press('Profile');
  await press('Start over');
  await press('Home');
  await press('Start over');
  expect(await screen.findByText('Where to next?')).toBeTruthy();
  await press('Book');
  await press('Start over');
  // Takes the latest record, since the crash recorded earlier stays in the log.
  await waitFor(() => expect(bookingViews().at(-1)).toEqual(['Booker', 'false']));
});

test('the Book tab waits for the storefront, and asks for it again after a failure', async () => {
  backend.next('storefront', { status: 500, times: 9 });
  await renderApp();
  await press('Book');
  // Looks once without waiting, so it covers the moment right after the press.
  expect(screen.queryByText('Book on the website')).toBeNull();
  await screen.findByText('We couldn’t load this page');
  // Precedes the retry, so that "Try again" no longer meets the failures queued above.
  backend.reset();
  await press('Try again');
  expect(await screen.findByTestId('bknHome_btn_searchflight')).toBeTruthy();
});
