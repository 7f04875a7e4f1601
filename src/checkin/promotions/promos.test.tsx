/*
 * Checks which promotions are asked for, which are drawn and how a link opens. The component runs
 * against the test backend, whose recorded calls show whether the departure or the arrival was
 * asked about. The leg reaches it through the store, not as a prop.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { store } from '@/app/store/store';
import { setSelectedLegCode } from '@/reservation/store/reserveFlowSlice';
import { backend } from '@/testing/backend';
import { renderScreen } from '@/testing/render';
import { addTrip, openTrip } from '@/testing/trips';
import { CheckinReviewPromos } from './CheckinReviewPromos';

const SERVICE = 'confirmationPromosCKICMS';
/**
 * A question about a departure reads as its code, one about an arrival as "to" and the code, so
 * one list shows both kind and order.
 */
const asked = () =>
  backend.calls(SERVICE).map(({ query }) => query.routeDeparture ?? `to ${query.routeArrival}`);

async function show(): Promise<void> {
  const trip = await addTrip('CKIN02');
  openTrip('CKIN02');
  act(() => void store.dispatch(setSelectedLegCode(trip.legCollection[0]?.legCode ?? '')));
  renderScreen(<CheckinReviewPromos testID="promos" />);
}

test('the departure’s promotions greet the traveller, and a link is opened only after naming its host', async () => {
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  await show();
  expect(await screen.findByText(/^Have a good flight, Ana/)).toBeTruthy();
  fireEvent.press(screen.getByRole('button', { name: 'See the cars' }));
  // Checked together: the host is on screen while no link has been opened yet. Only the OK below
  // lets it through.
  expect([screen.getByText(/pages\.localhost/), open.mock.calls]).toEqual([expect.anything(), []]);
  fireEvent.press(screen.getByRole('button', { name: 'OK' }));
  expect([open.mock.calls.length, asked()]).toEqual([1, ['MEX']]);
});

// Only an empty list leads on to the arrival, whose promotions are then shown. A failure, or a
// list with nothing drawable, ends the search at the departure.
test.each([
  ['an empty list', { body: [] }, ['MEX', 'to CUN'], true],
  ['a failure', { status: 500 }, ['MEX'], false],
  ['only an unknown kind', { body: [{ cardType: 'video' }] }, ['MEX'], false],
])('the departure answers %s', async (_name, fault, questions, isShown) => {
  backend.next(SERVICE, fault);
  await show();
  await waitFor(() =>
    expect([asked(), screen.queryByTestId('promos') !== null]).toEqual([questions, isShown]),
  );
});
