import { changeStorefront } from '@backend/control';
import { MEMBERS, PASSWORD } from '@backend/fixtures/members';
import { lastCode } from '@backend/members/mailbox';
import { memberOf } from '@backend/members/members';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import * as phone from 'expo-local-authentication';
import { Linking } from 'react-native';
import { store } from '@/app/store/store';
import { rootNavigation } from '@/core/navigation/rootNavigation';
import { getToken } from '@/member/session/manager/getToken';
import { readMemberSession } from '@/member/session/memberSession';
import { storedToken } from '@/member/session/storedLogin';
import { clearDataSession } from '@/member/session/useRemoveToken';
import { vendorLog } from '@/platform/vendorLog';
import { renderApp } from '@/testing/app';
import { backend } from '@/testing/backend';
import { keyStore, setConnected } from '@/testing/device';
import { underEachFault } from '@/testing/faults';
import { settle } from '@/testing/lifecycle';
import { ANA, LUIS, logIn, logOut } from '@/testing/member';
import { press } from '@/testing/press';
import { offerBiometrics } from '../biometrics/prompts';

// Loaded ahead: on a busy machine that takes longer than a screen is waited for.
import '@/app/tabs/profile/memberScreens';
import '../accountFlow';

const type = async (label: string, text: string) =>
  fireEvent.changeText(await screen.findByLabelText(label), text);
const member = () => readMemberSession()?.accountNumber;
const loggedIn = (account: string) => waitFor(() => expect(member()).toBe(account));

async function send(account: string, password = PASSWORD): Promise<void> {
  await type('Member number or email', account);
  await type('Password', password);
  fireEvent(screen.getByLabelText('Password'), 'submitEditing');
}

async function openLogin(): Promise<void> {
  await renderApp();
  await press('Profile');
}

const openSettings = () => press('Settings');

const RISKY = { status: 401, body: { request_id: 'risk', accountNumber: ANA, email: MEMBERS.ANA.email } };

test('a wrong password is told in the editors’ words, and the form keeps the number', async () => {
  await openLogin();
  await send('123456782', 'Wrong');
  await screen.findByText('Check your member number or email and your password.');
  await press('Try again');
  expect(screen.getByLabelText('Member number or email').props.value).toBe('123456782');
  expect([screen.getByLabelText('Password').props.value, member()]).toEqual(['', undefined]);

  await send('123456782');
  fireEvent(screen.getByLabelText('Password'), 'submitEditing');
  await loggedIn(ANA);
  expect(backend.calls('login').map(({ body }) => body)).toMatchObject([
    {},
    { data: { accountNumber: ANA } },
  ]);
});

test('a look at the sign-up loses nothing that was typed for the login', async () => {
  await openLogin();
  await type('Member number or email', '123456782');
  fireEvent.press(await screen.findByRole('tab', { name: 'Sign up' }));
  fireEvent.press(await screen.findByRole('tab', { name: 'Log in' }));
  expect(screen.getByLabelText('Member number or email').props.value).toBe('123456782');
});

test('only an e-mail address is asked a question', async () => {
  const random = jest.spyOn(Math, 'random').mockReturnValue(0.3);
  await openLogin();
  await type('Member number or email', '123456782');
  random.mockRestore();
  expect(screen.queryByLabelText('Your (first) last name')).toBeNull();
  await type('Member number or email', 'ana@example.com');
  await type('Your (first) last name', 'García');
  await send('ana@example.com');
  await loggedIn(ANA);
});

test('Home’s card gives way offline, and its modal closes with the login', async () => {
  await renderApp();
  await screen.findByText('Get more from every trip');
  await setConnected(false);
  expect(screen.queryByText('Get more from every trip')).toBeNull();
  await setConnected(true);
  await press('Log in');
  await send(LUIS);
  await waitFor(() => expect(rootNavigation()?.currentScreen()).toBe('Home'));
  expect([member(), screen.queryByText('Get more from every trip')]).toEqual([LUIS, null]);
});

test('the notice that logins are down opens with the form', async () => {
  changeStorefront({ isLoginDown: true }, backend.world);
  await openLogin();
  await screen.findByText('Login is down for now');
});

test('a risky login takes the code from the mailbox, and no wrong or late one', async () => {
  await renderApp();
  await press('Log in');
  backend.next('login', RISKY);
  await send(ANA);
  await screen.findByText(/Send a new code in/);
  expect(backend.calls('otp').map(({ body }) => body)).toEqual([
    { accountNumber: ANA, eventCode: 'OTP_AUTH_MTX' },
  ]);
  const code = lastCode(MEMBERS.ANA.email, backend.world);
  const enter = async (typed: string) => {
    await settle();
    await type('Verification code', typed);
    await press('Verify');
  };

  await enter('0000');
  await screen.findByText('That code isn’t right');
  backend.world.setClock(11);
  await enter(code);
  await screen.findByText(/That code has expired/);
  backend.world.setClock(0);
  await enter(code);
  await waitFor(() => expect(rootNavigation()?.currentScreen()).toBe('Home'));
  expect(member()).toBe(ANA);
  expect(vendorLog.of('analytics', 'logEvent').map(({ args }) => args)).toContainEqual([
    'login',
    expect.objectContaining({ method: 'ZQR', risk: 'medium', sub_funnel_name: 'Onboarding' }),
  ]);
});

underEachFault(
  'a code that was not sent can be asked for again',
  { service: 'otp', onlyStatusCounts: true },
  async ({ mend, strike }) => {
    await openLogin();
    backend.next('login', RISKY);
    strike();
    await send(ANA);
    await screen.findByText(/We couldn’t send the code/);
    mend();
    await press('Send a new code');
    await screen.findByText(/Send a new code in/);
  },
);

test('a block in a running session logs out, keeps every token request away, and leads to the login only', async () => {
  const dial = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  await renderApp();
  await logIn(LUIS);
  await settle();
  await storedToken.write({ ...JSON.parse(keyStore.get('auth-token') ?? ''), timeToExpire: 1 });
  backend.next('login', { status: 403, body: { reason: 'ERR.UB.LOGIN.TMX_REJECT' } });
  await act(() => getToken().catch(() => undefined));
  await screen.findByText('We’ve logged you out and blocked your account');
  expect([member(), keyStore.size]).toEqual([undefined, 0]);

  const ended = jest.fn();
  getToken().catch(ended);
  await press('Call us');
  await settle();
  expect(dial).toHaveBeenCalledWith('tel:+525555550133');
  expect(ended).not.toHaveBeenCalled();
  await press('Back to login');
  await send(LUIS);
  await loggedIn(LUIS);
  expect(ended).toHaveBeenCalled();
});

test('too many tries have a screen of their own', async () => {
  await openLogin();
  backend.next('login', { status: 403, body: { reason: 'ERR.UB.LOGIN.TMX_BLOCKED' } });
  await send(ANA);
  await screen.findByText('Too many tries');
});

test('trips that were removed at a logout come back with the next login', async () => {
  await openLogin();
  await send(ANA);
  await screen.findByText('Your saved trips are in My trips');
  await openSettings();
  await press('Log out');
  await press('Cancel');
  expect(member()).toBe(ANA);
  await press('Log out');
  await press('Remove trips');
  await screen.findByLabelText('Password');
  await press('My trips');
  await screen.findByRole('button', { name: 'Add a trip' });
  expect(screen.queryAllByText(/CKIN02/)).toEqual([]);
  await logIn(ANA);
  await screen.findAllByText(/CKIN02/);
});

describe('on a phone with a sensor', () => {
  const BIOMETRIC = 'Log in with Touch ID';
  const prompt = jest.mocked(phone.authenticateAsync);
  const answer = (error?: phone.LocalAuthenticationError) =>
    prompt.mockResolvedValue(error ? { success: false, error } : { success: true });
  const hasSensor = (has: boolean): void => {
    jest.mocked(phone.hasHardwareAsync).mockResolvedValue(has);
    jest.mocked(phone.isEnrolledAsync).mockResolvedValue(has);
  };
  const preference = () => store.getState().profileSlice;

  beforeEach(() => {
    hasSensor(true);
    answer().mockClear();
  });
  afterEach(() => hasSensor(false));

  /** Luis has accepted the offer after his login, and has logged out. */
  async function afterLuis(): Promise<void> {
    await openLogin();
    await send(LUIS);
    await waitFor(() => expect(preference().isBiometricsEnabled).toBe(true));
    await logOut();
  }

  test('a fingerprint logs in the member who accepted, also after somebody mistyped a password', async () => {
    await afterLuis();
    await send(ANA, 'Wrong');
    await press('Try again');
    await press(BIOMETRIC);
    await loggedIn(LUIS);
  });

  test('a cancel is not counted, and the third failure takes the password off the device', async () => {
    await afterLuis();
    const fail = async (error: phone.LocalAuthenticationError) => {
      answer(error);
      await press(BIOMETRIC);
      await settle();
    };
    for (const error of ['user_cancel', 'authentication_failed', 'user_cancel', 'lockout'] as const)
      await fail(error);
    expect(preference()).toMatchObject({ isBiometricsEnabled: true, biometricsRequestAttemptsMade: 2 });
    await fail('authentication_failed');
    await screen.findByText('We couldn’t recognize you');
    expect([preference().reason, keyStore.size, backend.calls('login').length]).toEqual([
      'USER_DENIED',
      0,
      1,
    ]);
  });

  test('another member takes the switch over only after a question, and switching off forgets the password', async () => {
    await afterLuis();
    await send(MEMBERS.T.accountNumber);
    await openSettings();
    const flip = async () => fireEvent.press(await screen.findByRole('switch', { name: BIOMETRIC }));
    const user = () => JSON.parse(keyStore.get('auth-biometric-user') ?? '{}').accountNumber;

    await flip();
    await press('Cancel');
    await settle();
    expect([user(), prompt.mock.calls.length]).toEqual([LUIS, 1]);
    await flip();
    await press('Use for my account');
    await press('Close');
    await screen.findByRole('switch', { checked: true });
    expect(user()).toBe(MEMBERS.T.accountNumber);
    await flip();
    await screen.findByRole('switch', { checked: false });
    expect(user()).toBeUndefined();
  });

  test.each([
    ['here', () => act(clearDataSession)],
    [
      'elsewhere',
      async () => {
        backend.next('login', { status: 401, body: { reason: 'ERR.UB.LOGIN.INVALID_CREDENTIALS' } });
        await press(BIOMETRIC);
      },
    ],
  ])('a password that was changed %s is not replayed', async (_where, change) => {
    await afterLuis();
    await screen.findByText(BIOMETRIC);
    await change();
    await waitFor(() => expect(screen.queryAllByText(BIOMETRIC).length).toBe(0));
    expect(keyStore.has('auth-biometric-user')).toBe(false);
  });

  test('a login with a new password is the one that the fingerprint replays from then on', async () => {
    await afterLuis();
    Object.assign(memberOf(LUIS, backend.world) ?? {}, { password: 'Another2027' });
    await send(LUIS, 'Another2027');
    await waitFor(() => expect(keyStore.get('auth-biometric-user')).toContain('Another2027'));
  });

  test('an iPhone without a fingerprint is asked to set one up the second time, and not after a no', async () => {
    await renderApp();
    await logIn(LUIS);
    answer('not_enrolled');
    await act(() => offerBiometrics(LUIS));
    offerBiometrics(LUIS);
    await press('No, thanks');
    await settle();
    await act(() => offerBiometrics(LUIS));
    expect([preference().reason, prompt.mock.calls.length]).toEqual(['USER_DENIED', 2]);
  });
});
