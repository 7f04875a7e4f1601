/*
 * Checks in one table what Home says about a trip, which alerts it shows, where late blocks are
 * let in and how long a meal can be chosen. For the header, `headOf` runs the real chain from the
 * nearest trip through its state to the words, and joins them into one line. The helpers after it
 * bend sample trips into delays, diversions and missed connections. They do so in two ways: the
 * second argument of `aTrip` changes the reservation, the third overrides single flights by
 * segment code. Time is a plain argument throughout, so a case moves the clock instead of waiting.
 */
import { englishAtStart } from '@/core/copy/englishAtStart';
import { translate } from '@/core/copy/translate';
import { localTimeAt, momentAt } from '@/core/dates/airportTime';
import { TypeReservation } from '@/core/reservation/heldReservation';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import type { ReservationInput } from '@/reservation/model/ReservationModel';
import type { Case } from '@/reservation/model/testing';
import {
  aTrip,
  check,
  DAY,
  HOUR,
  MINUTE,
  NOW,
  withCoupons,
  withPassengers,
  withSegments,
} from '@/reservation/model/testing';
import { toApiModel } from '../meal/useEligibilityMealPreSelect';
import { letIn } from '../page/Blocks';
import { ALERTS, alertsOf } from '../toasts/alerts';
import { headerStateOf } from './headerState';
import { flightFactsOf, headerTitleOf, lostElsewhereOf } from './headerWords';
import { nearestTripOf } from './useNearestTrip';

/**
 * Stands in for the airport data of the app. A code that is not listed appears as it is in the
 * expected line.
 */
const CITIES: Record<string, string> = {
  CUN: 'Cancún',
  LAX: 'Los Angeles',
  MID: 'Mérida',
  MEX: 'Mexico City',
};

/** "checkin · Tomorrow you fly to Cancún · OnTime ZQ 47 · Terminal 2 · Gate – · Leaves in 22 h" */
const headOf =
  (...trips: FlightDetail[]) =>
  (now: number): string => {
    // Picks from all the trips given, as Home does, so a case can also prove which trip wins: a
    // refunded CKIN02 gives way to RTOK01.
    const nearest = nearestTripOf(now, trips);
    if (!nearest) return 'none';
    const header = headerStateOf(now, nearest);
    const facts = flightFactsOf(now, header, translate);
    const cityOf = (airport: string): string => CITIES[airport] ?? airport;
    // The order of the parts is what the expected lines rely on. Legs lost elsewhere add a part
    // only where there are any, and a flight with an empty status leaves a leading blank, which
    // `trim` takes off: " ZQ 47" becomes "ZQ 47".
    return [
      header.kind,
      headerTitleOf(header, cityOf, translate),
      ...lostElsewhereOf(header, cityOf, translate),
      `${facts?.status} ${facts?.flightNumbers}`.trim(),
      ...(facts?.details.map(
        ({ label, value }) => `${englishAtStart[label as 'TH_HOME_TERMINAL']} ${value}`,
      ) ?? []),
    ].join(' · ');
  };

/**
 * Moves only the clock, not the trip. CKIN02 leaves in 22 h, so 21 h 30 min later the line has to
 * say 30 min.
 */
const at = (moment: number, answer: (now: number) => unknown) => (now: number) => answer(now + moment);
/**
 * Facts under which just the login alert holds. `isPasswordGood` and `isEmailVerified` are left
 * out on purpose of the cases, as missing means unknown and must not warn. `isMultipleTickets` is
 * required, so each case sets it.
 */
const refused = { hasNewGate: false, isFocused: true, isLoggedIn: true, isLoginDown: true, hasPolicy: false };

/**
 * Gives the minutes left for each segment, or undefined once no meal can be chosen. The sample
 * starts with 7130 left: after 5690 minutes 1440 remain, which equals the minimum and still
 * counts, and one minute later the answer is undefined.
 */
const meal =
  (change: Parameters<typeof aTrip>[1], sinceMinutes = 0) =>
  (now: number) =>
    toApiModel(now + sinceMinutes * MINUTE, {
      flight: aTrip('MEAL23', change),
      maxLimitToMealPreselect: 7130,
      minLimitToMealPreselect: 1440,
    })?.segments.map(({ remainingSegmentTimeToDeparture }) => remainingSegmentTimeToDeparture);

/** The order of five blocks, each 100 high, of which the first 200 are in sight. */
const letInAll = (shown: string[], late: string[]) => {
  const order = ['a', 'b', 'c', 'd', 'e'];
  const heights = new Map(order.map((name) => [name, 100]));
  const start: Parameters<typeof letIn>[0] = { order, shown };
  // Each block is let in on the outcome of the one before, so the order of `late` matters. With e
  // and d filling the 200 in sight, c goes under d, b then goes between d and c, and a between d
  // and b, which ends as e, d, a, b, c.
  return late.reduce((before, name) => letIn(before, name, heights, 200), start).order;
};

/** RTOK01 after one of its legs was cancelled. */
const withoutLeg = (lost: number): FlightDetail =>
  aTrip('RTOK01', ({ bookedLegCollection }) => ({
    bookedLegCollection: bookedLegCollection.map((leg, index) => ({
      ...leg,
      segments: leg.segments.map((segment) =>
        index === lost ? { ...segment, status: 'Cancelled' } : segment,
      ),
    })),
  }));

/** STBY11, whose first flight lands after the second has left. */
const missing = (change: ReservationInput = {}): FlightDetail => {
  const [first, second] = aTrip('STBY11').legCollection[0]?.segments ?? [];
  // Borrows the arrival of the second flight as the arrival of the first. That is sure to be after
  // the second has left, whatever times the sample has.
  const late = { estimatedArrivalTime: second?.arrivalDateTime };
  // `change` touches the reservation itself and is independent of the late arrival, so a case can
  // add an unpaid booking and see which of the two comes first.
  return aTrip('STBY11', () => change, { [first?.segmentCode ?? '']: late });
};

/** RTOK01, whose way out has ended elsewhere. */
const diverted = (): FlightDetail => {
  const segmentCode = aTrip('RTOK01').legCollection[0]?.segments[0]?.segmentCode ?? '';
  // Only the airport of arrival differs from the plan, which was Los Angeles. Status and times
  // stay as they are, so the diversion has to be recognised from the airport alone.
  return aTrip('RTOK01', undefined, { [segmentCode]: { arrivalAirport: 'CUN' } });
};

/** CKIN02 at another time than planned, with everybody checked in unless `change` says otherwise. */
const moved = (
  minutes: number,
  boardingGate = '21',
  change: Parameters<typeof aTrip>[1] = withPassengers(withCoupons('CKIN')),
): FlightDetail => {
  const flight = aTrip('CKIN02').legCollection[0]?.segments[0];
  // The sign decides, and the amount is passed on separately as the difference in minutes.
  const status = minutes > 0 ? 'Delayed' : 'Early';
  // Fits 45 and -45 only, around a planned departure at 10:00. Another amount would need its own
  // time here, or the two would contradict each other.
  const estimatedDepartureTime = `2027-03-02T${minutes > 0 ? '10:45' : '09:15'}:00`;
  // Boarding stays at 08:35 either way. The samples start 22 h before 10:00, so 20 h later it is
  // 08:00 and the last hour before boarding has begun, while after 18 h it is 06:00 and a late
  // flight still leads with its delay.
  return aTrip('CKIN02', change, {
    [flight?.segmentCode ?? '']: {
      status,
      departureDifferenceInMinutes: minutes,
      estimatedDepartureTime,
      boardingGate,
      boardingTime: '2027-03-02T08:35:00',
    },
  });
};

/** CKDL19, whose first flight lands so late that little time is left for the second. */
const atRisk = (): FlightDetail => {
  const [first] = aTrip('CKDL19').legCollection[0]?.segments ?? [];
  // The date comes from the sample flight, so the new times stay on its day. The 11:50 below and
  // the 100 minutes belong together, for a plan of 10:10, and have to change together.
  const day = first?.departureDateTime.slice(0, 10);
  return aTrip('CKDL19', undefined, {
    [first?.segmentCode ?? '']: {
      status: 'Delayed',
      departureDifferenceInMinutes: 100,
      estimatedDepartureTime: `${day}T11:50:00`,
      estimatedArrivalTime: `${day}T13:15:00`,
    },
  });
};

/** CONX21, whose second flight boards 40 minutes before it leaves. */
const connecting = (): FlightDetail => {
  const [, next] = aTrip('CONX21').legCollection[0]?.segments ?? [];
  // Reckoned back from the departure as a moment and then turned into local time again, the form
  // in which flights carry their times. The cases at 48 and 52 minutes lie on either side of this
  // boarding time.
  const boards = momentAt(next?.departureDateTime) - 40 * MINUTE;
  return aTrip('CONX21', undefined, {
    [next?.segmentCode ?? '']: { status: 'OnTime', boardingGate: '21', boardingTime: localTimeAt(boards) },
  });
};

const cases: Case[] = [
  ['no trip', headOf(), 'none'],
  [
    'far off, whatever was opened last',
    headOf(aTrip('PAST06'), aTrip('RTOK01'), aTrip('MULT09')),
    'manage · You fly to Los Angeles in 10\u00A0days · Scheduled ZQ 646 · Terminal 2 · Check-in opens in 8 days',
  ],
  [
    'check-in is open',
    headOf(aTrip('RTOK01'), aTrip('CKIN02')),
    'checkin · Tomorrow you fly to Cancún · Scheduled ZQ 47 · Terminal 2 · Gate – · Leaves in 22 h',
  ],
  [
    'checked in',
    headOf(aTrip('CKIN02', withPassengers(withCoupons('CKIN')))),
    'boardingPass · Tomorrow you fly to Cancún · Scheduled ZQ 47 · Terminal 2 · Gate – · Leaves in 22 h',
  ],
  [
    'the last hour, past which nobody counts up',
    at(21 * HOUR + 30 * MINUTE, headOf(aTrip('CKIN02', withPassengers(withCoupons('CKIN'))))),
    'boardingPass · Today you fly to Cancún · Scheduled ZQ 47 · Terminal 2 · Gate – · Leaves in 30 min',
  ],
  [
    'between two flights it speaks of the second',
    headOf(aTrip('CONX21')),
    'connection · Next, your flight to Cancún · Scheduled ZQ 548 · Terminal 2 · Gate – · Leaves in 1 h',
  ],
  [
    'the gate, once the second one boards',
    at(52 * MINUTE, headOf(connecting())),
    expect.stringMatching(/^connection · Go to gate 21 · OnTime ZQ 548 · /),
  ],
  [
    'and not before',
    at(48 * MINUTE, headOf(connecting())),
    expect.stringMatching(/ · Next, your flight to /),
  ],
  ['in the air', headOf(aTrip('FLYN22')), 'inFlight · You’re on your way to Mérida · ZQ 828'],
  [
    'moved',
    headOf(aTrip('DELY05')),
    expect.stringMatching(/^delayed · Your flight is delayed · Delayed ZQ 918/),
  ],
  [
    'the gate of a late flight, in the last hour before it boards',
    at(20 * HOUR, headOf(moved(45))),
    'delayed · Go to gate 21 · Delayed ZQ 47 · Terminal 2 · Gate 21 · Boards 08:35',
  ],
  [
    'and not before, though that is known',
    at(18 * HOUR, headOf(moved(45))),
    'delayed · Your flight is delayed · Delayed ZQ 47 · Terminal 2 · Gate 21 · Boards 08:35',
  ],
  [
    'the gate of an early flight',
    at(18 * HOUR, headOf(moved(-45))),
    expect.stringMatching(/ · Go to gate 21 · Early /),
  ],
  [
    'when a moved flight boards, while it has no gate',
    at(20 * HOUR, headOf(moved(45, ''))),
    expect.stringMatching(/ · Boarding starts at 08:35 · Delayed /),
  ],
  [
    'the counter, where check-in for a late flight has closed',
    at(22 * HOUR, headOf(moved(45, '21', withSegments({ windowSegmentStatus: 'CLOSED' })))),
    expect.stringMatching(/^delayed · Check-in has closed · Delayed /),
  ],
  [
    'a delay that may cost the connection',
    headOf(atRisk()),
    expect.stringMatching(/^delayed · Connection at risk · Delayed /),
  ],
  [
    'to be paid',
    headOf(aTrip('HOLD03')),
    expect.stringMatching(/^unpaid · Pay to keep your flight · ZQ 921/),
  ],
  [
    'perhaps paid just now, with time to see',
    headOf(aTrip('HOLD03', () => ({ chargeSentAt: NOW, ticketTimeLimit: NOW + 20 * MINUTE }))),
    expect.stringMatching(/^unpaid · We’re confirming your payment · /),
  ],
  [
    'perhaps paid just now, and lost before anybody knows',
    headOf(aTrip('HOLD03', () => ({ chargeSentAt: NOW, ticketTimeLimit: NOW + 11 * MINUTE }))),
    expect.stringMatching(/^unpaid · You have 10 min to confirm your payment · /),
  ],
  [
    'perhaps paid a while ago, and lost a few minutes from now',
    at(
      12 * MINUTE,
      headOf(aTrip('HOLD03', () => ({ chargeSentAt: NOW, ticketTimeLimit: NOW + 20 * MINUTE }))),
    ),
    expect.stringMatching(/^unpaid · You have 7 min to confirm your payment · /),
  ],
  [
    'where the traveller was taken, and not the way back a week later',
    at(10 * DAY + 3 * HOUR, headOf(diverted())),
    expect.stringMatching(/^missed · Your flight was diverted to Cancún · /),
  ],
  ['nothing of it once they are back', at(19 * DAY, headOf(diverted())), 'none'],
  ['a missed connection', headOf(missing()), expect.stringMatching(/^missed · /)],
  [
    'which comes after what is still to be paid',
    headOf(missing({ typeReservation: TypeReservation.ONHOLD })),
    expect.stringMatching(/^unpaid · /),
  ],
  ['cancelled', headOf(aTrip('CANC04')), 'cancelled · Your flight is canceled · Cancelled ZQ 175'],
  [
    'where the first flight boards, though the one after it is cancelled',
    headOf(aTrip('CKDL19', withSegments({ status: '' }, { status: 'Cancelled' }))),
    'cancelled · One of your flights is canceled · Cancelled ZQ 237, ZQ 821 · Terminal 1 · Gate – · Leaves in 22 h',
  ],
  [
    'the way home, with the way out cancelled days ago',
    at(11 * DAY, headOf(withoutLeg(0))),
    expect.stringMatching(
      /^manage · You fly to Mexico City in 7\u00A0days · Your flight from Mexico City to Los Angeles is canceled · Scheduled/,
    ),
  ],
  [
    'the way out, with the way home cancelled',
    headOf(withoutLeg(1)),
    expect.stringMatching(/ · Your flight from Los Angeles to .* is canceled · Scheduled/),
  ],
  [
    'refused at the gate, which counts more than what became of the flight',
    headOf(
      aTrip('DENY10', ({ bookedLegCollection }) => ({
        bookedLegCollection: bookedLegCollection.map((leg) => ({
          ...leg,
          segments: leg.segments.map((segment) => ({ ...segment, status: 'Cancelled' })),
        })),
      })),
    ),
    'denied · You couldn’t board this flight · Unavailable ZQ 511',
  ],
  [
    'refunded is not refused',
    headOf(aTrip('CKIN02', () => ({ isRefunded: true }))),
    'refunded · We refunded your trip to Cancún · ZQ 47',
  ],
  [
    'a refunded trip gives way to the one that is flown',
    headOf(
      aTrip('CKIN02', () => ({ isRefunded: true })),
      aTrip('RTOK01'),
    ),
    expect.stringMatching(/^manage · You fly to Los Angeles/),
  ],
  ['nothing left to fly', at(30 * DAY, headOf(aTrip('CKIN02'))), 'none'],

  [
    'a new gate silences the rest',
    () => alertsOf({ ...refused, hasNewGate: true, isMultipleTickets: true, isPasswordGood: false }),
    [ALERTS.GATE],
  ],
  [
    'a policy silences what is about the account',
    () => alertsOf({ ...refused, hasPolicy: true, isMultipleTickets: true, isPasswordGood: false }),
    [ALERTS.IROPS, ALERTS.MULTIPLE_TICKETS],
  ],
  [
    'the others stand together',
    () => alertsOf({ ...refused, isEmailVerified: false, isMultipleTickets: true, isPasswordGood: false }),
    [ALERTS.LOGIN_DOWN, ALERTS.PASSWORD, ALERTS.MAIL, ALERTS.MULTIPLE_TICKETS],
  ],
  [
    'what nobody knows of a password is no reason to warn',
    () => alertsOf({ ...refused, isFocused: false, isMultipleTickets: false }),
    [],
  ],

  [
    'a late block moves nothing that is in sight',
    () => letInAll(['a', 'c', 'e'], ['b', 'd']),
    ['a', 'c', 'b', 'd', 'e'],
  ],
  [
    'blocks that come one upon the other go right under what is in sight, not to the end',
    () => letInAll([], ['e', 'd', 'c', 'b', 'a']),
    ['e', 'd', 'a', 'b', 'c'],
  ],

  ['a meal for the front cabin', meal(undefined), [7130]],
  ['by the time since the answer', meal(undefined, 100), [7030]],
  ['until shortly before', meal(undefined, 7130 - 1440), [1440]],
  ['and no later', meal(undefined, 7130 - 1439), undefined],
  ['not in the back', meal(() => ({ bookedLegCollection: aTrip('CKIN02').bookedLegCollection })), undefined],
];

// The rows are only data until they are handed over here.
check(cases);
