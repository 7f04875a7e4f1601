/*
 * Checks both sides of what goes to the device: secrets planted in a reservation must be gone from
 * the stored copy, while flights, seats and extras must come through complete.
 */
import { buildReservation } from '@backend/fixtures/trips';
import { isOnFile } from './isOnFile';
import { toStoredReservation } from './storedReservation';

test('the device keeps a trip without the numbers of documents and cards, and nothing that the service adds', () => {
  const trip = buildReservation('RTOK01', Date.now());
  const [first] = trip.passengers;
  if (!first?.passengerInfo) throw new Error('the trip has no traveller');
  first.passengerInfo.passport = { number: 'G12345678', expirationDate: '2031-01-01', mrz: 'NEWS' };
  first.passengerInfo.visa = { documentNumber: 'V7654321' };
  first.passengerInfo.travelerNumber = { code: 'KTN', number: 'K555' };
  trip.paymentsMethods = [{ type: 'CARD', number: '4***7777', expiration: '0931' }];
  // A field that no rule names is put at four depths, from the trip down to a flight, since each
  // level has its own list.
  for (const record of [trip, first, first.passengerInfo, trip.bookedLegCollection[0]?.segments[0]])
    Object.assign(record ?? {}, { token: 'NEWS' });
  // Here the name is allowed but the value is a record, which the rule for plain values has to
  // drop.
  Object.assign(trip, { clid: { token: 'NEWS' } });

  const stored = toStoredReservation(trip);
  expect(JSON.stringify(stored)).not.toMatch(/G12345678|V7654321|K555|\*7777|"0931|NEWS/);
  expect(JSON.stringify(stored)).toMatch(/2031-01-01/);
  // Storing what was stored already must not forget that there is a visa, although its number is
  // gone by then.
  expect(isOnFile(toStoredReservation(stored).passengers[0]?.passengerInfo.visa ?? null)).toBe(true);
  // The caller goes on using the full reservation, so storing must not change it.
  expect(first.passengerInfo.passport.number).toBe('G12345678');
});

test.each(['RTOK01', 'CKIN02', 'HOLD03', 'CANC04', 'HIDD08', 'STBY11'] as const)(
  'flights, seats and extras of %s are kept whole',
  (code) => {
    const trip = buildReservation(code, Date.now());
    const { bookedLegCollection, oldBookedLegCollection, remarks } = trip;
    // The traveller details are left out of the comparison because they do lose fields on purpose.
    const passengers = trip.passengers.map(({ passengerInfo: _withDocuments, ...rest }) => rest);
    expect(toStoredReservation(trip)).toMatchObject({
      bookedLegCollection,
      oldBookedLegCollection,
      passengers,
      remarks,
    });
  },
);
