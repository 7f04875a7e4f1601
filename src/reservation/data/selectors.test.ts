/*
 * Checks how trips are turned into leg titles, passenger counts, previews and cards, how a list is
 * split by arrival, and which leg counts as nearest. Small helpers build the input and boil each
 * result down to a few strings, so a row of the table needs only a name, a function and the
 * expected value. Trips are built inside those functions, and times are measured from the shared
 * `NOW`.
 */
import { eachSegment } from '@backend/fixtures/parts';
import type { PassengerView } from '../model/normalisers';
import type { Case } from '../model/testing';
import { aTrip, check, DAY, HOUR, NOW } from '../model/testing';
import type { ListedReservation } from '../services/fetchPnrData';
import { flightDetailLegsSelector } from './flightDetailLegsSelector';
import { flightDetailPreviewSelector } from './flightDetailPreviewSelector';
import { passengerDetailSelector } from './passengerDetailSelector';
import { ReservationsList } from './ReservationsList';
import { pnrListTransformFlight } from './recovery/pnrListTransformFlight';
import { splitByArrival } from './recovery/useSearchPnrLogin';

/**
 * Repeats the booked legs of one trip `legs` times. The three copies fly the same route, yet only
 * the last is titled as the return, so position decides and not the airports.
 */
const titles = (legs: number) => {
  const { bookedLegCollection } = aTrip('CKIN02');
  const trip = aTrip('CKIN02', () => ({
    bookedLegCollection: Array.from({ length: legs }, () => bookedLegCollection).flat(),
  }));
  return flightDetailLegsSelector(NOW, trip, true).legCollectionInfo.map(({ titleFlight }) => titleFlight);
};

/**
 * Bare types with empty lists, hence the cast. The type XXX adds nothing to the expected count of
 * the party.
 */
const travellers = (...types: string[]) =>
  passengerDetailSelector(
    types.map(
      (passengerType) => ({ passengerType, allAncillaries: [], allSeats: [] }) as unknown as PassengerView,
    ),
  );

/** Ends so many hours from now, by the clock of a place five hours behind UTC. */
const arriving = (hours: number) => {
  // Without its "Z" the text is read as local time. For 3 hours it is the UTC text of `NOW` minus
  // 2 hours, which at UTC-5 means `NOW` plus 3.
  const arrivalDateTime = new Date(NOW + (hours - 5) * HOUR).toISOString().slice(0, 19);
  const segments = [{ arrivalDateTime, arrivalAirportTimeZoneId: 'America/Cancun' }];
  return { reservationCode: `${hours}`, bookedLegCollection: [{ segments }] } as ListedReservation;
};

/**
 * `Object.values` follows the order of the result's keys, so the expected lists rely on it:
 * upcoming, around arrival, past, and without a known arrival.
 */
const split = (...reservations: ListedReservation[]) =>
  Object.values(splitByArrival(reservations)).map((list) =>
    list.map(({ reservationCode }: ListedReservation) => reservationCode),
  );

/**
 * The arrow keeps the index that `map` passes along out of the second parameter of `aTrip`, which
 * takes the overrides. Seven characters hold both airports of a leg code, as in "MEX_CUN".
 */
const nearest = (...trips: Parameters<typeof aTrip>[0][]) =>
  new ReservationsList(trips.map((code) => aTrip(code))).getLegMoreProximy(NOW)?.legCode.slice(0, 7);

const cases: Case[] = [
  ['one leg', () => titles(1), ['Outbound flight']],
  ['three legs', () => titles(3), ['Outbound flight', 'Outbound flight', 'Return flight']],

  [
    'a party',
    () => travellers('ADT', 'ADT', 'CHD', 'XXX', 'INF').paxCountByType,
    '2 Adults,1 Child,1 Infant',
  ],
  ['three babies', () => travellers('INF', 'INF', 'INF').paxCountByType, '3 Infatns'],
  [
    'a traveller without number and seat',
    () => travellers('ADT').passengerInfo[0],
    expect.objectContaining({
      ffNumber: 'Add Frequent Flyer Number',
      seat: 'No seat selected',
      ancillary: '0',
    }),
  ],

  [
    'the preview of a round trip',
    () => flightDetailPreviewSelector(NOW, aTrip('RTOK01')),
    expect.objectContaining({ dataTime: 'Mar 11 - Mar 19', arrivalAirportPreview: 'MEX' }),
  ],
  [
    'the card of a round trip',
    () => flightDetailPreviewSelector(NOW, aTrip('RTOK01')).myTripCardData(),
    expect.objectContaining({ departureAirport: 'MEX', arrivalAirport: 'LAX', dataTime: 'Mar 11-19, 2027' }),
  ],
  ['a trip without legs', () => flightDetailPreviewSelector(NOW, {}).myTripCardData(), undefined],

  [
    'within four hours of its last arrival a trip is neither upcoming nor past',
    () =>
      split(arriving(-5), arriving(-3), arriving(3), arriving(5), {
        reservationCode: 'x',
      } as ListedReservation),
    [['5'], ['-3', '3'], ['-5'], ['x']],
  ],
  [
    'a saved trip tells its airports',
    () =>
      pnrListTransformFlight({
        flow: 'FLIGHT_CENTRAL',
        reservation: {
          reservationCode: 'CKIN02',
          lastName: 'GARCIA',
          tripType: 'One-Way',
          bookedLegCollection: [{ legCode: 'MEX_CUN_ZQ_2027-03-04T10:00:00' }],
        },
      }).bookedLegCollection[0]?.segments,
    [{ departureAirport: 'MEX', arrivalAirport: 'CUN' }],
  ],

  ['the nearest leg', () => nearest('RTOK01', 'PAST06', 'CKIN02'), 'MEX_CUN'],
  [
    'a flight that was cancelled days ago gives way to one that is still ahead',
    () => {
      const now = NOW + 30 * DAY + 6 * HOUR;
      const trips = [aTrip('CANC04'), aTrip('SEAT24')];
      return new ReservationsList(trips).getLegMoreProximy(now)?.legCode.slice(0, 7);
    },
    'CUN_MEX',
  ],
  ['a flight in the air gives way to one that can be missed', () => nearest('FLYN22', 'CONX21'), 'TIJ_CUN'],
  ['but not to one of tomorrow', () => nearest('FLYN22', 'CKIN02'), 'MEX_MID'],
  [
    'so does a cancelled one, as soon as the other is three hours away',
    () => {
      const lost = aTrip('CKIN02', ({ bookedLegCollection }) => ({
        bookedLegCollection: eachSegment(bookedLegCollection, () => ({ status: 'Cancelled' })),
      }));
      const later = aTrip('CKDL19');
      const trips = new ReservationsList([lost, later]);
      const departs = [lost, later].map((trip) => trip.getFirstLeg()?.getFirstSegment()?.departsAt() ?? 0);
      // Both moments are counted back from the first departure of `later`, one on each side of the
      // three-hour limit: at 3.5 hours the cancelled flight still wins, at 2 hours it gives way.
      return [3.5, 2].map((hours) =>
        trips.getLegMoreProximy((departs[1] ?? 0) - hours * HOUR)?.legCode.slice(0, 7),
      );
    },
    ['MEX_CUN', 'GDL_MID'],
  ],
  ['nothing left to fly', () => nearest('PAST06', 'BROK14'), undefined],
  [
    'the leg on which the traveller is',
    () => {
      // Moves only the system clock; `nearest` still passes `NOW` to the list.
      jest.setSystemTime(NOW + 10 * DAY);
      return nearest('MULT09', 'RTOK01');
    },
    'MEX_LAX',
  ],
];

check(cases);
