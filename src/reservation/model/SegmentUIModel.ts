import { localTimeAt, minutesBetween, momentAt, readableTime, withoutOffset } from '@/core/dates/airportTime';
import {
  FARE_FAMILY_CLASS_BASIC,
  FARE_FAMILY_CLASS_CLASSIC,
  FARE_FAMILY_CLASS_SUMMIT,
  FARE_FAMILY_CLASS_ZQ_PLUS_FLEX,
} from '@/core/reservation/bookingClasses';
import { FareFamily } from '@/core/reservation/fareFamilies';
import { FLIGHT_STATUS, isIropsStatus } from '@/core/reservation/flightStatus';
import { fill, orNull, recordModel, recordsOf } from '@/core/validation/recordModel';
import { getStatus } from './getStatus';
import type { FlightStatusEntry, HiddenStopRecord, SegmentRecord } from './record';
import { isUsedUp } from './remainingTime';
import { SegmentState, WINDOW_LEG_STATUS, ZQ } from './vocabulary';

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;

/** A disruption is handled by the airport's operation from here to departure, and by sales before. */
export const OPERATING_WINDOW = 4320;

/** A flight counts as moved when it leaves this many minutes later, or this many earlier. */
const MOVED_LATER = 30;
const MOVED_EARLIER = -15;

/** Statuses that tell nothing about the flight. */
const SILENT_STATUSES: readonly string[] = [
  FLIGHT_STATUS.UNKNOWN,
  FLIGHT_STATUS.NO_INFO,
  FLIGHT_STATUS.NO_TAKEOFF_INFO,
];

/** A word that the app has not heard of says no more than those: a diverted flight is not "scheduled". */
const TELLING_STATUSES: readonly string[] = Object.values(FLIGHT_STATUS).filter(
  (word) => !SILENT_STATUSES.includes(word),
);

/** Statuses of a flight that has landed. "In gate" is none of them: a flight stands in one before it leaves, too. */
const ARRIVED_STATUSES: readonly string[] = [
  FLIGHT_STATUS.ARRIVED,
  FLIGHT_STATUS.FLOWN,
  FLIGHT_STATUS.PAST_FLIGHT,
];

/** What a list of segments adds to its entries; see `listSegments`. */
interface SegmentListFields {
  /** Code of the whole segment that this is a part of. */
  originalSegmentCode?: string;
  /** A part of a segment with a hidden stop. */
  isHiddenSegment?: boolean;
  /** The part that ends at the hidden stop: the traveller stays on board after it. */
  isHiddenStop?: boolean;
  isFirstHidden?: boolean;
  isLayover?: boolean;
  segmentPosition?: number;
}

export type SegmentFields = SegmentRecord & SegmentListFields;

/** A segment record, or a copy of a model with fields of the caller's own. */
export interface SegmentInput extends Partial<SegmentFields> {
  flightStatus?: FlightStatusEntry | null;
  replacedBy?: readonly SegmentInput[] | null;
  bookedCodes?: readonly string[];
  bookedTimes?: Times;
  lastUpdated?: string;
}

/** Departure and arrival by the clocks of their airports. */
interface Times {
  departure: string;
  arrival: string;
}

const HIDDEN_STOP_DEFAULTS: HiddenStopRecord = {
  airport: '',
  arrivalDateTime: '',
  departureDateTime: '',
  departureSegment: '',
  arrivalSegment: '',
};

const SEGMENT_DEFAULTS: SegmentFields = {
  segmentCode: '',
  sequence: 0,
  departureAirport: '',
  departureCountry: '',
  departureAirportRegion: '',
  departureAirportTimeZoneId: '',
  departureDateTime: '',
  originalDepartureTime: '',
  arrivalAirport: '',
  arrivalCountry: '',
  arrivalAirportRegion: '',
  arrivalAirportTimeZoneId: '',
  arrivalDateTime: '',
  originalArrivalTime: '',
  departureTerminal: '',
  arrivalTerminal: '',
  boardingTerminal: '',
  boardingGate: '',
  operatingCarrier: '',
  operatingFlightCode: '',
  marketingCarrier: '',
  marketingFlightCode: '',
  bookingClass: '',
  cabinClass: '',
  farebasis: '',
  fareFamily: '',
  aircraftType: '',
  flightDuration: 0,
  layoverDuration: 0,
  segmentStatusCode: '',
  status: '',
  segmentRegion: '',
  segmentEntity: '',
  isDevuzuDozAvailable: false,
  windowSegmentStatus: '',
  remainingSegmentTimeToCheckin: orNull(0),
  remainingSegmentTimeToDeparture: orNull(0),
  hiddenStop: orNull(HIDDEN_STOP_DEFAULTS),
};

/** The live state of a segment in the words of its reservation: local times, whole minutes. */
interface LiveFlightStatus {
  arrivalDateTime: string;
  departureDateTime: string;
  departureAirportTimeZoneId: string;
  departureDifferenceInMinutes: number;
  remainingTimeToDeparture: number;
  segmentCode: string;
  status: string;
}

/**
 * One flight of a leg. A booked flight that another one has replaced stays in its leg as the key under which coupons,
 * seats and extras are kept; its status and its moments are then those of the other.
 */
export class SegmentUIModel extends recordModel<SegmentFields>(SEGMENT_DEFAULTS) {
  /** The last live status of the flight; null when none is known. */
  readonly flightStatus: FlightStatusEntry | null;

  /** The flights that a schedule change set in its place, none where it dropped this one; null without a change. */
  readonly replacedBy: SegmentUIModel[] | null;

  /** Codes of the booked flights in whose place it flies; its own for one that goes as booked. */
  readonly bookedCodes: readonly string[];
  /** When those were to leave and to land. */
  readonly bookedTimes: Times;
  /** When its remaining minutes were counted. */
  readonly lastUpdated: string;

  constructor(record?: SegmentInput | null, flightStatus?: FlightStatusEntry | null) {
    super(record);
    this.departureDateTime = readableTime(this.departureDateTime);
    this.arrivalDateTime = readableTime(this.arrivalDateTime);
    if (this.hiddenStop) this.hiddenStop = fill({}, HIDDEN_STOP_DEFAULTS, this.hiddenStop);
    this.lastUpdated = record?.lastUpdated ?? '';
    this.replacedBy = record?.replacedBy
      ? recordsOf<SegmentInput>(record.replacedBy).map((flight) => new SegmentUIModel(flight))
      : null;
    this.bookedCodes = record?.bookedCodes ?? [this.segmentCode];
    this.bookedTimes = record?.bookedTimes ?? {
      departure: this.departureDateTime,
      arrival: this.arrivalDateTime,
    };
    const entry = flightStatus ?? record?.flightStatus ?? null;
    this.flightStatus = entry;
    if (this.isReplaced()) {
      this.flightStatus = null;
      this.status = statusInPlaceOf(this, this.replacedBy ?? []);
      return;
    }
    if (entry && this.hasOldStatus() && isTakenBack(this)) this.flightStatus = placesOf(entry);
    // A live status that still holds is newer than the reservation's own; only a cancelled seat stays cancelled.
    if (this.status !== FLIGHT_STATUS.CANCELLED) this.status = liveWordOf(this) || this.status;
  }

  /** The live status is older than the reservation by more than an hour: for so long nobody could get a newer one. */
  hasOldStatus(): boolean {
    return momentAt(this.lastUpdated) - (this.flightStatus?.toldAt ?? Number.NaN) > HOUR;
  }

  /** A schedule change has set another flight in its place: another number, carrier, day or way, not only a new time. */
  isReplaced(): boolean {
    return this.replacedBy?.some((flight) => !isSameFlight(flight, this)) ?? false;
  }

  /** The flight does not leave: it is cancelled, or a schedule change dropped it and no live status says otherwise. */
  isCancelled(): boolean {
    return this.status === FLIGHT_STATUS.CANCELLED || (this.replacedBy?.length === 0 && !liveWordOf(this));
  }

  /** A schedule change sends the traveller another way. */
  isRerouted(): boolean {
    return this.replacedBy?.some((flight) => !flight.hasRouteOf(this)) ?? false;
  }

  /** The flight as it goes on its route now: a schedule change may have given it another plane, or another number. */
  getFlightToday(): SegmentUIModel {
    return this.replacedBy?.find((flight) => flight.hasRouteOf(this)) ?? this;
  }

  /** A through flight goes on under its number, from where it has landed and with the aircraft that it came in. */
  isContinuedBy(next: SegmentUIModel): boolean {
    return (
      this.operatingFlightCode !== '' &&
      withoutZeros(this.operatingFlightCode) === withoutZeros(next.operatingFlightCode) &&
      this.operatingCarrier === next.operatingCarrier &&
      this.arrivalAirport === next.departureAirport &&
      this.aircraftType === next.aircraftType
    );
  }

  /**
   * One of the two has moved so far, by the day or by the schedule, that the next flight leaves before this one lands, or
   * it has landed elsewhere. Who stays on board misses nothing.
   */
  misses(next?: SegmentUIModel, before?: SegmentUIModel): boolean {
    // Who goes on from where they were taken has the connection of the flight that was to bring them here.
    const booked = before?.arrivalAirport === this.arrivalAirport ? before : this;
    if (!next || this.isContinuedBy(next) || !(booked.bookedMinutesTo(next) > 0)) return false;
    return this.arrivesAt() >= next.departsAt() || this.isDiverted(next);
  }

  /** The time between the two as it was booked. */
  bookedMinutesTo(next?: SegmentUIModel): number {
    return minutesBetween(
      momentAt(this.bookedTimes.arrival, this.arrivalAirportTimeZoneId) || this.scheduledArrivalAt(),
      momentAt(next?.bookedTimes.departure, next?.departureAirportTimeZoneId),
    );
  }

  /** Where it lands: not always where it was to. */
  getLandingAirport(): string {
    const { arrivalAirport, departureAirport = this.departureAirport } = this.flightStatus ?? {};
    // Of a through flight the service may tell of one part alone.
    const isWhole = departureAirport === this.departureAirport && arrivalAirport !== this.hiddenStop?.airport;
    return (isWhole && arrivalAirport) || this.arrivalAirport;
  }

  /**
   * It lands elsewhere, and the next flight neither leaves from there nor makes up for it, as one to the same airport does.
   * Of a through flight the whole may be told.
   */
  isDiverted(next?: SegmentUIModel): boolean {
    if (next && (this.isContinuedBy(next) || next.arrivalAirport === this.arrivalAirport)) return false;
    return ![this.arrivalAirport, next?.departureAirport].includes(this.getLandingAirport());
  }

  hasRouteOf(other?: Pick<SegmentRecord, 'arrivalAirport' | 'departureAirport'>): boolean {
    return this.departureAirport === other?.departureAirport && this.arrivalAirport === other.arrivalAirport;
  }

  /** The departure from its newest source (live status, schedule change, booking) in epoch milliseconds, or NaN. */
  departsAt(): number {
    if (this.isReplaced()) return this.replacedBy?.[0]?.departsAt() ?? Number.NaN;
    const live = momentAt(this.flightStatus?.estimatedDepartureTime, this.departureAirportTimeZoneId);
    return Number.isNaN(live) ? (this.replacedBy?.[0] ?? this).scheduledDepartureAt() : live;
  }

  scheduledDepartureAt(): number {
    return momentAt(this.departureDateTime, this.departureAirportTimeZoneId);
  }

  /** The arrival from its newest source in epoch milliseconds, or NaN. */
  arrivesAt(): number {
    if (this.isReplaced()) return this.replacedBy?.at(-1)?.arrivesAt() ?? Number.NaN;
    const live = momentAt(this.flightStatus?.estimatedArrivalTime, this.arrivalAirportTimeZoneId);
    return Number.isNaN(live) ? (this.replacedBy?.at(-1) ?? this).scheduledArrivalAt() : live;
  }

  scheduledArrivalAt(): number {
    const { arrivalAirportTimeZoneId, departureAirportTimeZoneId, flightDuration } = this;
    const byClock = momentAt(this.arrivalDateTime, arrivalAirportTimeZoneId || departureAirportTimeZoneId);
    if (arrivalAirportTimeZoneId && !Number.isNaN(byClock)) return byClock;
    // The clock of the departure airport can be hours off; the time in the air is not.
    const byDuration = this.scheduledDepartureAt() + flightDuration * MINUTE;
    return Number.isNaN(byClock) || (flightDuration > 0 && !Number.isNaN(byDuration)) ? byDuration : byClock;
  }

  minutesToDeparture(now: number): number {
    return minutesBetween(now, this.departsAt());
  }

  isBeforeDepartureDate(now: number): boolean {
    return now < this.departsAt();
  }

  isBeforeArrivalDate(now: number): boolean {
    return now < this.arrivesAt();
  }

  /** The flight has arrived, by its live status or, without one, by its times. A cancelled one never does. */
  hasArrived(now: number): boolean {
    if (this.isReplaced()) return this.replacedBy?.every((flight) => flight.hasArrived(now)) ?? false;
    if (this.isCancelled() || this.isBeforeDepartureDate(now)) return false;
    return ARRIVED_STATUSES.includes(this.flightStatus?.status ?? '') || now >= this.arrivesAt();
  }

  isInFlight(now: number): boolean {
    return !this.isCancelled() && now >= this.departsAt() && !this.hasArrived(now);
  }

  isWK(): boolean {
    return this.segmentStatusCode === SegmentState.WK;
  }

  isSC(): boolean {
    return this.segmentStatusCode === SegmentState.SC;
  }

  /** This segment, as a schedule change set it, leaves notably later than the given departure. */
  isSegmentDelayed(departureDateTime: string): boolean {
    return this.minutesAfter(departureDateTime) >= MOVED_LATER;
  }

  /** This segment, as a schedule change set it, leaves notably earlier than the given departure. */
  isSegmentEarly(departureDateTime: string): boolean {
    return this.minutesAfter(departureDateTime) <= MOVED_EARLIER;
  }

  private minutesAfter(departureDateTime: string): number {
    return minutesBetween(
      momentAt(departureDateTime, this.departureAirportTimeZoneId),
      this.scheduledDepartureAt(),
    );
  }

  /**
   * What a schedule change did to this segment. "Old" is the service's word for the flight that took its place.
   *
   * @deprecated `tripStateOf` knows what has become of the flights since.
   */
  // Kept, though nothing uses it yet.
  getStatusByOldLeg(oldSegment?: SegmentUIModel | null) {
    const { departureDateTime } = this;
    if (this.isWK() && oldSegment?.isSC() && oldSegment.isSegmentDelayed(departureDateTime)) {
      return FLIGHT_STATUS.DELAYED;
    }
    if (this.isWK() && !oldSegment) return FLIGHT_STATUS.CANCELLED;
    if (oldSegment?.isSegmentEarly(departureDateTime)) return FLIGHT_STATUS.EARLY;
    return null;
  }

  /** The fare family; where the service gave none, the one that its booking class is sold in. */
  getFareFamily(): string {
    const { bookingClass, fareFamily } = this;
    if (fareFamily) return fareFamily;
    if (FARE_FAMILY_CLASS_SUMMIT.includes(bookingClass)) return FareFamily.SUMMIT;
    if (FARE_FAMILY_CLASS_ZQ_PLUS_FLEX.includes(bookingClass)) return FareFamily.ZQPLUS;
    if (FARE_FAMILY_CLASS_CLASSIC.includes(bookingClass)) return FareFamily.CLASSIC;
    if (FARE_FAMILY_CLASS_BASIC.includes(bookingClass)) return FareFamily.BASIC;
    return bookingClass;
  }

  /** "J" in the front cabin, "Y" behind it. */
  getCabinClassCode(): string {
    return this.cabinClass || (FARE_FAMILY_CLASS_SUMMIT.includes(this.bookingClass) ? 'J' : 'Y');
  }

  isOperatedByZq(): boolean {
    return this.operatingCarrier === ZQ;
  }

  /** Check-in of the flight is open: its minutes are used up, and it is still to leave. */
  isCheckinWindow(now: number): boolean {
    return (
      this.windowSegmentStatus !== WINDOW_LEG_STATUS.CLOSED &&
      isUsedUp(now, this.remainingSegmentTimeToCheckin, this.lastUpdated) &&
      this.getSegmentAvailableForManage(now)
    );
  }

  /** The flight is so close (or gone) that its live status counts, and no longer the schedule. */
  getIsInOperatingWindow(now: number): boolean {
    return this.minutesToDeparture(now) <= OPERATING_WINDOW;
  }

  /**
   * What the flight is held against: its word, its minutes and the time that is struck through all go by it. Close to
   * departure that is its own schedule, as the status service counts, and before that the booking, also where another
   * flight was booked.
   */
  getPlan(now: number): Times {
    if (!this.getIsInOperatingWindow(now)) return this.bookedTimes;
    const own = { departure: this.departureDateTime, arrival: this.arrivalDateTime };
    const { departureDifferenceInMinutes: late, estimatedDepartureTime } = this.flightStatus ?? {};
    if ((!this.isWK() && !this.isSC()) || !estimatedDepartureTime || (late ?? '') === '') return own;
    // The service may count from the booked time or from the one that a schedule change has set.
    const moved =
      (minutesBetween(this.scheduledDepartureAt(), this.departsAt()) - Number(late)) * MINUTE || 0;
    if (moved === 0) return own;
    return {
      departure: localTimeAt(this.scheduledDepartureAt() + moved, this.departureAirportTimeZoneId),
      arrival: localTimeAt(this.scheduledArrivalAt() + moved, this.arrivalAirportTimeZoneId),
    };
  }

  /** Minutes by which it leaves later than planned; negative is earlier. What does not leave has not moved. */
  minutesMoved(now: number): number {
    if (this.isCancelled()) return 0;
    const planned = momentAt(this.getPlan(now).departure, this.departureAirportTimeZoneId);
    return minutesBetween(planned, this.departsAt()) || 0;
  }

  /** The flight is still to leave, and nobody has cancelled it: its seats and extras can still be changed. */
  getSegmentAvailableForManage(now: number): boolean {
    return this.isBeforeDepartureDate(now) && !this.isCancelled();
  }

  /** More than the given minutes are left for choosing seats. */
  getSegmentWithRemainingTimeToSeats(now: number, minutes = 0): boolean {
    return this.minutesToDeparture(now) > minutes;
  }

  /** More than the given minutes are left for buying bags. */
  getSegmentWithRemainingTimeForBaggage(now: number, minutes = 0): boolean {
    return this.minutesToDeparture(now) > minutes;
  }

  /** The traveller changes to another aircraft after this segment. */
  isSwitchPlane(): boolean {
    return this.layoverDuration > 0 && !this.isHiddenStop;
  }

  getLiveFlightStatus(now: number): LiveFlightStatus {
    const [first, last] = this.isReplaced() ? [this.replacedBy?.[0], this.replacedBy?.at(-1)] : [];
    if (first && last) {
      return {
        ...first.getLiveFlightStatus(now),
        arrivalDateTime: last.getLiveFlightStatus(now).arrivalDateTime,
        departureDifferenceInMinutes: minutesBetween(this.scheduledDepartureAt(), first.departsAt()) || 0,
        segmentCode: this.segmentCode,
        status: this.status,
      };
    }
    const { flightStatus } = this;
    return {
      arrivalDateTime: withoutOffset(flightStatus?.estimatedArrivalTime || this.arrivalDateTime),
      departureDateTime: withoutOffset(flightStatus?.estimatedDepartureTime || this.departureDateTime),
      departureAirportTimeZoneId: this.departureAirportTimeZoneId,
      departureDifferenceInMinutes: Number(flightStatus?.departureDifferenceInMinutes) || 0,
      remainingTimeToDeparture: this.minutesToDeparture(now),
      segmentCode: this.segmentCode,
      status: this.status,
    };
  }
}

const withoutZeros = (flightCode: string): string => flightCode.replace(/^0+/, '');

/** Words that hold only while the flight leaves when it should. */
const PUNCTUAL_STATUSES: readonly string[] = [FLIGHT_STATUS.ON_TIME, FLIGHT_STATUS.SCHEDULED];

/** The service may still call a flight on time whose departure it has moved: its minutes count. */
function liveWordOf({ flightStatus }: SegmentUIModel): string {
  const word = flightStatus?.status ?? '';
  if (!TELLING_STATUSES.includes(word)) return '';
  const isMoved = Number(flightStatus?.departureDifferenceInMinutes ?? 0) !== 0;
  return (isMoved && PUNCTUAL_STATUSES.includes(word) && getStatus(flightStatus)) || word;
}

/**
 * The reservation names another disruption than the live status did before the flight. Where it names none, only a delay
 * is over: it may never have heard of a cancellation or an earlier departure, and being too early does the least harm.
 */
function isTakenBack(segment: SegmentUIModel): boolean {
  const word = liveWordOf(segment);
  if (!isIropsStatus(segment.status)) return word === FLIGHT_STATUS.DELAYED;
  const isToLeave = isIropsStatus(word) || PUNCTUAL_STATUSES.includes(word);
  return isToLeave && word !== segment.status;
}

/** What is left of a status whose word and times hold no more. */
const placesOf = ({ boardingGate, boardingTerminal, segmentCode, toldAt }: FlightStatusEntry) => ({
  boardingGate,
  boardingTerminal,
  segmentCode,
  toldAt,
});

const isSameOrUnknown = (one: string, other: string): boolean => !one || !other || one === other;

const isSameFlight = (one: SegmentUIModel, other: SegmentUIModel): boolean =>
  one.hasRouteOf(other) &&
  isSameOrUnknown(one.operatingCarrier, other.operatingCarrier) &&
  isSameOrUnknown(withoutZeros(one.operatingFlightCode), withoutZeros(other.operatingFlightCode)) &&
  isSameOrUnknown(one.departureDateTime.slice(0, 10), other.departureDateTime.slice(0, 10));

/**
 * How a booked flight stands by those that fly in its place. That the booked one is off says nothing any more, and who
 * was put on a flight at another time is disrupted though that one is punctual.
 */
function statusInPlaceOf(booked: SegmentUIModel, flights: readonly SegmentUIModel[]): string {
  if (flights.some((flight) => flight.isCancelled())) return FLIGHT_STATUS.CANCELLED;
  const later = minutesBetween(booked.scheduledDepartureAt(), booked.departsAt());
  const moved =
    later || (booked.isRerouted() ? minutesBetween(booked.scheduledArrivalAt(), booked.arrivesAt()) : 0);
  if (moved >= MOVED_LATER) return FLIGHT_STATUS.DELAYED;
  return moved <= MOVED_EARLIER ? FLIGHT_STATUS.EARLY : (flights[0]?.status ?? '');
}
