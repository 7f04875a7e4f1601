/*
 * Tests the companion screens through the whole profile against a simulated backend, and the
 * conversion of stored records on its own. The screen tests press and type as a member would, then
 * compare both what is shown and what the backend has saved.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { ProfileDataTravelers } from '@/member/profile/model/ProfileDataTravelers';
import { backend } from '@/testing/backend';
import { pickDate } from '@/testing/dates';
import { choose, openProfile, press, saved, type, writes } from '../testing';
import { transformer } from './schemas';

// Each pair is a stored record and the form values expected from it. Values that do not fit, such
// as the 31st of February or the account number 'A1', have to come out empty rather than as they
// are.
test.each([
  [{ countryOfResidence: 'MX' }, { countryOfResidence: 'MEX' }],
  [{ countryOfResidence: 'M' }, { countryOfResidence: '' }],
  [
    { dateOfBirth: '1990-02-28', gender: 'X' },
    { dateOfBirth: '28/02/1990', gender: 'Unspecified' },
  ],
  [
    { dateOfBirth: '1990-02-31', gender: '?' },
    { dateOfBirth: '', gender: '' },
  ],
  [{ accountNumber: 'NULL' }, { accountNumber: '', phoneCode: '52' }],
  [{ accountNumber: 'A1' }, { accountNumber: '' }],
])('the stored %j starts the form with %j', (stored, values) => {
  // Only the fields named in the row are compared, so each case can leave the others out.
  const everybody = new ProfileDataTravelers({ data: { travelers: [{ _meta: { id: 't' }, ...stored }] } });
  expect(transformer(everybody.getTravelers()[0])).toMatchObject(values);
});

// The first save fails with a 500 and the form has to survive it with its values. That the saved
// list then holds exactly Luis and one new companion shows that the failed try left nothing
// behind.
test('a new companion is saved at the second try, once; back from the review is the list', async () => {
  await openProfile();
  await press('Travel companions', 'New companion');
  type('First name', 'Mía');
  type('Last name', 'Soto ');
  await pickDate('Date of birth', '2018-07-09');
  await choose('Gender', 'Female');
  await choose('Country of residence', 'Peru');
  backend.next('postProfile', { status: 500 });
  await press('Save');
  await screen.findByText('Unexpected Error');
  await press('Save');
  await screen.findByRole('heading', { name: 'Mia Soto' });
  // Contact details and account number were left blank; the personal card is complete and shows no
  // alert.
  expect(screen.getAllByText('Information missing')).toHaveLength(2);
  await press('Back');
  await screen.findByText('Who do you fly with?');
  expect(saved().travelers).toMatchObject([
    { firstName: 'LUIS' },
    { dateOfBirth: '2018-07-09', gender: 'F' },
  ]);
});

// The stored record is altered before the profile is opened, so that the screens load the accented
// name.
test('a companion whose name the airline stores with its accents is complete, and gets another phone', async () => {
  Object.assign(saved().travelers?.[0] ?? {}, {
    accountNumber: '100000017',
    countryCode: '52',
    emails: 'jose@example.com',
    firstName: 'JOSÉ',
    lastName: 'PEÑA',
    telephones: '5550122333',
  });
  await openProfile();
  await press('Travel companions', 'José');
  await screen.findByText('+52 55 5012 2333');
  expect(screen.queryByText('Information missing')).toBeNull();
  await press('Edit: Contact details');
  type('Phone number', '5512345678');
  // A field tidies its text when it is left, and that is no change of it.
  fireEvent(screen.getByLabelText('Last name'), 'blur');
  await press('Save');
  await screen.findByText('+52 55 1234 5678');
  // The accents must still be there after the blur: tidying alone must not send a plain 'JOSE' to
  // the backend.
  expect(saved().travelers).toMatchObject([{ firstName: 'JOSÉ', telephones: '5512345678' }]);
});

// The record holds fields that the form does not show, such as ktn and wheelchair, and they have
// to outlive both saves.
test('a companion gets a phone and a visa, and loses nothing', async () => {
  await openProfile();
  await press('Travel companions', 'Luis', 'Add: Contact details');
  type('Phone number', '5512345678');
  await press('Save');
  await screen.findByText('+52 55 1234 5678');

  await press('Visa', 'Enter the details');
  type('Visa number', 'V777');
  await choose('Issuing country', 'Canada');
  // Reckoned from the current year so that the visa is still valid whenever the test runs.
  await pickDate('Expiration date', `${new Date().getFullYear() + 2}-05-01`);
  await press('Save');
  await screen.findByText('V777 | CAN');
  expect(saved().visa).toHaveLength(2);
  expect(saved().travelers).toMatchObject([
    { ktn: '12345', middleName: 'RUIZ', visas: [{ visaNumber: 'V777' }], wheelchair: true },
  ]);
  // Two saves make exactly two writes, both of them updates.
  expect(writes()).toEqual(['updateProfile', 'updateProfile']);
});
