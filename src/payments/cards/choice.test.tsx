/*
 * Plays the choice of a card from the press to the hand-over, with the real stack and form above a
 * small screen that takes the result. `openChoice` opens the stack from that screen and returns
 * what the tests look at: the cards received and whether the choice has closed. What leaves the
 * app is read from the test backend and the vendor log.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { modalContents } from '@/app/modals/contents';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { provideModalContents } from '@/core/navigation/modalContents';
import { getStore } from '@/core/store/access';
import { ModalWrapper } from '@/design-system/components/screens/ModalWrapper';
import { vendorLog } from '@/platform/vendorLog';
import { backend } from '@/testing/backend';
import { settle } from '@/testing/lifecycle';
import { logIn } from '@/testing/member';
import { typedCard } from '@/testing/payments';
import { renderAppHook, renderScreen } from '@/testing/render';
import { usePaymentHandler } from '../checkout/paymentHandler';
import type { CardRecord } from '../model/cardRecord';
import { useInstallments } from '../plan/useInstallments';
import { cardTyped } from '../store/typedCardsSlice';
import { PaymentMethodsStack } from './PaymentMethodsStack';
import { fillInCard, GOOD_YEAR } from './testing';

/**
 * Plays the review screen: a chosen or typed card arrives at the handler that it registers.
 */
function Review({ onCard }: { onCard: (card: CardRecord) => void }) {
  useStorefront(true);
  usePaymentHandler(onCard);
  return null;
}

/**
 * The modal's contents must be provided first, because "Add a card" opens the form through
 * `ModalWrapper`.
 */
async function openChoice(params?: object) {
  provideModalContents(modalContents);
  const onCard = jest.fn();
  const { navigation } = renderScreen(<Review onCard={onCard} />, {
    screens: { PaymentMethod: PaymentMethodsStack, ModalForm: ModalWrapper },
  });
  // The storefront has to be there before the stack mounts, since the stack picks its first screen
  // once and keeps it.
  await settle();
  await act(async () => navigation.navigate('PaymentMethod', params));
  // Waits for the screen below the stack, so it passes only when the whole choice has closed.
  const isBack = () => waitFor(() => expect(navigation.getCurrentRoute()?.name).toBe('Tested'));
  return { isBack, navigation, onCard };
}

const press = async (name: string | RegExp, role = 'button') =>
  fireEvent.press(await screen.findByRole(role, { name }));

test('a press on a saved card chooses it and goes back', async () => {
  await logIn();
  const { isBack, onCard } = await openChoice({ selectedCardId: 'c1' });
  expect(await screen.findByRole('radio', { name: /Visa ••• 4444/ })).toBeChecked();
  await press(/Mastercard ••• 1111/, 'radio');
  await isBack();
  // A saved card comes without a security code, hence the empty one.
  expect(onCard.mock.calls).toMatchObject([[{ cardId: 'c2', cardSecurityCode: '' }]]);
});

test('a guest types a card, which goes to the review and nowhere else', async () => {
  const { isBack, onCard } = await openChoice();
  await fillInCard();
  // The offer to save depends on being logged in.
  expect(screen.queryByText('Save this card')).toBeNull();
  await press('Use this card');
  await isBack();
  expect(onCard.mock.calls).toMatchObject([
    [
      {
        cardCode: 'MC',
        cardHolderName: "JOSÉ A O'NEIL-PEÑA",
        cardNumber: '5200000000052222',
        cardSecurityCode: '123',
        expireDate: `07-20${GOOD_YEAR}`,
      },
    ],
  ]);
  expect(backend.calls('addPaymentMethod')).toEqual([]);
});

test('whoever types another card for the same purchase is reached as before', async () => {
  // Leaves a typed card in the store, as an earlier attempt at the purchase would. The form takes
  // the contact and address from it, but neither the number nor the code.
  getStore().dispatch(cardTyped({ id: 'a purchase', card: typedCard('123') }));
  const { isBack } = await openChoice();
  const field = async (label: string) => (await screen.findByLabelText(label)).props.value;
  expect([await field('Email'), await field('Phone number'), await field('Postal code')]).toEqual([
    'a@b.mx',
    '5512345678',
    '06600',
  ]);
  expect([await field('Card number'), await field('Security code')]).toEqual(['', '']);
  await press('Cancel');
  await isBack();
});

test('a member saves the card on the way: once, without its code, and unknown to monitoring', async () => {
  await logIn();
  const { isBack, onCard } = await openChoice();
  await press('Add a card');
  await fillInCard();
  fireEvent(await screen.findByRole('switch', { name: 'Save this card' }), 'valueChange', true);
  const button = screen.getByRole('button', { name: 'Use this card' });
  // Two presses with no wait between them: the second comes before the screen has had time to
  // close, and must neither save nor hand over again.
  fireEvent.press(button);
  fireEvent.press(button);
  await isBack();
  expect(onCard).toHaveBeenCalledTimes(1);
  expect(backend.calls('addPaymentMethod')).toHaveLength(1);
  // The quotes matter: they match the code as a value of its own and not the same digits inside a
  // longer number.
  expect(JSON.stringify(backend.calls('addPaymentMethod')[0]?.body)).not.toMatch(/"123"/);
  expect(JSON.stringify(vendorLog.of('monitoring', 'recordCustomEvent'))).not.toMatch(
    /5200000000052222|tkn-|PEÑA/,
  );
});

/**
 * The first day of last month. Month -1 in January rolls back to December of the year before, and
 * leaving out the day avoids dates such as 31 February, which would slip into March.
 */
const lastMonth = new Date(new Date().getFullYear(), new Date().getMonth() - 1);

test('what is wrong with a card is told under its field, and nothing is handed over', async () => {
  const { onCard } = await openChoice();
  await fillInCard();
  // Each row puts in a wrong value, expects its message, then sets the right one, so that the next
  // row fails for its own reason. The wrong number differs from the good card in its last digit
  // only, which makes its Luhn sum 21 instead of 20. The number that replaces it belongs to an
  // AMEX card, and so the three digits of the next row are one too few.
  for (const [label, wrong, message, right] of [
    ['Card number', '5200 0000 0005 2223', 'Check the card number, or use another card', '3400 000000 13333'],
    ['Security code', '123', 'Enter the 4 digits on the front', '1234'],
    ['Expires (MM/YY)', '13/40', 'Enter month and year', ''],
    [
      'Expires (MM/YY)',
      `${lastMonth.getMonth() + 1}/${lastMonth.getFullYear()}`,
      'This card has expired',
      '',
    ],
  ] as const) {
    fireEvent.changeText(screen.getByLabelText(label), wrong);
    await press('Use this card');
    await screen.findByText(message);
    fireEvent.changeText(screen.getByLabelText(label), right);
  }
  expect(onCard).not.toHaveBeenCalled();
  // A card is good to the end of its month.
  fireEvent.changeText(
    screen.getByLabelText('Expires (MM/YY)'),
    `${new Date().getMonth() + 1}/${new Date().getFullYear()}`,
  );
  await press('Use this card');
  await waitFor(() => expect(onCard).toHaveBeenCalled());
});

test.each([
  ['BOOKING', /^3 × \$ 1,000/, 'Use 3 installments', { totalPayments: 3, isInterestFree: true }],
  ['MYB', /^1 × \$ 3,000/, 'Use one payment', null],
])('the plans of the flow %s', async (flow, row, button, installment) => {
  await logIn();
  const { isBack, navigation } = await openChoice();
  await screen.findByText('Visa ••• 4444');
  const selectInstallment = jest.fn();
  await act(async () =>
    navigation.navigate('PaymentPlan', { card: { cardId: 'c1' }, flow, selectInstallment, total: 3000 }),
  );
  // Nothing is chosen at first; the button takes its name from the plan once there is one.
  expect(await screen.findByRole('button', { name: 'Choose a plan' })).toBeDisabled();
  await press(row, 'radio');
  await press(button);
  await isBack();
  expect(selectInstallment.mock.calls).toMatchObject([[{ cardId: 'c1', installment }]]);
  // The row without an installment is also the flow that must not ask the backend for plans.
  expect(backend.calls('fetchInstallments')).toHaveLength(installment ? 1 : 0);
});

test('of a typed number only nine digits are sent for its plans', async () => {
  const { result } = renderAppHook(() => useInstallments({ binCard: '5200000000052222', total: 1000 }));
  await waitFor(() => expect(result.current.installmentsData?.installments[0]?.isInterestFree).toBe(false));
  // The first nine of the sixteen digits: 5200000000052222 becomes 520000000.
  expect(backend.calls('fetchInstallments')).toMatchObject([
    { headers: { bincard: '520000000', issavedcard: 'false' } },
  ]);
});
