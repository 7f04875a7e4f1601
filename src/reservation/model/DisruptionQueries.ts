import { TypeReservation } from '@/core/reservation/heldReservation';
import { minutesBetween } from './airportTime';
import { findOnRoute, fliesRoute } from './LegQueries';
import type { LegUIModel } from './LegUIModel';
import type { SegmentUIModel } from './SegmentUIModel';
import { OPERATING_WINDOW } from './SegmentUIModel';
import { TimeQueries } from './TimeQueries';

/** A departure moved this much counts as delayed; moved earlier, it counts for the same record. */
const DELAY_LATER = 30;
const DELAY_EARLIER = -15;

/** Earlier departures: always told from here on, and by the storefront's switches up to here. */
const MAJOR_EARLIER = -60;
const MIDDLE_EARLIER = -30;

/** The held kinds, however the service separates their words. */
const HELD_TYPES: readonly string[] = Object.values(TypeReservation);

const DENIED_BOARDING = /\bDENIEDBOARDING (\d\d)(\d\d)(\d{4}) ?(\d{4})/;
const HANDLED = /IROPS APP (\d\d)(\d\d)(\d{4}) ?(\d{4})?/;

/** The latest stamp that the pattern finds, as a sortable text; empty without one. */
const latestStamp = (texts: unknown[], pattern: RegExp): string =>
  texts
    .map((text) => {
      const [, day, month, year, time = '0000'] = pattern.exec(String(text ?? '')) ?? [];
      return year ? `${year}${month}${day}${time}` : '';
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

/** A booked flight beside the one that a schedule change put in its place on the same route. */
interface MovedFlight {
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

  /** The segment among the old legs on the route of the given one. */
  getSegmentInOldLegCollection(segmentCode?: string | null): SegmentUIModel | null {
    const segment =
      this.getSegmentBySegmentCode(segmentCode) ?? this.getSegmentByOriginDestination(segmentCode);
    if (!segment) return null;
    const found = this.oldBookedLegCollection.map(({ segments }) => findOnRoute(segments, segment));
    return found.filter(Boolean).at(-1) ?? null;
  }

  // Cancelled

  /** The cancelled leg: a booked flight is to be changed and nothing was set on its route. */
  getLegCanceled(legCode?: string): LegUIModel | null {
    const leg = this.legCollection.find(
      (candidate) =>
        candidate.isWK() &&
        (!legCode || candidate.legCode === legCode) &&
        !candidate.alreadyFlew(this.lastUpdated),
    );
    if (!leg || isCloseToDeparture(this, leg)) return null;
    return changeOf(this, leg) ? null : leg;
  }

  isLegCanceled(legCode?: string | null): boolean {
    return Boolean(legCode && this.getLegCanceled(legCode));
  }

  private getLegsCanceled(): LegUIModel[] {
    return this.legCollection.filter(({ legCode }) => this.isLegCanceled(legCode));
  }

  isCanceled(): boolean {
    return this.getLegsCanceled().length > 0;
  }

  /** Nothing of what the traveller still has to fly is left. */
  isCanceledReservation(): boolean {
    const toFly = this.getLegsAvailable();
    return toFly.length > 0 && toFly.every(({ legCode }) => this.isLegCanceled(legCode));
  }

  getSegmentCanceled(): SegmentUIModel | undefined {
    return this.getLegsCanceled()[0]?.segments.find((segment) => segment.isWK());
  }

  // Delayed

  /**
   * The moved departure of the leg, of the first changed one without a code. Departures moved 15 minutes or more
   * earlier are in it too: `isDelayed` and `isLegDelayed` tell which way it went.
   */
  getDelayedData(legCode?: string): DelayData {
    const leg = this.getLegInWk(legCode);
    if (leg) {
      if (isCloseToDeparture(this, leg)) return NO_DELAY;
      const moved = movedFlightOf(leg, this.getSegmentsInSC());
      if (moved && isNotable(moved)) {
        return {
          arrivalDiffInMinutes: moved.arrival,
          departureDateTime: moved.segmentInSC.departureDateTime,
          departureDiffInMinutes: moved.departure,
          legDelayed: leg,
          segmentInSC: moved.segmentInSC,
          segmentInWK: moved.segmentInWK,
        };
      }
    }
    return this.getAffectationOnlySC(legCode);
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

  isDelayed(): boolean {
    return isLater(this.getDelayedData());
  }

  isLegDelayed(legCode?: string | null): boolean {
    return Boolean(legCode) && isLater(this.getDelayedData(legCode ?? ''));
  }

  getSegmentDelayed(): SegmentUIModel | undefined {
    const data = this.getDelayedData();
    return (isLater(data) && (data.segmentInWK ?? data.segmentInSC)) || undefined;
  }

  getSegmentAffectationOnlySC(): SegmentUIModel | undefined {
    return this.getAffectationOnlySC().segmentInSC ?? undefined;
  }

  // Early

  getEarlyData(legCode?: string): EarlyData {
    const leg = this.getLegInWk(legCode);
    if (!leg || isCloseToDeparture(this, leg)) return NOT_EARLY;
    const moved = movedFlightOf(leg, this.getSegmentsInSC());
    if (!moved || !this.isToldEarly(moved.departure)) return NOT_EARLY;
    return {
      arrivalDiffInMinutesEarly: moved.arrival,
      departureDateTimeEarly: moved.segmentInSC.departureDateTime,
      departureDiffInMinutesEarly: moved.departure,
      legEarly: leg,
      segmentInSC: moved.segmentInSC,
      segmentInWK: moved.segmentInWK,
    };
  }

  private isToldEarly(minutes: number): boolean {
    if (minutes <= MAJOR_EARLIER) return true;
    if (minutes <= MIDDLE_EARLIER) return this.showMiddleDisruptions;
    return minutes <= 0 && this.showMinorDisruptions;
  }

  isEarly(): boolean {
    return isEarlier(this.getEarlyData());
  }

  isLegEarly(legCode?: string | null): boolean {
    return Boolean(legCode) && isEarlier(this.getEarlyData(legCode ?? ''));
  }

  getSegmentEarly(): SegmentUIModel | undefined {
    const data = this.getEarlyData();
    return (isEarlier(data) && data.segmentInWK) || undefined;
  }

  /** The trip departs 30 to 59 minutes earlier. */
  isMiddleAffectation(): boolean {
    const minutes = this.getEarlyData().departureDiffInMinutesEarly ?? 0;
    return minutes > MAJOR_EARLIER && minutes <= MIDDLE_EARLIER;
  }

  /** The trip departs up to 29 minutes earlier. */
  isMinorAffectation(): boolean {
    const minutes = this.getEarlyData().departureDiffInMinutesEarly ?? 0;
    return minutes > MIDDLE_EARLIER && minutes < 0;
  }

  // The flight that protects the traveller

  /** The flight that the traveller of a delayed one takes instead. */
  getSegmentDelayedProtection(): SegmentUIModel | undefined {
    const data = this.getDelayedData();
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

  getIropLeg(): LegUIModel | undefined {
    return this.getLegsAvailable().find((leg) => leg.getIropSegment());
  }

  /**
   * The segment that is delayed, early or cancelled by its live status. With fallbacks, else the one that a schedule
   * change cancelled, delayed or brought forward.
   */
  getIropSegment(withFallbacks = false): SegmentUIModel | null {
    const disrupted = this.getIropLeg()?.getIropSegment();
    if (disrupted || !withFallbacks) return disrupted ?? null;
    return (
      this.getSegmentCanceled() ??
      this.getSegmentDelayed() ??
      this.getSegmentEarly() ??
      this.getSegmentAffectationOnlySC() ??
      null
    );
  }

  /** A traveller was refused at the gate, and nobody has found them another flight since. */
  hasActiveDeniedBoarding(): boolean {
    const requests = this.genericSpecialRequests.map((request) => request?.freeText);
    const remarks = this.remarks.map((remark) => remark?.text);
    return latestStamp(requests, DENIED_BOARDING) > latestStamp(remarks, HANDLED);
  }

  isBoardingDenied(): boolean {
    return this.hasActiveDeniedBoarding();
  }

  /** The traveller may change the leg: no flight of it is flown or has left. */
  isAvailableForModify(legCode?: string | null): boolean {
    const segmentCodes = this.getSegmentsIdSByLegCode(legCode);
    const hasFlown = this.passengers2.some(({ ticketInfo }) =>
      ticketInfo.coupons.some(
        ({ couponStatus, segmentCode }) => couponStatus === 'USED' && segmentCodes.includes(segmentCode),
      ),
    );
    return !hasFlown && this.getFirstSegmentDataByLegCode(legCode)?.isBeforeDepartureDate() !== false;
  }
}

const isCloseToDeparture = ({ lastUpdated }: DisruptionQueries, leg: LegUIModel): boolean =>
  leg.getIsDepartureClose(lastUpdated, OPERATING_WINDOW);

/** The segment that a schedule change set in place of the leg's. */
const changeOf = (flight: DisruptionQueries, leg: LegUIModel): SegmentUIModel | undefined =>
  flight.getSegmentInSC(
    leg.getFirstSegment()?.departureAirport ?? '',
    leg.getLastSegment()?.arrivalAirport ?? '',
    leg.legCode,
  );

const isNotable = ({ departure }: MovedFlight): boolean =>
  departure <= DELAY_EARLIER || departure >= DELAY_LATER;

/** The first flight of the leg that has moved notably, else the first one that the change has touched at all. */
function movedFlightOf(leg: LegUIModel, changed: readonly SegmentUIModel[]): MovedFlight | undefined {
  const flights: MovedFlight[] = [];
  for (const segmentInWK of leg.segments.filter((segment) => segment.isWK())) {
    const segmentInSC = findOnRoute(changed, segmentInWK);
    if (!segmentInSC) continue;
    flights.push({
      segmentInSC,
      segmentInWK,
      departure: minutesBetween(segmentInWK.scheduledDepartureAt(), segmentInSC.scheduledDepartureAt()),
      arrival: minutesBetween(segmentInWK.scheduledArrivalAt(), segmentInSC.scheduledArrivalAt()),
    });
  }
  return flights.find(isNotable) ?? flights[0];
}

/** Delay data also comes with an earlier departure, and with no minutes at all for a mere schedule change. */
const isLater = ({ departureDiffInMinutes, legDelayed }: DelayData): boolean =>
  legDelayed !== null && (departureDiffInMinutes === undefined || departureDiffInMinutes > 0);

const isEarlier = ({ departureDiffInMinutesEarly = 0 }: EarlyData): boolean =>
  departureDiffInMinutesEarly < 0;
