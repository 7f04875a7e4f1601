/*
 * Checks what the booking analytics report about a cart, a search and the flights on offer. Small
 * builders make a round trip between MEX and LAX with four passengers, and each test changes just
 * the part it is about. Event tests read the calls recorded by the vendor log, while item tests
 * look at the returned values. The clock is frozen, because the time left before departure is part
 * of an event.
 */
import { vendorLog } from '@/platform/vendorLog';
import { getCabinCodeFromFareFamily } from '../analytics/cabins';
import { getBrandedFare, getBrandedFareVerbose } from './brandedFares';
import type { ReportedCart, ReportedLeg } from './cart';
import { getCabinName, getFFNProgram } from './cartValues';
import { abandonedEvent, bookingErrorEvent, bookingEvent, bookingItineraryEvent } from './events';
import { getItems, getLuggageItems, getSeats } from './items';
import { getItemsViewItem, getItemsViewItemList } from './offerItems';

/**
 * Two names share the code SMT; the tests below expect it to be reported as SUMMIT, not
 * SUMMIT_BASIC.
 */
const fareTable = { MAIN_LIGHT: 'LGT', SUMMIT: 'SMT', SUMMIT_BASIC: 'SMT', CLASSIC: 'CLS' };
const region = { regionShortDescription: 'NORTH', subRegionFinal: 'USA' };
const now = new Date('2027-03-04T10:00:00');

/**
 * Builds a leg of one two-hour segment. The segment code is the leg code plus _1, which the seat
 * test relies on to find the leg. The last argument replaces whole top-level fields, so a given
 * fare takes the place of the default one.
 */
const leg = (from: string, to: string, day: string, more: Partial<ReportedLeg> = {}): ReportedLeg => ({
  legCode: `${from}_${to}`,
  fare: { fareFamily: 'CLS' },
  segments: [
    {
      aircraftType: '738',
      arrivalAirport: to,
      arrivalDateTime: `${day}T14:00:00`,
      bookingClass: 'Y',
      departureAirport: from,
      departureDateTime: `${day}T12:00:00`,
      duration: 120,
      marketingCarrier: 'ZQ',
      operatingCarrier: 'ZQ',
      segmentCode: `${from}_${to}_1`,
    },
  ],
  ...more,
});

const wayOut = leg('MEX', 'LAX', '2027-03-07');
const wayBack = leg('LAX', 'MEX', '2027-03-17', { fare: { fareFamily: 'SMT' } });
/**
 * The second adult comes after the infant, so the items show that equal types are grouped and keep
 * the order of first appearance: ADT, INF, CHD.
 */
const passengers = ['ADT', 'INF', 'ADT', 'CHD'].map((type) => ({ passengerInfo: { type } }));

/**
 * Only adults have a fare breakdown, so the items of the other types are expected at price 0. A
 * change replaces a whole field and is not merged into it.
 */
const cart = (change: Partial<ReportedCart> = {}): ReportedCart => ({
  legCollection: [wayOut, wayBack],
  passengers,
  passengerFareBreakdowns: [{ type: 'ADT', base: 1000, totalSurcharges: 50, totalTaxes: 200 }],
  currencyAirFlight: { taxes: { X2: 0, XV: 100 } },
  ...change,
});

/**
 * Gives one [name, parameters] pair for each recorded call. The tests read it straight after the
 * event without awaiting, so the event has to reach the vendor synchronously.
 */
const sent = () => vendorLog.of('analytics', 'logEvent').map(({ args }) => args);

// With the clock at 4 March 10:00 and the departure on 7 March at 12:00, three days and two hours
// remain, hence the dtd of 03/02:00 below.
beforeEach(() => {
  jest.useFakeTimers({ now });
});

// The two functions take their arguments in opposite order. They also treat an unknown code
// differently: the short label keeps XXX, the spelt-out one puts NA.
test('branded fares have a short and a spelt-out label', () => {
  expect(getBrandedFare('LGT-XXX', fareTable)).toBe('LIGHT-XXX');
  expect(getBrandedFareVerbose(fareTable, 'LGT-XXX')).toBe('Light,NA');
  expect(getBrandedFare(undefined, fareTable)).toBe('');
});

// An unknown inbound cabin leaves its dash behind, as in 'Y-', whereas a missing one leaves no
// dash. One-element rows pass undefined as the inbound cabin.
test.each([
  [['ZQ_PLUS'], 'W'],
  [['BUSINESS', 'ECONOMY'], 'J-Y'],
  [['MAIN', 'ZQ_PLUS'], 'Y-W'],
  [['ECONOMY', 'other'], 'Y-'],
  [[undefined], ''],
])('the cabins %j have the codes "%s"', ([outbound, inbound], codes) => {
  expect(getCabinCodeFromFareFamily(outbound, inbound)).toBe(codes);
});

// Blank and null programmes are skipped before joining; NA appears when none is left.
test.each([
  [['', 'ZQ', '  '], 'ZQ'],
  [['ZQ', 'XX'], 'ZQ|XX'],
  [['', null], 'NA'],
])('the loyalty programmes %j are reported as %s', (programs, text) => {
  expect(getFFNProgram({ passengers: programs.map((ffProgram) => ({ passengerInfo: { ffProgram } })) })).toBe(
    text,
  );
});

describe('events', () => {
  // A known screen key is replaced by its sub-funnel text, and an unknown one is sent as it came.
  test('tell where the booking was left', () => {
    abandonedEvent(true, 'TripSummary');
    abandonedEvent(false, 'Elsewhere');
    expect(sent()).toEqual([
      ['abandoned', { funnel_name: 'BKI', save_type: true, sub_funnel_name: 'Trip Summary' }],
      ['abandoned', { funnel_name: 'BKI', save_type: false, sub_funnel_name: 'Elsewhere' }],
    ]);
  });

  test('tell what failed', () => {
    bookingErrorEvent('error', 'Booker', { errorCode: 404 });
    expect(sent()[0]?.[1]).toMatchObject({
      error_code: 404,
      error_desc: 'NA',
      error_url: 'Booker',
      statusCode: 404,
    });
  });

  // The second call has a cart without legs and must send nothing, which is why a single event is
  // expected. The zone and value of the first come from the extra parameters. The cabins are Y-Y
  // because CLS and SMT name no cabin, so the booking class Y decides.
  test('describe the cart', () => {
    bookingEvent(fareTable, 'view_cart', false, 'Trip Summary', cart(), region, { zone: 'mine', value: 5 });
    bookingEvent(fareTable, 'view_cart', false, 'Trip Summary', cart({ legCollection: [] }), region);
    expect(sent()).toEqual([
      [
        'view_cart',
        {
          adults: 2,
          branded_fare: 'CLASSIC-SUMMIT',
          cabin: 'Y-Y',
          childs: 1,
          class: 'Y-Y',
          dtd: '03/02:00',
          fare_type: 'Classic-Summit',
          funnel_name: 'BKI',
          inbound_arrival_date: '20270317',
          inbound_departure_date: '20270317',
          infants: 1,
          market_ndod: 'LAXMEX',
          market_od: 'MEXLAX-LAXMEX',
          market_segment: 'MEXLAX-LAXMEX',
          outbound_arrival_date: '20270307',
          outbound_departure_date: '20270307',
          region: 'USA',
          sub_funnel_name: 'Trip Summary',
          trip_type: 'RT',
          value: 5,
          zone: 'mine',
        },
      ],
    ]);
  });

  // Only two legs make a round trip here; with three, the inbound dates are NA even though a way
  // back is among them.
  test('count three legs as one way', () => {
    bookingEvent(fareTable, 'e', true, '', cart({ legCollection: [wayOut, wayBack, wayOut] }), region);
    expect(sent()[0]?.[1]).toMatchObject({ inbound_departure_date: 'NA', trip_type: 'OW' });
  });

  // The trip type is passed in, not derived from the routes: a single route with RT still gives
  // the region twice.
  test('describe a search, in the currency that the caller knows', () => {
    const routes = [{ departure: 'MEX', arrival: 'LAX', departureDate: '2027-03-07' }];
    bookingItineraryEvent(
      'view_item',
      'Select Fare',
      routes,
      { adults: 1, childs: 0, infants: 0 },
      region,
      'RT',
      {
        currency: 'USD',
      },
    );
    expect(sent()[0]?.[1]).toMatchObject({
      currency: 'USD',
      market_ndod: 'LAXMEX',
      outbound_departure_date: '20270307',
      region: 'USA-USA',
    });
  });
});

describe('items', () => {
  const flights = {
    itemCategory: 'Flight',
    itemCategory2: 'CLS',
    itemCategory3: 'SMT',
    upsellAmount: [7, 8],
  };

  // The adult price is 1000 + 50 + 200 = 1250. The XV tax of 100 is shared by the three passengers
  // who are not infants, giving 33.333 each and 0 for the infant. Upsell amounts go by item index,
  // so the third item, having none, gets a dash.
  test('stand for the passenger types of the cart', () => {
    expect(getItems(cart(), region, flights, fareTable, false)).toEqual([
      expect.objectContaining({
        airport_tax: 33.333,
        index: 0,
        item_category2: 'CLASSIC',
        item_category3: 'SUMMIT',
        item_list_name: 'Flights ADT',
        item_name: 'MEXLAX',
        ms_item: '10',
        price: 1250,
        quantity: 2,
        upsell_amount: 7,
      }),
      expect.objectContaining({ airport_tax: 0, index: 1, price: 0, quantity: 1, upsell_amount: 8 }),
      expect.objectContaining({ airport_tax: 33.333, index: 2, quantity: 1, upsell_amount: '-' }),
    ]);
    // A tax under X9 does not count as airport tax, so the share is 0.
    const untaxed = getItems(
      cart({ currencyAirFlight: { taxes: { X9: 5 } } }),
      region,
      flights,
      fareTable,
      false,
    );
    expect(untaxed[0]?.airport_tax).toBe(0);
  });

  // With isSection set, the categories are not translated: CLS stays CLS, where a flight would
  // report CLASSIC. The product's own price and quantity are used in place of those of the
  // passenger types.
  test('take a ready product as it is', () => {
    const seat = {
      isSection: true as const,
      itemCategory: 'Ancillaries',
      itemCategory2: 'CLS',
      itemCategory3: 'Front | 3A',
      itemListName: 'outbound',
      price: 300,
      quantity: 1,
      upsellAmount: [],
    };
    expect(getItems(cart(), region, seat, fareTable, false)[0]).toMatchObject({
      airport_tax: 0,
      item_category2: 'CLS',
      item_category3: 'Front | 3A',
      item_list_name: 'outbound',
      price: 300,
      quantity: 1,
      upsell_amount: '-',
    });
  });

  const outbound = { legCode: 'MEX_LAX', total: 500 };
  const inbound = { legCode: 'LAX_MEX', total: 400 };

  // A side with a total of 0 gives no item. When the bag's leg is not in the cart, one item still
  // comes out, without a direction or a price.
  test.each([
    [
      'both ways',
      [outbound, inbound],
      cart(),
      [
        ['outbound', 500],
        ['inbound', 400],
      ],
    ],
    ['a free way back', [outbound, { ...inbound, total: 0 }], cart(), [['outbound', 500]]],
    ['the way back alone', [inbound], cart(), [['inbound', 400]]],
    ['a one-way trip', [outbound], cart({ legCollection: [wayOut] }), [['outbound', 500]]],
    ['another leg of a one-way trip', [inbound], cart({ legCollection: [wayOut] }), [[undefined, undefined]]],
  ])('stand for each side of a bag bought for %s', (_what, currencyPerLeg, bought, sides) => {
    // The second passenger has no ancillaries and must add no item.
    const withBag = {
      ...bought,
      passengers: [{ ancillaries: [{ ancillaryCode: '0LL', currencyPerLeg }] }, {}],
    };
    const items = getLuggageItems(fareTable, undefined, withBag, region, false);
    expect(items.map((item) => [item.item_list_name, item.price])).toEqual(sides);
    expect(items[0]).toMatchObject({ item_category2: 'Luggage', item_category3: 'Third' });
  });

  test('stand for the seats in the cart', () => {
    // The segment belongs to the second leg of the cart, which makes the seat inbound.
    const seat = { seat: '3A', segmentCode: 'LAX_MEX_1', currency: { total: 300 } };
    expect(getSeats(fareTable, cart({ passengers: [{ seat: [seat] }] }), region, false)).toEqual([
      expect.objectContaining({
        item_category3: '3A',
        item_list_name: 'inbound',
        market_od_item: 'LAXMEX',
        price: 300,
      }),
    ]);
  });

  // The amounts all differ, so a result shows which of them it was made from.
  const prices = {
    total: 1000,
    totalRT: 900,
    totalWithoutTUA: 800,
    totalRTWithoutTUA: 750,
    totalPreview: 950,
  };

  // The tax is the total less the amount without TUA: 1000 - 800 = 200. Once a chosen flight is
  // passed too, the round-trip amount is taken off instead: 1000 - 750 = 250.
  test('stand for the fares of the chosen flights', () => {
    const cards = [{ fareFamily: 'CLS', totalWithDecimals: '12.50' }];
    expect(getItemsViewItem(cards, [wayOut], region, prices)[0]).toMatchObject({
      airport_tax: 200,
      inbound_departure_date_item: 'NA',
      price: 1000,
      upsell_amount: 12.5,
    });
    expect(getItemsViewItem(cards, [wayOut], region, prices, { total: 100 }, [wayBack])[0]).toMatchObject({
      airport_tax: 250,
      inbound_departure_date_item: '20270317',
      price: 1000,
    });
  });

  test('stand for the flights on offer, on the way out and on the way back', () => {
    const offer = {
      legCollection: [wayOut],
      isDiscountActive: () => true,
      getCheapFareByCabin: () => ({ currency: prices }),
    };
    // Passing the prices of an already selected flight turns the list into that of the way back.
    const list = (selected?: typeof prices) =>
      getItemsViewItemList([], 'MAIN', [offer], 'PROMO', region, 'RT', selected)[0];
    // The price is totalRT, and the tax is 900 - 750 = 150.
    expect(list()).toMatchObject({
      airport_tax: 150,
      coupon: 'PROMO',
      inbound_departure_date_item: 'NA',
      outbound_departure_date_item: '20270307',
      price: 900,
      upsell_amount: 0,
    });
    // The same leg now fills the inbound date, and the outbound one becomes NA.
    expect(list({ ...prices, totalRT: 1500 })).toMatchObject({
      airport_tax: 0,
      inbound_departure_date_item: '20270307',
      outbound_departure_date_item: 'NA',
      price: 1500,
      upsell_amount: 950,
    });
  });
});

// The segment is booked in class Y, yet BUSINESS gives J. The three legs yield only two codes.
test('a fare’s cabin wins over the booking class', () => {
  const business = leg('MEX', 'LAX', '2027-03-07', { fare: { fareFamily: 'BUSINESS' } });
  expect(getCabinName(cart({ legCollection: [business, wayBack, wayBack] }), true, true)).toBe('J-Y');
});
