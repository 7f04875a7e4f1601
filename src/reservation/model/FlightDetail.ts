import { bagsCodeOrder } from '@/core/reservation/bagCodes';
import { fareFamilyFacts } from '@/core/reservation/fareFamilies';
import { JourneyQueries } from './JourneyQueries';
import type { ExtraRecord, SeatRecord } from './record';
import type { Passenger } from './reservationPassenger';
import { isBaggage, isHeld, isOnSegments, isPaid } from './reservationPassenger';

/** Extras that count as special requests, by the key under which they are counted. */
export const REQUESTED_EXTRAS: Record<string, string> = { '0B4': 'OXGN', PIC: 'PETC' };
const WHEELCHAIR = 'WCH';
const SPECIAL_SERVICES: readonly string[] = ['ESAN', 'SVAN', 'STCR', 'MEDA', 'DPNA'];

/** How many special requests there are of each kind; only kinds that occur are in it. */
export type SpecialRequestCounter = Record<string, number>;

/** Of the whole trip, or with extras and wheelchairs of the given segments only. */
function countRequests(
  passengers: readonly Passenger[],
  segmentCodes?: readonly string[],
): SpecialRequestCounter | undefined {
  const isCounted = (extra: ExtraRecord) => !segmentCodes || isOnSegments(extra, segmentCodes);
  const keys = passengers.flatMap((passenger) => [
    ...((segmentCodes ? passenger.hasWheelChairOn(segmentCodes) : passenger.hasWheelChair())
      ? [WHEELCHAIR]
      : []),
    ...passenger.ancillaries.filter(isCounted).flatMap(({ code }) => REQUESTED_EXTRAS[code] ?? []),
    ...passenger.ssrs.map(({ code }) => code).filter((code) => SPECIAL_SERVICES.includes(code)),
  ]);
  if (keys.length === 0) return undefined;
  const counter: SpecialRequestCounter = {};
  for (const key of keys) counter[key] = (counter[key] ?? 0) + 1;
  return counter;
}

/**
 * A reservation: one booked trip with its legs, flights, passengers and extras, and everything that the app asks of
 * it. Built from the plain record wherever one is needed, dropped afterwards, never stored. Missing or broken data
 * gives empty answers, never an error.
 *
 * The queries stand in the classes below it: `LegQueries` (finding legs and flights), `TimeQueries` (what is still to
 * fly, check-in), `DisruptionQueries` (delays, cancellations), `PassengerQueries` and `JourneyQueries` (which flights are
 * flown, and which are left); here are seats and extras.
 */
export class FlightDetail extends JourneyQueries {
  // Seats

  private getSeats(segmentCodes: readonly string[]): SeatRecord[] {
    return this.passengers2.flatMap(({ seats }) => seats.filter((seat) => isOnSegments(seat, segmentCodes)));
  }

  hasSeatsInThisSegments(segmentCodes: readonly string[] = []): boolean {
    return this.getSeats(segmentCodes).length > 0;
  }

  hasSeatsPaidByLegCode(legCode?: string | null): boolean {
    return this.getSeats(this.getSegmentsIdSByLegCode(legCode)).some(isPaid);
  }

  getSeatsPaidBySegmentCode(segmentCode?: string | null): SeatRecord[] {
    return segmentCode ? this.getSeats([segmentCode]).filter(isPaid) : [];
  }

  /**
   * Every seat on the leg, segment by segment, also those that are not paid.
   *
   * @deprecated `getSeatsPaidBySegmentCode` gives the paid ones.
   */
  // Kept, though nothing uses it yet.
  getSeatsPaidByLegCode(legCode?: string | null): { seatCode: string }[] {
    return this.getSegmentsIdSByLegCode(legCode).flatMap((segmentCode) =>
      this.getSeats([segmentCode]).map(({ seatCode }) => ({ seatCode })),
    );
  }

  /**
   * The OPPOSITE of its name: true when somebody has no seat on some segment.
   *
   * @deprecated Ask `getSeatsBySegmentCode` of each of `passengers2`.
   */
  // Kept, though nothing uses it yet.
  hasAllPassengersSeatsAssigned(): boolean {
    return this.allSegments().some(({ segmentCode }) =>
      this.passengers2.some((passenger) => passenger.getSeatsBySegmentCode(segmentCode).length === 0),
    );
  }

  // Extras

  /** Somebody has an extra, paid or not; `hasAncillariesPaid` counts only paid ones. */
  // Kept, though nothing uses it yet.
  hasAncillaries(): boolean {
    return this.passengers2.some(({ ancillaries }) => ancillaries.length > 0);
  }

  hasAncillariesPaid(): boolean {
    return this.passengers2.some(({ ancillaries }) => ancillaries.some(isPaid));
  }

  /** Paid baggage on the segments of a leg. */
  hasAncillariesPaidByLegCode(segmentCodes: readonly string[] = []): boolean {
    return this.passengers2.some(
      (passenger) => passenger.getAllPaidBaggageByLegCode(segmentCodes).length > 0,
    );
  }

  /** Paid extras other than baggage on the segments of a leg. */
  hasExtrasPaidByLegCode(segmentCodes: readonly string[] = []): boolean {
    return this.passengers2.some((passenger) => passenger.getAllPaidExtrasByLegCode(segmentCodes).length > 0);
  }

  getAncillariesONHOLD() {
    const ancillariesOnhold = this.passengers2
      .flatMap(({ ancillaries }) => ancillaries.filter(isHeld))
      .map((ancillary) => ({
        ancillary,
        legCode: this.getLegCodeBySegment(ancillary.segmentCode.split('.')[0]),
      }));
    return { ancillariesOnhold, totalOnHold: ancillariesOnhold.length };
  }

  /** The passenger has got a bag with a benefit instead of money. */
  hasRedeemBags(nameNumber?: string | null): boolean {
    const bags = this.getPaxByNameNumber2(nameNumber)?.ancillaries.filter(isBaggage) ?? [];
    return bags.some((bag) => bag.isRedemptionCobrand || bag.isRedemptionTier || bag.isRedemptionFF);
  }

  /** The code of the bag after the last one bought for the next leg; nothing before the first and after the seventh. */
  getNextCodeBag(now: number): string | undefined {
    const segmentCodes = this.getFirstLegAvailable(now)?.getAllSegmentCodesArray() ?? [];
    const bought = this.passengers2
      .flatMap((passenger) => passenger.getAllPaidBaggageByLegCode(segmentCodes))
      .map(({ code }) => code);
    const next = Object.values(bagsCodeOrder).flatMap((order: readonly string[]) => {
      const last = order.findLastIndex((code) => bought.includes(code));
      return last < 0 ? [] : [{ code: order[last + 1], position: last + 1 }];
    });
    return next.sort((one, other) => other.position - one.position)[0]?.code;
  }

  // Special requests

  getSSRCounterByPassenger(nameNumber?: string | null): SpecialRequestCounter | undefined {
    const passenger = this.getPaxByNameNumber2(nameNumber);
    return passenger && countRequests([passenger]);
  }

  /** Of those who fly. Services other than extras and wheelchairs count on every leg. */
  getSSRCounterByLegCode(legCode?: string | null): SpecialRequestCounter | undefined {
    return countRequests(this.getPassengersToFly(), this.getSegmentsIdSByLegCode(legCode));
  }

  // Upgrades

  /** The other model of the same trip shows a flight that has moved up to a Summit fare. */
  hasUpgrade(other: FlightDetail): boolean {
    return this.legCollection.some(({ legCode, segments }) =>
      segments.some((segment) => {
        const fareFamily = other.getSegmentByCode(legCode, segment.segmentCode)?.getFareFamily();
        return fareFamily !== segment.getFareFamily() && fareFamilyFacts(fareFamily).isSummit;
      }),
    );
  }

  /** The segments as the upgrade events describe them. */
  getSegmentSelectedToUpgrade(segmentCodes: readonly string[] = []) {
    return segmentCodes.flatMap((segmentCode) => {
      const legIndex = this.getIndexLegBySegmentCode(segmentCode);
      const segment = this.getSegmentBySegmentCode(segmentCode);
      if (!segment) return [];
      return {
        aircraftType: segment.aircraftType,
        fareFamily: segment.getFareFamily(),
        legIndex,
        route: `${segment.departureAirport}-${segment.arrivalAirport}`,
        segmentIndex: this.legCollection[legIndex]?.getAllSegmentCodesArray().indexOf(segmentCode) ?? 0,
      };
    });
  }
}
