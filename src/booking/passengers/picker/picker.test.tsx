/*
 * Drives the picker through its real modals against a fake backend and checks three places
 * afterwards: the screen, the store's booking form and the session that stands for the cart. Most
 * tests open the picker, fill in or choose people, save, and wait for the modal to close before
 * they look. Tests for members log in before opening it. The last block leaves the screen out and
 * runs the saving hook under a series of faults.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { View } from 'react-native';
import { modalContents } from '@/app/modals/contents';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { provideModalContents } from '@/core/navigation/modalContents';
import { getStore, readState } from '@/core/store/access';
import type { ModalRouteProps } from '@/design-system/components/screens/ModalWrapper';
import { ModalWrapper } from '@/design-system/components/screens/ModalWrapper';
import { answer, choose, press, saved, type } from '@/profile/testing';
import { backend } from '@/testing/backend';
import { pickDate } from '@/testing/dates';
import { underEachFault } from '@/testing/faults';
import { lapse, logIn } from '@/testing/member';
import { renderAppHook, renderScreen } from '@/testing/render';
import { FlightOptionsProvider } from '../../funnel/FlightOptionsProvider';
import { setPassengersWithProfile } from '../../store/bookingFormSlice';
import type { Wish } from '../../testing';
import { selectBooking } from '../../testing';
import { getNewBCPassenger } from '../buildPassenger';
import { firstIncompletePassenger } from '../completeness';
import { recallPassengers } from '../known';
import { toPassengersBody } from '../passengerBodies';
import { usePassenger } from '../usePassenger';
import { usePassengerEntries } from '../usePassengerEntries';

/**
 * The modals get the flight options provider around them here, because the test mounts them
 * without the booking flow's own screens.
 */
const Modal = (props: ModalRouteProps) => (
  <FlightOptionsProvider>
    <ModalWrapper {...props} />
  </FlightOptionsProvider>
);

/**
 * Contents are registered and a booking is selected before the modal is opened, since it draws
 * from both. The screen beneath is blank, so texts that a test finds come from the modals.
 * isClosed waits until that screen's route is current again.
 */
async function openPicker(wish?: Wish) {
  provideModalContents(modalContents);
  const { session } = await selectBooking(wish);
  const { navigation } = renderScreen(<View />, {
    route: 'FlightOptions',
    screens: { ModalBooking: Modal, ModalEditPassengerBKN: Modal, ModalFormBooking: Modal },
  });
  await act(async () => navigation.navigate('ModalBooking', { type: 'BKN_WHO_IS_TRAVELING' }));
  await screen.findByText('Passengers');
  const isClosed = () => waitFor(() => expect(navigation.getCurrentRoute()?.name).toBe('FlightOptions'));
  return { isClosed, session };
}

/**
 * In 2030, yearsAgo(30) gives "2000-01-15". In the first two weeks of January the person is still
 * a year younger than asked, so use ages that are not right at a limit.
 */
const yearsAgo = (years: number): string => `${new Date().getFullYear() - years}-01-15`;

/**
 * Fills in what makes a passenger complete. The surname, gender and country are fixed, and the
 * expectations further down rely on them, such as "PE" for the country.
 */
async function fillIn(name: string, born: string): Promise<void> {
  type('First name', name);
  type('Last name', 'Soto');
  await pickDate('Date of birth', born);
  await choose('Gender', 'Female');
  await choose('Country of residence', 'Peru');
  // Not everybody is asked for contact data. The query gives null where the field is not drawn,
  // and the passenger is complete without it.
  if (!screen.queryByLabelText('Email')) return;
  type('Email', 'eva@example.com');
  type('Phone number', '5512345678');
}

/** One that the cart leaves out. */
async function typeStrangeNumber(): Promise<void> {
  // The section has to be open and the program chosen before the number is typed; the field is
  // awaited because it may appear a render later.
  await press('Frequent flyer');
  await choose('Loyalty program', 'Zenqora');
  fireEvent.changeText(await screen.findByLabelText('Member number'), '99999999');
}

/**
 * Waits for the element, so it can follow a login or a change of passenger directly. The name is a
 * pattern because a row or card is read out with more than the name, such as its status.
 */
const pick = async (role: 'radio' | 'tab', name: RegExp) =>
  fireEvent.press(await screen.findByRole(role, { name }));

test('a failed save keeps what was typed; the next one puts the first of two into the cart', async () => {
  const { isClosed, session } = await openPicker({ adults: 2 });
  // An empty form cannot be saved.
  expect(screen.getByRole('button', { name: 'Save details' })).toBeDisabled();
  await fillIn('EVA', yearsAgo(30));
  await screen.findByText('Eva Soto');
  expect(screen.getByText('Complete')).toBeTruthy();

  // The fault hits one call, so the second attempt goes through without further setup.
  backend.next('savePassengers', { status: 500 });
  await press('Save details');
  await screen.findByText(/We couldn’t save the passengers/);
  const button = screen.getByRole('button', { name: 'Save details' });
  // Two presses without a wait between them. The count of 2 below is the failed call plus one
  // more, which shows that the second press sent nothing.
  fireEvent.press(button);
  fireEvent.press(button);
  await isClosed();
  expect(backend.calls('savePassengers')).toHaveLength(2);
  expect(session.passengers[0]?.passengerInfo).toMatchObject({
    countryResidence: 'PE',
    dateOfBirth: yearsAgo(30),
  });
  // The cart holds the first passenger in full, and the second is now the first who is not
  // complete.
  expect(firstIncompletePassenger(session.passengers, session.travelers)).toBe(2);
  // A guest's names go to the list without profile, which keeps an entry with an empty name for
  // the second adult.
  expect(readState().bookingForm.passengersWithoutProfile.adults).toMatchObject([
    { firstName: 'EVA', email: 'eva@example.com' },
    { firstName: '' },
  ]);
});

test('a guest hears from the airline only as asked for, and where the booking says', async () => {
  renderAppHook(() => useStorefront(true));
  const { isClosed } = await openPicker();
  await fillIn('EVA', yearsAgo(30));
  fireEvent(await screen.findByRole('switch', { name: 'Send me offers by email' }), 'valueChange', true);
  await press('Save details');
  await isClosed();
  // The consents may still be under way when the modal has closed, hence the wait for both calls.
  await waitFor(() => expect(backend.calls('contactability')).toHaveLength(2));
  const bodies = backend.calls('contactability').map(({ body }) => body);
  // Matched by position. The first body has WhatsApp off because nobody switched it on; the second
  // carries the email consent that was given, with the address typed in the form.
  expect(bodies).toMatchObject([
    { pasoIdentificador: 'Notification Center Ops', consentimientoWhatsapp: false },
    {
      pasoIdentificador: 'Notification Center Comm',
      consentimientoCorreo: true,
      passengers: [{ correo: 'eva@example.com' }],
    },
  ]);
});

test('document numbers are taken with their blanks', async () => {
  await openPicker();
  await press('Travel documents');
  // The blanks go and the letter is raised: "g 123 4567" becomes "G1234567".
  type('Passport number', 'g 123 4567');
  type('Known Traveler Number', '1234 5678');
  expect(await screen.findByDisplayValue('G1234567')).toBeTruthy();
  expect(screen.getByDisplayValue('12345678')).toBeTruthy();
});

test('a passenger who was left half typed is shown again instead of being sent', async () => {
  await openPicker({ adults: 2 });
  await fillIn('EVA', yearsAgo(30));
  await press('Next passenger');
  type('First name', 'MIA');
  // Goes back to the complete passenger, so that Save is enabled while the other one has a first
  // name and nothing else.
  await pick('tab', /Eva Soto/);
  await press('Save details');
  // Save has moved the picker to the second passenger and marked the open choices there. The first
  // name survived both changes of passenger.
  await screen.findByText('Who’s passenger 2?');
  await screen.findByText('Choose an option');
  expect(screen.getByLabelText('First name')).toHaveDisplayValue('MIA');
  // Not even the complete passenger is sent: the party goes as a whole or not at all.
  expect(backend.calls('savePassengers')).toEqual([]);
});

test('closing asks before what was typed is lost', async () => {
  const { isClosed } = await openPicker();
  // One typed field is enough for the question to come up.
  type('First name', 'EVA');
  await press('Close');
  await answer('Leave without saving');
  await isClosed();
});

test('after a save whose answer was lost, the cart’s new passenger is not taken for the member', async () => {
  await logIn();
  // The member holds the first place before the picker opens, so there is somebody for whom the
  // new passenger could be mistaken.
  getStore().dispatch(setPassengersWithProfile({ type: 'adults', info: [{ firstName: 'ANA', id: '0' }] }));
  await openPicker();
  fireEvent.press(await screen.findByText('Someone new'));
  await fillIn('MIA', yearsAgo(30));
  await typeStrangeNumber();
  // The cart takes the passenger but the answer gets lost, so the picker reports a failure
  // although the save went through.
  backend.next('savePassengers', { dropAfter: true });
  await press('Save details');
  await screen.findByText(/We couldn’t save the passengers/);
  // Reads the entries outside the picker, from the same store. The cart's passenger has to count
  // as new there, with isInProfile false, and not as the member who held the place before.
  const { result } = renderAppHook(usePassengerEntries);
  await waitFor(() => expect(result.current).toMatchObject([{ isInProfile: false, name: 'MIA SOTO' }]));
  expect(result.current[0]?.passenger.documentInfo).toBeUndefined();
});

test('somebody too young to fly alone is neither sent nor saved in the profile', async () => {
  await logIn();
  await openPicker();
  fireEvent.press(await screen.findByText('Someone new'));
  await fillIn('EVA', yearsAgo(13));
  // Saving in the profile is asked for on purpose, so that the empty list below proves something
  // for the profile as well.
  fireEvent(screen.getByRole('switch', { name: 'Save in my profile' }), 'valueChange', true);
  await press('Save details');
  await answer('Close');
  // Both lists are joined, so a call to either service fails the test.
  expect([...backend.calls('savePassengers'), ...backend.calls('postProfile')]).toEqual([]);
});

test('a child who is an adult by the birth date leads to a new search', async () => {
  const { isClosed } = await openPicker({ childs: 1 });
  await fillIn('EVA', yearsAgo(30));
  await press('Next passenger');
  await fillIn('MIA', yearsAgo(20));
  // Saves from the first passenger's card, to show that the picker finds the second one by itself
  // and moves there before it asks.
  await pick('tab', /Eva Soto/);
  await press('Save details');
  await screen.findByText(/Mia is booked as a child/);
  screen.getByText('Who’s passenger 2?');
  await answer('Search again');
  await isClosed();
  // One adult and one child become two adults: the number of people stays the same while the child
  // moves to the other type. Both names go along into the new search.
  expect(readState().bookingForm).toMatchObject({
    passengers: { adults: 2, childs: 0, infants: 0 },
    passengersWithProfile: { adults: [{ firstName: 'EVA', email: 'eva@example.com' }, { firstName: 'MIA' }] },
  });
  // The booking form keeps names, so the birth dates are looked up by type and name. The surname
  // is asked for as "SOTO" although "Soto" was typed.
  const person = { isInProfile: false, type: 'adults' } as const;
  const people = ['EVA', 'MIA'].map((firstName) => ({ ...person, names: { firstName, lastName: 'SOTO' } }));
  expect(recallPassengers(people)).toMatchObject(
    [30, 20].map((years) => ({ passengerInfo: { dateOfBirth: yearsAgo(years) } })),
  );
});

// The two rows differ in the companion's ID: one that starts with "n" after a save in the profile,
// an empty one after a failure. The member has the ID "0" in both.
test.each([
  ['saved', [{ id: '0' }, { firstName: 'MIA', id: expect.stringMatching(/^n/) }]],
  ['not saved', [{ id: '0' }, { firstName: 'MIA', id: '' }]],
])('a member takes herself from the profile, and a new companion is %s there', async (outcome, picks) => {
  await logIn();
  const { isClosed, session } = await openPicker({ adults: 2 });
  await pick('radio', /Ana Sofia Garcia/);
  await press('Next passenger');
  // Somebody who holds one place is not offered for another.
  expect(screen.queryByRole('radio', { name: /Ana/ })).toBeNull();
  fireEvent.press(screen.getByText('Someone new'));
  await fillIn('MIA', yearsAgo(30));
  fireEvent(screen.getByRole('switch', { name: 'Save in my profile' }), 'valueChange', true);
  if (outcome === 'not saved') backend.next('postProfile', { status: 500 });
  await press('Save details');
  await isClosed();
  // A failed profile update is told once and does not keep the picker open.
  expect(screen.queryAllByText(/We couldn’t update your profile/)).toHaveLength(outcome === 'saved' ? 0 : 1);
  // The cart is complete in both cases, so the booking does not depend on the profile save.
  expect(firstIncompletePassenger(session.passengers, session.travelers)).toBeUndefined();
  // None of this was typed; it came with the member's profile.
  expect(session.passengers[0]?.passengerInfo).toMatchObject({ ffNumber: '00123456782', ffProgram: 'ZQ' });
  expect(readState().bookingForm.passengersWithProfile.adults).toMatchObject(picks);
});

test('a companion who lacks contact data is completed, and keeps his second surname everywhere', async () => {
  // Changed before the login, so the profile that is loaded has the birth date and contact data is
  // what remains to be filled in.
  Object.assign(saved().travelers?.[0] ?? {}, { dateOfBirth: '1980-03-01' });
  await logIn();
  const { isClosed, session } = await openPicker();
  await pick('radio', /Luis Perez Ruiz/);
  // Being chosen is not enough: the place is still incomplete, so Save waits for the edit.
  expect(screen.getByRole('button', { name: 'Save details' })).toBeDisabled();
  await press('Edit');
  await screen.findByText('Check the details');
  type('Email', 'luis@example.com');
  type('Phone number', '5512345678');
  // This Save belongs to the edit modal, the one further down to the picker. Waiting for
  // "Complete" in between makes sure that the picker has taken over the edited data before it is
  // asked to save.
  await press('Save details');
  await screen.findByRole('tab', { name: /Complete/ });
  await press('Save details');
  await isClosed();
  expect(session.passengers[0]).toMatchObject({
    passengerDetails: { middleName: 'RUIZ' },
    passengerInfo: { isWheelChair: true },
  });
  // The profile keeps fields that the edit did not touch, such as the traveller number and the
  // second surname.
  expect(saved().travelers).toMatchObject([{ emails: 'luis@example.com', ktn: '12345', middleName: 'RUIZ' }]);
});

test('a companion who was chosen and completed stays when the login lapses, and is found again after it', async () => {
  Object.assign(saved().travelers?.[0] ?? {}, { dateOfBirth: '1980-03-01' });
  await logIn();
  const { isClosed, session } = await openPicker();
  await pick('radio', /Luis Perez Ruiz/);
  await press('Edit');
  await screen.findByText('Check the details');
  type('Email', 'luis@example.com');
  type('Phone number', '5512345678');
  await press('Save details');
  await screen.findByRole('tab', { name: /Complete/ });
  await lapse();
  await press('Not now');
  // Without a login the picker shows the form, and the chosen companion's data is in it instead of
  // an empty start.
  expect(screen.getByLabelText('First name')).toHaveDisplayValue('LUIS');
  await logIn();
  // After the new login the same person is marked again without another press.
  expect(await screen.findByRole('radio', { name: /Luis Perez Ruiz/ })).toBeChecked();
  await lapse();
  await press('Not now');
  type('Phone number', '5599999999');
  await press('Save details');
  await isClosed();
  // The new phone number replaces the earlier one, while the birth date, the second surname and
  // the wheelchair need stay, although the last change was made as a guest.
  expect(session.passengers[0]).toMatchObject({
    passengerDetails: { firstName: 'LUIS', middleName: 'RUIZ' },
    passengerInfo: { dateOfBirth: '1980-03-01', isWheelChair: true, phones: [{ number: '5599999999' }] },
  });
});

test('a member number that nobody has is told, and the passenger is saved all the same', async () => {
  const { isClosed } = await openPicker();
  await fillIn('EVA', yearsAgo(30));
  await typeStrangeNumber();
  await press('Save details');
  await isClosed();
  // The message is looked for after the picker has closed, so it must not live inside the modal.
  expect(screen.getByText(/couldn’t link the member number/)).toBeTruthy();
});

// The body runs for the faults that the helper provides, and isHandled says whether the save
// should count as done under the current one.
underEachFault(
  'a party is saved if the cart has it',
  { service: 'savePassengers', writes: true, onlyStatusCounts: true },
  async ({ isHandled, strike }) => {
    await selectBooking();
    const { result } = renderAppHook(() => usePassenger({ subFunnel: '' }));
    const trip = { departureDate: '2030-01-01', language: 'en' };
    const body = toPassengersBody([getNewBCPassenger({ ...trip, passengerIndex: 1, type: 'adults' })], trip);
    // Comes after the setup, so the fault meets the save and not the calls that select the
    // booking.
    strike();
    // A rejection becomes undefined, so the next line can compare success with isHandled in one
    // expression.
    const answered = await act(() => result.current.onSavePassengers(body).catch(() => undefined));
    expect(answered !== undefined).toBe(isHandled);
    // One call whatever the fault: a write that may have reached the cart is not sent again by
    // itself.
    expect(backend.calls('savePassengers')).toHaveLength(1);
  },
);
