/*
 * Checks that the upgrade row and the list card act for their own trip and not for the one opened
 * last. Where a test alters a booking, it does so before adding the trip; then it renders and
 * reads the backend's calls, the store, the route or the visible text.
 */
import { changeReservation } from '@backend/reservations/reservations';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { store } from '@/app/store/store';
import { queryClient } from '@/core/cache/queryClient';
import { readReservation } from '@/reservation/data/reservationCache';
import { backend } from '@/testing/backend';
import { settle } from '@/testing/lifecycle';
import { press } from '@/testing/press';
import { renderScreen } from '@/testing/render';
import { addTrip, openTrip } from '@/testing/trips';
import ReravoZozStack from '@/trips/travel-hub/ReravoZozStack';
import Upgrade from './Upgrade';
import { UpgradeStandbyCard } from './UpgradeStandbyCard';

const IN_APP = { showUpgradeBannerInApp: true };
/**
 * Whether this question appears after the press tells the way to the website from the way inside
 * the app.
 */
const LEAVES = 'Continue on our website?';

/** The nearest trip has a paid bag and open check-in; another one was opened last. */
async function visitHome(switches: object): Promise<void> {
  // CKIN02 is the nearest and SEAT24 the current one, so code that read the current trip would ask
  // for an offer on the wrong booking.
  await addTrip('CKIN02');
  await addTrip('SEAT24');
  openTrip('SEAT24');
  // The switches go into the query cache before the render, so the component finds them there from
  // the start.
  queryClient.setQueryData(['storefront', 'en'], switches);
  renderScreen(<Upgrade />);
}

// The last two rows leave the in-app switch on and add one that matches the paid bag or the open
// check-in of CKIN02, which turns the way to the web.
test.each<[string, object, 'app' | 'web' | 'none']>([
  ['sold in the app', IN_APP, 'app'],
  ['sold on the website', { showUpgradeBannerInWeb: true }, 'web'],
  ['sold nowhere', {}, 'none'],
  ['with extras only on the website', { ...IN_APP, upgradeReservasConAncillaries: true }, 'web'],
  ['with open check-in only on the website', { ...IN_APP, upgradeVentanaCKI: true }, 'web'],
])('an upgrade %s', async (_title, switches, way) => {
  await visitHome(switches);
  // The offer is asked for in each of these cases, even without any switch; the switches decide
  // what is shown.
  await waitFor(() => expect(backend.calls('upgradeOffer')).toHaveLength(1));
  expect(backend.calls('upgradeOffer')[0]?.body).toMatchObject({ reservationCode: 'CKIN02' });
  if (way === 'none') {
    expect(screen.queryByTestId('upgradeOffer')).toBeNull();
    return;
  }
  fireEvent.press(await screen.findByTestId('upgradeOffer'));
  screen.getByText('From $1,740 MXN per passenger · MEX – CUN');
  expect(screen.queryByText(LEAVES) !== null).toBe(way === 'web');
  // Only the way inside the app makes CKIN02 the current booking; on the way to the web the store
  // stays at SEAT24.
  expect(store.getState().reserveFlow.currentPnrCode).toBe(way === 'app' ? 'CKIN02' : 'SEAT24');
});

test('no upgrade is offered where it would take seats that can’t be chosen anew', async () => {
  changeReservation('CKIN02', backend.world, (record) => ({ ...record, isMultipleTickets: true }));
  await visitHome({ ...IN_APP, showMultiplesTickets: true });
  // There is nothing on the screen to wait for, and without settling an empty list of calls could
  // just mean that the request had not gone out yet.
  await settle();
  expect(backend.calls('upgradeOffer')).toEqual([]);
  expect(screen.queryByTestId('upgradeOffer')).toBeNull();
});

test.each([
  [0, 'Summit on your way back'],
  [1, 'Summit on your way to MEX'],
])(
  'the card of one flight on the way calls no other city a destination (without %i legs)',
  async (left, title) => {
    // `slice(left)` drops legs from the front: 0 keeps the booking whole, 1 takes away its first
    // leg. The title changes with that, while the route is MTY – MEX both times.
    changeReservation('SEAT24', backend.world, ({ bookedLegCollection, ...record }) => ({
      ...record,
      bookedLegCollection: bookedLegCollection.slice(left),
    }));
    await addTrip('SEAT24');
    queryClient.setQueryData(['storefront', 'en'], IN_APP);
    renderScreen(<Upgrade />);
    await screen.findByText(title);
    // The `$` makes sure that no further city follows MEX.
    screen.getByText(/· MTY – MEX$/);
  },
);

test('the lists are those of the trip that the card names', async () => {
  await addTrip('HIDD08');
  await addTrip('CKIN02');
  // Another trip is opened last, so the store can hold HIDD08 only if the press has put it there.
  openTrip('CKIN02');
  const { bookedLegCollection = [] } = readReservation({ pnr: 'HIDD08', lastName: 'GARCIA' }) ?? {};
  const legCode = bookedLegCollection[0]?.legCode ?? '';
  const { navigation } = renderScreen(
    <UpgradeStandbyCard lastName="GARCIA" reservationCode="HIDD08" legCode={legCode} />,
  );
  fireEvent.press(screen.getByRole('button', { name: 'See the upgrade list' }));
  expect(store.getState().reserveFlow).toMatchObject({ currentPnrCode: 'HIDD08', currentLegCode: legCode });
  expect(navigation.getCurrentRoute()).toMatchObject({ name: 'TRAVEL_HUB_STACK' });
});

test('between two flights the standby list is that of the one to come', async () => {
  changeReservation('CONX21', backend.world, (record) => ({ ...record, isStandBy: true }));
  await addTrip('CONX21');
  openTrip('CONX21');
  const legCode = readReservation({ pnr: 'CONX21', lastName: 'GARCIA' })?.bookedLegCollection[0]?.legCode;
  // The real stack is mounted under the route, so the test can follow the press up to the list and
  // read there which flight it names.
  renderScreen(<UpgradeStandbyCard lastName="GARCIA" reservationCode="CONX21" legCode={legCode ?? ''} />, {
    screens: { TRAVEL_HUB_STACK: ReravoZozStack },
  });
  await press('See the standby list');
  await screen.findByText('MEX – CUN');
  expect(screen.getByRole('tab', { name: 'Standby list', selected: true })).toBeOnTheScreen();
});
