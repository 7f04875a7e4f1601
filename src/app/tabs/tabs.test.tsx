import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { translation } from '@/core/copy/translation';
import { vendorLog } from '@/platform/vendorLog';
import type { Attributes } from '@/platform/vendors';
import { renderApp } from '@/testing/app';

// Loaded ahead: on a busy machine that takes longer than a screen is waited for.
import '@/account/accountFlow';

const press = async (name: string) => fireEvent.press(await screen.findByRole('button', { name }));

/** Screen and crash mark of each view that the booking funnel has recorded. */
const bookingViews = () =>
  vendorLog
    .of('monitoring', 'recordCustomEvent')
    .filter(({ args }) => args[0] === 'appBookingViews')
    .map(({ args }) => [args[1], (args[2] as Attributes).isCrash]);

test('a tab that crashes leaves the bar and the other tabs working, and can be tried again', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  const lookUp = translation.find;
  const text = jest.spyOn(translation, 'find').mockImplementation((id) => {
    if (['TH_HOME_WELCOME', 'BKN_SEARCHFLIGHTS_CTA_SEARCH', 'ZQR_LOG_IN_HEADING'].includes(id))
      throw new Error('Broken');
    return lookUp(id);
  });
  await renderApp();

  const crashes = () => screen.queryAllByText('Something went wrong on our side').length;
  await waitFor(() => expect(crashes()).toBe(1));
  await press('Profile');
  await waitFor(() => expect(crashes()).toBe(1));
  await press('Book');
  await waitFor(() => expect(bookingViews()).toContainEqual(['UNKNOWN', 'true']));
  expect(crashes()).toBe(1);
  await press('More');
  expect(await screen.findByText('Language and display')).toBeTruthy();
  expect(crashes()).toBe(0);
  const recorded = vendorLog.of('monitoring', 'recordCustomEvent').map(({ args }) => args[0]);
  expect(recorded).toContain('appViews');

  text.mockRestore();
  await press('Profile');
  await press('Start over');
  await press('Home');
  await press('Start over');
  expect(await screen.findByText('Where to next?')).toBeTruthy();
  await press('Book');
  await press('Start over');
  await waitFor(() => expect(bookingViews().at(-1)).toEqual(['Booker', 'false']));
});
