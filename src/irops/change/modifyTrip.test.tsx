/*
 * Checks that a press on the departure field of a trip being changed opens an airport search that
 * starts with airports near the stored location.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { modalContents } from '@/app/modals/contents';
import { store } from '@/app/store/store';
import { updateLocation } from '@/core/cms/location/appSettingsSlice';
import { provideModalContents } from '@/core/navigation/modalContents';
import { ModalWrapper } from '@/design-system/components/screens/ModalWrapper';
import { backend } from '@/testing/backend';
import { renderScreen } from '@/testing/render';
import { addTrip, openTrip } from '@/testing/trips';
import { ModifyTrip } from './ModifyTrip';

test('the airports of a changed trip begin with those around the traveler', async () => {
  const lastGeolocation = { countryCode: 'MX', latitude: '20.68', longitude: '-103.35' };
  store.dispatch(updateLocation({ lastGeolocation, lastPermissions: 'ACCEPTED' }));
  // Queued ahead of the press, as the search asks for nearby airports once it opens.
  backend.next('nearAirports', { body: ['GDL', 'PVR'] });
  provideModalContents(modalContents);
  await addTrip('VOLU17');
  openTrip('VOLU17');
  renderScreen(<ModifyTrip />, { screens: { FullModal: ModalWrapper } });
  // Both ways of the trip have a field with this label; the first belongs to the way out.
  const [from] = await screen.findAllByLabelText('Departure');
  await act(async () => {
    if (from) fireEvent(from, 'pressIn');
  });
  await screen.findByText('Near you');
  // getByText throws when nothing matches, so this line is a check too.
  screen.getByText(/Guadalajara/);
});
