import { LegQueries } from './LegQueries';
import type { LegUIModel } from './LegUIModel';
import { currentMinutes } from './remainingTime';
import type { SegmentUIModel } from './SegmentUIModel';
import { OPERATING_WINDOW } from './SegmentUIModel';
import { WINDOW_LEG_STATUS } from './vocabulary';

/** Boarding passes can be shown until this long after the arrival. */
const BOARDING_PASS_KEPT = 12 * 60 * 60_000;

/**
 * Where the trip stands in time. A leg is over when its last flight has arrived; remaining minutes count from
 * `lastUpdated`; check-in is open once they are used up.
 */
export class TimeQueries extends LegQueries {
  // What is still to fly

  isPastLeg(legCode?: string | null): boolean {
    return this.getLegByCode(legCode)?.alreadyFlew(this.lastUpdated) ?? false;
  }

  isPastReservation(): boolean {
    return this.legCollection.length > 0 && this.getLegsAvailable().length === 0;
  }

  getLegsAvailable(): LegUIModel[] {
    return this.legCollection.filter((leg) => !leg.alreadyFlew(this.lastUpdated));
  }

  /** The first leg that is not over. */
  getFirstLegAvailable(): LegUIModel | undefined {
    return this.legCollection.find((leg) => !leg.alreadyFlew(this.lastUpdated));
  }

  getFirstAvailableLeg(): LegUIModel | undefined {
    return this.getFirstLegAvailable();
  }

  getFirstAvaliableLeg(): LegUIModel | undefined {
    return this.getFirstLegAvailable();
  }

  getNextLegActive(): LegUIModel | undefined {
    return this.getFirstLegAvailable();
  }

  /** -1 when every leg is over. */
  getIndexFirstLegAvailable(): number {
    return this.legCollection.findIndex((leg) => !leg.alreadyFlew(this.lastUpdated));
  }

  /** Index of the first leg with a flight still to arrive, -1 without one. */
  getIndexLegAvailable(): number {
    return this.legCollection.findIndex((leg) => leg.getAvailableSegment()?.isBeforeArrivalDate());
  }

  /**
   * The departure by which trips are ordered: of the first flight still to arrive, of the very first one when all
   * have arrived. Null when the trip has no readable departure.
   */
  getNextDepartureDate(): { departureAirportTimeZoneId: string; departureDateTime: string } | null {
    const segment = this.getNextSegment() ?? this.allSegments()[0];
    if (!segment || Number.isNaN(segment.scheduledDepartureAt())) return null;
    const { departureAirportTimeZoneId, departureDateTime } = segment;
    return { departureAirportTimeZoneId, departureDateTime };
  }

  private getNextSegment(): SegmentUIModel | undefined {
    for (const { segments } of this.legCollection) {
      const next = segments.find((segment) => segment.isBeforeArrivalDate() && !segment.hasArrived());
      if (next) return next;
    }
    return undefined;
  }

  hasAnySegmentFlownArr(legCode?: string | null): SegmentUIModel[] {
    return this.getSegmentsByLegCode(legCode).filter((segment) => segment.departsAt() <= Date.now());
  }

  /** Minutes to the next departure, negative once it has passed; null for a trip without flights. */
  getRealRemainingTimeToDeparture(): number | null {
    const leg = this.getFirstLegAvailable();
    if (leg) return currentMinutes(leg.remainingTimeToDeparture ?? 0, this.lastUpdated) ?? 0;
    return this.getLastLeg()?.getLastSegment()?.minutesToDeparture() ?? null;
  }

  /** The traveller waits for the last flight of the leg. */
  isOnSegmentWithConnection(legCode?: string | null): boolean {
    const leg = this.getLegByCode(legCode);
    const [before, last] = leg?.segments.slice(-2) ?? [];
    if (!leg || !before || !last || leg.minutesToDeparture(this.lastUpdated) > 0) return false;
    return before.arrivesAt() < Date.now() && Date.now() < last.departsAt();
  }

  // The operating window

  /** At most the given minutes are left to departure; before that, the leg is in the commercial window. */
  isLegInOperatingWindow(legCode?: string | null, minutes: number = OPERATING_WINDOW): boolean {
    return this.getLegByCode(legCode)?.getIsDepartureClose(this.lastUpdated, minutes) ?? false;
  }

  isLegInOperatingWindowForEligibility(legCode?: string | null, minutes?: number): boolean {
    return this.isLegInOperatingWindow(legCode, minutes);
  }

  /** The flight of the leg whose live status is to be shown; pass the code of one that has arrived to go past it. */
  getFirstSegmentInOperatingWindowByLeg(
    legCode?: string | null,
    arrivedSegmentCode?: string | null,
  ): SegmentUIModel | undefined {
    return nextInOperatingWindow(this.getSegmentsByLegCode(legCode), arrivedSegmentCode);
  }

  getFirstSegmentInOperatingWindow(arrivedSegmentCode?: string | null): SegmentUIModel | undefined {
    return nextInOperatingWindow(this.allSegments(), arrivedSegmentCode);
  }

  // Check-in

  /** Minutes to check-in as they were stored; on standby, of the first flight that still has to wait. */
  getRemainingTimeToCheckin(legCode?: string | null): number | null | undefined {
    const leg = this.getLegByCode(legCode);
    if (!leg || !this.isStandBy) return leg?.remainingTimeToCheckin;
    const waiting = leg.segments.find(
      ({ remainingSegmentTimeToCheckin }) => Number(remainingSegmentTimeToCheckin) > 0,
    );
    return waiting?.remainingSegmentTimeToCheckin ?? 0;
  }

  /** The stored minutes to check-in are used up by now. */
  isRemainingTimeToCKIReady(remainingTime?: number | null): boolean {
    const minutes = currentMinutes(remainingTime, this.lastUpdated);
    return minutes !== null && minutes <= 0;
  }

  /** Standby travellers check in flight by flight. */
  isCKIBySegment(): boolean {
    return this.isStandBy;
  }

  isCKIAvailableByLeg(legCode?: string | null): boolean {
    const leg = this.getLegByCode(legCode);
    if (!leg || leg.windowLegStatus === WINDOW_LEG_STATUS.CLOSED) return false;
    if (!this.isCKIBySegment()) {
      return (
        this.isRemainingTimeToCKIReady(leg.remainingTimeToCheckin) &&
        leg.getFirstSegment()?.getSegmentAvailableForManage() === true
      );
    }
    return leg.segments.some(
      (segment) =>
        this.isRemainingTimeToCKIReady(segment.remainingSegmentTimeToCheckin) &&
        segment.getSegmentAvailableForManage(),
    );
  }

  legExistWithCheckinWindow(): boolean {
    return this.legCollection.some(({ legCode }) => this.isCKIAvailableByLeg(legCode));
  }

  numSegmentsReadyForCKINByTimeAndLeg(legCode?: string | null): number {
    return this.getSegmentsByLegCode(legCode).filter(({ remainingSegmentTimeToCheckin }) =>
      this.isRemainingTimeToCKIReady(remainingSegmentTimeToCheckin),
    ).length;
  }

  /** The flights of the leg do not open for check-in together. */
  showCheckinButtonBySegment(legCode?: string | null): boolean {
    const [first, ...others] = this.getSegmentsByLegCode(legCode);
    return (
      this.isStandBy &&
      others.some((segment) => segment.remainingSegmentTimeToCheckin !== first?.remainingSegmentTimeToCheckin)
    );
  }

  /** Check-in of the leg, or on standby of a flight in it, opens later. */
  showUntilToCKIButtonByLeg(legCode?: string | null): boolean {
    const leg = this.getLegByCode(legCode);
    if (!leg || leg.windowLegStatus === WINDOW_LEG_STATUS.CLOSED) return false;
    const waits = this.isCKIBySegment()
      ? leg.segments.map(({ remainingSegmentTimeToCheckin }) => remainingSegmentTimeToCheckin)
      : [leg.remainingTimeToCheckin];
    return waits.some((minutes) => (currentMinutes(minutes, this.lastUpdated) ?? 0) > 0);
  }

  /** The flights of the leg that are not open for check-in yet. */
  getSegmentsWhitMYBStatus(legCode?: string | null): SegmentUIModel[] {
    return this.getSegmentsByLegCode(legCode).filter(
      ({ windowSegmentStatus }) => windowSegmentStatus === WINDOW_LEG_STATUS.MYB,
    );
  }

  /** From the opening of check-in until twelve hours after the last arrival. */
  isBPAvailableByLeg(legCode?: string | null): boolean {
    const leg = this.getLegByCode(legCode);
    const last = leg?.getLastSegment();
    if (!leg || !last || !(Date.now() < last.arrivesAt() + BOARDING_PASS_KEPT)) return false;
    const open = leg.segments.find(
      ({ windowSegmentStatus }) => windowSegmentStatus === WINDOW_LEG_STATUS.CKI,
    );
    return this.isRemainingTimeToCKIReady(
      this.isStandBy
        ? (open ?? leg.getFirstSegment())?.remainingSegmentTimeToCheckin
        : leg.remainingTimeToCheckin,
    );
  }
}

function nextInOperatingWindow(
  segments: readonly SegmentUIModel[],
  arrivedSegmentCode?: string | null,
): SegmentUIModel | undefined {
  const arrived = segments.findIndex(({ segmentCode }) => segmentCode === arrivedSegmentCode);
  return segments
    .slice(arrived + 1)
    .find((segment) => !segment.hasArrived() && segment.getIsInOperatingWindow());
}
