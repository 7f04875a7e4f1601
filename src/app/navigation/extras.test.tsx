/*
 * Opens the extras without naming a route, which shows that the seats come first, then walks
 * through the payment screens. The views are read from the monitoring log at the end.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { vendorLog } from '@/platform/vendorLog';
import { A_RECEIPT } from '@/testing/payments';
import { renderScreen } from '@/testing/render';
import AncillariesStack from './AncillariesStack';

test('extras open with the seats; each screen of a payment is recorded as a view', async () => {
  const { navigation: ref } = renderScreen(<AncillariesStack />);
  await screen.findByText('Choose seats');

  await act(async () => ref.navigate('PAYMENT_STACK'));
  expect(await screen.findByText('Review and pay')).toBeTruthy();
  await act(async () => ref.navigate('PaymentMethod'));
  await act(async () => ref.navigate('PaymentConfirmationDetails', A_RECEIPT));
  const views = () =>
    vendorLog
      .of('monitoring', 'recordCustomEvent')
      .flatMap(({ args: [type, name] }) => (type === 'appViews' ? name : []));
  // `toEqual` compares the whole list, so a view that is missing, recorded twice or out of order
  // fails the test.
  await waitFor(() =>
    expect(views()).toEqual([
      'ManageSeats',
      'ReviewAndPay',
      'SelectPaymentMethod',
      'PaymentMethod',
      'PaymentConfirmation',
    ]),
  );
});
