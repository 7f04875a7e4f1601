/*
 * Runs logins, renewals, restarts and logouts against a test backend and checks what the member,
 * the key store and the alerts show afterwards. Many tests first get a token that counts as
 * lapsed, then let the backend fail in a chosen way and follow several token requests at once,
 * since these queue behind one renewal. The number of login requests is the usual proof: a renewal
 * is a login too, so one login and one renewal make two. Faults given to `backend.next` have to be
 * set before the request that should meet them.
 */
import { MEMBERS, PASSWORD } from '@backend/fixtures/members';
import { lastCode, sendCode } from '@backend/members/mailbox';
import { setTokenLifetime } from '@backend/members/sessions';
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import * as SecureStore from 'expo-secure-store';
import { Alert } from 'react-native';
import { store } from '@/app/store/store';
import { queryClient } from '@/core/cache/queryClient';
import { setEnvironment } from '@/core/config/environment';
import { vendorLog } from '@/platform/vendorLog';
import { installVendor } from '@/platform/vendors';
import { readReservations } from '@/reservation/data/reservationCache';
import { renderApp, restart } from '@/testing/app';
import { backend } from '@/testing/backend';
import { keyStore, setAppState, setConnected } from '@/testing/device';
import { holdAnswers, underEachFault } from '@/testing/faults';
import { settle } from '@/testing/lifecycle';
import { ANA, LUIS, lapse, logIn, logOut } from '@/testing/member';
import { renderAppHook } from '@/testing/render';
import { addTrip } from '@/testing/trips';
import { recordedAs } from '@/testing/vendors';
import { fetchProfile } from '../profile/fetchProfile';
import { formatAccountNumber } from './accountNumber';
import { readLoginEntry } from './loginEntry';
import { getToken } from './manager/getToken';
import { initialize, reviewTMX } from './manager/logIn';
import { abandonStepUp } from './manager/pause';
import { readMemberSession } from './memberSession';
import { Reasons } from './reasons';
import type { Credentials } from './storedLogin';
import { storedToken } from './storedLogin';
import { todosMutex } from './todosMutex';
import { useSessionToken } from './useSessionToken';

const isLoggedIn = () => store.getState().profileSlice.isLogeedIn;
const alerts = () => jest.mocked(Alert.alert).mock.calls.map(([title]) => title);
const logins = () => backend.calls('login').length;

/**
 * `initialize` resolves with an object whose `outcome` is a second promise. Both are awaited
 * inside `act`, so the login is through when this returns. A refusal is an outcome with
 * `isSuccess: false`, not a rejection.
 */
const tryLogin = (credentials: Partial<Credentials> = {}) =>
  act(async () => (await initialize({ account: '123456782', password: PASSWORD, ...credentials })).outcome);

/** Ana is logged in, and her token has lapsed in the app's eyes. */
async function withLapsedToken(): Promise<void> {
  // The short lifetime has to be set before the login and the hour right after it. Otherwise the
  // renewal would bring another token that counts as lapsed, and the next request would renew once
  // more.
  setTokenLifetime(1000, backend.world);
  await logIn();
  setTokenLifetime(3_600_000, backend.world);
}

/** Starts a token request; what it returns tells how that stands. */
function ask(): () => string {
  // Goes from `waiting` to the account number, to `nothing` when the request resolves without a
  // token, or to `failed` when it rejects. The rejection is handled here, so a test may leave a
  // request to its fate and look at it later.
  let state = 'waiting';
  getToken().then(
    (record) => {
      state = record?.accountNumber ?? 'nothing';
    },
    () => {
      state = 'failed';
    },
  );
  return () => state;
}

/**
 * A refusal with a request id, an account and an e-mail address but no reason: this is what opens
 * the step-up for a one-time code.
 */
const RISKY = { status: 401, body: { request_id: 'risk', accountNumber: ANA, email: MEMBERS.ANA.email } };

// Leading zeros go first, then the digits are grouped in threes from the left: 00123456782 becomes
// 123456782 and is shown as 123 456 782. Four digits stay together, and so do ten.
test.each([
  ['00123456782', '123 456 782'],
  ['00000001234', '1234'],
  ['12345', '123 45'],
  ['1234567', '123 4567'],
  ['12345678', '123 456 78'],
  ['1234567890', '1234567890'],
])('the account number %s is read as %s', (number, shown) => {
  expect(formatAccountNumber(number)).toBe(shown);
});

test('a login by e-mail address is the member’s by number, and leaves no secret outside the key store', async () => {
  await renderApp();
  await tryLogin({ account: 'ana@example.com', randomQuestionType: 'monthB', randomQuestion: '05' });
  expect(backend.calls('login')[0]?.body).toEqual({
    data: {
      email: 'ana@example.com',
      field_key: 'monthB',
      field_value: '05',
      ipAddress: '203.0.113.7',
      password: PASSWORD,
      session_id: expect.any(String),
    },
  });
  const { accountNumber, token = '' } = (await getToken()) ?? {};
  expect(accountNumber).toBe(ANA);

  // Memory is captured while the member is still logged in, the device's plain storage after a
  // restart. Neither these nor what the vendors were told may contain the password or the token.
  const inMemory = [store.getState(), queryClient.getQueriesData({})];
  await restart();
  const onDevice = await AsyncStorage.multiGet(await AsyncStorage.getAllKeys());
  expect(JSON.stringify([inMemory, onDevice, vendorLog.all()])).not.toMatch(
    new RegExp(`${PASSWORD}|${token}`),
  );
});

test('a restart keeps the member and the verdict on the password without a login, unless the token is gone', async () => {
  await renderApp();
  await logIn(MEMBERS.EVA.accountNumber);
  await restart();
  // Eva's password does not meet the policy. That verdict comes back from the stored token's
  // entry, as no login is sent that could tell it again.
  expect(readLoginEntry()).toEqual({ accountNumber: MEMBERS.EVA.accountNumber, passwordPolicyMet: false });
  expect(await readMemberSession()?.getToken()).toMatchObject({ accountNumber: MEMBERS.EVA.accountNumber });
  expect(logins()).toBe(1);

  // An entry that cannot be parsed counts as no login, unlike a store that gives no answer.
  // `restoreSession` therefore drops the session, and the stored password goes with it, without an
  // alert.
  await restart({ whileClosed: () => keyStore.set('auth-token', 'damaged') });
  expect([isLoggedIn(), readMemberSession(), alerts(), keyStore.get('auth-credentials')]).toEqual([
    false,
    null,
    [],
    undefined,
  ]);
});

test('a key store that is locked or silent at the start costs no login: the member is a visitor until it answers', async () => {
  const expectMember = () =>
    waitFor(() => expect([isLoggedIn(), readMemberSession()?.accountNumber]).toEqual([true, ANA]));
  await renderApp();
  await logIn();
  const read = jest.spyOn(SecureStore, 'getItemAsync');
  // Only the first read fails. The restart then marks the login as unread instead of dropping it,
  // and coming to the foreground has it read again.
  read.mockRejectedValueOnce(new Error('Locked'));
  await restart();
  expect([isLoggedIn(), readMemberSession()]).toEqual([false, null]);
  await setAppState('active');
  await expectMember();

  let answer = (): void => undefined;
  // This read hangs until `answer` is called. The member has to become a visitor before that, or
  // the test would show no more than a slow start.
  read.mockImplementationOnce(
    (key) =>
      new Promise((resolve) => {
        answer = () => resolve(keyStore.get(key) ?? null);
      }),
  );
  await restart();
  await waitFor(() => expect(isLoggedIn()).toBe(false), { timeout: 15_000 });
  answer();
  await expectMember();
  expect(logins()).toBe(1);
});

test('who logs in after another member’s login has lapsed is asked about the trips before seeing any', async () => {
  await renderApp();
  await logIn();
  await addTrip('CKIN02');
  await lapse();
  await restart();
  // Only the start is awaited: the outcome stays open until the question about the trips is
  // answered, so awaiting it here would never end.
  const { outcome } = await initialize({ account: LUIS, password: PASSWORD });
  await screen.findByText('Keep the trips on this device?');
  expect(isLoggedIn()).toBe(false);
  fireEvent.press(screen.getByText('Remove trips'));
  expect(await act(() => outcome)).toEqual({ isSuccess: true, accountNumber: LUIS });
  expect(readReservations()).toEqual([]);

  // The counterpart: Luis returns after his own lapse. `comesAfterAnother` finds the same account,
  // so nothing is asked and the trip stays.
  await lapse();
  await addTrip('CKIN02');
  await logIn(LUIS);
  expect(readReservations()).toHaveLength(1);
});

test('ten requests for a lapsed token cause one renewal', async () => {
  await withLapsedToken();
  const records = await Promise.all(Array.from({ length: 10 }, () => getToken()));
  // Two logins are the first one and a single renewal. The comparison with the stored token is
  // needed as well, since ten empty answers would also make a set of one.
  expect(logins()).toBe(2);
  expect(new Set(records.map((record) => record?.token)).size).toBe(1);
  expect(records[0]?.token).toBe((await storedToken.read())?.token);
});

test('a token of another account is never handed out', async () => {
  await logIn(LUIS);
  const his = keyStore.get('auth-token') ?? '';
  await logOut();
  await logIn(ANA);
  // Ana is logged in, but the store now holds the token of Luis. The mismatch leads to a renewal
  // with her password, the third login after his and hers.
  keyStore.set('auth-token', his);
  expect(await getToken()).toMatchObject({ accountNumber: ANA });
  expect(logins()).toBe(3);
});

test('without a password a valid token is handed out, and a lapsed one ends the session, which nobody hears who does nothing', async () => {
  await logIn();
  keyStore.delete('auth-credentials');
  expect(await getToken()).toMatchObject({ accountNumber: ANA });
  // Moving the clock on by an hour lets the token lapse without waiting. As there is no password
  // to renew it with, the request rejects and the session ends, but without an alert.
  jest.useFakeTimers({ now: Date.now() + 3_600_000 });
  await expect(getToken()).rejects.toThrow('Refresh token is failed');
  expect([isLoggedIn(), readMemberSession(), (await storedToken.read())?.token, alerts()]).toEqual([
    false,
    null,
    '',
    [],
  ]);
});

test('a token that is refused before its time is renewed once; without a password that ends the session', async () => {
  await logIn();
  const refused = { status: 401 };
  backend.next('fetchProfile', refused);
  expect((await fetchProfile(ANA)).data.accountNumber).toBe(ANA);
  expect(logins()).toBe(2);
  // This refusal meets the token that the renewal has just brought. It is not renewed again: the
  // caller gets the error, the member stays logged in and the count stays at two.
  backend.next('fetchProfile', refused);
  await expect(fetchProfile(ANA)).rejects.toMatchObject(refused);
  expect([isLoggedIn(), logins()]).toEqual([true, 2]);
  await logOut();

  await logIn();
  keyStore.delete('auth-credentials');
  backend.next('fetchProfile', refused);
  await expect(fetchProfile(ANA)).rejects.toMatchObject(refused);
  // The third login is Ana's own second one. Without the password no renewal could be sent, so the
  // refusal ends the session.
  expect([isLoggedIn(), logins()]).toEqual([false, 3]);
});

test.each([
  ['a server error', { status: 500 }],
  ['no answer', { drop: true }],
  ['a risk that has no screen', { status: 403, body: { reason: 'ERR.UB.LOGIN.CRIS_VALIDATION_FAILED' } }],
])('after a renewal that met %s the others wait two minutes, and no longer', async (_name, fault) => {
  await withLapsedToken();
  jest.useFakeTimers();
  backend.next('login', fault);
  // The first request does the renewal and the second queues behind it. At 119 seconds the first
  // has come back empty and the second still waits, with no further login sent; at 121 it gets its
  // own turn and succeeds.
  const [first, second] = [ask(), ask()];
  await jest.advanceTimersByTimeAsync(119_000);
  expect([first(), second(), logins(), isLoggedIn()]).toEqual(['nothing', 'waiting', 2, true]);
  await jest.advanceTimersByTimeAsync(2000);
  await waitFor(() => expect(second()).toBe(ANA));
});

test('after a renewal without a connection nobody waits any longer than for that', async () => {
  await withLapsedToken();
  await setConnected(false);
  // Only one login is dropped, so the second request succeeds as soon as it is let through. What
  // lets it through is the connection, not the end of the two minutes.
  backend.next('login', { drop: true });
  const [first, second] = [ask(), ask()];
  await waitFor(() => expect(first()).toBe('nothing'));
  expect(second()).toBe('waiting');
  await setConnected(true);
  await waitFor(() => expect(second()).toBe(ANA));
});

test('a renewal that fails right after the connection is back keeps the others for a moment only', async () => {
  await withLapsedToken();
  await setConnected(false);
  // The first drop meets the request made offline, the second the one that is released by the
  // connection. The clock is real here, so if the third were kept for two minutes, `waitFor` would
  // run out.
  backend.next('login', { drop: true, times: 2 });
  const [first, second, third] = [ask(), ask(), ask()];
  await waitFor(() => expect(first()).toBe('nothing'));
  await setConnected(true);
  await waitFor(() => expect(second()).toBe('nothing'));
  expect(third()).toBe('waiting');
  await waitFor(() => expect(third()).toBe(ANA));
});

test('a renewal with a password that no longer holds logs out, and the next member does not wait', async () => {
  await withLapsedToken();
  backend.next('login', { status: 401, body: { reason: Reasons.NOT_ACTIVE } });
  const [first, second] = [ask(), ask()];
  await waitFor(() => expect(alerts()).toEqual(['Your account isn’t active yet']));
  expect([first(), second(), isLoggedIn()]).toEqual(['nothing', 'failed', false]);
  // The pattern finds a token only if it has at least one character, so an entry that keeps the
  // account without its token may stay.
  expect(JSON.stringify([...keyStore])).not.toMatch(new RegExp(`${PASSWORD}|"token":"[^"]`));
  await logIn(LUIS);
  expect(await getToken()).toMatchObject({ accountNumber: LUIS });
});

test.each([
  ['login', () => void initialize({ account: ANA, password: PASSWORD })],
  ['renewal', () => void ask()],
])('a %s that is answered after the logout is void', async (_name, start) => {
  await withLapsedToken();
  const release = holdAnswers('login');
  start();
  // The request has to be on its way before the logout, or there would be no late answer. The
  // first of the two logins is the one that `withLapsedToken` made.
  await waitFor(() => expect(logins()).toBe(2));
  await logOut();
  await release();
  expect([isLoggedIn(), readLoginEntry(), keyStore.size]).toEqual([false, undefined, 0]);
});

test('a risky renewal waits for the code; closed without one, nobody waits and it does not open again at once', async () => {
  const { navigation } = renderAppHook(useSessionToken);
  // The trips' own requests for a token are not this test's business.
  await logIn(ANA, { getToken: async () => undefined });
  await settle();
  // Hides the imported helper of the same name. It only moves the expiry to one millisecond after
  // the epoch, so Ana stays logged in with her password and the next request has to renew.
  const lapse = async () =>
    storedToken.write({ ...JSON.parse(keyStore.get('auth-token') ?? ''), timeToExpire: 1 });

  await lapse();
  backend.next('login', RISKY);
  const [first, second] = [ask(), ask()];
  await waitFor(() =>
    expect(navigation.getCurrentRoute()?.params).toMatchObject({ type: 'ZQR_REWARDS_OTP' }),
  );
  expect([first(), second()]).toEqual(['nothing', 'waiting']);
  sendCode(MEMBERS.ANA.email, backend.world);
  // A wrong code rejects but does not end the step-up: the right one is still accepted afterwards.
  await expect(reviewTMX('1')).rejects.toMatchObject({ reason: Reasons.WRONG_CODE });
  await act(() => reviewTMX(lastCode(MEMBERS.ANA.email, backend.world)));
  // The login that follows the code carries the request id of the refusal, which ties it to the
  // attempt that was held up.
  expect(backend.calls('login').at(-1)?.body).toMatchObject({
    data: { accountNumber: ANA, request_id: 'risk' },
  });
  // Whoever waited during the step-up fails even though the code was right. Only a request made
  // afterwards gets the new token, so callers have to ask again.
  expect([second(), (await getToken())?.accountNumber]).toEqual(['failed', ANA]);

  await lapse();
  backend.next('login', RISKY);
  const [third, fourth] = [ask(), ask()];
  await waitFor(() => expect(third()).toBe('nothing'));
  const before = logins();
  abandonStepUp();
  // The array is filled in order, so the new request is through before the fourth and the count
  // are looked at. An equal count means that the abandoned step-up was not followed by another
  // login.
  expect([await getToken(), fourth(), logins()]).toEqual([undefined, 'failed', before]);
});

test('a hold that was ended by force cannot end the next one', async () => {
  // `acquire` resolves with the function that ends this very hold, whereas `release` ends
  // whichever there is. Called late, the first must not free the second hold, and a token request
  // shows it by still waiting.
  const late = await todosMutex.acquire();
  todosMutex.release();
  await todosMutex.acquire();
  late();
  const third = ask();
  await settle();
  expect(third()).toBe('waiting');
});

for (const service of ['loginSession', 'login']) {
  // The body calls `strike` itself, so that what has to work beforehand, such as the login in the
  // logout test, can be done first.
  underEachFault(`a login tells once that ${service} fails`, { service }, async ({ strike }) => {
    strike();
    await tryLogin();
    await waitFor(() => expect(alerts()).toEqual(['Unexpected Error']));
    // Without a session id the login still goes on.
    expect(isLoggedIn()).toBe(service === 'loginSession');
  });
}

underEachFault(
  'a refusal is told although its text fails',
  { service: 'errorMessages' },
  async ({ strike }) => {
    strike();
    // The text of the refusal cannot be fetched, so the alert falls back to the general one, while
    // the caller still gets the true reason.
    expect(await tryLogin({ password: 'Wrong' })).toEqual({ isSuccess: false, reason: Reasons.WRONG_LOGIN });
    expect(alerts()).toEqual(['Unexpected Error']);
  },
);

underEachFault('a login does without its address', { service: 'ipAddress' }, async ({ strike }) => {
  strike();
  expect(await tryLogin()).toEqual({ isSuccess: true, accountNumber: ANA });
});

underEachFault('a logout holds whatever the server says', { service: 'logout' }, async ({ strike }) => {
  await logIn();
  strike();
  await logOut();
  expect([isLoggedIn(), readMemberSession(), readLoginEntry(), keyStore.size]).toEqual([
    false,
    null,
    undefined,
    0,
  ]);
  // The replay vendor is told to forget the member exactly once, even when the server's part of
  // the logout fails.
  expect(vendorLog.of('replay', 'anonymize')).toHaveLength(1);
});

test('monitoring hears how long a refused logout took, and which login could not even be sent', async () => {
  await logIn();
  await logOut();
  expect(recordedAs('Profile')).toEqual([]);
  await logIn();
  backend.next('logout', { status: 500 });
  await logOut();
  // Matching an array also compares its length, so this shows one record for the refused logout
  // and none for the one before it.
  expect(recordedAs('Profile')).toMatchObject([{ endpointName: 'uc/login' }]);

  // The cast gets an object past the type checker where a string is expected, which makes the
  // login fail before it is sent.
  const undo = installVendor('botManager', { getSensorData: async () => ({}) as string });
  await tryLogin();
  undo();
  expect(recordedAs('serverError')).toContainEqual(
    expect.objectContaining({ accountNumber: '', eventName: 'getSessionIDCatch' }),
  );
});

test('offline a login fails at once, with one alert', async () => {
  renderAppHook(useSessionToken);
  await setConnected(false);
  backend.next('login', { drop: true });
  await tryLogin();
  // Offline not even a session id is asked for. A failure there raises an alert of its own, so the
  // member would otherwise be told twice.
  expect([backend.calls('loginSession'), alerts(), isLoggedIn()]).toEqual([[], ['You’re offline'], false]);
});

test.each([
  ['CERT', 6000],
  ['PROD', 10_000],
] as const)('in %s the sensor value is sent with %i characters', async (environment, length) => {
  // The vendor supplies 10,000 characters: CERT cuts them to 6,000, while in PROD they go out
  // whole.
  const undo = installVendor('botManager', { getSensorData: async () => 'x'.repeat(10_000) });
  setEnvironment(environment);
  await tryLogin();
  // The environment and the vendor are put back before the comparison, so that a failure there
  // does not leave them set for later tests.
  setEnvironment('DEV');
  undo();
  expect(backend.calls('login')[0]?.headers['x-acf-sensor-data']).toHaveLength(length);
});
