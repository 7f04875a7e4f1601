/*
 * Plays the recovery flows on rendered screens against the test backend: a password or PIN changed
 * in the settings, a forgotten password, a verified address and a forgotten number. The helper
 * `answer` fills fields by label and presses a button, and a flow is a row of such calls. Right
 * codes are read from the backend's mailbox, and results are checked in the backend's member as
 * well as on the screen.
 */
import { MEMBERS, PASSWORD } from '@backend/fixtures/members';
import { lastCode, mailbox } from '@backend/members/mailbox';
import { memberOf } from '@backend/members/members';
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { modalContents } from '@/app/modals/contents';
import { store } from '@/app/store/store';
import { provideModalContents } from '@/core/navigation/modalContents';
import { ModalWrapper } from '@/design-system/components/screens/ModalWrapper';
import { storedBiometricUser } from '@/member/session/storedLogin';
import { vendorLog } from '@/platform/vendorLog';
import { backend } from '@/testing/backend';
import { underEachFault } from '@/testing/faults';
import { settle } from '@/testing/lifecycle';
import { logIn } from '@/testing/member';
import { renderAppHook, renderScreen } from '@/testing/render';
import { EnrollmentOTPCode } from '../sign-up/codeScreens';
import { OTPCodeForm } from './OTPCodeForm';
import { RecoverDataNavigator } from './RecoverDataNavigator';
import { RecoverForm } from './RecoverForm';
import { RecoverNIP } from './RecoverNIP';
import { RecoverWithAccountNumberView } from './RecoverWithAccountNumberView';
import { useRecoverAccountViewModel } from './recoverAccount';
import { SelectRecoverOptionComponent } from './SelectRecoverOption';
import { useValidateVerifyEmailViewModel } from './viewModels';

const { accountNumber, born, email } = MEMBERS.G;
/**
 * Must differ from the member's present password, or the checks on the stored one would pass
 * without a change. It is also searched for in the logs, so it should not occur there by chance.
 */
const SECRET = 'Despegar2028';
/**
 * A string given to findByText has to match the whole text, down to the curly apostrophe.
 */
const WRONG = 'This isn’t the code in our latest email';

/**
 * The keys are the route names that the flows navigate to; a missing one would leave a step with
 * nowhere to go.
 */
const screens = {
  EnrollmentOTPCode,
  Modal: ModalWrapper,
  ModalForm: ModalWrapper,
  RecoverData: RecoverDataNavigator,
  RecoverNIP,
};

beforeEach(() => provideModalContents(modalContents));

/**
 * Looked up at each call, so that an expectation sees the member as the flow has left them.
 */
const member = () => memberOf(accountNumber, backend.world);

/**
 * Fills the fields in the order of the object's keys, waiting for each to appear, then presses the
 * button. An empty object just presses. A function as value is called once its field is there.
 */
async function answer(values: Record<string, string | (() => string)>, button: string): Promise<void> {
  for (const [label, value] of Object.entries(values)) {
    const field = await screen.findByLabelText(label);
    await settle();
    fireEvent.changeText(field, typeof value === 'string' ? value : value());
  }
  await settle();
  fireEvent.press(screen.getByRole('button', { name: button }));
}

/**
 * A function, because the code does not exist until a flow has asked for it; read here, it would
 * be too early.
 */
const rightCode = { 'Verification code': () => lastCode(email, backend.world) };
const wrongCode = { 'Verification code': '0000' };
const newPassword = { 'New password': SECRET, 'Confirm password': SECRET };

/**
 * The login comes first because the controller takes the account number from the session.
 */
async function chooseInSettings(choice: 'Password' | 'PIN'): Promise<void> {
  await logIn(accountNumber);
  renderScreen(<SelectRecoverOptionComponent />, { screens });
  fireEvent.press(screen.getByText(choice));
}

test('in the settings a wrong code keeps the new password; the right one sets it, and the member is logged out', async () => {
  await chooseInSettings('Password');
  // Stored beforehand, so that finding nothing at the end shows that the change has removed it.
  await storedBiometricUser.write({ account: accountNumber, password: PASSWORD });
  await answer({}, 'Continue');
  // In the settings the new password is typed before the code is requested.
  await answer(newPassword, 'Email me a code');
  await answer(wrongCode, 'Change password');
  await screen.findByText(WRONG);
  // Just the code is typed again. The password from the earlier step has to be still held, or the
  // change could not succeed.
  await answer(rightCode, 'Change password');
  await screen.findByText('Your password has changed');
  expect(member()?.password).toBe(SECRET);
  expect(screen.queryByLabelText('Back')).toBeNull();
  expect(await storedBiometricUser.read()).toBeUndefined();

  await answer({}, 'Go to login');
  await waitFor(() => expect(store.getState().profileSlice.isLogeedIn).toBe(false));
  // What was logged and what was stored are joined into one string, so one pattern can search
  // both.
  const left = JSON.stringify([
    vendorLog.all(),
    await AsyncStorage.multiGet(await AsyncStorage.getAllKeys()),
  ]);
  // The order is that of logSuccess: the confirmation first, then the journey.
  expect(left).toMatch(/pwd_confirmation.*journey_success.*Reset Password/);
  // The word boundaries keep the code from matching inside a longer number: 1234 is not found in
  // 512349.
  expect(left).not.toMatch(new RegExp(`${SECRET}|\\b${lastCode(email, backend.world)}\\b`));
});

test('a PIN with a wrong code leads back to the code', async () => {
  await chooseInSettings('PIN');
  await answer({}, 'Continue');
  const pin = { 'New PIN': '2580', 'Confirm PIN': '2580' };
  // The code screen lets a wrong code through, since code and PIN are sent together. The refusal
  // comes after the PIN.
  await answer(wrongCode, 'Continue');
  await answer(pin, 'Change PIN');
  await screen.findByText('That code isn’t right');
  await answer(rightCode, 'Continue');
  await answer(pin, 'Change PIN');
  await screen.findByText('Your PIN has changed');
  // The old password is checked too, because codes, PINs and passwords all go to the same address.
  expect(member()).toMatchObject({ nip: '2580', password: PASSWORD });
});

test.each([
  ['in a modal', <RecoverForm key="modal" origin="Recover Password" />],
  ['on the tab', <RecoverWithAccountNumberView key="tab" />],
])('a password forgotten %s is typed once, although the first code is wrong', async (_place, start) => {
  // Both entrances must behave alike. The detour to the forgotten number comes first, to show that
  // Back returns to the form.
  renderScreen(start, { screens });
  await answer({}, 'Forgot your member number?');
  await screen.findByText('Email me my number');
  await answer({}, 'Back');
  await answer({ 'Member number': '100000017' }, 'Email me a code');
  await answer(wrongCode, 'Continue');
  await answer(newPassword, 'Change password');
  await screen.findByText(WRONG);
  // The new password is not typed a second time; the form has kept it.
  await answer(rightCode, 'Change password');
  await screen.findByText('Your password has changed');
  expect(member()?.password).toBe(SECRET);
  // One mail in all: neither the detour nor the refused code has sent another.
  expect(backend.world.of(mailbox)).toHaveLength(1);
});

underEachFault(
  'a code that was not sent is told, and nothing opens',
  { service: 'otp', onlyStatusCounts: true },
  async ({ strike }) => {
    await chooseInSettings('PIN');
    // The fault starts after the login and the choice, so that it meets the request for the code.
    strike();
    await answer({}, 'Continue');
    await screen.findByText('Unexpected Error');
    expect(screen.queryByLabelText('Verification code')).toBeNull();
  },
);

underEachFault(
  'a reset without a true answer is no success',
  { service: 'otp', writes: true, onlyStatusCounts: true },
  async ({ strike }) => {
    renderScreen(<OTPCodeForm accountNumber={accountNumber} password={SECRET} asksForCode />);
    // The code has to be in the mailbox before the fault starts, or there would be none to type.
    await waitFor(() => expect(lastCode(email, backend.world)).not.toBe(''));
    strike();
    await answer(rightCode, 'Change password');
    await screen.findByText('Unexpected Error');
    // The form stays open, and the member is told that the password may have been set all the
    // same, since no answer has settled it.
    screen.getByLabelText('Verification code');
    screen.getByText(/your new password may work already/);
  },
);

test('a code screen whose code was not sent does not say that it was', async () => {
  // Meant for the next request alone: the later press on the resend link has to succeed.
  backend.next('otp', { status: 500 });
  renderScreen(<OTPCodeForm accountNumber={accountNumber} asksForCode />);
  await screen.findByText('We couldn’t send a code');
  expect(screen.queryByText(/we sent/i)).toBeNull();
  fireEvent.press(screen.getByText('Send a new code'));
  await screen.findByText('Check your email');
});

test('a new code can be asked for after a minute, and then the wait begins again', async () => {
  jest.useFakeTimers();
  // Without asksForCode the screen sends nothing on opening, so the single mail counted at the end
  // comes from the press.
  renderScreen(<OTPCodeForm accountNumber={accountNumber} />);
  // After 59 of the 60 seconds one is left; one more second brings the link, and pressing it
  // starts again at 60.
  await act(() => jest.advanceTimersByTimeAsync(59_000));
  screen.getByText(/new code in 1 s/);
  await act(() => jest.advanceTimersByTimeAsync(1000));
  fireEvent.press(screen.getByText('Send a new code'));
  await screen.findByText(/new code in 60 s/);
  expect(backend.world.of(mailbox)).toHaveLength(1);
});

test('a code alone proves the address', async () => {
  const { PEDRO } = MEMBERS;
  renderScreen(<OTPCodeForm accountNumber={PEDRO.accountNumber} asksForCode />);
  await settle();
  // The hook is called directly, with an account number and a code but no password or PIN. That is
  // what makes the service treat the request as a proof of the address.
  const { result } = renderAppHook(useValidateVerifyEmailViewModel);
  await act(() =>
    result.current.verifyEmail({
      accountNumber: PEDRO.accountNumber,
      otpCode: lastCode(PEDRO.email, backend.world),
    }),
  );
  expect(memberOf(PEDRO.accountNumber, backend.world)?.isEmailVerified).toBe(true);
});

// The address is the same in both rows. With the other birth date no mail may go out.
test.each([
  [born, [accountNumber]],
  ['1987-02-11', []],
])('a forgotten number goes to whoever was born on %s: %j', async (birthDate, sent) => {
  const { result } = renderAppHook(useRecoverAccountViewModel);
  // The action rejects on failure. The catch lets the test go on to the mailbox, which is what
  // counts here.
  await act(() => result.current.handleRecoverAccount({ birthDate, email }).catch(() => undefined));
  expect(backend.world.of(mailbox).map((mail) => mail.accountNumber)).toEqual(sent);
});
