import { dateWithin, timeDuration, timeFormatReravoZoz } from '@/core/dates/tripLabels';
import { isIropsStatus } from '@/core/reservation/flightStatus';
import { orNull, recordModel, recordsOf } from '@/core/validation/recordModel';
import type { FlightStatusBySegment, LegRecord } from './record';
import { currentMinutes } from './remainingTime';
import type { SegmentInput } from './SegmentUIModel';
import { SegmentUIModel } from './SegmentUIModel';
import { WINDOW_LEG_STATUS } from './vocabulary';

const TIME_TO_GET_ON = 6 * 60 * 60_000;

interface LegFields extends Omit<LegRecord, 'segments'> {
  /** Its travellers check in flight by flight. */
  isCheckinBySegment: boolean;
}

export type LegInput = Partial<LegFields> & { segments?: readonly SegmentInput[] };

const LEG_DEFAULTS: LegFields = {
  legCode: '',
  legRegion: '',
  legEntity: '',
  sdsProvider: '',
  fareFamily: orNull(''),
  windowLegStatus: '',
  scheduledDepartureTime: '',
  remainingTimeToCheckin: orNull(0),
  remainingTimeToDocuments: -1,
  remainingTimeToDeparture: orNull(0),
  totalFlightDuration: 0,
  lastUpdated: '',
  isCheckinBySegment: false,
};

interface SegmentsAvailable {
  legCode: string;
  /** Missing for a leg without segments. */
  segmentCodes?: string[];
  /** The leg has segments, and seats can be chosen on every one of them. */
  validateLegAvailable: boolean;
}

/** One journey of a reservation: a list of flights from an origin to a destination. */
export class LegUIModel extends recordModel<LegFields>(LEG_DEFAULTS) {
  /** The flights as booked: the keys of all that is kept for them. `getFlights` has those that the traveller takes. */
  readonly segments: SegmentUIModel[];
  #flights?: readonly SegmentUIModel[];

  constructor(record?: LegInput | null, flightStatus: FlightStatusBySegment = {}) {
    super(record);
    const lastUpdated = this.lastUpdated;
    const withStatus = (flight: SegmentInput): SegmentInput => ({
      ...flight,
      lastUpdated: lastUpdated || flight.lastUpdated,
      flightStatus: flightStatus[flight.segmentCode ?? ''] ?? flight.flightStatus,
    });
    this.segments = recordsOf<SegmentInput>(record?.segments).map(
      (segment) =>
        new SegmentUIModel({
          ...withStatus(segment),
          replacedBy: segment.replacedBy && recordsOf<SegmentInput>(segment.replacedBy).map(withStatus),
        }),
    );
  }

  getFirstSegment(): SegmentUIModel | undefined {
    return this.segments[0];
  }

  getLastSegment(): SegmentUIModel | undefined {
    return this.segments.at(-1);
  }

  /** The airports between which the leg goes; one that has lost its flights still names them in its code. */
  getEnds(): { origin: string; destination: string } {
    const [from = '', to = ''] = this.legCode.split('_');
    return {
      origin: this.getFirstSegment()?.departureAirport || from,
      destination: this.getLastSegment()?.arrivalAirport || to,
    };
  }

  /** A booked flight by its code, or one that has taken its place. */
  getSegmentByCode(segmentCode?: string | null): SegmentUIModel | undefined {
    if (!segmentCode) return undefined;
    const hasCode = (segment: SegmentUIModel): boolean => segment.segmentCode === segmentCode;
    return this.segments.find(hasCode) ?? this.getFlights().find(hasCode);
  }

  getAllSegmentCodesArray(): string[] {
    return this.segments.map(({ segmentCode }) => segmentCode);
  }

  /**
   * The flights that the traveller takes or has taken, in their order and with their own numbers: the booked ones, or
   * those that a schedule change has set in their place. Cancelled ones are among them.
   */
  getFlights(): readonly SegmentUIModel[] {
    this.#flights ??= this.segments.flatMap((segment) => {
      const way = segment.replacedBy;
      if (!way || !segment.isReplaced()) return segment;
      // Every booked flight that a new way replaces holds the whole of it: take it once, from the first.
      return way[0]?.departureAirport === segment.departureAirport ? way : [];
    });
    return this.#flights;
  }

  /** The flight that the traveller is on or takes next, or that has left them elsewhere. */
  getAvailableSegment(now: number): SegmentUIModel | undefined {
    return this.getFlights().find((flight) => !flight.hasArrived(now)) ?? this.getDivertedFlight(now);
  }

  /** The flight that has left for another airport than its own, and from there nothing leads on yet. */
  getDivertedFlight(now: number): SegmentUIModel | undefined {
    return this.getFlights().find(
      (flight, index, all) => flight.isDiverted(all[index + 1]) && !flight.isBeforeDepartureDate(now),
    );
  }

  /**
   * All its flights are past, so it gives way to what is still to be flown, also where the traveller was not on them. Who
   * was taken elsewhere has to get on before that, and may wait for hours until the trip shows how.
   */
  isBehind(now: number): boolean {
    const since = this.getDivertedFlight(now) ? now - TIME_TO_GET_ON : now;
    return this.getLastSegment()?.isBeforeArrivalDate(since) === false;
  }

  getSegmentInFlight(now: number): SegmentUIModel | undefined {
    const segment = this.getAvailableSegment(now);
    return segment?.isInFlight(now) ? segment : undefined;
  }

  /** The segment for which the traveller waits between two flights of the leg. */
  getConnectionSegment(now: number): SegmentUIModel | undefined {
    const hasStarted = this.getFlights()[0]?.hasArrived(now);
    return hasStarted && !this.getSegmentInFlight(now) ? this.getAvailableSegment(now) : undefined;
  }

  getCancelledSegment(): SegmentUIModel | undefined {
    return this.segments.find((segment) => segment.isCancelled());
  }

  hasMissedConnection(): boolean {
    return this.getFlights().some((flight, index, all) => flight.misses(all[index + 1], all[index - 1]));
  }

  /** The segment, still to arrive, that is delayed, early or cancelled. */
  getIropSegment(now: number): SegmentUIModel | undefined {
    const disrupted = this.segments.filter(
      (segment) => isIropsStatus(segment.status) && !segment.hasArrived(now),
    );
    // What can't be flown weighs more than what has moved.
    return disrupted.find((segment) => segment.isCancelled()) ?? disrupted[0];
  }

  /** Check-in is open: its minutes are used up, a flight is still to leave, and the leg leads to its end. */
  isCheckingWindow(now: number): boolean {
    if (this.getCancelledSegment()) return false;
    if (this.isCheckinBySegment) {
      const isClosed = this.windowLegStatus === WINDOW_LEG_STATUS.CLOSED;
      return !isClosed && this.segments.some((segment) => segment.isCheckinWindow(now));
    }
    const next = this.getNextDeparture(now);
    const ofLeg = next === this.getFirstSegment() ? this.windowLegStatus : '';
    const isClosed = [ofLeg, next?.windowSegmentStatus].includes(WINDOW_LEG_STATUS.CLOSED);
    const isOpen = (this.minutesToCheckin(now, next) ?? 1) <= 0;
    return next !== undefined && !isClosed && isOpen;
  }

  /**
   * Minutes to check-in for a flight of the leg; null where nobody gave any. Those of the leg itself are counted to its
   * first booked flight, which may have left by now, or never leave.
   */
  minutesToCheckin(now: number, flight?: SegmentUIModel): number | null {
    const isOwn = this.isCheckinBySegment || flight !== this.getFirstSegment();
    const stored = (isOwn ? flight?.remainingSegmentTimeToCheckin : null) ?? this.remainingTimeToCheckin;
    return currentMinutes(now, stored, this.lastUpdated);
  }

  isWK(): boolean {
    return this.segments.some((segment) => segment.isWK());
  }

  isSC(): boolean {
    return this.segments.some((segment) => segment.isSC());
  }

  /** The first flight that is still to leave. */
  getNextDeparture(now: number): SegmentUIModel | undefined {
    return this.getFlights().find((flight) => flight.isBeforeDepartureDate(now));
  }

  /**
   * Minutes to the next departure of the leg; negative when all have left, NaN when nobody knows. The service counts them
   * to the first booked flight, which may have left by now, or never leave.
   */
  minutesToDeparture(now: number, lastUpdated?: string): number {
    const next = this.getNextDeparture(now);
    if (next && next !== this.getFirstSegment()) return next.minutesToDeparture(now);
    return (
      currentMinutes(now, this.remainingTimeToDeparture, lastUpdated || this.lastUpdated) ??
      this.getFirstSegment()?.minutesToDeparture(now) ??
      Number.NaN
    );
  }

  /** Every flight of the leg has arrived. */
  alreadyFlew(now: number, lastUpdated?: string): boolean {
    if (this.segments.length > 0) return !this.getAvailableSegment(now);
    return this.minutesToDeparture(now, lastUpdated) + this.totalFlightDuration < 0;
  }

  /** At most the given minutes are left to the departure of the leg. */
  getIsDepartureClose(now: number, lastUpdated: string | undefined, minutes: number): boolean {
    return this.minutesToDeparture(now, lastUpdated) <= minutes;
  }

  getStatusSegmentsAvailable(now: number): SegmentsAvailable {
    const { legCode, segments } = this;
    if (segments.length === 0) return { legCode, validateLegAvailable: false };
    const available = segments.filter((segment) => segment.getSegmentAvailableForManage(now));
    return {
      legCode,
      segmentCodes: available.map(({ segmentCode }) => segmentCode),
      validateLegAvailable: available.length === segments.length,
    };
  }

  /** The airports of the leg in travel order: "LAX-GDL-MEX". */
  getAllConcatAirports(): string {
    const first = this.getFirstSegment();
    if (!first) return '';
    return [first.departureAirport, ...this.segments.map(({ arrivalAirport }) => arrivalAirport)].join('-');
  }

  isFullOperatedByZq(): boolean {
    return this.segments.length > 0 && this.segments.every((segment) => segment.isOperatedByZq());
  }

  getFareFamily(): string | null {
    return this.fareFamily;
  }

  getLayoverNumber(): number {
    return Math.max(0, this.segments.length - 1);
  }

  getTotalLayoverDuration(): number {
    return this.segments.slice(0, -1).reduce((total, { layoverDuration }) => total + layoverDuration, 0);
  }

  /** The segments in the words of the trip's summary. */
  getResumeSegments() {
    return this.segments.map((segment) => ({
      arrivalAirport: segment.arrivalAirport,
      arrivalDate: dateWithin(segment.arrivalDateTime),
      arrivalTime: timeFormatReravoZoz(segment.arrivalDateTime),
      departureAirport: segment.departureAirport,
      departureDate: dateWithin(segment.departureDateTime),
      departureTime: timeFormatReravoZoz(segment.departureDateTime),
      flightDuration: timeDuration(segment.flightDuration),
      layoverDuration: timeDuration(segment.layoverDuration),
      operatingCarrier: segment.operatingCarrier,
      operatingFlightCode: flightNumberOf(segment.operatingFlightCode),
      segmentCode: segment.segmentCode,
    }));
  }
}

/** A flight number as travellers know it, "47" for "0047". */
export const flightNumberOf = (flightCode: string): string => flightCode.replace(/^0+(?=\d)/, '');
