/*
 * Checks the values that analytics derives from trips and carts, and the events built from them.
 * Small factories make flights, trips and carts around a fixed clock, and a table runs the helper
 * over four kinds of trip. Purchase parameters are compared directly, without sending. The other
 * events are really sent and then read back from the vendor log. Dates, times left and buckets in
 * the expected values all hang on that clock and on the day offsets of the flights, so changing
 * either shifts many results at once.
 */
import type { Flight } from '@backend/fixtures/parts';
import { buildLeg } from '@backend/fixtures/parts';
import { PassengerType } from '@/core/reservation/passengerType';
import { TripType } from '@/core/reservation/tripType';
import { vendorLog } from '@/platform/vendorLog';
import { FlightDetail } from '@/reservation/model/FlightDetail';
import type { PassengerInfoRecord } from '@/reservation/model/record';
import type { AnalysedCart } from './cart';
import { FirebaseAnalyticsCartHelper, getItemCategory3 } from './FirebaseAnalyticsCartHelper';
import { FirebaseAnalyticsHelper } from './FirebaseAnalyticsHelper';
import { outboundAnalyticData } from './outboundClick';
import { journeySuccessAnalyticData, paymentInfoParameters, purchaseParameters } from './purchaseEvents';
import { removeTripAnalyticData } from './removeTripEvent';
import { reravoZozEvents } from './reravoZozEvents';

/** Noon in Mexico City. */
const now = new Date('2027-03-04T18:00:00Z');

/**
 * The day is an offset from the fixed clock: with 4 March as today, day 2 departs on 6 March and
 * day -3 on 1 March. Values in `more` replace the defaults, since they are spread last.
 */
const flight = (from: Flight['from'], to: Flight['to'], day: number, more?: Partial<Flight>): Flight => ({
  from,
  to,
  day,
  number: '0100',
  time: '15:05',
  minutes: 120,
  ...more,
});

/**
 * On 6 March 2027 the three adults are 47, 15 and 18 years old, which puts two of them close to an
 * age limit for minors. Just the first has a loyalty number, so look-ups by number have one
 * possible answer.
 */
const people = [
  { type: PassengerType.ADULT, dateOfBirth: '1980-01-01', ffNumber: '77', ffProgram: 'ZQ' },
  // Turns 15 the day before the first departure of the trips below.
  { type: PassengerType.ADULT, dateOfBirth: '2012-03-05' },
  // Turns 18 the day before.
  { type: PassengerType.ADULT, dateOfBirth: '2009-03-05' },
  { type: PassengerType.INFANT, dateOfBirth: '2026-09-01' },
];

/**
 * Each argument after the type is one leg, given as its list of flights, and legs are numbered
 * from 1. The taxes are chosen for the airport tax: XD, XV and S1 add up to 15.5, and X9 must stay
 * out of the sum. Passengers after the first have an empty ticket number, to cover the missing
 * case.
 */
const trip = (tripType: string, ...legs: Flight[][]) =>
  new FlightDetail({
    reservationCode: 'ABC123',
    lastName: 'PEREZ',
    tripType,
    currency: { taxes: { XD: 10, XV: 0, S1: 5.5, X9: 100 } },
    bookedLegCollection: legs.map((flights, index) => buildLeg(flights, index + 1, now.getTime())),
    passengers: people.map((passengerInfo, index) => ({
      passengerNameNumber: `0${index + 1}.01`,
      nameNumber: `0${index + 1}.01`,
      passengerInfo: passengerInfo as PassengerInfoRecord,
      ticketInfo: { eticket: index === 0 ? '1391234567890' : '', coupons: [] },
    })),
  });

/**
 * Gives the way back of the round trip another cabin and fare than the default, so joined values
 * such as "Y-J" and "Classic-Summit" show the order of the legs.
 */
const summit = { bookingClass: 'J', fareFamily: 'SUMMIT' } as const;
/**
 * Functions instead of finished trips, so each test gets its own reservation, built after the
 * clock has been fixed.
 */
const build = {
  // One leg with two flights: the market spans both, "MEXLAX", while the segments keep them apart,
  // "MEXGDL/GDLLAX".
  oneWay: () => trip(TripType.ONE_WAY, [flight('MEX', 'GDL', 2), flight('GDL', 'LAX', 2, { time: '19:00' })]),
  roundTrip: () => trip(TripType.ROUND_TRIP, [flight('MEX', 'JFK', 2)], [flight('JFK', 'MEX', 9, summit)]),
  // The first leg left three days ago and the second leaves in four, which separates values about
  // the next leg from values about the first one.
  halfFlown: () => trip(TripType.ROUND_TRIP, [flight('MEX', 'JFK', -3)], [flight('JFK', 'MEX', 4)]),
  multiCity: () =>
    trip(
      TripType.MULTI_CITY,
      [flight('MEX', 'JFK', 2)],
      [flight('JFK', 'CUN', 5)],
      [flight('CUN', 'MEX', 9)],
    ),
};

/**
 * The order must match the array of trips built in the table test, because results are compared by
 * position.
 */
type Values = [oneWay: unknown, roundTrip: unknown, halfFlown: unknown, multiCity: unknown];

const ABSENT = 'NA';

// Time left, advance purchase and the choice of the next leg depend on the current time; with the
// real clock the expected values would go stale.
beforeEach(() => {
  jest.useFakeTimers({ now });
});

describe('a one-way, a round, a half-flown and a multi-city trip', () => {
  // Leg codes are made by buildLeg, so they are read back from the trip instead of being written
  // into the table.
  const firstLeg = (facts: FirebaseAnalyticsHelper) => ({
    legCode: facts.flight.bookedLegCollection[0]?.legCode,
  });
  // On the one-way trip this is the same leg as the first, so both readers give the same part
  // there.
  const lastLeg = (facts: FirebaseAnalyticsHelper) => ({
    legCode: facts.flight.bookedLegCollection.at(-1)?.legCode,
  });

  // Each row holds a name, a reader and its four expected values. Legs are joined by a hyphen and
  // flights within a leg by a slash. An undirected market sorts its two airports, so MEX to JFK
  // becomes "JFKMEX". Minutes in the air leave out the connection: two flights of 120 give 240.
  // The half-flown trip has 4 days and 2:05 hours left, not 3:05, because its next departure is
  // 15:05 in New York, one hour ahead of Mexico City.
  const table: [string, (facts: FirebaseAnalyticsHelper) => unknown, Values][] = [
    ['market', (facts) => facts.getMarketOd(), ['MEXLAX', 'MEXJFK', 'MEXJFK', 'MEXJFK-JFKCUN-CUNMEX']],
    [
      'market run together',
      (facts) => facts.getMarketOd({ textSeparatorType: 'NONE' }),
      ['MEXLAX', 'MEXJFK', 'MEXJFK', 'MEXJFKJFKCUNCUNMEX'],
    ],
    [
      'market of the last leg',
      (facts) => facts.getMarketOd({ ...lastLeg(facts), textSeparatorType: 'COMMA' }),
      ['MEXLAX', 'JFKMEX', 'JFKMEX', 'CUNMEX'],
    ],
    [
      'markets of all legs',
      (facts) => facts.getAllmarketOd(),
      ['MEXLAX', 'MEXJFK-JFKMEX', 'MEXJFK-JFKMEX', 'MEXJFK-JFKCUN-CUNMEX'],
    ],
    [
      'undirected market',
      (facts) => facts.getMarketNdod(),
      ['LAXMEX', 'JFKMEX', 'JFKMEX', 'JFKMEX-CUNJFK-CUNMEX'],
    ],
    [
      'undirected markets, each once',
      (facts) => facts.getMarketNdodViewItemList(),
      ['LAXMEX', 'JFKMEX', 'JFKMEX', 'CUNJFK,CUNMEX,JFKMEX'],
    ],
    [
      'segments',
      (facts) => facts.getMarketSegment(),
      ['MEXGDL/GDLLAX', 'MEXJFK-JFKMEX', 'MEXJFK-JFKMEX', 'MEXJFK-JFKCUN-CUNMEX'],
    ],
    [
      'segments of the first leg',
      (facts) => facts.getMarketSegment(firstLeg(facts)),
      ['MEXGDL/GDLLAX', 'MEXJFK', 'MEXJFK', 'MEXJFK'],
    ],
    ['region', (facts) => facts.getRegions(), ['USA', 'USA-USA', 'USA-USA', 'USA-USA-DOM']],
    ['origin', (facts) => facts.getOrigin(), ['MEX', 'MEX', 'MEX', 'MEX-JFK-CUN']],
    ['destination', (facts) => facts.getDestination(), ['LAX', 'JFK', 'JFK', 'JFK-CUN-MEX']],
    ['stops', (facts) => facts.getStopsNumber(), ['1', '0-0', '0-0', '0-0-0']],
    [
      'departure',
      (facts) => facts.getFlightOutboundDepartureDate(),
      ['20270306', '20270306', '20270301', '20270306-20270309-20270313'],
    ],
    [
      'departure of the way back',
      (facts) => facts.getFlightInboundDepartureDate(),
      [ABSENT, '20270313', '20270308', ABSENT],
    ],
    [
      'arrival of the way back',
      (facts) => facts.getFlightInboundArrivalDate(),
      [ABSENT, '20270313', '20270308', ABSENT],
    ],
    ['last arrival', (facts) => facts.getInboundArrivalDate(), [ABSENT, '20270313', '20270308', '20270313']],
    [
      'inbound date of an item for the next leg',
      (facts) => facts.getInboundDepartureDateItem(),
      [ABSENT, '20270306', '20270308', ABSENT],
    ],
    [
      'inbound date of an item on the first leg',
      (facts) => facts.getInboundDepartureDateItem(firstLeg(facts)),
      [ABSENT, ABSENT, ABSENT, ABSENT],
    ],
    [
      'inbound date of an item on the last leg',
      (facts) => facts.getInboundDepartureDateItem(lastLeg(facts)),
      [ABSENT, '20270313', '20270308', ABSENT],
    ],
    [
      'outbound date of an item on the last leg',
      (facts) => facts.getOutboundDepartureDataItem(lastLeg(facts)),
      ['20270306', ABSENT, ABSENT, '20270313'],
    ],
    [
      'outbound date of a viewed item on the first leg',
      (facts) => facts.getOutboundDepartureDataItemViewItem(firstLeg(facts)),
      ['20270306', '20270306', ABSENT, '20270306'],
    ],
    [
      'next departure',
      (facts) => facts.getFlightTimeDeparture(),
      ['20270306 15:05:00', '20270306 15:05:00', '20270308 15:05:00', '20270306 15:05:00'],
    ],
    ['time left', (facts) => facts.getDtd(), ['002/03:05', '002/03:05', '004/02:05', '002/03:05']],
    ['advance purchase', (facts) => facts.getApItem(), [0, 0, 3, 0]],
    ['stay', (facts) => facts.getMsItem(), [0, '7', '7', 0]],
    ['cabins', (facts) => facts.getCabinName(), ['Y-Y', 'Y-J', 'Y-Y', 'Y-Y-Y']],
    ['cabins of the first leg', (facts) => facts.getCabinNameItem(firstLeg(facts)), ['Y', 'Y', 'Y', 'Y']],
    [
      'cabins of the first leg, flight by flight',
      (facts) => facts.getCabinNameItem({ ...firstLeg(facts), uniqueValues: false }),
      ['Y-Y', 'Y', 'Y', 'Y'],
    ],
    ['booking classes, each once', (facts) => facts.getClassItem(true), ['Y', 'Y-J', 'Y', 'Y']],
    ['fares', (facts) => facts.getBrandedFare(), ['Classic', 'Classic-Summit', 'Classic', 'Classic']],
    ['minutes in the air', (facts) => facts.getFlightTimeDuration(), [240, 240, 240, 360]],
    [
      'redeemable regions',
      (facts) => facts.getRegionsRedeemBag('01.01'),
      ['USA', 'USA', 'USA', 'USA-USA-DOM'],
    ],
    [
      'redeemable markets',
      (facts) => facts.getMarketOdByRedeemBag('01.01'),
      ['MEXLAX', 'MEXJFK-JFKMEX', 'JFKMEX', 'MEXJFK-JFKCUN-CUNMEX'],
    ],
  ];

  test.each(table)('have their %s', (_what, read, values) => {
    // Trips and helpers are made inside the test, where the fixed clock already applies; at table
    // level they would be created before beforeEach runs.
    const trips = [build.oneWay(), build.roundTrip(), build.halfFlown(), build.multiCity()];
    expect(trips.map((reservation) => read(new FirebaseAnalyticsHelper(reservation)))).toEqual(values);
  });
});

// A bucket is named by its lower bound: 49 days fall into the one that starts at 28, and 149 into
// the one at 120. The cases 2 and 3, and 149 and 150, sit on either side of an edge. The last
// bucket is a text, the others are numbers.
test.each([
  [2, 0],
  [3, 3],
  [49, 28],
  [149, 120],
  [150, '150+'],
])('%s days ahead count as %s', (day, bucket) => {
  // Leaving at noon, the hour of the fixed clock, makes the distance a whole number of days, so
  // the cases lie exactly on the bucket edges.
  const reservation = trip(TripType.ONE_WAY, [flight('MEX', 'CUN', day, { time: '12:00' })]);
  expect(new FirebaseAnalyticsHelper(reservation).getApItem()).toBe(bucket);
});

// The type says round trip although there are no legs at all, so getters that reach for a first or
// last leg find nothing and must answer NA instead of throwing.
test('a trip without flights has no sound values, but breaks nothing', () => {
  const values = new FirebaseAnalyticsHelper(trip(TripType.ROUND_TRIP));
  expect([
    values.getDtd(),
    values.getMsItem(),
    values.getDestination(),
    values.getFlightOutboundDepartureDate(),
  ]).toEqual(Array(4).fill(ABSENT));
});

test('passengers are counted and named by type, ticket and loyalty number', () => {
  const values = new FirebaseAnalyticsHelper(build.oneWay());
  const { passengers2 } = values.flight;
  // The counts add up to five for four passengers, because one of the three adults is also counted
  // as a minor.
  expect(['ADT', 'CHD', 'INF', 'MIN'].map((type) => values.getPassengersByType(type).length)).toEqual([
    3, 0, 1, 1,
  ]);
  // An empty ticket number keeps its place as NA, so the position in the text still tells which
  // passenger it belongs to.
  expect(values.getEticketPassengers(passengers2.slice(0, 2))).toBe('1391234567890 | NA');
  expect(values.getffnNameNumber('', passengers2, true, 'FFN_PROGRAM')).toBe('ZQ');
  // Leaving out the first passenger removes the sole loyalty number, and the result is an empty
  // string here, not NA.
  expect(values.getffnNameNumber('', passengers2.slice(1), true)).toBe('');
  // With false as the third argument and a name number, the answer is an object with number and
  // program instead of a text.
  expect(values.getffnNameNumber('01.01', passengers2, false)).toEqual({ ffNumber: '77', ffProgram: 'ZQ' });
  // 10 + 0 + 5.5; the 100 under X9 is not counted.
  expect(values.getAirportTax()).toBe(15.5);
});

/**
 * Paid with money by default. The change is spread last, so an explicit undefined, as for
 * paymentDetails in the points case, removes the card.
 */
const cart = (change: Partial<AnalysedCart> = {}): AnalysedCart => ({
  currencyCode: 'MXN',
  total: 800,
  totalTax: 110,
  totalPoints: 0,
  paymentDetails: [{ cardCode: 'VI' }],
  ...change,
});

// Each row gives a cart, then what the purchase event must say, then what the payment info must
// say. The two differ on purpose in the points row: value is the number 0 in one and the text "0"
// in the other. With neither money nor points the cart still counts as paid in points.
describe('a purchase', () => {
  test.each([
    [
      'money',
      cart(),
      {
        currency: 'MXN',
        value: 800,
        payment_type: 'Credit Card',
        fop_type: 'cash',
        bank_id: 'VI',
        card_type: 'Visa',
      },
      { value: 800, value_points: '0' },
    ],
    [
      'points',
      cart({ total: 0, totalPoints: 900, paymentDetails: undefined }),
      {
        currency: ABSENT,
        value: 0,
        value_points: 900,
        payment_type: 'ZQR Points',
        fop_type: 'points',
        card_type: ABSENT,
      },
      { currency: 'MXN', value: '0', value_points: 900, payment_type: 'Credit Card', bank_id: ABSENT },
    ],
    [
      'both',
      cart({ totalPoints: 900, paymentDetails: [{ cardCode: 'CA' }] }),
      { payment_type: 'Credit Card | ZQR Points', fop_type: 'both', card_type: 'Mastercard' },
      { fop_type: 'both', payment_type: 'Credit Card' },
    ],
    [
      'nothing',
      cart({ total: 0, paymentDetails: [{ cardCode: 'TP' }] }),
      { payment_type: 'ZQR Points', fop_type: 'points', card_type: 'UATP' },
      { value: '0', value_points: '0' },
    ],
  ])('with %s', (_what, paid, purchase, paymentInfo) => {
    const currentFlight = build.roundTrip();
    // toMatchObject compares just the listed keys, so parameters left out of a row are not checked
    // here.
    expect(purchaseParameters({ cart: paid, currentFlight })).toMatchObject(purchase);
    expect(paymentInfoParameters({ cart: paid, currentFlight })).toMatchObject(paymentInfo);
  });

  test('lists its seats and bags with the flights they are for', () => {
    const reservation = build.roundTrip();
    const [wayOut, wayBack] = reservation.bookedLegCollection;
    // A seat is tied to its flight by segment code, whereas the extras below are tied by leg code.
    // The fallback to an empty string satisfies the types; this trip has a first segment.
    const segmentCode = wayOut?.getFirstSegment()?.segmentCode ?? '';
    // The weight becomes part of the name that is expected below, "Second bag 23kg".
    const bag = { code: '0G8', commercialName: '2ND BAG', weightKg: 23 };
    // Mixes the ways to pay: the seat on the way out costs points, the bag on the way back costs
    // money, and the lounge gives no payment at all.
    const paid = cart({
      totalPoints: 900,
      passengers: [
        {
          seats: [{ seatCode: '7A', segmentCode, isCashPayment: false, totalCPPoints: 900 }],
          ancillaries: [
            { ...bag, legCode: wayBack?.legCode ?? '', isCashPayment: true, currency: { total: 800 } },
            { code: '0BX', groupCode: 'LG', commercialName: 'LOUNGE', legCode: wayBack?.legCode ?? '' },
          ],
        },
      ],
    });
    // Seats come before extras, and index runs on across both, so the seat is 0, the bag 1 and the
    // lounge 2. The lounge has no known category and keeps its commercial name as item_category3.
    expect(new FirebaseAnalyticsCartHelper(paid).getItems(reservation)).toEqual([
      expect.objectContaining({
        index: 0,
        item_category3: '7A',
        item_list_name: 'outbound',
        item_name: 'MEXJFK',
        fop_type_item: 'points',
        price: 0,
        price_points: 900,
      }),
      expect.objectContaining({
        index: 1,
        item_category2: 'Luggage',
        item_category3: 'Second bag 23kg',
        item_list_name: 'inbound',
        item_name: 'JFKMEX',
        fop_type_item: 'cash',
        price: 800,
      }),
      expect.objectContaining({ index: 2, item_category2: 'NA', item_category3: 'LOUNGE' }),
    ]);
    // Without a commercial name and with a code that gives no better text, the general name is
    // used.
    expect(getItemCategory3({ code: '07X' }, new FirebaseAnalyticsHelper(reservation))).toBe('Add-on');
  });
});

describe('events of a trip', () => {
  // A function, so the log is read after the events were sent. The tests that compare the whole
  // list need the log to be empty when they start.
  const sent = () => vendorLog.of('analytics', 'logEvent').map(({ args }) => args);

  test('tell of its success the same for each passenger', async () => {
    const currentFlight = build.oneWay();
    await journeySuccessAnalyticData({ currentFlight, passengerNameNumber: '01.01' });
    await journeySuccessAnalyticData({ currentFlight, passengerNameNumber: '02.01' });
    expect(sent()[0]).toEqual([
      'journey_success',
      expect.objectContaining({
        adults: 3,
        adult_minors: 1,
        ffn_id: '77',
        pnr: 'ABC123',
        sub_funnel_name: 'Confirmation',
      }),
    ]);
    // Compares name and parameters in full. This holds for the time left as well, since the clock
    // does not move between the two calls.
    expect(sent()[1]).toEqual(sent()[0]);
  });

  // The one-way trip goes first and must give NA for both inbound dates; the round trip has a way
  // back and must give dates.
  test('tell of its removal', async () => {
    await removeTripAnalyticData(build.oneWay());
    await removeTripAnalyticData(build.roundTrip());
    expect(sent()).toEqual([
      [
        'remove_trip',
        expect.objectContaining({ inbound_departure_date: ABSENT, inbound_arrival_date: ABSENT }),
      ],
      [
        'remove_trip',
        expect.objectContaining({ inbound_departure_date: '20270306', inbound_arrival_date: '20270313' }),
      ],
    ]);
  });

  test.each([
    ['tel:+525551234567', 'tel://'],
    ['https://www.host.example:80/a', 'host.example'],
    ['host.example/a', 'host.example'],
    ['', ABSENT],
  ])('tell of the link "%s" by its domain %s', async (link, domain) => {
    // The empty string stands for no trip, hence the expected NA for pnr. MY_TRIPS is a key, and
    // the event must carry its value, "My Trips".
    await outboundAnalyticData('', link, 'MY_TRIPS');
    expect(sent()).toEqual([
      [
        'outbound_click',
        expect.objectContaining({
          link_domain: domain,
          link_url: link,
          outbound: true,
          pnr: ABSENT,
          sub_funnel_name: 'My Trips',
        }),
      ],
    ]);
  });

  // The first error is wrapped: 404 comes from the inner part, and 500 is the outer httpCode, used
  // because neither part has a status. The second case has no error at all and must give empty
  // strings.
  test.each([
    [
      'ReviewAndPayView',
      { httpCode: 500, data: { httpCode: 404, reason: 'GONE' } },
      { error_code: 404, error_desc: 'GONE', statusCode: 500, sub_funnel_name: 'Review & Pay' },
    ],
    [
      'TripDetail',
      undefined,
      { error_code: '', error_desc: '', statusCode: '', sub_funnel_name: 'TripDetail' },
    ],
  ])('tell of a failure on %s', async (screen, error, parameters) => {
    // error_url keeps the raw screen name even where sub_funnel_name is translated, as for
    // ReviewAndPayView.
    await reravoZozEvents(build.oneWay()).logErrorApi(screen, error);
    expect(sent()).toEqual([['error', expect.objectContaining({ ...parameters, error_url: screen })]]);
  });

  // One passenger has a ticket number, so the joined tickets come down to that single number.
  test('tell of its look-up', async () => {
    await reravoZozEvents(build.oneWay()).logPnrLookup();
    expect(sent()).toEqual([
      [
        'pnr_lookup',
        expect.objectContaining({
          eticket: '1391234567890',
          market_od: 'MEXLAX',
          pnr: 'ABC123',
          zone: 'INT',
        }),
      ],
    ]);
  });
});
