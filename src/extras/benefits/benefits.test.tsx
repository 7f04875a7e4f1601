import { MEMBERS } from '@backend/fixtures/members';
import { buildReservation } from '@backend/fixtures/trips';
import { waitFor } from '@testing-library/react-native';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { formatBenefitBaggage } from '@/reservation/benefits/includedBags';
import { storeReservation } from '@/reservation/data/reservationCache';
import type { FareBenefits } from '@/reservation/fares/fareFamilyBenefits';
import type { PassengerInfoRecord } from '@/reservation/model/record';
import { backend } from '@/testing/backend';
import { settle } from '@/testing/lifecycle';
import { renderAppHook } from '@/testing/render';
import { openTrip } from '@/testing/trips';
import { getManageBaggageInOrder } from '../baggage/TripBaggage';
import { Ancillaries } from '../model/Ancillaries';
import { EligibilityFF } from './eligibilityFF';
import { useBenefitsUnified } from './useBenefitsUnified';

/**
 * Leading zeros are stripped from the account number, so 00123 would become 123.
 */
const member = { ffNumber: MEMBERS.ANA.accountNumber.replace(/^0+/, '') };
/**
 * This name is also the beginning of COMPANY, which lets one prefix filter below catch the calls
 * to both services.
 */
const CORE = 'benefitsCore';
const COMPANY = 'benefitsCoreCorporate';

// Each row holds a title, the clid, changes to every passenger, the services that fail, the calls
// expected in order and the expected part of the result. In the last row the clid is empty and no
// company call follows, so the one failure is the whole outcome; with a company answer the same
// failure is no error.
test.each<[string, string, Partial<PassengerInfoRecord>, string[], string[], object]>([
  [
    'a tier goes before the company',
    'ZQ40718',
    member,
    [],
    [CORE],
    { hasVnBenefits: true, shouldShowCorporate: false },
  ],
  [
    'a shared benefit does not',
    'ZQ40718',
    { beneficiaryTier: 'PH' },
    [],
    [CORE, COMPANY],
    { hasVnBenefits: true, shouldShowCorporate: true },
  ],
  ['without a number only the company is asked', 'ZQ40718', {}, [], [COMPANY], { shouldShowCorporate: true }],
  [
    'the company stands in for a failure',
    'ZQ40718',
    member,
    [CORE],
    [CORE, COMPANY],
    { isError: false, isSuccess: true },
  ],
  ['the failure of the only call is one', '', member, [CORE], [CORE], { isError: true, isSuccess: false }],
])('%s', async (_, clid, info, failing, asked, result) => {
  const trip = buildReservation('CORP12');
  const passengers = trip.passengers.map((each) => ({
    ...each,
    passengerInfo: { ...each.passengerInfo, ...info },
  }));
  storeReservation({ ...trip, clid, passengers });
  openTrip('CORP12');
  for (const service of failing) backend.next(service, { status: 500 });
  const segmentCode = trip.bookedLegCollection[0]?.segments[0]?.segmentCode;
  // Fetching starts only once the storefront has succeeded, so the hook is first rendered with its
  // requests held back.
  const hook = renderAppHook(() => {
    const { isSuccess } = useStorefront(true);
    return useBenefitsUnified({ passengerNameNumber: '01.01', segmentCode, startFetching: isSuccess });
  });
  await waitFor(() => expect(hook.result.current).toMatchObject({ isLoading: false, ...result }));
  // Lets late requests finish, so that an unwanted extra call would show up in the comparison
  // below.
  await settle();
  const services = backend.calls().map(({ service }) => service);
  expect(services.filter((service) => service.startsWith(CORE))).toEqual(asked);
});

// TOP_TIER SELECTED ELIGIBLE has two candidates and one named, so somebody is left. Three
// candidates with two named are done because both places are taken, and TOP_TIER alone is done
// with zero of zero.
test.each([
  [true, 'TOP_TIER SELECTED NON_ELIGIBLE', true],
  [true, 'TOP_TIER SELECTED ELIGIBLE', false],
  [true, 'TOP_TIER SELECTED ADD_FFN', false],
  [true, 'SELECTED SELECTED ELIGIBLE', true],
  [true, 'TOP_TIER', true],
  [false, 'SELECTED SELECTED', false],
])('with beneficiaries named (%s), %s leaves nobody to name: %s', (beneficiariesSelected, types, isDone) => {
  const passengers = types
    .split(' ')
    .map((friendsAndFamilyType) => ({ friendsAndFamilyType, passengerNameNumber: '' }));
  expect(new EligibilityFF({ beneficiariesSelected, passengers }).hasBeneficiariesSelected()).toBe(isDone);
});

test.each([
  [true, { code: '0CZ', status: 'OFFER' }],
  [false, { code: '07X', weightKg: 5, weightLb: 11 }],
])('with the carry-on for sale (%s) the cabin offer is %p', (isCarryOnEnabled, bag) => {
  const carryOn = [{ rficSubcode: '07X' }, { rficSubcode: '0CZ' }];
  // Arrays inside toMatchObject must match in length, so a single expected bag also proves that
  // the other code was left out.
  expect(new Ancillaries({ carryOn }, isCarryOnEnabled)).toMatchObject({
    carryOn: [bag],
    extraBags: [],
    rateUsdPP: 0,
  });
});

test('bought bags stand by weight class, included ones by their number', () => {
  const bags = ['0G8', '0LX', '08K', '0HR', '07X', '03Q'].map((code) => ({ code }));
  // The cabin code 07X is missing from the expected list: the sorting drops it as well as ordering
  // the rest.
  expect(getManageBaggageInOrder(bags).map(({ code }) => code)).toEqual(['0G8', '08K', '03Q', '0LX', '0HR']);
  const fare = { checkedBags: { quantity: 4, weightKg: 23, weightLb: 50, quantities: { ADT: 4, INF: 0 } } };
  expect(formatBenefitBaggage(fare as FareBenefits, '').map((bag) => bag.nameDescription)).toEqual(
    ['1ST', '2ND', '3RD', '4TH'].map((place) => `${place} BAG UP TO 50LB 23KG`),
  );
});
