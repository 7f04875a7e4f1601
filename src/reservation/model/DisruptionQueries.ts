import { minutesBetween } from '@/core/dates/airportTime';
import { FLIGHT_STATUS } from '@/core/reservation/flightStatus';
import { TypeReservation } from '@/core/reservation/heldReservation';
import { findOnRoute, fliesRoute } from './LegQueries';
import type { LegUIModel } from './LegUIModel';
import type { DisruptionSwitches } from './ReservationModel';
import type { PassengerRecord } from './record';
import type { SegmentUIModel } from './SegmentUIModel';
import { OPERATING_WINDOW } from './SegmentUIModel';
import { TimeQueries } from './TimeQueries';
import { FLOWN_COUPON } from './vocabulary';

/** So many minutes later a departure counts as delayed; so many earlier, it stands in the delay data too. */
const DELAY_LATER = 30;
const DELAY_EARLIER = -15;

/**
 * A departure that moves an hour or more earlier is always told; for less than that, and for less than half an hour,
 * the storefront has a switch each.
 */
const MAJOR_EARLIER = -60;
const MIDDLE_EARLIER = -30;

/** The kinds of reservation that still have to be paid. The service separates their words in several ways. */
const HELD_TYPES: readonly string[] = Object.values(TypeReservation);

const DENIED_BOARDING = /\bDENIEDBOARDING (\d\d)(\d\d)(\d{4}) ?(\d{4})/;
const HANDLED = /IROPS APP (\d\d)(\d\d)(\d{4}) ?(\d{4})?/;

/** The latest stamp that the pattern finds, as a date and time of UTC; empty without one. */
const latestStamp = (texts: unknown[], pattern: RegExp): string =>
  texts
    .map((text) => {
      const [, day, month, year, time = '0000'] = pattern.exec(String(text ?? '')) ?? [];
      return year ? `${year}-${month}-${day}T${time.slice(0, 2)}:${time.slice(2)}` : '';
    })
    .sort()
    .at(-1) ?? '';

/** A departure moved notably, or a schedule change that left no booked flight to compare with. */
interface DelayData {
  legDelayed: LegUIModel | null;
  segmentInSC: SegmentUIModel | null;
  segmentInWK?: SegmentUIModel | null;
  /** The new departure. */
  departureDateTime?: string;
  departureDiffInMinutes?: number;
  arrivalDiffInMinutes?: number;
}

interface EarlyData {
  legEarly: LegUIModel | null;
  segmentInSC: SegmentUIModel | null;
  segmentInWK: SegmentUIModel | null;
  /** The new departure. */
  departureDateTimeEarly?: string;
  departureDiffInMinutesEarly?: number;
  arrivalDiffInMinutesEarly?: number;
}

const NO_DELAY: DelayData = { legDelayed: null, segmentInSC: null, segmentInWK: null };
const NOT_EARLY: EarlyData = { legEarly: null, segmentInSC: null, segmentInWK: null };

/** A booked flight beside the first one that a schedule change put in its place. */
interface MovedFlight {
  leg: LegUIModel;
  segmentInSC: SegmentUIModel;
  segmentInWK: SegmentUIModel;
  /** New minus booked. */
  departure: number;
  arrival: number;
}

/**
 * What went wrong with the trip. The booked legs (state WK) hold the flights as they were confirmed, the old legs
 * (state SC) what a schedule change made of them. Close to departure these queries are silent on purpose: there the
 * live status of the flight counts, which `getIropLeg` and `getIropSegment` read.
 */
export class DisruptionQueries extends TimeQueries {
  /** The trip is reserved and still has to be paid. */
  isOnHold(): boolean {
    return HELD_TYPES.includes(this.typeReservation.replace(/[_ ]/g, '').toUpperCase());
  }

  // Legs and segments of a schedule change

  private getLegInWk(legCode?: string): LegUIModel | undefined {
    return this.legCollection.find((leg) => leg.isWK() && (!legCode || leg.legCode === legCode));
  }

  getSegmentInWk(legCode?: string): SegmentUIModel | undefined {
    return this.getLegInWk(legCode)?.segments.find((segment) => segment.isWK());
  }

  getLegInSC(departureAirport?: string, arrivalAirport?: string, matchesRoute = false): LegUIModel | null {
    return (
      this.oldLegCollection.find(
        (leg) =>
          leg.isSC() && (!matchesRoute || fliesRoute(leg, departureAirport ?? '', arrivalAirport ?? '')),
      ) ?? null
    );
  }

  /**
   * The segment that a schedule change set on the route. A leg with connections has none that flies the whole route:
   * there it is the changed segment of the old leg, or, given the booked leg, the one in place of its changed segment.
   */
  getSegmentInSC(
    departureAirport: string,
    arrivalAirport: string,
    legCode?: string,
  ): SegmentUIModel | undefined {
    const changed = this.getSegmentsInSC();
    const booked = legCode ? this.getSegmentInWk(legCode) : undefined;
    return (
      findOnRoute(changed, { arrivalAirport, departureAirport }) ??
      this.getLegInSC(departureAirport, arrivalAirport, true)?.segments.find((segment) => segment.isSC()) ??
      (booked && findOnRoute(changed, booked))
    );
  }

  private getSegmentsInSC(): SegmentUIModel[] {
    return this.oldLegCollection.flatMap(({ segments }) => segments.filter((segment) => segment.isSC()));
  }

  /**
   * The flight that a schedule change set on the route of the given one.
   *
   * @deprecated `getFlightInPlaceOf` also gives the booked one where nothing has replaced it.
   */
  // Kept, though nothing uses it yet.
  getSegmentInOldLegCollection(segmentCode?: string | null): SegmentUIModel | null {
    const segment =
      this.getSegmentBySegmentCode(segmentCode) ?? this.getSegmentByOriginDestination(segmentCode);
    if (!segment) return null;
    const found = this.oldBookedLegCollection.map(({ segments }) => findOnRoute(segments, segment));
    return found.filter(Boolean).at(-1) ?? null;
  }

  // Cancelled

  /** The changed legs that sales still handles: the one with the code, or all. */
  private getChangedLegs(now: number, legCode?: string): LegUIModel[] {
    return this.legCollection.filter(
      (leg) => leg.isWK() && (!legCode || leg.legCode === legCode) && !isCloseToDeparture(now, leg),
    );
  }

  /** The cancelled leg: a booked flight of it was to be changed, and nothing leaves in its place. */
  getLegCanceled(now: number, legCode?: string): LegUIModel | null {
    return this.getChangedLegs(now, legCode).find((leg) => leg.getCancelledSegment()) ?? null;
  }

  /**
   * A schedule change has cancelled the leg; silent close to departure, and without a code.
   *
   * @deprecated `tripStateOf` knows what has become of the flights since.
   */
  // Kept, though nothing uses it yet.
  isLegCanceled(now: number, legCode?: string | null): boolean {
    return Boolean(legCode && this.getLegCanceled(now, legCode));
  }

  isCanceled(now: number): boolean {
    return this.getLegCanceled(now) !== null;
  }

  /** Nothing of what the traveller still has to fly is left. */
  isCanceledReservation(now: number): boolean {
    const toFly = this.getLegsAvailable(now);
    return toFly.length > 0 && toFly.every((leg) => leg.getCancelledSegment());
  }

  getSegmentCanceled(now: number): SegmentUIModel | undefined {
    return this.getLegCanceled(now)?.getCancelledSegment();
  }

  // Delayed

  /**
   * The moved departure of the leg; without a code, of the first delayed one. Departures moved 15 minutes or more
   * earlier are in it too: `isDelayed` and `isLegDelayed` tell which way it went.
   */
  getDelayedData(now: number, legCode?: string): DelayData {
    const moves = this.getChangedLegs(now, legCode)
      .flatMap((leg) => movedFlightOf(leg) ?? [])
      .filter(isNotable);
    const moved = moves.find((move) => shiftOf(move) >= 0) ?? moves[0];
    if (!moved) return this.getAffectationOnlySC(legCode);
    return {
      arrivalDiffInMinutes: moved.arrival,
      departureDateTime: moved.segmentInSC.departureDateTime,
      departureDiffInMinutes: moved.departure,
      legDelayed: moved.leg,
      segmentInSC: moved.segmentInSC,
      segmentInWK: moved.segmentInWK,
    };
  }

  /** A schedule change that left no booked flight to compare with; only where the storefront shows it. */
  getAffectationOnlySC(legCode?: string): DelayData {
    if (!this.showAffectationOnlySC) return NO_DELAY;
    const leg = this.oldLegCollection.find(
      (candidate) => candidate.isSC() && (!legCode || candidate.legCode === legCode),
    );
    const segmentInSC = leg && changeOf(this, leg);
    if (!leg || !segmentInSC || this.getSegmentInWk(legCode)) return NO_DELAY;
    return { departureDateTime: segmentInSC.departureDateTime, legDelayed: leg, segmentInSC };
  }

  isDelayed(now: number): boolean {
    return isLater(this.getDelayedData(now));
  }

  isLegDelayed(now: number, legCode?: string | null): boolean {
    return Boolean(legCode) && isLater(this.getDelayedData(now, legCode ?? ''));
  }

  getSegmentDelayed(now: number): SegmentUIModel | undefined {
    const data = this.getDelayedData(now);
    return (isLater(data) && (data.segmentInWK ?? data.segmentInSC)) || undefined;
  }

  getSegmentAffectationOnlySC(): SegmentUIModel | undefined {
    return this.getAffectationOnlySC().segmentInSC ?? undefined;
  }

  // Early

  getEarlyData(now: number, legCode?: string): EarlyData {
    const moves = this.getChangedLegs(now, legCode)
      .flatMap((leg) => movedFlightOf(leg) ?? [])
      .filter((move) => isToldEarly(this, move));
    const moved = moves.find((move) => shiftOf(move) < 0) ?? moves[0];
    if (!moved) return NOT_EARLY;
    return {
      arrivalDiffInMinutesEarly: moved.arrival,
      departureDateTimeEarly: moved.segmentInSC.departureDateTime,
      departureDiffInMinutesEarly: moved.departure,
      legEarly: moved.leg,
      segmentInSC: moved.segmentInSC,
      segmentInWK: moved.segmentInWK,
    };
  }

  isEarly(now: number): boolean {
    return isEarlier(this.getEarlyData(now));
  }

  isLegEarly(now: number, legCode?: string | null): boolean {
    return Boolean(legCode) && isEarlier(this.getEarlyData(now, legCode ?? ''));
  }

  getSegmentEarly(now: number): SegmentUIModel | undefined {
    const data = this.getEarlyData(now);
    return (isEarlier(data) && data.segmentInWK) || undefined;
  }

  /** The trip, or the leg with the code, departs 30 to 59 minutes earlier. */
  isMiddleAffectation(now: number, legCode?: string): boolean {
    const minutes = this.getEarlyData(now, legCode).departureDiffInMinutesEarly ?? 0;
    return minutes > MAJOR_EARLIER && minutes <= MIDDLE_EARLIER;
  }

  /** The trip, or the leg with the code, departs up to 29 minutes earlier. */
  isMinorAffectation(now: number, legCode?: string): boolean {
    const minutes = this.getEarlyData(now, legCode).departureDiffInMinutesEarly ?? 0;
    return minutes > MIDDLE_EARLIER && minutes < 0;
  }

  /**
   * What a schedule change has made of the leg, or of these of its booked flights, however close the departure is; empty
   * where it is not worth a word.
   */
  getScheduleStatus(legCode?: string | null, bookedCodes?: readonly string[]): string {
    const leg = this.getLegByCode(legCode);
    if (!leg) return '';
    const moved = movedFlightOf(leg, bookedCodes);
    if (!moved) return this.getAffectationOnlySC(leg.legCode).legDelayed ? FLIGHT_STATUS.DELAYED : '';
    if (shiftOf(moved) < 0) return isToldEarly(this, moved) ? FLIGHT_STATUS.EARLY : '';
    return isNotable(moved) ? FLIGHT_STATUS.DELAYED : '';
  }

  // The flight that protects the traveller

  /** The flight that the traveller of a delayed one takes instead; its departure is the new one. */
  getSegmentDelayedProtection(now: number): SegmentUIModel | undefined {
    const data = this.getDelayedData(now);
    return (isLater(data) && data.segmentInSC) || undefined;
  }

  /** The flights that a schedule change set for the leg. */
  getSegmentsWithProtection(legCode?: string | null): SegmentUIModel[] | undefined {
    const leg = this.getLegByCode(legCode);
    const change = leg && changeOf(this, leg);
    return (
      change &&
      this.oldLegCollection
        .find(({ segments }) => segments.includes(change))
        ?.segments.filter((segment) => segment.isSC())
    );
  }

  // On the day of travel

  getIropLeg(now: number): LegUIModel | undefined {
    return this.getLegsAvailable(now).find((leg) => leg.getIropSegment(now));
  }

  /**
   * The segment that is delayed, early or cancelled by its live status. With fallbacks, else the one that a schedule
   * change cancelled, delayed or brought forward.
   */
  getIropSegment(now: number, withFallbacks = false): SegmentUIModel | null {
    const disrupted = this.getIropLeg(now)?.getIropSegment(now);
    if (disrupted || !withFallbacks) return disrupted ?? null;
    return (
      this.getLegsAvailable(now).flatMap((leg) => leg.getCancelledSegment() ?? [])[0] ??
      this.getSegmentDelayed(now) ??
      this.getSegmentEarly(now) ??
      this.getSegmentAffectationOnlySC() ??
      null
    );
  }

  /** When a traveller was refused at the gate; empty unless nobody has found them another flight since. */
  protected getDenialStamp(): string {
    const denied = latestStamp(
      this.genericSpecialRequests.map((request) => request?.freeText),
      DENIED_BOARDING,
    );
    return denied &&
      denied >
        latestStamp(
          this.remarks.map((remark) => remark?.text),
          HANDLED,
        )
      ? denied
      : '';
  }

  /** A traveller was refused at the gate, and nobody has found them another flight since. */
  isBoardingDenied(): boolean {
    return this.getDenialStamp() !== '';
  }

  /** The traveller may change the leg: no flight of it is flown or has left. */
  isAvailableForModify(now: number, legCode?: string | null): boolean {
    const segmentCodes = this.getSegmentsIdSByLegCode(legCode);
    return (
      !this.passengers.some((passenger) => hasFlown(passenger, segmentCodes)) &&
      this.getFirstSegmentDataByLegCode(legCode)?.isBeforeDepartureDate(now) !== false
    );
  }
}

/** The passenger has flown on one of the segments. */
export const hasFlown = ({ ticketInfo }: PassengerRecord, segmentCodes: readonly string[]): boolean =>
  ticketInfo.coupons.some(
    ({ couponStatus, segmentCode }) => couponStatus === FLOWN_COUPON && segmentCodes.includes(segmentCode),
  );

const isCloseToDeparture = (now: number, leg: LegUIModel): boolean =>
  leg.minutesToDeparture(now) <= OPERATING_WINDOW;

/** The segment that a schedule change set in place of the leg's. */
const changeOf = (trip: DisruptionQueries, leg: LegUIModel): SegmentUIModel | undefined =>
  trip.getSegmentInSC(
    leg.getFirstSegment()?.departureAirport ?? '',
    leg.getLastSegment()?.arrivalAirport ?? '',
    leg.legCode,
  );

/** Whether to tell of a moved flight: it has moved far enough, or it goes another way. */
const isNotable = ({ departure, segmentInWK }: MovedFlight): boolean =>
  departure <= DELAY_EARLIER || departure >= DELAY_LATER || segmentInWK.isRerouted();

/** Which way a flight has moved: by its departure, or by its arrival where another way starts at the same time. */
const shiftOf = ({ arrival, departure, segmentInWK }: MovedFlight): number =>
  departure || (segmentInWK.isRerouted() ? arrival : 0);

function isToldEarly(switches: DisruptionSwitches, moved: MovedFlight): boolean {
  if (moved.segmentInWK.isRerouted()) return shiftOf(moved) < 0;
  if (moved.departure <= MAJOR_EARLIER) return true;
  if (moved.departure <= MIDDLE_EARLIER) return switches.showMiddleDisruptions;
  return moved.departure <= 0 && switches.showMinorDisruptions;
}

/** The first flight of the leg that has moved notably, else the first one that the change has touched at all. */
function movedFlightOf(
  leg: LegUIModel,
  bookedCodes: readonly string[] = leg.getAllSegmentCodesArray(),
): MovedFlight | undefined {
  const touched = leg.segments.filter(({ segmentCode }) => bookedCodes.includes(segmentCode));
  // What does not leave is not late.
  if (touched.some((segment) => segment.isReplaced() && segment.isCancelled())) return undefined;
  const flights = touched.flatMap((segmentInWK) => {
    const segmentInSC = segmentInWK.replacedBy?.[0];
    const last = segmentInWK.replacedBy?.at(-1);
    if (!segmentInSC || !last) return [];
    const bookedLast = leg.segments.find(({ arrivalAirport }) => arrivalAirport === last.arrivalAirport);
    return {
      leg,
      segmentInSC,
      segmentInWK,
      departure: minutesBetween(segmentInWK.scheduledDepartureAt(), segmentInSC.scheduledDepartureAt()),
      arrival: minutesBetween((bookedLast ?? segmentInWK).scheduledArrivalAt(), last.scheduledArrivalAt()),
    };
  });
  return flights.find(isNotable) ?? flights[0];
}

/**
 * Whether delay data tells of a later flight: it also comes with an earlier one, and without minutes for a mere
 * schedule change.
 */
const isLater = ({ arrivalDiffInMinutes = 0, departureDiffInMinutes, legDelayed }: DelayData): boolean =>
  legDelayed !== null && (departureDiffInMinutes || arrivalDiffInMinutes) >= 0;

function isEarlier(data: EarlyData): boolean {
  const { arrivalDiffInMinutesEarly: arrival = 0, departureDiffInMinutesEarly: departure = 0 } = data;
  return departure < 0 || (arrival < 0 && data.segmentInWK?.isRerouted() === true);
}
