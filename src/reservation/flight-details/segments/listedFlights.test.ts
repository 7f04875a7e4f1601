/*
 * Checks `listedFlights` against two sample trips: RTOK01, whose second leg connects in GDL, and
 * HIDD08, a single flight split in two by a hidden stop. Each helper builds a fresh trip, applies
 * live statuses or changed records, takes the segments of one leg from `FlightDetailsHelper` and
 * returns the finished list, so the rows share no changed state. `connection` narrows that list to
 * what the first flight says about the wait after it. A final row uses DELY05 for a flight touched
 * by a schedule change.
 */
import { FlightDetailsHelper } from '../../model/FlightDetailsHelper';
import type { FlightStatusEntry, SegmentRecord } from '../../model/record';
import { aTrip, at, check, DAY, NOW, withSegments } from '../../model/testing';
import type { ZoneOf } from './listedFlights';
import { listedFlights } from './listedFlights';

/**
 * Knows the clock of the hidden stop's airport only. Both parts of the HIDD08 flight ask for that
 * airport, so each gets a duration of its own; a lookup that finds nothing makes them fall back to
 * the total.
 */
const zones: ZoneOf = (airport) => (airport === 'HMO' ? 'America/Hermosillo' : undefined);

/** The way home of RTOK01: LAX to GDL, 2 h 45 min there, GDL to MEX. */
function wayHome(
  statuses: Record<string, FlightStatusEntry> = {},
  next: Partial<SegmentRecord> = {},
  changed?: Partial<SegmentRecord>,
) {
  // `next` overrides the second flight of each booked leg. `changed` decides whether the way home
  // has an old booking at all: without it the slice starts past that leg, with it the leg's old
  // flights after the first carry the changed values.
  const trip = aTrip(
    'RTOK01',
    (record) => ({
      oldBookedLegCollection: record.bookedLegCollection.slice(changed ? 1 : 2).map((leg) => ({
        ...leg,
        segments: leg.segments.slice(1).map((segment) => ({ ...segment, ...changed })),
      })),
      bookedLegCollection: record.bookedLegCollection.map((leg) => ({
        ...leg,
        segments: leg.segments.map((segment, index) => (index === 1 ? { ...segment, ...next } : segment)),
      })),
    }),
    statuses,
  );
  // Index 1 is the way home. The list is built from this leg's segments, while the whole trip goes
  // along for statuses and cancellations.
  const segments = new FlightDetailsHelper(trip).getSegmentsByLegCode(trip.legCollection[1]?.legCode);
  return listedFlights({ trip, now: Date.now(), segments, zoneOf: zones });
}

/**
 * Codes of the two flights home in travel order, read from an unchanged trip. They serve as keys
 * for the statuses, so they have to match the codes in the trips that `wayHome` builds.
 */
const [toGuadalajara = '', toMexico = ''] = aTrip('RTOK01').legCollection[1]?.getAllSegmentCodesArray() ?? [];

/** The status of a flight that leaves and arrives so many minutes later. */
function moved(segmentCode: string, minutes: number): Record<string, FlightStatusEntry> {
  // Starts from the booked times, so the minutes count from the booking and not from an earlier
  // move.
  const segment = aTrip('RTOK01').getSegmentBySegmentCode(segmentCode);
  // The local time is read as UTC only to do the sum, and the cut to 19 characters drops the
  // milliseconds and the Z again. With 20 minutes, 2027-03-19T21:05:00 becomes
  // 2027-03-19T21:25:00, whatever zone the test runs in.
  const later = (dateTime = '') =>
    new Date(Date.parse(`${dateTime}Z`) + minutes * 60_000).toISOString().slice(0, 19);
  // Both ends move by the same amount, so the flight keeps its length and only the wait beside it
  // changes.
  return {
    [segmentCode]: {
      departureDifferenceInMinutes: minutes,
      estimatedDepartureTime: later(segment?.departureDateTime),
      estimatedArrivalTime: later(segment?.arrivalDateTime),
    },
  };
}

/**
 * The booked wait is 165 minutes. Moving the second flight by 20 gives 185; moving the first by
 * 140 leaves 25, and by 180 would leave -15, which is told as 0 with the missed warning.
 */
const connection = (...flights: Parameters<typeof wayHome>) => {
  const { connection: between } = wayHome(...flights)[0] ?? {};
  return [between?.minutes, between?.hasAffectation, between?.warning];
};

/**
 * The status is filed under the code of the whole flight, not of a part. Both parts find it
 * through their `originalSegmentCode`, which is how one delay reaches two rows of the list.
 */
function withStop(status?: FlightStatusEntry, zoneOf = zones) {
  const [code = ''] = aTrip('HIDD08').legCollection[0]?.getAllSegmentCodesArray() ?? [];
  const trip = aTrip('HIDD08', withSegments({}), status && { [code]: status });
  const segments = new FlightDetailsHelper(trip).getSegmentsByLegCode(trip.getFirstLegCode());
  return listedFlights({ trip, now: Date.now(), segments, zoneOf });
}

// Each row holds a sentence, a function to run and the value it has to return. Some sentences
// continue the one before, so the order of the rows matters to a reader.
check([
  ['a connection is as it was booked while nothing has moved', () => connection(), [165, false, undefined]],
  ['a later next flight leaves more time', () => connection(moved(toMexico, 20)), [185, true, undefined]],
  [
    'which is nothing to who stays on board',
    () => {
      // Giving the next flight the aircraft and number of the first makes the two one through
      // flight. The wait still grows to 185, but `hasAffectation` stays false because nobody
      // changes planes.
      const { aircraftType, operatingFlightCode } =
        aTrip('RTOK01').getSegmentBySegmentCode(toGuadalajara) ?? {};
      return connection(moved(toMexico, 20), { aircraftType, operatingFlightCode });
    },
    [185, false, undefined],
  ],
  ['an earlier one leaves less', () => connection(moved(toMexico, -20)), [145, true, undefined]],
  [
    'a late arrival with time to spare is no trouble',
    () => connection(moved(toGuadalajara, 30)),
    [135, false, undefined],
  ],
  [
    'one that leaves hardly any time is',
    () => connection(moved(toGuadalajara, 140)),
    [25, true, 'TH_LEG_CONNECTION_AT_RISK'],
  ],
  [
    'who lands after the next flight has left has no time',
    () => connection(moved(toGuadalajara, 180)),
    [0, true, 'TH_LEG_CONNECTION_MISSED'],
  ],
  [
    'a flight in the place of the next one leaves another time, not that of the booked one',
    () =>
      connection(
        {},
        { segmentStatusCode: 'WK' },
        {
          segmentCode: 'GDL_MEX_ZQ_2027-03-19T21:05:00_0231',
          segmentStatusCode: 'SC',
          operatingFlightCode: '0231',
          departureDateTime: '2027-03-19T21:05:00',
          arrivalDateTime: '2027-03-19T22:30:00',
        },
      )[0],
    225,
  ],
  [
    'the next flight may leave from another airport, and nothing follows the last',
    () => wayHome({}, { departureAirport: 'NLU' }).map((flight) => flight.connection?.isTransferLeg),
    [true, undefined],
  ],
  [
    'who was diverted to where the next flight leaves changes no airport',
    () => wayHome({ [toGuadalajara]: { arrivalAirport: 'TIJ' } }, { departureAirport: 'TIJ' })[0]?.connection,
    {
      arrivalAirport: 'TIJ',
      departureAirport: 'TIJ',
      minutes: 165,
      isSwitchPlane: true,
      isTransferLeg: false,
      hasAffectation: false,
      warning: undefined,
    },
  ],
  [
    'who is taken on from there too late for the next flight reads so, as after a delay',
    () => {
      // Puts a flight from TIJ to GDL between the two booked ones, and diverts the first to TIJ.
      // The list then has three flights, and the wait after the middle one has to be worked out
      // with the flight before it.
      const trip = aTrip(
        'RTOK01',
        ({ bookedLegCollection: legs }) => ({
          bookedLegCollection: legs.map(({ segments: [first, ...others], ...leg }) => {
            // Landing at 21:00 is too late for the flight to MEX: the row above puts 21:05 at 225
            // minutes after the booked arrival, so the booked 165 minutes end at 20:05.
            const times = {
              departureDateTime: '2027-03-19T18:30:00',
              arrivalDateTime: '2027-03-19T21:00:00',
            };
            // Copies the first flight and then overrides it, so the arrival airport stays the
            // same. The separate `segmentCode` keeps the diversion, filed under the first flight's
            // code, from applying to this one too.
            const wayOn = { ...first, ...times, segmentCode: 'TIJ_GDL', departureAirport: 'TIJ' };
            return { ...leg, segments: [first, { ...wayOn, operatingFlightCode: '1999' }, ...others] };
          }) as typeof legs,
        }),
        { [toGuadalajara]: { arrivalAirport: 'TIJ' } },
      );
      const segments = new FlightDetailsHelper(trip).getSegmentsByLegCode(trip.legCollection[1]?.legCode);
      return listedFlights({ trip, now: NOW, segments, zoneOf: zones }).map(
        (each) => each.connection?.warning,
      );
    },
    [undefined, 'TH_LEG_CONNECTION_MISSED', undefined],
  ],
  [
    'each part of a flight with a stop has a duration of its own',
    () => withStop().map(({ duration, isTotalDuration }) => [duration, isTotalDuration]),
    [
      [155, undefined],
      [80, undefined],
    ],
  ],
  [
    'where the clock at the stop is unknown, that of the whole flight is told once',
    () =>
      withStop(undefined, () => undefined).map(({ duration, isTotalDuration }) => [
        duration,
        isTotalDuration,
      ]),
    [
      [0, true],
      [280, true],
    ],
  ],
  [
    'a through flight goes on without a change of planes',
    () => {
      // Same aircraft and flight number as the first flight, tried against an unchanged next
      // flight: the empty override gives true, the copied values give false.
      const { aircraftType, operatingFlightCode } = wayHome()[0]?.segment ?? {};
      return [{}, { aircraftType, operatingFlightCode }].map(
        (next) => wayHome({}, next)[0]?.connection?.isSwitchPlane,
      );
    },
    [true, false],
  ],
  [
    'a stop lasts as long as it says itself, and one of no time has no row',
    () =>
      [30, 0].map((duration) => {
        const stop = aTrip('HIDD08').legCollection[0]?.segments[0]?.hiddenStop;
        // Arrival and departure at the stop are made equal, so a result of 30 can only come from
        // the stop's own `duration`. With 0 there is no time, warning or transfer to tell, and the
        // connection is left out.
        const hiddenStop = stop && { ...stop, duration, departureDateTime: stop.arrivalDateTime };
        const trip = aTrip('HIDD08', withSegments({ hiddenStop }));
        const segments = new FlightDetailsHelper(trip).getSegmentsByLegCode(trip.getFirstLegCode());
        return listedFlights({ trip, now: Date.now(), segments, zoneOf: zones })[0]?.connection?.minutes;
      }),
    [30, undefined],
  ],
  [
    'the traveller stays on board at the stop',
    () => withStop()[0]?.connection,
    {
      arrivalAirport: 'HMO',
      departureAirport: 'HMO',
      minutes: 45,
      isSwitchPlane: false,
      isTransferLeg: false,
      hasAffectation: false,
    },
  ],
  [
    'a late flight tells its own two ends, and nothing of the stop',
    () =>
      withStop({
        status: 'Delayed',
        estimatedDepartureTime: '2027-03-13T10:00:00-06:00',
        estimatedArrivalTime: '2027-03-13T12:40:00-08:00',
      }).map(({ facts, status }) => [facts.departure.dateTime, facts.arrival.dateTime, status]),
    [
      ['2027-03-13T10:00:00', '', 'Delayed'],
      ['', '2027-03-13T12:40:00', 'Delayed'],
    ],
  ],
  [
    'the flight after a cancelled one has no times, word or gate for the traveller',
    () => {
      // Looks at the second flight, which is on time itself. Since the first is cancelled the
      // traveller won't be on it, so its OnTime status is blanked and gate 46 is dropped.
      const [, { facts, status } = {}] = wayHome({
        [toGuadalajara]: { status: 'Cancelled' },
        [toMexico]: { status: 'OnTime', boardingGate: '46' },
      });
      return [facts?.arrival.isOff, status, facts?.boarding];
    },
    [true, '', null],
  ],
  [
    'a flight that has arrived is no longer late',
    at(NOW + 20 * DAY, () => wayHome({ [toGuadalajara]: { status: 'Delayed' } })[0]?.status),
    'Flown',
  ],
  [
    'a schedule change tells what became of the flight it touched',
    () => {
      // No status is passed in, so the delay of 45 minutes has to come from the trip as `aTrip`
      // builds it.
      const trip = aTrip('DELY05');
      const segments = new FlightDetailsHelper(trip).getSegmentsByLegCode(trip.getFirstLegCode());
      const [first] = listedFlights({ trip, now: Date.now(), segments, zoneOf: zones });
      return [first?.status, first?.facts.movedBy];
    },
    ['Delayed', 45],
  ],
]);
