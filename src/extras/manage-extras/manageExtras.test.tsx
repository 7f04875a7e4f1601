/*
 * Renders the stack on sample trips and checks what a traveller reads in the sheet and where the
 * button leads. Each test goes through `open`, which needs the trip added and opened before the
 * screen renders.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { vendorLog } from '@/platform/vendorLog';
import { renderScreen } from '@/testing/render';
import { addTrip, openTrip } from '@/testing/trips';
import ManageExtrasStack from './ManageExtrasStack';

async function open(code: string): Promise<void> {
  await addTrip(code);
  openTrip(code);
  renderScreen(<ManageExtrasStack />);
}

// `findByText` fails on two matches as well as on none, so each text must appear exactly once.
test.each([
  ['XTRA19', 'Cross-border bridge', ['TJX – CUN', 'CUN – TJX', 'Ana Sofia Garcia', 'Luis Garcia']],
  ['XTRA16', 'Green flight', ['MEX – JFK', 'Lucia Garcia']],
  ['XTRA16', 'Travel insurance', ['Added for the whole trip.', 'Lucia Garcia']],
])('%s explains its %s', async (code, extra, texts) => {
  await open(code);
  fireEvent.press(await screen.findByText(extra));
  for (const text of texts) await screen.findByText(text);
});

test('without extras the website opens on the trip, whose key analytics does not learn', async () => {
  const opened = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  await open('BAGS15');
  await screen.findByText('No extras added');
  fireEvent.press(screen.getByRole('button', { name: 'Manage extras' }));
  // A function, so that each try of `waitFor` reads the log afresh.
  const clicks = () => JSON.stringify(vendorLog.all().filter(({ args }) => args.includes('outbound_click')));
  await waitFor(() => expect(clicks()).toContain('administra-tu-viaje'));
  expect(opened).toHaveBeenCalledWith(
    expect.stringContaining('administra-tu-viaje?last-name=GARCIA&pnr=BAGS15'),
  );
  // Comes after the wait, because an empty log would pass this check too.
  expect(clicks()).not.toContain('GARCIA');
});
