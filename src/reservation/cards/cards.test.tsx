/*
 * Checks how bags are counted and named, how extras are kept apart from them, and that the
 * passport scan state outlasts an empty list. The baggage and extras tests share `bought`, which
 * replaces the ancillaries of a sample trip with records of the given codes, and most of them
 * start from the `benefits` fare and change only what they are about.
 */
import { renderHook } from '@testing-library/react-native';
import { usePassportScanState } from '@/checkin/documents/usePassportScanState';
import type { FareBenefits } from '../fares/fareFamilyBenefits';
import type { ExtraRecord } from '../model/record';
import { Passenger } from '../model/reservationPassenger';
import { aTrip, withPassengers } from '../model/testing';
import { BAG_TYPES, bagsOf } from './baggage/bags';
import { ManageExtras } from './extras/ManageExtras';

/**
 * The carry-on weighs 0 here on purpose, so that `bagsOf` has to fall back on its usual 10 kg.
 */
const benefits: FareBenefits = {
  checkedBags: { quantity: 1, weightKg: 25, weightLb: 55, quantities: { ADT: 1, INF: 1 } },
  checkedBagsDiscount: 0,
  carryOn: { quantity: 1, weightKg: 0, weightLb: 0 },
  personalItem: 1,
  seatSelection: true,
  exchanges: true,
  refunds: false,
  priorityServices: false,
};

/** The trip's one bought bag, as if it were these. */
const bought = (...codes: string[]) =>
  aTrip(
    'RTOK01',
    withPassengers(({ ancillaries }) => ({
      ancillaries: ancillaries.flatMap((extra) =>
        codes.map((code): ExtraRecord => ({ ...extra, code, groupCode: code.startsWith('0') ? 'BG' : 'EX' })),
      ),
    })),
  );

// Expected counts stand in the order of `BAG_TYPES`. Two travellers and an infant get 2 × 1
// personal items, 2 × 1 carry-ons and 2 × 1 + 1 × 1 = 3 checked bags; the five bought codes fill
// the other places. For the infant alone only 0 × 1 + 1 × 1 = 1 checked bag is left.
test.each<[string, string[], number, number[]]>([
  ['the whole party with its infant', ['08K', '0G8', '0LX', '07X', '0HR'], 3, [2, 2, 1, 3, 1, 2, 1]],
  ['the infant alone', ['08K'], 1, [0, 0, 0, 1, 0, 0, 0]],
])('the bags of %s', (_, codes, count, expected) => {
  const trip = bought(...codes);
  const segmentCodes = trip.getFirstLeg()?.getAllSegmentCodesArray() ?? [];
  // Counting from the end relies on the infant being the last passenger of the sample trip.
  const bags = bagsOf(trip.passengers2.slice(-count), segmentCodes, benefits);
  expect(BAG_TYPES.map((type) => bags[type]?.length)).toEqual(expected);
  // A fare that allows a carry-on without weighing it means the usual one.
  expect(bags.CarryOn?.params?.weightKg).toBe(10);
});

test('a first bag that was bought is no extra one', () => {
  const trip = bought('08K');
  const segmentCodes = trip.getFirstLeg()?.getAllSegmentCodesArray() ?? [];
  const none = { quantity: 0, weightKg: 0, weightLb: 0, quantities: { ADT: 0, INF: 0 } };
  // The first fare includes checked bags, so a bought one is extra; the second includes 0, so the
  // same bag is the first.
  const fares = [benefits, { ...benefits, checkedBags: none, carryOn: none }];
  const named = fares.map((fare) => {
    return bagsOf(trip.passengers2, segmentCodes, fare).CheckedBag25kg?.copyId;
  });
  expect(named).toEqual(['TH_BAGGAGE_EXTRA_CHECKED', 'TH_BAGGAGE_CHECKED']);
});

test('more weight for a carry-on is no second carry-on, and a bought one is a carry-on', () => {
  const trip = bought('07X', '0CZ');
  const segmentCodes = trip.getFirstLeg()?.getAllSegmentCodesArray() ?? [];
  // With no carry-on in the fare, the 1 that is expected can only be the bought one.
  const fare = { ...benefits, carryOn: { quantity: 0, weightKg: 0, weightLb: 0 } };
  const { CarryOn, ExtraBag } = bagsOf(trip.passengers2, segmentCodes, fare);
  expect([CarryOn?.length, ExtraBag?.length]).toEqual([1, 1]);
});

test('extras are neither bags nor special requests, and are counted where they were bought', () => {
  const trip = bought('ZQS', 'ZQS', 'PIC', '08K');
  const [out, back] = trip.legCollection;
  const extras = new ManageExtras(trip);
  // `toMatchObject` still compares the length of an array, so a single entry also proves that
  // `PIC` and `08K` were left out. The two `ZQS` records merge into one entry with a total of 2.
  const insurance = { code: 'ZQS', total: 2, legs: [out?.legCode] };
  expect(extras.getExtrasByPassenger('01.01')).toMatchObject([insurance]);
  expect(extras.getExtrasByLeg(out?.legCode)).toMatchObject([insurance]);
  expect(extras.getExtrasByLeg(back?.legCode)).toEqual([]);
});

test('whether the first passport was scanned is kept while nobody is listed', () => {
  const scanned = new Passenger({
    passengerInfo: { ...new Passenger().passengerInfo, passport: { passportScanned: true } },
  });
  const { rerender, result } = renderHook<boolean, Passenger[]>(usePassportScanState, { initialProps: [] });
  // One hook instance sees all four lists in turn: false at first, true after the scan, still true
  // while the list is empty, and false once an unscanned passenger is listed.
  const answers = [[], [scanned], [], [new Passenger()]].map((passengers) => {
    rerender(passengers);
    return result.current;
  });
  expect(answers).toEqual([false, true, true, false]);
});
