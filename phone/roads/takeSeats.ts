/*
 * Takes seats in two trips: by changing a traveller's seat, and while accepting a new flight for a
 * cancelled one. After each, the seats are read from the backend's reservation and not from the
 * screen, so a seat that was only shown as taken would fail.
 */
import assert from 'node:assert/strict';
import { reservationOf } from '../../backend/reservations/reservations';
import type { Phone } from '../phone';
import { getStarted, openTrip } from '../steps';

/** Changes a seat from its traveller's page, and takes seats on the flight in place of a cancelled one. */
export default async function takeSeats(phone: Phone): Promise<void> {
  await getStarted(phone);
  await openTrip(phone, 'WIDE15');
  await phone.press('Luis Garcia');
  await phone.press('24B');
  await take(phone, '14C');
  await phone.see('Manage your trip');
  assert.deepEqual(seatsOf(phone, 'WIDE15'), ['24A', '14C']);
  await phone.back();

  await openTrip(phone, 'CANC29');
  await phone.press('See my options');
  await phone.press('Take this flight');
  await phone.see('Keeps seat 24A');
  await phone.press('Choose a seat');
  await take(phone, '20C');
  await phone.press('Confirm my new flight');
  await phone.press('20C');
  await phone.press('Luis Garcia');
  // This seat is chosen but not saved, so the reservation must still hold 20C.
  await phone.press(/ 21C, /);
  await phone.see('Choose 21C');
  assert.deepEqual(seatsOf(phone, 'CANC29'), ['24A', '20C']);
}

async function take(phone: Phone, seat: string): Promise<void> {
  // The space and the comma bound the seat's name within a longer label: "4C" would otherwise
  // match "14C" too.
  await phone.press(new RegExp(` ${seat}, `));
  await phone.press(`Choose ${seat}`);
  await phone.press('Save seat');
}

const seatsOf = ({ backend }: Phone, code: string): string[] =>
  reservationOf(code, backend.world)?.passengers.flatMap(({ seats }) =>
    seats.map(({ seatCode }) => seatCode),
  ) ?? [];
