import { LegQueries } from './LegQueries';
import type { LegUIModel } from './LegUIModel';
import { currentMinutes, isUsedUp } from './remainingTime';
import type { SegmentUIModel } from './SegmentUIModel';
import { OPERATING_WINDOW } from './SegmentUIModel';
import { WINDOW_LEG_STATUS } from './vocabulary';

/** Boarding passes can be shown until this long after the arrival. */
const BOARDING_PASS_KEPT = 12 * 60 * 60_000;

/** By then whoever has landed elsewhere is where they were to be, if only by bus. A used ticket doesn't tell when. */
const TIME_TO_GET_THERE = 24 * 60 * 60_000;

/** It has ended elsewhere, and the next leg leads on from there, or has left by now. */
function isLeftBehind(now: number, leg: LegUIModel, next?: LegUIModel): boolean {
  const diverted = leg.getDivertedFlight(now);
  const onward = next?.getFirstSegment();
  if (!diverted?.hasArrived(now) || !onward) return false;
  // A flight home from there, days later, is no way on.
  const isWayOn =
    next?.getEnds().destination === leg.getEnds().destination ||
    onward.departsAt() < diverted.arrivesAt() + TIME_TO_GET_THERE;
  return (isWayOn && !diverted.isDiverted(onward)) || !onward.isBeforeDepartureDate(now);
}

/**
 * Where the trip stands in time. Whatever depends on the time takes `now` first, in epoch milliseconds, and reads no
 * clock: a screen keeps what a model has answered until an argument changes. Remaining minutes count from
 * `lastUpdated`; check-in is open once they are used up.
 */
export class TimeQueries extends LegQueries {
  // What is still to fly

  isPastLeg(now: number, legCode?: string | null): boolean {
    const leg = this.getLegByCode(legCode);
    return leg !== undefined && this.isOver(now, leg);
  }

  /**
   * A leg is over once it is flown, or a day after it has ended elsewhere. One that has lost a flight or a connection stays
   * open, unless it was refunded.
   */
  private isOver(now: number, leg: LegUIModel): boolean {
    if (leg.getLastSegment()?.isBeforeDepartureDate(now)) return false;
    if (isLeftBehind(now, leg, this.legCollection[this.legCollection.indexOf(leg) + 1])) return true;
    if (!this.isStranded(leg))
      return leg.alreadyFlew(now) || now >= Number(leg.getLastSegment()?.arrivesAt()) + TIME_TO_GET_THERE;
    return this.isRefunded && !leg.getLastSegment()?.isBeforeArrivalDate(now);
  }

  /** The leg can't be flown to its end. */
  protected isStranded(leg: LegUIModel): boolean {
    return leg.getCancelledSegment() !== undefined || leg.hasMissedConnection();
  }

  isPastReservation(now: number): boolean {
    return this.legCollection.length > 0 && this.getLegsAvailable(now).length === 0;
  }

  getLegsAvailable(now: number): LegUIModel[] {
    return this.legCollection.filter((leg) => !this.isOver(now, leg));
  }

  /** The first leg that is not over; nothing once the whole trip is. */
  getFirstLegAvailable(now: number): LegUIModel | undefined {
    return this.legCollection.find((leg) => !this.isOver(now, leg));
  }

  /** The index of the first leg that is not over, for a screen that opens on its tab; -1 when all are. */
  // Kept, though nothing uses it yet.
  getIndexFirstLegAvailable(now: number): number {
    return this.legCollection.findIndex((leg) => !this.isOver(now, leg));
  }

  /**
   * Index of the first leg with a flight still to arrive, -1 without one.
   *
   * @deprecated `getFirstLegAvailable` goes by what is over, as the screens do.
   */
  // Kept, though nothing uses it yet.
  getIndexLegAvailable(now: number): number {
    return this.legCollection.findIndex((leg) => leg.getAvailableSegment(now)?.isBeforeArrivalDate(now));
  }

  /**
   * The departure by which trips are ordered: of the first flight still to arrive, of the very first one when all
   * have arrived. Null when the trip has no readable departure.
   */
  getNextDepartureDate(
    now: number,
  ): { departureAirportTimeZoneId: string; departureDateTime: string } | null {
    const flights = this.allFlights();
    const segment =
      flights.find((flight) => flight.isBeforeArrivalDate(now) && !flight.hasArrived(now)) ?? flights[0];
    if (!segment || Number.isNaN(segment.scheduledDepartureAt())) return null;
    const { departureAirportTimeZoneId, departureDateTime } = segment.replacedBy?.[0] ?? segment;
    return { departureAirportTimeZoneId, departureDateTime };
  }

  /**
   * The flights of the leg that have left: a list, and some may not have arrived.
   *
   * @deprecated `hasFlown` tells of one flight, by its ticket too.
   */
  // Kept, though nothing uses it yet.
  hasAnySegmentFlownArr(now: number, legCode?: string | null): SegmentUIModel[] {
    return this.getSegmentsByLegCode(legCode).filter((segment) => segment.departsAt() <= now);
  }

  /**
   * Minutes to the next departure as the reservation counted them, negative once it has passed; null without flights.
   *
   * @deprecated `tripStateOf` knows what has become of the flights since.
   */
  // Kept, though nothing uses it yet.
  getRealRemainingTimeToDeparture(now: number): number | null {
    const leg = this.getFirstLegAvailable(now);
    if (leg) return currentMinutes(now, leg.remainingTimeToDeparture ?? 0, this.lastUpdated) ?? 0;
    return this.getLastLeg()?.getLastSegment()?.minutesToDeparture(now) ?? null;
  }

  /**
   * The traveller waits between the last two flights of the leg; of earlier connections it knows nothing.
   *
   * @deprecated `getConnectionSegment` of the leg knows them all.
   */
  // Kept, though nothing uses it yet.
  isOnSegmentWithConnection(now: number, legCode?: string | null): boolean {
    const leg = this.getLegByCode(legCode);
    const [before, last] = leg?.segments.slice(-2) ?? [];
    if (!leg || !before || !last || leg.getFirstSegment()?.isBeforeDepartureDate(now)) return false;
    return before.arrivesAt() < now && now < last.departsAt();
  }

  // The operating window

  /** At most the given minutes are left to departure; before that, the leg is in the commercial window. */
  isLegInOperatingWindow(now: number, legCode?: string | null, minutes: number = OPERATING_WINDOW): boolean {
    return this.getLegByCode(legCode)?.getIsDepartureClose(now, this.lastUpdated, minutes) ?? false;
  }

  /** The flight of the leg whose live status is to be shown; pass the code of one that has arrived to go past it. */
  getFirstSegmentInOperatingWindowByLeg(
    now: number,
    legCode?: string | null,
    arrivedSegmentCode?: string | null,
  ): SegmentUIModel | undefined {
    return nextInOperatingWindow(now, this.getLegByCode(legCode)?.getFlights() ?? [], arrivedSegmentCode);
  }

  getFirstSegmentInOperatingWindow(
    now: number,
    arrivedSegmentCode?: string | null,
  ): SegmentUIModel | undefined {
    return nextInOperatingWindow(now, this.allFlights(), arrivedSegmentCode);
  }

  // Check-in

  /**
   * Minutes to check-in as they were stored; on standby, of the first flight that still has to wait.
   *
   * @deprecated `getMinutesToCheckin` counts from now.
   */
  // Kept, though nothing uses it yet.
  getRemainingTimeToCheckin(legCode?: string | null): number | null | undefined {
    const leg = this.getLegByCode(legCode);
    if (!leg || !this.isStandBy) return leg?.remainingTimeToCheckin;
    const waiting = leg.segments.find(
      ({ remainingSegmentTimeToCheckin }) => Number(remainingSegmentTimeToCheckin) > 0,
    );
    return waiting?.remainingSegmentTimeToCheckin ?? 0;
  }

  /** The stored minutes to check-in are used up by now. */
  isRemainingTimeToCKIReady(now: number, remainingTime?: number | null): boolean {
    return isUsedUp(now, remainingTime, this.lastUpdated);
  }

  /** Standby travellers check in flight by flight. */
  isCKIBySegment(): boolean {
    return this.isStandBy;
  }

  isCKIAvailableByLeg(now: number, legCode?: string | null): boolean {
    return this.getLegByCode(legCode)?.isCheckingWindow(now) ?? false;
  }

  legExistWithCheckinWindow(now: number): boolean {
    return this.legCollection.some(({ legCode }) => this.isCKIAvailableByLeg(now, legCode));
  }

  numSegmentsReadyForCKINByTimeAndLeg(now: number, legCode?: string | null): number {
    return this.getSegmentsByLegCode(legCode).filter(({ remainingSegmentTimeToCheckin }) =>
      this.isRemainingTimeToCKIReady(now, remainingSegmentTimeToCheckin),
    ).length;
  }

  /** On standby, the flights of the leg do not open for check-in together: each needs a button of its own. */
  // Kept, though nothing uses it yet.
  showCheckinButtonBySegment(legCode?: string | null): boolean {
    const [first, ...others] = this.getSegmentsByLegCode(legCode);
    return (
      this.isStandBy &&
      others.some((segment) => segment.remainingSegmentTimeToCheckin !== first?.remainingSegmentTimeToCheckin)
    );
  }

  /** Check-in of the leg, or on standby of a flight in it, opens later. */
  showUntilToCKIButtonByLeg(now: number, legCode?: string | null): boolean {
    if (!this.isCKIBySegment()) return this.getMinutesToCheckin(now, legCode) > 0;
    const leg = this.getLegByCode(legCode);
    if (!leg || leg.windowLegStatus === WINDOW_LEG_STATUS.CLOSED) return false;
    return leg.segments.some((segment) => (leg.minutesToCheckin(now, segment) ?? 0) > 0);
  }

  /** Minutes until check-in opens for the next flight of the leg; 0 when it is open, or nothing is left to leave. */
  getMinutesToCheckin(now: number, legCode?: string | null): number {
    const leg = this.getLegByCode(legCode);
    const next = leg?.getNextDeparture(now);
    return next ? Math.max(0, leg?.minutesToCheckin(now, next) ?? 0) : 0;
  }

  /** The flights of the leg that are not open for check-in yet. */
  getSegmentsWhitMYBStatus(now: number, legCode?: string | null): SegmentUIModel[] {
    return this.getSegmentsByLegCode(legCode).filter(
      (segment) =>
        segment.windowSegmentStatus === WINDOW_LEG_STATUS.MYB &&
        !this.isRemainingTimeToCKIReady(now, segment.remainingSegmentTimeToCheckin),
    );
  }

  /** From the opening of check-in until twelve hours after the last arrival. */
  isBPAvailableByLeg(now: number, legCode?: string | null): boolean {
    const leg = this.getLegByCode(legCode);
    const last = leg?.getLastSegment();
    if (!leg || !last || !(now < last.arrivesAt() + BOARDING_PASS_KEPT)) return false;
    if (!this.isStandBy)
      return this.getMinutesToCheckin(now, legCode) === 0 && leg.remainingTimeToCheckin !== null;
    const open = leg.segments.find((segment) => segment.isCheckinWindow(now)) ?? leg.getFirstSegment();
    return this.isRemainingTimeToCKIReady(now, open?.remainingSegmentTimeToCheckin);
  }
}

function nextInOperatingWindow(
  now: number,
  segments: readonly SegmentUIModel[],
  arrivedSegmentCode?: string | null,
): SegmentUIModel | undefined {
  const arrived = segments.findIndex(({ segmentCode }) => segmentCode === arrivedSegmentCode);
  return segments
    .slice(arrived + 1)
    .find((segment) => !segment.hasArrived(now) && segment.getIsInOperatingWindow(now));
}
