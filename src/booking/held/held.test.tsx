import { changeReservation, reservationOf } from '@backend/reservations/reservations';
import { fireEvent, screen } from '@testing-library/react-native';
import { forgetPayments } from '@/payments/checkout/paymentState';
import { backend } from '@/testing/backend';
import { underEachFault } from '@/testing/faults';
import { settle } from '@/testing/lifecycle';
import { logIn } from '@/testing/member';
import {
  chargedAmounts,
  pressTwice,
  typeCard,
  underEachSecurityCode,
  WithStorefront,
  withoutPausesBetweenLooks,
} from '@/testing/payments';
import { renderScreen } from '@/testing/render';
import { addTrip, openTrip } from '@/testing/trips';
import PayReservationOnHoldStack from './PayReservationOnHoldStack';

const PAID = 'Your trip is paid';

beforeEach(forgetPayments);
withoutPausesBetweenLooks();

async function open(): Promise<number> {
  await addTrip('HOLD03');
  openTrip('HOLD03');
  renderScreen(
    <WithStorefront>
      <PayReservationOnHoldStack />
    </WithStorefront>,
  );
  await screen.findByText('Pay $5,800 MXN');
  fireEvent.press(screen.getByRole('checkbox'));
  await settle();
  return 5800;
}

async function payTyped(): Promise<void> {
  typeCard('123');
  await pressTwice('payButton');
}

underEachSecurityCode('a held trip', {
  open,
  told: {
    paid: PAID,
    paidUnanswered: PAID,
    partial: /Jorge Mendoza/,
    screenedOut: /couldn’t approve this payment/,
    declined: 'Your card was declined',
    notAuthorised: 'Your bank didn’t approve the payment',
    rollbackFailed: 'This purchase can’t be paid again',
    unpaidUnanswered: 'Your payment didn’t go through',
  },
});

test('a saved card pays what the blocks add up to, and the trip is held no longer', async () => {
  await logIn();
  await open();
  for (const text of ['$4,310 MXN', '$690 MXN', '$800 MXN', 'Visa •••• 4444']) await screen.findByText(text);
  fireEvent.press(screen.getByTestId('payButton'));
  fireEvent.changeText(await screen.findByLabelText('Security code'), '123');
  await pressTwice('securityCodeSubmit');
  await screen.findByText(PAID);
  expect(chargedAmounts()).toEqual([5800]);
  expect(reservationOf('HOLD03', backend.world)?.typeReservation).toBe('PAID');
});

test('a total that has changed is shown before it is charged', async () => {
  await open();
  changeReservation('HOLD03', backend.world, (record) => ({
    ...record,
    currency: { ...record.currency, total: 5100 },
  }));
  await payTyped();
  await screen.findByText('The total has changed');
  screen.getByText('Pay $5,900 MXN');
  expect(chargedAmounts()).toEqual([]);
});

underEachFault(
  'only a charge reads as paid',
  { service: 'paymentsOnHold', writes: true },
  async ({ strike }) => {
    await open();
    strike();
    await payTyped();
    await screen.findAllByText(/Your trip is paid|^OK$|^Accept$/);
    expect(chargedAmounts()).toEqual(screen.queryByText(PAID) ? [5800] : []);
  },
);
