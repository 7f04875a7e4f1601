/*
 * Gives four recorders of disruption events the same input and compares the attributes recorded
 * for each.
 */
import { recordedAs } from '@/testing/vendors';
import {
  componentIropsView,
  confirmFlightButton,
  contactUsButton,
  reviewMyOptionsButton,
} from './disruptionEvents';

// A false isDelayed is recorded as '-' by one event and as 'false' by others. The last column
// names an attribute that the event must not carry at all.
test.each([
  [confirmFlightButton, 'confirmFlight', { isDelayed: '-', isCanceled: 'true' }, 'iropsType'],
  [contactUsButton, 'iropsContact', { isDelayed: 'false', iropsType: '-', transactionId: '-' }, 'component'],
  [reviewMyOptionsButton, 'reviewMyOptions', { isDelayed: 'false' }, 'iropsType'],
  [componentIropsView, 'iropsView', { departureDifferenceInMinutes: '0', isEarly: 'false' }, 'reason'],
])('each event words what it is not told in its own way (%#)', async (record, name, attributes, absent) => {
  await record({ isCanceled: true, isDelayed: false, isCommercialWindow: null });
  expect(recordedAs(name)).toMatchObject([attributes]);
  expect(recordedAs(name)[0]).not.toHaveProperty(absent);
});
