/*
 * Renders the travel hub's stack and checks what a traveller sees and what ends up in the store
 * and the reservation cache. Most cases first put a trip on the device or prepare the fake
 * backend's answer, then name the open trip with openTrip, and only then render, because the
 * screen takes its trip from shared state. Links and confirmations instead hand theirs over
 * through the route params. The closing cases render the rental car offer by itself, outside the
 * stack.
 */
import type { FixtureCode } from '@backend/fixtures/trips';
import { buildReservation } from '@backend/fixtures/trips';
import { changeReservation } from '@backend/reservations/reservations';
import type { InitialState } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { queryClient } from '@/core/cache/queryClient';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { provideModalContents } from '@/core/navigation/modalContents';
import { RootStackScreens } from '@/core/navigation/routes';
import { readState } from '@/core/store/access';
import { removeTripFromDevice } from '@/reservation/data/removing/removeTrips';
import { readReservation, storeReservation } from '@/reservation/data/reservationCache';
import { backend } from '@/testing/backend';
import { renderScreen } from '@/testing/render';
import { addTrip, openTrip } from '@/testing/trips';
import type { TripParams } from '../routes';
import { HertzOfferBannerComponent } from './offers/HertzOfferBannerComponent';
import { useHertzInfo } from './offers/useHertzOfferBannerController';
import ReravoZozStack from './ReravoZozStack';

const { BOTTOM_TABS, MODAL, TRAVEL_HUB_STACK } = RootStackScreens;

const DAY = 24 * 60 * 60_000;

const Tabs = () => <Text>The tabs</Text>;

/** The trip's stack over the tabs, opened as a caller or a link does it. */
function open(params?: TripParams['TripDetail']) {
  // Index 1 puts the trip on top with the tabs beneath it, so that closing the trip has somewhere
  // to land.
  const trip = { routes: [{ name: 'TripDetail', params }] };
  const state: InitialState = {
    index: 1,
    routes: [{ name: BOTTOM_TABS }, { name: TRAVEL_HUB_STACK, state: trip }],
  };
  const screens = { [BOTTOM_TABS]: Tabs };
  return renderScreen(<ReravoZozStack />, { route: TRAVEL_HUB_STACK, initialState: state, screens })
    .navigation;
}

/** Puts a trip on the device as it was booked so many days earlier. */
const hold = (code: FixtureCode, daysAgo = 0): Promise<void> =>
  storeReservation({
    ...buildReservation(code, Date.now() - daysAgo * DAY),
    lastUpdated: new Date().toISOString(),
  });

const selectedTab = () => screen.getByRole('tab', { selected: true });

// One fixture serves all three rows, aged by its booking time: at 0 days both legs lie ahead, at
// 12 the way out is flown and the return counts, at 40 both are flown and the return stays on
// show.
test.each([
  ['all legs ahead', 0, 'Departure', 'ZQ 646', 'MEX to LAX'],
  ['on the way home', 12, 'Return', 'ZQ 679, ZQ 229', 'LAX to MEX'],
  ['over', 40, 'Return', 'ZQ 679, ZQ 229', 'LAX to MEX'],
])(
  'a round trip that is %s shows the leg that counts, and any other when asked',
  async (_, days, tab, flights, title) => {
    await hold('RTOK01', days);
    openTrip('RTOK01');
    open();
    expect(await screen.findByText(title)).toBeTruthy();
    expect(selectedTab()).toHaveTextContent(tab);
    expect(screen.getByText(new RegExp(`^${flights}`))).toBeTruthy();

    // getByRole throws on more than one match, so this press also proves that there are exactly
    // two tabs.
    fireEvent.press(screen.getByRole('tab', { selected: false }));
    expect(selectedTab()).not.toHaveTextContent(tab);
    expect(screen.queryByText(new RegExp(`^${flights}`))).toBeNull();
  },
);

test('a link shows its own trip, which the app need not hold, and not the one that was open before', async () => {
  await hold('CKIN02');
  openTrip('CKIN02');
  open({ pnr: 'AGEN07', lastName: 'García' });
  // Checked right after the render, while the link is still being resolved: CKIN02 is the open
  // trip in the store until then and must not flash up.
  expect(screen.queryByText('MEX to CUN')).toBeNull();
  expect(await screen.findByText('MEX to MID')).toBeTruthy();
  // The link said AGEN07 and García, but the trip is cached under the airline's own code and
  // spelling.
  expect(readReservation({ lastName: 'GARCIA', pnr: 'XYZ789' })).toMatchObject({ reservationCode: 'XYZ789' });
});

test('a link to a trip that nobody finds leads to the list of trips, and says why', async () => {
  open({ pnr: 'NOPE99', lastName: 'GARCIA' });
  await screen.findByText('We can’t find this trip');
  // The step to the list hangs on closing the alert, so the tabs come into view only after this
  // press.
  fireEvent.press(screen.getByText('Close'));
  expect(await screen.findByText('The tabs')).toBeVisible();
});

test.each([
  ['lacks an e-mail address', [], MODAL],
  ['is complete', ['ana@example.com'], 'TripDetail'],
])('the contact form that a confirmation asks for, when the contact %s', async (_name, emails, route) => {
  // These are the params a confirmation passes along; the same object is later compared with the
  // params of the modal.
  const form = { type: 'CONTACT_INFORMATION_FORM', reservationCode: 'CKIN02' } as const;
  // The screen ignores a requested modal that has no registered content, so an empty component is
  // registered for it.
  provideModalContents({
    [form.type]: { title: 'TH_CONTACT_TITLE', load: async () => ({ default: () => null }) },
  });
  // The form is asked for only when the storefront switches it on, so the answer is put into the
  // query cache beforehand.
  queryClient.setQueryData(['storefront', 'en'], { showMissingContactInfoModal: true });
  // The backend's record has to change before addTrip fetches it. Phones stay as they are, so the
  // e-mail address alone decides between the two rows.
  changeReservation('CKIN02', backend.world, (record) => ({
    ...record,
    passengers: record.passengers.map((each) => ({
      ...each,
      passengerInfo: { ...each.passengerInfo, emails },
    })),
  }));
  await addTrip('CKIN02');
  openTrip('CKIN02');
  const ref = open(form);
  // The screen clears the requested type whether or not it opens the form. Waiting for that shows
  // that the decision has been made, so the second row can't pass merely by looking too early.
  await waitFor(() =>
    expect(ref.getCurrentRoute()?.params).toMatchObject(route === MODAL ? form : { type: undefined }),
  );
  expect(ref.getCurrentRoute()?.name).toBe(route);
  if (route !== MODAL) return;
  // With the type cleared from the trip's params, coming back must not open the form a second
  // time.
  await act(async () => ref.goBack());
  expect(ref.getCurrentRoute()).toMatchObject({ name: 'TripDetail' });
});

test('a trip without flights says so, is marked in the list, and leads back to it', async () => {
  await hold('BROK14');
  openTrip('BROK14');
  open();
  expect(await screen.findByText('We can’t show your flights')).toBeTruthy();
  // The mark sits on the cached reservation, so it outlasts this screen.
  expect(readReservation({ lastName: 'GARCIA', pnr: 'BROK14' })).toMatchObject({ hasErrorItinerary: true });
  fireEvent.press(screen.getByText('Close'));
  expect(await screen.findByText('The tabs')).toBeVisible();
});

test('a trip that can’t be had can be tried again', async () => {
  // The first load and the first retry fail, and the second retry succeeds, which makes the three
  // calls counted at the end.
  backend.next('reservation', { status: 500, times: 2 });
  openTrip('CKIN02');
  open();
  fireEvent.press(await screen.findByText('Try again'));
  // Without this wait the next press could hit the button left from the first failure instead of
  // the one for the second.
  await waitFor(() => expect(backend.calls('reservation')).toHaveLength(2));
  fireEvent.press(await screen.findByText('Try again'));
  expect(await screen.findByText('MEX to CUN')).toBeTruthy();
  expect(backend.calls('reservation')).toHaveLength(3);
});

test('a trip that another window has removed is not looked for, is shown again once it is back, and the list is at hand', async () => {
  await hold('CKIN02');
  openTrip('CKIN02');
  open();
  await screen.findByText('MEX to CUN');
  await act(() => removeTripFromDevice('CKIN02'));
  // A removed trip counts as gone, not as missing, so there is nothing to retry.
  expect(screen.queryByText('Try again')).toBeNull();
  await screen.findByText('See my trips');
  // As a new login brings it.
  await act(() => hold('CKIN02'));
  // Nothing calls openTrip again here: the screen remembers the last open trip and reopens it when
  // its record is back in the cache.
  await screen.findByText('MEX to CUN');
  await act(() => removeTripFromDevice('CKIN02'));
  fireEvent.press(await screen.findByText('See my trips'));
  expect(await screen.findByText('The tabs')).toBeVisible();
});

test('a traveller is opened for the leg on show, and the cart of the trip outlives the visit', async () => {
  await hold('RTOK01');
  openTrip('RTOK01');
  open();
  fireEvent.press(await screen.findByText('Return'));
  fireEvent.press(screen.getByText('Luis Garcia'));
  // The leg is stored before the traveller's screen opens. It starts with LAX_MEX because the
  // Return tab was pressed first; otherwise the way out would be stored.
  expect(readState().reserveFlow.currentLegCode).toMatch(/^LAX_MEX/);
  expect(await screen.findByText('Travel details')).toBeTruthy();

  const cart = readState().cartSlice.RTOK01;
  expect(cart?.passengers.map(({ firstName, seats }) => [firstName, seats])).toEqual([
    ['ANA SOFIA', []],
    ['LUIS', []],
    ['EMILIA', []],
  ]);
  screen.unmount();
  open();
  await screen.findByText('Luis Garcia');
  // toBe compares identity, so a second visit that built an equal but new cart would fail here.
  expect(readState().cartSlice.RTOK01).toBe(cart);
});

/**
 * The word Answered appears once the rental data is in, so that a banner left out on purpose can
 * be told from one still waiting.
 */
function CarOffer() {
  useStorefront(true);
  const { hertzInfo } = useHertzInfo();
  return (
    <>
      {hertzInfo.length > 0 && <Text>Answered</Text>}
      <HertzOfferBannerComponent />
    </>
  );
}

test.each<[string, FixtureCode, object, boolean, boolean]>([
  ['a trip at home has it with its price', 'CKIN02', {}, true, true],
  ['a trip abroad has it without', 'RTOK01', {}, true, false],
  ['one without a title is not shown', 'CKIN02', { title: ' ' }, false, false],
  ['nor is one without a price', 'CKIN02', { priceDom: 0 }, false, false],
])('the offer of a rental car: %s', async (_, code, change, isShown, hasPrice) => {
  // The description carries markup on purpose: the banner is expected to show it as plain words,
  // "At your gate".
  const offer = { title: 'A car', description: 'At <b>your</b> gate', image: '/cms/car.svg', priceDom: 450 };
  // The row's change is spread last and wins, so { priceDom: 0 } replaces the 450 and leaves the
  // rest of the offer intact.
  backend.next('carRental', { body: [{ ...offer, ...change }] });
  await hold(code);
  openTrip(code);
  renderScreen(<CarOffer />);
  await screen.findByText('Answered');
  expect(screen.queryByText('At your gate') !== null).toBe(isShown);
  expect(screen.queryByText('$ 450 MXN') !== null).toBe(hasPrice);
});
