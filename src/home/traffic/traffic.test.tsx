/*
 * Plays the whole course of the traffic experiment against fakes for the flag, the position and
 * the road estimate. The first notification must come by itself, then the sheet, and a press on
 * its button must replace that notification and send one hit.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import * as Location from 'expo-location';
import { provideRoads } from '@/platform/roads';
import { vendorLog } from '@/platform/vendorLog';
import { installVendor } from '@/platform/vendors';
import { whenStopped } from '@/testing/lifecycle';
import { phone } from '@/testing/notifications';
import { renderScreen } from '@/testing/render';
import { addTrip } from '@/testing/trips';
import TrackLocation from './TrackLocation';

const EN = { headerNotification: 'Traffic:', titleNotification: 'Leave', titleNotification1: 'now' };

/**
 * Title and body of all that is scheduled, so a second entry beside the first would fail the
 * comparison too.
 */
const words = () => [...phone.scheduled.values()].map(({ content }) => [content?.title, content?.body]);

test('the traffic is told once for a leg, and again in an hour if the traveler wants that', async () => {
  whenStopped(async () => provideRoads());
  const restore = installVendor('experiments', { getFlag: <Value,>() => ({ apiKey: 'key', EN }) as Value });
  whenStopped(async () => restore());
  jest.mocked(Location.getForegroundPermissionsAsync).mockResolvedValue({ status: 'granted' } as never);
  const coords = { latitude: 19.4, longitude: -99.1 };
  jest.mocked(Location.getCurrentPositionAsync).mockResolvedValue({ coords } as never);
  jest.mocked(Location.reverseGeocodeAsync).mockResolvedValue([]);
  const asked = jest.fn(async () => '50 min');
  // Must be in place before the render: the hook gives up without an estimator, and its effect
  // runs again only when `isTime` changes.
  provideRoads(asked);

  // The leg has to leave in 60 to 360 minutes, or the hook stays silent. It also remembers told
  // legs in the module, so another test here would need another leg.
  await addTrip('SOON18');
  renderScreen(<TrackLocation />);
  await waitFor(() => expect(words()).toEqual([['Traffic: 50 min 🚦🔴', 'Leavenow']]));
  expect(asked).toHaveBeenCalledWith(expect.objectContaining(coords), 'key');
  // The sheet opens 2000 ms after the notification is handed over, hence the longer timeout.
  const remind = await screen.findByRole('button', { name: 'Remind me in an hour' }, { timeout: 5000 });
  await act(async () => fireEvent.press(remind));
  // Under the same id, so that the reminder replaces a first word that has not shown yet.
  await waitFor(() => expect(words()).toEqual([['Traffic: 50 min 🚦🔴', 'Leave now']]));
  expect(vendorLog.of('experiments', 'sendHit').map(({ args }) => args[0])).toEqual([
    expect.objectContaining({ action: 'CTA-REMINDER-EVENT' }),
  ]);
});
