import { buildReservation } from '@backend/fixtures/trips';
import { toStoredData } from './storedReservation';

test('the device keeps a trip without the numbers of travel documents and cards', () => {
  const trip = buildReservation('RTOK01', Date.now());
  const [first] = trip.passengers;
  if (!first?.passengerInfo) throw new Error('the trip has no traveller');
  first.passengerInfo.passport = { number: 'G12345678', expirationDate: '2031-01-01' };
  first.passengerInfo.visa = { documentNumber: 'V7654321', country: 'US' };
  first.passengerInfo.travelerNumber = { code: 'KTN', number: 'K555' };
  trip.paymentsMethods = [{ type: 'CARD', number: '4***7777', expiration: '0931' }];

  const stored = JSON.stringify(toStoredData(trip));
  expect(stored).not.toMatch(/G12345678|V7654321|K555|7777|0931/);
  expect(stored).toMatch(/2031-01-01/);
  expect(toStoredData({ passengers: 'none', bookedLegCollection: [] })).toEqual({
    passengers: 'none',
    bookedLegCollection: [],
  });
  expect(first.passengerInfo.passport.number).toBe('G12345678');
});
