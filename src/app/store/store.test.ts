import { setTransactionId } from '@/booking/store/bookingFormSlice';
import { getXTransactionId, getXTransactionIdPreview } from '@/core/requests/conventions';
import { store } from './store';

test('requests carry the transaction id of the booking form as it is now', () => {
  store.dispatch(setTransactionId('3f2a9c1e-0000-4000-8000-000000000000'));
  expect(getXTransactionId()).toBe('3f2a9c1e-0000-4000-8000-000000000000');
  expect(getXTransactionIdPreview()).toBe('3F2A9C1E');
});
