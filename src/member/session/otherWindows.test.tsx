/*
 * Plays the part of a second window: the store's change signal is replaced by a function that the
 * tests call, so that `followOtherWindows` reacts to what they have done to the stored login. Each
 * test begins with Ana logged in and a cart, changes that login, gives the signal and compares the
 * member and the carts with what should be left. During a payment the cart and the next member
 * have to wait until the flow has been left.
 */
import { PASSWORD } from '@backend/fixtures/members';
import { StackActions } from '@react-navigation/native';
import { act, screen, waitFor } from '@testing-library/react-native';
import * as SecureStore from 'expo-secure-store';
import { store } from '@/app/store/store';
import { RootStackScreens } from '@/core/navigation/routes';
import { createCart } from '@/extras/store/cartSlice';
import { setLock } from '@/payments/checkout/paymentState';
import { settle } from '@/testing/lifecycle';
import { ANA, LUIS, logIn } from '@/testing/member';
import { renderAppHook } from '@/testing/render';
import { sendLogin } from './manager/sendLogin';
import { readMemberSession } from './memberSession';
import { followOtherWindows } from './restoreSession';
import { storedCredentials, storedToken } from './storedLogin';
import { retrieveSessionIDPromise } from './useSessionID';
import { useSessionToken } from './useSessionToken';

let hear = (): void => undefined;
// Only the subscription is replaced; the rest of the module stays as it is. `hear` does nothing
// until `begin` has subscribed.
jest.mock('@/platform/secureStorage', () => ({
  ...jest.requireActual('@/platform/secureStorage'),
  subscribeSecureStorage: (onChange: () => void) => {
    hear = onChange;
    return () => undefined;
  },
}));

/** What another window has done to the login that both have. */
async function hearAfter(change: () => unknown): Promise<void> {
  await change();
  // `follow` returns nothing and swallows its failures, so its end cannot be awaited. `settle`
  // gives it time before anything is compared.
  await act(async () => hear());
  await settle();
}

const now = () => [readMemberSession()?.accountNumber, Object.keys(store.getState().cartSlice)];

/** Ana has a cart in a flow above the tabs. */
async function begin() {
  const { navigation } = renderAppHook(useSessionToken, { route: RootStackScreens.ANCILLARIES_STACK });
  await logIn();
  act(() => void store.dispatch(createCart({ reservationCode: 'CKIN02', passengers: [] })));
  followOtherWindows();
  return navigation;
}

// With the password a lapsed token is renewed and Ana stays; without it her session ends, yet her
// cart is kept. A logout takes the cart too. A read that fails says nothing, so nothing changes.
test.each<[string, () => unknown, ReturnType<typeof now>]>([
  ['a lapse, with the password here', () => storedToken.lapse(ANA), [ANA, ['CKIN02']]],
  [
    'a lapse, without it',
    () => storedCredentials.remove().then(() => storedToken.lapse(ANA)),
    [undefined, ['CKIN02']],
  ],
  ['a logout', () => storedToken.remove(), [undefined, []]],
  [
    'silence',
    () => jest.spyOn(SecureStore, 'getItemAsync').mockRejectedValueOnce(new Error('Silent')),
    [ANA, ['CKIN02']],
  ],
])('%s', async (_what, change, after) => {
  await begin();
  await hearAfter(change);
  expect(now()).toEqual(after);
  // Who was in the middle of something is told.
  expect(screen.queryAllByText('You’ve been logged out')).toHaveLength(after[0] ? 0 : 1);
});

test('a logout, and another member’s login, take nothing from a payment until its flow has been left', async () => {
  const navigation = await begin();
  const sessionId = (await retrieveSessionIDPromise()).data?.session_id ?? '';
  const credentials = { account: LUIS, password: PASSWORD };
  // Gets Luis a token from the backend without making him the member here, as a login in another
  // window would.
  const { token } = await sendLogin({ credentials, sessionId, type: 'Init' });
  const his = { accountNumber: LUIS, passwordPolicyMet: true, sessionId, token };
  // The payment is a route of its own, above its flow.
  act(() => navigation.dispatch(StackActions.push(RootStackScreens.PAYMENT_STACK_APP)));
  act(() => setLock('CKIN02', { state: 'paying' }));
  await hearAfter(storedToken.remove);
  // The expiry has to lie ahead, here by ten minutes, or `followStoredLogin` would take the token
  // for lapsed and ignore it.
  await hearAfter(() => storedToken.write({ ...his, timeToExpire: Date.now() + 600_000 }));
  act(() => setLock('CKIN02', { state: 'done' }));
  act(() => navigation.dispatch(StackActions.popTo(RootStackScreens.ANCILLARIES_STACK)));
  // Paid and back in the flow is not enough: Luis is taken up, and Ana's cart removed, only once
  // the reset has left the flow.
  expect(now()).toEqual([undefined, ['CKIN02']]);
  act(() => navigation.resetRoot({ index: 0, routes: [{ name: RootStackScreens.BOTTOM_TABS }] }));
  await waitFor(() => expect(now()).toEqual([LUIS, []]));
});
