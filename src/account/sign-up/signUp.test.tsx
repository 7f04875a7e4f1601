/*
 * Checks the way from the sign-up form to the logged-in member against a simulated backend, whose
 * `world` holds the members, mails and trips. Codes are read from its mailbox, and faults are
 * queued before the call they are to hit. Both forms, the confirmation and the later association
 * of the number with a trip are covered. The tests of that association use fake timers, because
 * its second try comes after ten minutes.
 */
import { lastCode, sendCode } from '@backend/members/mailbox';
import { memberWithEmail } from '@backend/members/members';
import { reservationOf } from '@backend/reservations/reservations';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useForm } from 'react-hook-form';
import { store } from '@/app/store/store';
import { queryClient } from '@/core/cache/queryClient';
import { vendorLog } from '@/platform/vendorLog';
import { keyOf, readReservations } from '@/reservation/data/reservationCache';
import { backend } from '@/testing/backend';
import { underEachFault } from '@/testing/faults';
import { settle } from '@/testing/lifecycle';
import { ANA, logIn } from '@/testing/member';
import { renderAppHook, renderScreen } from '@/testing/render';
import { addTrip } from '@/testing/trips';
import { getValidationsPasswordError } from '../steps/criteria';
import { EnrollmentOTPCode, OTPCodeForm } from './codeScreens';
import { EnrollmentAccountDataForm } from './EnrollmentAccountDataForm';
import type { EnrollmentValues } from './enrollmentForm';
import { enrollmentFormDefaultValues, enrollmentFormOptions } from './enrollmentForm';
import { SectionEditor } from './QuickSections';
import { quickFormDefaultValues } from './quickForm';
import { SignUpConfirmation } from './SignUpConfirmation';
import { fetchEnrollment, toApiModelUserSignUp } from './services';
import { useAddFFNumberViewModel } from './useAddFFNumberViewModel';

/**
 * The plus sign has to reach the mailbox intact. In a query a bare "+" reads as a space, so the
 * request must write it as "%2B".
 */
const EMAIL = 'rosa+trips@example.com';
const SECRET = 'Despegar2028';

/**
 * What both forms have in common, spread over the defaults of each. The nationality is an alpha-3
 * code here and leaves as "MX".
 */
const person = {
  confirmPassword: SECRET,
  dateOfBirth: '14/03/1991',
  email: EMAIL,
  firstName: 'ROSA',
  gender: 'F',
  lastName: 'MUNOZ',
  nationality: 'MEX',
  password: SECRET,
  phone: '5512345678',
  privacyPolicy: true,
  termsAndConditions: true,
};
const oneStep: EnrollmentValues = {
  ...enrollmentFormDefaultValues,
  ...person,
  hasMiddleName: true,
  middleName: 'MARIA',
  nip: '2580',
};
const quick = { ...quickFormDefaultValues, ...person };

/**
 * The reset after a sign-up puts the loyalty home under the confirmation, so that route needs a
 * screen, even one that shows nothing.
 */
const screens = { EnrollmentOTPCode, SignUpConfirmation, ZQRewardsHome: () => null };

/**
 * `useForm` is a hook and needs a component around it. `changes` replace single values of a form
 * that is otherwise complete.
 */
function Form({ changes }: { changes?: Partial<EnrollmentValues> }) {
  return (
    <EnrollmentAccountDataForm
      form={useForm({ ...enrollmentFormOptions, defaultValues: { ...oneStep, ...changes } })}
    />
  );
}

/**
 * Returns without waiting for the answer, so callers look for the next screen or message with
 * `findBy` queries.
 */
function askForCode(changes?: Partial<EnrollmentValues>) {
  const rendered = renderScreen(<Form changes={changes} />, { screens });
  fireEvent.press(screen.getByText('Email me a code'));
  return rendered;
}

/**
 * Without an argument it types the latest code mailed to `EMAIL`, read only once the field is
 * there, when the mail has been sent. Tests that open the code screen directly have to call
 * `sendCode` first.
 */
async function enterCode(code?: string): Promise<void> {
  const field = await screen.findByLabelText('Verification code');
  fireEvent.changeText(field, code ?? lastCode(EMAIL, backend.world));
  fireEvent.press(screen.getByText('Create my account'));
}

const isLoggedIn = () => store.getState().profileSlice.isLogeedIn;

// The last column holds the positions of the unmet criteria in the returned list. "0258" fails
// only the one at position 1 and "Mañana2028" only the one at position 4, so reordering the
// criteria breaks these rows too.
test.each([
  [true, '2580', []],
  [true, '', [0, 1, 2, 3]],
  [true, '4321', [2]],
  [true, '7777', [3]],
  [true, '0258', [1]],
  [false, SECRET, []],
  [false, 'Despegando', [0, 3]],
  [false, 'Mañana2028', [4]],
])('as a PIN (%s), "%s" fails the criteria %j', (isPin, typed, failed) => {
  expect(
    getValidationsPasswordError(isPin, typed).flatMap(({ isMet }, index) => (isMet ? [] : index)),
  ).toEqual(failed);
});

// The typed middle name joins the first name, ROSA and MARIA giving "ROSA MARIA", while `surName`
// takes the `middleName` key. An empty one is still sent as ''; with `hasSurname` the key is
// missing.
test.each([
  [{ surName: 'PENA' }, { middleName: 'PENA' }],
  [{ surName: '' }, { middleName: '' }],
  [{ surName: 'PENA', hasSurname: true }, {}],
])('the second surname of %j travels as %j', (changes, sent) => {
  const { firstName, middleName } = toApiModelUserSignUp({ ...oneStep, ...changes, codeOTP: '1' }, 'en').data;
  expect({ firstName, middleName }).toEqual({ firstName: 'ROSA MARIA', ...sent });
});

test('after a wrong code the right one makes a member, who is logged in; no vendor learns a secret', async () => {
  askForCode();
  await enterCode('0000');
  await screen.findByText('This isn’t the code in our latest email');
  expect(screen.queryByText('Unexpected Error')).toBeNull();
  // Kept before it is used, so that the vendor log can be searched for this very code at the end.
  const code = lastCode(EMAIL, backend.world);
  await enterCode();
  await waitFor(() => expect(isLoggedIn()).toBe(true));

  expect(memberWithEmail(EMAIL, backend.world)).toMatchObject({
    firstName: 'ROSA MARIA',
    nip: '2580',
    phone: { countryCode: '52' },
  });
  await settle();
  // Shows that the log did record this sign-up; without it the next check would also pass on an
  // empty log.
  expect(JSON.stringify(vendorLog.all())).toContain('sign_up');
  // The code is matched between word boundaries and the PIN after an opening quote, so the same
  // digits inside a longer number do not count as a leak.
  expect(JSON.stringify(vendorLog.all())).not.toMatch(new RegExp(`${SECRET}|\\b${code}\\b|"2580`));
});

// The last row turns the European notice into a required box, which the defaults leave unticked.
test.each([
  [{ confirmPassword: 'Despegar2029' }, 'Enter the same password again'],
  [{ email: '12345' }, /Check the email/],
  [{ showEuropeanPrivacy: true }, 'Check the box to continue'],
])('with %j nothing is sent', async (changes, message) => {
  askForCode(changes);
  await screen.findByText(message);
  expect(backend.calls('enrolmentCode')).toEqual([]);
});

test('an address that has an account is told so, and gets no code', async () => {
  askForCode({ email: 'ana@example.com' });
  await screen.findByText('This email already has an account');
  expect(lastCode('ana@example.com', backend.world)).toBe('');
});

// `oneStep` starts with a middle name, yet its field has to be gone once a first name of 25
// letters has lost the focus.
test('a first name that leaves no room for a middle name takes its place', () => {
  renderScreen(<Form changes={{ firstName: 'A'.repeat(25) }} />);
  fireEvent(screen.getByLabelText('First name'), 'blur');
  expect(screen.queryByLabelText('Middle name')).toBeNull();
});

underEachFault(
  'without a code the form stays',
  { service: 'enrolmentCode', onlyStatusCounts: true },
  async ({ strike }) => {
    strike();
    const { navigation } = askForCode();
    await screen.findByText('Unexpected Error');
    // This is the route of the rendered form itself, so the code screen was never opened.
    expect(navigation.getCurrentRoute()?.name).toBe('Tested');
  },
);

underEachFault(
  'a sign-up without a true answer may have happened',
  { service: 'signUp', writes: true, onlyStatusCounts: true },
  async ({ strike }) => {
    // No form has asked for a code here, so the mailbox must get one before `enterCode` reads it.
    sendCode(EMAIL, backend.world);
    renderScreen(<OTPCodeForm data={quick} />, { screens });
    strike();
    await enterCode();
    await screen.findByText(/it may exist already/);
    expect(isLoggedIn()).toBe(false);
  },
);

// The first row takes the name and birth date of a passenger on the trip; the second keeps ROSA
// MUNOZ, who is not on it.
test.each([
  ['a passenger', { firstName: 'MARTA', lastName: 'GARCIA', dateOfBirth: '02/04/1991' }, true],
  ['somebody else', {}, false],
])(
  'the quick sign-up sends neither phone nor PIN, and puts the number on the trip only for a passenger: %s',
  async (_who, names, isOnTrip) => {
    await addTrip('JOIN32');
    sendCode(EMAIL, backend.world);
    renderScreen(<OTPCodeForm data={{ ...quick, ...names }} reservation={{ pnr: 'JOIN32' }} />, { screens });
    await enterCode();
    await waitFor(() => expect(isLoggedIn()).toBe(true));
    const { data } = (backend.calls('signUp')[0]?.body ?? {}) as { data: object };
    expect(data).toMatchObject({ middleName: '', nationality: 'MX', referredAdn: 'APP2E' });
    // `arrayContaining` matches when some key contains "phone" or "nip", so its negation demands
    // that none does.
    expect(Object.keys(data)).not.toEqual(expect.arrayContaining([expect.stringMatching(/phone|nip/)]));
    const { ffNumber } = reservationOf('JOIN32', backend.world)?.passengers[0]?.passengerInfo ?? {};
    // The trip holds the number without the two zeros of the account number, so they are put back
    // for the comparison. For a passenger without a number the left side is "00undefined", which
    // equals no account number.
    expect(`00${ffNumber}` === memberWithEmail(EMAIL, backend.world)?.accountNumber).toBe(isOnTrip);
    expect(backend.calls('ffnassociation')).toHaveLength(isOnTrip ? 1 : 0);
    const isOutdated = () =>
      readReservations().map((trip) => queryClient.getQueryState(keyOf(trip))?.isInvalidated);
    // One trip is cached, hence a list of one. It is marked outdated only if the number went onto
    // it.
    await waitFor(() => expect(isOutdated()).toEqual([isOnTrip]));
  },
);

test('a new member whose number is not told is sent to the login', async () => {
  // The sign-up succeeds with an empty answer, so `accountNumber` falls back to '' and the
  // confirmation starts no login.
  backend.next('signUp', { status: 200, body: {} });
  renderScreen(<OTPCodeForm data={quick} />, { screens });
  await enterCode('1234');
  await screen.findByText(/Log in with your email and password/);
  screen.getByText('Go to login');
  expect(screen.queryByText('Member number')).toBeNull();
  // Gives a login time to be sent; without the wait its absence would prove nothing.
  await settle();
  expect(backend.calls('login')).toEqual([]);
});

test('a gateway that gives up is a time-out', async () => {
  // The body gives another reason on purpose: for a 504 the status decides, and the reason becomes
  // "TIMEOUT".
  backend.next('signUp', { status: 504, body: { reason: 'OTHER' } });
  await expect(fetchEnrollment({ ...quick, otpCode: '1' }, 'en')).rejects.toEqual({
    httpCode: 504,
    response: { reason: 'TIMEOUT' },
  });
});

test('when the login of a new member is refused, the number stays on show and the cross logs nobody in', async () => {
  sendCode(EMAIL, backend.world);
  // Only the login is refused. The sign-up before it succeeds, so there is a number to show.
  backend.next('login', { status: 500 });
  const { navigation } = renderScreen(<OTPCodeForm data={quick} />, { screens });
  await enterCode();
  await screen.findByText('Unexpected Error');
  // The browser's history keeps this state, and its Forward would log in with it.
  expect(JSON.stringify(navigation.getRootState())).not.toContain(SECRET);
  // The screen leaves out the first two characters of the stored number, and so does this query.
  screen.getByText(memberWithEmail(EMAIL, backend.world)?.accountNumber.slice(2) ?? '');
  fireEvent.press(screen.getByLabelText('Close'));
  expect(isLoggedIn()).toBe(false);
});

// 31 February breaks only the rule for `dateOfBirth`. That field belongs to the personal section,
// which is not saved, while the contact section is saved once.
test.each([
  ['contact', 'Email', 'rosa@example.com', 1],
  ['personal', 'First name', 'ROSITA', 0],
] as const)('with a bad birth date, saving the %s section', async (section, label, typed, saves) => {
  const onSave = jest.fn();
  renderScreen(
    <SectionEditor section={section} values={{ ...quick, dateOfBirth: '31/02/1991' }} onSave={onSave} />,
  );
  fireEvent.changeText(screen.getByLabelText(label), typed);
  fireEvent.press(screen.getByText('Save changes'));
  await settle();
  expect(onSave).toHaveBeenCalledTimes(saves);
});

const FAILED = { status: 500 };
/**
 * The status alone reads as a success; it is the body that leaves the outcome open.
 */
const UNCLEAR = { status: 200, body: { result: 'KO' } };

// After the description come `accountSabre`, the fault, how often it is queued, the requests
// expected in all, and whether the member is told of the failure. Refused once means two requests
// and no message; refused twice, two requests and a message. A number unknown to the reservation
// system is not sent at all, and the member is told.
test.each([
  ['is unknown to the reservation system', false, FAILED, 0, 0, true],
  ['is refused once', true, FAILED, 1, 2, false],
  ['is refused twice', true, FAILED, 2, 2, true],
  ['was taken and is not on the trip yet', true, { status: 200, body: '' }, 2, 1, false],
  ['is not on the trip after an unclear answer', true, UNCLEAR, 1, 2, false],
  ['never comes to the trip', true, UNCLEAR, 2, 2, true],
])('a number that %s is tried again after ten minutes if it has to be', async (...row) => {
  const [, accountSabre, fault, times, calls, isTold] = row;
  await addTrip('RTOK01');
  jest.useFakeTimers();
  if (times > 0) backend.next('ffnassociation', { ...fault, times });
  const { result } = renderAppHook(useAddFFNumberViewModel);
  const RQBody = {
    accountNumber: '00100000099',
    loyaltyProgram: 'ZQ',
    passengerNameNumber: '01.01',
    pnr: 'RTOK01',
  };
  act(() => result.current.sendFFNData({ RQBody, accountSabre, userAccountNumber: '100000099' }));
  // 590 seconds stop just short of the ten minutes, and the 20 after them pass that point. Only
  // the row with a single request is settled at the first stop; the others, even the one without a
  // request, are still loading.
  await act(() => jest.advanceTimersByTimeAsync(590_000));
  expect(result.current.isLoadingFFNData).toBe(calls !== 1);
  await act(() => jest.advanceTimersByTimeAsync(20_000));
  expect(backend.calls('ffnassociation')).toHaveLength(calls);
  expect(result.current.isFFNDataSuccess).toBe(!isTold);
  expect(screen.queryByText(/member number 100000099/) !== null).toBe(isTold);
});

test('who logs in after a new member does not read of that member’s number', async () => {
  await logIn(ANA);
  jest.useFakeTimers();
  const { result } = renderAppHook(useAddFFNumberViewModel);
  const RQBody = { accountNumber: '00100000017', loyaltyProgram: 'ZQ', pnr: 'RTOK01' };
  act(() => result.current.sendFFNData({ RQBody, accountSabre: false, userAccountNumber: '100000017' }));
  await act(() => jest.advanceTimersByTimeAsync(601_000));
  // The failure is still recorded in the hook. Only the message is held back, because another
  // member is logged in.
  expect(result.current.isFFNDataError).toBe(true);
  expect(screen.queryByText(/member number 100000017/)).toBeNull();
});
