/*
 * A reservation answer of status 200 with neither legs nor passengers makes `reloadTrip` reject
 * and leaves the cached record as it was.
 */
import { buildReservation } from '@backend/fixtures/trips';
import { readReservations, storeReservation } from '@/reservation/data/reservationCache';
import { backend } from '@/testing/backend';
import { reloadTrip } from './reloadTrip';

test('half an answer after a payment takes no flight from somebody who is checked in', async () => {
  const record = { ...buildReservation('CKDL19'), lastName: 'GARCIA' };
  await storeReservation(record);
  // The rest of the record is kept, so only the two empty lists differ.
  backend.next('reservation', { status: 200, body: { ...record, bookedLegCollection: [], passengers: [] } });
  await expect(reloadTrip(record)).rejects.toThrow('half');
  expect(readReservations()).toEqual([record]);
});
