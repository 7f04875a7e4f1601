/*
 * Checks what becomes of seats when the airline replaces a canceled flight. The helper cancels the
 * flight, searches and rebooks without choosing seats; what was paid for on the old flights comes
 * back detached, and carrySeat can then put it on the new one.
 */
import type { ReservationRecord, SeatRecord } from '@/reservation/model/record';
import { backend } from '@/testing/backend';
import { changeTrip } from '../control';
import { changeReservation, reservationOf } from '../reservations/reservations';
import { findOffers, wishesOf } from './offers';
import { carrySeat, rebook } from './rebook';
import { paidLaterFor } from './ticketPrices';

/** Takes the nonstop flight, or the first one, that the airline offers in place of a canceled one. */
function replace(code: string, flight: number) {
  const { world } = backend;
  changeTrip({ code, flight, isCancelled: true }, world);
  const record = reservationOf(code, world) as ReservationRecord;
  // Flights are counted from 1 through all legs of the trip, as changeTrip gets them.
  const segment = record.bookedLegCollection.flatMap(({ segments }) => segments)[flight - 1];
  const search = { segmentCode: segment?.segmentCode ?? '', departureDate: segment?.departureDateTime ?? '' };
  const offers = [...findOffers(wishesOf(search, record, world), 'involuntary', world).offers.values()];
  const offer = offers.find(({ legs }) => legs[0]?.segments.length === 1);
  if (!offer) throw new Error('Nothing is offered');
  const detached = rebook(
    { isInvoluntary: true, offer, remarks: [], reservationCode: code, seats: [] },
    world,
  );
  // In the shape that carrySeat takes. It removes from detached what it has dealt with, so several
  // calls have to share this one object.
  return { chosen: offer, detached };
}

const travellerOf = (code: string) => reservationOf(code, backend.world)?.passengers[0];

test('what the seats on two flights have cost stays with the one seat on the flight in their place', () => {
  const { world } = backend;
  const prices: Record<string, number> = { '18A': 350, '22C': 290 };
  changeReservation('SEAT24', world, (record) => ({
    ...record,
    passengers: record.passengers.map((passenger) => ({
      ...passenger,
      seats: (record.bookedLegCollection[1]?.segments ?? []).map(({ segmentCode }, index): SeatRecord => {
        const seatCode = Object.keys(prices)[index] ?? '';
        const currency = { currencyCode: 'MXN', total: prices[seatCode] };
        // Only extras with the status PAID are detached by rebook; others on a replaced flight are
        // dropped.
        return { ...(passenger.seats[0] as SeatRecord), currency, seatCode, segmentCode, status: 'PAID' };
      }),
    })),
  }));
  const exchange = replace('SEAT24', 2);
  const segmentCode = exchange.chosen.legs[0]?.segments[0]?.segmentCode ?? '';
  const { id: passengerId = '', ticketInfo } = travellerOf('SEAT24') ?? {};
  // The first call seats the traveller in 18A and takes along both prices, 350 + 290 = 640. The
  // second finds a seat on that flight already and returns true without assigning 22C.
  for (const seatCode of Object.keys(prices))
    expect(carrySeat('SEAT24', segmentCode, { passengerId, seatCode }, exchange, world)).toBe(true);
  expect(travellerOf('SEAT24')?.seats).toMatchObject([{ seatCode: '18A', currency: { total: 640 } }]);
  // rebook added both prices to the ticket, and the first carrySeat took them off again. The new
  // flights add nothing, as an involuntary offer costs 0.
  expect(paidLaterFor(ticketInfo?.eticket ?? '', [1, 1], world).money).toBe(0);
});

test('a flight that is flown keeps its seat when the next one is replaced', () => {
  // Read before the exchange, to compare with a code from the original booking.
  const flown = reservationOf('CONX21', backend.world)?.bookedLegCollection[0]?.segments[0]?.segmentCode;
  replace('CONX21', 2);
  expect(travellerOf('CONX21')?.seats.map(({ segmentCode }) => segmentCode)).toEqual([flown]);
});
