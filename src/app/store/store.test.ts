import { startBackend } from '@backend/testing';
import { setTransactionId } from '@/booking/store/bookingFormSlice';
import { setEnvironment } from '@/core/config/environment';
import { getXTransactionId, getXTransactionIdPreview } from '@/core/requests/conventions';
import { handleSeamless } from '@/core/requests/seamless';
import { getShell } from '@/core/requests/shells';
import { store } from './store';

test('requests carry the transaction id of the booking form as it is now', () => {
  store.dispatch(setTransactionId('3f2a9c1e-0000-4000-8000-000000000000'));
  expect(getXTransactionId()).toBe('3f2a9c1e-0000-4000-8000-000000000000');
  expect(getXTransactionIdPreview()).toBe('3F2A9C1E');
});

test('a request cache is in the store from its first use on, and keeps the answers', async () => {
  // The cache tidies up by timers that would outlive the test.
  jest.useFakeTimers();
  const backend = startBackend();
  const { endpoints } = getShell('cmsCalls').injectEndpoints({
    endpoints: (build) => ({
      splash: build.query<{ status: unknown }, number>({
        query: (status) => `/api/v1/splashapp?status=${status}`,
      }),
    }),
  });
  const ask = () => store.dispatch(endpoints.splash.initiate(1));

  const { data } = await ask();
  expect(data).toBeTruthy();
  expect(await ask()).toMatchObject({ data });
  expect(endpoints.splash.select(1)(store.getState())).toMatchObject({ data });
  expect(backend.calls()).toHaveLength(1);
});

test('a write to a trip goes to the next version while the seamless flag is on, but never in a release', async () => {
  jest.useFakeTimers();
  const backend = startBackend();
  const { endpoints } = getShell('myTrips').injectEndpoints({
    endpoints: (build) => ({
      update: build.mutation<unknown, object>({
        query: (body) => ({ url: 'update/pnr', method: 'POST', headers: { flow: 'myb' }, body }),
      }),
    }),
  });
  const write = async () => {
    await store.dispatch(endpoints.update.initiate({ pnr: 'RTOK01' }));
    return backend.calls().at(-1);
  };

  expect((await write())?.path).toBe('/api/mytrips/tc/reservation/update/pnr');
  await handleSeamless();
  expect(await write()).toMatchObject({
    method: 'POST',
    path: '/api/mytrips/tc/reservation/v1/update/pnr',
    headers: { 'content-type': 'application/json', flow: 'myb' },
    body: { pnr: 'RTOK01' },
  });
  setEnvironment('RELEASE');
  expect((await write())?.path).toBe('/api/mytrips/tc/reservation/update/pnr');
  setEnvironment('DEV');
  await handleSeamless();
  expect((await write())?.path).toBe('/api/mytrips/tc/reservation/update/pnr');
});
