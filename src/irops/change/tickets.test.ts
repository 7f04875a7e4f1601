/*
 * Checks the rules for changing a trip: which legs are open and which airports are locked, what
 * the search is told, and which days and airports a new way back may have. The trips come from
 * fixtures whose paid items are replaced, so that each case depends on one cause.
 */
import type { ReservationRecord } from '@/reservation/model/record';
import { aTrip, DAY, NOW } from '@/reservation/model/testing';
import { changeOf, isThereAndBack, returnResolver, ticketsOf } from './tickets';

/** What is paid on the leg of that place. */
const paid =
  (what: 'ancillaries' | 'seats', place: number) =>
  ({ bookedLegCollection, passengers }: ReservationRecord) => {
    // An item belongs to a segment, not to a leg, so the first segment of the leg stands for it.
    // Each passenger gets the item in the named list, and the other list stays as the fixture has
    // it.
    const segmentCode = bookedLegCollection[place]?.segments[0]?.segmentCode ?? '';
    const item = { code: '0B5', seatCode: '12A', segmentCode, status: 'PAID' };
    return { passengers: passengers.map((passenger) => ({ ...passenger, [what]: [item] })) };
  };

const nothingPaid = ({ passengers }: ReservationRecord) => ({
  passengers: passengers.map((passenger) => ({ ...passenger, ancillaries: [], seats: [] })),
});

/**
 * Reduces each ticket to a pair, open for change and airports locked, with the way out first.
 */
const facts = (...args: Parameters<typeof ticketsOf>) =>
  ticketsOf(...args).map(({ isAvailableForModify, isDisabledAirport }) => [
    isAvailableForModify,
    isDisabledAirport,
  ]);

// A paid bag locks the airports of both ways, and so does a seat on the way out, because the
// return takes over the lock of the departure. A seat on the way back locks only the return. A
// flown way out is closed itself and locks the airports of the return, which can still move to
// another day.
test.each([
  [
    'a trip without anything paid',
    aTrip('VOLU17', nothingPaid),
    [
      [true, false],
      [true, false],
    ],
  ],
  [
    'one with a paid bag',
    aTrip('VOLU17', paid('ancillaries', 0)),
    [
      [true, true],
      [true, true],
    ],
  ],
  [
    'one with a paid seat on the way out',
    aTrip('VOLU17', paid('seats', 0)),
    [
      [true, true],
      [true, true],
    ],
  ],
  [
    'one with a paid seat on the way back',
    aTrip('VOLU17', paid('seats', 1)),
    [
      [true, false],
      [true, true],
    ],
  ],
  [
    'one of which the way out is flown',
    aTrip('RETN18', nothingPaid),
    [
      [false, false],
      [true, true],
    ],
  ],
  ['a single flight', aTrip('CANC04', nothingPaid), [[true, false]]],
])('what can be changed of %s', (_what, trip, expected) => {
  expect(facts(NOW, trip)).toEqual(expected);
});

test('the wishes name the legs that are still open', () => {
  const [out, back] = ticketsOf(NOW, aTrip('VOLU17'));
  expect(out && back && isThereAndBack([out, back])).toBe(true);
  const wish = (ticket: typeof out) => ({
    legCode: ticket?.leg.legCode ?? '',
    route: ticket?.booked ?? neverAsked,
  });
  // Two wishes make a round trip, and the leg code is that of the first one.
  expect(changeOf([wish(out), wish(back)])).toMatchObject({
    flightsInfo: [
      { departure: 'MEX', arrival: 'MID', departureDate: `${dayIn(20)}T00:00:00` },
      { departure: 'MID', arrival: 'MEX', departureDate: `${dayIn(27)}T00:00:00` },
    ],
    legCode: out?.leg.legCode,
    typeOfTrip: 'RT',
  });
  // With one wish left the trip counts as one way, and the code is that of the return.
  expect(changeOf([wish(back)])).toMatchObject({ legCode: back?.leg.legCode, typeOfTrip: 'OW' });
});

/**
 * The test above reads this only when it runs, after the whole module is evaluated. The table
 * below needs it at once, so it must stay above that.
 */
const neverAsked = { departure: '', arrival: '', departureDate: '' };
const dayIn = (days: number): string => new Date(NOW + days * DAY).toISOString().slice(0, 10);

// The way out is on 2027-03-05. The same day passes, the day before fails, and equal airports put
// an error on both ends. Empty values fail all three fields.
test.each([
  [{ departure: 'MID', arrival: 'MEX', departureDate: '2027-03-05' }, []],
  [
    { departure: 'MID', arrival: 'MID', departureDate: '2027-03-04' },
    ['departure', 'arrival', 'departureDate'],
  ],
  [neverAsked, ['departure', 'arrival', 'departureDate']],
])('a way back of %j', async (values, wrong) => {
  const resolve = returnResolver(() => '2027-03-05');
  const { errors } = await resolve(values, undefined, { fields: {}, shouldUseNativeValidation: false });
  // toEqual compares arrays in order, so the errors have to appear in the order of the fields.
  expect(Object.keys(errors)).toEqual(wrong);
});
