/*
 * Checks which offers a trip gets and that seats and bags on offer can really be had, using the
 * test backend's world. offersOf opens a trip, renders the offering components together and reads
 * the offers off their buttons. emptyOffers continues on that same rendered screen, so it has to
 * come second: it tries seats against the backend, then presses its way to the bags. One table
 * runs through the fixture trips, the other varies a single built trip and also fixes the exact
 * list of offers.
 */
import { changeStorefront, changeTrip } from '@backend/control';
import type { Flight, Trip } from '@backend/fixtures/parts';
import { ana, luis } from '@backend/fixtures/travellers';
import { buildTrip, fixtureCodes } from '@backend/fixtures/trips';
import { reservations } from '@backend/reservations/records';
import { reservationOf } from '@backend/reservations/reservations';
import { assignSeat } from '@backend/seats/assignSeat';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { ConfirmationCarryOn } from '@/checkin/screens/carry-on/ConfirmationCarryOn';
import { queryClient } from '@/core/cache/queryClient';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import ExtrasCard from '@/home/extras/ExtrasCard';
import Upgrade from '@/home/upgrade/Upgrade';
import { flightStatusQuery } from '@/reservation/data/status/flightStatusQuery';
import { FlightDetail } from '@/reservation/model/FlightDetail';
import { setSelectedLegCode } from '@/reservation/store/reserveFlowSlice';
import { ManageSeatWithBoundary } from '@/seatmap/manage-seats/ManageSeatView';
import { Status, seatsOf } from '@/seatmap/model/seatMapResponse';
import { getParamsToSeatmap, retrieveSeatMap } from '@/seatmap/services/seatMap';
import { backend } from '@/testing/backend';
import { settle } from '@/testing/lifecycle';
import { renderScreen } from '@/testing/render';
import { addTrip, openTrip } from '@/testing/trips';
import AncillariesStack from './navigation/AncillariesStack';
import { store } from './store/store';

/** What is promised about a trip outside the flows that keep it. */
function Offers() {
  useStorefront(true);
  return (
    <>
      <ExtrasCard />
      <Upgrade />
      <ManageSeatWithBoundary />
      <ConfirmationCarryOn />
    </>
  );
}

/**
 * Built anew from the backend's world on each call, so changes made to the trip beforehand are
 * seen.
 */
const tripOf = (code: string) => new FlightDetail(reservationOf(code, backend.world));
const flightsOf = (code: string) => tripOf(code).legCollection.flatMap(({ segments }) => segments);
/**
 * Settles several times, so that work started in one round can finish in a later one.
 */
const rest = async (): Promise<void> => {
  for (let turn = 0; turn < 6; turn++) await settle();
};

/** What is on offer for the trip, with the numbers of the flights whose seats can be chosen. */
async function offersOf(code: string): Promise<{ offers: string[]; route: () => string | undefined }> {
  // Status and chosen leg are put in place before rendering, so the components find both on their
  // first render.
  await addTrip(code);
  openTrip(code);
  await act(() => queryClient.fetchQuery(flightStatusQuery(tripOf(code))));
  act(() => void store.dispatch(setSelectedLegCode(tripOf(code).getFirstLegCode())));
  const { navigation } = renderScreen(<Offers />, { screens: { ANCILLARIES_STACK: AncillariesStack } });
  await rest();
  // Holds disabled buttons too: offers found by testID count as soon as they are drawn, while
  // those found through isOffered must also be enabled. With no button at all, getAllByRole
  // throws.
  const rows = screen.getAllByRole('button').map(({ props }) => String(props.testID ?? ''));
  // The order here is the order of the expected strings. Seats are numbered from 1 across all
  // legs, so the flight home of a trip with one connection out is seat 3.
  const offers = [
    rows.includes('home_extras') && 'extra',
    rows.includes('upgradeOffer') && 'upgrade',
    ...flightsOf(code).map(
      ({ segmentCode }, index) => rows.includes(`seat_${segmentCode}`) && `seat ${index + 1}`,
    ),
    isOffered('Add a carry-on') && 'carry-on',
  ].filter((offer) => offer !== false);
  // The button has to be enabled exactly when at least one flight has its seat row.
  expect(isOffered('Choose seats')).toBe(offers.some((offer) => offer.startsWith('seat')));
  return { offers, route: () => navigation.getCurrentRoute()?.name };
}

const isOffered = (name: string): boolean => screen.queryByRole('button', { name, disabled: false }) !== null;

/** The map of the plane that goes has a seat that the airline gives to who asks for it. */
async function canSit(code: string, segmentCode: string): Promise<boolean> {
  // A missing map yields an empty list of seats, and so the answer false.
  const trip = tripOf(code);
  const { seatMap } = await retrieveSeatMap(getParamsToSeatmap(trip, segmentCode));
  const free = (seatMap[0]?.sections.sections ?? [])
    .flatMap(seatsOf)
    .filter(({ status }) => status === Status.Available);
  const nameNumber = trip.passengers2.find((each) => each.takesSeat())?.passengerNameNumber ?? '';
  const wish = { reservationCode: code, nameNumber, segmentCode, isWaived: true };
  // A seat marked available may still be refused, so the backend is asked to assign it. A result
  // without a reason means that it was accepted, and the first such seat ends the search among the
  // last 30.
  return free
    .slice(-30)
    .some(({ code: seatCode }) => !assignSeat({ ...wish, seatCode }, backend.world).reason);
}

/** Walks behind each offer, and comes back with those that were empty. */
async function emptyOffers(
  code: string,
  { offers, route }: Awaited<ReturnType<typeof offersOf>>,
): Promise<string[]> {
  const empty: string[] = [];
  for (const [index, { segmentCode }] of flightsOf(code).entries())
    if (offers.includes(`seat ${index + 1}`) && !(await canSit(code, segmentCode)))
      empty.push(`seat ${index + 1}`);
  // The press leaves the offers behind, so one bag offer is followed: the extras if they are
  // there, otherwise the carry-on.
  const bags = ['extra', 'carry-on'].find((offer) => offers.includes(offer));
  if (!bags) return empty;
  fireEvent.press(
    bags === 'extra'
      ? screen.getByTestId('home_extras')
      : screen.getByRole('button', { name: 'Add a carry-on' }),
  );
  await rest();
  // The extras may lead to the seats instead; then there is no bag to look for.
  if (route() === 'MANAGE_SEATS_SCREEN') return empty;
  fireEvent.press(screen.getAllByRole('button', { name: 'Add a bag' })[0] as never);
  await rest();
  // A bag that a benefit pays for is as good.
  const hasBag = route() === 'REDEEM_BAGGAGE' || isOffered('Add to cart');
  return hasBag ? empty : [...empty, bags];
}

test.each(fixtureCodes)('what is offered for %s can be had', async (code) => {
  expect(await emptyOffers(code, await offersOf(code))).toEqual([]);
});

const CODE = 'OFER99';
/**
 * Minutes in one day, so 10 * DAYS is 14,400 minutes from now.
 */
const DAYS = 24 * 60;

/** Out by way of Mexico City, and straight home a week later. */
const WAY: Flight[] = [
  { from: 'HMO', to: 'MEX', number: '0901', inMinutes: 10 * DAYS, minutes: 165 },
  { from: 'MEX', to: 'CUN', number: '0902', inMinutes: 10 * DAYS + 300, minutes: 150 },
  { from: 'CUN', to: 'HMO', number: '0903', inMinutes: 17 * DAYS, minutes: 280 },
];

/**
 * The changes that set one case apart. Entries of flights are laid over WAY by position, and a
 * flight without an entry stays as it is.
 */
interface Given {
  flights?: Partial<Flight>[];
  change?: Trip['change'];
  /** What happens to a flight. */
  event?: Omit<Parameters<typeof changeTrip>[0], 'code'>;
  storefront?: Parameters<typeof changeStorefront>[0];
}

/**
 * Moves the two flights out and leaves the one home alone. The second departs 300 minutes after
 * the first, which flies for 165, so 135 remain for the connection: a delay of 60 fits, one of 200
 * does not.
 */
const inMinutes = (minutes: number): Partial<Flight>[] => [
  { inMinutes: minutes },
  { inMinutes: minutes + 300 },
];
/**
 * Counts from 0, unlike the flight of an event, which counts from 1: ofFlight(1, change) gives
 * [{}, change] and so changes the second flight.
 */
const ofFlight = (index: number, change: Partial<Flight>): Partial<Flight>[] => [
  ...Array(index).fill({}),
  change,
];
/**
 * Sets the status on all coupons of the first passengers, as many as whose says. The default of 2
 * covers both travellers; coupons('RFND', 1) leaves the second untouched.
 */
const coupons =
  (status: string, whose = 2): Trip['change'] =>
  ({ passengers }) => ({
    passengers: passengers.map((passenger, index) => ({
      ...passenger,
      ticketInfo: {
        ...passenger.ticketInfo,
        coupons: passenger.ticketInfo.coupons.map((coupon) =>
          index < whose ? { ...coupon, couponStatus: status } : coupon,
        ),
      },
    })),
  });
/**
 * Has to keep the order and the separator in which the test joins the offers.
 */
const ALL = 'extra, upgrade, seat 1, seat 2, seat 3, carry-on';

// The times close in on two limits: bags are still offered at 300 minutes but not at 180, seats of
// the first flight at 180 but not at 120. The late flight departs after 100 + 60 = 160 minutes and
// has already lost its seats. The second flight keeps its own, since it departs 300 minutes later.
test.each<[string, Given, string]>([
  ['that goes as booked', {}, ALL],
  ['in five hours', { flights: inMinutes(300) }, ALL],
  ['in three hours', { flights: inMinutes(180) }, 'upgrade, seat 1, seat 2, seat 3'],
  ['in two hours', { flights: inMinutes(120) }, 'upgrade, seat 2, seat 3'],
  ['in one hour', { flights: inMinutes(60) }, 'upgrade, seat 2, seat 3'],
  ['in the air', { flights: inMinutes(-30) }, 'upgrade, seat 2, seat 3'],
  ['that runs late', { flights: inMinutes(100), event: { flight: 1, delay: 60 } }, 'upgrade, seat 2, seat 3'],
  ['that loses its connection', { flights: inMinutes(600), event: { flight: 1, delay: 200 } }, 'seat 3'],
  ['without its second flight', { event: { flight: 2, isCancelled: true } }, 'seat 3'],
  ['without its way home', { event: { flight: 3, isCancelled: true } }, 'seat 1, seat 2, carry-on'],
  ['with several tickets', { change: () => ({ isMultipleTickets: true }) }, ''],
  [
    'on which a partner flies on',
    { flights: ofFlight(1, { operatingCarrier: 'XX' }) },
    'extra, upgrade, seat 1, seat 3, carry-on',
  ],
  [
    'on which partners fly out',
    { flights: [{ operatingCarrier: 'XX' }, { operatingCarrier: 'XX' }] },
    'upgrade, seat 3',
  ],
  ['on standby', { change: () => ({ isStandBy: true }) }, ''],
  ['that is not paid', { change: () => ({ typeReservation: 'ON_HOLD' }) }, ''],
  ['that was refunded', { change: () => ({ isRefunded: true }) }, ''],
  ['of which one was refunded', { change: coupons('RFND', 1) }, ALL],
  [
    'whose seats the airport gives out',
    { flights: [{ from: 'LAX', inMinutes: 600 }, { inMinutes: 1200 }] },
    'extra, upgrade, seat 2, seat 3, carry-on',
  ],
  ['that is checked in', { flights: inMinutes(600), change: coupons('CKIN') }, ALL.replace('extra, ', '')],
  [
    'that is checked in, where that closes the seats',
    { flights: inMinutes(600), change: coupons('CKIN'), storefront: { hideSeatsPostCheckin: true } },
    'carry-on',
  ],
  [
    'in a plane without a map',
    { flights: [{ aircraft: '7M7' }] },
    'extra, upgrade, seat 2, seat 3, carry-on',
  ],
])('a trip %s', async (_case, { change, event, flights = [], storefront = {} }, expected) => {
  // The first two flights form the leg out, the third the leg home.
  const way = WAY.map((flight, index) => ({ ...flight, ...flights[index] }) as Flight);
  const trip = { legs: [way.slice(0, 2), way.slice(2)], travellers: [ana, luis], change };
  const { world } = backend;
  // The record has to exist before changeTrip looks for its code, and all changes come before
  // offersOf renders.
  world.of(reservations).records.set(CODE, buildTrip(CODE, trip, world.now()));
  changeStorefront(storefront, world);
  if (event) changeTrip({ code: CODE, ...event }, world);
  const found = await offersOf(CODE);
  expect(found.offers.join(', ')).toBe(expected);
  expect(await emptyOffers(CODE, found)).toEqual([]);
});
