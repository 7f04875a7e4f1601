import { changeTrip } from '@backend/control';
import type { Flight } from '@backend/fixtures/parts';
import { buildLeg, eachSegment } from '@backend/fixtures/parts';
import { ana, luis } from '@backend/fixtures/travellers';
import { buildTrip } from '@backend/fixtures/trips';
import { TIMETABLE } from '@backend/flights/timetable';
import { changeReservation, reservationOf } from '@backend/reservations/reservations';
import { act, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Share, View } from 'react-native';
import { flightsWithPasses, passesOf } from '@/checkin/boarding-pass/passes';
import { passFactsOf } from '@/checkin/boarding-pass/passFacts';
import { CheckinStep } from '@/checkin/models/CheckinStep';
import { localTimeAt, momentAt } from '@/core/dates/airportTime';
import { TripType } from '@/core/reservation/tripType';
import { flightsOfTrips } from '@/flight-tracker/model/tripFlights';
import { HeaderWithReservation } from '@/home/headers/HeaderWithReservation';
import { nearestTripOf } from '@/home/trip/useNearestTrip';
import { CknReminderNotification, remindersOf } from '@/notifications/reminders/reminders';
import { markFirstScreen } from '@/platform/firstScreen';
import { getFlightStatus } from '@/reservation/data/reservationCache';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { FlightDetail } from '@/reservation/model/FlightDetail';
import { flightNumberOf } from '@/reservation/model/LegUIModel';
import type { PassengerRecord, ReservationRecord } from '@/reservation/model/record';
import { DAY, HOUR } from '@/reservation/model/testing';
import { backend, renewBackend } from '@/testing/backend';
import { settle } from '@/testing/lifecycle';
import { renderScreen } from '@/testing/render';
import { addTrip, openTrip } from '@/testing/trips';
import { SegmentsDetails } from '@/trips/flight-details/trip/SegmentsDetails';
import { MyTripCardInitial } from '@/trips/list/card/MyTripCardInitial';
import ReravoZozStack from '@/trips/travel-hub/ReravoZozStack';
import { useReravoZozShareController } from '@/trips/travel-hub/share/useReravoZozShareController';

type CouponRecord = PassengerRecord['ticketInfo']['coupons'][number];

const CODE = 'CKIN02';

/** "MEX 14:40 MTY 1040 2": from where, when, where to, the number, and days after the tenth of March, or "today". */
type Way = string;

interface State {
  legs: Way[][];
  /** What a schedule change has put in the place of the leg with this index. */
  changed?: [leg: number, ...ways: Way[]];
  /** Coupons by flight number, for each traveller. */
  coupons?: Record<string, string>[];
  change?: Omit<Parameters<typeof changeTrip>[0], 'code'>;
  isDenied?: boolean;
  isRefunded?: boolean;
}

const minutesOf = (number: string): number =>
  TIMETABLE.find((flight) => flight.number === number)?.duration ?? 100;

function flightOf(way: Way): Flight {
  const [from, time = '', to, number = '', later = '0'] = way.split(' ');
  const today = localTimeAt(Date.now()).slice(0, 10);
  const day = later === 'today' ? 0 : (Date.UTC(2027, 2, 10 + Number(later)) - Date.parse(today)) / DAY;
  return { from, to, number, time, day, minutes: minutesOf(number) } as Flight;
}

const withCoupons = (
  { passengers }: ReservationRecord,
  statusOf: (coupon: CouponRecord, traveller: number) => string | undefined,
) =>
  passengers.map(({ ticketInfo, ...passenger }, index) => ({
    ...passenger,
    ticketInfo: {
      ...ticketInfo,
      coupons: ticketInfo.coupons.map((coupon) => ({
        ...coupon,
        couponStatus: statusOf(coupon, index) ?? coupon.couponStatus,
      })),
    },
  }));

function prepare({ change, changed, coupons = [{}], isDenied, isRefunded = false, legs }: State): void {
  const now = Date.now();
  const trip = {
    legs: legs.map((ways) => ways.map(flightOf)),
    travellers: [ana, luis].slice(0, coupons.length),
  };
  const [place, ...ways] = changed ?? [];
  const inState = (segmentStatusCode: string) => () => ({ segmentStatusCode });
  const [year, month, date, time] = new Date(now).toISOString().split(/[-T.]/);
  changeReservation(CODE, backend.world, () => {
    const record = buildTrip(CODE, trip, now);
    return {
      ...record,
      isRefunded,
      ...(legs.length > 2 && { tripType: TripType.MULTI_CITY }),
      bookedLegCollection: record.bookedLegCollection.map((leg, index) =>
        index === place ? (eachSegment([leg], inState('WK'))[0] ?? leg) : leg,
      ),
      oldBookedLegCollection:
        ways.length > 0 ? eachSegment([buildLeg(ways.map(flightOf), 1, now)], inState('SC')) : [],
      genericSpecialRequests: isDenied
        ? [{ freeText: `DENIEDBOARDING ${date}${month}${year} ${time?.slice(0, 5).replace(':', '')}` }]
        : [],
      passengers: withCoupons(record, ({ segmentCode }, index) => coupons[index]?.[segmentCode.slice(-4)]),
    };
  });
  if (change) changeTrip({ code: CODE, ...change }, backend.world);
}

interface Node {
  children: (Node | string)[];
}

const wordsOf = ({ children }: Node): string =>
  children.map((child) => (typeof child === 'string' ? child : wordsOf(child))).join(' ');

const shown = (testID: string): string => wordsOf(screen.getByTestId(testID)).replace(/\s+/g, ' ');

let held: { share: () => Promise<void>; trip: FlightDetail };

/** The four screens side by side, and beside them what the rest is made of. */
function Screens() {
  const { currentFlight: trip, flightDetailLegs } = useFlightDetail();
  const nearest = nearestTripOf(Date.now(), [trip]);
  const legCode = nearest?.leg.legCode ?? '';
  const { legCollectionInfo } = flightDetailLegs(Date.now());
  const { shareTrips: share } = useReravoZozShareController({
    currentFlight: trip,
    legCollectionInfo: legCollectionInfo.find((leg) => leg.legCode === legCode),
  });
  useEffect(() => {
    held = { share, trip };
  });
  if (!nearest) return null;
  return (
    <>
      <View testID="card">
        <MyTripCardInitial reservation={trip} />
      </View>
      <View testID="home">
        <HeaderWithReservation trip={nearest} />
      </View>
      <View testID="details">
        <SegmentsDetails legCode={legCode} />
      </View>
      <View testID="trip">
        <ReravoZozStack />
      </View>
    </>
  );
}

async function settled(): Promise<void> {
  for (let round = 0; round < 4; round++) await settle();
}

async function readScreens() {
  const sheet = jest.spyOn(Share, 'share').mockResolvedValue({ action: 'sharedAction' });
  const { unmount } = renderScreen(<Screens />);
  await settled();
  await act(() => held.share());
  const now = Date.now();
  const texts = {
    card: shown('card'),
    home: shown('home'),
    trip: shown('trip'),
    details: shown('details'),
    shared: String(sheet.mock.lastCall?.[0].message),
    tracker: flightsOfTrips(now, [held.trip])
      .map(({ flight }) =>
        [
          `ZQ ${flightNumberOf(flight.operatingFlightCode ?? '')}`,
          flight.estimatedDepartureTime,
          flight.estimatedArrivalTime,
        ].join(' '),
      )
      .join(),
    reminder: remindersOf(now, held.trip)
      .map(({ body, id, leg, minutes }) => CknReminderNotification(leg, id, body, minutes).ios?.userInfo)
      .map((about) => JSON.stringify(about).replace(/.*"flight":"0*(\d+)".*/, 'ZQ $1'))
      .join(),
  };
  unmount();
  return texts;
}

/** What the pass of the next flight says after a check-in at the counter. */
function readPass(): string {
  const now = Date.now();
  const record = reservationOf(CODE, backend.world);
  const passengers = record && withCoupons(record, ({ couponStatus }) => couponStatus.replace('OK', 'CKIN'));
  const trip = new FlightDetail({ ...record, passengers }, true, getFlightStatus(CODE));
  const legCode = nearestTripOf(now, [trip])?.leg.legCode ?? '';
  const atCounter = new CheckinStep();
  const { next } = flightsWithPasses(now, trip, atCounter, legCode);
  const [pass] = passesOf(trip, atCounter, legCode, next?.segmentCode ?? '');
  const facts = pass && passFactsOf(now, trip, legCode, pass);
  return facts?.isVoid === false ? `${pass?.flight} ${facts.departure}` : '';
}

/** How a step is read on the card, on Home and on the trip. */
const STEPS = {
  wait: /Check-in opens in/,
  checkin: /Check in\b/,
  cancelled: /is canceled/,
  denied: /couldn’t board this flight/,
  refunded: /refunded/,
};

const STATUS = /Scheduled|On time|Delayed|Early|Canceled|Boarding denied/g;

/** Another flight is offered for nothing. */
const FREE = 'See my options';

/** Where a screen lacks what a traveller has to know, or says something else than the others. */
function contradictions(texts: Record<string, string>, told: string, never: RegExp): string[] {
  const [flights = '', status = '', step = '', way] = told.split(' · ');
  const numbers = flights.match(/ZQ \d+/g) ?? [];
  const times = flights.match(/\d\d:\d\d/g) ?? [];
  const isToFly = step === 'wait' || step === 'checkin';
  // Of a leg that is lost halfway, card and trip keep the ends.
  const ofLeg = isToFly ? times : times.slice(-1);
  const offers = way ? [FREE] : [];
  const wanted: Record<string, string[]> = {
    card: [...ofLeg, status],
    home: [...numbers, ...times, status, ...offers],
    trip: [...numbers, ...ofLeg, ...offers],
    details: [...numbers, ...times],
    shared: isToFly ? [...numbers, ...times] : numbers,
    tracker: isToFly || step === 'cancelled' ? [...numbers, ...times] : [],
    reminder: isToFly ? numbers.slice(0, 1) : [],
    pass: [...numbers.slice(0, 1), ...times.slice(0, 1)],
  };
  return Object.entries(texts).flatMap(([name, text]) => {
    const lacks = wanted[name]?.filter((words) => !text.includes(words)) ?? [];
    const others = (text.match(STATUS) ?? []).filter((word) => !status.startsWith(word));
    const isSilent = ['card', 'home', 'trip'].includes(name) && !STEPS[step as keyof typeof STEPS].test(text);
    return [
      ...[...lacks, ...(isSilent ? [step] : [])].map((words) => `${name} lacks "${words}"`),
      ...[...others, ...(text.match(never) ?? [])].map((words) => `${name} says "${words}"`),
    ];
  });
}

const toMerida = [['GDL 06:10 MEX 0337 today', 'MEX 17:00 MID 0899']];
const [FLOWN, LOST] = [{ '0337': 'USED' }, { '0337': 'USED', '0899': 'RFND' }];

const onNewFlight = (told: string): string[] =>
  ['wait', 'checkin', 'checkin'].map((step) => `${told} · ${step} · free`);

/**
 * What the screens make of a trip whose truth `randomTrips.test.ts` knows, and what that doesn't roll.
 * The flights with the next departure and the last arrival · the status · the next step · whether another flight is free:
 * five days, thirty hours and three hours ahead, or one text for all. Nobody is to read what comes last.
 */
// biome-ignore format: a table
const STATES: [name: string, state: State, told: string | string[], never?: RegExp][] = [
  // From the third day ahead a flight is held against its own schedule, and trips hear of a delay.
  ['replaced, and the new flight is late', { legs: [['MEX 11:00 MTY 0718']], changed: [0, 'MEX 14:40 MTY 1040'], change: { delay: 45 } },
    ['ZQ 1040 14:40 16:20 · Delayed 3 h 40 min · wait · free', ...onNewFlight('ZQ 1040 15:25 17:05 · Delayed 45 min').slice(1)], /ZQ 718/g],
  ['half flown, and the rest is cancelled', { legs: toMerida, coupons: [FLOWN], change: { flight: 2, isCancelled: true } },
    'ZQ 899 17:00 18:40 · Canceled · cancelled · free', /Check.in/g],
  ['refused at the connection', { legs: toMerida, coupons: [FLOWN], isDenied: true },
    'ZQ 899 17:00 18:40 · Boarding denied · denied', /Check.in/g],
  ['refunded from the connection on', { legs: toMerida, coupons: [LOST], isRefunded: true },
    'ZQ 899 17:00 18:40 ·  · refunded', /Check.in/g],
];

const ROWS = STATES.flatMap(([name, state, told, never]) =>
  [120, 30, 3].flatMap((hours, moment) => {
    const words = typeof told === 'string' ? told : told[moment];
    return words ? [{ hours, name, never, state, told: words }] : [];
  }),
);

beforeAll(markFirstScreen);

test.each(ROWS)('$hours hours ahead all tell alike of a trip that is $name', async (row) => {
  const { hours, never = /^\b$/g, state, told } = row;
  const departure = momentAt(`2027-03-10T${/\d\d:\d\d/.exec(told)}:00`);
  jest.useFakeTimers({ now: departure - hours * HOUR, advanceTimers: true });
  renewBackend();
  prepare(state);
  await addTrip(CODE);
  openTrip(CODE);
  const texts: Record<string, string> = await readScreens();
  if (told.includes('checkin')) texts.pass = readPass();
  expect(contradictions(texts, told, never)).toEqual([]);
});

const [CHECKED_IN, NOT_CHECKED_IN] = [{ '0718': 'CKIN' }, { '0718': 'OK' }];

test.each<[string, Partial<State>, RegExp, RegExp]>([
  ['can’t check in any more', {}, /Check-in has closed for Luis/, /Check-in has closed(?! for Luis)/],
  ['was refused at the gate', { isDenied: true }, /Luis couldn’t board flight ZQ 718/, /You couldn’t board/],
])('who has a pass keeps it while a companion %s, who is named', async (_, change, told, never) => {
  const departure = momentAt('2027-03-10T11:00');
  jest.useFakeTimers({ now: departure - HOUR / 2, advanceTimers: true });
  renewBackend();
  prepare({ legs: [['MEX 11:00 MTY 0718 0']], coupons: [CHECKED_IN, NOT_CHECKED_IN], ...change });
  changeTrip({ code: CODE, gate: '12' }, backend.world);
  await addTrip(CODE);
  openTrip(CODE);
  const { card, home, trip } = await readScreens();
  for (const text of [card, home, trip]) {
    expect(text).toMatch(told);
    expect(text).toMatch(/gate 12/i);
    expect(text).toMatch(/boarding pass/i);
    expect(text).not.toMatch(never);
  }
});
