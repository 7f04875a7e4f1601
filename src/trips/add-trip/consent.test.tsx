import { changeStorefront } from '@backend/control';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { useNavigation } from '@/core/navigation/navigation';
import { readReservations } from '@/reservation/data/reservationCache';
import { backend } from '@/testing/backend';
import { settle } from '@/testing/lifecycle';
import { renderScreen } from '@/testing/render';
import AddTripModalComponent from './AddTripModalComponent';

function Modal() {
  const { isSuccess } = useStorefront(true);
  const navigation = useNavigation();
  return isSuccess && <AddTripModalComponent navigation={navigation as never} isHome />;
}

test('a ticket number takes the place of a reservation code', async () => {
  renderScreen(<Modal />);
  const field = await screen.findByLabelText('Reservation code or ticket number');
  for (const typed of ['CKIN02', '139 2400000001']) fireEvent.changeText(field, typed);
  expect(screen.getByDisplayValue('1392400000001')).toBeTruthy();
  fireEvent.changeText(field, 'CKIN02');
  fireEvent.changeText(field, 'CKIN029');
  expect(screen.getByDisplayValue('CKIN02')).toBeTruthy();
});

test.each([true, false])(
  'adding a trip records consent where the storefront wants that: %s',
  async (sendAddTripVars) => {
    changeStorefront({ sendAddTripVars }, backend.world);
    backend.next('contactability', { status: 500 });
    renderScreen(<Modal />);
    fireEvent.changeText(await screen.findByLabelText('Reservation code or ticket number'), 'CKIN02');
    fireEvent.changeText(screen.getByLabelText('Last name'), 'Garcia');
    fireEvent.press(screen.getByRole('button', { name: 'Find my trip' }));
    await waitFor(() => expect(readReservations()).toHaveLength(1));
    await settle();
    expect(backend.calls('contactability').map(({ body }) => body)).toMatchObject(
      sendAddTripVars ? [{ pasoIdentificador: 'AddTrip', pnr: 'CKIN02' }] : [],
    );
    expect(screen.queryByTestId('dialog')).toBeNull();
  },
);
