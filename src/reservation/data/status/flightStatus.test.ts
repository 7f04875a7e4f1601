/*
 * Checks the path of a flight status: which flight is asked for, how an answer becomes attributes,
 * which label a status gets, and what analytics is told. A table covers the functions that give
 * their result at once, with helpers that shorten it to the few values that matter. A separate
 * test follows the requests for several trips, where the order of calls and the handling of a
 * failure count.
 */
import type { FlightDetail } from '../../model/FlightDetail';
import { getStatus } from '../../model/getStatus';
import { aTrip, check, HOUR, NOW } from '../../model/testing';
import { flightStatusAttributes } from '../../services/flightStats';
import { flightStatusParameters } from './flightStatusEvent';
import { getFlightStatusLabel, getFlightStatusLabelFS } from './flightStatusLabels';
import type { StatusRequest } from './flightStatusRequests';
import { getAllFlightStatus, removeFlightStatusStore } from './flightStatusRequests';
import { flightStatusTransformer } from './flightStatusTransformer';
import { getFlightStatusQueryParams } from './getFlightStatusQueryParams';

/**
 * Both wordings side by side, since they differ on purpose: a flight in its gate is on time on the
 * cards but has arrived for somebody who follows it.
 */
const labels = (status?: string) => [getFlightStatusLabel(status), getFlightStatusLabelFS(status)];

/**
 * The two can be taken out of their object because neither uses `this`.
 */
const { toApiModel, toApiModelLastSegment } = flightStatusTransformer;
/**
 * Lets null through, so a question that could not be put together shows as null and not as a
 * broken route.
 */
const routeOf = (query: ReturnType<typeof toApiModel>) =>
  query && `${query.departureAirport}-${query.arrivalAirport} ${query.departureDate}`;

const question = () => {
  const trip = aTrip('CKIN02');
  const leg = trip.getFirstLeg();
  const query = getFlightStatusQueryParams(trip, leg?.getFirstSegment(), leg);
  // Narrows the type, and stops with a clear message if the trip yields no question.
  if (!query) throw new Error('The trip has a flight');
  return query;
};

/**
 * Wraps one entry as the service's answer and keeps two attributes, both texts. Zero minutes come
 * out as "-", and an itinerary counts as fine with a single minute between departure and arrival;
 * without times it is "false".
 */
const reported = (entry: object) => {
  const { departureDifferenceInMinutes, isItineraryOk } = flightStatusAttributes(question(), {
    flightStatusCollection: [entry],
  });
  return [departureDifferenceInMinutes, isItineraryOk];
};

/**
 * Departure is three hours after `NOW`, which gives the expected "000:03:00" only while the clock
 * stands at `NOW`. The 140 minutes become "02:20", and the custom region replaces the default
 * while the zone keeps it.
 */
const event = (name: string) =>
  flightStatusParameters({
    event: name,
    subFunnelName: 'Flight Status',
    flightStatus: {
      departureAirport: 'MEX',
      arrivalAirport: 'CUN',
      operatingCarrier: 'ZQ',
      operatingFlightCode: '0047',
      status: 'OnTime',
      estimatedDepartureTime: new Date(NOW + 3 * HOUR).toISOString(),
      remainingTimeToBoard: 140,
    },
    customParams: { region: 'MEX' },
  });

check([
  ['a flight in its gate', () => labels('InGate'), ['CKI_FLIGHTSTATUS_ON_TIME', 'CKI_FLIGHTSTATUS_ARRIVED']],
  ['a flown one', () => labels('Flown'), ['CKI_FLIGHTSTATUS_FLOWN', '--']],
  ['an unheard-of status', () => labels('Lost'), ['CKI_FLIGHTSTATUS_SCHEDULED', '--']],
  ['no status', () => labels(), ['CKI_FLIGHTSTATUS_SCHEDULED', '--']],

  ['without a record there is no status', () => getStatus(), undefined],
  [
    'a cancelled flight is not late',
    () => getStatus({ status: 'Cancelled', departureDifferenceInMinutes: 40 }),
    'Cancelled',
  ],
  [
    'minutes beat the word',
    () => getStatus({ status: 'OnTime', departureDifferenceInMinutes: '-10' }),
    'Early',
  ],
  ['no number of minutes', () => getStatus({ departureDifferenceInMinutes: 'soon' }), undefined],

  [
    'the next flight of a trip',
    () => routeOf(toApiModel({ flight: aTrip('STBY11'), flightStatusType: 'reservation' })),
    'GDL-MEX 2027-03-03',
  ],
  [
    'the flight after one that has arrived',
    () => {
      const trip = aTrip('STBY11');
      // Naming the first flight as arrived moves the question on from GDL-MEX to MEX-ORD.
      const segmentArrived = trip.getFirstLeg()?.getFirstSegment()?.segmentCode;
      return routeOf(toApiModel({ flight: trip, flightStatusType: 'reservation', segmentArrived }));
    },
    'MEX-ORD 2027-03-03',
  ],
  [
    'the last flight of a leg',
    () => {
      const trip = aTrip('RTOK01');
      return routeOf(toApiModelLastSegment({ flight: trip, legCode: trip.getLastLeg()?.legCode }));
    },
    'GDL-MEX 2027-03-19',
  ],
  ['a leg without a code', () => toApiModelLastSegment({ flight: aTrip('RTOK01') }), null],
  ['a flight of another trip', () => toApiModel({ flight: aTrip('RTOK01'), segmentCode: 'x' }), null],

  ['a flight on time, reported', () => reported({ departureDifferenceInMinutes: 0 }), ['-', 'false']],
  [
    'an itinerary of a full minute',
    () =>
      reported({
        departureDifferenceInMinutes: 15,
        estimatedDepartureTime: '2027-03-02T10:00:00-06:00',
        estimatedArrivalTime: '2027-03-02T10:01:00-06:00',
      }),
    ['15', 'true'],
  ],
  [
    'an answer without flights',
    () => flightStatusAttributes(question(), {}),
    expect.objectContaining({ flight: '0047', origin: 'MEX', resultFlights: '0', statusFlightStatus: '-' }),
  ],

  [
    'an analytics event',
    () => event('share_general'),
    expect.objectContaining({
      dtd: '000:03:00',
      flight_number: 'ZQ 47',
      market_ndod: 'CUNMEX',
      market_od: 'MEXCUN',
      region: 'MEX',
      rtime_to_board: '02:20',
      zone: 'NA',
    }),
  ],
  [
    'following a flight tells nothing of its status',
    () => Object.keys(event('track_flight')).filter((key) => /status|rtime/.test(key)),
    [],
  ],
]);

test('trips are asked for one after the other, past a failure', async () => {
  // Comes first because the code under test reads `Date.now()` to decide which documents are due
  // and which flights have still to arrive.
  jest.setSystemTime(NOW);
  const asked: string[] = [];
  const forgotten: string[] = [];
  const segmentStatusArray = { current: [] as StatusRequest[] };
  // Documents of the second trip are not due yet.
  const allFlights: FlightDetail[] = [aTrip('CKIN02'), aTrip('RTOK01'), aTrip('DELX13')];
  await getAllFlightStatus({
    allFlights,
    segmentStatusArray,
    removeMyTripsFlightStatus: (code) => forgotten.push(code),
    // The outer promise succeeds even for the flight that fails; the rejection is seen only
    // through `unwrap`, which is what the loop awaits.
    retrieveFlightStatus: ({ flight }) => {
      asked.push(flight);
      const answer = flight === '0047' ? Promise.reject(new Error('down')) : Promise.resolve({});
      return Object.assign(Promise.resolve(), { unwrap: () => answer });
    },
  });
  expect(asked).toEqual(['0047', '0053']);
  // The holder is filled before the first request goes out, so it keeps the trip whose request
  // failed.
  expect(segmentStatusArray.current.map(({ reservationCode }) => reservationCode)).toEqual([
    'CKIN02',
    'DELX13',
  ]);
  // RTOK01 comes first although it is second in the list: trips with nothing to ask are dropped
  // while the requests are gathered, CKIN02 only once its request has failed.
  expect(forgotten).toEqual(['RTOK01', 'CKIN02']);

  // Built only to learn the segment code, under which the same trip then gets its status.
  const past = aTrip('PAST06', undefined, {});
  const withStatus = aTrip('PAST06', undefined, {
    [past.getFirstLeg()?.getFirstSegment()?.segmentCode ?? '']: { status: 'Arrived' },
  });
  const cleared: string[] = [];
  removeFlightStatusStore([withStatus, ...allFlights], ({ reservationCode }) =>
    cleared.push(reservationCode),
  );
  // Clearing takes both a stored status and an arrival in the past, so the other three trips stay
  // untouched.
  expect(cleared).toEqual(['PAST06']);
});
