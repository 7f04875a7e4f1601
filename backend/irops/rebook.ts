import { randomUUID } from 'node:crypto';
import { localTimeAt } from '@/core/dates/airportTime';
import { addAmounts } from '@/core/money/addAmounts';
import type {
  ExtraRecord,
  LegRecord,
  PassengerRecord,
  ReservationRecord,
  SeatRecord,
  SpecialRequestRecord,
} from '@/reservation/model/record';
import type { ExchangeSeat } from '@/reservation/store/reserveFlowSlice';
import { isRefunded } from '../checkin/state';
import { addRemark } from '../reservations/remarks';
import { changeReservation, reservationOf } from '../reservations/reservations';
import { assignSeat } from '../seats/assignSeat';
import type { World } from '../world';
import type { Offer } from './offers';
import { codesOf } from './offers';
import { openFlightsOf } from './openFlights';
import type { PaidLater } from './ticketPrices';
import { addToTicket, addToTickets, paidFor, takeFromTicket } from './ticketPrices';

const segmentCodesOf = (legs: readonly LegRecord[]): string[] =>
  legs.flatMap(({ segments }) => segments).map(({ segmentCode }) => segmentCode);

const isOn = (codes: readonly string[], { segmentCode }: ExtraRecord): boolean =>
  segmentCode.split('.').some((code) => codes.includes(code));

const endsOf = ({ segments }: LegRecord): string =>
  `${segments[0]?.departureAirport}_${segments.at(-1)?.arrivalAirport}`;

/** A booked leg that stays, at the fare of the change: an offer shows it as it was at that moment. */
const atFareOf = (leg: LegRecord, { fareFamily, segments }: LegRecord): LegRecord => ({
  ...leg,
  fareFamily,
  segments: leg.segments.map((segment, index) => ({
    ...segment,
    fareFamily: segments[index]?.fareFamily ?? segment.fareFamily,
  })),
});

/** The reservation's legs with the new ones in their places, numbered anew. What was flown of a leg stays. */
function withLegs(record: ReservationRecord, { legs, replaced }: Offer, world: World): LegRecord[] {
  let sequence = 0;
  const open = openFlightsOf(record, world);
  return record.bookedLegCollection
    .map((leg) => {
      const next = legs[replaced.indexOf(leg.legCode)];
      if (next && codesOf(next) === codesOf(leg)) return atFareOf(leg, next);
      const flown = leg.segments.filter(({ segmentCode }) => !open.includes(segmentCode));
      return next ? { ...next, segments: [...flown, ...next.segments] } : leg;
    })
    .map((leg) => ({
      ...leg,
      segments: leg.segments.map((segment) => {
        sequence += 1;
        return { ...segment, sequence };
      }),
    }));
}

/** The ticket of the new flights. */
const reissued = ({ ticketInfo }: PassengerRecord, legs: LegRecord[]): PassengerRecord['ticketInfo'] => ({
  ...ticketInfo,
  coupons: segmentCodesOf(legs).map((segmentCode, index) => ({
    couponStatus: ticketInfo.coupons.find((each) => each.segmentCode === segmentCode)?.couponStatus ?? 'OK',
    segmentCode,
    couponNumber: index + 1,
  })),
});

/** Whoever needs a wheelchair on a replaced leg needs it on every flight that takes its place. */
function requestsOf({ ssrs }: PassengerRecord, old: LegRecord[], legs: LegRecord[]): SpecialRequestRecord[] {
  const onLeg = (leg: LegRecord) =>
    ssrs.filter(({ segmentCode = '' }) => segmentCodesOf([leg]).includes(segmentCode));
  const moved = old.flatMap((leg, place) =>
    [...new Set(onLeg(leg).map(({ code }) => code))].flatMap((code) =>
      segmentCodesOf(legs.slice(place, place + 1)).map((segmentCode) => ({
        id: randomUUID(),
        code,
        segmentCode,
      })),
    ),
  );
  const left = old.flatMap(onLeg);
  return [...ssrs.filter((request) => !left.includes(request)), ...moved];
}

/** "EXCH APP 150620271430HRS", by the clock of UTC. */
function stamp(label: string, now: number): string {
  const [, year, month, day, hour, minute] =
    /(\d+)-(\d+)-(\d+)T(\d+):(\d+)/.exec(localTimeAt(now, 'UTC')) ?? [];
  return `${label} APP ${day}${month}${year}${hour}${minute}HRS`;
}

/** A paid seat, bag or other extra of a leg that was replaced. */
export interface Detached {
  extra: ExtraRecord | SeatRecord;
  /** Which of the replaced legs it was for. */
  place: number;
  /** What it has cost, which goes back with the ticket until the extra is on a new flight. */
  price: PaidLater;
}

const isSeat = (extra: ExtraRecord): boolean => 'seatCode' in extra;

const sumOf = (prices: ExtraRecord['currency'][]): ExtraRecord['currency'] => ({
  currencyCode: prices[0]?.currencyCode,
  base: addAmounts(prices.map(({ base }) => base)),
  points: addAmounts(prices.map(({ points }) => points)),
  totalTaxes: addAmounts(prices.map(({ totalTaxes }) => totalTaxes)),
  total: addAmounts(prices.map(({ total }) => total)),
});

interface Rebooking {
  reservationCode: string;
  isInvoluntary: boolean;
  offer: Offer;
  seats: readonly ExchangeSeat[];
  remarks: readonly string[];
}

/**
 * Books the new flights in the places of the old ones, with the seats that were chosen on them. Gives what was paid for
 * on the old flights, which waits to be put on the new ones.
 */
export function rebook(rebooking: Rebooking, world: World): Detached[] {
  const { isInvoluntary, offer, remarks, reservationCode, seats } = rebooking;
  const detached: Detached[] = [];
  changeReservation(reservationCode, world, (record) => {
    const old = offer.replaced.flatMap(
      (code) => record.bookedLegCollection.find(({ legCode }) => legCode === code) ?? [],
    );
    const places = old.map((leg) => record.bookedLegCollection.indexOf(leg));
    // A refund will give back what the new flights cost, but not the fee of the change.
    addToTickets(record, offer.costs.newFlightTotal, places, world);
    const bookedLegCollection = withLegs(record, offer, world);
    const next = segmentCodesOf(bookedLegCollection);
    // Who moves one way keeps the flights of the other, and those that are flown, with all that is on them.
    const codes = segmentCodesOf(old).filter((code) => !next.includes(code));
    return {
      ...record,
      bookedLegCollection,
      oldBookedLegCollection: record.oldBookedLegCollection.filter(
        (leg) => !old.some((each) => endsOf(each) === endsOf(leg)),
      ),
      genericSpecialRequests: record.genericSpecialRequests.filter(
        ({ freeText }) => !freeText.startsWith('DENIEDBOARDING'),
      ),
      passengers: record.passengers.map((passenger) => {
        // What was paid for went back with the ticket.
        if (isRefunded(passenger)) return { ...passenger, ancillaries: [], seats: [] };
        const stays = (extra: ExtraRecord): boolean => !isOn(codes, extra);
        for (const extra of [...passenger.seats, ...passenger.ancillaries]) {
          const place = old.findIndex((leg) => isOn(segmentCodesOf([leg]), extra));
          if (stays(extra) || extra.status !== 'PAID') continue;
          const price = { ...paidFor([extra]), place: places[place] ?? 0 };
          detached.push({ extra, place, price });
          addToTicket(passenger, price, world);
        }
        return {
          ...passenger,
          ticketInfo: reissued(passenger, bookedLegCollection),
          ancillaries: passenger.ancillaries.filter(stays),
          seats: passenger.seats.filter(stays),
          ssrs: requestsOf(passenger, old, offer.legs),
        };
      }),
    };
  });

  const segmentCode = offer.legs[0]?.segments[0]?.segmentCode ?? '';
  const { passengers = [] } = reservationOf(reservationCode, world) ?? {};
  const exchange = { chosen: offer, detached };
  for (const { passenger, seatCode } of seats) {
    const passengerId = passengers[passenger - 1]?.id;
    if (passengerId && seatCode)
      carrySeat(reservationCode, segmentCode, { passengerId, seatCode }, exchange, world);
  }
  const labels = isInvoluntary ? ['EXCH', 'IROPS'] : ['EXCH'];
  for (const text of [...remarks, ...labels.map((label) => stamp(label, world.now()))])
    addRemark(reservationCode, text, world);
  return exchange.detached;
}

/**
 * Puts the seat on a new flight for the traveller who had it; false where somebody else sits there. What was paid for
 * the seats of a leg goes along with the first of them: two flights in place of one have not cost twice as much.
 */
export function carrySeat(
  reservationCode: string,
  segmentCode: string,
  { passengerId, seatCode }: Pick<SeatRecord, 'passengerId' | 'seatCode'>,
  exchange: { chosen?: Offer; detached: Detached[] },
  world: World,
): boolean {
  const passenger = reservationOf(reservationCode, world)?.passengers.find(({ id }) => id === passengerId);
  if (!passenger) return false;
  // One flight in place of two has a single seat for what was paid for both.
  const isSeated = passenger.seats.some((seat) => seat.segmentCode === segmentCode);
  if (isRefunded(passenger) || isSeated) return true;
  const leg = exchange.chosen?.legs.findIndex((each) => segmentCodesOf([each]).includes(segmentCode));
  const ofLeg = exchange.detached.filter(
    ({ extra, place }) => isSeat(extra) && place === leg && extra.passengerId === passengerId,
  );
  const [first] = ofLeg;
  // Money and points don't add up.
  const held = ofLeg.filter(({ price }) => price.points > 0 === (first?.price.points ?? 0) > 0);
  const paid = first && {
    emd: first.extra.emd,
    currency: sumOf(held.map(({ extra }) => extra.currency)),
  };
  const wish = { reservationCode, nameNumber: passenger.passengerNameNumber, segmentCode, seatCode };
  const { reason } = assignSeat({ ...wish, isWaived: true, paid }, world);
  exchange.detached = exchange.detached.filter((each) => !ofLeg.includes(each));
  if (!reason) for (const { price } of held) takeFromTicket(passenger, price, world);
  return !reason;
}

/** Puts the extras on the new flights of their travellers. */
export function carryExtras(
  reservationCode: string,
  detached: readonly Detached[],
  { legs }: Offer,
  world: World,
): void {
  changeReservation(reservationCode, world, (record) => ({
    ...record,
    passengers: record.passengers.map((passenger) => {
      const own = detached.filter(({ extra }) => extra.passengerId === passenger.id && !isSeat(extra));
      for (const { price } of own) takeFromTicket(passenger, price, world);
      const carried = own.map(({ extra, place }) => ({
        ...extra,
        segmentCode: segmentCodesOf(legs.slice(place, place + 1)).join('.'),
      }));
      return { ...passenger, ancillaries: [...passenger.ancillaries, ...carried] };
    }),
  }));
}
