import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { store } from '@/app/store/store';
import { useAirports } from '@/core/cms/airports/useAirports';
import { updateLocation } from '@/core/cms/location/appSettingsSlice';
import { backend } from '@/testing/backend';
import { renderScreen } from '@/testing/render';
import { addTrip, openTrip } from '@/testing/trips';
import { ModifyTrip } from './ModifyTrip';

function Form() {
  useAirports({ automaticFetch: true });
  return <ModifyTrip />;
}

test('the airports of a changed trip begin with those around the traveler', async () => {
  const lastGeolocation = { countryCode: 'MX', latitude: '20.68', longitude: '-103.35' };
  store.dispatch(updateLocation({ lastGeolocation, lastPermissions: 'ACCEPTED' }));
  backend.next('nearAirports', { body: ['GDL', 'PVR'] });
  await addTrip('VOLU17');
  openTrip('VOLU17');
  const { navigation } = renderScreen(<Form />);
  await waitFor(() => expect(backend.calls('nearAirports')).toHaveLength(1));
  const [from] = await screen.findAllByLabelText('Departure');
  await act(async () => {
    if (from) fireEvent(from, 'pressIn');
  });
  expect(navigation.getCurrentRoute()?.params).toMatchObject({ nearAirportsData: ['GDL', 'PVR'] });
});
