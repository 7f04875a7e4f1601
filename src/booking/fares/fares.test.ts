/*
 * Checks the fare rules on small made-up flights, from sorting and repricing a search to the
 * cards, the cabin options and the references of what is booked. The rules come from the built-in
 * configuration in its newer and older form, so the expected families depend on its groups. Fares
 * carry their price as their id, which lets an expectation name a fare and its amount with one
 * number. Most expected totals can be worked out by adding a departure's price to a return's.
 */
import { adaptToGeneration } from '@/core/cms/fares/brandedFares';
import { builtInFares, OLDER_GROUPS } from '@/core/cms/fares/builtInFares';
import { settle } from '@/testing/lifecycle';
import { recordedAs } from '@/testing/vendors';
import { getCabinOption } from './cabinOptions';
import { getCabinListFromCMS, getFareListFromCMS, getFlexFares } from './cabins';
import { availableFareCombinability, combineFares, getFareEquivalenceByCabinList } from './combinability';
import { Flight, LegCollection } from './Flight';
import { Flights } from './Flights';
import type { FareWish } from './fareChoice';
import { chooseFares, differenceLabel, priceOf } from './fareChoice';
import { referencesOf } from './references';

/**
 * Builds from the built-in configuration the same rules that the screens use, plus a fare table
 * that lists each cabin's families.
 */
function rulesOf(isNewBF: boolean) {
  const configuration = adaptToGeneration(builtInFares('en'), isNewBF);
  const { cabin: cabins, cabinPriority, combinabilityAndPriorityGroups: groups } = configuration;
  return {
    cabinListFromCMS: getCabinListFromCMS(cabinPriority),
    cabins,
    fareListFromCMS: getFareListFromCMS(groups),
    flexFares: getFlexFares(configuration.brandedFares),
    fareTable: Object.fromEntries(cabins.map((cabin) => [cabin.cabinKey, cabin.cabinFareFamilies])),
    groups,
    isNewBF,
  };
}

const [NEWER, OLDER] = [rulesOf(true), rulesOf(false)];

/** Each fare's id is its price. */
const selling = (prices: Record<string, number>, { time = '10:00', wayBack = 0 } = {}) =>
  new Flight({
    legCollection: [{ segments: [{ departureDateTime: `2027-05-10T${time}:00` }] }],
    fares: Object.entries(prices).map(([fareFamily, total]) => ({
      fareFamily,
      fareId: total,
      currency: { total, totalRT: total + wayBack, totalWithoutTUA: total - 600 },
    })),
  });

/**
 * One inner list per flight, so a dropped fare and a dropped flight look different.
 */
const shown = (flights: Flight[]) =>
  flights.map(({ fares }) => fares.map((fare) => fare.currency.totalPreview));

describe('the flights of a search', () => {
  const model = new Flights();

  test('what is missing has a default', () => {
    expect(model).toEqual({ currencyCode: '', flights: [], sevenDayCalendar: undefined });
    const leg = new LegCollection({ totalDuration: 185, segments: null });
    // With null segments the layover count is -1, not 0, and totalDuration fills in for the
    // missing totalFlightDuration.
    expect([leg.totalFlightDuration, leg.getLayoverNumber()]).toEqual([185, -1]);
  });

  test('a return costs what it adds to the departure; a fare of a level that this lacks goes', async () => {
    // The way back of 1200 brings the cheapest round trip to 1500 + 1200 = 2700, the amount that
    // the returns are measured against.
    const flight = selling({ MAIN_BASIC: 1500, MAIN_CLASSIC: 1900 }, { wayBack: 1200 });
    const returns = new Flights({
      inbound: [selling({ MAIN_BASIC: 1200, MAIN_CLASSIC: 1700, MAIN_FLEX: 2700 })],
    });
    const repriced = returns.transformInboundData(
      { cabin: 'MAIN', flight },
      NEWER.cabins,
      NEWER.fareTable,
      NEWER.groups,
    );
    // MAIN_BASIC adds 1200 + 1500 - 2700 = 0 and MAIN_CLASSIC adds 1700 + 1900 - 2700 = 900.
    // MAIN_FLEX stands on a level that the departure does not sell.
    expect(shown(repriced)).toEqual([[0, 900]]);
    // The model's own flights keep their prices, so another departure can be chosen afterwards.
    expect(shown(returns.flights)).toEqual([[1200, 1700, 2700]]);
    // The event is read only after pending work has settled.
    await settle();
    expect(recordedAs('hiddenFareFamily')).toEqual([expect.objectContaining({ fareFamily: 'MAIN_FLEX' })]);
  });

  test('prices are filtered with both ends, with or without the airport tax', () => {
    const flights = [selling({ BASIC: 700, CLASSIC: 800, CLASSIC_FLEX: 801 }), selling({ BASIC: 900 })];
    // 801 is just past the upper end, and the second flight goes with its only fare.
    expect(shown(model.filterByPriceRange(flights, [700, 800], true))).toEqual([[700, 800]]);
    const withoutTax = model.filterByTUA(flights, false);
    // The tax is 600 on every fare, so 700, 800, 801 and 900 become 100, 200, 201 and 300. The
    // range starts one above 200 to test its lower end.
    expect(shown(model.filterByPriceRange(withoutTax, [201, 300], false))).toEqual([[201], [300]]);
  });

  test.each([
    ['18:01', '00:00', ['23:59', '00:00']],
    ['00:01', '06:00', ['06:00']],
  ] as const)('departures from %s to %s', (start, end, expected) => {
    const flights = ['18:00', '23:59', '00:00', '06:00'].map((time) => selling({}, { time }));
    // The flight without legs has no departure time and must fall out of every range.
    const left = model.filterByDepartureTime([...flights, new Flight()], [[start, end]]);
    expect(left.map((flight) => flight.getFlightDetails().departureTime)).toEqual(expected);
  });

  test.each([
    ['recommended', 'short, long, dear, stop'],
    ['duration', 'dear, short, long, stop'],
    ['departureEarly', 'stop, short, long, dear'],
    ['departureLate', 'dear, long, short, stop'],
    ['arrivalEarly', 'dear, long, stop, short'],
    ['arrivalLate', 'short, stop, long, dear'],
  ] as const)('by "%s" they stand as %s', (order, expected) => {
    // The stop is cheapest but comes last when recommended, because stops count before price.
    // Short and long both cost 2000, so 170 minutes against 180 decides, and dear follows at 3000.
    const flights = [
      { legCode: 'long', leaves: '09:00', lands: '14:00', minutes: 180, price: 2000 },
      { legCode: 'stop', leaves: '06:00', lands: '15:00', minutes: 300, price: 1000 },
      { legCode: 'dear', leaves: '12:00', lands: '13:40', minutes: 100, price: 3000 },
      { legCode: 'short', leaves: '08:00', lands: '16:00', minutes: 170, price: 2000 },
    ].map(({ lands, leaves, legCode, minutes, price }) => {
      // The stop flight gets this segment twice, which gives it a stop while its first departure
      // and last arrival stay as written.
      const segments = [
        { departureDateTime: `2027-05-10T${leaves}:00`, arrivalDateTime: `2027-05-10T${lands}:00` },
      ];
      return new Flight({
        legCollection: [
          {
            legCode,
            totalFlightDuration: minutes,
            segments: legCode === 'stop' ? [...segments, ...segments] : segments,
          },
        ],
        fares: [{ fareFamily: 'MAIN_BASIC', currency: { totalPreview: price } }],
      });
    });
    const sorted = model.sortBy(flights, order, 'MAIN', NEWER.cabins);
    expect(sorted.map((flight) => flight.getFirstLeg()?.legCode).join(', ')).toBe(expected);
  });
});

describe('two fares on one level', () => {
  // Sells flex fares of the upper cabins only and serves as both flights, so some raised families
  // are not on sale.
  const summit = selling({ SUMMIT_FLEX: 1, VOVEVEDEZ_UZOZ: 2, ZQPLUS_FLEX: 3 });

  test.each([
    ['CLASSIC_FLEX', 'BASIC', 'CLASSIC_FLEX', 'CLASSIC_FLEX'],
    ['SUMMIT', 'CLASSIC_FLEX', 'VOVEVEDEZ_UZOZ', 'CLASSIC_FLEX'],
    ['CLASSIC_FLEX', 'ZQPLUS', 'CLASSIC_FLEX', 'ZQPLUS_FLEX'],
    ['CLASSIC', 'DEVUZUDOZ', 'CLASSIC', 'DEVUZUDOZ'],
  ])('%s with %s is booked as %s with %s', (there, back, outbound, inbound) => {
    // SUMMIT rises to the last Summit family sold on the level. BASIC rises to CLASSIC_FLEX
    // although the flight lacks it, since the group's first family is the fallback. Two families
    // already on one level stay as they are, sold or not.
    expect(combineFares(there, back, OLDER_GROUPS, summit, summit)).toEqual({ outbound, inbound });
  });

  test.each([
    [OLDER, 'MAIN_LIGHT', 'ZQ_PLUS', undefined],
    [NEWER, 'MAIN_LIGHT', 'ZQ_PLUS', 'ZQPLUS_BASIC'],
    [NEWER, 'MAIN_LIGHT', 'MAIN', 'MAIN_LIGHT'],
    [OLDER, 'CLASSIC', 'BUSINESS', ['SUMMIT', 'DEVUZUDOZ']],
  ])('counterparts %#', ({ cabinListFromCMS, fareListFromCMS, groups, isNewBF }, family, cabin, expected) => {
    // Outside the main cabin the light fare is looked up as the basic one, which leads to
    // ZQPLUS_BASIC under the newer fares. Summit answers with a list because a group may hold
    // several of its families.
    expect(
      getFareEquivalenceByCabinList(groups, family, cabin, cabinListFromCMS, fareListFromCMS, isNewBF),
    ).toEqual(expected);
  });

  test.each([
    [['BASIC', 'CLASSIC'], { CLASSIC: 1 }, 'CLASSIC'],
    // Raising BASIC leads back to CLASSIC_FLEX, again and again.
    [['CLASSIC_FLEX', 'BASIC'], {}, ''],
  ])('the walk through %j ends', (cabinFareFamilies, returns, found) => {
    const [start = ''] = cabinFareFamilies;
    // In the first walk the return lacks BASIC and moves on to CLASSIC, and the departure is
    // raised to match. In the second the return sells nothing, so the pair CLASSIC_FLEX with BASIC
    // comes up twice and the record of tried pairs ends the walk.
    const pair = availableFareCombinability({
      cabinListCMS: [{ cabinKey: 'ECONOMY', cabinFareFamilies }],
      combinabilityAndPriorityGroups: OLDER_GROUPS,
      outboundCabin: 'ECONOMY',
      outboundFare: start,
      outboundFlight: selling({ BASIC: 1, CLASSIC: 2, CLASSIC_FLEX: 3 }),
      inboundCabin: 'ECONOMY',
      inboundFare: start,
      inboundFlight: selling(returns),
    });
    expect(pair).toEqual({ outbound: found, inbound: found });
  });
});

describe('fare cards', () => {
  // The cheapest trip in the main cabin is light with light, 1300 + 1000 = 2300. The departure
  // cards are measured from it even where the light fare cannot be chosen.
  const outbound = selling({
    MAIN_LIGHT: 1300,
    MAIN_BASIC: 1500,
    MAIN_CLASSIC: 1900,
    MAIN_FLEX: 2700,
    ZQPLUS_CLASSIC: 2800,
  });
  const inbound = selling({ MAIN_LIGHT: 1000, MAIN_BASIC: 1200, MAIN_CLASSIC: 1700, ZQPLUS_CLASSIC: 2600 });
  const trip = { outbound, inbound };
  // Leaving out the return's family asks for one fare on both flights.
  const wishFor = (OUTBOUND: string, INBOUND?: string, back = 'MAIN'): FareWish => ({
    cabins: { OUTBOUND: 'MAIN', INBOUND: back },
    families: { OUTBOUND, INBOUND: INBOUND ?? OUTBOUND },
    isSameFare: !INBOUND,
  });

  test.each([
    ['one fare for both', wishFor('MAIN_LIGHT'), '+$0 +$400 +$1,300 –', '', [1300, 1000]],
    ['a fare that the return lacks', wishFor('MAIN_FLEX'), '+$0 +$400 +$1,300 –', '', [1300, 1000]],
    [
      'two fares: never the light one',
      wishFor('MAIN_LIGHT', 'MAIN_LIGHT'),
      '– +$400 +$1,300 –',
      '– +$0 +$900',
      [1500, 1200],
    ],
    [
      'no return below the departure',
      wishFor('MAIN_CLASSIC', 'MAIN_BASIC'),
      '– +$400 +$1,300 –',
      '– – +$0',
      [1900, 1700],
    ],
    [
      'a higher return raises the departure',
      wishFor('MAIN_BASIC', 'MAIN_CLASSIC'),
      '– +$400 +$1,300 –',
      '– +$0 +$900',
      [1900, 1700],
    ],
    [
      'a return in another cabin',
      wishFor('MAIN_BASIC', 'ZQPLUS_CLASSIC', 'ZQ_PLUS'),
      '– – +$0 –',
      '+$0',
      [1900, 2600],
    ],
  ])('%s', (_name, wish, there, back, ids) => {
    // With two fares the return cards start from the marked departure: basic with basic is 2700,
    // and a classic return lifts the departure to 1900, so 1900 + 1700 - 2700 = 900. In ZQ Plus
    // the return has no basic fare, so the departure moves to classic.
    const { booked, cards } = chooseFares(trip, wish, NEWER);
    // A card that cannot be chosen still carries the text "+$0", so it is read as a dash to tell
    // it from a real zero.
    const read = (list: typeof cards.OUTBOUND) =>
      list.map((card) => (card.isEnabled ? card.total : '–')).join(' ');
    expect([read(cards.OUTBOUND), read(cards.INBOUND)]).toEqual([there, back]);
    expect([booked?.outbound.fareId, booked?.inbound?.fareId]).toEqual(ids);
  });

  test('without a fare for the return nothing is booked', () => {
    const unsold = { outbound, inbound: selling({ SUMMIT_FLEX: 9000 }) };
    // Counterparts are sought in the main cabin, where this return sells nothing, so no departure
    // can be offered.
    expect(chooseFares(unsold, wishFor('MAIN_BASIC'), NEWER).booked).toBeUndefined();
  });

  test.each([
    ['both flights', 'ZQ_PLUS', ['OUTBOUND', 'INBOUND'], '+$2,700', 5400],
    ['the return, which raises the departure', 'ZQ_PLUS', ['INBOUND'], '+$1,800', 4500],
    ['nowhere', 'MAIN', ['OUTBOUND'], '+$0', 2700],
    ['a cabin that is not sold', 'BUSINESS', ['OUTBOUND'], '+$0', undefined],
  ] as const)(
    'a cabin’s card tells what moving %s costs in all',
    (_name, cabin, directions, total, price) => {
      // The trip starts at 1500 + 1200 = 2700. Both flights in ZQ Plus cost 2800 + 2600 = 5400.
      // Moving only the return costs 1900 + 2600 = 4500, because the departure has to rise to
      // classic.
      const start = wishFor('MAIN_BASIC');
      const option = getCabinOption(cabin, { directions, rules: NEWER, start, trip, wish: start });
      const { booked } = chooseFares(trip, option.wish, NEWER);
      // An undefined price stands for an option that cannot be booked: it must be disabled and
      // show no difference.
      expect([option.total, option.isDisabled, booked && priceOf(booked)]).toEqual([total, !price, price]);
    },
  );

  test('a flex fare remembers the one below it, where the flight has one', () => {
    const flex = {
      outbound: selling({ CLASSIC: 1, CLASSIC_FLEX: 2 }),
      inbound: selling({ CLASSIC_FLEX: 3 }),
    };
    // The older fares call the main cabin ECONOMY, so the cabins of the helper are replaced.
    const wish = { ...wishFor('CLASSIC_FLEX'), cabins: { OUTBOUND: 'ECONOMY', INBOUND: 'ECONOMY' } };
    const { booked } = chooseFares(flex, wish, OLDER);
    // The departure also sells CLASSIC, whose id 1 is remembered beside the flex fare's 2. The
    // return has no such fare and gets -1.
    expect(booked && referencesOf(flex, booked, OLDER.cabins)).toMatchObject({
      outboundRef: { cabin: 'ECONOMY', fareId: 2, flexFareId: 1, saved: true },
      inboundRef: { fareId: 3, flexFareId: -1 },
    });
  });

  test('amounts are cut, not rounded', () => {
    // Rounding would give $1,234.57. A fraction is written with two decimals, while whole amounts
    // elsewhere have none.
    expect([1234.567, -0.5].map(differenceLabel)).toEqual(['+$1,234.56', '-$0.50']);
  });
});
