/*
 * Drives the wallet through its screens, and the card hooks without any, against a test backend
 * whose next answers can be set in advance. The screen tests log in, press their way through the
 * routes, and compare what is shown with the calls that reached the backend. The tests under
 * `underEachFault` take the fault from outside and decide with `strike` when it begins, so that
 * whatever has to succeed first can be done before it. A write is judged by the card list read
 * afterwards as well as by its own answer.
 */
import { savedCardOfToken } from '@backend/payments/savedCards';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { readState } from '@/core/store/access';
import { fillInCard } from '@/payments/cards/testing';
import {
  usePaymentMethodsDeleteViewModel,
  usePaymentMethodsUpdateViewModel,
} from '@/payments/cards/useCardWrites';
import { usePaymentMethodsNewViewModel } from '@/payments/cards/usePaymentMethods';
import { backend } from '@/testing/backend';
import { underEachFault } from '@/testing/faults';
import { ANA, LUIS, logIn, logOut } from '@/testing/member';
import { renderAppHook, renderScreen } from '@/testing/render';
import { profileFlow } from '../profileFlow';
import { answer, press, pull, type } from '../testing';
import { PaymentMethod } from './PaymentMethod';
import { ZQWallet } from './ZQWallet';

/**
 * The login comes before the render, so the wallet's first read of the cards already has a member.
 * The navigation is handed back for the test that searches its state for tokens.
 */
async function openWallet(account = ANA) {
  await logIn(account);
  return renderScreen(<ZQWallet />, { route: 'ProfileTabs', screens: { ...profileFlow, PaymentMethod } })
    .navigation;
}

/**
 * A function, so that each use looks the switch up again and sees its present state.
 */
const defaultSwitch = () => screen.getByRole('switch', { name: 'Use as my default card' });

test('the wallet shows each card once', async () => {
  await openWallet();
  await screen.findByText('See all');
  // A length of one fails both for a card that is missing and for one that is shown twice.
  for (const digits of ['4444', '1111']) expect(screen.getAllByText(new RegExp(digits))).toHaveLength(1);
});

test('a card is added, refused a second time, and deleted', async () => {
  await openWallet(LUIS);
  await press('Add a card');
  await fillInCard();
  await press('Save card');
  await screen.findByText('Your card was added');

  await press('See all', 'Add a card');
  // The number is the one that `fillInCard` entered above. No other field is filled in here, and
  // the duplicate is still what gets reported.
  type('Card number', '5200000000052222');
  await press('Save card');
  await screen.findByText('You’ve already saved this card');
  // Still one call: the second attempt was refused without asking the backend to add anything.
  expect(backend.calls('addPaymentMethod')).toHaveLength(1);

  await press('Back');
  // The number typed above is unsaved, so going back raises a question that has to be answered
  // before the list can be reached.
  await answer('Leave without saving');
  await press('Mastercard ••• 2222', 'Delete card');
  await answer('Delete card');
  await screen.findByText('No saved cards');
});

test('an edit outlasts making the card the default, and no token reaches a route or the store', async () => {
  const navigation = await openWallet();
  await press('See all', 'Mastercard ••• 1111', 'Edit card');
  type('Name on the card', 'ANA S GARCIA');
  await press('Save card');
  await screen.findByText('ANA S GARCIA');

  // Moving the switch only opens a question. After "Cancel" it has to stand unchecked, as the card
  // was not changed.
  fireEvent(defaultSwitch(), 'valueChange', true);
  await answer('Cancel');
  expect(defaultSwitch()).not.toBeChecked();
  // Applies to the next update alone: the first confirmed attempt fails, and the same steps
  // repeated below succeed.
  backend.next('updatePaymentMethod', { status: 500 });
  fireEvent(defaultSwitch(), 'valueChange', true);
  await answer('Make default');
  await screen.findByText(/Something went wrong on our side/);
  // The error text and the switch going back need not arrive in the same render, hence the wait.
  await waitFor(() => expect(defaultSwitch()).not.toBeChecked());

  fireEvent(defaultSwitch(), 'valueChange', true);
  await answer('Make default');
  await screen.findByText('Default');
  // Both states are turned into text as a whole, so a token at any depth would be found by its
  // prefix.
  expect(JSON.stringify([navigation.getRootState(), readState()])).not.toContain('tkn-');
  await press('Back');
  // The row has to carry both changes. It would show the earlier name if making the card the
  // default had undone the edit.
  await screen.findByText('Default · ANA S GARCIA');
});

test('a short pull opens a card beside its button, which asks before it deletes', async () => {
  await openWallet();
  await press('See all');
  await screen.findByText('Default · ANA SOFIA GARCIA');
  pull(0, 9);
  pull(0, 11);
  // Pulling must only uncover the button. The question comes with the press on "Delete", and the
  // deletion with its answer.
  expect(screen.queryByTestId('dialog')).toBeNull();
  fireEvent.press(screen.getByText('Delete'));
  await answer('Delete card');
  await waitFor(() => expect(backend.calls('deletePaymentMethod')).toHaveLength(1));
});

test('the default is chosen from the list', async () => {
  await openWallet();
  await press('See all', 'Choose the default card');
  fireEvent.press(screen.getByRole('radio', { name: /1111/ }));
  await press('Make default');
  await screen.findByText('Your default card was changed');
  // Looks into the backend's own data, so a message of success without a stored change would not
  // pass.
  expect(savedCardOfToken('tkn-made-up-second', backend.world)?.defaultPayment).toBe(true);
  // The first masked number on the screen now belongs to the chosen card, so the default leads the
  // list.
  expect(screen.getAllByText(/•••/)[0]).toHaveTextContent('Mastercard ••• 1111');
});

test('a card whose saving nobody could confirm is not added again', async () => {
  await openWallet(LUIS);
  await press('Add a card');
  await fillInCard();
  // The backend stores the card, but its answer is lost, so the form can't tell from the call
  // whether the card was saved.
  backend.next('addPaymentMethod', { dropAfter: true });
  // The cards are read before the call, which succeeds, and again after it.
  backend.next('fetchPaymentMethods', { delay: 0 });
  // The read that could have settled the question fails too, which leaves the form with nothing to
  // report but an error.
  backend.next('fetchPaymentMethods', { drop: true });
  await press('Save card');
  await screen.findByText(/Something went wrong on our side/);
  // This press has to discover that the card is already there: it ends in the message of success
  // while the count of add calls stays at one.
  await press('Save card');
  await screen.findByText('Your card was added');
  expect(backend.calls('addPaymentMethod')).toHaveLength(1);
});

test('a form whose session has ended does not say that the card was added', async () => {
  await openWallet(LUIS);
  await press('Add a card');
  await fillInCard();
  // The session ends between filling in the form and saving it, so the form is still open when
  // there is no member left to save for.
  await logOut();
  await press('Save card');
  await screen.findByText(/Something went wrong on our side/);
  expect(screen.queryByText('Your card was added')).toBeNull();
  // What was typed survives the failure, shown in groups of four digits.
  expect(screen.getByLabelText('Card number')).toHaveDisplayValue('5200 0000 0005 2222');
});

underEachFault(
  'cards that cannot be read are not "no cards"',
  { service: 'fetchPaymentMethods' },
  async ({ mend, strike }) => {
    // Struck before the wallet opens, so that the very first read of the cards fails.
    strike();
    await openWallet();
    await screen.findByText('We couldn’t load your cards');
    // The fault has to be gone before the press, or the second read would fail like the first.
    mend();
    await press('Try again');
    await screen.findAllByText('****4444');
  },
);

underEachFault(
  'a deletion ends as the list shows it',
  { service: 'deletePaymentMethod', writes: true, onlyStatusCounts: true },
  async ({ isHandled, strike }) => {
    await logIn();
    const { result } = renderAppHook(() => ({
      cards: usePaymentMethodsNewViewModel().paymentMethodsUiModel,
      remove: usePaymentMethodsDeleteViewModel().deletePaymentMethod,
    }));
    // Both cards must have been read before the fault begins; otherwise the count at the end would
    // say nothing about the deletion.
    await waitFor(() => expect(result.current.cards?.getCardCount()).toBe(2));
    strike();
    // A rejection is turned into false, so one comparison covers the faults that the deletion
    // copes with and those that make it throw.
    expect(await act(() => result.current.remove('c2').catch(() => false))).toBe(isHandled);
    // Of two cards one is left if the deletion counts as done, and both remain if it doesn't.
    await waitFor(() => expect(result.current.cards?.getCardCount()).toBe(isHandled ? 1 : 2));
    // Under no fault may the deletion be sent a second time.
    expect(backend.calls('deletePaymentMethod')).toHaveLength(1);
  },
);

underEachFault(
  'a change ends as the list shows it',
  { service: 'updatePaymentMethod', writes: true, onlyStatusCounts: true },
  async ({ fault, isHandled, strike }) => {
    await logIn();
    const { result } = renderAppHook(() => ({
      card: usePaymentMethodsNewViewModel().paymentMethodsUiModel?.getCardToEdit('c2'),
      save: usePaymentMethodsUpdateViewModel().savePaymentMethod,
    }));
    // The card to edit comes out of the list, so there is nothing to save until the list has been
    // read.
    await waitFor(() => expect(result.current.card).toBeDefined());
    strike();
    const { card, save } = result.current;
    const isSaved = await act(() => save({ ...card, makeDefaultPayment: true }).catch(() => false));
    // The fault stands on both sides so that a failed comparison prints which fault it happened
    // under.
    expect([fault, isSaved]).toEqual([fault, isHandled]);
    await waitFor(() => expect(result.current.card?.defaultPayment).toBe(isHandled));
  },
);
