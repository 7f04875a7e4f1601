/*
 * Drives the address screens through the whole profile, from opening it to what ends up stored.
 * Each test acts through labels on the screen, then checks `saved()` for the data, and where it
 * matters `writes()` for the requests and `counted()` for the analytics calls.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { vendorLog } from '@/platform/vendorLog';
import { answer, choose, chooseFromMenu, openProfile, press, saved, type, writes } from '../testing';

/**
 * In milliseconds; the library's usual wait of one second may be too short for the postal code
 * look-up.
 */
const PAUSE = { timeout: 5000 };
const SAVED = 'Saved to your profile';
const HOTEL = {
  addressName: 'Hotel',
  street: 'Calle Roble 12',
  city: 'Guadalajara',
  postalCode: '44100',
  countryCode: 'MEX',
  stateCode: 'JAL',
};

/**
 * Searches the whole log as text, so it finds the names at any depth of the arguments. `match`
 * gives null, not an empty array, when there are none.
 */
const counted = () => JSON.stringify(vendorLog.all()).match(/SaveAddress\w+/g);

test('a postal code fills in city and state', async () => {
  await openProfile();
  await press('Destination addresses');
  type('Name for this address', 'Hotel');
  await choose('Country', 'Mexico');
  type('Street and number', 'Calle Roble 12');
  type('Postal code', '44100');
  // The state is never typed: choosing this suggestion sets it, and the city along with it.
  fireEvent.press(await screen.findByText('Jalisco', {}, PAUSE));
  await screen.findByDisplayValue('Guadalajara');
  await press('Save');
  await screen.findByText('Hotel | MEX');
  // The first address becomes the default without being asked to.
  expect(saved().globalDestinationAddress).toMatchObject([{ ...HOTEL, primary: true }]);
  expect(counted()).toEqual(['SaveAddressAutocompleteZip']);
});

test('another country empties the address, and one without states needs none', async () => {
  await openProfile();
  await press('Destination addresses');
  type('Name for this address', 'Beach');
  type('City', 'Guadalajara');
  await choose('Country', 'Aruba');
  expect(screen.queryByDisplayValue('Guadalajara')).toBeNull();
  type('Street and number', 'Palm Beach 1');
  type('Postal code', '0000');
  type('City', 'Nöord');
  await press('Save');
  await screen.findByText('Beach | ABW');
  // The accent is dropped on the way, and the state is filled in although no state was chosen.
  expect(saved().globalDestinationAddress).toMatchObject([{ city: 'Noord', stateCode: 'NA' }]);
});

test('an address cannot become a copy of another; made the default, it goes as it is stored', async () => {
  // Has to come before `openProfile`, so that the profile loads with both addresses.
  saved().globalDestinationAddress = [
    { _meta: { id: 'a1' }, ...HOTEL, primary: true },
    { _meta: { id: 'a2' }, ...HOTEL, addressName: 'Office', street: 'Calle Pino 3', primary: false },
  ];
  await openProfile();
  await press('Destination addresses', 'Office');
  // Now equal to the first address but for its name and the capitals, neither of which makes it a
  // different one.
  type('Street and number', 'calle roble 12');
  await press('Save');
  await screen.findByText('This address is already saved');
  chooseFromMenu('SET_DEFAULT');
  await answer('Make default');
  await screen.findByText(SAVED);
  // The street typed above is not kept: making an address the default sends the stored values, not
  // those in the form.
  expect(saved().globalDestinationAddress).toMatchObject([
    { primary: false },
    { primary: true, street: 'Calle Pino 3' },
  ]);
  // A single write, so the refused save sent nothing.
  expect(writes()).toEqual(['updateProfile']);
  expect(counted()).toBeNull();

  await press('Office');
  chooseFromMenu('DELETE');
  await answer('Delete address');
  await screen.findByText('Places to stay');
  expect(screen.queryByText('Office')).toBeNull();
});
