/*
 * Checks for which reason seat, bag and upgrade are closed on each flight of a trip, one row per
 * situation. Each row builds its trip from the same three flights with a few overrides, a change
 * to the record or a delay, and lists the expected reasons in travel order. An empty string means
 * open, and a row without upgrade reasons expects those of the seat.
 */
import type { Flight, Trip } from '@backend/fixtures/parts';
import { eachSegment } from '@backend/fixtures/parts';
import { ana, luis } from '@backend/fixtures/travellers';
import { buildTrip } from '@backend/fixtures/trips';
import { FLIGHT_STATUS } from '@/core/reservation/flightStatus';
import { FlightDetail } from './FlightDetail';
import type { Errand, SalesRules } from './offers';
import { openFlights, whyClosed } from './offers';
import type { FlightStatusEntry } from './record';
import { MINUTE, NOW } from './testing';

/**
 * The row "in 4 hours" puts the first flight exactly on the 240 of bag and upgrade and expects
 * "late" there, so the limit itself already counts as closed.
 */
const RULES: SalesRules = {
  hideSeatsPostCheckin: false,
  newSeatmapOn: true,
  remainingTimeToBaggage: 240,
  remainingTimeToOfferUpg: 240,
  showMultiplesTickets: true,
  timeOperatingWindow: 4320,
};

/**
 * In minutes, as is every time that tripOf takes.
 */
const DAYS = 24 * 60;

/** Out by way of Mexico City, and straight back a week later. The first flight may run late. */
function tripOf(flights: Partial<Flight>[], change?: Trip['change'], delay = 0): FlightDetail {
  // Overrides go by position, so an empty object leaves its flight as it is: [{}, {
  // operatingCarrier: 'XX' }] changes the second alone.
  const way = [
    { from: 'HMO', to: 'MEX', number: '0901', inMinutes: 10 * DAYS, minutes: 165 },
    { from: 'MEX', to: 'CUN', number: '0902', inMinutes: 10 * DAYS + 300, minutes: 150 },
    { from: 'CUN', to: 'HMO', number: '0903', inMinutes: 17 * DAYS, minutes: 280 },
  ].map((flight, index) => ({ ...flight, ...flights[index] }) as Flight);
  const trip = { legs: [way.slice(0, 2), way.slice(2)], travellers: [ana, luis], change };
  const record = buildTrip('OFER99', trip, NOW);
  // The status has to be filed under the code that the built record gives the first flight, so it
  // is read back from there.
  const segmentCode = record.bookedLegCollection[0]?.segments[0]?.segmentCode ?? '';
  // Counts from the delayed departure. With soon(600) and a delay of 200 the first flight leaves
  // at 800 and lands at 965, after the second has left at 900: the lost connection.
  const at = (inMinutes: number): string =>
    new Date(NOW + ((way[0] as { inMinutes: number }).inMinutes + delay + inMinutes) * MINUTE).toISOString();
  const status = {
    segmentCode,
    status: FLIGHT_STATUS.ON_TIME,
    departureDifferenceInMinutes: delay,
    estimatedDepartureTime: at(0),
    estimatedArrivalTime: at(165),
    toldAt: NOW,
  };
  // Without a delay the trip gets no live status at all, and the booked times stand alone.
  return new FlightDetail(record, false, delay ? { [segmentCode]: status as FlightStatusEntry } : {});
}

/**
 * Makes a change for buildTrip that sets the status of the flights with this number and leaves the
 * others alone.
 */
const statusOf =
  (number: string, status: string): Trip['change'] =>
  ({ bookedLegCollection }) => ({
    bookedLegCollection: eachSegment(bookedLegCollection, ({ operatingFlightCode }) =>
      operatingFlightCode === number ? { status } : {},
    ),
  });

/**
 * Moves the way out only; the flight home stays 17 days off. The first flight takes 165 of the 300
 * minutes, which leaves 135 to change planes.
 */
const soon = (inMinutes: number) => [{ inMinutes }, { inMinutes: inMinutes + 300 }];
const all = (reason: string) => Array(3).fill(reason);

// Seat, bag and upgrade of each of the three flights.
test.each<[string, FlightDetail, seat: string[], bag: string[], upgrade?: string[]]>([
  ['goes as booked', tripOf([]), all(''), all('')],
  ['refunded', tripOf([], () => ({ isRefunded: true })), all('refunded'), all('refunded')],
  ['unpaid', tripOf([], () => ({ typeReservation: 'ON_HOLD' })), all('unpaid'), all('unpaid')],
  ['several tickets', tripOf([], () => ({ isMultipleTickets: true })), all('tickets'), all('tickets')],
  ['standby', tripOf([], () => ({ isStandBy: true })), all('standby'), all('standby')],
  ['in 4 hours', tripOf(soon(240)), all(''), ['late', 'late', ''], ['late', '', '']],
  ['in 2 hours', tripOf(soon(120)), ['late', '', ''], ['late', 'late', '']],
  ['on its way, with a flight to go', tripOf(soon(-30)), ['flown', '', ''], ['late', 'late', '']],
  [
    'a connection that is lost',
    tripOf(soon(600), undefined, 200),
    ['changed', 'missed', ''],
    ['missed', 'missed', ''],
  ],
  ['a delay leaves no more time', tripOf(soon(100), undefined, 100), ['late', '', ''], ['late', 'late', '']],
  [
    'a flight of the way out is canceled',
    tripOf([], statusOf('0902', FLIGHT_STATUS.CANCELLED)),
    ['changed', 'canceled', ''],
    ['canceled', 'canceled', ''],
  ],
  [
    'the way out waits for the traveller’s word',
    tripOf([], statusOf('0901', FLIGHT_STATUS.DELAYED)),
    ['moved', 'moved', ''],
    all(''),
  ],
  ['a partner flies on', tripOf([{}, { operatingCarrier: 'XX' }]), ['', 'partner', ''], all('')],
  [
    'a partner flies home',
    tripOf([{}, {}, { operatingCarrier: 'XX' }]),
    ['', '', 'partner'],
    ['', '', 'partner'],
  ],
  [
    'others give out the seats',
    tripOf([{ from: 'LAX', inMinutes: 600 }, { inMinutes: 1000 }]),
    ['atAirport', '', ''],
    all(''),
  ],
  ['no map of the cabin', tripOf([{ aircraft: '7M7' }]), ['atAirport', '', ''], all('')],
])('%s', (_case, trip, seat, bag, upgrade = seat) => {
  // Both legs in one list, so that an index here matches the one in the expected arrays.
  const flights = trip.legCollection.flatMap(({ segments }) => segments);
  const reasons = (errand: Errand) =>
    flights.map((flight) => whyClosed(NOW, trip, errand, flight, RULES) ?? '');
  expect({ seat: reasons('seat'), bag: reasons('bag'), upgrade: reasons('upgrade') }).toEqual({
    seat,
    bag,
    upgrade,
  });
  // openFlights has to agree with whyClosed: it returns just the flights whose expected seat
  // reason is empty, in the same order.
  expect(openFlights(NOW, trip, 'seat', RULES)).toEqual(flights.filter((_, index) => !seat[index]));
});
