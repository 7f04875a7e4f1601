import { randomUUID } from 'node:crypto';
import { addAmounts } from '@/core/money/addAmounts';
import { localTimeAt } from '@/reservation/model/airportTime';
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
import { hasLeft } from './offers';

const segmentCodesOf = (legs: readonly LegRecord[]): string[] =>
  legs.flatMap(({ segments }) => segments).map(({ segmentCode }) => segmentCode);

const isOn = (codes: readonly string[], { segmentCode }: ExtraRecord): boolean =>
  segmentCode.split('.').some((code) => codes.includes(code));

const endsOf = ({ segments }: LegRecord): string =>
  `${segments[0]?.departureAirport}_${segments.at(-1)?.arrivalAirport}`;

/** The reservation's legs with the new ones in their places, numbered anew. What was flown of a leg stays. */
function withLegs(record: ReservationRecord, { legs, replaced }: Offer, now: number): LegRecord[] {
  let sequence = 0;
  return record.bookedLegCollection
    .map((leg) => {
      const next = legs[replaced.indexOf(leg.legCode)];
      const flown = leg.segments.filter((segment) => hasLeft(segment, now));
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

/** The ticket of the new flights; a refunded one stays as it is. */
const ticketOf = (passenger: PassengerRecord, legs: LegRecord[]): PassengerRecord['ticketInfo'] =>
  isRefunded(passenger) ? passenger.ticketInfo : reissued(passenger, legs);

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

/** A paid extra of a leg that was replaced. */
export interface Detached {
  extra: ExtraRecord;
  /** Which of the replaced legs it was for. */
  place: number;
}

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
    const codes = segmentCodesOf(old);
    const bookedLegCollection = withLegs(record, offer, world.now());
    return {
      ...record,
      bookedLegCollection,
      // A refund gives back what the new fare has cost beside the old one. The fee is gone.
      currency: record.currency.total
        ? { ...record.currency, total: addAmounts([record.currency.total, offer.costs.newFlightTotal]) }
        : record.currency,
      oldBookedLegCollection: record.oldBookedLegCollection.filter(
        (leg) => !old.some((each) => endsOf(each) === endsOf(leg)),
      ),
      genericSpecialRequests: record.genericSpecialRequests.filter(
        ({ freeText }) => !freeText.startsWith('DENIEDBOARDING'),
      ),
      passengers: record.passengers.map((passenger) => {
        const stays = (extra: ExtraRecord): boolean => !isOn(codes, extra);
        for (const extra of passenger.ancillaries) {
          const place = old.findIndex((leg) => isOn(segmentCodesOf([leg]), extra));
          if (place >= 0 && extra.status === 'PAID') detached.push({ extra, place });
        }
        return {
          ...passenger,
          ticketInfo: ticketOf(passenger, bookedLegCollection),
          ancillaries: passenger.ancillaries.filter(stays),
          seats: passenger.seats.filter(stays),
          ssrs: requestsOf(passenger, old, offer.legs),
        };
      }),
    };
  });

  const segmentCode = offer.legs[0]?.segments[0]?.segmentCode ?? '';
  const { passengers = [] } = reservationOf(reservationCode, world) ?? {};
  for (const { passenger, seatCode } of seats) {
    const nameNumber = passengers[passenger - 1]?.passengerNameNumber;
    if (nameNumber && seatCode)
      assignSeat({ reservationCode, nameNumber, segmentCode, seatCode, isWaived: true }, world);
  }
  const labels = isInvoluntary ? ['EXCH', 'IROPS'] : ['EXCH'];
  for (const text of [...remarks, ...labels.map((label) => stamp(label, world.now()))])
    addRemark(reservationCode, text, world);
  return detached;
}

/** Puts the seat on a flight for the traveller who had it; false where somebody else sits there. */
export function carrySeat(
  reservationCode: string,
  segmentCode: string,
  seat: SeatRecord,
  world: World,
): boolean {
  const passenger = reservationOf(reservationCode, world)?.passengers.find(
    ({ id }) => id === seat.passengerId,
  );
  if (!passenger) return false;
  const { emd, seatCode } = seat;
  const wish = { reservationCode, nameNumber: passenger.passengerNameNumber, segmentCode, seatCode };
  return !assignSeat({ ...wish, emd, isWaived: true }, world).reason;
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
    passengers: record.passengers.map((passenger) => ({
      ...passenger,
      ancillaries: [
        ...passenger.ancillaries,
        ...detached
          .filter(({ extra }) => extra.passengerId === passenger.id)
          .map(({ extra, place }) => ({
            ...extra,
            segmentCode: segmentCodesOf(legs.slice(place, place + 1)).join('.'),
          })),
      ],
    })),
  }));
}
