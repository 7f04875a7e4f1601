/*
 * Covers how environment and language choose a storefront id, and how the storefront's record
 * reaches its readers. The rendered hook pairs a caller that fetches with one that only reads, so
 * expectations on the reader show that both see the same record. Answers are set on the test back
 * end beforehand; its list of calls and the vendor log then tell which requests and side effects
 * took place.
 */
import { act, waitFor } from '@testing-library/react-native';
import { queryClient } from '@/core/cache/queryClient';
import type { EnvironmentName } from '@/core/config/environment';
import { getEnvironment, setEnvironment } from '@/core/config/environment';
import { vendorLog } from '@/platform/vendorLog';
import { backend } from '@/testing/backend';
import { renderAppHook } from '@/testing/render';
import { getStorefrontId } from './fetchStoreFront';
import { useStorefront } from './useStorefront';

/** The root, which fetches, and a screen, which reads. */
const start = () => renderAppHook(() => ({ root: useStorefront(true), screen: useStorefront() })).result;

// 'fr' has no storefront of its own and ends at the English one, 67070 in CERT.
test.each<[EnvironmentName, string, string]>([
  ['DEV', 'en', '67070'],
  ['PROD', 'en', '66016'],
  ['RELEASE', 'es', '66144'],
  ['CERT', 'fr', '67070'],
])('%s serves "%s" from storefront %s', (environment, languageCode, id) => {
  const before = getEnvironment();
  setEnvironment(environment);
  expect(getStorefrontId(languageCode)).toBe(id);
  setEnvironment(before);
});

test('the record in force stays until the new language has its own, even when that fails', async () => {
  const view = start();
  expect(view.current.screen).toMatchObject({ isBookingFlowEnabled: false, contact: [] });
  await waitFor(() => expect(view.current.screen.isBookingFlowEnabled).toBe(true));
  const phones = view.current.screen.contact;

  // Meant for the Spanish request: languageCode turns 'es' at once, while isBookingFlowEnabled is
  // still true from the English record.
  backend.next('storefront', { status: 500 });
  act(() => view.current.screen.handleLanguageChange('es', 'us'));
  expect(view.current.screen).toMatchObject({ languageCode: 'es', isBookingFlowEnabled: true });
  await waitFor(() => expect(view.current.screen.isError).toBe(true));
  expect(view.current.screen.contact).toEqual(phones);

  await act(() => queryClient.refetchQueries({ queryKey: ['storefront', 'es'] }));
  expect(view.current.screen).toMatchObject({ code: 'mx', storefrontId: '66144' });
  expect(backend.calls('storefront').map(({ query }) => query.storefront_id)).toEqual([
    '67070',
    '66144',
    '66144',
  ]);

  const recorded = (vendor: 'analytics' | 'monitoring', call: string) =>
    vendorLog.of(vendor, call).map(({ args }) => args);
  expect(recorded('analytics', 'setUserProperties')).toEqual([
    [{ storefront: 'en-us' }],
    [{ storefront: 'es-mx' }],
  ]);
  // The failed request leaves an event but no user properties, hence three here and two above.
  expect(recorded('monitoring', 'recordCustomEvent')).toHaveLength(3);
});

test('a field in a form that readers cannot use takes its default', async () => {
  backend.next('storefront', {
    body: {
      languageCode: 'en',
      code: 'us',
      contact: [null, { code: 'MX' }, { code: 'US', country: 'United States', phone: '1' }],
      departureAirportsDisable: null,
      alertAfterSeconds: 'soon',
      isPromoActive: true,
    },
  });
  const view = start();
  await waitFor(() => expect(view.current.screen.isPromoActive).toBe(true));
  // 'soon' is not a number, so 900 applies; of the three contacts only the one whose code, country
  // and phone are all strings remains.
  expect(view.current.screen).toMatchObject({
    contact: [{ code: 'US' }],
    departureAirportsDisable: [],
    alertAfterSeconds: 900,
  });
});
