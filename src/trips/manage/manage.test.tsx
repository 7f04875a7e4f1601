/*
 * Runs the tiles for managing a trip, and the links that lead to them, against a test backend.
 * Each test opens a trip by its code, renders the tiles and lets the asynchronous answers arrive
 * before it judges them. A trip that has to differ is changed in `backend.world` before it is
 * opened. What a press or a link has opened is read from the current route. The refund timing test
 * puts in its own eligibility check and fake timers, while the link tests reach the link state
 * through the module variable `links`.
 */
import { changeTrip } from '@backend/control';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useEffect } from 'react';
import { checkInElsewhere } from '@/checkin/testing';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { useDeepLinkState } from '@/core/navigation/DeepLinksProvider';
import type { TripLink } from '@/core/navigation/deepLinks';
import { IropsDisclaimer } from '@/irops/banner/IropsDisclaimer';
import { PaxOffLoadModalProvider } from '@/irops/shell/check-in/PaxOffLoadModal';
import { vendorLog } from '@/platform/vendorLog';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { backend } from '@/testing/backend';
import { settle } from '@/testing/lifecycle';
import { ANA, logIn } from '@/testing/member';
import { renderScreen } from '@/testing/render';
import { addTrip, openTrip } from '@/testing/trips';
import { ManageTripButton } from './ManageTripButton';
import { ReravoZozSliderButtonsComponents } from './ReravoZozSliderButtonsComponents';
import type { Eligibility, RefundsEligibility } from './useManageTiles';
import { useManageTiles } from './useManageTiles';

function Tiles() {
  useStorefront(true);
  return <ReravoZozSliderButtonsComponents screen="ReravoZoz" isCommercial={false} />;
}

/**
 * Keeps the order on screen, so comparing with `toEqual` checks the order of the tiles too.
 * `getAllByRole` throws while there is no button yet, which `waitFor` takes as a reason to try
 * again.
 */
const enabled = () =>
  screen
    .getAllByRole('button')
    .filter((tile) => tile.props.accessibilityState?.disabled !== true)
    .map((tile) => tile.props.testID);

// DELX13 lacks the change because a delay disables it, and MULT09 lacks seats and bags because
// several tickets do. For CANC04 the `closed` part overrides each tile except the refund, which
// doesn't spread it. HOLD03 has no refund tile at all, as the hook leaves it out for a trip on
// hold.
test.each([
  [
    'CKIN02',
    ['manage_seats', 'manage_bags', 'manage_extras', 'manage_special', 'manage_modify', 'manage_refund'],
  ],
  ['DELX13', ['manage_seats', 'manage_bags', 'manage_extras', 'manage_special', 'manage_refund']],
  // There is no flight to choose anything for.
  ['CANC04', ['manage_refund']],
  ['MULT09', ['manage_extras', 'manage_special', 'manage_modify', 'manage_refund']],
  // A flight of the only leg has left.
  ['CONX21', ['manage_seats', 'manage_bags', 'manage_extras', 'manage_special', 'manage_refund']],
  // Nothing was paid that could be refunded.
  ['HOLD03', ['manage_seats', 'manage_bags', 'manage_extras', 'manage_special', 'manage_modify']],
])('%s can be managed through %p', async (code, tiles) => {
  openTrip(code);
  renderScreen(<Tiles />);
  await waitFor(() => expect(enabled()).toEqual(tiles));
});

// For DELX13 `whyNoChange` points to the notice, since the delay is known and nothing refuses the
// change. CANC04 and FLYN22 get the reason in `closed`, which is spread last and so replaces that
// of the tile.
test.each([
  ['CONX21', 'Your trip has begun, so it can’t be changed in the app.'],
  ['DELX13', 'Changes start with the notice at the top of your trip.'],
  ['CANC04', /^What’s grayed out opens once you have a new flight/],
  ['CITY15', 'Multi-city trips can’t be changed in the app.'],
  // It should have left an hour ago, and never did.
  ['FLYN22', /^What’s grayed out opens once you have a new flight/],
])('%s says why it cannot be changed', async (code, reason) => {
  // Has to come before the trip is opened, so that the screen starts with the flight already
  // cancelled.
  if (code === 'FLYN22') changeTrip({ code, flight: 1, isCancelled: true }, backend.world);
  openTrip(code);
  renderScreen(<Tiles />);
  const change = await screen.findByText('Change trip');
  // The title can be there while the checks are still out. Settling first makes the press meet the
  // tile in its final state.
  await settle();
  fireEvent.press(change);
  await screen.findByText(reason);
});

// A cancelled flight would make `whyNoChange` answer TH_MANAGE_CHANGE_ABOVE. It stays silent here
// because `useElegibilityIrops` gives a refusal, which the notice already shows.
test('a notice that refuses a change is not named as its beginning', async () => {
  changeTrip({ code: 'HOLD03', flight: 1, isCancelled: true }, backend.world);
  openTrip('HOLD03');
  renderScreen(
    <PaxOffLoadModalProvider>
      <IropsDisclaimer lastName="GARCIA" reservationCode="HOLD03" screen="ReravoZoz" />
      <Tiles />
    </PaxOffLoadModalProvider>,
  );
  await screen.findByText(/^This trip isn’t paid yet, so it can’t be changed/);
  await screen.findByText('Change trip');
  // The next line looks only once, so an answer still on its way would let it pass too early.
  await settle();
  expect(screen.queryByText(/^Changes start with the notice/)).toBeNull();
});

test('a tile opens its flow, and reports the press', async () => {
  openTrip('DELX13');
  const { navigation } = renderScreen(<Tiles />);
  await waitFor(() => expect(enabled()).toContain('manage_seats'));
  fireEvent.press(screen.getByText('Extras'));
  await waitFor(() =>
    expect(navigation.getCurrentRoute()?.params).toMatchObject({ screen: 'MANAGE_EXTRAS_STACK' }),
  );
  // The label is the copy id, not the text on the tile. Extras opens without a check, so
  // `trackMetrics` gets no answer and the eligibility is reported as '-'.
  await waitFor(() =>
    expect(vendorLog.of('monitoring', 'recordCustomEvent').map(({ args }) => args)).toContainEqual([
      'pressButton',
      'pressButtonIrops',
      expect.objectContaining({
        buttonLabel: 'TH_RERAVOZOZ_MANAGE_EXTRAS',
        iropsType: 'operational',
        isDelayed: 'true',
        isEligibleToRefund: '-',
        reservationCode: 'DELX13',
      }),
    ]),
  );
});

/** The refund tile with a check that answers as told. */
function Refund({ isEligible }: { isEligible: boolean | 'broken' }) {
  useStorefront(true);
  const { currentFlight } = useFlightDetail();
  // Being logged in with the national currency is what gives the check a flow to open. With false,
  // `flow` would be undefined and no row of the table below could open anything.
  const refunds: RefundsEligibility = {
    isRefundable: async (): Promise<Eligibility> => {
      // `validateEligibility` turns the rejection into undefined and returns before it reports or
      // opens anything.
      if (isEligible === 'broken') throw new Error('No answer');
      return { isEligible };
    },
    isValidatingRefund: false,
    isLoggedInAndIsNationalCurrency: true,
  };
  // Read only by the tile for changes, so these values don't touch the refund.
  const changes = {
    validateVoluntaryChangesEligibility: async () => ({ isEligible: false }),
    disableEligibilityRefetch: false,
    isValidatingEligibility: false,
  };
  const { refund } = useManageTiles(currentFlight, {}, changes, refunds);
  // The tile is missing until the storefront shows it, and the code until there is a trip.
  // Rendering nothing makes `findByText` wait for both.
  if (!refund || !currentFlight.reservationCode) return null;
  return <ManageTripButton {...refund} redirectToFlow={refund.onPress} />;
}

// The columns are the answer of the check, the trip opened shortly before the time is up, and
// whether the refund opens in the end.
test.each<[string, boolean | 'broken', string, boolean]>([
  ['opens after two seconds', true, 'CKIN02', true],
  ['stays shut when the trip cannot be refunded', false, 'CKIN02', false],
  ['stays shut when nobody knows', 'broken', 'CKIN02', false],
  ['does not open over another trip', true, 'RTOK01', false],
])('the refund %s', async (_, isEligible, tripAfterPress, opens) => {
  // Whose check-in stands in its way is asked once the tickets are chosen.
  await checkInElsewhere('CKIN02');
  openTrip('CKIN02');
  const { navigation } = renderScreen(
    <PaxOffLoadModalProvider>
      <Refund isEligible={isEligible} />
    </PaxOffLoadModalProvider>,
  );
  const isOpen = () => navigation.getCurrentRoute()?.name === 'IropsView';
  const tile = await screen.findByText('Refund');
  // Switched on once the tile is found, so loading runs in real time. The fake clock also moves
  // `Date.now()`, from which the rest of the wait is worked out.
  jest.useFakeTimers();
  fireEvent.press(tile);
  await act(async () => jest.advanceTimersByTimeAsync(1900));
  expect(isOpen()).toBe(false);
  // Opening CKIN02 again must not stop the refund. RTOK01 must, because the visit was started for
  // CKIN02 at the press.
  await act(async () => openTrip(tripAfterPress));
  // 1900 + 200 = 2100 ms after the press, just past the two seconds.
  await act(async () => jest.advanceTimersByTimeAsync(200));
  expect(isOpen()).toBe(opens);
  jest.useRealTimers();
});

test('a visitor who logs in for a refund comes out at it', async () => {
  await addTrip('CANC29');
  openTrip('CANC29');
  // The login needs a route to land on; what it renders doesn't matter here.
  const { navigation } = renderScreen(<Tiles />, { screens: { Modal: () => null } });
  await waitFor(() => expect(enabled()).toContain('manage_refund'));
  fireEvent.press(screen.getByTestId('manage_refund'));
  fireEvent.press(await screen.findByRole('button', { name: 'Log in' }));
  await waitFor(() => expect(navigation.getCurrentRoute()?.name).toBe('Modal'));
  await logIn(ANA);
  act(() => navigation.goBack());
  // The refund waits about two seconds before it opens, longer than the default second of
  // `waitFor`.
  await waitFor(() => expect(navigation.getCurrentRoute()?.name).toBe('IropsView'), { timeout: 4000 });
});

/**
 * The link state as of the latest render. Read it afresh after each `act`, since a copy taken
 * earlier would be stale.
 */
let links: ReturnType<typeof useDeepLinkState>;

/** Two screens of one trip. */
function Linked() {
  const state = useDeepLinkState();
  // Without a dependency list this runs after each render, which keeps `links` current.
  useEffect(() => {
    links = state;
  });
  return (
    <>
      <Tiles />
      <Tiles />
    </>
  );
}

test('a link opens its flow on its own trip, once, and so does the next link', async () => {
  openTrip('CKIN02');
  const { navigation } = renderScreen(<Linked />);
  await waitFor(() => expect(enabled()).toContain('manage_seats'));
  const follow = (link: TripLink) => act(async () => links.setDeepLinkData(link));

  await follow({ pnr: 'RTOK01', lastName: 'Garcia', action: 'SEAT' });
  // The code differs from the trip on screen, so `isSameTrip` fails and the link is not taken.
  expect(links.deepLinkData).toBeDefined();

  // The space and the lower case are evened out, and of the last name only the first three letters
  // count: GAR.
  const toSeats: TripLink = { pnr: ' ckin02', lastName: 'garrido', action: 'SEAT' };
  await follow(toSeats);
  expect(links.deepLinkData).toBeUndefined();
  expect(navigation.getCurrentRoute()?.params).toMatchObject({ screen: 'MANAGE_SEATS_STACK' });
  // A link already taken is refused, which keeps the second set of tiles from opening the flow
  // again.
  expect(links.takeLink(toSeats)).toBe(false);

  await follow({ pnr: 'CKIN02', lastName: 'G’arcía', action: 'BAGGAGE' });
  expect(links.deepLinkData).toBeUndefined();
  expect(navigation.getCurrentRoute()?.params).toMatchObject({ screen: 'MANAGE_BAGGAGE_STACK' });
});

test('a link to what can’t be had ends on the trip and says why', async () => {
  await addTrip('MULT09');
  openTrip('MULT09');
  const { navigation } = renderScreen(<Linked />);
  await waitFor(() => expect(enabled()).toContain('manage_extras'));
  const home = navigation.getCurrentRoute()?.name;
  await act(async () => links.setDeepLinkData({ pnr: 'MULT09', lastName: 'Garcia', action: 'BAGGAGE' }));
  // Several tickets close the baggage, so the handler shows a toast in place of calling
  // `openFlow`.
  await screen.findByText(/more than one ticket/);
  expect(navigation.getCurrentRoute()?.name).toBe(home);
});
