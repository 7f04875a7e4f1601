import { startBackend } from '@backend/testing';
import { setTransactionId } from '@/booking/store/bookingFormSlice';
import { getXTransactionId, getXTransactionIdPreview } from '@/core/requests/conventions';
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
