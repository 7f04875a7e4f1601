import { buildReservation } from '@backend/fixtures/trips';
import { updatePaidSeats } from './assignedSeats';
import { readReservations, storeReservation } from './reservationCache';

test('of what was bought only the seats are written, each on its own flight', () => {
  const trip = buildReservation('SEAT24');
  const [out, back] = trip.bookedLegCollection.map(({ segments }) => segments[0]?.segmentCode);
  storeReservation(trip);
  const products = [
    { seatCode: '18A', segmentCode: out },
    { seatCode: '20C', segmentCode: back },
    { code: '08K' },
  ];
  updatePaidSeats('SEAT24', { passengers: [{ nameRefNumber: '02.01', products }] }, out);
  expect(
    readReservations()[0]?.passengers.map(({ seats }) =>
      seats.map(({ seatCode, segmentCode }) => [seatCode, segmentCode]),
    ),
  ).toEqual([
    [['24A', out]],
    [
      ['18A', out],
      ['20C', back],
    ],
    [],
  ]);
});
