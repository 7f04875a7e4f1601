/*
 * Drives the upgrade and standby lists from the link on a trip to the rows on screen, with a
 * scripted backend in place of the airline. Most tests open a trip, press the link and then count
 * requests or look for texts, so the steps depend on their order: the trip must be added and
 * opened before anything is rendered. The cases turn on one distinction, that an answer with
 * nobody in it differs from no answer at all.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { store } from '@/app/store/store';
import { ScrollViewWithRefreshing } from '@/design-system/components/refresh/ScrollViewWithRefreshing';
import { readReservation } from '@/reservation/data/reservationCache';
import { backend } from '@/testing/backend';
import { underEachFault } from '@/testing/faults';
import { settle } from '@/testing/lifecycle';
import { renderScreen } from '@/testing/render';
import { addTrip, openTrip } from '@/testing/trips';
import { selectedSegmentUpgrade } from '../store/standbyUpgradeSlice';
import { ReravoZozUpgradeButtons } from './ReravoZozUpgradeButtons';
import StandbyUpgradeListView from './StandbyUpgradeListView';
import { UpgradeList } from './UpgradeList';

const LINK = 'Upgrade and standby lists';
const FAILED = 'We couldn’t load this page';
const NOBODY = 'Nobody is on this list';

/**
 * The last name is fixed, so the trip must be stored under GARCIA; otherwise the leg code falls
 * back to the empty text.
 */
async function showLink(pnr: string) {
  await addTrip(pnr);
  openTrip(pnr);
  const legCode = readReservation({ pnr, lastName: 'GARCIA' })?.bookedLegCollection[0]?.legCode ?? '';
  return renderScreen(<ReravoZozUpgradeButtons legCode={legCode} screenName="CheckinReview" />, {
    screens: { STAND_BY_UPGRADE_LIST: StandbyUpgradeListView },
  });
}

async function openLists(pnr: string) {
  const shown = await showLink(pnr);
  fireEvent.press(screen.getByText(LINK));
  return shown;
}

/**
 * Calls the handler of the scroll view directly instead of imitating the gesture. The lookup
 * throws unless exactly one such view is mounted.
 */
const pull = () => act(() => screen.UNSAFE_getByType(ScrollViewWithRefreshing).props.onRefresh());
/**
 * Counts in a fixed order, upgrade first and standby second, which the expected pairs below rely
 * on.
 */
const requests = () => ['upgradeList', 'standByList'].map((service) => backend.calls(service).length);

test('the list is ordered by position, and only the reservation’s own passengers keep their names', () => {
  const list = new UpgradeList({
    passengers: [
      { firstName: 'maria', lastName: 'Li', newPosition: 3 },
      { firstName: ' maria ', lastName: 'LOPEZ', newPosition: 1, seat: '2A' },
      { firstName: 'juan', lastName: 'garcia', newPosition: 2, seat: '' },
    ],
    passengersReservation: [{ firstName: 'Maria', lastName: 'lopez' }],
    cabinInfoList: [
      { cabin: 'Y', authorized: 150, available: 3 },
      { cabin: 'J', authorized: '9', available: 4 },
    ],
  });
  // Positions 1, 2, 3 give Lopez, Garcia, Li, whatever the order of the input. Lopez matches the
  // reservation despite the spaces and the capitals; the others shrink to an initial and at most
  // three letters, and an empty or absent seat becomes NA.
  expect(list.getPassengersUpgrade().map(Object.values)).toEqual([
    [' maria ', true, 'LOPEZ', '2A', true],
    ['J', false, 'GAR', 'NA', false],
    ['M', false, 'LI', 'NA', false],
  ]);
  expect([list.getSeatsAssigned(), list.getPassengersUpgradeAssigned().length]).toEqual([5, 1]);
});

test('a trip with nobody on a list has no link', async () => {
  await showLink('CKIN02');
  expect(screen.queryByText(LINK)).toBeNull();
});

test('a refresh asks for the list in view alone, and a failed one keeps its rows', async () => {
  await openLists('GRUP26');
  await screen.findByText('Ana Sofia Garcia');
  expect(screen.getByText('LOP/J')).toBeTruthy();

  // Must be set before the pull, which takes this failure; the retry further down then succeeds.
  backend.next('upgradeList', { status: 500 });
  await pull();
  await screen.findByText('We couldn’t update this information');
  expect(await screen.findByText('Ana Sofia Garcia')).toBeTruthy();
  fireEvent.press(screen.getByText('Try again'));
  await screen.findByText('Up to date');
  // Three upgrade requests: the opening, the failed pull and the retry. The standby list was asked
  // for once, at the opening, although its tab was not in view.
  expect(requests()).toEqual([3, 1]);

  fireEvent.press(screen.getByText('Standby list'));
  await screen.findByText(NOBODY);
  await pull();
  expect(requests()).toEqual([3, 2]);
});

test('a flight with a stop has lists for each part, and the picker does not outlive the screen', async () => {
  const { navigation } = await openLists('HIDD08');
  await screen.findByText(/stops in/);
  fireEvent.press(screen.getByText('MEX – HMO'));
  fireEvent.press(await screen.findByText('HMO to TIJ'));
  await screen.findByText('Flight 2 of 2');
  await screen.findByText('Diego Garcia');
  // Choosing another flight changes the query key, so the second part is fetched by itself, with
  // its own departure airport.
  expect(backend.calls('upgradeList').map(({ query }) => query.departureAirport)).toEqual(['MEX', 'HMO']);

  // Opens the picker again and leaves it open, so that only leaving the screen can close it.
  fireEvent.press(screen.getByText('HMO – TIJ'));
  act(() => navigation.goBack());
  expect(store.getState().standbyUpgradeSlice.isOpenModalSegmentUpgrade).toBe(false);
});

underEachFault(
  'a list that did not come is not an empty one',
  { service: 'upgradeList' },
  async ({ mend, strike }) => {
    // The fault has to be in place before the screen mounts, since mounting sends the request.
    strike();
    await openLists('GRUP26');
    await screen.findByText(FAILED);
    fireEvent.press(screen.getByText('Standby list'));
    await screen.findByText(NOBODY);
    fireEvent.press(screen.getByText('Upgrade list'));
    mend();
    fireEvent.press(await screen.findByText('Try again'));
    await screen.findByText('Ana Sofia Garcia');
  },
);

test('the list of a flight which the leg does not have is not an empty one either', async () => {
  await openLists('GRUP26');
  await settle();
  // An unknown flight yields no request input, so the query stays disabled under a new key without
  // data, and the screen reports a failure.
  act(() => void store.dispatch(selectedSegmentUpgrade('NO_SUCH_FLIGHT')));
  await screen.findByText(FAILED);
});
