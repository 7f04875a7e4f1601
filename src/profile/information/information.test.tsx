/*
 * Checks the information forms at two levels. The first table calls the resolvers directly with
 * single values; the other tests open the profile, work the screens by their visible texts, and
 * compare what the test backend then holds. Reading saved() and writes() after a visible sign of
 * success matters, since the write has to be done by then.
 */
import { MEMBERS } from '@backend/fixtures/members';
import { lastCode, mailbox } from '@backend/members/mailbox';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { Resolver } from 'react-hook-form';
import { backend } from '@/testing/backend';
import { underEachFault } from '@/testing/faults';
import { LUIS } from '@/testing/member';
import { answer, choose, openProfile, press, saved, type, writes } from '../testing';
import { basicDetailsDataValidationSchema, getSecureFlightInformationValidation } from './schemas';

const SAVED = 'Saved to your profile';

const secure = getSecureFlightInformationValidation();
const basic = basicDetailsDataValidationSchema;

// Each row gives the resolver, the field, its value, the values beside it and the expected
// message, with undefined for "accepted". Several rows sit on a limit: 25 characters pass for the
// Canadian number and 26 don't. "A-1" is both too short and wrongly spelled, which pins that the
// pattern speaks first. In 123456783, doubling every second digit from the right gives a sum of
// 41, no multiple of 10, so the Luhn check fails.
test.each([
  [secure, 'globalEntryNumber', '', {}, undefined],
  [secure, 'globalEntryNumber', 'AB12', {}, 'ZQR_SECURE_INFO_MINIMUM_5'],
  [secure, 'globalEntryNumber', 'A-1', {}, 'CKI_VALIDATION_INPUT_SPECIAL_CHARACTERS'],
  [secure, 'globalEntryNumber', '1'.repeat(13), {}, 'ZQR_ACCOUNT_KTN_MAX'],
  [secure, 'redressNumber', '123456', {}, 'ZQR_ACCOUNT_SECURITY_MIN_CHARACTERS'],
  [secure, 'redressNumber', '123456A', {}, 'ZQR_MY_INFORMATION_REWARDS_PROGRAM'],
  [secure, 'canadianTravelNumber', 'A'.repeat(25), {}, undefined],
  [secure, 'canadianTravelNumber', 'A'.repeat(26), {}, 'ZQR_ACCOUNT_CTN_MAX'],
  [basic, 'rewardsNumber', '', {}, undefined],
  [basic, 'rewardsNumber', '', { rewardsProgram: 'ZQ' }, 'CKI_CHECK_ERROR_REQUIRED'],
  [basic, 'rewardsNumber', '123456783', { rewardsProgram: 'ZQ' }, 'ZQR_REWARDS_ACCOUNT_INCORRECT'],
  [basic, 'rewardsNumber', '12A', { rewardsProgram: 'DL' }, 'ZQR_MY_INFORMATION_REWARDS_PROGRAM'],
  [basic, 'ktn', 'TT12345', {}, 'CKI_VALIDATION_INPUT_PHONE'],
])('a number is judged by its rules: case %#', async (resolver, field, value, others, message) => {
  const options = { fields: {}, shouldUseNativeValidation: false };
  // The resolver is called without a form, hence the cast and the bare options. Errors of the
  // fields left out may turn up as well, so the check looks at the tested one alone.
  const { errors } = await (resolver as unknown as Resolver)({ ...others, [field]: value }, {}, options);
  expect(errors[field]?.message).toBe(message);
});

// With no preferences held, the save has to create the record; with a record that lacks a
// wheelchair answer, it has to update it.
test.each([
  [undefined, 'postProfile'],
  [{ _meta: { id: 'f' }, homeAirport: 'MEX' }, 'updateProfile'],
])(
  'a wheelchair has to be chosen or declined, and the choice is there next time: %j',
  async (held, write) => {
    saved().personalPreferences = held;
    await openProfile();
    // Save is pressed before a choice is made, which brings a dialog. The final check for a single
    // write also proves that this first press stored nothing.
    await press('My information', 'Personal preferences', 'Save');
    await answer('OK');
    fireEvent.press(screen.getByRole('radio', { name: /^I need a wheelchair/ }));
    await press('Save');
    await screen.findByText(SAVED);
    // Opening the page again shows that the radio is filled from the stored value and not from
    // leftover form state.
    await press('Personal preferences');
    await screen.findByRole('radio', { name: /^I need a wheelchair/, checked: true });
    expect(writes()).toEqual([write]);
  },
);

// The form's phone and phoneCode have to arrive as telephone and countryCode. The test never
// enters 52: it is the code the form opens with.
test('an emergency contact is stored under the names of the service', async () => {
  await openProfile(LUIS);
  await press('Emergency contact');
  type('First name', 'Eva');
  type('Last name', 'Ruiz');
  await choose('Relationship', 'Friend');
  type('Phone number', '5511112222');
  await press('Save');
  await screen.findByText('Eva Ruiz');
  expect(saved(LUIS).emergencyContact).toMatchObject({
    countryCode: '52',
    relation: 'Friend',
    telephone: '5511112222',
  });
});

// The first form clears the Known Traveler Number and must leave the Canadian one alone. The
// second has no field for the Canadian number, so seeing "Redress, CTN" afterwards proves that its
// save didn't wipe it. The country check at the end covers the way back to two letters.
test('a cleared number goes and the others stay, in both forms that have them', async () => {
  await openProfile();
  await press('Security numbers');
  type('Known Traveler Number', '');
  await press('Save');
  await screen.findByText('CTN | CAN1234567');
  await press('My information', 'Passenger details');
  type('Redress number', '1234567');
  await press('Save');
  await screen.findByText('Redress, CTN');
  expect(saved().contact).toMatchObject({ countryOfResidence: 'MX', phoneNumber: '5555550100' });
});

// Country and phone live in one contact record but are edited on two screens. Each save is
// followed by a look at the other's value: the phone stays after the move to ES, and ES stays
// after the new phone.
test('the country and the phone are changed each without the other', async () => {
  const navigation = await openProfile();
  act(() => navigation.navigate('AboutMe'));
  await screen.findByText('May 14, 1990');
  await choose('Country of residence', 'Spain');
  await press('Save');
  await screen.findByText('Travel documents');
  expect(saved().contact).toMatchObject({ countryOfResidence: 'ES', phoneNumber: '5555550100' });

  act(() => navigation.navigate('Contact'));
  type('Phone number', '5599998888');
  await press('Save');
  await screen.findByText('Travel documents');
  expect(saved().contact).toMatchObject({ countryOfResidence: 'ES', phoneNumber: '5599998888' });
});

// Runs once for each fault of the code service. The fault strikes after the mail has arrived, so
// it meets the confirmation and not the sending.
underEachFault(
  'an address counts as verified once the service has taken its code',
  { service: 'otp', writes: true, onlyStatusCounts: true },
  async ({ isHandled, mend, strike }) => {
    const { accountNumber, email } = MEMBERS.PEDRO;
    const navigation = await openProfile(accountNumber);
    act(() => navigation.navigate('Contact'));
    await act(async () => fireEvent.press(screen.getByText('Verify email')));
    // The code can be read once the mail is in the box, so this wait must come before lastCode.
    await waitFor(() => expect(backend.world.of(mailbox)).toHaveLength(1));
    type('Verification code', lastCode(email, backend.world));
    strike();
    await press('Verify email');
    // A fault that isn't absorbed has to show a dialog and no success text. After mending, the
    // same code is sent again without being retyped.
    if (!isHandled) {
      await screen.findByTestId('dialog');
      expect(screen.queryByText('Your email is verified')).toBeNull();
      mend();
      await press('Verify email');
    }
    await screen.findByText('Verified');
    // The button's absence shows that the contact screen has taken up the new state, not just that
    // the modal reported success.
    expect(screen.queryByText('Verify email')).toBeNull();
  },
);
