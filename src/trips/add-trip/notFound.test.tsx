/*
 * Checks that a failed look-up in the add-trip modal explains itself differently for a ticket
 * number and for a reservation code. Each row types its value with a last name, submits, and then
 * checks the title, the advice and the route that is current once the named button has been
 * pressed.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { useNavigation } from '@/core/navigation/navigation';
import { renderScreen } from '@/testing/render';
import AddTripModalComponent from './AddTripModalComponent';

function Modal() {
  // Nothing is drawn until the storefront has loaded, so the test has to await the first field.
  const { isSuccess } = useStorefront(true);
  const navigation = useNavigation();
  return isSuccess && <AddTripModalComponent navigation={navigation as never} isHome />;
}

test.each([
  [
    '1399999999999',
    'We can’t find this ticket',
    /13 digits .* contact us/,
    'Contact us',
    'BottomTabNavigationView',
  ],
  ['QQQQQQ', 'We can’t find this trip', /Check that the code/, 'Close', 'Tested'],
])('of %s it says what is not found, and leads on', async (typed, title, advice, wayOn, route) => {
  const { navigation } = renderScreen(<Modal />);
  fireEvent.changeText(await screen.findByLabelText('Reservation code or ticket number'), typed);
  fireEvent.changeText(screen.getByLabelText('Last name'), 'Garcia');
  fireEvent.press(screen.getByRole('button', { name: 'Find my trip' }));
  await screen.findByText(title);
  screen.getByText(advice);
  fireEvent.press(screen.getByRole('button', { name: wayOn }));
  expect(navigation.getCurrentRoute()?.name).toBe(route);
});
