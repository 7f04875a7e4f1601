/*
 * Runs the start-up hooks and services against a fake back end and checks requests, results and
 * telemetry together. backend.next prepares the coming answer of a service and so must precede the
 * call, backend.calls lists the requests made, and recordedAs and vendorLog show what was
 * reported. The fake back end and the records name some services differently: "accessToken" is
 * recorded as "pingOne", "salesPoint" as "getPCCInfo". Since requests and records arrive
 * asynchronously, most checks on them wait.
 */
import { StackActions } from '@react-navigation/native';
import { act, waitFor } from '@testing-library/react-native';
import { store } from '@/app/store/store';
import { queryClient } from '@/core/cache/queryClient';
import { useAirports } from '@/core/cms/airports/useAirports';
import { adaptToGeneration, getBrandedFares } from '@/core/cms/fares/brandedFares';
import { builtInFares } from '@/core/cms/fares/builtInFares';
import { updateLocation } from '@/core/cms/location/appSettingsSlice';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { vendorLog } from '@/platform/vendorLog';
import { backend } from '@/testing/backend';
import { renderAppHook, renderScreen } from '@/testing/render';
import { recordedAs } from '@/testing/vendors';
import { resetToInitialState, setPassengers, setPromoCode } from '../store/bookingFormSlice';
import { fetchArrivalAirports } from './arrivalAirports';
import { withOauth } from './authToken';
import { useInitialBookingCalls } from './BookingStartUp';
import { fetchOriginAirports } from './originAirports';
import { usePromotions } from './promotions';
import { defaultSalesPoint, getPccInfo } from './salesPoint';
import { useHandleBookingTransactionId, useHandleTransactionIdFocus } from './transactionId';

/**
 * Takes in every logged analytics event, so an expected length of 1 also rules out any further
 * event.
 */
const analyticsErrors = () =>
  vendorLog.of('analytics', 'logEvent').map(({ args }) => (args[1] as { error_desc: string }).error_desc);

describe('the calls at the start', () => {
  // The first two hooks account for "storefront" and "airports" in the expected requests; the
  // third is the one under test.
  const start = () =>
    renderAppHook(() => {
      useStorefront(true);
      useAirports({ automaticFetch: true });
      useInitialBookingCalls();
    });

  test('the destinations are those of the nearest airport that sells flights', async () => {
    const lastGeolocation = { countryCode: 'MX', latitude: '19.43', longitude: '-99.13' };
    store.dispatch(updateLocation({ lastGeolocation, lastPermissions: 'ACCEPTED' }));
    // NLU comes first among the near airports but is not an origin, so MEX, the first one in both
    // lists, must be chosen.
    backend.next('nearAirports', { body: ['NLU', 'MEX'] });
    backend.next('originAirports', { body: ['CUN', 'MEX'] });
    start();
    // The destinations are requested last, since their query is disabled while the origin is
    // empty.
    await waitFor(() => expect(backend.calls('arrivalAirports')).toHaveLength(1));
    expect(backend.calls('arrivalAirports')[0]?.headers.iata).toBe('MEX');
    await waitFor(() => expect(queryClient.isFetching()).toBe(0));
    expect(backend.calls('salesPoint')).toHaveLength(1);
    expect(backend.calls('promotions')).toHaveLength(1);
  });

  test('where the app sells no flights, only the sales point is asked for', async () => {
    // The disabled booking flow turns automaticFetch off for all calls of the hook but the sales
    // point, which passes true itself.
    backend.next('storefront', { body: { languageCode: 'en', code: 'us', isBookingFlowEnabled: false } });
    start();
    await waitFor(() => expect(queryClient.isFetching()).toBe(0));
    // A set compares which services were called, not how often or in what order.
    expect(new Set(backend.calls().map(({ service }) => service))).toEqual(
      new Set(['storefront', 'airports', 'salesPoint']),
    );
  });
});

test('an empty list of origins is a failure, though the service did not fail', async () => {
  backend.next('originAirports', { body: [] });
  await expect(fetchOriginAirports()).rejects.toMatchObject({ kind: 'unreadable' });
  // The record judges this reply as no error although its empty list is rejected. The sales point
  // sets its own isError and records an unusable answer as "true".
  await waitFor(() => expect(recordedAs('originAirports')).toMatchObject([{ isError: 'false' }]));
  expect(analyticsErrors()).toHaveLength(1);
});

test('a token is used until five minutes before its end, and never recorded', async () => {
  let now = Date.now();
  // The query cache stamps its data with Date.now too, so token age and current time move together
  // under this mock.
  const clock = jest.spyOn(Date, 'now').mockImplementation(() => now);
  const ask = () => withOauth(fetchArrivalAirports, 'MEX');

  await ask();
  // A token of 3600 seconds less the reserve of 300 serves for 3300 seconds, which is 55 minutes.
  // The comparison includes the limit, so this call still uses the first token.
  now += 55 * 60_000;
  await ask();
  expect(backend.calls('accessToken')).toHaveLength(1);
  // One second past the limit a new token is fetched.
  now += 1000;
  await ask();
  expect(backend.calls('accessToken')).toHaveLength(2);

  now += 3_600_000;
  // A blank token does not pass validation, so withOauth makes the call with an empty one and the
  // service answers 401. The renewal failure itself does not reach the caller.
  backend.next('accessToken', { body: { access_token: ' ', expires_in: 3600 } });
  await expect(ask()).rejects.toMatchObject({ status: 401 });
  clock.mockRestore();

  // The three records are the first token, its renewal and the blank answer. Neither a token nor
  // the Basic header may appear in them.
  await waitFor(() => expect(recordedAs('pingOne')).toHaveLength(3));
  expect(JSON.stringify(recordedAs('pingOne'))).not.toMatch(/local-back-end|Basic/);
});

/**
 * The rest pattern drops two fields; the blank-field case puts a good currency back, and jipcc as
 * spaces only.
 */
const { jipcc: _jipcc, currency: _currency, ...incomplete } = defaultSalesPoint;

// failedFields lists problems only for a reply that arrived well, so the refusal and the lost
// answer give "N/A". The text need only be contained in the record, which leaves room for problems
// with other fields.
test.each<[string, object, string]>([
  ['a refusal', { status: 500, body: { reason: 'DOWN' } }, 'N/A'],
  ['no answer', { drop: true }, 'N/A'],
  ['a blank field', { body: { ...incomplete, currency: 'MXN', jipcc: '  ' } }, 'jipcc is required'],
])('after %s the built-in sales point stands in', async (_case, fault, failedFields) => {
  backend.next('salesPoint', fault);
  await expect(getPccInfo('MX')).resolves.toEqual(defaultSalesPoint);
  await waitFor(() => expect(recordedAs('getPCCInfo')).toHaveLength(1));
  expect(recordedAs('getPCCInfo')).toMatchObject([
    { isError: 'true', failedFields: expect.stringContaining(failedFields) },
  ]);
  // The caller gets a usable sales point, but the failure behind it is still reported once.
  expect(analyticsErrors()).toHaveLength(1);
});

test('the first running promotion is the current one', async () => {
  const { result } = renderAppHook(() => usePromotions());
  // Before the answer arrives the data has no promos, which gives null rather than an error.
  expect(result.current.getCurrentPromotion()).toBeNull();
  await waitFor(() => expect(result.current.getCurrentPromotion()?.name).toBe('Deal of the week'));
  expect(result.current.getImage('/cms/files/a.svg')).toMatch(/api\/content\/files\/a\.svg$/);
});

describe('fare families', () => {
  test.each(['en', 'es'])('the built-in ones in "%s" pass as an answer of the CMS', async (languageCode) => {
    // The schema expects an array of configurations, hence the brackets.
    backend.next('brandedFares', { body: [builtInFares(languageCode)] });
    await expect(getBrandedFares(languageCode)).resolves.toEqual(builtInFares(languageCode));
    // An empty cabin list breaks the minimum of 3, and a preselected cabin of one space is trimmed
    // to nothing.
    backend.next('brandedFares', {
      body: [{ ...builtInFares(languageCode), cabin: [], preselectedCabin: ' ' }],
    });
    // Accepted and replaced answers look the same here, so the two records below are what tells
    // them apart.
    await expect(getBrandedFares(languageCode)).resolves.toEqual(builtInFares(languageCode));
    await waitFor(() => expect(recordedAs('brandedfares')).toHaveLength(2));
    expect(recordedAs('brandedfares')).toMatchObject([
      { isError: 'false', failedFields: 'N/A' },
      { isError: 'true', failedFields: '[0].cabin must be at least 3, [0].preselectedCabin is required' },
    ]);
  });

  test('each generation reads its own description of a family', () => {
    const base = builtInFares('en');
    // The changed title shows which description was used: the older generation must read
    // CLASSIC_OLD under the name CLASSIC, the newer one CLASSIC itself.
    const fare = { ...base.brandedFares.CLASSIC, title: 'Old' } as (typeof base.brandedFares)[string];
    const record = {
      ...base,
      brandedFares: { ...base.brandedFares, CLASSIC_OLD: fare, GONE_OLD: fare },
      preselectedCabin: 'BUSINESS',
    };
    const older = adaptToGeneration(record, false);
    const newer = adaptToGeneration(record, true);
    expect([older, newer].map(({ brandedFares }) => brandedFares.CLASSIC?.title)).toEqual(['Old', 'Classic']);
    // No "_OLD" key may remain for the older generation, not even GONE_OLD.
    expect(Object.keys(older.brandedFares).filter((family) => family.endsWith('_OLD'))).toEqual([]);
    expect(older).toMatchObject({
      cabinPriority: ['ECONOMY', 'ZQ_PLUS', 'BUSINESS'],
      preselectedCabin: 'BUSINESS',
    });
    expect(older.combinabilityAndPriorityGroups[1]).toEqual(['BASIC']);
    expect(newer).toMatchObject({
      lastPublish: 'LOCAL_DATA',
      cabinPriority: ['MAIN', 'ZQ_PLUS', 'BUSINESS'],
    });
  });
});

test('a search keeps its transaction id until route, dates or passengers change', () => {
  renderAppHook(() => useHandleBookingTransactionId());
  // Reads the store afresh on each call, since the id changes during the test.
  const id = () => store.getState().bookingForm.transactionId;
  const first = id();
  expect(first).toMatch(/^[0-9a-f-]{36}$/);
  // A promo code is not among the things that make a search a different one, so the id stays.
  act(() => store.dispatch(setPromoCode('SUMMER')));
  expect(id()).toBe(first);
  act(() => store.dispatch(setPassengers({ adults: 2, childs: 0, infants: 0 })));
  const second = id();
  expect(second).not.toBe(first);
  act(() => store.dispatch(resetToInitialState()));
  // Only a difference from the second id is asked for, not a particular new value.
  expect(id()).not.toBe(second);
});

/**
 * A screen with nothing but the hook, because the hook reacts to the focus of a screen in a
 * navigator.
 */
function Anew() {
  useHandleTransactionIdFocus();
  return null;
}

test('a screen that begins anew gets another id each time it is shown', async () => {
  const { navigation } = renderScreen(<Anew />, { screens: { Above: () => null } });
  const id = () => store.getState().bookingForm.transactionId;
  const first = id();
  expect(first).not.toBe('');
  // Pushing a screen on top leaves this one mounted, so the id must hold while it is covered and
  // change only once it has focus again.
  act(() => navigation.dispatch(StackActions.push('Above')));
  expect(id()).toBe(first);
  act(() => navigation.goBack());
  await waitFor(() => expect(id()).not.toBe(first));
});
