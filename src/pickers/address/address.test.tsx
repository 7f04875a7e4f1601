/*
 * Tests the address search from the functions that read a place up to a form with its modal. Two
 * tables call the pure functions; the other tests render a small card form in a navigator, open
 * the modal through `search` and work it as a traveller would, against the test backend. Where the
 * order of events matters, `holdAnswers` keeps an answer back until the test releases it.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { FormProvider, useForm } from 'react-hook-form';
import { provideModalContents } from '@/core/navigation/modalContents';
import { ModalWrapper } from '@/design-system/components/screens/ModalWrapper';
import { backend } from '@/testing/backend';
import { holdAnswers, underEachFault } from '@/testing/faults';
import { renderScreen } from '@/testing/render';
import { AutocompleteSectionForm } from './AutocompleteSectionForm';
import { extractAddressData, extractDetails } from './addresses';
import PlacesAutocompleteModal from './PlacesAutocompleteModal';

// The terms are read from the end: the country is last, the state second to last, the city third
// to last. So 'Centro' is passed over, 'Jal.' becomes 'Jalisco', and two terms leave no city.
test.each([
  [['Calle Roble', 'Centro', 'Guadalajara', 'Jal.', 'México'], 'Guadalajara', 'Jalisco'],
  [['Texas', 'USA'], null, 'Texas'],
  [[], null, null],
])('the terms %j name the city %s in %s', (terms, city, state) => {
  // Without `structured_formatting` there is no main text, hence the null street in each row.
  const prediction = { place_id: '1', terms: terms.map((value) => ({ value })) };
  expect(extractAddressData(prediction)).toEqual({ id: '1', street: null, city, state });
});

// The second row lists its parts against the order of preference: 'A' wins because a sublocality
// goes before a level 2 area. Its state goes from 'Mexico City' to 'CDMX' to 'Ciudad de Mexico',
// the name looked for in the reservation system's list, while the first row is looked up as
// 'CDMX'. A state that is in no list, like 'Atlantis', gives null.
test.each([
  [{ locality: 'León', administrative_area_level_1: 'Ciudad de México' }, false, 'Leon', 'CMX'],
  [
    {
      administrative_area_level_2: 'B',
      sublocality_level_1: 'A',
      administrative_area_level_1: 'Mexico City',
    },
    true,
    'A',
    'CMX',
  ],
  [{ administrative_area_level_1: 'Michoacán' }, true, null, 'MIC'],
  [{ administrative_area_level_1: 'Atlantis' }, false, null, null],
])('of the parts %j (reservation system: %s) comes the city %s in %s', (parts, isSabre, city, state) => {
  const address_components = Object.entries(parts).map(([type, long_name]) => ({ long_name, types: [type] }));
  // The name has a dot, an accent, a '#' and a hyphen, which must all be gone from the street: 'Av
  // Juarez 12B'.
  const details = { name: 'Av. Juárez #12-B', address_components };
  expect(extractDetails({ details, country: 'MEX', useSabre: isSabre })).toEqual({
    street: 'Av Juarez 12B',
    city,
    state,
    zipcode: null,
  });
});

/**
 * Shared by the tests below, which look at its last call alone.
 */
const onBehaviourChange = jest.fn();

/**
 * Only the country is preset, so the address fields stay hidden until a search or manual entry
 * brings them out.
 */
function CardForm() {
  const form = useForm({ defaultValues: { addressCountry: 'MEX' } });
  return (
    <FormProvider {...form}>
      <AutocompleteSectionForm onBehaviourChange={onBehaviourChange} />
    </FormProvider>
  );
}

/**
 * Opens the modal from the form and enters the texts one right after the other, as fast typing
 * would. With no text the search field stays untouched. The modal contents have to be provided
 * before the press that loads them.
 */
async function search(...typed: string[]) {
  provideModalContents({
    PLACES_AUTOCOMPLETE: {
      title: 'ZQR_AUTOCOMPLETE_TITLE',
      load: async () => ({ default: PlacesAutocompleteModal }),
    },
  });
  // A route lies beneath the tested one, so that going back once too often would show as a
  // different current route.
  const { navigation } = renderScreen(<CardForm />, {
    screens: { Modal: ModalWrapper },
    initialState: { index: 1, routes: [{ name: 'BottomTabNavigationView' }, { name: 'Tested' }] },
  });
  fireEvent.press(screen.getByRole('button', { name: 'Search for the address' }));
  // The contents of the modal load asynchronously, so the field has to be awaited.
  const field = await screen.findByLabelText('Street and number');
  for (const text of typed) fireEvent.changeText(field, text);
  return navigation;
}

const ROBLE = 'Calle Roble 12, Guadalajara';

test('one request follows the typing, and two presses on its answer fill the form and close only the search', async () => {
  const navigation = await search('Ca', 'Cal', 'calle rob');
  const row = await screen.findByText(ROBLE);
  // Both presses come before the look-up is answered: one must count, or the modal would be closed
  // twice or the details asked for twice.
  fireEvent.press(row);
  fireEvent.press(row);
  for (const value of ['Calle Roble 12', 'Guadalajara', '44100']) await screen.findByDisplayValue(value);
  screen.getByText('Jalisco');
  expect(navigation.getCurrentRoute()?.name).toBe('Tested');
  expect(backend.calls('addressAutocomplete')).toHaveLength(1);
  expect(backend.calls('addressDetails')).toHaveLength(1);
  expect(onBehaviourChange).toHaveBeenLastCalledWith('AUTOCOMPLETE_CLEAN');

  // The street now differs from the one that the search filled in, which is enough to turn clean
  // into dirty.
  fireEvent.changeText(screen.getByDisplayValue('Calle Roble 12'), 'Calle Roble 14');
  expect(onBehaviourChange).toHaveBeenLastCalledWith('AUTOCOMPLETE_DIRTY');
});

test('a search that is closed during the look-up leaves the form as it is', async () => {
  const navigation = await search('Calle Rob');
  const row = await screen.findByText(ROBLE);
  // Held before the press, so that the modal is closed while the look-up is still under way.
  const release = holdAnswers('addressDetails');
  fireEvent.press(row);
  fireEvent.press(screen.getByLabelText('Close'));
  await release();
  expect(navigation.getCurrentRoute()?.name).toBe('Tested');
  expect(screen.queryByDisplayValue('Guadalajara')).toBeNull();
});

test('an address that is not found is typed, with city and state from its postal code', async () => {
  await search('Nowhere, número 3 ');
  await screen.findByText(/We didn’t find that address/);
  fireEvent.press(screen.getByText('Enter the address myself'));
  // The typed text arrives as forms hold it: no comma, no accent and no blank at the end.
  await screen.findByDisplayValue('Nowhere numero 3');
  fireEvent.changeText(await screen.findByLabelText('Postal code'), '06600');
  // Changed before the row is pressed, to show that a postal code fills in city and state and
  // spares the street.
  fireEvent.changeText(screen.getByLabelText('Street and number'), 'Calle Mia 3');
  fireEvent.press(await screen.findByText('06600, Ciudad de México'));
  // The row shows the accent of the service; the field gets the city without it.
  await screen.findByDisplayValue('Ciudad de Mexico');
  screen.getByText('CDMX');
  screen.getByDisplayValue('Calle Mia 3');
  await waitFor(() => expect(onBehaviourChange).toHaveBeenLastCalledWith('MANUAL_CLEAN'));
});

test('a postal code that cannot be looked up says so, and a late answer spares what was typed since', async () => {
  await search();
  fireEvent.press(screen.getByText('Enter the address myself'));
  fireEvent.changeText(await screen.findByLabelText('Postal code'), '06600');
  const row = await screen.findByText('06600, Ciudad de México');
  // Fails the next look-up alone, so the second press on the same row is answered.
  backend.next('addressDetails', { status: 500 });
  fireEvent.press(row);
  await screen.findByText(/We couldn’t load that address/);

  const release = holdAnswers('addressDetails');
  fireEvent.press(row);
  // Typed while the answer for 06600 is held back: once released, that answer must change neither
  // the code nor the city.
  fireEvent.changeText(screen.getByLabelText('Postal code'), '44100');
  await release();
  screen.getByDisplayValue('44100');
  expect(screen.queryByDisplayValue('Ciudad de Mexico')).toBeNull();
});

underEachFault('a failed search says so', { service: 'addressAutocomplete' }, async ({ strike }) => {
  strike();
  await search('Calle Rob');
  await screen.findByText(/We can’t search right now/);
});

underEachFault(
  'after a failed look-up the row can be pressed again',
  { service: 'addressDetails' },
  async ({ strike, mend }) => {
    await search('Calle Rob');
    const row = await screen.findByText(ROBLE);
    // The fault starts after the row is there and ends before the second press, so the same row is
    // pressed under both conditions.
    strike();
    fireEvent.press(row);
    await screen.findByText(/We couldn’t load that address/);
    mend();
    fireEvent.press(row);
    await screen.findByDisplayValue('44100');
  },
);
