/*
 * Checks the rules behind the review screens without rendering them: the texts of the baggage
 * cards, the seats still pending, the order of the upsell rows and the aircraft pictured. The
 * tables give only what differs from a neutral base state, which each test spreads first. Several
 * rows combine conditions on purpose, to fix which of them wins.
 */
import { Products } from '../cart/Products';
import type { CarryOnState, CheckedBagsState } from './customize/messages';
import { getCarryOnMsg, getCheckBagsMsg } from './customize/messages';
import { hasZqplusFareAndPassengerWithoutSeat } from './customize/seatDemand';
import { getBenefitRowData, getCopyID, getOrderedBenefits } from './upsell/benefitRows';
import { getAircraftPerLeg } from './upsell/useUpsellController';

const TRIP = 'BKN_CUSTOMIZE_YOUR_TRIP_';

/**
 * Nobody has added a carry-on here. The total of 1234.5 is chosen to show the formatting: the card
 * has to say "$1,234.50 USD".
 */
const NOBODY: CarryOnState = {
  carryOnBagsWeightKg: 10,
  currencyCode: 'USD',
  isAddOnOfferAvailable: true,
  isAllPaxHaveAncillaries: false,
  isError: false,
  isMainLight: false,
  isSomePaxHaveAncillaries: false,
  passengers: 0,
  total: 1234.5,
};
const ONE = { isSomePaxHaveAncillaries: true, passengers: 1 };
/**
 * Still sets isSomePaxHaveAncillaries, so these rows prove that "all" is tested before "some".
 */
const ALL = { ...ONE, isAllPaxHaveAncillaries: true };

// An error wins even when all passengers have their bag. The same ALL state reads differently with
// isMainLight, so that flag is part of the choice too.
test.each<[Partial<CarryOnState>, string, object?]>([
  [{ ...ALL, isError: true }, 'BKN_CUSTOMIZE YOUR TRIP_ADD_BAGS_EH'],
  [ALL, `${TRIP}CARRY_ON_ALL_PASSENGERS`],
  [{ ...ONE, passengers: 2 }, `${TRIP}CARRY_ON_PARTIAL_PLURAL`, { quantity: 2 }],
  [{ ...ONE, isFromTripSummary: true }, 'BKN_TRIP_SUMMARY_CARRY_ON_PARTIAL_SINGULAR', { quantity: 1 }],
  [{}, `${TRIP}CARRY_ON_WEIGHT`, { weight: 10 }],
  [{ isMainLight: true, isFromTripSummary: true }, `${TRIP}BOTTOM_SHEET_BAGS_NOT_INCLUDED`],
  [{ ...ALL, isMainLight: true }, 'CKI_PASSENGERINFO_ADDED'],
  [{ isMainLight: true }, `${TRIP}BAGS_NOT_INCLUDED`, { bagsprice: '$1,234.50 USD' }],
  [{ ...ONE, isMainLight: true }, 'BKN_TRIP_SUMMARY_CARRY_ON_PARTIAL_SINGULAR', { quantity: 1 }],
])('the carry-on card of %j says %s', (state, ...words) => {
  // A row without a third entry leaves words[1] undefined, which demands that the message come
  // without options.
  const { msg, msgOptions } = getCarryOnMsg({ ...NOBODY, ...state });
  expect([msg, msgOptions]).toEqual([words[0], words[1]]);
});

// Bags already added win over an error. One way looks at bagsincluded alone, so 2 there give the
// plural, while a round trip with 1 out and 0 back counts as mixed fares.
test.each<[Partial<CheckedBagsState>, string]>([
  [{ quantity: 3, bagsincluded: 1, isError: true }, 'BKN_BAGS_ADDED_PLURAL'],
  [{}, `${TRIP}BAGS_NOT_INCLUDED`],
  [{ isError: true }, 'BKN_CUSTOMIZE YOUR TRIP_ADD_BAGS_EH'],
  [{ tripType: 'OW', bagsincluded: 2 }, `${TRIP}BAGS_INCLUDED_PLURAL`],
  [{ bagsincluded: 1, bagsIncludedReturn: 1 }, `${TRIP}BAGS_INCLUDED_SINGULAR`],
  [{ bagsincluded: 1 }, `${TRIP}MIXED_FARES`],
  [{ tripType: 'MC', bagsincluded: 1, bagsIncludedReturn: 2 }, `${TRIP}BAGS_MIX_FARES`],
  [{ isOperatedBySeveralAirlines: true }, `${TRIP}MIXED_FARES_AND_OMA_TITLE`],
])('the card of checked bags of %j says %s', (state, msg) => {
  const none = { bagsincluded: 0, bagsIncludedReturn: 0, isError: false, isOperatedBySeveralAirlines: false };
  expect(getCheckBagsMsg({ ...none, price: 1500, tripType: 'RT', ...state }).msg).toBe(msg);
});

// Without seat maps, one seat anywhere takes the partner's flight x off the list; without any seat
// it stays on. With maps for b and x, only b remains, since x is flown by another carrier.
test.each([
  ['a seat on one own flight leaves the other pending', ['a'], [], ['b']],
  ['a passenger without any seat lacks the partner’s too', [], [], ['a', 'b', 'x']],
  ['with seat maps only their own flights count', [], ['b', 'x'], ['b']],
])('%s', (_title, seats, mapped, pending) => {
  const segment = (segmentCode: string) => ({
    segmentCode,
    operatingCarrier: segmentCode === 'x' ? 'XX' : 'ZQ',
  });
  // Segment c belongs to a fare without the seat demand and the INF passenger has no seat, yet
  // neither adds anything to the expected lists.
  const cart = new Products({
    legCollection: [
      { fare: { fareFamily: 'ZQPLUS_CLASSIC' }, segments: ['a', 'b', 'x'].map(segment) },
      { fare: { fareFamily: 'MAIN_CLASSIC' }, segments: [segment('c')] },
    ],
    passengers: [
      { passengerInfo: { type: 'ADT' }, seat: seats.map((segmentCode) => ({ segmentCode })) },
      { passengerInfo: { type: 'INF' } },
    ],
  });
  expect(hasZqplusFareAndPassengerWithoutSeat(cart, mapped).map((each) => each.segmentCode)).toEqual(pending);
});

test('the upsell shows what differs first and what neither fare has last, but not above a lowest fare', () => {
  const bags = (quantity: number) => ({
    quantity,
    weightKg: 23,
    weightLb: 50,
    quantities: { ADT: quantity, INF: 0 },
  });
  const rows = getBenefitRowData(
    { checkedBags: bags(1), personalItem: 1 },
    { checkedBags: bags(1), personalItem: 1, refunds: true },
  );
  // Refunds differ and come first. Exchanges are unavailable in both fares and go last. The four
  // rows between are equal and keep their order among themselves.
  const order = (family: string) => getOrderedBenefits(rows, false, family).map(({ name }) => name);
  expect(order('CLASSIC')).toEqual([
    'Refunds',
    'CheckedBags',
    'SeatSelection',
    'PersonalItem',
    'CarryOn',
    'Exchanges',
  ]);
  expect(order('MAIN_LIGHT')).toEqual(rows.map(({ name }) => name));

  // A quantity of 0 includes no bag, so the cell carries the discount of 25 and no title, which
  // selects the discount text.
  const [discounted] = getBenefitRowData({ checkedBags: bags(0), checkedBagsDiscount: 25 }, {});
  expect(discounted && getCopyID('CheckedBags', discounted.current)).toBe(
    'BKN_UPSELL_BENEFITS_BAGGAGE_DISCOUNT',
  );
});

// 738 has no priority: it stays when first and cannot displace 789 when second. 788 outranks 7M8.
// A type missing from the catalogue counts as NO_ZQ, which 789 replaces.
test.each([
  ['738 789', '738 789', '738'],
  ['789 738', '738 789', '789'],
  ['7M8 788', '7M8 788', '788'],
  ['738 789', '789', '789'],
  ['320', '789', 'NO_ZQ'],
])('of the aircraft %s, with %s in the catalogue, the %s is pictured', (flown, known, pictured) => {
  const of = (types: string) => types.split(' ').map((aircraftType) => ({ aircraftType }));
  expect(getAircraftPerLeg(of(flown), of(known))).toBe(pictured);
});
