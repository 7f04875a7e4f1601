/*
 * Checks the status lists, the fare-family facts and the disruption helpers against literal
 * results. The helpers get hand-built trips whose methods return fixed answers, so a result shows
 * which source was picked. Only the remark stamp depends on the clock, which its test freezes.
 */
import {
  errorsDisclaimerConfirmation,
  formatDateRemark,
  getDepartureTime,
  getIropsSegment,
} from './disruption';
import { FareFamily, fareFamilyFacts } from './fareFamilies';
import { FLIGHT_STATUS, isEarlyOrDelayed, isIropsStatus } from './flightStatus';

const { CANCELLED, DELAYED, EARLY, ON_TIME } = FLIGHT_STATUS;

it('knows which statuses disrupt a trip', () => {
  // The last three values must drop out: matching is case-sensitive, and an empty or absent status
  // disrupts nothing.
  const statuses = [DELAYED, EARLY, CANCELLED, ON_TIME, 'delayed', '', undefined];
  expect(statuses.filter(isIropsStatus)).toEqual([DELAYED, EARLY, CANCELLED]);
  expect(statuses.filter(isEarlyOrDelayed)).toEqual([DELAYED, EARLY]);
});

// The rows include a flex fare whose base differs from its stem (SUMMIT_PROFLEX), a spelling that
// shares a stem yet stays its own base (SUMMIT_LIGHT), and a code outside the table, which falls
// back to itself.
it.each([
  [FareFamily.CLASSIC_FLEX, { stem: 'CLASSIC', isFlex: true, base: 'CLASSIC', isSummit: false }],
  [FareFamily.VOVEVEDEZ_UZOZ, { stem: 'DEVUZUDOZ', isFlex: true, base: 'DEVUZUDOZ', isSummit: true }],
  [FareFamily.SUMMIT_LIGHT, { stem: 'SUMMITLIGHT', isFlex: false, base: 'SUMMIT_LIGHT', isSummit: true }],
  ['SUMMIT_PROFLEX', { stem: 'SUMMIT', isFlex: true, base: 'SUMMIT_CLASSIC', isSummit: true }],
  ['SOMETHING_NEW', { stem: 'SOMETHING_NEW', isFlex: false, base: 'SOMETHING_NEW', isSummit: false }],
])('knows the fare family %s', (code, facts) => {
  expect(fareFamilyFacts(code)).toEqual(facts);
});

const nothing = () => undefined;

describe('the disrupted segment', () => {
  // Each method answers with its own text, so the expected value names the branch taken.
  const trip = {
    getSegmentBySegmentCode: (code: string) => (code === 'MEX_CUN_0047' ? 'by code' : undefined),
    getSegmentByOriginDestination: (code: string) => (code === 'MEX_CUN' ? 'by route' : undefined),
    getAffectationOnlySC: () => ({ legDelayed: null as string | null }),
    getSegmentAffectationOnlySC: () => 'schedule change',
    getSegmentDelayed: () => 'delayed',
    getSegmentEarly: () => 'early',
    getSegmentCanceled: (): string | undefined => 'cancelled',
    getFirstLeg: () => ({ getFirstSegment: () => 'first' }),
  };

  // A given code overrides the status: GDL_TIJ matches neither lookup and ends at the first
  // segment, not at "delayed". ON_TIME reaches "cancelled" because every status but early and
  // delayed takes that branch.
  it.each([
    [DELAYED, 'MEX_CUN_0047', trip, 'by code'],
    [DELAYED, 'MEX_CUN', trip, 'by route'],
    [DELAYED, 'GDL_TIJ', trip, 'first'],
    [DELAYED, undefined, trip, 'delayed'],
    [
      DELAYED,
      undefined,
      { ...trip, getAffectationOnlySC: () => ({ legDelayed: 'MEX_CUN' }) },
      'schedule change',
    ],
    [EARLY, undefined, trip, 'early'],
    [ON_TIME, undefined, trip, 'cancelled'],
    [CANCELLED, undefined, { ...trip, getSegmentCanceled: nothing }, 'first'],
  ])('of status %s and code %s', (status, code, asked, segment) => {
    expect(getIropsSegment(0, asked, status, code)).toBe(segment);
  });
});

it('says when a disrupted flight leaves, from the surest source down', () => {
  // Needs a two-digit hour to give a valid time. No zone is named, so the expected hours don't
  // depend on where the test runs.
  const at = (hour: number) => `2025-03-05T${hour}:05:00`;
  const quiet = {
    getSegmentDelayedProtection: nothing,
    getDelayedData: () => ({}),
    getEarlyData: () => ({}),
  };
  // Each trip from here on adds one source to the previous one, so a higher source has to win
  // while the lower ones still answer.
  const early = { ...quiet, getEarlyData: () => ({ departureDateTimeEarly: at(10) }) };
  const delayed = { ...early, getDelayedData: () => ({ departureDateTime: at(11) }) };
  const protectedTrip = { ...delayed, getSegmentDelayedProtection: () => ({ departureDateTime: at(12) }) };
  // The third call passes 13:05 and has a protection at 12:05, but a cancelled status skips both
  // and yields the delayed data's 11:05.
  expect([
    getDepartureTime(0, protectedTrip, DELAYED, at(13)),
    getDepartureTime(0, protectedTrip, DELAYED),
    getDepartureTime(0, protectedTrip, CANCELLED, at(13)),
    getDepartureTime(0, early, CANCELLED),
    getDepartureTime(0, quiet, CANCELLED),
  ]).toEqual([
    '5 Mar, 2025 1:05pm',
    '5 Mar, 2025 12:05pm',
    '5 Mar, 2025 11:05am',
    '5 Mar, 2025 10:05am',
    '--',
  ]);
});

it('reports what a rebooking could not carry over', () => {
  // Paid baggage is already set here, which shows that it raises nothing without an ancillaries
  // error.
  const fine = {
    isSeatsError: false,
    hasSeatsUnavailable: false,
    isAncillariesError: false,
    hasPaidBaggage: true,
    hasPaidExtras: false,
    hasSameNumberOfSegments: true,
    wasSeatsServiceCalled: true,
  };
  const failed = (change: Partial<typeof fine>) =>
    errorsDisclaimerConfirmation({ ...fine, ...change })
      .filter(({ hasError }) => hasError)
      .map(({ type }) => type);
  expect(failed({})).toEqual([]);
  expect(failed({ hasSeatsUnavailable: true })).toEqual(['seats']);
  // Counts as a seats error only because the seats service was called.
  expect(failed({ hasSameNumberOfSegments: false })).toEqual(['seats']);
  expect(failed({ isAncillariesError: true })).toEqual(['baggage']);
});

it('stamps remarks with the local time', () => {
  // Months count from zero, so 0 is January; 9:05 shows that the hour and minute are padded.
  jest.useFakeTimers({ now: new Date(2026, 0, 1, 9, 5) });
  expect([formatDateRemark(), formatDateRemark(false)]).toEqual(['010126 0905', '0101260905']);
  jest.useRealTimers();
});
