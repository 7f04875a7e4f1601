/*
 * Checks how `legFactsOf` settles the times, gates and connections of a leg when booking, schedule
 * change and live status say different things. Each case holds a name, a function that builds its
 * trip and picks some answers, and what these should be. Most go through `facts`, which takes a
 * prepared trip, a change to its record and live statuses by segment code; the others build the
 * trip themselves, because they need their own time or the leg as well. `check` gets the whole
 * list at the end.
 */
import { momentAt } from '@/core/dates/airportTime';
import { LegUIModel } from './LegUIModel';
import { legFactsOf } from './legFacts';
import type { SegmentRecord } from './record';
import type { Case } from './testing';
import { aTrip, at, check, DAY, HOUR, NOW, withSegments } from './testing';

/**
 * Turns the record into the fields that shall differ, as `changedTo` does. Derived from `aTrip`,
 * so that it follows its signature.
 */
type Change = Parameters<typeof aTrip>[1];

/** The facts of one leg of a fixed trip; the clock stands at noon on the first of March 2027 in Mexico City. */
const facts = (code: Parameters<typeof aTrip>[0], leg = 0, change?: Change, statuses = {}) => {
  const trip = aTrip(code, change, statuses);
  const wanted = trip.legCollection[leg];
  // For a leg without flights null is a proper answer, so a wrong index must not pass for one.
  if (!wanted) throw new Error('No such leg');
  // The time is read from the clock, not from `NOW`, so that a case can be set to another day, as
  // the one with the traveller between two flights is.
  return legFactsOf(Date.now(), wanted);
};

/** The schedule change of DELY05, set to other times. */
const changedTo =
  (times: Partial<SegmentRecord>): Change =>
  (record) => ({
    oldBookedLegCollection: record.oldBookedLegCollection.map((leg) => ({
      ...leg,
      segments: leg.segments.map((segment) => ({ ...segment, ...times })),
    })),
  });

/**
 * Live statuses are matched to flights by this code. The time in it is the booked departure,
 * 10:00, from which the delays below are measured.
 */
const toCancun = 'MEX_CUN_ZQ_2027-03-02T10:00:00_0047';

const cases: Case[] = [
  [
    'a schedule change puts its times before the booked ones',
    () => {
      // The change moves the departure from 10:00 to 10:45, hence 45. Without facts the empty
      // object gives undefined values, and the case fails by comparison instead of breaking off.
      const { arrival, departure, hasNewSchedule, movedBy } = facts('DELY05') ?? {};
      return [
        departure?.dateTime,
        departure?.formerDateTime,
        arrival?.formerDateTime,
        movedBy,
        hasNewSchedule,
      ];
    },
    ['2027-03-06T10:45:00', '2027-03-06T10:00:00', '2027-03-06T11:40:00', 45, true],
  ],
  [
    'also when it leaves earlier',
    () => facts('DELY05', 0, changedTo({ departureDateTime: '2027-03-06T09:40:00' }))?.movedBy,
    -20,
  ],
  [
    'the live status wins over both, and says where to board',
    () => {
      // The two times have different offsets: 10:30 at -06:00 is 16:30 UTC and 14:00 at -05:00 is
      // 19:00 UTC, so the flight takes 150 minutes, not the 210 that the clocks suggest. `N/A`
      // names no terminal, so terminal 2 remains.
      const status = {
        estimatedDepartureTime: '2027-03-02T10:30:00-06:00',
        estimatedArrivalTime: '2027-03-02T14:00:00-05:00',
        boardingGate: '52',
        boardingTerminal: 'N/A',
      };
      const { arrival, boarding, departure, duration, movedBy } =
        facts('CKIN02', 0, undefined, { [toCancun]: status }) ?? {};
      return [departure?.dateTime, arrival?.dateTime, duration, movedBy, boarding];
    },
    [
      '2027-03-02T10:30:00',
      '2027-03-02T14:00:00',
      150,
      30,
      { airport: '', dateTime: '', terminal: '2', gate: '52', isRemote: false },
    ],
  ],
  [
    'a diverted flight lands where its status says; a part of a through flight says nothing',
    () => [
      facts('CKIN02', 0, undefined, { [toCancun]: { arrivalAirport: 'MID' } })?.arrival.airport,
      facts('CKIN02', 0, undefined, { [toCancun]: { departureAirport: 'CUN', arrivalAirport: 'HAV' } })
        ?.arrival.airport,
    ],
    ['MID', 'CUN'],
  ],
  [
    'a flight that is called on time, and leaves 25 minutes later, is late',
    () =>
      [{ status: 'OnTime', departureDifferenceInMinutes: '25' }, { status: 'Scheduled' }].map(
        (status) =>
          aTrip('CKIN02', undefined, { [toCancun]: status }).getSegmentBySegmentCode(toCancun)?.status,
      ),
    ['Delayed', 'Scheduled'],
  ],
  [
    'a gate from a live status that nobody could renew gives way to what the trip has said since',
    () =>
      [0, 2].map((hoursOld) => {
        // A status told just now wins with gate 12; one that is two hours old loses to gate 14 of
        // the reservation.
        const status = { boardingGate: '12', toldAt: NOW - hoursOld * HOUR };
        const change = withSegments({ boardingGate: '14' });
        // The second leg is built from the segments of the first, so the age of the live status
        // has to survive being copied from model to model.
        const [leg] = aTrip('CKIN02', change, { [toCancun]: status }).legCollection;
        // Some screens build the models of single flights anew.
        return [leg, new LegUIModel({ segments: leg?.segments })].map(
          (each) => each && legFactsOf(NOW, each)?.boarding?.gate,
        );
      }),
    [
      ['12', '12'],
      ['14', '14'],
    ],
  ],
  [
    'a delay that nobody could ask about anew holds only while the trip speaks of it, as does its absence; a cancellation and an earlier departure hold',
    () =>
      [
        [0, 'Delayed', ''],
        [2, 'Delayed', ''],
        [2, 'Delayed', 'Delayed'],
        [2, 'Cancelled', ''],
        [2, 'Early', ''],
        [2, 'OnTime', 'Delayed'],
        [2, 'InAir', 'Delayed'],
      ].map(([hoursOld, live, status]) => {
        // A row gives the age of the live status in hours, its word, and the word of the trip. The
        // estimate is 11:30 throughout, so 10:00 in an answer shows that the live time was set
        // aside for the booked one.
        const told = {
          status: String(live),
          estimatedDepartureTime: '2027-03-02T11:30:00-06:00',
          toldAt: NOW - Number(hoursOld) * HOUR,
        };
        const trip = aTrip('CKIN02', withSegments({ status: String(status) }), { [toCancun]: told });
        // Some screens build the models of single flights anew.
        const [segment] = new LegUIModel({ segments: trip.legCollection[0]?.segments }).segments;
        // Characters 11 to 16 of the date and time are hours and minutes.
        return [segment?.status, segment?.getLiveFlightStatus(NOW).departureDateTime.slice(11, 16)];
      }),
    [
      ['Delayed', '11:30'],
      ['', '10:00'],
      ['Delayed', '11:30'],
      ['Cancelled', '11:30'],
      ['Early', '11:30'],
      ['Delayed', '10:00'],
      ['InAir', '11:30'],
    ],
  ],
  [
    'a late flight that is cancelled then has its booked time only',
    () => {
      // The estimate dates from when the flight was merely late. `getLiveFlightStatus` still gives
      // it for a cancelled flight, as the rows above show, so the facts have to leave it out
      // themselves: neither 10:30 nor a former time may appear.
      const status = { status: 'Cancelled', estimatedDepartureTime: '2027-03-02T10:30:00-06:00' };
      return facts('CKIN02', 0, undefined, { [toCancun]: status })?.departure;
    },
    { airport: 'MEX', dateTime: '2027-03-02T10:00:00', formerDateTime: '', isOff: true },
  ],
  [
    'a stand that a bus goes to is no gate',
    () => facts('CKIN02', 0, undefined, { [toCancun]: { boardingGate: '-R-' } })?.boarding,
    { airport: '', dateTime: '', terminal: '2', gate: '', isRemote: true },
  ],
  [
    'who waits between two flights is told when and where the next one leaves',
    at(NOW + 2 * DAY, () => facts('STBY11')?.boarding),
    { airport: 'MEX', dateTime: '2027-03-03T14:20:00', terminal: '2', gate: '', isRemote: false },
  ],
  ['an overnight flight lands a day later', () => facts('MULT09', 1)?.daysLater, 1],
  [
    'a connection is measured from flight to flight',
    () => facts('RTOK01', 1)?.stops,
    [
      {
        arrivalAirport: 'GDL',
        departureAirport: 'GDL',
        minutes: 165,
        isSwitchPlane: true,
        isRetimed: false,
        isAffected: false,
      },
    ],
  ],
  [
    'a late first flight eats it up',
    () => {
      const first = 'LAX_GDL_ZQ_2027-03-19T13:10:00_0679';
      // The next flight leaves at 20:05, so a landing at 20:30 comes 25 minutes too late. The
      // connection then has no length at all, null rather than a negative number.
      const status = { estimatedArrivalTime: '2027-03-19T20:30:00-06:00' };
      return facts('RTOK01', 1, undefined, { [first]: status })?.stops.map(({ isAffected, minutes }) => [
        minutes,
        isAffected,
      ]);
    },
    [[null, true]],
  ],
  [
    'what it leaves is tight until the next flight has been taken',
    () => {
      const first = 'LAX_GDL_ZQ_2027-03-19T13:10:00_0679';
      // Landing at 19:30 leaves 35 of the booked 165 minutes. That is tight at 19:50, but at 20:10
      // the next flight has left and there is nothing more to warn of.
      const status = { estimatedArrivalTime: '2027-03-19T19:30:00-06:00' };
      const [, leg] = aTrip('RTOK01', undefined, { [first]: status }).legCollection;
      return ['19:50', '20:10'].map(
        (time) => leg && legFactsOf(momentAt(`2027-03-19T${time}:00`), leg)?.stops[0]?.isAffected,
      );
    },
    [true, false],
  ],
  [
    'no plane goes on without those who are on board',
    () => {
      // `0229` and `229` have to be taken for the same flight number; with the same aircraft type
      // on both parts, the traveller doesn't switch planes.
      const first = { operatingFlightCode: '0229', aircraftType: '789', segmentCode: 'first' };
      const rest = { operatingFlightCode: '229', aircraftType: '789', segmentCode: 'rest' };
      // The connection is on the second leg of this trip; with the first one cut off, it is the
      // leg that `[leg]` picks below.
      const through: Change = (record) =>
        withSegments(first, rest)({ ...record, bookedLegCollection: record.bookedLegCollection.slice(1) });
      // The landing at 20:30 is later than the booked departure at 20:05, but the plane itself now
      // leaves at 21:15, which makes a stop of 45 minutes.
      const late = {
        first: { estimatedArrivalTime: '2027-03-19T20:30:00-06:00' },
        rest: { estimatedDepartureTime: '2027-03-19T21:15:00-06:00' },
      };
      const [leg] = aTrip('RTOK01', through, late).legCollection;
      const { hasMovedConnection, stops } = (leg && legFactsOf(NOW, leg)) ?? {};
      // The leg and its facts must agree that nothing is missed; `isRetimed` still tells that the
      // times of the stop have changed.
      return [leg?.hasMissedConnection(), hasMovedConnection, stops?.[0]];
    },
    [
      false,
      false,
      expect.objectContaining({ minutes: 45, isSwitchPlane: false, isRetimed: true, isAffected: false }),
    ],
  ],
  [
    'to a cancelled flight there is no connection to miss',
    () => {
      const first = 'LAX_GDL_ZQ_2027-03-19T13:10:00_0679';
      const next = 'GDL_MEX_ZQ_2027-03-19T20:05:00_0229';
      // The landing is as late as in the case where the connection is eaten up; only the
      // cancellation of the next flight turns `isAffected` to false.
      const statuses = {
        [first]: { estimatedArrivalTime: '2027-03-19T20:30:00-06:00' },
        [next]: { status: 'Cancelled' },
      };
      return facts('RTOK01', 1, undefined, statuses)?.stops[0]?.isAffected;
    },
    false,
  ],
  [
    'at a hidden stop the traveller stays on board',
    () => facts('HIDD08')?.stops,
    [
      {
        arrivalAirport: 'HMO',
        departureAirport: 'HMO',
        minutes: 45,
        isSwitchPlane: false,
        isRetimed: false,
        isAffected: false,
      },
    ],
  ],
  [
    'a hidden stop lasts as long as it says itself, as in the details',
    () => {
      // Read from an unchanged trip, so that the stop keeps its airport and times and differs in
      // its duration alone.
      const stop = aTrip('HIDD08').legCollection[0]?.segments[0]?.hiddenStop;
      // The stop's own duration goes before its times, as in `minutesAtStop`: 70 here, although
      // the times are those of the case with 45.
      return facts('HIDD08', 0, withSegments({ hiddenStop: stop && { ...stop, duration: 70 } }))?.stops[0]
        ?.minutes;
    },
    70,
  ],
  ['a leg without flights has no facts', () => facts('BROK14'), null],
  [
    'of two flights on one route only the nearer one has changed',
    () => {
      const later = { departureDateTime: '2027-03-20T10:00:00', arrivalDateTime: '2027-03-20T11:40:00' };
      // The empty object leaves the first flight as it is; the second is the same route two weeks
      // later under its own code.
      const record = aTrip('DELY05', withSegments({}, { ...later, segmentCode: 'later' }));
      const [leg] = record.legCollection;
      const found = leg && legFactsOf(Date.now(), leg);
      // Departure comes from the first flight and arrival from the last, so the pair shows both:
      // the first has moved to 10:45, while the second keeps its booked 11:40. A change matched by
      // route alone would move the second as well.
      return [found?.departure.dateTime, found?.arrival.dateTime];
    },
    ['2027-03-06T10:45:00', '2027-03-20T11:40:00'],
  ],
];

check(cases);
