/*
 * Guards against forms that lose or change data they weren't asked to touch. The stored profile is
 * filled with values that are easy to damage, such as accents, leading zeros and fields without an
 * input, and then each form is opened and either saved or left untouched. A last test covers the
 * opposite case, where something was typed and leaving has to be confirmed.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { answer, chooseFromMenu, openProfile, press, saved, type, writes } from './testing';

/**
 * Adds the id under _meta, as the stored records have it. The comma in <Fields,> is needed in a
 * .tsx file, where <Fields> would be read as an element.
 */
const stored = <Fields,>(id: string, fields: Fields) => ({ _meta: { id }, ...fields });

/** One of everything that the member and a companion can both hold, with every field filled in as people write it. */
const belongings = (owner: string) => ({
  emergencyContact: stored(`${owner}e`, {
    firstName: 'Rosa María',
    lastName: 'Peña-Ruiz',
    relation: 'Parent',
    countryCode: '1',
    telephone: '5550111',
    emailContact: 'rosa@example.com',
  }),
  globalDestinationAddress: [
    stored(`${owner}a`, {
      addressName: 'Hotel',
      street: 'Av. Juárez #12',
      city: 'Querétaro',
      stateCode: 'QUE',
      postalCode: '76000',
      countryCode: 'MEX',
      nearAirport: 'QRO',
      primary: true,
    }),
  ],
  residenceDocumentDetails: [
    stored(`${owner}r`, {
      residenceDocumentNumber: 'R12345',
      countryOfIssue: 'USA',
      expirationDate: '9999-01-01',
      permanentResident: true,
      primary: true,
      scannedResidence: true,
    }),
  ],
});

/**
 * Changes the record that saved() returns in place, so it has to run before openProfile loads the
 * profile.
 */
function fillProfile(): void {
  const profile = saved();
  // The companion's passport and visa are copies of the member's first ones, later given their own
  // ids "tp" and "tv" so that a save meant for one can't pass unnoticed as the other.
  const [passport, visa, luis] = [profile.passport?.[0], profile.visa?.[0], profile.travelers?.[0]];
  // The existing travelDetails are spread first, so the redress number joins the numbers already
  // there. In "0012345" the zeros belong to the number, as its program isn't the airline's own.
  Object.assign(profile, belongings('m'), {
    personalPreferences: stored('f', {
      wheelchair: true,
      earlyCheckin: true,
      homeAirport: 'MEX',
      seatPreference: 'W',
    }),
    rewardsProgram: [stored('r1', { rewardsProgram: 'XX', ffn: '0012345' })],
    travelDetails: { ...profile.travelDetails, redressNumber: '1234567' },
  });
  Object.assign(luis ?? {}, belongings('t'), {
    lastName: 'PEÑA',
    accountNumber: 'XX-77',
    frequentFlyerNumber: '100000017',
    canadianTravelNumber: 'CAN7654321',
    redressNumber: '7654321',
    nickname: 'Lucho',
    relationship: 'Child',
    emails: 'lucho@example.com',
    countryCode: '1',
    telephones: '5550122',
    passports: [{ ...passport, _meta: { id: 'tp' }, name: 'LUIS PEÑA', dateOfBirth: '2015-03-01' }],
    visas: [{ ...visa, _meta: { id: 'tv' } }],
  });
}

/**
 * Ids follow from belongings: owner "m" gives "ma" and "mr", owner "t" gives "ta" and "tr". The
 * ids p1, v2 and t1 must already exist in the profile. A route without travelerId edits the
 * member's own data.
 */
const FORMS: [route: string, params: object][] = [
  ['AboutMe', {}],
  ['Contact', {}],
  ['PassengerInformation', {}],
  ['PersonalPreferences', {}],
  ['EmergencyContact', {}],
  ['SecureFlightInformation', {}],
  ['DestinationAddressNew', { addressId: 'ma' }],
  ['Passport', { passportId: 'p1' }],
  ['Visa', { visaId: 'v2' }],
  ['Residence', { residenceId: 'mr' }],
  ['TravelCompanions', { travelerId: 't1' }],
  ['EmergencyContact', { travelerId: 't1' }],
  ['SecureFlightInformation', { travelerId: 't1' }],
  ['DestinationAddressNew', { travelerId: 't1', addressId: 'ta' }],
  ['Passport', { travelerId: 't1', passportId: 'tp' }],
  ['Visa', { travelerId: 't1', visaId: 'tv' }],
  ['Residence', { travelerId: 't1', residenceId: 'tr' }],
];

test.each(FORMS)('saving %s %j as it opened keeps all that is stored', async (route, params) => {
  fillProfile();
  // A deep copy, because saved() gives the live record and comparing it with itself would prove
  // nothing.
  const before = JSON.parse(JSON.stringify(saved()));
  const navigation = await openProfile();
  act(() => navigation.navigate(route, params));
  await press('Save');
  await screen.findByText('Saved to your profile');
  expect(writes()).toEqual(['updateProfile']);
  // Fields may be added by the save, but a stored one that is missing or altered fails. The single
  // updateProfile above shows that no second record was created.
  expect(saved()).toMatchObject(before);
});

// A form that reshapes a value while opening could take itself for edited and ask before leaving;
// then the route would never get back to ProfileTabs.
test.each(FORMS)('going back from %s %j as it opened asks nothing', async (route, params) => {
  fillProfile();
  const navigation = await openProfile();
  act(() => navigation.navigate(route, params));
  // Going back too early would prove nothing, so the test waits until the form is on screen.
  await screen.findByRole('button', { name: 'Save' });
  await press('Back');
  await waitFor(() => expect(navigation.getCurrentRoute()?.name).toBe('ProfileTabs'));
});

test('what was typed is left behind only by who says so', async () => {
  const navigation = await openProfile();
  const place = () => navigation.getCurrentRoute()?.name;
  act(() => navigation.navigate('Passport', { passportId: 'p1' }));
  await screen.findByRole('button', { name: 'Save' });
  type('Passport number', 'X1');
  await press('Back');
  await answer('Cancel');
  // Cancel has to keep both the screen and the typed text.
  expect([place(), screen.getByLabelText('Passport number').props.value]).toEqual(['Passport', 'X1']);
  // Leaving through the menu has to ask the same question as Back does.
  chooseFromMenu('CREATE');
  await answer('Cancel');
  await press('Back');
  await answer('Leave without saving');
  // After consent the screen closes, and the empty list shows that nothing typed was written along
  // the way.
  expect([place(), writes()]).toEqual(['ProfileTabs', []]);
});
