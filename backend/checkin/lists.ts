/*
 * Answers who is on the upgrade list and who is on the standby list of a flight. `bookingsOf`
 * searches all reservations for the flight named in the query, and `listOf` turns the matches into
 * an endpoint that differs only in its `List` settings. The travellers found are placed between
 * fixed strangers, and positions are numbered over the whole row. Seat counts come from
 * `cabinsOf`, which the flight details use too.
 */
import type { FlightListRecord } from '@/checkin/models/StandbyList';
import type { PassengerRecord, ReservationRecord, SegmentRecord } from '@/reservation/model/record';
import { reservations } from '../reservations/records';
import type { Call, Endpoint } from '../service';
import { answer, header, refuse } from '../service';
import { isOnStandby } from './boardingPass';
import { cabinsOf } from './questions';
import { isCheckedIn } from './state';

type Stranger = [firstName: string, lastName: string, seat: string];

/** Where a flight is boarded: at its start, or at a stop on the way. */
const isAskedFor = (segment: SegmentRecord, { query }: Call, airport: string, departure: string): boolean =>
  segment.operatingCarrier === query.get('operatingCarrier') &&
  Number(segment.operatingFlightCode) === Number(query.get('operatingFlightCode')) &&
  airport === query.get('departureAirport') &&
  departure.slice(0, 10) === query.get('departureDate')?.slice(0, 10);

/** Every reservation that holds the flight which the call names. */
const bookingsOf = (call: Call) =>
  [...call.world.of(reservations).records.values()].flatMap((record) =>
    record.bookedLegCollection
      .flatMap(({ segments }) => segments)
      .flatMap((segment) => {
        // The flight number is compared as a number, so 0047 in the query finds 47. Of the two
        // dates only the first ten characters count, so the time of day is ignored.
        const { departureAirport, hiddenStop: stop, originalDepartureTime } = segment;
        if (isAskedFor(segment, call, departureAirport, originalDepartureTime))
          return { record, segment, isAfterStop: false };
        // The same segment can be asked for at its stop, with the stop's own airport and date. The
        // mark `isAfterStop` is kept because the seats are counted differently from there on.
        return stop && isAskedFor(segment, call, stop.airport, stop.departureDateTime)
          ? { record, segment, isAfterStop: true }
          : [];
      }),
  );

/**
 * The settings in which the two lists differ; `isListed` decides for one passenger on one segment.
 */
interface List {
  service: string;
  path: string;
  isListed: (record: ReservationRecord, passenger: PassengerRecord, segmentCode: string) => boolean;
  /** Other people stand before and behind the travellers of the fixed trips. */
  before: Stranger[];
  behind: Stranger[];
}

const listOf = ({ before, behind, isListed, path, service }: List): Endpoint => ({
  service,
  family: 'CHECKIN',
  method: 'GET',
  path,
  handle: (call) => {
    if (header(call, 'flow') !== 'CHECKIN') return refuse(400, 'ERR.RB.PASSENGERLIST.BAD_REQUEST');
    const bookings = bookingsOf(call);
    // The first match only supplies the flight for the seat counts. If there is none, no
    // reservation holds the flight, which is a 404 and not an empty list.
    const [first] = bookings;
    if (!first) return refuse(404, 'ERR.RB.PASSENGERLIST.FLIGHT_NOT_FOUND');
    // Travellers carry an empty seat here, which is left undefined in the answer.
    const travellers = bookings.flatMap(({ record, segment }) =>
      record.passengers
        .filter((passenger) => isListed(record, passenger, segment.segmentCode))
        .map(({ passengerDetails: { firstName, lastName } }): Stranger => [firstName, lastName, '']),
    );
    // The strangers appear only around at least one real traveller. With two before, one traveller
    // and two behind, the traveller gets position 3; with no traveller the answer carries the
    // warning instead.
    const listed = travellers.length > 0 ? [...before, ...travellers, ...behind] : [];
    return answer({
      cabinInfoList: cabinsOf(first.segment, first.isAfterStop).map(
        ({ authorized, available, classOfService }) => ({
          cabin: classOfService,
          authorized,
          available,
        }),
      ),
      ...(listed.length > 0
        ? {
            passengers: listed.map(([firstName, lastName, seat], place) => ({
              firstName,
              lastName,
              seat: seat || undefined,
              newPosition: place + 1,
            })),
          }
        : { warnings: [{ errorMessage: 'NONE LISTED' }] }),
    } satisfies FlightListRecord);
  },
});

export const listEndpoints = [
  listOf({
    service: 'upgradeList',
    path: 'rb/passengerlistupgrade',
    // Having an upgrade code is enough: neither the segment nor check-in is looked at.
    isListed: (_record, { upgradeCode }) => Boolean(upgradeCode),
    before: [
      ['JUAN', 'LOPEZ', '2A'],
      ['MARIA', 'HERNANDEZ', ''],
    ],
    behind: [
      ['PABLO', 'RIOS', ''],
      ['WEI', 'LI', ''],
    ],
  }),
  listOf({
    service: 'standByList',
    path: 'rb/passengerliststandby',
    // Both conditions are needed, since a passenger on standby joins the list only once checked in
    // for that segment.
    isListed: (record, passenger, code) =>
      isCheckedIn(passenger, code) && isOnStandby(record, passenger, code),
    before: [
      ['CARMEN', 'ORTIZ', '27C'],
      ['RAUL', 'VEGA', '29E'],
      ['ELENA', 'SOTO', ''],
    ],
    behind: [['TOMAS', 'NAVARRO', '']],
  }),
];
