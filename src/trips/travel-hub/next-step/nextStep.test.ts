/*
 * Checks which step is chosen for fixed trips, and that the more pressing step wins where several
 * would fit. `told` builds the record, the flight and the situation of one row and returns only
 * the title and the action. It runs while the table is being put together, before the first test
 * starts, so an error in it fails the whole file and not a single row.
 */
import type { FixtureCode } from '@backend/fixtures/trips';
import { buildReservation } from '@backend/fixtures/trips';
import { translate } from '@/core/copy/translate';
import { FlightDetail } from '@/reservation/model/FlightDetail';
import type { ReservationRecord } from '@/reservation/model/record';
import { withCoupons, withPassengers } from '@/reservation/model/testing';
import type { Situation } from './nextStep';
import { nextStepOf } from './nextStep';

const HOUR = 60 * 60_000;

type Change = (record: ReservationRecord) => Partial<ReservationRecord>;

const checkedIn = withPassengers(withCoupons('CKIN'));

/** What the traveller of a fixed trip is told, in words, and whom they can turn to. */
function told(
  code: FixtureCode,
  around: Partial<Situation> & { boardsIn?: number; landsAt?: string } = {},
  change?: Change,
) {
  // One moment serves the record, the flight and the situation, so no time passes between them and
  // a wait comes out as the same number in each run.
  const now = Date.now();
  const record = { ...buildReservation(code, now), lastUpdated: new Date(now).toISOString() };
  const segmentCode = record.bookedLegCollection[0]?.segments[0]?.segmentCode ?? '';
  // `boardsIn`, in hours, and `landsAt` are no fields of a situation. They are taken out to shape
  // the live data, and the rest goes to `nextStepOf` as it is.
  const { boardsIn, landsAt, ...situation } = around;
  // The gate is known only in rows that set `boardsIn`.
  const status = { boardingGate: boardsIn === undefined ? undefined : '52', estimatedArrivalTime: landsAt };
  // The fields of `change` are laid over the record and win.
  const flight = new FlightDetail({ ...record, ...change?.(record) }, true, { [segmentCode]: status });
  const [leg] = flight.legCollection;
  if (!leg) throw new Error('The trip has no leg');
  // The row's own values are spread last and replace the defaults. The empty `timeToPay` matters:
  // a held trip with a time limit then counts as expired, even when `paidIn` is given.
  const step = nextStepOf({
    flight,
    leg,
    status: '',
    live:
      boardsIn === undefined
        ? null
        : {
            segmentCode,
            departureDateTime: '',
            boardingTime: new Date(now + boardsIn * HOUR).toISOString(),
          },
    city: 'Tijuana',
    timeToPay: '',
    now,
    translateNow: translate,
    ...situation,
  });
  return step && [step.title, step.action];
}

// The hours before boarding are chosen around two limits. 0.3 hours are 18 minutes, within the 20
// in which the gate comes before check-in even for a party that hasn't checked in. 3 hours are 180
// minutes: too early for that party, which is told to check in, but within the 240 that apply once
// all have done so, which gives gate 52.
test.each<[string, unknown, unknown]>([
  [
    'pays on the web',
    told('HOLD03', { timeToPay: '19 h', paidIn: 'web' }),
    ['Pay to keep your flight', 'pay'],
  ],
  ['asks how to pay', told('HOLD03', { timeToPay: '19 h' }), ['Pay to keep your flight', 'contact']],
  ['is too late to pay', told('HOLD03', { paidIn: 'web' }), ['The payment deadline has passed', 'contact']],
  ['was left behind', told('DENY10'), ['Please see our airport staff', 'contact']],
  ['has no flight', told('CANC04', { status: 'Cancelled' }), ['This flight is canceled', 'contact']],
  [
    'lacks a flight of a connection',
    told('STBY11', { status: 'Cancelled' }),
    ['One of your flights is canceled', 'contact'],
  ],
  [
    'lands too late for the next flight',
    told('STBY11', { landsAt: '2999-01-01T00:00:00Z' }),
    ['There isn’t enough time for your connection', 'contact'],
  ],
  ['has time', told('RTOK01'), ['Check-in opens in 8 days', undefined]],
  ['can check in', told('CKIN02'), ['Check-in is open', undefined]],
  ['checks in first', told('CKIN02', { boardsIn: 3 }), ['Check-in is open', undefined]],
  ['is almost boarding', told('CKIN02', { boardsIn: 0.3 }), ['Go to gate 52', undefined]],
  ['has checked in', told('CKIN02', {}, checkedIn), null],
  ['goes to the gate', told('CKIN02', { boardsIn: 3 }, checkedIn), ['Go to gate 52', undefined]],
  ['has flown', told('PAST06'), null],
  ['got the money back', told('CKIN02', {}, () => ({ isRefunded: true })), null],
])('a traveller who %s is told so', (_, step, expected) => expect(step).toEqual(expected));
