/*
 * Walks through the whole app once as a new user: onboarding, then the tabs, then a change of
 * language and theme. The steps build on each other, so their order matters. It then checks what
 * the app leaves behind: backend calls, stored state and monitoring events.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { queryClient } from '@/core/cache/queryClient';
import { storage } from '@/platform/storage';
import { vendorLog } from '@/platform/vendorLog';
import { renderApp } from '@/testing/app';
import { backend } from '@/testing/backend';
import { phone } from '@/testing/notifications';

/**
 * Since findByText waits for the text to appear, each press also waits for the screen that carries
 * it.
 */
const press = async (name: string) => fireEvent.press(await screen.findByText(name));

test('a first start leads to the tabs; language and theme change at once and are kept', async () => {
  await renderApp({ firstRun: true });

  await press('Get started');
  await press('Continue');
  expect(await screen.findByText('Choose your country of residence')).toBeTruthy();
  await press('Country of residence');
  await press('Mexico');
  for (const box of screen.getAllByRole('checkbox')) fireEvent.press(box);
  await press('Continue');
  // A refusal leaves the question open.
  phone.permission = 'denied';
  await press('Turn on notifications');
  await press('Cancel');
  await press('Not now');
  // A function, so that each retry of waitFor reads the buttons afresh.
  const tabs = () => screen.getAllByRole('button').map((tab) => tab.props.accessibilityLabel);
  await waitFor(() =>
    expect(tabs()).toEqual(expect.arrayContaining(['Home', 'My trips', 'Book', 'Profile', 'More'])),
  );
  const called = () => new Set(backend.calls().map(({ service }) => service));
  await waitFor(() => expect(called()).toContain('salesPoint'));
  expect(backend.calls('languageBundle')).toHaveLength(6);

  await press('More');
  await press('Language and display');
  await press('Español');
  await press('Clara');
  expect(screen.getByText('Apariencia')).toBeTruthy();
  // The list is compared whole, so the storefront must be asked for exactly twice and in this
  // order.
  await waitFor(() =>
    expect(backend.calls('storefront').map(({ query }) => query.storefront_id)).toEqual(['67070', '66144']),
  );
  // Comparing the exact string makes the test fail if anything besides the language code is kept
  // under this key.
  await waitFor(async () =>
    expect(await storage.getItem('store/languageBundles')).toBe('{"version":1,"data":{"languageCode":"es"}}'),
  );
  // A missing entry becomes an empty string, on which JSON.parse throws, so the test fails here
  // too.
  expect(JSON.parse((await storage.getItem('store/profileSlice')) ?? '').data).toMatchObject({
    displaySettingsIndex: 3,
    onboarding: true,
  });

  // The first argument of each call is dropped before comparing; the events may come in any order
  // and among others.
  const recorded = vendorLog.of('monitoring', 'recordCustomEvent').map(({ args }) => args.slice(1));
  expect(recorded).toEqual(
    expect.arrayContaining([
      ['userPreferencesLanguage', expect.objectContaining({ language: 'es', errorDetail: 'false' })],
      ['userPreferencesTheme', expect.objectContaining({ themeMode: 'light', tier: '' })],
      ['DisplaySettings', expect.objectContaining({ flow: 'More', eventPerView: 'true' })],
    ]),
  );
  // Waits for running queries, so that none settles after the test has ended.
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
});
