/*
 * Drives the modal for adding a trip against the test back end, from typing to the stored
 * reservation. The tests cover how a ticket number displaces a code, how names are normalised
 * before they are sent, and when consent is recorded. They look at the requests the back end
 * received and at the reservation cache, not at the modal's internals.
 */
import { changeStorefront } from '@backend/control';
import { changeReservation } from '@backend/reservations/reservations';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { useNavigation } from '@/core/navigation/navigation';
import { readReservations } from '@/reservation/data/reservationCache';
import type { ReservationRecord } from '@/reservation/model/record';
import { backend } from '@/testing/backend';
import { settle } from '@/testing/lifecycle';
import { renderScreen } from '@/testing/render';
import AddTripModalComponent from './AddTripModalComponent';

/**
 * Holds the modal back until the storefront has loaded, so the tests wait for the first field with
 * findBy. The link props stand for a trip opened with its code and name filled in.
 */
function Modal(link: { pnr?: string; lastName?: string }) {
  const { isSuccess } = useStorefront(true);
  const navigation = useNavigation();
  return isSuccess && <AddTripModalComponent navigation={navigation as never} isHome {...link} />;
}

test('a ticket number takes the place of a reservation code', async () => {
  renderScreen(<Modal />);
  const field = await screen.findByLabelText('Reservation code or ticket number');
  // The second text has 14 characters with its blank and fits the limit of 13 once that is
  // removed.
  for (const typed of ['CKIN02', '139 2400000001']) fireEvent.changeText(field, typed);
  expect(screen.getByDisplayValue('1392400000001')).toBeTruthy();
  fireEvent.changeText(field, 'CKIN02');
  fireEvent.changeText(field, 'CKIN029');
  expect(screen.getByDisplayValue('CKIN02')).toBeTruthy();
});

// Apostrophes of both shapes vanish, a dash turns into a blank, and an accent written as a
// separate combining character goes too.
test.each([
  ['O’Neill', 'ONEILL'],
  ["O'Neill", 'ONEILL'],
  ['Lee–Smith', 'LEE SMITH'],
  ['Garci\u0301a', 'GARCIA'],
])(
  'the trip of %s is asked for under the name of its ticket, and found again by a link',
  async (typed, lastName) => {
    const rename = (record: ReservationRecord) => ({ ...record, lastName });
    // The back end must know the new name before the modal asks for it.
    changeReservation('CKIN02', backend.world, rename);
    // The first round types both fields; the second gets them from the link and just presses the
    // button.
    for (const isLinked of [false, true]) {
      const { unmount } = renderScreen(<Modal {...(isLinked && { pnr: 'CKIN02', lastName: typed })} />);
      const code = await screen.findByLabelText('Reservation code or ticket number');
      if (!isLinked) {
        fireEvent.changeText(code, 'CKIN02');
        fireEvent.changeText(screen.getByLabelText('Last name'), typed);
      }
      fireEvent.press(screen.getByRole('button', { name: 'Find my trip' }));
      // Calls add up over the two rounds, hence 1 and then 2.
      await waitFor(() => expect(backend.calls('reservation')).toHaveLength(isLinked ? 2 : 1));
      await settle();
      unmount();
    }
    // The name travels percent-encoded in a header, so the blank in LEE SMITH has to be decoded
    // before comparing.
    const asked = backend
      .calls('reservation')
      .map(({ headers }) => decodeURIComponent(headers.lastname ?? ''));
    expect(asked).toEqual([lastName, lastName]);
    // One record after two searches: the second replaces the first instead of adding a duplicate.
    expect(readReservations().map((record) => record.lastName)).toEqual([lastName]);
  },
);

test.each([true, false])(
  'adding a trip records consent where the storefront wants that: %s',
  async (sendAddTripVars) => {
    changeStorefront({ sendAddTripVars }, backend.world);
    // Recording consent is made to fail, to show that the trip is stored regardless.
    backend.next('contactability', { status: 500 });
    renderScreen(<Modal />);
    fireEvent.changeText(await screen.findByLabelText('Reservation code or ticket number'), 'CKIN02');
    fireEvent.changeText(screen.getByLabelText('Last name'), 'Garcia');
    fireEvent.press(screen.getByRole('button', { name: 'Find my trip' }));
    await waitFor(() => expect(readReservations()).toHaveLength(1));
    await settle();
    // toMatchObject also compares the length of arrays, so the empty list proves that no consent
    // was sent.
    expect(backend.calls('contactability').map(({ body }) => body)).toMatchObject(
      sendAddTripVars ? [{ pasoIdentificador: 'AddTrip', pnr: 'CKIN02' }] : [],
    );
    // The traveller hears nothing of the failed request.
    expect(screen.queryByTestId('dialog')).toBeNull();
  },
);
