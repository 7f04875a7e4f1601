/*
 * Checks which flights findOffers puts in place of booked ones, both for travellers who change a
 * trip and for those whose flight was delayed, canceled or denied to them. Bookings come from the
 * shared backend world. A case that needs a disruption or another fare writes it there first,
 * since the search reads the world and the record at the moment it is called. Voluntary cases go
 * through offersFor, with one wish for each way; the others search by a flight's code, which gives
 * a single wish and so offers of one leg.
 */
import { localTimeAt } from '@/core/dates/airportTime';
import type { LegRecord, ReservationRecord } from '@/reservation/model/record';
import { backend } from '@/testing/backend';
import { changeTrip } from '../control';
import { eachSegment } from '../fixtures/parts';
import { changeReservation, reservationOf } from '../reservations/reservations';
import { findOffers, startOf, wishesOf } from './offers';

/**
 * Expects a bare date, which is parsed as midnight UTC, so the time zone of the machine can't
 * shift the result. Negative days count back; the last day of June and 1 give the first of July.
 */
const later = (day: string, days: number): string =>
  new Date(Date.parse(day) + days * 86_400_000).toISOString().slice(0, 10);

const codesOf = (leg?: LegRecord) => leg?.segments.map(({ segmentCode }) => segmentCode).join();

/** What a trip can be changed for, where each of its ways is to leave so many days later. */
function offersFor(code: string, ...days: number[]) {
  const record = reservationOf(code, backend.world) as ReservationRecord;
  const flightsInfo = record.bookedLegCollection.map(({ segments }, place) => {
    const departure = segments[0]?.departureDateTime ?? '';
    // A 0 or a missing number keeps the booked day. The full departure time may stand there, as
    // wishesOf cuts it down to the date.
    return {
      arrival: segments.at(-1)?.arrivalAirport ?? '',
      departure: segments[0]?.departureAirport ?? '',
      departureDate: days[place] ? later(departure.slice(0, 10), days[place]) : departure,
    };
  });
  // wishesOf pairs these with flightsInfo by index, so both lists have to be in the same order.
  const legCodes = record.bookedLegCollection.map(({ legCode }) => legCode);
  const wishes = wishesOf({ flightsInfo, legCodes }, record, backend.world);
  // A trip is among the offers once for every fare it can be changed at, so the tests count
  // distinct legs in a Set, not offers.
  return {
    legs: record.bookedLegCollection,
    offers: [...findOffers(wishes, 'voluntary', backend.world).offers.values()],
  };
}

test.each([
  ['out', 'VOLU17', 0, 1],
  ['back', 'VOLU17', 1, 0],
  // Its way back has a connection.
  ['out', 'SEAT24', 0, 1],
])('who moves only the way %s of %s keeps the other flights', (_way, code, moved, kept) => {
  // [2] moves the first way and gives the second no number; [0, 2] moves the second alone. The way
  // that isn't moved still matches its booking, so tripsOf holds on to its flights.
  const { legs: booked, offers } = offersFor(code, ...(moved === 0 ? [2] : [0, 2]));
  expect(new Set(offers.map(({ legs }) => legs[moved]?.legCode)).size).toBeGreaterThan(3);
  expect(new Set(offers.map(({ legs }) => codesOf(legs[kept])))).toEqual(new Set([codesOf(booked[kept])]));
});

test('on the booked days either flight can leave at another time, and the other stays', () => {
  const { legs: booked, offers } = offersFor('VOLU17');
  for (const [kept, moved] of [
    [0, 1],
    [1, 0],
  ] as const) {
    // Trips on which both ways differ are offered too. They are left out here, so that the count
    // shows a choice on one way alone.
    const beside = offers.filter(({ legs }) => codesOf(legs[kept]) === codesOf(booked[kept]));
    expect(new Set(beside.map(({ legs }) => legs[moved]?.legCode)).size).toBeGreaterThan(3);
  }
});

test('who moves both ways finds flights on both of the wished days', () => {
  const { legs: booked, offers } = offersFor('SEAT24', 1, -1);
  const daysOf = (legs: LegRecord[]) =>
    legs.map(({ segments }) => segments[0]?.departureDateTime.slice(0, 10) ?? '');
  const [out = '', back = ''] = daysOf(booked);
  // Both ways are shifted together by up to two days, so the offers hold neighbouring days as
  // well. Only a shift of 0 fits the wished pair.
  const wished = offers.filter(({ legs }) => daysOf(legs).join() === [later(out, 1), later(back, -1)].join());
  for (const way of [0, 1])
    expect(new Set(wished.map(({ legs }) => legs[way]?.legCode)).size).toBeGreaterThan(3);
});

test.each([
  ['out', 1],
  ['back', 2],
])('nothing is offered in place of the way %s that the other way leaves no time for', (_way, flight) => {
  const { world } = backend;
  changeTrip({ code: 'CORP12', flight, isCancelled: true }, world);
  const record = reservationOf('CORP12', world) as ReservationRecord;
  const [out, back] = record.bookedLegCollection as [LegRecord, LegRecord];
  const segment = (flight === 1 ? out : back).segments[0];
  const search = { segmentCode: segment?.segmentCode ?? '', departureDate: segment?.departureDateTime ?? '' };
  const { bestMatchItinerary, offers } = findOffers(wishesOf(search, record, world), 'involuntary', world);
  // Without this an empty list of offers would pass, as the loop would have nothing to check.
  expect(bestMatchItinerary).not.toBeNull();
  for (const { legs } of offers.values()) {
    // An involuntary search goes seven days either way, which can reach past the other leg;
    // roomFor is what bounds it.
    const [leaves, limit] = [startOf(legs[0] as LegRecord), startOf(flight === 1 ? back : out)];
    expect(flight === 1 ? leaves < limit : leaves > limit).toBe(true);
  }
});

test('a better cabin on one flight of a connection comes along, and the fare of the leg stays the lower one', () => {
  changeReservation('SEAT24', backend.world, (record) => ({
    ...record,
    bookedLegCollection: eachSegment(record.bookedLegCollection, ({ departureAirport }) =>
      departureAirport === 'MTY' ? { fareFamily: 'SUMMIT' } : {},
    ),
  }));
  const { offers } = offersFor('SEAT24', 0, 2);
  const waysBack = new Set(
    offers.map(({ legs: [, back] }) =>
      [
        back?.fareFamily,
        ...(back?.segments ?? []).map((each) => `${each.departureAirport} ${each.fareFamily}`),
      ].join(),
    ),
  );
  // Through MTY each flight finds its own route in the booking and takes the fare from there. The
  // nonstop way matches neither route, so it gets the better of the two fares.
  expect(waysBack).toContain('CLASSIC,CUN CLASSIC,MTY SUMMIT');
  expect(waysBack).toContain('SUMMIT,CUN SUMMIT');
});

test('who was refused at the gate finds another flight, also when the first has left without them', () => {
  const { world } = backend;
  const [, year, month, day, hour, minute] =
    /(\d+)-(\d+)-(\d+)T(\d+):(\d+)/.exec(localTimeAt(world.now() - 3_600_000)) ?? [];
  const freeText = `DENIEDBOARDING ${day}${month}${year} ${hour}${minute}`;
  changeReservation('FLYN22', world, (record) => ({ ...record, genericSpecialRequests: [{ freeText }] }));
  const record = reservationOf('FLYN22', world) as ReservationRecord;
  const { departureDateTime = '', segmentCode = '' } = record.bookedLegCollection[0]?.segments[0] ?? {};
  const wishes = wishesOf({ segmentCode, departureDate: departureDateTime }, record, world);
  // A refused flight has to count as open even after its departure. Otherwise wishesOf would
  // return nothing and the best match would be null.
  expect(findOffers(wishes, 'involuntary', world).bestMatchItinerary).not.toBeNull();
});

test.each([
  ['a late flight that should have left an hour ago', 'FLYN22', 1, { delay: 240 }, 60],
  ['a connection that is lost while the first flight is in the air', 'CONX21', 1, { delay: 200 }, 190],
  ['a canceled connection, after the first flight', 'CONX21', 2, { isCancelled: true }, 60],
])('in place of %s stand flights that can be reached', (_what, code, flight, change, minutes) => {
  const { world } = backend;
  changeTrip({ code, flight, ...change }, world);
  const record = reservationOf(code, world) as ReservationRecord;
  // Any flight of the leg will do for the search: wishesOf starts from the first one still open,
  // whichever code was given.
  const { departureDateTime = '', segmentCode = '' } = record.bookedLegCollection[0]?.segments.at(-1) ?? {};
  const wishes = wishesOf({ segmentCode, departureDate: departureDateTime }, record, world);
  const { bestMatchItinerary, offers } = findOffers(wishes, 'involuntary', world);
  const leaves = [...offers.values()].map(({ legs: [leg] }) => startOf(leg as LegRecord));
  // Math.min of no offers is Infinity and would pass the check below, so there must be a match
  // first.
  expect(bestMatchItinerary).not.toBeNull();
  // Timetables know whole minutes only.
  expect(Math.min(...leaves)).toBeGreaterThan(world.now() + (minutes - 1) * 60_000);
});
