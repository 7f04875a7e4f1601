import type { FixtureCode } from '@backend/fixtures/trips';
import { buildReservation } from '@backend/fixtures/trips';
import { FlightDetail } from './FlightDetail';
import type { ReservationInput } from './ReservationModel';
import type { FlightStatusBySegment, PassengerRecord, ReservationRecord, SegmentRecord } from './record';

/** Noon in Mexico City; the tests of the model set the clock to it. */
export const NOW = Date.UTC(2027, 2, 1, 18);
export const MINUTE = 60_000;
export const HOUR = 60 * MINUTE;
export const DAY = 24 * HOUR;

type Change = (record: ReservationRecord) => Partial<ReservationInput>;

/** One of the fixed trips as received at `NOW`, with changes. */
export function aTrip(code: FixtureCode, change?: Change, statuses?: FlightStatusBySegment): FlightDetail {
  const record = { ...buildReservation(code, NOW), lastUpdated: new Date(NOW).toISOString() };
  return new FlightDetail({ ...record, ...change?.(record) }, false, statuses);
}

/** Gives every leg one segment for each change, made from the segments that it has. */
export const withSegments =
  (...changes: Partial<SegmentRecord>[]): Change =>
  ({ bookedLegCollection }) => ({
    bookedLegCollection: bookedLegCollection.map((leg) => ({
      ...leg,
      segments: changes.flatMap((change, index) => {
        const segment = leg.segments[index] ?? leg.segments[0];
        return segment ? { ...segment, ...change } : [];
      }),
    })),
  });

export const withPassengers =
  (change: (passenger: PassengerRecord, index: number) => Partial<PassengerRecord>) =>
  ({ passengers }: ReservationRecord): Pick<ReservationRecord, 'passengers'> => ({
    passengers: passengers.map((passenger, index) => ({ ...passenger, ...change(passenger, index) })),
  });

/** Puts every coupon of a passenger into a state: "CKIN" after check-in, "USED" after the flight. */
export const withCoupons =
  (couponStatus: string) =>
  ({ ticketInfo }: PassengerRecord): Pick<PassengerRecord, 'ticketInfo'> => ({
    ticketInfo: { ...ticketInfo, coupons: ticketInfo.coupons.map((coupon) => ({ ...coupon, couponStatus })) },
  });

export type Case = [name: string, answer: (now: number) => unknown, expected: unknown];

/** One test per row; the clock stands at `NOW` unless the row moves it. */
export function check(cases: Case[]): void {
  beforeEach(() => jest.useFakeTimers({ now: NOW }));
  afterEach(() => jest.useRealTimers());
  test.each(cases)('%s', (_, answer, expected) => expect(answer(NOW)).toEqual(expected));
}

/** Asks at another moment. */
export const at = (moment: number, answer: (now: number) => unknown) => (): unknown => {
  jest.setSystemTime(moment);
  return answer(moment);
};
