/*
 * Checks that seats, amenities and flight status written into a stored trip land on the right
 * passenger and flight. Each test stores a fixture trip in the reservation cache, calls the update
 * functions and reads the same cache back, so storeReservation has to come before the updates.
 */
import { buildReservation } from '@backend/fixtures/trips';
import { updatePaidSeats } from './assignedSeats';
import { readReservations, storeReservation } from './reservationCache';
import { useUpdateReservationStore } from './useUpdateReservationStore';

test('of what was bought only the seats are written, each on its own flight', () => {
  const trip = buildReservation('SEAT24');
  const [out, back] = trip.bookedLegCollection.map(({ segments }) => segments[0]?.segmentCode);
  storeReservation(trip);
  // The third product has no seatCode. The fallback gives it the way out as its flight, but it is
  // then skipped for want of a seat, so passenger 02.01 ends with two seats and not three.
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

test('a flight of a trip takes its amenities and status, and gives the status back', () => {
  const { updateFlightDetailsWithAmenities, updateMyTripFlightStatus } = useUpdateReservationStore();
  const trip = buildReservation('SEAT24');
  const { legCode = '', segments = [] } = trip.bookedLegCollection[1] ?? {};
  const segmentCode = segments[1]?.segmentCode ?? '';
  storeReservation(trip);
  const changed = () =>
    readReservations()[0]?.bookedLegCollection.flatMap((leg) =>
      leg.segments.flatMap(({ amenities, segmentCode: code, segmentFlightStatus }) =>
        amenities || segmentFlightStatus ? { amenities, code, segmentFlightStatus } : [],
      ),
    );

  updateFlightDetailsWithAmenities('SEAT24', segmentCode, legCode, 'USB');
  // The leg code has to match as well as the flight: under 'OTHER' nothing is written, and USB
  // stays the one amenity.
  updateFlightDetailsWithAmenities('SEAT24', segmentCode, 'OTHER', 'WIFI');
  const flight = { legCode, reservationCode: 'SEAT24', segmentCode };
  updateMyTripFlightStatus({ ...flight, status: 'DELAYED' });
  const segmentFlightStatus = expect.objectContaining({ delayInMinutes: 0, status: 'DELAYED' });
  expect(changed()).toEqual([{ amenities: ['USB'], code: segmentCode, segmentFlightStatus }]);
  // With true as second argument the status is cleared to null, while the amenities stay.
  updateMyTripFlightStatus({ ...flight, status: 'DELAYED' }, true);
  expect(changed()).toEqual([{ amenities: ['USB'], code: segmentCode, segmentFlightStatus: null }]);
});
