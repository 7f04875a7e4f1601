import type { ReservationRecord } from '@/reservation/model/record';
import { backend } from '@/testing/backend';
import { reservationOf } from '../reservations/reservations';
import { findOffers, wishesOf } from './offers';

const later = (day: string, days: number): string =>
  new Date(Date.parse(day) + days * 86_400_000).toISOString().slice(0, 10);

/** What VOLU17 can be changed for, where one of its flights is to leave so many days later. */
function offersFor(moved: number, days: number) {
  const record = reservationOf('VOLU17', backend.world) as ReservationRecord;
  const flights = record.bookedLegCollection.flatMap(({ segments }) => segments);
  const flightsInfo = flights.map(({ arrivalAirport, departureAirport, departureDateTime }, place) => ({
    arrival: arrivalAirport,
    departure: departureAirport,
    departureDate: place === moved ? later(departureDateTime.slice(0, 10), days) : departureDateTime,
  }));
  const legCodes = record.bookedLegCollection.map(({ legCode }) => legCode);
  const wishes = wishesOf({ flightsInfo, legCodes }, record, backend.world);
  return { flights, offers: [...findOffers(wishes, 'voluntary', backend.world).offers.values()] };
}

test.each([
  ['out', 0, 1],
  ['back', 1, 0],
])('who moves only the way %s keeps the other flight', (_way, moved, kept) => {
  const { flights, offers } = offersFor(moved, 2);
  expect(new Set(offers.map(({ legs }) => legs[moved]?.legCode)).size).toBeGreaterThan(3);
  expect(new Set(offers.map(({ legs }) => legs[kept]?.segments[0]?.segmentCode))).toEqual(
    new Set([flights[kept]?.segmentCode]),
  );
});

test('on the booked days either flight can leave at another time, and the other stays', () => {
  const { flights, offers } = offersFor(0, 0);
  for (const [kept, moved] of [
    [0, 1],
    [1, 0],
  ] as const) {
    const beside = offers.filter(
      ({ legs }) => legs[kept]?.segments[0]?.segmentCode === flights[kept]?.segmentCode,
    );
    expect(new Set(beside.map(({ legs }) => legs[moved]?.legCode)).size).toBeGreaterThan(3);
  }
});
