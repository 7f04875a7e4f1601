/*
 * Checks which wishes for a seat `assignSeat` grants, and that the fixed trips start without
 * double seating. The first two tests build a world for each run, because a granted seat is
 * written into it, and then look at what the change has left behind. The last one reads the built
 * reservations directly and needs no world.
 */
import { changePassengers } from '../checkin/state';
import { buildReservation, fixtureCodes } from '../fixtures/trips';
import { reservationOf } from '../reservations/reservations';
import { createWorld } from '../world';
import { assignSeat, SeatReason, seatFlightOf } from './assignSeat';
import { takenSeats } from './seatMap';

const { REJECTED, TAKEN } = SeatReason;
const [ANA, LUIS, INFANT] = ['01.01', '02.01', '03.01'];
const paid = { emd: '0002800000001' };

test.each([
  ['a priced seat that is not paid', LUIS, '18A', {}, REJECTED],
  ['a priced seat that is paid', LUIS, '18A', paid, undefined],
  ['one that a benefit pays for', ANA, '18A', { benefit: 'isRedemptionTier' } as const, undefined],
  ['the seat of a companion', LUIS, '24A', paid, TAKEN],
  ['the front cabin on an economy fare', LUIS, '2A', {}, REJECTED],
  ['an exit row with an infant', ANA, '16A', paid, REJECTED],
  ['a seat for the infant', INFANT, '18A', paid, REJECTED],
  ['a seat that the aircraft lacks', LUIS, '34A', paid, REJECTED],
])('%s', (_case, nameNumber, seatCode, how, reason) => {
  const world = createWorld();
  const record = reservationOf('SEAT24', world);
  const segmentCode = record?.bookedLegCollection[0]?.segments[0]?.segmentCode ?? '';
  const flight = seatFlightOf(record, segmentCode);
  // A function, because it must read the world after the assignment. Rows 18 and 24 are among
  // those that no stranger takes, so only this party can fill these seats.
  const taken = () => ['18A', '24A', '24B'].filter((code) => flight && takenSeats(flight, world).has(code));

  expect(
    assignSeat({ ...how, nameNumber, reservationCode: 'SEAT24', seatCode, segmentCode }, world).reason,
  ).toBe(reason);
  // A refusal leaves both old seats held. A success frees the passenger's own: Ana moves from 24A
  // to 18A, so 18A and 24B remain.
  expect(taken()).toEqual(reason ? ['24A', '24B'] : ['18A', nameNumber === ANA ? '24B' : '24A']);
});

test('the seat of a refunded ticket can be had again, but by nobody who does not fly', () => {
  const world = createWorld();
  const record = reservationOf('SEAT24', world);
  const segmentCode = record?.bookedLegCollection[0]?.segments[0]?.segmentCode ?? '';
  // The seat stays in Ana's record; only her coupon changes, and `takenSeats` then passes over her
  // seats.
  changePassengers('SEAT24', world, ({ passengerNameNumber, ticketInfo }) =>
    passengerNameNumber === ANA
      ? { ticketInfo: { ...ticketInfo, coupons: [{ couponNumber: 1, couponStatus: 'RFND', segmentCode }] } }
      : undefined,
  );
  const wish = { ...paid, nameNumber: LUIS, reservationCode: 'SEAT24', seatCode: '24A', segmentCode };
  expect(assignSeat(wish, world).reason).toBeUndefined();
  // 18A is free and the wish is paid, so only the refund can be the ground for this refusal.
  expect(assignSeat({ ...wish, nameNumber: ANA, seatCode: '18A' }, world).reason).toBe(REJECTED);
});

test('no two parties of the fixed trips sit in one seat', () => {
  const seats = fixtureCodes.flatMap((code) => {
    const { bookedLegCollection, passengers } = buildReservation(code, 0);
    const segments = bookedLegCollection.flatMap((leg) => leg.segments);
    return passengers.flatMap((passenger) =>
      passenger.seats.map(({ seatCode, segmentCode }) => {
        const flight = segments.find((segment) => segment.segmentCode === segmentCode);
        return `${flight?.operatingFlightCode} ${flight?.departureDateTime.slice(0, 10)} ${seatCode}`;
      }),
    );
  });
  // `indexOf` finds the first copy, so just the later copies of a seat remain and a failure names
  // them.
  expect(seats.filter((seat, index) => seats.indexOf(seat) !== index)).toEqual([]);
});
