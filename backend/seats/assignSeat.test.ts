import { paidLaterFor } from '../irops/ticketPrices';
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
  const taken = () => ['18A', '24A', '24B'].filter((code) => flight && takenSeats(flight, world).has(code));

  expect(
    assignSeat({ ...how, nameNumber, reservationCode: 'SEAT24', seatCode, segmentCode }, world).reason,
  ).toBe(reason);
  expect(taken()).toEqual(reason ? ['24A', '24B'] : ['18A', nameNumber === ANA ? '24B' : '24A']);
});

test('who pays for another seat gets the price of the first back with the ticket', () => {
  const world = createWorld();
  const record = reservationOf('SEAT24', world);
  const segmentCode = record?.bookedLegCollection[1]?.segments[0]?.segmentCode ?? '';
  const wish = { ...paid, nameNumber: LUIS, reservationCode: 'SEAT24', segmentCode };
  const seatOfLuis = () => reservationOf('SEAT24', world)?.passengers[1]?.seats.at(-1);
  expect(assignSeat({ ...wish, seatCode: '18A' }, world).reason).toBeUndefined();
  const price = seatOfLuis()?.currency.total;
  expect(assignSeat({ ...wish, seatCode: '19A' }, world).reason).toBeUndefined();
  expect(seatOfLuis()?.seatCode).toBe('19A');
  const eticket = record?.passengers[1]?.ticketInfo.eticket ?? '';
  expect([0, 1].map((place) => paidLaterFor(eticket, [place], world).money)).toEqual([0, price]);
});
