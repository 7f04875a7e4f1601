import { fareFamilyFacts } from '@/core/reservation/fareFamilies';
import { PassengerType } from '@/core/reservation/passengerType';
import type { SeatResult } from '@/reservation/data/assignedSeats';
import { FlightDetail } from '@/reservation/model/FlightDetail';
import type { PassengerRecord, ReservationRecord, SeatRecord } from '@/reservation/model/record';
import { plainSeatCode } from '@/seatmap/model/seatMapResponse';
import { isRefunded } from '../checkin/state';
import { CARRIER } from '../fixtures/parts';
import { changeReservation, reservationOf } from '../reservations/reservations';
import type { World } from '../world';
import type { CabinSeat } from './cabins';
import type { SeatFlight } from './seatMap';
import { asItGoes, seatOf, seatPriceOf, takenSeats } from './seatMap';

export const SeatReason = {
  NOT_ASSIGNED: 'ERR.AB.SEATS.NOT_ASSIGNED',
  TAKEN: 'ERR.AB.SEATS.UNAVAILABLE',
  REJECTED: 'ERR.AB.SEATS.REJECTED',
} as const;

/** On this trip somebody else is always quicker, between the map and the save. */
const LOST_ROWS: Record<string, Record<number, string>> = {
  WIDE15: { 20: SeatReason.NOT_ASSIGNED, 21: SeatReason.TAKEN },
};

export interface SeatWish {
  reservationCode: string;
  nameNumber: string;
  segmentCode: string;
  seatCode: string;
  /** The document of the payment; the caller has charged `tripSeatPrice`. */
  emd?: string;
  /** What it has cost, where points have paid for it. */
  points?: number;
  /** The benefit that pays for it; the caller has seen that the passenger has it. */
  benefit?: 'isRedemptionTier' | 'isRedemptionCobrand' | 'isRedemptionFF';
  /** The airline moves the passenger, and charges nothing. */
  isWaived?: boolean;
  /** What the passenger had paid for the seat that this one replaces; it holds for this one. */
  paid?: Pick<SeatRecord, 'currency' | 'emd'>;
}

/** One of a reservation's flights whose seats the airline gives out. */
export function seatFlightOf(
  record: ReservationRecord | undefined,
  segmentCode: string,
): SeatFlight | undefined {
  const segment = record?.bookedLegCollection
    .flatMap(({ segments }) => segments)
    .find((each) => each.segmentCode === segmentCode);
  return record && segment?.operatingCarrier === CARRIER
    ? { ...asItGoes(record, segment), isCorporate: Boolean(record.clid) }
    : undefined;
}

/** What a seat on a flight of this reservation costs; nothing where there is no such seat to sell. */
export function tripSeatPrice(record: ReservationRecord, segmentCode: string, seatCode: string) {
  const flight = seatFlightOf(record, segmentCode);
  return flight && seatPriceOf(flight, seatCode);
}

const seatOn = ({ seats }: PassengerRecord, segmentCode: string): SeatRecord | undefined =>
  seats.find((seat) => seat.segmentCode === segmentCode);

/** Whether the fare opens the seat, and it is safe for this passenger. */
export function maySit(
  { fareFamily }: SeatFlight,
  { noInfant, sectionCode }: CabinSeat,
  { hasInfant = false, hasWheelChair = false, type = '' },
): boolean {
  const { isSummit, stem } = fareFamilyFacts(fareFamily);
  if (type === PassengerType.INFANT || (hasInfant && noInfant)) return false;
  if (sectionCode === 'FIRST_CLASS') return isSummit || stem === 'ZQPLUS';
  return sectionCode !== 'EXIT_ROW' || !(hasInfant || hasWheelChair || type === PassengerType.CHILD);
}

/** Why the passenger cannot have the seat at any price; nothing when they can. A charge asks before it takes money. */
export function seatRefusal(
  { nameNumber, reservationCode, seatCode, segmentCode }: SeatWish,
  world: World,
): string | undefined {
  const record = reservationOf(reservationCode, world);
  const flight = seatFlightOf(record, segmentCode);
  const seat = flight && seatOf(flight, seatCode);
  const passenger = record?.passengers.find(({ passengerNameNumber }) => passengerNameNumber === nameNumber);
  if (!flight || !seat || !passenger || isRefunded(passenger)) return SeatReason.REJECTED;
  if (plainSeatCode(seatOn(passenger, segmentCode)?.seatCode) === seat.code) return undefined;
  const flown = new FlightDetail(record).getSegmentBySegmentCode(segmentCode);
  if (flown?.isCancelled() || !flown?.isBeforeDepartureDate(world.now())) return SeatReason.REJECTED;
  const { isWheelChair: hasWheelChair, passengerInfant, passengerInfo } = passenger;
  if (!maySit(flight, seat, { hasInfant: Boolean(passengerInfant), hasWheelChair, type: passengerInfo.type }))
    return SeatReason.REJECTED;
  return takenSeats(flight, world).has(seat.code) ? SeatReason.TAKEN : LOST_ROWS[reservationCode]?.[seat.row];
}

const PRODUCT = { code: '0B5', group: 'SA', name: 'SEAT ASSIGNMENT' };

/**
 * Puts a seat in the place of the one that the passenger has on that flight; every service that seats somebody ends
 * here. A result with a `reason` has changed nothing.
 */
export function assignSeat(wish: SeatWish, world: World): SeatResult & { id?: string } {
  const { benefit, emd = '', isWaived, nameNumber, paid, points, reservationCode, segmentCode } = wish;
  const seatCode = plainSeatCode(wish.seatCode);
  const asked = { ...PRODUCT, seatCode, segmentCode };
  const record = reservationOf(reservationCode, world);
  const passenger = record?.passengers.find(({ passengerNameNumber }) => passengerNameNumber === nameNumber);
  const price = record && tripSeatPrice(record, segmentCode, seatCode);
  const reason = seatRefusal(wish, world);
  if (reason || !passenger || !price) return { ...asked, reason: reason ?? SeatReason.REJECTED };

  const old = seatOn(passenger, segmentCode);
  const seatCodeOld = plainSeatCode(old?.seatCode);
  if (old && seatCodeOld === seatCode) return { ...asked, id: old.id, emdType: old.emd };
  if (price.total > 0 && !emd && !benefit && !isWaived) return { ...asked, reason: SeatReason.REJECTED };

  const { base, totalTax: totalTaxes, total } = emd ? price : { base: 0, totalTax: 0, total: 0 };
  const seat: SeatRecord = {
    id: `${passenger.id}${segmentCode.slice(-4)}${seatCode}`,
    status: 'PAID',
    code: PRODUCT.code,
    groupCode: PRODUCT.group,
    nameDescription: PRODUCT.name,
    currency: { currencyCode: price.currencyCode, base, points, totalTaxes, total },
    emd,
    passengerId: passenger.id,
    segmentCode,
    seatCode: seatCode.padStart(3, '0'),
    ...(benefit && { [benefit]: true }),
    ...paid,
  };
  changeReservation(reservationCode, world, (held) => ({
    ...held,
    passengers: held.passengers.map((each) =>
      each.passengerNameNumber === nameNumber
        ? { ...each, seats: [...each.seats.filter((other) => other.segmentCode !== segmentCode), seat] }
        : each,
    ),
  }));
  return { ...asked, id: seat.id, emdType: emd, isChangeSeat: old !== undefined, seatCodeOld };
}
